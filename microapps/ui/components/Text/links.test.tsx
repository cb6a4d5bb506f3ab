/*
 * Checks links through the whole kit: how a sentence presents them on a phone and on a tablet,
 * what a disabled link does, which attributes a web page gets, and which color a text takes from
 * its surface. The tests render with `renderWithKit` and read the effects from `fakeDevice`, which
 * records opened addresses and can pose as a web page.
 */
import { fireEvent, screen, userEvent } from '@testing-library/react-native';

import { renderWithKit } from '@testing/microappKit';
import { fakeDevice } from '@testing/platform/device';

import { formatLabelJsx } from '../../content';
import { Button } from '../Button/Button';
import { Surface } from '../Surface/Surface';
import { TextLink } from '../TextLink/TextLink';
import { Text } from './Text';

/**
 * The values are listed in another order than the template uses them, so the expected order of the
 * actions is that of the sentence. One link has a callback and the other an address, which covers
 * both kinds.
 */
const sentence = (onPress: () => void) => (
  <Text testID="sentence">
    {formatLabelJsx('Read the ${terms} or ${contact}.', {
      contact: <TextLink accessibilityLabel="Write to us" label="write" onPress={onPress} />,
      terms: <TextLink href="https://example.com/terms" label="terms" />,
    })}
  </Text>
);

test('on a phone a sentence with two links is one element with two actions', async () => {
  const onPress = jest.fn();
  await renderWithKit(sentence(onPress));
  // The test ID sits on the text itself; the accessible wrapper with the actions is its parent.
  const element = screen.getByTestId('sentence').parent;
  if (!element) throw new Error('The sentence has no element around it');
  const actions: { label: string; name: string }[] = element.props.accessibilityActions;
  expect(element.props.accessible).toBe(true);
  expect(actions.map(({ label }) => label)).toEqual(['terms', 'Write to us']);

  // The name is an id generated at registration, so the test reads it from the actions instead of
  // writing it out.
  await fireEvent(element, 'accessibilityAction', { nativeEvent: { actionName: actions[1]?.name } });
  expect(onPress).toHaveBeenCalledTimes(1);
  await fireEvent(element, 'accessibilityAction', { nativeEvent: { actionName: actions[0]?.name } });
  expect(fakeDevice.openedUrls).toEqual(['https://example.com/terms']);
});

test('on a tablet the links are reached one by one', async () => {
  // At this width the links don't register, so the text gets no wrapper and each link keeps its
  // own role.
  await renderWithKit(sentence(jest.fn()), { width: 820 });
  expect(screen.getByTestId('sentence').parent?.props.accessibilityActions).toBeUndefined();
  expect(screen.getAllByRole('link')).toHaveLength(2);
});

test('a disabled link and a disabled button report and do nothing', async () => {
  const onPress = jest.fn();
  const { events } = await renderWithKit(
    <>
      <TextLink disabled label="Remove" onPress={onPress} />
      <Button disabled href="https://example.com" label="Site" testID="site" />
    </>,
  );
  await userEvent.press(screen.getByRole('link', { name: 'Remove' }));
  await userEvent.press(screen.getByRole('link', { name: 'Site' }));
  expect(onPress).not.toHaveBeenCalled();
  // The text link returns before its tracked press runs, so a disabled press leaves neither an
  // analytics event nor an opened address.
  expect([events, fakeDevice.openedUrls]).toEqual([[], []]);
});

test('as a web page, links have addresses, and say that they open a window', async () => {
  fakeDevice.webPage = true;
  await renderWithKit(
    <>
      <TextLink href="https://example.com/a" label="Terms" />
      <Button href="https://example.com/b" label="Sitio" />
      <TextLink disabled href="https://example.com/c" label="Off" />
    </>,
    { language: 'ES' },
  );
  // The name is the label, a full stop and the suffix in the language of the render.
  const link = screen.getByRole('link', { name: 'Terms. Se abre en una ventana nueva' });
  expect(link.props).toMatchObject({
    href: 'https://example.com/a',
    hrefAttrs: { rel: 'noopener noreferrer', target: '_blank' },
  });
  await userEvent.press(screen.getByRole('link', { name: 'Sitio. Se abre en una ventana nueva' }));
  // The browser follows the `href` by itself, so the press must not open the address a second time
  // through the device.
  expect(fakeDevice.openedUrls).toEqual([]);
  // A disabled link keeps the spoken suffix, hence the pattern, but loses its attributes and with
  // them the address.
  expect(screen.getByRole('link', { name: /^Off/ }).props.href).toBeUndefined();
});

test('text takes the color that reads on its surface, unless it has its own', async () => {
  await renderWithKit(
    <Surface backgroundColor="Schemes/Primary">
      <Text testID="plain">a</Text>
      <Text color="Schemes/Error" testID="named">
        b
      </Text>
      <Surface style={{ backgroundColor: '#2B303A' }}>
        <Text testID="matched">c</Text>
        <Text color="Schemes/Error" style={{ color: 'red' }} testID="styled">
          d
        </Text>
      </Surface>
    </Surface>,
  );
  // Without a color of its own, a text follows the nearest surface, even one whose background is a
  // literal value. A named `color` beats the surface, and `style` beats the named color because it
  // comes last in the style list.
  expect(screen.getByTestId('plain')).toHaveStyle({ color: '#FFFFFF' });
  expect(screen.getByTestId('named')).toHaveStyle({ color: '#CB0042' });
  expect(screen.getByTestId('matched')).toHaveStyle({ color: '#F5F7FA' });
  expect(screen.getByTestId('styled')).toHaveStyle({ color: 'red' });
});
