import type { World } from '../world/World';

type Sandbox = { url: string; world: World };

/** A demo customer, by first name. */
export const customerOf = ({ world }: Sandbox, name: string) => world.findByEmail(`${name}@demo.example`)!;

/** Lets something happen to a demo customer, as a person at the sandbox's page would. */
export async function happen(sandbox: Sandbox, name: string, event: string) {
  const path = `/sandbox/api/customers/${customerOf(sandbox, name).id}/events`;
  const reply = await fetch(sandbox.url + path, { method: 'POST', body: JSON.stringify({ event }) });
  if (!reply.ok) throw new Error(`${name}, “${event}”: ${(await reply.json()).message}`);
}
