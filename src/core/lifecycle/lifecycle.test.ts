import { onLogout, onMemberChange, runCleanUp } from '.';

test('a family switch keeps what only logout drops', async () => {
  const dropped: string[] = [];
  const removers = [onLogout(() => dropped.push('session')), onMemberChange((reason) => dropped.push(reason))];
  await runCleanUp('familySwitch');
  await runCleanUp('logout');
  for (const remove of removers) remove();
  await runCleanUp('logout');
  expect(dropped).toEqual(['familySwitch', 'session', 'logout']);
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
