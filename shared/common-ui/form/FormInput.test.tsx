import { render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';

import { accessibility } from '@platform/accessibility';

import { FormInput, trim } from '.';
import { Button } from '..';

test('a form that is sent with the cursor still in a field has its text tidy, and the field leaves it alone', async () => {
  const onSubmit = jest.fn();
  function Form() {
    const { control, handleSubmit } = useForm({ defaultValues: { name: '' } });
    return (
      <>
        <FormInput cleanUp={trim} control={control} label="Name" name="name" testID="name" />
        <Button onPress={handleSubmit(({ name }) => onSubmit(name))} title="Send" />
      </>
    );
  }
  await render(<Form />);
  const field = screen.getByTestId('name');
  await userEvent.type(field, 'Ann ', { skipBlur: true });
  expect(field).toHaveDisplayValue('Ann ');

  await userEvent.press(screen.getByRole('button', { name: 'Send' }));
  expect(onSubmit).toHaveBeenCalledWith('Ann');
});

test('a form that is refused again with the same errors leads to the first of them again', async () => {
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
        <FormInput control={control} fieldTestID="first" label="First name" name="first" />
        <FormInput control={control} fieldTestID="last" label="Last name" name="last" />
        <Button onPress={handleSubmit(() => {})} title="Send" />
      </>
    );
  }
  await render(<Form />);
  for (const times of [1, 2]) {
    await userEvent.press(screen.getByRole('button', { name: 'Send' }));
    await waitFor(() => expect(focus).toHaveBeenCalledTimes(times));
    expect(focus.mock.lastCall?.[0]).toMatchObject({ props: { testID: 'first.error' } });
  }
});
