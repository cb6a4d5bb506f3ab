/*
 * Checks the built themes and the helper that lays token layers. For each theme key, a contrast
 * ratio is worked out from the hex colors of every listed background and text pair. The other
 * tests build a theme from small made-up layers and follow single values through to the tokens,
 * and also make sure that neither the input nor the shared default is changed on the way.
 */
import { buttonSizes, buttonStates, buttonVariants } from '@models/lib/common/theme';

import { applyTokenLayers } from './applyTokenLayers';
import { buildTheme, type Theme } from './buildTheme';
import { backgroundTextColors, type ColorName } from './colors';
import { defaultTheme } from './defaultTheme';
import { themes } from './themes';

function luminance(color: string): number {
  // The offsets 1, 3 and 5 skip the "#". A channel of 80 in hex is 128 / 255 = 0.502, which
  // becomes about 0.216 on the linear scale.
  const [red = 0, green = 0, blue = 0] = [1, 3, 5]
    .map((start) => Number.parseInt(color.slice(start, start + 2), 16) / 255)
    .map((channel) => (channel <= 0.04045 ? channel / 12.92 : ((channel + 0.055) / 1.055) ** 2.4));
  // The weights add up to 1, so white gives 1 and black 0.
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
}

function contrast(first: string, second: string): number {
  // Sorting makes the order of the arguments irrelevant. White with black gives 1.05 / 0.05 = 21,
  // and two equal colors give 1.
  const [dark = 0, light = 0] = [luminance(first), luminance(second)].sort((a, b) => a - b);
  return (light + 0.05) / (dark + 0.05);
}

const pairs = Object.entries(backgroundTextColors) as [ColorName, ColorName][];
/** Text that the components draw on a surface without asking it. */
const moreText: [ColorName, ColorName][] = [
  ['Schemes/Surface Container Highest', 'Schemes/Primary'],
  ['Schemes/Surface Container Lowest', 'Schemes/Error'],
  ['Schemes/Surface Container High', 'Schemes/On Surface Variant'],
  ['Schemes/Surface', 'Extended Colors/Alert/Green'],
  ['Schemes/Surface', 'Extended Colors/Alert/Orange'],
  ['Schemes/Secondary Container', 'Schemes/Inverse On Surface'],
  ['Schemes/Inverse Surface', 'Schemes/Inverse Primary'],
];

test.each(Object.keys(themes))('every text of the theme %s can be read', (themeKey) => {
  const { colors }: Theme = buildTheme([themes[themeKey] ?? {}]);
  // Weak pairs are collected, not asserted one by one, so that a failure shows them all.
  const weak = [...pairs, ...moreText].filter(([background, text]) => contrast(colors[background], colors[text]) < 4.5);
  expect(weak).toEqual([]);
});

test('a token that names a theme entry follows it, and no layer is changed', () => {
  const layer = { colors: { 'Schemes/Primary': '#AC202B' }, tokens: { snackbar: { maxWidth: 100 } } };
  const { colors, tokens } = buildTheme([layer, { dimensions: { 'Spacings/4': 99 } }]);
  expect(colors['Schemes/On Primary']).toBe('#FFFFFF');
  expect(tokens.textLink.color).toBe('#AC202B');
  expect(tokens.button.filled.backgroundColor).toBe('#AC202B');
  expect(tokens.snackbar).toMatchObject({ bottomOffset: 99, maxWidth: 100 });
  // Building the theme above must not have written into the shared default.
  expect(defaultTheme.tokens.textLink.color).toBe('#1F62D6');
});

test('token layers are laid in the order size, state, variant and its own state', () => {
  // Each letter from a to d is claimed by one more layer than the letter before it, so its final
  // value shows which layer came last.
  const sized = { a: 'base', b: 'base', c: 'base', d: 'base', e: 'base' };
  const tokens = {
    ...sized,
    lg: { a: 'lg', b: 'lg', c: 'lg', d: 'lg' },
    disabled: { b: 'disabled', c: 'disabled', d: 'disabled' },
    filled: { c: 'filled', d: 'filled', disabled: { d: 'filled disabled' } },
    other: { e: 'other' },
  };
  const before = structuredClone(tokens);
  // The active names are deliberately not in laying order: the three lists decide it. The name
  // "other" is in none of them, so e stays "base".
  const layered = applyTokenLayers(tokens, {
    active: { disabled: true, filled: true, lg: true, other: true },
    sizes: buttonSizes,
    states: buttonStates,
    variants: buttonVariants,
  });
  expect(layered).toMatchObject({ a: 'lg', b: 'disabled', c: 'filled', d: 'filled disabled', e: 'base' });
  expect(tokens).toEqual(before);
});
