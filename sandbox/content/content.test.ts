/*
 * Checks over HTTP that the sandbox's content is complete: what the settings and plans name by id
 * exists with its pictures, and links answer with 200. Both tests collect the failures and compare
 * them with an empty list, so one run names them all.
 */
import { readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';
import { sandboxForTests } from '../forTests';
import { plans } from '../world/catalogue';
import { trackingPage } from '../world/sims';

const sandbox = sandboxForTests();
const ask = async (path: string) => {
  const headers = { Authorization: 'Bearer token' };
  return (await fetch(`${sandbox.url}/content/spaces/s/environments/master/${path}`, { headers })).json();
};
/**
 * The addresses start with `//`, hence the added `http:`. A reply without `fields` is no asset and
 * counts as missing.
 */
const showsPicture = async ({ fields }: { fields?: { file: { url: string } } }) =>
  Boolean(fields) && (await fetch(`http:${fields!.file.url}`)).headers.get('Content-Type') === 'image/png';

const settings = parseEnv(readFileSync(`${__dirname}/../../.env`, 'utf8'));

test('whatever settings and products name is there, with all its pictures', async () => {
  const { simInfoPage, ...others } = JSON.parse(settings.EXPO_PUBLIC_CONTENT_IDS!);
  const pictures = plans.map(({ appUserData }) => appUserData!.imageRef);
  const missing = [];
  for (const id of [...Object.values(others), ...Object.values(simInfoPage), ...pictures]) {
    const { items, includes } = await ask(`entries?sys.id=${id}&include=3`);
    // An id that finds no entry is tried as a picture.
    const shown = items.length ? (includes.Asset ?? []) : [await ask(`assets/${id}`)];
    for (const asset of shown) if (!(await showsPicture(asset))) missing.push(id);
  }
  expect(missing).toEqual([]);
});

test('every link leads somewhere', async () => {
  const links = [...JSON.stringify(await ask('entries')).matchAll(/"uri":"([^"]+)"/g)].map(([, uri]) => uri);
  // Without this count, a pattern that no longer matches would go unnoticed.
  expect(links).toHaveLength(2);
  const { EXPO_PUBLIC_TARVEL_WEBSITE: website, EXPO_PUBLIC_HELP_WEBSITE: help } = settings;
  for (const page of [website, `${website}/`, help, `${help}/support/tickets/new`, trackingPage])
    links.push(`${sandbox.url}${page}`);
  const statuses = await Promise.all(links.map(async (link) => [link, (await fetch(link)).status]));
  expect(statuses.filter(([, status]) => status !== 200)).toEqual([]);
});
