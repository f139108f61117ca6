export type Connection = {
  /** Null while the phone hasn't found out. */
  isConnected: boolean | null;
  /** Null while the phone can't tell. */
  isInternetReachable: boolean | null;
  /** Such as "wifi" or "cellular". */
  type: string;
};

export type Network = {
  getConnection(): Promise<Connection>;
  /** Tells the connection at once, then each change. Returns the way to stop. */
  listen(listener: (connection: Connection) => void): () => void;
};
