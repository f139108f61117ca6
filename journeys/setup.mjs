import { ensureBrowser } from '../scripts/browser.mjs';
import { ensurePreview } from '../scripts/tools.mjs';

/** `npm test` names both; an editor's button doesn't. */
export default async function setUp() {
  process.env.BROWSER_PATH ??= await ensureBrowser();
  process.env.PREVIEW ??= await ensurePreview();
}
