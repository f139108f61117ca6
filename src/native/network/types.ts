export type Connection = {
  /** Null while the phone hasn't found out. */
  isConnected: boolean | null;
  /** Null while the phone can't tell. */
  isInternetReachable: boolean | null;
  /** Such as "wifi" or "cellular". */
  type: string;
};

export type Network = {
  /** Names the address by which iPhones find out whether the internet can be reached. Any answer will do. */
  configure(address: string): void;
  /** Only true when the phone is sure of it. The start asks this, and waits for the answer. */
  isOffline(): Promise<boolean>;
  getConnection(): Promise<Connection>;
  /** Tells the connection at once, then each change. Returns the way to stop. */
  listen(listener: (connection: Connection) => void): () => void;
};
