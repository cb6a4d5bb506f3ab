import { httpError } from '@testing/service';

import { createRepeater, settleAddition, settleByRepeating, settleWrite, UnsettledWriteError } from '.';
import { ServiceError, ServiceErrorType } from '../errors';

const lost = new ServiceError({ [ServiceError.TYPE]: ServiceErrorType.CONNECTION, status: 0 });
const refused = httpError(400);

beforeEach(() => {
  jest.useFakeTimers({ advanceTimers: 100 });
  jest.spyOn(console, 'warn').mockImplementation(() => {});
});
afterEach(() => jest.useRealTimers());

const outcomeOf = (write: Promise<unknown>) => write.catch((error: unknown) => error);

describe('a write that must not come twice', () => {
  const looking = (...finds: unknown[]) => {
    const find = jest.fn<Promise<unknown>, []>();
    for (const found of finds) {
      if (found instanceof Error) find.mockRejectedValueOnce(found);
      else find.mockResolvedValueOnce(found);
    }
    return find;
  };

  test.each([
    ['was refused', refused, looking(), refused],
    ['arrived', lost, looking('visit'), 'visit'],
    ['arrived behind a gateway', httpError(504), looking('visit'), 'visit'],
    ['arrived late', lost, looking(undefined, 'visit'), 'visit'],
    ['did not arrive', lost, looking(undefined, false), lost],
    ['cannot be looked for', lost, undefined, expect.any(UnsettledWriteError)],
    ['is looked for in vain', lost, looking(lost), expect.any(UnsettledWriteError)],
  ])('%s', async (_case, failure, find, expected) => {
    expect(await outcomeOf(settleWrite<unknown>(() => Promise.reject(failure), find))).toEqual(expected);
  });
});

test.each([
  [['a', 'b'], 'b'],
  [['a'], lost],
])('an addition to [a] whose answer is lost is told from what was there: %j', async (after, expected) => {
  const list = jest.fn(async () => after).mockResolvedValueOnce(['a']);
  expect(
    await outcomeOf(
      settleAddition(
        () => Promise.reject(lost),
        list,
        (id) => id,
      ),
    ),
  ).toBe(expected);
});

test('what does no harm twice is sent again after a lost answer, but not after a refusal', async () => {
  const write = jest.fn().mockRejectedValueOnce(lost).mockResolvedValueOnce(undefined).mockRejectedValue(refused);
  expect(await outcomeOf(settleByRepeating(write))).toBeUndefined();
  expect(await outcomeOf(settleByRepeating(write))).toBe(refused);
  expect(write).toHaveBeenCalledTimes(3);
});

test('what the back end refuses a second time has arrived, also if only the next try shows it', async () => {
  const repeater = createRepeater((error) => error === refused);
  const write = jest.fn().mockRejectedValueOnce(refused).mockRejectedValueOnce(lost).mockRejectedValueOnce(lost);
  const send = (key: string) => outcomeOf(repeater.run(key, write));
  expect(await send('ann')).toBe(refused);
  expect(await send('ann')).toBeInstanceOf(UnsettledWriteError);
  write.mockRejectedValue(refused);
  expect(await send('bob')).toBe(refused);
  expect(await send('ann')).toBeUndefined();
});
