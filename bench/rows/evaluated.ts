import { readFileSync } from 'node:fs';
import { SourceMap } from 'node:module';
import path from 'node:path';

import type { Coverage } from '@playwright/test';

import { APP_BUILD } from '../builds';
import type { Figure } from '../figures';
import type { Lab } from '../Lab';

type Script = Awaited<ReturnType<Coverage['stopJSCoverage']>>[number];

const SCREEN = /^\/(sdks\/[^/]+|engagement-sdk|apps\/.+)\/screens\//;
const SIGN_IN_SCREEN = /^\/sdks\/auth\/screens\/(Login\w*|OktaLogin\w+|StateSelection)\//;
const DEFINE = /^__d\(\(?/;

/** Each module of a bundle is one line, `__d(function …)`, and has been evaluated once that function has run. */
function evaluatedFiles({ functions, source = '', url }: Script): string[] {
  const map = new SourceMap(JSON.parse(readFileSync(path.join(APP_BUILD, `${new URL(url).pathname}.map`), 'utf8')));
  const ranAt = new Set(functions.flatMap(({ ranges: [whole] }) => (whole?.count ? [whole.startOffset] : [])));

  let offset = 0;
  return source.split('\n').flatMap((line, index) => {
    const opening = DEFINE.exec(line)?.[0];
    const hasRun = opening !== undefined && ranAt.has(offset + opening.length);
    offset += line.length + 1;
    if (!hasRun) return [];
    const entry = map.findEntry(index, line.length);
    return 'originalSource' in entry && entry.generatedLine === index ? [entry.originalSource] : [];
  });
}

/** The same code runs every time, so one run tells. */
export async function evaluated(lab: Lab): Promise<Figure[]> {
  const files = await lab.withPhone(async ({ app }) => {
    await app.page.coverage.startJSCoverage({ resetOnNavigation: false });
    await app.open();
    await app.openHostedPage('maria.alvarez');
    await app.hostedPage.locator('button').first().waitFor();
    const scripts = await app.page.coverage.stopJSCoverage();
    return scripts.filter(({ url }) => url.endsWith('.js')).flatMap(evaluatedFiles);
  });
  if (!files.some((file) => SIGN_IN_SCREEN.test(file))) throw new Error('The source map does not fit the bundle.');

  const screens = files.filter((file) => SCREEN.test(file) && !SIGN_IN_SCREEN.test(file));
  return [
    { what: 'Modules evaluated before sign-in', value: files.length, details: files },
    { what: "Of them in a feature's screens, other than sign-in's", value: screens.length, limit: 0, details: screens },
  ];
}
