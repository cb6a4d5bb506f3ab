/*
 * Checks that a load error and an ended render process, both raised by hand on a fake native view,
 * bring up the fallback of the error boundary around the web view.
 */
import { act, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { Text } from 'react-native';
import type { WebView as NativeWebView } from 'react-native-webview';

import { ErrorBoundary } from '@core/sdk';

const { WebView } = jest.requireActual<typeof import('.')>('.');

let page: ComponentProps<typeof NativeWebView>;
// Keeps the latest props, so that a test can call the handlers `WebView` passed down.
jest.mock('react-native-webview', () => ({ WebView: (props: typeof page) => ((page = props), null) }));

test.each([
  ['could not load', () => page.onError?.({ nativeEvent: { description: 'offline' } } as never)],
  ['was ended by Android', () => page.onRenderProcessGone?.({} as never)],
])('a page that %s fails into the frame around it', async (_, fail) => {
  // React logs errors that a boundary catches, which would clutter the output.
  jest.spyOn(console, 'error').mockReturnValue();
  await render(
    <ErrorBoundary renderFallback={() => <Text>Try again</Text>}>
      <WebView source={{ uri: 'https://www.tavrin.example/' }} />
    </ErrorBoundary>,
  );
  await act(fail);
  expect(screen.getByText('Try again')).toBeVisible();
});
