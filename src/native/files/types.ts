export type Pdf = {
  url: string;
  /** What the server asks for, such as the customer's token. */
  headers: Record<string, string>;
  /** The copy that `PdfView` has loaded; null while it has none. */
  path: string | null;
  fileName: string;
};

export type Files = {
  /**
   * Lets the customer keep a document: iOS asks where to save it, Android puts it among the downloads, which takes the
   * permission "storage". A customer who changes their mind is no failure.
   */
  savePdf(pdf: Pdf): Promise<void>;
};
