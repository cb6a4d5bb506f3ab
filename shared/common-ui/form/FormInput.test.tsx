import { render, screen, userEvent } from '@testing-library/react-native';
import { useForm } from 'react-hook-form';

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
