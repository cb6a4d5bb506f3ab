/*
 * Drives the area through its public start and checks what survives a change of language,
 * parameters or member. The holder and the view model cache live at module level and carry over
 * from test to test, so order matters: the test of the defaults has to run before the first start.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { runCleanUp } from '@core/lifecycle';
import { engagementConfig } from '@testing/engagement';

import { EngagementFeatures, EngagementRoutes } from '../contract';
import { EngagementSDK } from '../EngagementSDK';
import { getContentImage } from '../utils/contentImage';
import { AbstractViewModel } from './AbstractViewModel';
import { getEngagement } from './Engagement';
import { useContent, useFeatures } from './hooks';
import { defaultServiceParams, getServiceParams } from './serviceParams';
import type { EngagementServices } from './services';
import type { EngagementConfig } from './types';
import { useViewModel } from './useViewModel';
import { getViewModel } from './ViewModelCache';

const navigate = jest.fn();
const config = engagementConfig({ navigation: { navigate } });
const { serviceParams } = config;

/**
 * A small state of two fields, enough to show that `setState` leaves alone the field it is not
 * given.
 */
class Counter extends AbstractViewModel<{ count: number; other: string }> {
  getInitialState() {
    return { count: 0, other: 'kept' };
  }
}

test('before the start, the service parameters are the defaults', () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation();
  expect(getServiceParams()).toBe(defaultServiceParams);
  expect(warn).toHaveBeenCalledTimes(1);
});

describe('once started', () => {
  // A later start updates the existing holder, so this also undoes the configuration that the test
  // before has left.
  beforeEach(() => EngagementSDK.initialize(config));

  test('a later start keeps the holder and follows the member', () => {
    const holder = EngagementSDK.instance;
    EngagementSDK.initialize({ ...config, serviceParams: { ...serviceParams, mbrUid: 'walter' } });
    expect(EngagementSDK.instance).toBe(holder);
    expect(getServiceParams().mbrUid).toBe('walter');
  });

  test('view models stay for new texts and equal parameters, and go with other services', () => {
    const viewModel = getViewModel('dashboard');
    // `updateConfig` is a method and not an arrow field, so once taken off the holder it needs
    // `call` to get its `this` back.
    const { updateConfig } = getEngagement();
    const update = (change: Partial<EngagementConfig>) => updateConfig.call(getEngagement(), { ...config, ...change });
    const clinicalService = {} as EngagementServices['clinicalService'];
    const serviceOverrides = { clinicalService };
    // The override is new here, but the language changes in the same step, and then the cache does
    // not compare overrides. The copied parameters are equal field by field.
    update({ features: new Set(['BADGES']), language: 'ES', serviceOverrides, serviceParams: { ...serviceParams } });
    expect(getViewModel('dashboard')).toBe(viewModel);
    // The language stays 'ES', so now the overrides are compared. The wrapper is a new object
    // holding the very same service, which counts as equal.
    update({ language: 'ES', serviceOverrides: { clinicalService } });
    expect(getViewModel('dashboard')).toBe(viewModel);
    // The plan code is what clears the cache: one differing parameter is enough.
    update({ serviceParams: { ...serviceParams, planCode: 'GAMCD_MEDICAID' } });
    expect(getViewModel('dashboard')).not.toBe(viewModel);
  });

  test('a host text replaces a text and nothing else', () => {
    // Three cases in one: 7 is no string, so the own text stays; 'Earn more' replaces a string;
    // `unknown` has no place in the table and is dropped.
    const labels = { content: 7, title: 'Earn more', unknown: 'x' };
    const contentOverrides = { dashboard: { yourHealth: { earnRewards: { labels }, title: {} } } };
    getEngagement().updateConfig({ ...config, contentOverrides });
    const { yourHealth } = getEngagement().content.getValue().dashboard;
    // The spread reads every lazy part, which leaves a plain object to compare.
    expect({ ...yourHealth.earnRewards.labels }).toEqual({ content: '', title: 'Earn more' });
    expect(yourHealth.title).toBe('Your Health');
  });

  test('a picture is asked for only once its name is known', () => {
    const imagePath = 'https://images.example';
    EngagementSDK.initialize({ ...config, serviceParams: { ...serviceParams, imagePath } });
    expect(['medal.png', '', undefined].map(getContentImage)).toEqual([
      { uri: `${imagePath}/medal.png` },
      undefined,
      undefined,
    ]);
  });

  test('screens follow language, flags and the state of their view model', async () => {
    function Probe() {
      const [, { showHeader }] = useViewModel('manageMyHealthHeader');
      const shown = Object.values(showHeader).filter(Boolean).length;
      return <Text>{`${useContent().interestContent.title} ${useFeatures(EngagementFeatures.BADGES)} ${shown}`}</Text>;
    }
    await render(<Probe />);
    expect(screen.getByText('Your Interests false 0')).toBeOnTheScreen();
    await act(() => {
      getEngagement().updateConfig({ ...config, features: new Set(['BADGES']), language: 'ES' });
    });
    expect(screen.getByText('Mis intereses true 0')).toBeOnTheScreen();
  });

  test('nothing of a member who left is found, sent or opened', async () => {
    const { fetchApi } = config;
    // Built directly and not through the cache, so the test still holds it after the member has
    // gone.
    const viewModel = new Counter(getEngagement());
    viewModel.setState({ count: 1 });
    expect(viewModel.state).toEqual({ count: 1, other: 'kept' });
    const held = getViewModel('dashboard');

    await runCleanUp('familySwitch');
    expect(getServiceParams().mbrUid).toBe('');
    expect(getViewModel('dashboard')).not.toBe(held);
    await expect(getEngagement().config.fetchApi('https://api.example.com', {})).rejects.toThrow('No member');

    // Even with a member signed in again, the old view model stays silent, because its own watch
    // has seen the change.
    EngagementSDK.initialize(config);
    viewModel.navigate(EngagementRoutes.BADGES);
    expect(navigate).not.toHaveBeenCalled();
    expect(fetchApi).not.toHaveBeenCalled();
  });
});
