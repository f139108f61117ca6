/** What the link service says when the app opens: from a link, or just so. */
export type AppOpen = {
  error?: string | null;
  /** The link's own parameters, and the service's flags such as "+clicked_branch_link". */
  params?: Record<string, unknown>;
  uri?: string;
};

/** What an event or a shared link is about. */
export type Content = {
  title?: string;
  contentDescription?: string;
  contentMetadata?: {
    price?: number | string;
    productName?: string;
    customMetadata?: Record<string, string | undefined>;
  };
};

export type StandardEvent = 'view item' | 'initiate purchase' | 'add payment info' | 'purchase';

export type ContentObject = {
  logStandardEvent(event: StandardEvent): Promise<void>;
  logEvent(name: string): Promise<void>;
  /** A short link; `parameters` reach the app that opens it. */
  createShortLink(link: { feature?: string; channel?: string }, parameters: Record<string, string>): Promise<string>;
  release(): void;
};

export type Attribution = {
  /** Also reports the open that started the app. Returns the way to stop. */
  onAppOpen(listener: (open: AppOpen) => void): () => void;
  createContent(identifier: string, content?: Content): Promise<ContentObject>;
  setIdentity(id: string): void;
  /** Opens a link as if the customer had pressed it. */
  openURL(url: string): void;
};
