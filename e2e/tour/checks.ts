import type AxeBuilder from '@axe-core/playwright';
import type { Page } from '@playwright/test';

/** How an operation fails on a line that lacks it. */
export const NOT_IMPLEMENTED = /Method not implemented|To be implemented/g;

const LEAKS = [
  /undefined|\b(null|NaN|Invalid Date(Time)?)\b/g,
  /\[object Object]/g,
  /\$\{[^}\n]*}/g,
  NOT_IMPLEMENTED,
  // A content key shown in place of its text, alone or under its groups.
  /^([a-z]+\.)*[a-z]+([A-Z][a-z]+)+(\.\w+)*$/gm,
];

/** What no text of the app may hold. */
export const leaksIn = (text: string): string[] =>
  [...new Set(LEAKS.flatMap((pattern) => text.match(pattern) ?? []))].map((leak) => `shows "${leak}"`);

/** Reads all that is shown or spoken, also in fields. */
export async function findLeaks(page: Page): Promise<string[]> {
  const text = await page.evaluate(() => {
    const attributes = ['aria-label', 'aria-valuetext', 'alt', 'placeholder'].flatMap((name) =>
      [...document.querySelectorAll(`[${name}]`)].map((node) => node.getAttribute(name)),
    );
    const fields = document.querySelectorAll<HTMLInputElement>('input:not([type="password"]), textarea');
    return [document.body.innerText, ...attributes, ...[...fields].map(({ value }) => value)].join('\n');
  });
  return leaksIn(text);
}

/** Finds what scrolls but leaves its touches to others, which no phone allows. */
export const findUntouchableScrolls = (page: Page): Promise<string[]> =>
  page.evaluate(() =>
    [...document.querySelectorAll<HTMLElement>('[style], [class]')]
      .filter((node) => /auto|scroll/.test(getComputedStyle(node).overflowY))
      .filter(({ parentElement }) => parentElement && getComputedStyle(parentElement).pointerEvents !== 'none')
      .filter((node) => getComputedStyle(node).pointerEvents === 'none')
      .map(({ dataset }) => `"${dataset.testid}" scrolls, but takes no touches`),
  );

/**
 * An accepted finding. A claim's row is spoken as a fixed sentence that says what each of its bare values is, so
 * its name can't also repeat the visible text word for word.
 */
const isAccepted = (rule: string, html: string) =>
  rule === 'label-content-name-mismatch' && html.includes('data-testid="claims.summary.claim"');

/** Pairs that the brand guides prescribe although they fall short. */
const PRESCRIBED_COLORS = [
  'foreground color: #01b8e8, background color: #ffffff', // The assistant's tab.
  'foreground color: #ffffff, background color: #0084d4', // Western New York's login button and title band.
];

const hasPrescribedColors = (message = '') => PRESCRIBED_COLORS.some((pair) => message.includes(pair));

const AXE_OPTIONS = {
  iframes: false,
  reporter: 'no-passes',
  runOnly: ['wcag2a', 'wcag2aa', 'wcag21a', 'wcag21aa', 'wcag22aa'],
  selectors: false,
};

/** What another language can change. The other rules take most of the tour's time, and would find the same again. */
const RULES_OF_NAMES = [
  'aria-command-name',
  'aria-input-field-name',
  'aria-toggle-field-name',
  'button-name',
  'image-alt',
  'label',
  'label-content-name-mismatch',
  'link-name',
];

export async function findBarriers(page: Page, rules: 'all' | 'names' = 'all'): Promise<string[]> {
  if (!(await page.evaluate(() => 'axe' in window))) await page.addScriptTag({ url: '/__sandbox/axe.js' });
  // The builder would ask the page six times over for every check.
  const options = rules === 'all' ? AXE_OPTIONS : { ...AXE_OPTIONS, runOnly: RULES_OF_NAMES };
  const { violations } = await page.evaluate<Awaited<ReturnType<AxeBuilder['analyze']>>>(
    `axe.run(${JSON.stringify(options)})`,
  );
  return violations
    .filter(({ impact }) => impact === 'serious' || impact === 'critical')
    .flatMap(({ id, nodes }) =>
      nodes
        .filter(({ any, html }) => !isAccepted(id, html) && !hasPrescribedColors(any[0]?.message))
        .slice(0, 3)
        .map(
          (node) =>
            `${id}: ${node.any[0]?.message ?? ''} ${node.html.replace(/ (class|style)="[^"]*"/g, '').slice(0, 160)}`,
        ),
    );
}
