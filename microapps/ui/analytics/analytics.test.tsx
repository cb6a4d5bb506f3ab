import { AnalyticsPropsProvider, AnalyticsProvider } from '@microapps/runtime';
import { render, screen, userEvent } from '@testing-library/react-native';

import { renderWithKit } from '@testing/microappKit';
import { fakeDevice } from '@testing/platform/device';

import { Button, Checkbox, HorizontalCard, IconButton, ThemeProvider } from '../index';
import { useStateAnalytics } from './analyticsHooks';

const shared = { plan: 'A', place: 'screen' };

test('a press is reported before the component reacts, by its name or else its test id', async () => {
  const order: string[] = [];
  const { events } = await renderWithKit(
    <AnalyticsPropsProvider analyticsProperties={shared}>
      <Button
        analytics={() => 'pay-click'}
        analyticsProperties={{ place: 'card' }}
        label="Pay"
        onPress={() => order.push(`pay after ${events.length}`)}
        testID="pay"
      />
      <Checkbox label="Agree" status="indeterminate" testID="agree" />
      <IconButton accessibilityLabel="Search" icon="search" onPress={() => order.push('search')} />
      <HorizontalCard testID="still">
        <HorizontalCard.Content title="No press" />
      </HorizontalCard>
    </AnalyticsPropsProvider>,
  );
  for (const name of ['Pay', 'Search']) await userEvent.press(screen.getByRole('button', { name }));
  await userEvent.press(screen.getByRole('checkbox', { name: 'Agree' }));
  await userEvent.press(screen.getByText('No press'));

  expect(order).toEqual(['pay after 1', 'search']);
  expect(events).toEqual([
    { event: 'pay-click', data: { place: 'card', plan: 'A', type: 'action' } },
    { event: 'agree', data: { ...shared, checked: 'true', type: 'action' } },
  ]);
});

function Panel({ visible }: { visible: boolean }) {
  useStateAnalytics({ analyticsState: 'panel', visible });
  return null;
}

test('a state is reported once when it is drawn, and after each change', async () => {
  const { events, rerender } = await renderWithKit(<Panel visible />);
  await rerender(<Panel visible />);
  await rerender(<Panel visible={false} />);
  expect(events.map(({ data }) => data)).toEqual([
    { type: 'state', visible: 'true' },
    { type: 'state', visible: 'false' },
  ]);
});

test('on a web page a tag manager can read what a press reports', async () => {
  fakeDevice.webPage = true;
  await render(
    <ThemeProvider>
      <AnalyticsProvider handler={{ handle: async () => {}, integrationMode: 'attributes' }}>
        <Button analytics="pay-click" analyticsProperties={{ count: 3 }} label="Pay" />
      </AnalyticsProvider>
    </ThemeProvider>,
  );
  expect(screen.getByRole('button').props.dataSet).toEqual({ analytics: 'pay-click', analyticsCount: '3' });
});

test('the buttons of a pressable card are pressed on their own, and its title stands for the card', async () => {
  const [onCard, onButton] = [jest.fn(), jest.fn()];
  await renderWithKit(
    <HorizontalCard onPress={onCard}>
      <HorizontalCard.Content buttons={[{ label: 'Pay', onPress: onButton }]} title="March" />
    </HorizontalCard>,
  );
  await userEvent.press(screen.getByRole('button', { name: 'Pay' }));
  expect([onCard, onButton].map(({ mock }) => mock.calls.length)).toEqual([0, 1]);
  await userEvent.press(screen.getByRole('button', { name: 'March' }));
  expect(onCard).toHaveBeenCalledTimes(1);
});
