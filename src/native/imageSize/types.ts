export type ImageSizes = {
  /** The picture's natural size. Rejects when it can't be loaded. */
  getImageSize(url: string): Promise<{ width: number; height: number }>;
};
