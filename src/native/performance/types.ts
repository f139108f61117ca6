/**
 * A started trace is its own handle, so several can run side by side.
 */
export type Trace = { stop(): Promise<void> };
export type Performance = { startTrace(name: string): Promise<Trace> };
