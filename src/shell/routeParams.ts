/** What the generic modal shows. */
export type DynamicModalConfig = {
  theme?: string;
  iconRef?: string;
  title?: string;
  subtitle?: string;
  actions?: { label?: string; type: string; value: any }[] | null;
  primaryButton?: string;
  onPrimaryAction?: () => void;
  secondaryButton?: string;
  secondaryAction?: { type: string; value: any } | null;
  onSecondaryAction?: () => void;
  onClose?: () => void;
  showHelp?: boolean;
  /** False: the primary action leaves the modal open. */
  forcePop?: boolean;
};

/** What the shell's own pages take when they are opened. */
export type ShellRouteParams = {
  IntroPage: undefined;
  HomeModalStack: undefined;
  DynamicModalPage: { config: DynamicModalConfig; hideDismiss?: boolean };
};
