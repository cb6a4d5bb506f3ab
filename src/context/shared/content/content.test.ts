import { DebugEvent, eventBus } from '@core/events';
import { Environment } from '@core/models';
import { legalContent } from '@sdks/about/content';
import { httpError } from '@testing/service';

import { getContent, mergeContentOverrides, tavrinContent } from '.';

describe('mergeContentOverrides', () => {
  const block = {
    list: [1, 2, 3],
    text: 'own',
    overrides: {
      COMMERCIAL: { text: 'line', overrides: { NY: { nested: true } } },
      QOV: { text: 'brand' },
      KY: { list: [9], text: 'state' },
      GOLD: { text: 'plan' },
    },
  };

  test.each([
    [{}, { text: 'own' }],
    [{ business: 'COMMERCIAL', brand: 'MLV' }, { text: 'line' }],
    [{ brand: 'QOV', business: 'COMMERCIAL' }, { text: 'brand' }],
    [
      { business: 'COMMERCIAL', state: 'NY' },
      { nested: true, text: 'line' },
    ],
    [{ business: 'TOLVA', brand: null, state: 'NY' }, { text: 'own' }],
    [
      { planCode: 'GOLD', state: 'KY' },
      { list: [9], text: 'plan' },
    ],
  ])('for %j', (criteria, expected) => {
    expect(mergeContentOverrides(block, criteria)).toEqual({ list: [1, 2, 3], ...expected });
  });
});

test('every Spanish app text has the placeholders of its English one', () => {
  const placeholders = (content: object) =>
    JSON.stringify(content)
      .match(/\$\{\w+\}/g)
      ?.sort();
  for (const { EN, ES } of [tavrinContent, legalContent]) expect(placeholders(ES)).toEqual(placeholders(EN));
});

describe('remote content', () => {
  const callService = jest.fn();
  const load = (appLocale = 'en-US') => getContent('claims', { appLocale }, { callService });
  const changeEnvironment = () => eventBus.emit(DebugEvent.ENVIRONMENT_CHANGED, Environment.SIT);

  afterEach(() => {
    changeEnvironment();
    callService.mockReset();
  });

  test('is fetched once for each language', async () => {
    callService.mockResolvedValue({ title: 'New', 'x-powered': 'service' });
    expect([await load(), await load(), await load('es-US')]).toEqual(Array(3).fill({ title: 'New' }));
    expect(callService).toHaveBeenCalledTimes(2);
    expect(callService.mock.calls[0][0].getParams().get('contentId')).toBe('one-tavrin-claims-v1');
  });

  test('asks again after a failure, but not after a 404', async () => {
    callService.mockRejectedValueOnce(httpError(500)).mockRejectedValue(httpError(404));
    await expect(load()).rejects.toMatchObject({ status: 500 });
    expect([await load(), await load()]).toEqual([{}, {}]);
    expect(callService).toHaveBeenCalledTimes(2);
  });

  test("forgets another environment's document, even one that arrives late", async () => {
    callService.mockResolvedValueOnce({ title: 'Old' }).mockResolvedValue({ title: 'New' });
    const late = load();
    changeEnvironment();
    await late;
    expect(await load()).toEqual({ title: 'New' });
  });
});
