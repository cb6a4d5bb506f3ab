/*
 * Checks the legal content itself for dead links in both languages, then renders the about screen
 * to see that questions follow the member's features.
 */
import { screen } from '@testing-library/react-native';

import { ContentType } from '@core/models';
import { legalContent } from '@sdks/about/content';
import { Screen } from '@sdks/about/contract';
import { PharmacyFeatures } from '@sdks/pharmacy/contract';
import { renderScreen } from '@testing/render';

import { AboutWrapper } from './AboutWrapper';

test.each(['EN', 'ES'] as const)('every link between the %s legal pages leads to a page', (language) => {
  const pages = legalContent[language];
  const links = Object.values(pages).flatMap((blocks = []) =>
    blocks.filter(({ type }) => type === ContentType.LINK_IN_APP_CONTENT),
  );
  // An action is the key of another page in the same language. A missing action, an unknown key
  // and a page without blocks all count as dead, and the failure prints the offending links.
  expect(links.filter(({ action = '' }) => !pages[action]?.length)).toEqual([]);
});

test('a question is shown only to the members who have its feature', async () => {
  const params = { params: { key: 'tavrinFaq' }, screen: Screen.CONTENT_RENDERER };
  await renderScreen(<AboutWrapper />, { features: [PharmacyFeatures.PHARMACY], params });
  expect(await screen.findByText('How do I refill a prescription?')).toBeOnTheScreen();
  expect(screen.getByText('Why was I logged out?')).toBeOnTheScreen();
  // The session has the pharmacy feature alone, so the claims question must stay away. The awaited
  // lookup above has already proved that the page is rendered.
  expect(screen.queryByText('When will I see a new claim?')).toBeNull();
});
