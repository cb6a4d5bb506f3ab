/*
 * Checks how the kit's theme starts, takes overrides and reaches rendered components. The test
 * works on the one static instance, so its steps build on each other: the default look first, then
 * two updates whose effects are compared on screen and in the published values.
 */
import { render, screen } from '@testing-library/react-native';
import { act } from 'react';

import { H1, TavrinComponents } from '..';
import { defaultComponentsColors } from './colors';
import { createStyles } from './createStyles';
import { useAccessibility, useColorScheme } from './TavrinComponents';

// Runs when the module loads, before anything renders; an empty override must leave the defaults.
TavrinComponents.initialize({ colorOverrides: {} });

const kit = () => {
  if (!TavrinComponents.instance) throw new Error('not initialized');
  return TavrinComponents.instance;
};

function Accessibility() {
  return <H1 testID="settings">{`${JSON.stringify(useAccessibility())} ${useColorScheme().primary}`}</H1>;
}

test('the kit starts once in its default look, and later changes add up and recolor what is on screen', async () => {
  expect(kit().styles.getValue()).toEqual(createStyles(defaultComponentsColors));
  TavrinComponents.initialize({ colorOverrides: { primary: 'red' } });
  // The second `initialize` was ignored, so `red` has not arrived.
  expect(kit().colorScheme.getValue()).toEqual(defaultComponentsColors);

  await render(
    <>
      <H1 styleOverrides={{ h1: { fontSize: 40 } }} testID="title">
        Sleep
      </H1>
      <Accessibility />
    </>,
  );
  const published: string[] = [];
  kit().colorScheme.subscribe(({ primary }) => published.push(`colors ${primary}`));
  kit().styles.subscribe(({ typography }) => published.push(`styles ${String(typography.h1.h1.color)}`));
  // Drops whatever subscribing itself has published, so that only the two updates below are
  // compared.
  published.length = 0;

  await act(async () => {
    kit().updateConfig({ accessibility: { a: 1 }, colorOverrides: { primary: 'red', typography: { h1: 'green' } } });
    kit().updateConfig({ accessibility: { b: 2 }, styleOverrides: { typography: { h1: { h1: { lineHeight: 50 } } } } });
  });

  expect(screen.getByTestId('title')).toHaveStyle({ color: 'green', fontSize: 40, lineHeight: 50 });
  expect(screen.getByTestId('settings')).toHaveTextContent('{"a":1,"b":2} red');
  // Each update publishes colors and then styles, even the second, which brings no new color;
  // `red` and `green` stay from the first.
  expect(published).toEqual(['colors red', 'styles green', 'colors red', 'styles green']);
  expect(defaultComponentsColors.primary).toBe('#286ce2');
});
