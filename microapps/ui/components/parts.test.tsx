/*
 * Mounts kit components through renderWithKit, or calls their small helpers directly, to pin down
 * fallbacks, rounding, limits and reading order. Component tests send events and then compare what
 * is on the screen, or the list of calls that a mock received. Comparing a list as a whole makes a
 * surplus call fail as well as a wrong one. For components that take a value, the test plays the
 * caller: onChange only reports, and the value prop changes when rerender passes a new one.
 */
import { fireEvent, screen, userEvent } from '@testing-library/react-native';

import { SpokenLanguage } from '@platform/spokenLanguage';
import { renderWithKit } from '@testing/microappKit';

import { formatLabelJsx } from '../content';
import { ThemeProvider } from '../index';
import { defaultTheme } from '../theme';
import { Button } from './Button/Button';
import { DatePickerInput } from './Dates/DatePickerInput';
import { resolveInsetMode } from './Divider/insets';
import { extractTextFromChildren } from './LiveRegion/extractTextFromChildren';
import { resolveDrawerItemColors } from './SideNavigation/itemColors';
import { Slider } from './Slider/Slider';
import { SortFilter } from './SortFilter/SortFilter';
import { resolveSteps } from './Stepper/stepStates';
import { Text } from './Text/Text';
import { TextList } from './TextList/TextList';

test('an unknown theme key gives the default theme, and one warning', async () => {
  const warning = jest.spyOn(console, 'warn').mockImplementation();
  const element = (
    <ThemeProvider themeKey="sunny">
      <Text testID="text">a</Text>
    </ThemeProvider>
  );
  // The same element is drawn twice, and the comparison of the whole call list then allows one
  // warning in total, with exactly this text.
  const { rerender } = await renderWithKit(element);
  await rerender(element);
  expect(warning.mock.calls).toEqual([['Theme for themeKey "sunny" not found, using default theme']]);
  expect(screen.getByTestId('text')).toHaveStyle({ color: defaultTheme.colors['Schemes/On Surface'] });
});

// The button gets no language prop of its own; the value has to reach it from SpokenLanguage
// around it.
test('the name of a button is spoken in the language of the app', async () => {
  await renderWithKit(
    <SpokenLanguage value="es-US">
      <Button label="Enviar" />
    </SpokenLanguage>,
  );
  expect(screen.getByRole('button')).toHaveProp('accessibilityLanguage', 'es-US');
});

test('a label keeps a placeholder without a value, and takes an element more than once', () => {
  // Splitting on a captured placeholder keeps the placeholders as pieces, and a template that
  // starts with one yields an empty first piece. Here b has no value and stays as written, while
  // the bare ${} has no name to match and remains part of the text before the end.
  expect(formatLabelJsx('${a} and ${b}, ${}', { a: 1 })).toEqual(['', 1, ' and ', '${b}', ', ${}']);
  // The pieces are 'x ', the first link, ' y ', the second link and an empty end, so positions 1
  // and 3 hold the elements. The count in each key keeps two copies of one element distinct among
  // their siblings.
  const [, first, , second] = formatLabelJsx('x ${a} y ${a}', { a: <Text>link</Text> });
  expect([first, second]).toMatchObject([{ key: 'a-1' }, { key: 'a-2' }]);
});

test('the text of a tree is read in its order', () => {
  // The double spaces are expected: pieces are joined with a space on top of the ones they carry,
  // as in 'new ' and 'claims', and only the outer ends are trimmed. Booleans and null add neither
  // text nor a space.
  expect(extractTextFromChildren([' You have ', 3, false, <Text key="a">new {'claims'}</Text>, null])).toBe(
    'You have  3 new  claims',
  );
  expect(extractTextFromChildren([true, null])).toBe('');
});

// An explicit inset wins over the amount, so false with 8 is still 'none'. The amount decides only
// when the inset is undefined, and true needs no amount to mean 'middle'.
test.each([
  [undefined, undefined, 'none'],
  [undefined, 8, 'middle'],
  [false, 8, 'none'],
  [true, undefined, 'middle'],
  ['start', 8, 'start'],
])('the inset %s with %s is %s', (inset, amount, mode) => expect(resolveInsetMode(inset, amount)).toBe(mode));

// Steps before the current one count as completed and those after it as unattended. A status given
// by the caller is kept, even on a step before the current one, and without a current step nothing
// is completed.
test.each([
  [[{}, { current: true }, {}], 'completed current unattended'],
  [[{ status: 'unattended' as const }, {}, { current: true }], 'unattended unattended current'],
  [[{}, {}], 'unattended unattended'],
])('the steps %j are %s', (steps, statuses) => {
  const resolved = resolveSteps(steps.map((step, index) => ({ ...step, title: String(index) })));
  expect(resolved.map(({ status }) => status).join(' ')).toBe(statuses);
});

test('an active sub-item without colors of its own takes the item’s', () => {
  // The undefined comes after the spread, so it replaces the default color. The fallback works
  // color by color: the background is still the sub-item's own, and only the text color comes from
  // the active item.
  const tokens = { ...defaultTheme.tokens.sideNavigation, activeSubItemTextColor: undefined };
  expect(resolveDrawerItemColors(tokens, { isActive: true, isActiveSubItem: true })).toEqual({
    backgroundColor: tokens.activeSubItemBackgroundColor,
    textColor: tokens.activeItemTextColor,
  });
});

test('a slider goes by its steps, and stays within its ends', async () => {
  const onValueChange = jest.fn();
  const slider = (value: number) => (
    <Slider max={1} onValueChange={onValueChange} step={0.01} testID="zoom" value={value} />
  );
  const { rerender } = await renderWithKit(slider(0));
  const touch = (locationX: number) =>
    fireEvent(screen.getByTestId('zoom'), 'responderGrant', { nativeEvent: { locationX, pageX: locationX } });
  // Until a layout event has given the track a width, a position can't be turned into a value, so
  // this touch must report nothing.
  await touch(42.6);
  expect(onValueChange).not.toHaveBeenCalled();

  await fireEvent(screen.getByTestId('zoom'), 'layout', { nativeEvent: { layout: { height: 44, width: 100 } } });
  // On a track 100 wide, 42.6 is 0.426 of the way, which goes to the nearest step of 0.01, 0.43. A
  // touch at 140 lies past the end and gives max, 1. The numbers are compared exactly, so a
  // floating-point tail would fail.
  await touch(42.6);
  await touch(140);
  expect(onValueChange.mock.calls).toEqual([[0.43], [1]]);

  await rerender(slider(1));
  const act = (actionName: string) =>
    fireEvent(screen.getByTestId('zoom'), 'accessibilityAction', { nativeEvent: { actionName } });
  // At max an increment has nowhere to go and reports nothing, so the one call left after the two
  // touches is the decrement from 1 to 0.99.
  await act('increment');
  await act('decrement');
  expect(onValueChange.mock.calls.slice(2)).toEqual([[0.99]]);
});

test('a list reads down its columns, and a list of one can have any number', async () => {
  const { rerender } = await renderWithKit(
    <TextList columns={2} styleType="none">
      {['a', 'b', 'c', 'd', 'e']}
    </TextList>,
  );
  // Five items in two columns make a first column of a, b, c and a second of d, e. The text is
  // collected row by row: a d, b e, c.
  expect(screen.getByTestId('textList')).toHaveTextContent('adbec');
  await rerender(
    <TextList index={4} styleType="decimal">
      a
    </TextList>,
  );
  // The index counts from zero, so 4 is shown as the number 5.
  expect(screen.getByTestId('textList-item-4')).toHaveTextContent('5.a');
});

test.each([390, 1280])(
  'at a width of %d the filter panel gives back the caller’s own group and item',
  async (width) => {
    // One mock serves both the sorter and the filter callback, so a single list records the
    // presses in order across the two.
    const onChange = jest.fn();
    const item = (id: string) => ({ id, label: id, selected: false, value: { id } });
    const sorters = { id: 'sort', label: 'Sort', sorters: [item('mostRecent')] };
    const filters = ['radio', 'select', 'checkbox', 'other'].map((type) => ({
      filters: [item(`a ${type}`)],
      id: type,
      label: type,
      type,
    }));
    await renderWithKit(
      <SortFilter
        content={{ applyButtonLabel: 'Apply', filterTitle: 'Filter', resetButtonLabel: 'Reset' }}
        filterGroups={filters}
        onFilterChange={onChange}
        onFiltersApply={jest.fn()}
        onFiltersReset={jest.fn()}
        onSorterChange={onChange}
        sorterGroups={[sorters]}
      />,
      { width },
    );
    await userEvent.press(screen.getByRole('checkbox', { name: 'mostRecent' }));
    await userEvent.press(screen.getByRole('radio', { name: 'a radio' }));
    await userEvent.press(screen.getByRole('checkbox', { name: 'a checkbox' }));
    expect(onChange.mock.calls).toEqual([
      [sorters, sorters.sorters[0]],
      [filters[0], filters[0]?.filters[0]],
      [filters[2], filters[2]?.filters[0]],
    ]);
    // A group of a type that the panel doesn't know draws no items.
    expect(screen.queryByText('a other')).toBeNull();
  },
);

test('a date field follows its caller back to an earlier date, and is never left empty', async () => {
  // This closure reads onChange, which is declared below it; that works because draw is first
  // called after the declaration. Month 0 is January.
  const draw = (day: number) => (
    <DatePickerInput label="From" onChange={onChange} testID="from" value={new Date(2026, 0, day)} />
  );
  const onChange = jest.fn();
  const { rerender } = await renderWithKit(draw(1));
  const field = screen.getByTestId('from');

  await fireEvent.changeText(field, '01/05/2026');
  expect(onChange).toHaveBeenCalledWith(new Date(2026, 0, 5));
  // The caller takes over the typed day and then goes back to the first. The field has to drop the
  // text typed earlier, although the value is one it has shown before.
  await rerender(draw(5));
  await rerender(draw(1));
  expect(field).toHaveDisplayValue('01/01/2026');

  // The text has the right format, but February has no day 30. A plain Date would roll over to
  // March 2, so the day has to be checked separately.
  await fireEvent.changeText(field, '02/30/2026');
  expect(screen.getByRole('alert')).toHaveAccessibleName('Error: This date does not exist.');
  // An emptied field gets the caller's current value back on blur.
  await fireEvent.changeText(field, '');
  await fireEvent(field, 'blur');
  expect(field).toHaveDisplayValue('01/01/2026');
});
