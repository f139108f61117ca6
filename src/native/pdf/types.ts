export type PdfProps = {
  url: string;
  /** What the server asks for, such as the customer's token. */
  headers: Record<string, string>;
  /** Gets the path of the loaded copy on this phone. */
  onLoad(path: string): void;
  onError(error: unknown): void;
};
