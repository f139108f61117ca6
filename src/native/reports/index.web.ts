/** How a facility of the phone shall behave in the browser; chosen on the sandbox's page. */
export type Choice = 'success' | 'failure' | 'cancel' | 'slow';

const { location } = globalThis;
const base = location?.origin?.startsWith('http') ? `${location.origin}/sandbox/api` : null;

let sent: Promise<unknown> = Promise.resolve();

/** Adds to the sandbox's list of what reporting services were told. Without a sandbox nothing happens. */
export function report(service: string, call: string, data?: unknown) {
  if (!base) return;
  const body = JSON.stringify([{ service, call, data, at: new Date().toISOString() }]);
  const headers = { 'Content-Type': 'application/json' };
  sent = sent.then(() => fetch(`${base}/reports`, { method: 'POST', headers, body })).catch(() => {});
}

export async function choiceOf(facility: string): Promise<Choice | undefined> {
  if (!base) return undefined;
  const choices: Record<string, Choice> = await fetch(`${base}/choices`)
    .then((reply) => (reply.ok ? reply.json() : {}))
    .catch(() => ({}));
  return choices[facility];
}

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** Plays a facility that takes a moment: it succeeds, unless the sandbox's page says otherwise. */
export async function play<Value>(facility: string, value: Value, milliseconds = 500): Promise<Value> {
  const choice = await choiceOf(facility);
  await pause(choice === 'slow' ? 15000 : milliseconds);
  if (choice === 'failure') throw new Error(`The ${facility} failed`);
  if (choice === 'cancel') throw new Error('cancelled');
  return value;
}

/** A reporting service whose calls all go to the list. */
export function recorder<Facility>(service: string, calls: (keyof Facility & string)[]): Facility {
  const functions = calls.map((call) => [call, async (...data: unknown[]) => report(service, call, data)]);
  return Object.fromEntries(functions) as Facility;
}
