/*
 * Counts the modules that have run by the time the sign-in page shows a button, and lists the
 * feature modules among them that should have waited. Each run records the browser's coverage,
 * which evaluatedFiles matches to lines of the bundle and, through the source map, to source
 * files.
 */
import { readFileSync } from 'node:fs';
import { SourceMap } from 'node:module';
import path from 'node:path';

import type { Coverage } from '@playwright/test';

import { APP_BUILD } from '../builds';
import { type Figure, median } from '../figures';
import { atOnce, type Lab, type Phone } from '../Lab';

type Script = Awaited<ReturnType<Coverage['stopJSCoverage']>>[number];

const FEATURE = /^\/(sdks\/[^/]+|engagement-sdk|apps|microapps\/ui|components)\//;
const SIGN_IN_SCREEN = /^\/sdks\/auth\/screens\/(Login\w*|OktaLogin\w+|StateSelection)\//;
/** Everything of sign-in but its later screens, and of any other feature what the host's tables are made of. */
const EXPECTED = [
  /^\/sdks\/auth\/(?!screens\/)/,
  SIGN_IN_SCREEN,
  /^\/(sdks\/[^/]+|engagement-sdk|apps\/ui\/[^/]+)\/(contract|services\/(.+\/)?endpoints)(\.ts|\/)/,
  // Part of the app's own texts.
  /^\/sdks\/(about|familyaccounts|profile)\/content\//,
];
const DEFINE = '__d(';

/** Each module of a bundle is one line, `__d(function …)`, and has been evaluated once that function has run. */
function evaluatedFiles({ functions, source = '', url }: Script): string[] {
  const map = new SourceMap(JSON.parse(readFileSync(path.join(APP_BUILD, `${new URL(url).pathname}.map`), 'utf8')));
  // A function's first range spans all of it, and a count of 0 means that it never ran.
  const ranAt = new Set(functions.flatMap(({ ranges: [whole] }) => (whole?.count ? [whole.startOffset] : [])));

  let offset = 0;
  return source.split('\n').flatMap((line, index) => {
    // For a line that starts at offset 100, the module's function starts at 104, right after the
    // four characters of DEFINE.
    const hasRun = line.startsWith(DEFINE) && ranAt.has(offset + DEFINE.length);
    // The 1 is for the line break that split removed; without it, every later line would be looked
    // up too early.
    offset += line.length + 1;
    if (!hasRun) return [];
    const entry = map.findEntry(index, line.length);
    // findEntry falls back to the nearest earlier mapping, which for a line without its own would
    // name another module's file.
    return 'originalSource' in entry && entry.generatedLine === index ? [entry.originalSource] : [];
  });
}

async function evaluateUntilSignIn({ app, slowDown }: Phone) {
  // Has to start before the app opens, and a navigation must not clear what was recorded.
  await app.page.coverage.startJSCoverage({ resetOnNavigation: false });
  await slowDown();
  await app.open();
  await app.openHostedPage('maria.alvarez');
  await app.hostedPage.locator('button').first().waitFor();
  const scripts = await app.page.coverage.stopJSCoverage();
  const files = scripts.filter(({ url }) => url.endsWith('.js')).flatMap(evaluatedFiles);
  // The sign-in screen must have run by now. If it is not found, the names are wrong, and finding
  // no early feature modules would prove nothing.
  if (!files.some((file) => SIGN_IN_SCREEN.test(file))) throw new Error('The source map does not fit the bundle.');
  return files;
}

export async function evaluated(lab: Lab): Promise<Figure[]> {
  const runs = await atOnce(() => lab.withPhone(evaluateUntilSignIn));
  // Merged over all runs, so a module that ran early just once is still reported.
  const files = [...new Set(runs.flat())];
  const early = files.filter((file) => FEATURE.test(file) && !EXPECTED.some((pattern) => pattern.test(file)));
  return [
    { what: 'Modules evaluated before sign-in', value: median(runs.map((run) => run.length)), details: files },
    { what: "Of them a feature's, beyond its contract and endpoints", value: early.length, limit: 0, details: early },
  ];
}
