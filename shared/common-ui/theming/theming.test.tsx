/*
 * Checks the theming from the outside, through the hook, the layer function and rendered
 * components: overrides, the order of layers, a provider's table and text nested in a card.
 */
import { render, renderHook, screen } from '@testing-library/react-native';

import {
  applyLayers,
  Button,
  Card,
  colors,
  ComponentsContext,
  defaultComponentsColors,
  kitContent,
  LoadingIndicator,
  makeStyles,
  Text,
  useStyles,
} from '..';

test('an override clears a property, replaces a list and leaves the shared sheet alone', async () => {
  const { result } = await renderHook(() => ({
    overridden: useStyles('card', { container: { shadowColor: undefined } }).container,
    shared: useStyles('card').container,
    gradient: useStyles('textGradient', { gradientColors: ['red'] }).gradientColors,
  }));

  // `toEqual` treats a missing property and one set to `undefined` alike, so either way of
  // clearing passes.
  expect(result.current.overridden).toEqual({ ...result.current.shared, shadowColor: undefined });
  expect(result.current.shared.shadowColor).toBeDefined();
  expect(result.current.gradient).toEqual(['red']);
});

test.each([
  [{}, 'base'],
  [{ inverted: true }, 'inverted'],
  [{ disabled: true }, 'disabled'],
  [{ disabled: true, inverted: true }, 'both'],
])('layers %j give the %s look', (params, look) => {
  // With both params on, `inverted` goes first and swaps the `disabled` layer for its own, so the
  // state then gives `both`. States first would end at `inverted`.
  const sheet = {
    look: 'base',
    disabled: { look: 'disabled' },
    inverted: { look: 'inverted', disabled: { look: 'both' } },
  };
  expect(applyLayers(sheet, { params, states: ['disabled'], variants: ['inverted'] }).look).toBe(look);
});

test("components take the provider's colors and language", async () => {
  const { button } = defaultComponentsColors;
  const styles = makeStyles({
    ...defaultComponentsColors,
    button: { ...button, base: { ...button.base, background: '#511284' } },
  });
  await render(
    <ComponentsContext value={{ content: kitContent.ES, styles }}>
      <Button title="Enviar" />
      <LoadingIndicator />
    </ComponentsContext>,
  );

  expect(screen.getByRole('button')).toHaveStyle({ backgroundColor: '#511284' });
  // The indicator is given no props, so its Spanish name can only come from the provider's
  // content.
  expect(screen.getByRole('img', { busy: true, name: 'Cargando' })).toBeOnTheScreen();
});

test('text turns light on a dark card, and a phrase keeps the look of its sentence', async () => {
  await render(
    <Card inverted>
      <Text caption>
        Read the <Text bold>terms</Text>
      </Text>
    </Card>,
  );

  expect(screen.getByText('Read the terms')).toHaveStyle({ color: colors.WHITE });
  // The exact match proves that the inner text sets no color or size, which would override what it
  // inherits from the sentence.
  expect(screen.getByText('terms').props.style).toEqual({ fontFamily: 'SFProText-Semibold', fontWeight: 'normal' });
});
