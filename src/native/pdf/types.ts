export type PdfProps = {
  url: string;
  headers: Record<string, string>;
  /** Gets the path of the file on this phone. */
  onLoad(path: string): void;
  onError(error: unknown): void;
};
