import { fireEvent, render, screen } from '@testing-library/react-native';
import { unstable_TextAncestorContext as InTextContext } from 'react-native';

import { fakeDevice } from '@testing/platform/device';

import { NativeText, NativeTextInput } from '.';

test('the curly apostrophe of an iPhone’s keyboard counts as a straight one', async () => {
  const onChangeText = jest.fn();
  await render(<NativeTextInput onChangeText={onChangeText} testID="name" />);
  await fireEvent.changeText(screen.getByTestId('name'), 'O’Brien');
  expect(onChangeText).toHaveBeenCalledWith("O'Brien");
});

test('on an iPhone a text that is a link as a whole stands in a view, and a phrase in its sentence', async () => {
  fakeDevice.os = 'ios';
  const onPress = jest.fn();
  await render(
    <InTextContext value>
      <NativeText onPress={onPress} testID="phrase">
        us
      </NativeText>
    </InTextContext>,
  );
  expect(screen.getByTestId('phrase').type).toBe('Text');

  await screen.rerender(
    <NativeText onPress={onPress} role="link" style={{ color: 'red', flex: 1, marginTop: 8 }} testID="link">
      800-555-0142
    </NativeText>,
  );
  const link = screen.getByRole('link', { name: '800-555-0142' });
  expect(link.type).toBe('View');
  expect(link).toHaveStyle({ flex: 1, marginTop: 8 });
  expect(screen.getByText('800-555-0142')).toHaveStyle({ color: 'red' });
  await fireEvent.press(link);
  expect(onPress).toHaveBeenCalledTimes(1);
});
