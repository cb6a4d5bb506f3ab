/*
 * Tests how a form field cooperates with react-hook-form: what text the form receives, when an
 * error is shown, and whether it is spoken or focused. Each test defines a small form of its own,
 * since the behaviour depends on default values, mode and resolver. The resolvers return fixed
 * errors, so a test controls exactly what is refused. Spies on the accessibility module tell
 * announcing apart from moving the focus.
 */
import { fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useEffect } from 'react';
import { useForm } from 'react-hook-form';
import { TextInput } from 'react-native';

import { ungroup } from '@core/format';
import { accessibility } from '@platform/accessibility';

import { DATE_INPUT, FormInput } from '.';
import { Button } from '..';

// Tidying usually belongs to leaving a field, but here the form is sent before any blur, so the
// value must already be clean while the member types.
test('a form that is sent with the cursor still in a field has its text tidy, and the field leaves it alone', async () => {
  const onSubmit = jest.fn();
  function Form() {
    const { control, handleSubmit } = useForm({ defaultValues: { name: '' } });
    return (
      <>
        <FormInput control={control} label="Name" name="name" testID="name" />
        <Button onPress={handleSubmit(({ name }) => onSubmit(name))} title="Send" />
      </>
    );
  }
  await render(<Form />);
  const field = screen.getByTestId('name');
  // Without skipBlur the typing would end with a blur. The trailing blank has to stay visible, or
  // nobody could type a second word.
  await userEvent.type(field, 'Ann ', { skipBlur: true });
  expect(field).toHaveDisplayValue('Ann ');

  await userEvent.press(screen.getByRole('button', { name: 'Send' }));
  expect(onSubmit).toHaveBeenCalledWith('Ann');
});

// The form's value is checked before the blur and the displayed text after it, and both must
// agree. A month left as 1 is completed to 01. Blanks and group marks go before the length is cut:
// ' Anna' with a limit of 3 gives Ann, and 12-3456789 keeps all nine digits although it is ten
// characters long.
test.each([
  ['a correction within a date', DATE_INPUT, '04/09/1986', ['/09/1986', '1/09/1986', '11/09/1986'], '11/09/1986'],
  ['a month that was left with one digit', DATE_INPUT, '04/09/1986', ['/09/1986', '1/09/1986'], '01/09/1986'],
  ['a date with a blank before it', DATE_INPUT, '', [' 11/09/1986'], '11/09/1986'],
  ['a key too many', DATE_INPUT, '11/09/1986', ['111/09/1986'], '11/09/1986'],
  ['a pasted number in groups', { cleanUp: ungroup, maxLength: 9 }, '', ['12-3456789'], '123456789'],
  ['a text that is too long', { maxLength: 3 }, '', [' Anna'], 'Ann'],
])('the form has %s as it is meant', async (_case, props, initial, texts, expected) => {
  const onSubmit = jest.fn();
  function Form() {
    const { control, handleSubmit } = useForm({ defaultValues: { text: initial } });
    return (
      <>
        <FormInput {...props} control={control} label="Text" name="text" testID="text" />
        <Button onPress={handleSubmit(({ text }) => onSubmit(text))} title="Send" />
      </>
    );
  }
  await render(<Form />);
  const field = screen.getByTestId('text');
  // The changes are sent one by one, as single keystrokes would arrive, because a correction
  // passes through incomplete dates that must not be reshaped on the way.
  for (const text of texts) await fireEvent.changeText(field, text);
  await userEvent.press(screen.getByRole('button', { name: 'Send' }));
  expect(onSubmit).toHaveBeenCalledWith(expected);
  await fireEvent(field, 'blur');
  expect(field).toHaveDisplayValue(expected);
});

// Both fields are refused by the resolver as soon as the form appears. The street has a default
// value, so its error shows; the city is still empty and isn't blamed yet.
test('what was filled in shows its error at once, and an empty field waits', async () => {
  const errors = { city: { message: 'No city', type: 'x' }, street: { message: 'No apostrophes', type: 'x' } };
  function Form() {
    const { control, trigger } = useForm({
      defaultValues: { city: '', street: "903 O'Hara Court" },
      mode: 'all',
      resolver: () => ({ errors, values: {} }),
    });
    // The void drops the promise of trigger, since an effect may return nothing but a cleanup
    // function.
    useEffect(() => void trigger(), [trigger]);
    return (
      <>
        <FormInput control={control} label="City" name="city" />
        <FormInput control={control} label="Street" name="street" />
      </>
    );
  }
  await render(<Form />);
  expect(await screen.findByText('No apostrophes')).toBeOnTheScreen();
  expect(screen.queryByText('No city')).toBeNull();
});

// The second refusal brings the same messages, so a field that reacted just to a changed message
// would stay silent. The second case gives the first field a message of its own through
// errorMessage, and the focus must work the same way.
test.each([
  ['of its rules', undefined],
  ['of the back end', 'Unknown name'],
])('a form that is refused again with the same errors %s leads to the first of them again', async (_whose, own) => {
  const focus = jest.spyOn(accessibility, 'focus');
  function Form() {
    const { control, handleSubmit } = useForm({
      defaultValues: { first: '', last: '' },
      resolver: () => ({
        errors: { first: { message: 'No first name', type: 'x' }, last: { message: 'No last name', type: 'x' } },
        values: {},
      }),
    });
    return (
      <>
        <FormInput control={control} errorMessage={own} fieldTestID="first" label="First name" name="first" />
        <FormInput control={control} fieldTestID="last" label="Last name" name="last" />
        <Button onPress={handleSubmit(() => {})} title="Send" />
      </>
    );
  }
  await render(<Form />);
  for (let tries = 0; tries < 2; tries++) {
    // Clearing the spy in each round makes the count of one belong to this press alone.
    focus.mockClear();
    await userEvent.press(screen.getByRole('button', { name: 'Send' }));
    await waitFor(() => expect(focus).toHaveBeenCalledTimes(1));
    expect(focus.mock.lastCall?.[0]).toMatchObject({ props: { testID: 'first.error' } });
  }
});

// Moving the focus would tear the member out of the next field, so leaving the first one merely
// announces its error. When Send is refused, the error takes the focus instead and is not
// announced a second time.
test('the error of a field is spoken to a member who types in the next one, and gets the focus when it stops the form', async () => {
  const focus = jest.spyOn(accessibility, 'focus');
  const announce = jest.spyOn(accessibility, 'announce');
  const cursor = jest.spyOn(TextInput.State, 'currentlyFocusedInput');
  function Form() {
    const { control, handleSubmit } = useForm({
      defaultValues: { first: '', last: '' },
      mode: 'all',
      resolver: () => ({ errors: { first: { message: 'No first name', type: 'x' } }, values: {} }),
    });
    return (
      <>
        <FormInput control={control} label="First name" name="first" testID="first" />
        <FormInput control={control} label="Last name" name="last" testID="last" />
        <Button onPress={handleSubmit(() => {})} title="Send" />
      </>
    );
  }
  await render(<Form />);
  focus.mockClear();
  // The test renderer has no real cursor, so the mock claims that the second field holds it when
  // the first one blurs.
  cursor.mockReturnValue(screen.getByTestId('last') as never);
  await fireEvent(screen.getByTestId('first'), 'blur');
  await waitFor(() => expect(announce.mock.calls).toEqual([['No first name']]));
  expect(focus).not.toHaveBeenCalled();

  await userEvent.press(screen.getByRole('button', { name: 'Send' }));
  await waitFor(() => expect(focus).toHaveBeenCalledTimes(1));
  expect(announce).toHaveBeenCalledTimes(1);
  cursor.mockRestore();
});
