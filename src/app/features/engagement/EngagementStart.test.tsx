import { act, screen, waitFor } from '@testing-library/react-native';

import { runCleanUp } from '@core/lifecycle';
import { ID } from '@core/models';
import { EngagementSDK } from '@sdks/engagement';
import { renderScreen } from '@testing/render';

import { EngagementStart } from './EngagementStart';
import { EngagementWrapper } from './EngagementWrapper';

const area = (
  <>
    <EngagementStart />
    <EngagementWrapper />
  </>
);

test('an account without the encrypted id gets an explanation in the place of the area', async () => {
  const warning = jest.spyOn(console, 'warn').mockImplementation();
  await renderScreen(area, { hosted: true, member: { profile: { ids: { [ID.HCID]: 'h1' }, primaryId: 'c1' } } });
  await screen.findByText('My Health isn’t ready yet');
  expect(EngagementSDK.instance).toBeUndefined();
  expect(warning).toHaveBeenCalledTimes(1);
});

test('flags that come garbled are asked for again', async () => {
  const answers = [{}, { features: [{ isEnabled: true, name: 'LATE' }] }];
  await renderScreen(area, { answers: { GET_LAZY_FEATURES: () => answers.shift() }, hosted: true });
  await waitFor(() => expect(EngagementSDK.instance?.features.getValue().has('LATE')).toBe(true), { timeout: 4000 });
});

test('the area starts for the member and lets go of them', async () => {
  await renderScreen(area, { hosted: true });
  await screen.findByText('Have questions about your oral health?');
  expect(EngagementSDK.instance?.serviceParams.mbrUid).toBe('member-1');
  const getImage = EngagementSDK.instance?.config.getImage;
  expect(getImage?.('/plans/card.png')).toBe(getImage?.('plans/card.png'));
  expect(getImage?.('https://cms.example/card.png')).toBe('https://cms.example/card.png');

  await act(() => runCleanUp('logout'));
  expect(EngagementSDK.instance?.serviceParams.mbrUid).toBe('');
  expect(screen.queryByText('Have questions about your oral health?')).toBeNull();
});
