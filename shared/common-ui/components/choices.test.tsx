/*
 * Renders the choosing controls of the kit and drives them through roles, spoken names and native
 * events, so a changed label or role breaks these tests as surely as changed behaviour. Most tests
 * pass a mock as the callback and compare its full list of calls, which also catches a report too
 * many. Where a control needs its owner to hand the value back, a small wrapper or a rerender
 * plays that owner.
 */
import { fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { fakeDevice } from '@testing/platform/device';

import {
  DatePicker,
  Field,
  ScrollView,
  Select,
  Selector,
  Slider,
  TextSelect,
  TimePicker,
  ToggleOptionGroup,
  UserToggle,
  type SelectProps,
} from '..';

/**
 * The query throws when no element or more than one fits, so a press also proves that the name is
 * unique for its role.
 */
const press = (role: string, name: string | RegExp) => userEvent.press(screen.getByRole(role, { name }));

const PLANS = [
  { label: 'Medical', value: 0 },
  { label: 'Dental', value: 1 },
];

/**
 * The spread comes last, so a test that passes its own onValueChange replaces the setter, and the
 * plan then stays undefined whatever is picked.
 */
function PlanField(props: Partial<SelectProps<number>>) {
  const [plan, setPlan] = useState<number>();
  return (
    <Field label="Plan">
      <Select items={PLANS} onValueChange={setPlan} value={plan} {...props} />
    </Field>
  );
}

test('a select opens from its label, picks and closes', async () => {
  const onClose = jest.fn();
  await render(<PlanField onClose={onClose} />);

  // The visible label is hidden from screen readers, because the combobox speaks it in its own
  // name. Without the option the query would not find it.
  await userEvent.press(screen.getByText('Plan', { includeHiddenElements: true }));
  await press('radio', 'Medical');
  expect(screen.getByRole('radio', { checked: true, name: 'Medical' })).toBeOnTheScreen();
  // Once a plan is chosen, the empty row stays in the wheel but can't be picked again.
  expect(screen.getByRole('radio', { name: 'Select' })).toBeDisabled();

  await press('button', 'Done');
  expect(screen.queryByRole('radio')).toBeNull();
  expect(screen.getByRole('combobox', { expanded: false, name: 'Plan, Medical' })).toBeOnTheScreen();
  expect(onClose).toHaveBeenCalledTimes(1);
});

// With no placeholder row the wheel already rests on Medical while the value is still undefined.
// Accepting it with Done must therefore report it, as value 0 at index 0, although no row was
// pressed.
test('a select without an empty choice reports the first item when the member accepts it', async () => {
  const onValueChange = jest.fn();
  await render(<PlanField onValueChange={onValueChange} placeholder={null} />);
  await press('combobox', 'Plan, Medical');
  expect(screen.getAllByRole('radio')).toHaveLength(2);
  await press('button', 'Done');
  expect(onValueChange.mock.calls).toEqual([[0, 0]]);
});

// A radio segment can't be switched off by pressing it again, so nothing is reported. A checkbox
// segment can, and reports false with its index 0.
test.each([
  ['radio', []],
  ['checkbox', [[false, 0]]],
] as const)('a press on the chosen segment of a %s selector reports %j', async (type, calls) => {
  const onValueChange = jest.fn();
  await render(
    <Selector
      items={[{ label: 'Open', selected: true }, { label: 'Paid' }]}
      onValueChange={onValueChange}
      selectedIndex={0}
      type={type}
    />,
  );
  await userEvent.press(screen.getByRole(type, { checked: true }));
  expect(onValueChange.mock.calls).toEqual(calls);
});

// Two columns put 9:00 first in the second row, yet it must report index 2, its place in the whole
// list. The disabled 8:30 leaves no call. Sleep starts as false, so its press reports the new
// state true and position 1.
test('a text select counts its items across rows, and a switch row reports its position', async () => {
  const report = jest.fn();
  const items = ['8:00', '8:30', '9:00'].map((label) => ({ disabled: label === '8:30', label, value: label }));
  await render(
    <>
      <TextSelect columns={2} items={items} onSelect={report} />
      <ToggleOptionGroup
        items={[
          { label: 'Steps', value: true },
          { label: 'Sleep', value: false },
        ]}
        onValueChange={report}
      />
    </>,
  );
  await press('radio', '8:30');
  await press('radio', '9:00');
  await press('switch', 'Sleep');
  expect(report.mock.calls).toEqual([
    [items[2], 2],
    [true, 1],
  ]);
});

test('a date picker keeps to its limits and waits for its button', async () => {
  const onDateChange = jest.fn();
  await render(
    <DatePicker
      buttonText="Use"
      current="2026-03-10"
      maxDate="2026-04-02"
      minDate="2026-03-05"
      onDateChange={onDateChange}
      showActionButton
    />,
  );
  expect(screen.getByRole('button', { name: 'Earlier dates' })).toBeDisabled();
  // March 4 lies one day before the minimum, so the press selects nothing and the button stays
  // disabled.
  await press('radio', /March 4, 2026/);
  expect(screen.getByRole('button', { name: 'Use' })).toBeDisabled();

  await press('button', 'Later dates');
  // April 2 is the maximum itself, which shows that the limit is inclusive. The choice is held
  // back until the button, whose name now contains the date, is pressed.
  await press('radio', /April 2, 2026/);
  expect(onDateChange).not.toHaveBeenCalled();
  await press('button', 'April 2, 2026 Use');
  expect(onDateChange).toHaveBeenCalledWith('2026-04-02');
});

// The reported time has no leading zero in its hour, whatever the input had, and the word noon is
// read as 12:00, which turning to PM leaves at 12:00 PM.
test.each([
  ['09:05 AM', '9:05 PM'],
  ['noon', '12:00 PM'],
])('a time picker at "%s" turned to PM reports "%s"', async (value, expected) => {
  const onValueChange = jest.fn();
  await render(<TimePicker onValueChange={onValueChange} value={value} />);
  await press('radio', 'PM');
  expect(onValueChange).toHaveBeenCalledWith(expected);
});

test('the button of a select takes the row on which a turning wheel ends', async () => {
  await render(<PlanField />);
  await press('combobox', /Plan/);
  const row = screen.getByRole('radio', { name: 'Medical' });
  // Row 0 is the empty choice, row 1 Medical and row 2 Dental, so an offset of two row heights
  // ends on Dental. The height is read from the rendered row because it depends on scaling.
  const contentOffset = { y: 2 * Number(StyleSheet.flatten(row.props.style).height) };
  await fireEvent.scroll(row, { nativeEvent: { contentOffset } });
  await fireEvent.press(screen.getByText('Done'));
  expect(await screen.findByRole('combobox', { expanded: false, name: 'Plan, Dental' })).toBeOnTheScreen();
});

// Both names read Dan Lee, so the date of birth is added to each to keep the choices
// distinguishable, by eye and by ear.
test('a user toggle tells father and son with one name apart', async () => {
  const users = ['03/05/1980', '06/01/2012'].map((dateOfBirth) => ({
    dateOfBirth,
    firstName: 'Dan',
    lastName: 'Lee',
    userId: dateOfBirth,
  }));
  await render(<UserToggle onUserChange={jest.fn()} selectedUserId="06/01/2012" users={users} />);
  expect(screen.getByText('Dan Lee (06/01/2012)')).toBeVisible();
  expect(screen.getByRole('radio', { checked: false, name: 'Dan Lee (03/05/1980)' })).toBeOnTheScreen();
});

// Theo is last of four and still stands in the row because he is selected, while Iris is left to
// the drawer even though she is the primary user. Picking her there reports the whole user object
// and closes the list.
test('a user toggle keeps the selected member in its row and offers the rest in a drawer', async () => {
  const onUserChange = jest.fn();
  const users = ['Maya', 'Dan', 'Iris', 'Theo'].map((firstName) => ({ firstName, lastName: 'Lee', userId: firstName }));
  await render(<UserToggle onUserChange={onUserChange} primaryUserId="Iris" selectedUserId="Theo" users={users} />);
  expect(screen.getByRole('radio', { checked: true, name: 'Theo Lee' })).toBeOnTheScreen();
  expect(screen.queryByRole('radio', { name: /Iris/ })).toBeNull();

  await press('button', 'Show all members');
  await press('radio', 'Iris Lee, Primary');
  expect(onUserChange).toHaveBeenCalledWith(users[2]);
  await waitFor(() => expect(screen.queryByTestId('userList')).toBeNull());
});

// The value is controlled, so until the rerender each key and action starts from 20: right gives
// 30, Home the minimum 10, decrement 10. Once the value is 10, another decrement reports nothing.
test('a slider follows a finger, the arrow keys and a screen reader, and stops at its ends', async () => {
  const onValueChange = jest.fn();
  const draw = (value: number) => (
    <Slider accessibilityLabel="Distance" max={100} min={10} onValueChange={onValueChange} step={10} value={value} />
  );
  await render(draw(20));
  const slider = screen.getByRole('adjustable', { name: 'Distance', value: { max: 100, min: 10, now: 20 } });
  const press = (key: string) => fireEvent(slider, 'keyDown', { nativeEvent: { key }, preventDefault: jest.fn() });
  const adjust = (actionName: string) => fireEvent(slider, 'accessibilityAction', { nativeEvent: { actionName } });

  await fireEvent(slider, 'layout', { nativeEvent: { layout: { width: 300 } } });
  // The touch at 150 of 300 stands for 10 + 0.5 × 90 = 55, which snaps to the step 60.
  await fireEvent(slider, 'responderGrant', { nativeEvent: { locationX: 150, pageX: 200 } });
  // The move is measured by pageX: 200 further than the grant makes 350, past the width of 300, so
  // the value stops at 100. The locationX of 0 must not count, or the slider would jump to its
  // minimum.
  await fireEvent(slider, 'responderMove', { nativeEvent: { locationX: 0, pageX: 400 } });
  await press('ArrowRight');
  await press('Home');
  await adjust('decrement');
  await screen.rerender(draw(10));
  await adjust('decrement');
  expect(onValueChange.mock.calls).toEqual([[60], [100], [30], [10], [10]]);
});

// Touching the slider locks the scrolling of the page around it. A slider that is unmounted in
// mid-drag gets no release event, so the unmounting itself has to lift the lock, or the page would
// stay stuck.
test('an iPhone scrolls again when a slider has disappeared beneath the finger', async () => {
  fakeDevice.os = 'ios';
  const draw = (hasSlider: boolean) => (
    <ScrollView testID="page">{hasSlider && <Slider max={10} onValueChange={jest.fn()} value={1} />}</ScrollView>
  );
  await render(draw(true));
  await fireEvent(screen.getByRole('adjustable'), 'responderGrant', { nativeEvent: { locationX: 1, pageX: 1 } });
  expect(screen.getByTestId('page')).toHaveProp('scrollEnabled', false);
  await screen.rerender(draw(false));
  expect(screen.getByTestId('page')).not.toHaveProp('scrollEnabled', false);
});
