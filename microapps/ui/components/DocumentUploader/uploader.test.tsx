import { MicroAppContextProvider, type PickedDocument, PickerPermissionError } from '@microapps/runtime';
import { screen, userEvent, waitFor } from '@testing-library/react-native';
import { useState } from 'react';

import { accessibility } from '@platform/accessibility';
import { microAppContext } from '@testing/microappContext';
import { renderWithKit } from '@testing/microappKit';
import { fakeDevice } from '@testing/platform/device';

import { AttachmentActionSheet } from './AttachmentActionSheet';
import { DocumentUploader } from './DocumentUploader';
import type { SourceHandler, UploadedFile } from './types';

const MB = 1024 * 1024;
const file = (name: string, size: number, type = 'application/pdf'): PickedDocument => ({
  name,
  size,
  type,
  uri: `file:///${name}`,
});

const [pickDocuments, pickPhotos, takePhoto] = [jest.fn(), jest.fn(), jest.fn()];

function Form() {
  const [files, setFiles] = useState<UploadedFile[]>([]);
  const [source, setSource] = useState<{ run: SourceHandler }>();
  return (
    <MicroAppContextProvider
      value={{ ...microAppContext, documentPicker: { pickDocuments }, imagePicker: { pickPhotos, takePhoto } }}
    >
      <DocumentUploader
        allowedTypes={['application/pdf', 'image/*']}
        maxFileSizeBytes={5 * MB}
        onActionsheetOpen={(run) => setSource({ run })}
        onFilesChange={setFiles}
        testId="files"
        value={files}
      />
      <AttachmentActionSheet
        onActionSelect={(action) => source?.run(action)}
        onClose={() => setSource(undefined)}
        visible={source !== undefined}
      />
    </MicroAppContextProvider>
  );
}

async function choose(source: string) {
  await userEvent.press(screen.getByRole('button', { name: 'Select files' }));
  await userEvent.press(await screen.findByRole('button', { name: source }));
}

const names = () => screen.queryAllByTestId(/-file-name$/).map(({ props }) => props.children);

test('what can be taken stays when others of the same pick are refused, with the reason', async () => {
  await renderWithKit(<Form />);
  pickDocuments.mockResolvedValue([file('a.pdf', 2 * MB), file('b.exe', MB, 'application/exe'), file('c.pdf', 2 * MB)]);
  await choose('Choose a document');
  expect(names()).toEqual(['a.pdf', 'c.pdf']);
  await waitFor(() => expect(fakeDevice.announcements).toContain('Your files: a.pdf, c.pdf'));
  expect(screen.getByText(/can’t accept this type/)).toBeOnTheScreen();
  expect(screen.getByText('4.0 MB of 5 MB used')).toBeOnTheScreen();

  pickPhotos.mockResolvedValue([file('large.png', 6 * MB, 'image/png')]);
  await choose('Choose from your photos');
  expect(screen.getByText('This file is too large. A file can have up to 5 MB.')).toBeOnTheScreen();
  pickPhotos.mockResolvedValue([file('more.png', 2 * MB, 'image/png')]);
  await choose('Choose from your photos');
  expect(screen.getByText(/^Together, your files are too large/)).toBeOnTheScreen();
  expect(names()).toEqual(['a.pdf', 'c.pdf']);

  const focus = jest.spyOn(accessibility, 'focus');
  await userEvent.press(screen.getByRole('button', { name: 'Delete, a.pdf' }));
  expect(names()).toEqual(['c.pdf']);
  await waitFor(() => expect(focus.mock.lastCall?.[0]).toMatchObject({ props: { testID: 'files' } }));
});

test('without the permission the member gets to the settings, and can try again', async () => {
  await renderWithKit(<Form />);
  takePhoto.mockRejectedValueOnce(new PickerPermissionError('No camera'));
  await choose('Take a photo');
  await userEvent.press(screen.getByText('Go to settings'));
  expect(fakeDevice.openedUrls).toEqual(['app-settings:']);

  takePhoto.mockResolvedValue([file('bill.jpg', MB, 'image/jpeg')]);
  await userEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(names()).toEqual(['bill.jpg']);
  expect(screen.queryByText('Go to settings')).toBeNull();
});
