/*
 * Runs the renderer inside a real navigation stack, with fakes for the device, metrics and
 * navigation handler. Each test calls showPages, presses what a user would see, and then checks
 * which fake was reached. Pages are found by the route's key, so pushing a content link can be
 * followed to the next page as well.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render, screen, userEvent } from '@testing-library/react-native';
import { View } from 'react-native';

import { createCommercialBranding } from '@context/commercial';
import { tavrinContent } from '@context/shared/content';
import { createTheme } from '@context/shared/theme';
import { CommonScreen, ContentType, type ContentBlock } from '@core/models';
import { CommonContext } from '@core/sdk';
import { consoleLog } from '@core/utils';
import { fakeDevice } from '@testing/platform/device';
import { fakeLogger, fakeMetrics, fakeNavigationHandler } from '@testing/service';

import { ContentRenderer, type ContentRendererProps } from './ContentRenderer';

const Stack = createNativeStackNavigator();

/**
 * PRIVACY mixes the three kinds of placeholder with block links, and its link to CONTACT names
 * another key of this record. The last block goes through JSON.parse because its type is not in
 * ContentType and a literal would not compile; it must be skipped without breaking the page.
 */
const PAGES: Record<string, ContentBlock[]> = {
  PRIVACY: [
    {
      content: 'See ${claims} or call ${phone} in ${year}.',
      dynamicText: [
        {
          action: '/claims',
          adobeTag: 'privacy.claims',
          content: 'your claims',
          placeholderToReplace: 'claims',
          type: ContentType.LINK_IN_APP_TEXT,
        },
        { action: '800-555-0142', content: 'us', placeholderToReplace: 'phone', type: ContentType.PHONE_NUMBER },
        { content: '2026', placeholderToReplace: 'year', type: ContentType.BODY },
      ],
      type: ContentType.BODY,
    },
    { action: 'CONTACT', content: 'How we contact you', type: ContentType.LINK_IN_APP_CONTENT },
    { action: 'https://example.com/notice', content: 'Notice', type: ContentType.BUTTON_EXTERNAL_BROWSER },
    { action: 'intent://evil#Intent;end', content: 'Offer', type: ContentType.LINK_EXTERNAL_BROWSER },
    JSON.parse('{ "type": "CAROUSEL", "content": "From a newer version" }'),
  ],
  CONTACT: [
    {
      content: [
        { content: 'By mail', type: ContentType.BODY },
        { content: 'By phone', type: ContentType.BODY },
      ],
      listType: 'decimal',
      type: ContentType.BULLET_GROUP,
    },
  ],
};

/**
 * Props are spread last, so a test can replace the content or add a link action. The returned
 * context gives access to the fakes that this render used.
 */
async function showPages(props?: Partial<ContentRendererProps>) {
  const getIcon = () => <View />;
  const theme = createTheme({
    branding: createCommercialBranding({ logger: fakeLogger() }),
    getAppContent: () => tavrinContent.EN,
    getIcon,
  });
  const context = {
    getIcon,
    getIconNode: getIcon,
    metrics: fakeMetrics(),
    navigationHandler: fakeNavigationHandler(),
    theme,
  };
  // The screen is registered under the name the app uses, since following a content link pushes
  // that same screen with a new key.
  await render(
    <CommonContext source="test" value={context}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen initialParams={{ key: 'PRIVACY' }} name={CommonScreen.CONTENT_RENDERER}>
            {() => <ContentRenderer content={PAGES} getStateTag={(key) => `about.${key}`} {...props} />}
          </Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </CommonContext>,
  );
  return context;
}

/**
 * Finds links by accessible name, so it also checks that the element is exposed as a link.
 */
const pressLink = (name: string) => userEvent.press(screen.getByRole('link', { name }));

test('an inline link navigates, a phone number dials and a content link pushes a page', async () => {
  const { metrics, navigationHandler } = await showPages();
  // The filled pieces are nested texts, which are matched as one joined sentence.
  expect(screen.getByText('See your claims or call us in 2026.')).toBeOnTheScreen();
  // The year is a BODY item and is filled in as plain text, with nothing to press.
  expect(screen.queryByRole('link', { name: '2026' })).toBeNull();

  await pressLink('your claims');
  expect(navigationHandler.linkTo).toHaveBeenCalledWith({ action: '/claims' });
  // Comparing the whole call list also shows that drawing the page recorded no action.
  expect(metrics.trackAction.mock.calls).toEqual([['privacy.claims', undefined]]);

  await pressLink('us');
  // The hyphens are optional in the pattern, so the test does not depend on how the number is
  // formatted for the dialler.
  expect(fakeDevice.openedUrls).toEqual([expect.stringMatching(/^tel:800-?555-?0142$/)]);

  await pressLink('How we contact you');
  expect(await screen.findByText('By phone')).toBeOnTheScreen();
  // The second item has index 1, and a decimal list shows it as 2.
  expect(screen.getByText('2.')).toBeOnTheScreen();
  // One state per page in the order of visits, with the tag built from the page's key.
  expect(metrics.trackState.mock.calls).toEqual([['about.PRIVACY'], ['about.CONTACT']]);
});

test('a card navigates before its press is recorded', async () => {
  // The card has no label of its own; its link is found by the text of its child.
  const card = { action: '/claims', adobeTag: 'claims.card', content: [{ content: 'Claims', type: ContentType.BODY }] };
  // Content is given here as a plain list of blocks instead of a record of pages.
  const { metrics, navigationHandler } = await showPages({ content: [{ ...card, type: ContentType.CARD_LINK }] });
  await pressLink('Claims');
  const [linked = 0] = navigationHandler.linkTo.mock.invocationCallOrder;
  // Jest numbers the calls of all mocks from one counter, so the order of two different mocks can
  // be compared.
  expect(metrics.trackAction.mock.invocationCallOrder[0]).toBeGreaterThan(linked);
});

test('an outside link opens only when its scheme is a known one', async () => {
  // Keeps warnings out of the test output.
  jest.spyOn(consoleLog, 'warn').mockImplementation(() => {});
  await showPages();
  await pressLink('Offer');
  await userEvent.press(screen.getByRole('button', { name: 'Notice' }));
  // Both were pressed, with the intent link first. The exact list shows that it opened nothing
  // while the https address did.
  expect(fakeDevice.openedUrls).toEqual(['https://example.com/notice']);
});

test('a link action takes over the inline links, and can fall back on what they would do', async () => {
  const { navigationHandler } = await showPages({
    // Claims every inline press, and calls followLink only for the text 'us'.
    linkAction: (_action, text, followLink) => text === 'us' && followLink(),
  });
  await pressLink('your claims');
  await pressLink('us');
  expect(navigationHandler.linkTo).not.toHaveBeenCalled();
  // The phone link was followed and dialled, while 'your claims' reached neither the handler nor
  // the device.
  expect(fakeDevice.openedUrls).toHaveLength(1);
});
