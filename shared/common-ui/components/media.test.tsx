/*
 * Covers maps, graphs, video, pictures, paged loading and scrolling, where the interesting facts
 * come from native code. The tests supply those facts themselves, as layout events, playback
 * events or a mocked image size, and then look at the props, styles and calls that follow. Spoken
 * announcements are read from the fake device's list.
 */
import { fireEvent, render, screen, userEvent, waitFor } from '@testing-library/react-native';
import { Image } from 'react-native';

import { fakeDevice } from '@testing/platform/device';

import {
  Graph,
  MapView,
  PaginationLoader,
  ScalableImage,
  ScrollToTopBase,
  ScrollView,
  Text,
  useIsPageLong,
  VideoPlayer,
} from '..';

// One point has no extent to frame, so the region gets a fixed span of 0.02 degrees around it.
test('a map frames a single point and reports a press on its marker', async () => {
  const onMarkerPress = jest.fn();
  const office = { accessibilityLabel: 'Main office', latitude: 40, longitude: -86 };
  await render(<MapView coordinates={[office]} onMarkerPress={onMarkerPress} />);
  expect(screen.getByTestId('map')).toHaveProp('initialRegion', {
    latitude: 40,
    latitudeDelta: 0.02,
    longitude: -86,
    longitudeDelta: 0.02,
  });
  await userEvent.press(screen.getByRole('button', { name: 'Main office' }));
  expect(onMarkerPress).toHaveBeenCalledWith(office, 0);
});

// Far, a whole degree away, makes the first region so wide that the other three merge into one
// marker. Zooming in parts Alder from the rest, but Birch and Cedar have equal coordinates and
// would stay together at any zoom, so they go to onSharedAddressPress in the order given.
test('a map parts a group by zooming in, and tells of one that no zoom can part', async () => {
  const onMarkerPress = jest.fn();
  const onSharedAddressPress = jest.fn();
  const place = (accessibilityLabel: string, latitude: number) => ({ accessibilityLabel, latitude, longitude: -86 });
  const [alder, birch, cedar, far] = [
    place('Alder', 40),
    place('Birch', 40.001),
    place('Cedar', 40.001),
    place('Far', 41),
  ];
  await render(
    <MapView
      coordinates={[alder, far, birch, cedar]}
      grouping={{ onSharedAddressPress }}
      onMarkerPress={onMarkerPress}
    />,
  );
  expect(screen.getAllByRole('button').map((marker) => marker.props.accessibilityLabel)).toEqual([
    'Far',
    '3 locations',
  ]);

  await userEvent.press(screen.getByRole('button', { name: '3 locations' }));
  await userEvent.press(screen.getByRole('button', { name: 'Alder' }));
  // The index is the place in the coordinates passed in, not among the markers that are drawn.
  expect(onMarkerPress).toHaveBeenCalledWith(alder, 0);

  await userEvent.press(screen.getByRole('button', { name: '2 locations' }));
  expect(onSharedAddressPress).toHaveBeenCalledWith([birch, cedar]);
});

test('a graph shows and speaks its unit with each value', async () => {
  await render(<Graph data={[{ date: '2026-05-01', value: 5.4 }]} unit="mg/dL" />);
  expect(screen.getByText('5.4 mg/dL on May 1, 2026')).toBeOnTheScreen();
  expect(screen.getByRole('img', { name: 'Graph: 5.4 mg/dL on May 1, 2026' })).toBeOnTheScreen();
});

// The press and the player's event of rate 1 describe the same start, so they must give one report
// together. The pause comes from the player alone, and the button has to return to Play as well.
test('a video reports each start and pause once, whether a press or its own controls caused it', async () => {
  const onPlaybackRateChange = jest.fn();
  await render(<VideoPlayer onPlaybackRateChange={onPlaybackRateChange} videoUrl="https://example.com/a.mp4" />);
  await userEvent.press(screen.getByRole('button', { name: 'Play video' }));
  await fireEvent(screen.getByTestId('video'), 'playbackRateChange', { playbackRate: 1 });
  await fireEvent(screen.getByTestId('video'), 'playbackRateChange', { playbackRate: 0 });
  expect(onPlaybackRateChange.mock.calls).toEqual([[{ playbackRate: 1 }], [{ playbackRate: 0 }]]);
  expect(screen.getByRole('button', { name: 'Play video' })).toBeOnTheScreen();
});

// The picture keeps its ratio of 2 to 1. In a square of 100 the width is the limit and the height
// becomes 50; with just a height of 20 given, the width follows as 40.
test.each([
  [
    { height: 100, width: 100 },
    { height: 50, width: 100 },
  ],
  [{ height: 20 }, { height: 20, width: 40 }],
])('a 200 by 100 picture in the box %j shows at %j', async (box, size) => {
  // The size arrives through the callback, as the component expects, without loading anything.
  jest.spyOn(Image, 'getSize').mockImplementationOnce(async (_uri, report) => report?.(200, 100));
  await render(<ScalableImage {...box} source={{ uri: 'https://example.com/a.png' }} testID="picture" />);
  expect(screen.getByTestId('picture')).toHaveStyle(size);
});

// The token decides whether more can be loaded: the first page has one, so the button is there and
// passes on the 2 items shown so far. The last page has none, which removes the button and leads
// to the announcement, a little later.
test('a pagination loader hands over each new page, offers more only while there is more, and says when all is shown', async () => {
  const props = { buttonTitle: 'More', onDataLoad: jest.fn(), onLoadMorePress: jest.fn() };
  const [first, last] = [{ items: ['a', 'b'], paginationToken: 'next' }, { items: ['a', 'b', 'c'] }];
  await render(<PaginationLoader {...props} reader={() => first} />);
  await userEvent.press(screen.getByRole('button', { name: 'More' }));
  expect(props.onLoadMorePress).toHaveBeenCalledWith(2);

  await screen.rerender(<PaginationLoader {...props} reader={() => last} />);
  expect(props.onDataLoad.mock.calls).toEqual([[first.items], [last.items]]);
  expect(screen.queryByRole('button')).toBeNull();
  await waitFor(() => expect(fakeDevice.announcements).toEqual(['Everything is shown']));
});

// The final data has no token either, but it shrinks from two items to one, so it is a narrower
// list and not the next page.
test('a filter that leaves nothing more to load is not taken for the last page', async () => {
  jest.useFakeTimers();
  const props = { buttonTitle: 'More', onDataLoad: jest.fn(), onLoadMorePress: jest.fn() };
  const [first, second, filtered] = [
    { items: ['a'], paginationToken: 'next' },
    { items: ['a', 'b'], paginationToken: 'next' },
    { items: ['b'] },
  ];
  await render(<PaginationLoader {...props} reader={() => first} />);
  await userEvent.press(screen.getByRole('button', { name: 'More' }));
  await screen.rerender(<PaginationLoader {...props} reader={() => second} />);
  await screen.rerender(<PaginationLoader {...props} reader={() => filtered} />);
  // Running the timers lets a delayed announcement happen before the check; otherwise an empty
  // list would prove nothing.
  jest.runAllTimers();
  jest.useRealTimers();
  expect(fakeDevice.announcements).toEqual([]);
});

// The ref offers scrollToOffset, the method of a list, and not the scrollTo of a scroll view.
test('the back-to-top button scrolls a list as well as a scroll view', async () => {
  const scrollToOffset = jest.fn();
  await render(<ScrollToTopBase scrollViewRef={{ current: { scrollToOffset } }} showMoveToTopIndicator />);
  await userEvent.press(screen.getByRole('button', { name: 'Back to top' }));
  expect(scrollToOffset).toHaveBeenCalledWith({ animated: true, offset: 0 });
});

// The hook learns both heights from the scroll view around it. Content of 600 in a view of 600 is
// not longer; growth to 900 is, without a new layout event.
test('a page knows whether it is longer than its part of the screen, also once its content grows', async () => {
  const PageEnd = () => (useIsPageLong() ? <Text>Way up</Text> : null);
  await render(
    <ScrollView testID="page">
      <PageEnd />
    </ScrollView>,
  );
  const page = screen.getByTestId('page');
  await fireEvent(page, 'layout', { nativeEvent: { layout: { height: 600 } } });
  await fireEvent(page, 'contentSizeChange', 390, 600);
  expect(screen.queryByText('Way up')).toBeNull();
  await fireEvent(page, 'contentSizeChange', 390, 900);
  // This query throws when the text is missing, so it is the assertion.
  screen.getByText('Way up');
});
