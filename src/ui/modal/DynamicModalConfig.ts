import type { InfoAction } from '../../models/SDKModels';

/** All that the generic modal page shows and does. */
export type DynamicModalConfig = {
  /** A theme's name, perhaps from a remote record. */
  theme?: string | null;
  iconRef?: string | null;
  title?: string | null;
  subtitle?: string | null;
  actions?: InfoAction[] | null;
  primaryButton?: string | null;
  onPrimaryAction?: (() => void) | null;
  /** Whether the page closes after the primary action, as it does unless told otherwise. */
  forcePop?: boolean;
  secondaryButton?: string | null;
  secondaryAction?: InfoAction | null;
  /** Runs, and then the page closes. Not used beside a `secondaryAction`. */
  onSecondaryAction?: (() => void) | null;
  showHelp?: boolean;
  /** What the close control does in place of closing the page. */
  onClose?: (() => void) | null;
};
