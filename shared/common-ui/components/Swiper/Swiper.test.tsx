/*
 * Checks that pressing the button for the next card leads to exactly one announcement, which
 * counts the cards from one and names the total.
 */
import { render, screen, userEvent, waitFor } from '@testing-library/react-native';

import { fakeDevice } from '@testing/platform/device';

import { Swiper, Text } from '../..';

test('a press on the next card tells which one has come', async () => {
  await render(
    <Swiper showButtons>
      <Text>Front</Text>
      <Text>Back</Text>
    </Swiper>,
  );
  await userEvent.press(screen.getByRole('button', { name: 'Next card' }));
  await waitFor(() => expect(fakeDevice.announcements).toEqual(['Card 2 of 2']));
});
