/*
 * Runs the real PdfView against the fake device's file map: closing the view deletes its copy, and
 * a missing file reaches onError.
 */
import { render, waitFor } from '@testing-library/react-native';

import { fakeDevice } from '@testing/platform/device';

const { PdfView } = jest.requireActual<typeof import('.')>('.');

// With the pages stubbed out, onLoad depends on the copy alone and no native renderer is needed.
jest.mock('./PdfPages', () => ({ PdfPages: () => null }));

test('removes its copy of the document when it closes', async () => {
  const onLoad = jest.fn();
  const view = await render(<PdfView source={{ uri: 'data:application/pdf;base64,JVBERi0=' }} onLoad={onLoad} />);
  await waitFor(() => expect(onLoad).toHaveBeenCalled());
  expect(fakeDevice.files.size).toBe(1);

  await view.unmount();

  // The cleanup removes the file in a promise callback, so the map may still hold it right after
  // the unmount.
  await waitFor(() => expect(fakeDevice.files.size).toBe(0));
});

test('reports a document that cannot be read', async () => {
  const onError = jest.fn();
  await render(<PdfView source={{ uri: 'file:///documents/gone.pdf' }} onError={onError} />);
  await waitFor(() => expect(onError).toHaveBeenCalled());
});
