// npm run bench [-- <row>… --details --no-build]
import { parseArgs } from 'node:util';

import { ensureChromium } from '../scripts/chromium';
import { main } from '../scripts/run';
import { builds } from './builds';
import { type Figure, isMissed, toTable } from './figures';
import { Lab } from './Lab';
import { bytecode } from './rows/bytecode';
import { evaluated } from './rows/evaluated';
import { lists } from './rows/lists';
import { login } from './rows/login';
import { map } from './rows/map';
import { memory } from './rows/memory';
import { microApps } from './rows/microApps';
import { phoneStart } from './rows/phoneStart';
import { presses } from './rows/presses';
import { start } from './rows/start';

/**
 * The builds in needs must exist before measure runs, because it opens or reads their output.
 */
interface Row {
  name: string;
  needs: (keyof typeof builds)[];
  measure: (lab: Lab) => Promise<Figure[]>;
}

const ROWS: Row[] = [
  { name: 'phone', needs: ['phone', 'blankPhone'], measure: phoneStart },
  { name: 'start', needs: ['app', 'blank'], measure: start },
  { name: 'evaluated', needs: ['app'], measure: evaluated },
  { name: 'login', needs: ['app'], measure: login },
  { name: 'presses', needs: ['app'], measure: presses },
  { name: 'microapps', needs: ['app'], measure: microApps },
  { name: 'lists', needs: ['app'], measure: lists },
  { name: 'map', needs: ['app'], measure: map },
  { name: 'memory', needs: ['app'], measure: memory },
  { name: 'bytecode', needs: ['android'], measure: bytecode },
];

/**
 * No names means all rows. Chosen rows keep the order of ROWS, so "memory start" still measures
 * start first. An unknown name throws before anything is built.
 */
function chooseRows(names: string[]): Row[] {
  const known = ROWS.map(({ name }) => name);
  const unknown = names.find((name) => !known.includes(name));
  if (unknown) throw new Error(`There is no row "${unknown}". Choose from: ${known.join(', ')}.`);
  return ROWS.filter(({ name }) => names.length === 0 || names.includes(name));
}

/**
 * Logs the title only once the work has succeeded; a rejection passes straight through.
 */
async function timed<Result>(title: string, work: () => Promise<Result>): Promise<Result> {
  const startedAt = Date.now();
  const result = await work();
  console.log(`${title} (${Math.round((Date.now() - startedAt) / 1000)} s)`);
  return result;
}

main(async () => {
  const { values: options, positionals } = parseArgs({
    allowPositionals: true,
    options: { details: { type: 'boolean' }, 'no-build': { type: 'boolean' } },
  });
  const rows = chooseRows(positionals);
  await ensureChromium();
  if (!options['no-build']) {
    // Rows share builds: start needs app and blank, login needs app, and the set leaves app to be
    // built once.
    const needed = [...new Set(rows.flatMap(({ needs }) => needs))];
    await timed(`Built ${needed.join(', ')}`, () => Promise.all(needed.map((name) => builds[name]())));
  }

  const figures: Figure[] = [];
  // Opened after the builds, because it launches a sandbox on each of the web builds.
  const lab = await Lab.open();
  for (const { measure, name } of rows) {
    // A row that breaks counts as missed, and the others are still measured.
    const failed = (error: unknown) => [{ what: `${name} failed`, value: NaN, limit: 0, details: [String(error)] }];
    // A failed row's figure has the value NaN. As NaN <= 0 is false, isMissed reports it as
    // missed. The catch sits inside the timed work, so the row's duration is logged even then.
    const measured: Figure[] = await timed(`Measured ${name}`, () => measure(lab).catch(failed));
    // Missed figures print their details unasked, and the option prints those of the others too.
    for (const { details = [], what } of measured.filter((figure) => options.details || isMissed(figure))) {
      if (details.length > 0) console.log([`  ${what}:`, ...details].join('\n    '));
    }
    figures.push(...measured);
  }
  await lab.close();

  console.log(`\n${toTable(figures)}`);
  // Figures without a limit never count as missed, so a run that only reports sizes ends with 0.
  process.exitCode = figures.some(isMissed) ? 1 : 0;
});
