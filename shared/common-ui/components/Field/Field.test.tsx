/*
 * Tests how a field joins its label, control and messages for touch and for screen readers. The
 * first tests cover check boxes and inputs, which take their name and disabled state into account.
 * The later ones cover errors: these are handled after a delay, so the tests use fake timers and
 * spy on `focus` and `announce` to see which of the two a new message leads to.
 */
import { act, fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';

import { accessibility } from '@platform/accessibility';

import { CheckBox, Field, Input, Text, TextInputMasked } from '../..';

/**
 * Holds the checked state as a real caller would, so that a press shows up as a changed box.
 */
function Consent({ disabled }: { disabled?: boolean }) {
  const [checked, setChecked] = useState(false);
  return (
    <Field label="Go paperless" type="checkbox">
      <CheckBox checked={checked} disabled={disabled} onPress={() => setChecked(!checked)} testID="box" />
    </Field>
  );
}

// Some tests switch to fake timers or spy on the shared `accessibility` object, and neither may
// leak into the next test.
afterEach(() => {
  jest.useRealTimers();
  jest.restoreAllMocks();
});

test('a label and its box are one check box, and a press on either toggles it', async () => {
  await render(<Consent />);
  // `getByRole` fails on more than one match, so this also shows that the label and the box are
  // not two separate check boxes.
  expect(screen.getByRole('checkbox', { name: 'Go paperless' })).not.toBeChecked();

  await userEvent.press(screen.getByText('Go paperless'));
  expect(screen.getByRole('checkbox')).toBeChecked();

  await userEvent.press(screen.getByTestId('box'));
  expect(screen.getByRole('checkbox')).not.toBeChecked();
});

test('the label of a disabled box does not toggle it', async () => {
  await render(<Consent disabled />);
  await userEvent.press(screen.getByText('Go paperless'));
  // The press must leave the box unchecked, and the disabled state must still be exposed.
  expect(screen.getByRole('checkbox', { checked: false, disabled: true })).toBeOnTheScreen();
});

test('a link in the label of a check box stays within reach', async () => {
  const label = (
    <Text>
      I accept the <Text onPress={jest.fn()}>terms</Text>
    </Text>
  );
  await render(
    <Field label={label} type="checkbox">
      <CheckBox />
    </Field>,
  );
  // A screen reader treats a check box as one element and would not reach a link inside it. The
  // link must therefore lie outside, while its words still count towards the name of the box.
  expect(screen.getByRole('checkbox', { name: 'I accept the terms' })).not.toContainElement(screen.getByRole('link'));
});

test('an input is named by its field, and masks ten digits as a phone number', async () => {
  const onChangeText = jest.fn();
  await render(
    <Field required label="Phone">
      <TextInputMasked mask="___-___-____" onChangeText={onChangeText} />
    </Field>,
  );

  // Eleven digits are typed into a mask with ten places: the last 9 is dropped and the dashes are
  // filled in. The label query also shows that `required` becomes part of the name.
  await userEvent.type(screen.getByLabelText('Phone, required'), '55501044779');
  expect(onChangeText).toHaveBeenLastCalledWith('555-010-4477');
  expect(screen.getByDisplayValue('555-010-4477')).toBeOnTheScreen();
});

test('a disabled field takes no input and asks for none', async () => {
  const onChangeText = jest.fn();
  await render(
    <Field disabled label="Member ID" required>
      <Input onChangeText={onChangeText} />
    </Field>,
  );
  // The exact match on 'Member ID' fails if ', required' is added, so a disabled field must not be
  // announced as required even when the prop is set.
  await fireEvent.changeText(screen.getByLabelText('Member ID'), '1');
  expect(onChangeText).not.toHaveBeenCalled();
});

test('an error is shown and announced once, unless it has gone before that', async () => {
  jest.useFakeTimers();
  const focus = jest.spyOn(accessibility, 'focus');
  // Renders the same field again with another message, so that its state and pending timers carry
  // over between steps.
  const showError = async (errorMessage?: string) =>
    screen.rerender(<Field errorMessage={errorMessage} label="Email" />);
  // Advances well past the delay, inside `act` so that the resulting updates are applied.
  const wait = () => act(() => jest.advanceTimersByTime(1000));
  await render(<Field label="Email" />);

  await showError('Enter your email.');
  // The message is cleared before any time has passed, so the pending announcement must be
  // dropped.
  await showError('');
  await wait();
  expect(screen.queryByRole('alert')).toBeNull();
  expect(focus).not.toHaveBeenCalled();

  await showError('Enter your email.');
  await wait();
  await showError('Check the address.');
  await wait();
  expect(screen.getByRole('alert')).toHaveTextContent('Check the address.');
  // Two messages were shown, but the focus moved for the first alone: the second changed the text
  // of an alert that was already there.
  expect(focus).toHaveBeenCalledTimes(1);
});

test('an error that appears while its field is typed in is spoken, and the focus stays', async () => {
  jest.useFakeTimers();
  const focus = jest.spyOn(accessibility, 'focus');
  const announce = jest.spyOn(accessibility, 'announce');
  function ZipCode() {
    const [text, setText] = useState('');
    // Empty text gives no error, '9' gives the message, and five characters clear it again.
    return (
      <Field errorMessage={text.length === 5 ? '' : text && 'Enter five digits.'} label="ZIP code">
        <Input onChangeText={setText} value={text} />
      </Field>
    );
  }
  await render(<ZipCode />);
  const input = screen.getByLabelText('ZIP code');
  // Marks the field as the one being typed in. Without this the error would take the focus, as in
  // the test before.
  await fireEvent(input, 'focus');
  await fireEvent.changeText(input, '9');
  await act(() => jest.advanceTimersByTime(1000));
  // Moving the focus would interrupt the typing, so the message is spoken instead, and just once.
  expect(announce.mock.calls).toEqual([['Enter five digits.']]);
  expect(focus).not.toHaveBeenCalled();
});

test('of several errors that appear together the first one is announced', async () => {
  jest.useFakeTimers();
  const focus = jest.spyOn(accessibility, 'focus');
  await render(
    <>
      <Field errorMessage="Enter your name." label="Name" testID="name" />
      <Field errorMessage="Enter your email." label="Email" />
    </>,
  );
  await act(() => jest.advanceTimersByTime(1000));
  // Both errors fall due in the same period, yet a single focus move is allowed.
  expect(focus).toHaveBeenCalledTimes(1);
  // The error's test ID is derived from the field's, so 'name.error' identifies the first field.
  expect(focus.mock.lastCall?.[0]).toMatchObject({ props: { testID: 'name.error' } });
});

// Combines the two rules above: the first error is spoken because its field is being typed in, and
// the second must then neither be spoken nor pull the focus away.
test('the second of two errors leaves the focus with the first, in whose field the cursor stands', async () => {
  jest.useFakeTimers();
  const focus = jest.spyOn(accessibility, 'focus');
  const announce = jest.spyOn(accessibility, 'announce');
  // Called without arguments it gives the form without errors, so the later rerender makes both
  // appear at once.
  const form = (name?: string, email?: string) => (
    <>
      <Field errorMessage={name} label="Name">
        <Input />
      </Field>
      <Field errorMessage={email} label="Email" />
    </>
  );
  await render(form());
  await fireEvent(screen.getByLabelText('Name'), 'focus');
  await screen.rerender(form('Enter your name.', 'Enter your email.'));
  await act(() => jest.advanceTimersByTime(1000));
  expect(announce.mock.calls).toEqual([['Enter your name.']]);
  expect(focus).not.toHaveBeenCalled();
});

// One rule of each kind is given, as the spoken prefix is what tells them apart without seeing the
// screen.
test('each rule is spoken as met or not met', async () => {
  const items = [
    { message: 'A letter', valid: true },
    { message: 'A digit', valid: false },
  ];
  await render(<Field label="Password" validationDropdown={{ items }} />);
  expect(screen.getByLabelText('Requirement met: A letter')).toBeOnTheScreen();
  expect(screen.getByLabelText('Requirement not met: A digit')).toBeOnTheScreen();
});
