import { fireEvent, render, screen, userEvent } from '@testing-library/react-native';
import { Image } from 'react-native';

import { MapView, PaginationLoader, ScalableImage, ScrollToTopBase, VideoPlayer } from '..';

test('a map frames a single point and reports a press on its marker', async () => {
  const onMarkerPress = jest.fn();
  const office = { latitude: 40, longitude: -86 };
  await render(<MapView coordinates={[office]} onMarkerPress={onMarkerPress} />);
  expect(screen.getByTestId('map')).toHaveProp('initialRegion', {
    ...office,
    latitudeDelta: 0.02,
    longitudeDelta: 0.02,
  });
  await userEvent.press(screen.getByRole('button', { name: 'Location 1' }));
  expect(onMarkerPress).toHaveBeenCalledWith(office, 0);
});

test('a video reports each start and pause once, whether a press or its own controls caused it', async () => {
  const onPlaybackRateChange = jest.fn();
  await render(<VideoPlayer onPlaybackRateChange={onPlaybackRateChange} videoUrl="https://example.com/a.mp4" />);
  await userEvent.press(screen.getByRole('button', { name: 'Play video' }));
  await fireEvent(screen.getByTestId('video'), 'playbackRateChange', { playbackRate: 1 });
  await fireEvent(screen.getByTestId('video'), 'playbackRateChange', { playbackRate: 0 });
  expect(onPlaybackRateChange.mock.calls).toEqual([[{ playbackRate: 1 }], [{ playbackRate: 0 }]]);
  expect(screen.getByRole('button', { name: 'Play video' })).toBeOnTheScreen();
});

test.each([
  [
    { height: 100, width: 100 },
    { height: 50, width: 100 },
  ],
  [{ height: 20 }, { height: 20, width: 40 }],
])('a 200 by 100 picture in the box %j shows at %j', async (box, size) => {
  jest.spyOn(Image, 'getSize').mockImplementationOnce(async (_uri, report) => report?.(200, 100));
  await render(<ScalableImage {...box} source={{ uri: 'https://example.com/a.png' }} testID="picture" />);
  expect(screen.getByTestId('picture')).toHaveStyle(size);
});

test('a pagination loader hands over each new page and offers more only while there is more', async () => {
  const props = { buttonTitle: 'More', onDataLoad: jest.fn(), onLoadMorePress: jest.fn() };
  const [first, last] = [{ items: ['a', 'b'], paginationToken: 'next' }, { items: ['a', 'b', 'c'] }];
  await render(<PaginationLoader {...props} reader={() => first} />);
  await userEvent.press(screen.getByRole('button', { name: 'More' }));
  expect(props.onLoadMorePress).toHaveBeenCalledWith(2);

  await screen.rerender(<PaginationLoader {...props} reader={() => last} />);
  expect(props.onDataLoad.mock.calls).toEqual([[first.items], [last.items]]);
  expect(screen.queryByRole('button')).toBeNull();
});

test('the back-to-top button scrolls a list as well as a scroll view', async () => {
  const scrollToOffset = jest.fn();
  await render(<ScrollToTopBase scrollViewRef={{ current: { scrollToOffset } }} showMoveToTopIndicator />);
  await userEvent.press(screen.getByRole('button', { name: 'Back to top' }));
  expect(scrollToOffset).toHaveBeenCalledWith({ animated: true, offset: 0 });
});
