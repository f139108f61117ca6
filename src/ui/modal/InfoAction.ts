/** What the back end attaches to a product's information: a legal text, a web page or a list to open. */
export type InfoAction = {
  /** "legal", "url" or "list". An action of another type never runs. */
  type: string;
  label?: string;
  value?: {
    /** The key of the legal text, the web address, or the list's title. */
    title?: string | null;
    text?: string | null;
    items?: string[] | null;
  } | null;
  /** The list then has a close control in place of a back control. */
  showCloseButton?: boolean;
};
