import { fireEvent, render, screen } from '@testing-library/react-native';

import { NativeTextInput } from '.';

test('the curly apostrophe of an iPhone’s keyboard counts as a straight one', async () => {
  const onChangeText = jest.fn();
  await render(<NativeTextInput onChangeText={onChangeText} testID="name" />);
  await fireEvent.changeText(screen.getByTestId('name'), 'O’Brien');
  expect(onChangeText).toHaveBeenCalledWith("O'Brien");
});
