export type Files = {
  /** Saves a file that needs headers to be fetched, where the customer finds it. Resolves its path. */
  download(url: string, headers: Record<string, string>, fileName: string): Promise<string>;
};
