import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';

import { ErrorBoundary } from './ErrorBoundary';
import { lazyComponent } from './lazyModule';

test('code that failed to load reaches the boundary, and is loaded again by its retry', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const importModule = jest
    .fn(async () => ({ Greeting: ({ name }: { name: string }) => <Text>Hello, {name}</Text> }))
    .mockRejectedValueOnce(new Error('offline'));
  const Greeting = lazyComponent('Greeting', importModule);

  await render(
    <ErrorBoundary renderFallback={({ reset }) => <Text onPress={() => reset()}>Try again</Text>}>
      <Greeting name="Maria" />
    </ErrorBoundary>,
  );
  await fireEvent.press(await screen.findByText('Try again'));

  expect(await screen.findByText('Hello, Maria')).toBeTruthy();
});
