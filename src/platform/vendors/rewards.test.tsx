/*
 * Posts the same partner message to the rewards view from pages at three addresses and checks that
 * the caller hears of it only when the page's origin matches the site's exactly.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { RewardsView } from './rewards';

test.each([
  // Android tells only the origin.
  ['https://rewards.tavrin.example', true],
  ['https://rewards.tavrin.example/programs/1', true],
  ['https://rewards.tavrin.example.evil.test/', false],
])('the program that a page at %s links to is opened: %s', async (url, expected) => {
  const onSsoRequest = jest.fn();
  await render(<RewardsView label="Rewards" onSsoRequest={onSsoRequest} path="/programs" />);
  const payload = { ssoType: 'partner', url: 'https://partner.example/' };
  await fireEvent(screen.getByTestId('rewards.view'), 'message', {
    nativeEvent: { data: JSON.stringify(payload), url },
  });
  // A refused message must leave no call at all, so the list is then empty.
  expect(onSsoRequest.mock.calls).toEqual(expected ? [[payload]] : []);
});
