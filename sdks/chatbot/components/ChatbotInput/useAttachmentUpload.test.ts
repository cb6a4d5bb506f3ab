/*
 * Checks the upload hook against a mocked context whose state is a plain object. The mocked
 * setState merges changes into that object without rendering again, so a test sees them by reading
 * the object or by rendering the hook anew.
 */
import { act, renderHook } from '@testing-library/react-native';

import { FileCopyError } from '@core/files';

import type { ChatbotState } from '../../state';
import { useAttachmentUpload } from './useAttachmentUpload';

let mockState: Partial<ChatbotState>;
const mockUpload = jest.fn();
jest.mock('../../ChatbotContext', () => ({
  useChatbotContextOnly: () => ({
    chatbotService: { uploadChatAttachment: mockUpload },
    content: { chat: { fileSent: '{name}' } },
    setState: (change: (state: typeof mockState) => typeof mockState) => Object.assign(mockState, change(mockState)),
    state: mockState,
  }),
}));

test('a file that was refused stays, and holds up no words', async () => {
  // With a copyError, upload gives true without calling the service: nothing is left to send, so
  // the text may go.
  mockState = { attachment: { copyError: FileCopyError.INVALID_FILE_TYPE, id: 1, name: 'song.mp3' }, messages: [] };
  const { result } = await renderHook(useAttachmentUpload);
  await expect(result.current.upload()).resolves.toBe(true);
  expect(mockUpload).not.toHaveBeenCalled();
  expect(mockState.attachment).toBeDefined();
});

test('a file that is on its way counts as such for a member who leaves the chat and comes back', async () => {
  mockState = { attachment: { id: 1, name: 'bill.pdf' }, messages: [] };
  let finish = () => {};
  // The promise stays open until the test calls `finish`, which leaves time to unmount in the
  // middle of the upload.
  mockUpload.mockReturnValue(new Promise<void>((resolve) => void (finish = resolve)));
  const first = await renderHook(useAttachmentUpload);
  const upload = first.result.current.upload();
  await first.unmount();

  const second = await renderHook(useAttachmentUpload);
  expect(second.result.current.isUploading).toBe(true);
  finish();
  await act(() => upload);
  expect(mockState).toMatchObject({ attachment: undefined, messages: [{}] });
});
