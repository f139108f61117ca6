/** Texts that outlive the app's run, kept where only this app on this phone can read them. */
export type SecureStore = {
  read(key: string): Promise<string | null>;
  write(key: string, text: string): Promise<void>;
  remove(key: string): Promise<void>;
};
