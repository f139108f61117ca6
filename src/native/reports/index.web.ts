/** How a facility of the phone shall behave in the browser; chosen on the sandbox's page. */
export type Choice = 'success' | 'failure' | 'cancel' | 'slow';
type Facility = 'payments' | 'esim' | 'esim support' | 'wifi' | 'biometrics' | 'permissions' | 'share' | 'chat';

const { location } = globalThis;
const base = location?.origin?.startsWith('http') ? `${location.origin}/sandbox/api` : null;

const secrets = /token|password|nonce|cvv|authorization/i;
const hideSecrets = (key: string, value: unknown) => (secrets.test(key) && value ? '…' : value);

/** Hubs and stores report whatever they hold; what can't be written down must not stop them. */
function write(data: unknown) {
  try {
    return JSON.parse(JSON.stringify(data ?? null, hideSecrets));
  } catch {
    return String(data);
  }
}

/** Reports go out in bundles, so that they don't hold up what customers wait for. */
const BUNDLE_FOR = 1500;
let waiting: object[] = [];
let isSending = false;

async function send() {
  isSending = true;
  while (waiting.length) {
    await pause(BUNDLE_FOR);
    const body = JSON.stringify(waiting);
    waiting = [];
    const headers = { 'Content-Type': 'application/json' };
    await fetch(`${base}/reports`, { method: 'POST', headers, body }).catch(() => {});
  }
  isSending = false;
}

/** Adds to the sandbox's list of what reporting services were told. Without a sandbox nothing happens. */
export function report(service: string, call: string, data?: unknown) {
  if (!base) return;
  waiting.push({ service, call, data: write(data), at: new Date().toISOString() });
  if (!isSending) send();
}

type Choices = Partial<Record<Facility, Choice>>;
let asking: Promise<Choices> | null = null;

/** Facilities that are asked at the same time, as at the start, share one request. */
function getChoices() {
  asking ??= fetch(`${base}/choices`)
    .then((reply): Choices | Promise<Choices> => (reply.ok ? reply.json() : {}))
    .catch((): Choices => ({}))
    .finally(() => {
      asking = null;
    });
  return asking;
}

export const choiceOf = async (facility: Facility): Promise<Choice> =>
  base ? ((await getChoices())[facility] ?? 'success') : 'success';

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));
const SLOW = 15000;

/** Plays a facility that takes a moment: it succeeds, unless the sandbox's page says otherwise. */
export async function play<Value>(facility: Facility, value: Value, milliseconds = 500): Promise<Value> {
  const choice = await choiceOf(facility);
  await pause(choice === 'slow' ? SLOW : milliseconds);
  if (choice === 'failure') throw new Error(`The sandbox lets "${facility}" fail`);
  if (choice === 'cancel') throw new Error(`The sandbox cancels "${facility}"`);
  return value;
}

/** A reporting service whose calls all go to the list. */
export function recorder<Facility>(service: string, calls: (keyof Facility & string)[]): Facility {
  const functions = calls.map((call) => [call, async (...data: unknown[]) => report(service, call, data)]);
  return Object.fromEntries(functions) as Facility;
}
