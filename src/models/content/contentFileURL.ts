import { AppConfig } from '../../base/AppConfig';

/** The content service gives file addresses without their scheme: "//images.example.com/tree.png". */
export const contentFileURL = (address: string) => AppConfig.CONTENT_FILE_SCHEME + address;
