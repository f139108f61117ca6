import { readFileSync } from 'node:fs';
import { parseEnv } from 'node:util';
import { sandboxForTests } from '../forTests';
import { plans } from '../world/catalogue';

const sandbox = sandboxForTests();
const ask = async (path: string) => {
  const headers = { Authorization: 'Bearer token' };
  return (await fetch(`${sandbox.url}/content/spaces/s/environments/master/${path}`, { headers })).json();
};
const showsPicture = async ({ fields }: { fields?: { file: { url: string } } }) =>
  Boolean(fields) && (await fetch(`http:${fields!.file.url}`)).headers.get('Content-Type') === 'image/png';

test('whatever settings and products name is there, with all its pictures', async () => {
  const { EXPO_PUBLIC_CONTENT_IDS } = parseEnv(readFileSync(`${__dirname}/../../.env`, 'utf8'));
  const { simInfoPage, ...others } = JSON.parse(EXPO_PUBLIC_CONTENT_IDS!);
  const pictures = plans.map(({ appUserData }) => appUserData!.imageRef);
  const missing = [];
  for (const id of [...Object.values(others), ...Object.values(simInfoPage), ...pictures]) {
    const { items, includes } = await ask(`entries?sys.id=${id}&include=3`);
    const shown = items.length ? (includes.Asset ?? []) : [await ask(`assets/${id}`)];
    for (const asset of shown) if (!(await showsPicture(asset))) missing.push(id);
  }
  expect(missing).toEqual([]);
});
