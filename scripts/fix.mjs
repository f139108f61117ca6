// Formats the code, and mends what the linter can mend: npm run fix
import { ensurePackages, run, tool } from './tools.mjs';

await ensurePackages();
const { ok } = await run(tool('biome'), ['check', '--write', '.']);
process.exit(ok ? 0 : 1);
