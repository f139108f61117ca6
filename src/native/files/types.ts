export type Pdf = {
  /** The copy that `PdfView` has loaded. */
  path: string;
  fileName: string;
};

export type Files = {
  /**
   * Lets the customer keep a document: iOS asks where to save it, Android puts it among the downloads, which takes the
   * permission "storage". A customer who changes their mind is no failure.
   */
  savePdf(pdf: Pdf): Promise<void>;
};
