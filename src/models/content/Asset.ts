import { contentFileURL } from './contentFileURL';

export type AssetFileRecord = { url: string };

/** A media file of the content service. */
export class Asset {
  private constructor(readonly responseData: AssetFileRecord) {}

  static Construct(file: AssetFileRecord) {
    return new Asset(file);
  }

  get url() {
    return contentFileURL(this.responseData.url);
  }
}
