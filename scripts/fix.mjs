// Formats the code, and mends what the linter can mend: npm run fix
import { ensurePackages, runBeside, tool } from './tools.mjs';

await ensurePackages();
runBeside(tool('biome'), ['check', '--write', '.']).on('exit', (code) => process.exit(code ?? 1));
