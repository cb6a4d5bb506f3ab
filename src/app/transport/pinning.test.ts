import { Environment } from '@core/models';
import { pinning } from '@platform/pinning';

import { firebaseCertsToPinningOptions, setRemoteCerts, setUpPinning } from './pinning';

beforeEach(() => {
  const pins = { 'https://one.example/': ['sha256/A', 'A'], 'https://two.example': ['sha256/A', 'sha256/B'] };
  setRemoteCerts(firebaseCertsToPinningOptions(pins));
});

test('every host ends up with two distinct pins', async () => {
  const initialize = jest.spyOn(pinning, 'initialize');
  await setUpPinning(Environment.PROD);
  const backup = expect.stringMatching(/^[\w+/]{43}=$/);
  expect(initialize).toHaveBeenLastCalledWith({
    'one.example': { publicKeyHashes: ['A', 'A', backup, backup] },
    'two.example': { publicKeyHashes: ['A', 'B'] },
  });
});

test('an environment without pinning ignores the remote pins', async () => {
  const [initialize, disable] = [jest.spyOn(pinning, 'initialize').mockClear(), jest.spyOn(pinning, 'disable')];
  await setUpPinning(Environment.PERF1);
  expect(disable).toHaveBeenCalled();
  expect(initialize).not.toHaveBeenCalled();
});
