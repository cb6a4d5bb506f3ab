import { httpError } from '@testing/service';

import { createRepeater, settleAddition, settleByRepeating, settleWrite, UnsettledWriteError } from '.';
import { ServiceError, ServiceErrorType } from '../errors';
import { runCleanUp } from '../lifecycle';

const lost = new ServiceError({ [ServiceError.TYPE]: ServiceErrorType.CONNECTION, status: 0 });
const refused = httpError(400);

jest.mock('../utils/timing', () => ({ delay: async () => {} }));

const unsettled = expect.any(UnsettledWriteError);

/** Fails with the errors among the outcomes, and resolves with the others. */
function inTurn<T>(...outcomes: (T | Error)[]) {
  const call = jest.fn<Promise<T>, []>();
  for (const outcome of outcomes) {
    if (outcome instanceof Error) call.mockRejectedValueOnce(outcome);
    else call.mockResolvedValueOnce(outcome);
  }
  return call;
}

const idOf = (entry: string) => entry;
const toAnswer = (entry: string) => entry === 'b' && entry;
const outcomeOf = (write: Promise<unknown>) => write.catch((error: unknown) => error);

describe('a write that must not come twice', () => {
  test.each([
    ['was refused', refused, [], refused],
    ['arrived', lost, ['visit'], 'visit'],
    ['arrived behind a gateway', httpError(504), ['visit'], 'visit'],
    ['arrived, said in a way that can’t be read', new TypeError(), ['visit'], 'visit'],
    ['arrived, said in half an answer', new SyntaxError(), ['visit'], 'visit'],
    ['arrived late', lost, [undefined, 'visit'], 'visit'],
    ['is not listed yet, if it arrived at all', lost, [undefined, false], unsettled],
    ['is looked for in vain', lost, [lost], unsettled],
  ])('%s', async (name, failure, finds, expected) => {
    const look = { find: inTurn(...finds), sent: [name] };
    expect(await outcomeOf(settleWrite<unknown>(inTurn(failure), look))).toEqual(expected);
  });

  test('cannot be told of where nothing can be looked for', async () => {
    expect(await outcomeOf(settleWrite(inTurn(lost), { sent: [] }))).toEqual(unsettled);
  });

  test.each<[string, (Error | string[])[], number, unknown]>([
    ['has shown up meanwhile', [['b', 'a']], 1, 'b'],
    ['has shown up beside somebody else’s', [['c', 'b', 'a']], 1, 'b'],
    ['has not arrived, as somebody else’s has', [['c', 'a']], 2, 'sent'],
    ['shows up only after the refusal of the second', [['a'], ['a', 'b']], 2, 'b'],
    ['is refused', [['a'], ['a'], ['a']], 2, refused],
    ['cannot be looked for any more', [lost], 1, unsettled],
  ])('is sent again on a second press unless it has arrived: it %s', async (name, lists, sends, expected) => {
    const write = inTurn<unknown>(lost, name.includes('refus') ? refused : 'sent');
    const list = inTurn<string[]>(['a'], ['a'], ['a'], ...lists);
    const send = () => outcomeOf(settleAddition(write, { idOf, list, sent: [name], toAnswer }));
    expect(await send()).toEqual(unsettled);
    // What else is sent meanwhile makes no difference.
    await settleAddition(async () => 'c', { idOf, list: async () => [], sent: ['c'], toAnswer });
    expect(await send()).toEqual(expected);
    expect(write).toHaveBeenCalledTimes(sends);
  });

  test('is not sent without a connection, about which there is no doubt', async () => {
    const write = inTurn('sent');
    const look = { idOf, list: inTurn<string[]>(lost), sent: ['a'], toAnswer };
    expect(await outcomeOf(settleAddition(write, look))).toBe(lost);
    expect(write).not.toHaveBeenCalled();
  });

  test('is sent though the list came in a way that can’t be read, as with a byte that is no text', async () => {
    const unreadable = new ServiceError(
      { [ServiceError.TYPE]: ServiceErrorType.CONNECTION },
      { cause: new SyntaxError() },
    );
    const look = { idOf, list: inTurn<string[]>(unreadable), sent: ['a'], toAnswer };
    expect(await outcomeOf(settleAddition(inTurn('sent'), look))).toBe('sent');
  });

  test('is known by a list that a slow connection brings only after it was sent', async () => {
    jest.useFakeTimers();
    jest.spyOn(console, 'warn').mockImplementation(() => {});
    const before = Promise.withResolvers<string[]>();
    const list = jest.fn(async () => ['a', 'b']).mockReturnValueOnce(before.promise);
    const answer = settleAddition(inTurn<unknown>(lost), { idOf, list, sent: ['b'], toAnswer });
    await jest.advanceTimersByTimeAsync(5000);
    before.resolve(['a']);
    expect(await answer).toBe('b');
    jest.useRealTimers();
  });

  test('may have used up what the second press finds gone', async () => {
    class GoneError extends UnsettledWriteError {}
    const write = inTurn<unknown>(lost, new GoneError(undefined));
    const send = () => outcomeOf(settleWrite(write, { sent: ['draft'] }));
    expect(await send()).toEqual(unsettled);
    expect(await send()).not.toBeInstanceOf(GoneError);
  });

  test('is not sent again while it is on its way', async () => {
    const write = inTurn('first', 'second');
    const send = (name: string) => settleWrite(write, { sent: [name] });
    expect(await Promise.all([send('a'), send('a'), send('b')])).toEqual(['first', 'first', 'second']);
  });

  test('is a new one for the next member', async () => {
    const write = inTurn<unknown>(lost, 'sent');
    const send = () => outcomeOf(settleWrite<unknown>(write, { find: inTurn(false, false), sent: ['visit'] }));
    expect(await send()).toEqual(unsettled);
    await runCleanUp('familySwitch');
    expect(await send()).toBe('sent');
  });
});

test('what does no harm twice is sent again after a lost answer, but not after a refusal', async () => {
  const write = jest.fn().mockRejectedValueOnce(lost).mockResolvedValueOnce(undefined).mockRejectedValue(refused);
  expect(await outcomeOf(settleByRepeating(write))).toBeUndefined();
  expect(await outcomeOf(settleByRepeating(write))).toBe(refused);
  expect(write).toHaveBeenCalledTimes(3);
});

test('what the back end refuses a second time has arrived, also if only the next try shows it', async () => {
  const repeater = createRepeater<{ name: string; word: string }>(
    (error, first, second) => error === refused && first.name === second.name,
  );
  const write = inTurn(refused, lost, lost, refused, refused, refused, lost, refused);
  const send = (name: string, word: string) => outcomeOf(repeater.run({ name, word }, write));
  expect(await send('ann', 'one')).toBe(refused);
  expect(await send('ann', 'one')).toEqual(unsettled);
  expect(await send('bob', 'one')).toBe(refused);
  expect(await send('ann', 'one')).toEqual({ name: 'ann', word: 'one' });
  // What was changed since has not arrived, unless its own answer was lost as well.
  expect(await send('ann', 'two')).toEqual({ name: 'ann', word: 'one' });
  expect(await send('ann', 'two')).toEqual(unsettled);
});
