import { forThisMember, onLogout, onMemberChange, runCleanUp } from '.';

test('a family switch keeps what only logout drops', async () => {
  const dropped: string[] = [];
  const removers = [onLogout(() => dropped.push('session')), onMemberChange((reason) => dropped.push(reason))];
  await runCleanUp('familySwitch');
  await runCleanUp('logout');
  for (const remove of removers) remove();
  await runCleanUp('logout');
  expect(dropped).toEqual(['familySwitch', 'session', 'logout']);
});

test('an answer and a failure reach nobody but the member who asked', async () => {
  const heard = jest.fn();
  const [answer, failure] = [Promise.withResolvers<string>(), Promise.withResolvers<string>()];
  for (const { promise } of [answer, failure]) void forThisMember(promise).then(heard, heard);
  await runCleanUp('familySwitch');
  answer.resolve('a letter');
  failure.reject(new Error('no letter'));
  await expect(forThisMember(Promise.resolve('mine'))).resolves.toBe('mine');
  expect(heard).not.toHaveBeenCalled();
});

test('a clean-up that throws or hangs holds up neither the others nor logout', async () => {
  jest.useFakeTimers();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  const last = jest.fn();
  onLogout(() => {
    throw new Error('broken');
  });
  onLogout(() => new Promise(() => {}));
  onLogout(last);

  const logout = runCleanUp('logout');
  expect(last).toHaveBeenCalled();
  await jest.runAllTimersAsync();
  await expect(logout).resolves.toBeUndefined();
});
