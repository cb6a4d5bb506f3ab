import { act, renderHook } from '@testing-library/react-native';

import { files } from '@platform/files';

import { runCleanUp } from '../lifecycle';
import { usePdfDownload } from './usePdfDownload';

test.each([
  ['opens for the member who asked', async () => {}, true],
  ['is dropped after a logout', () => runCleanUp('logout'), false],
  ['is dropped after a family switch', () => runCleanUp('familySwitch'), false],
])('a document on its way %s', async (_name, meanwhile, isOpened) => {
  const open = jest.spyOn(files, 'open').mockClear();
  const onError = jest.fn();
  const { result } = await renderHook(() => usePdfDownload(onError));
  const load = () => meanwhile().then(() => 'JVBERi0=');

  await act(async () => {
    expect(await result.current.download({ fileName: 'Letter', load, successMessage: 'Saved' })).toBe(isOpened);
  });

  expect(open).toHaveBeenCalledTimes(isOpened ? 1 : 0);
  expect(onError).not.toHaveBeenCalled();
});
