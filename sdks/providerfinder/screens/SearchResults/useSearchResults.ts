import { useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  scrollTo,
  useAnimatedReaction,
  useAnimatedRef,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import type Animated from 'react-native-reanimated';
import { scheduleOnRN, scheduleOnUI } from 'react-native-worklets';

import { LEAST_MAP_SHARE } from '@core/utils';

import { getRestingOffset, getVelocity } from './drawerPositions';

/** Of the way from the lowest drawer to the open list, where the drawer leaves the map in view. */
const MAP_SHARE = 0.5;

interface SearchResultsOptions {
  /** Of the drawer's scroll view. */
  height: number;
  minDrawerHeight: number;
  /** Nobody on the list has a place on the map, so there is nothing to uncover. */
  showVirtualProvidersOnly: boolean;
  startsWithList: boolean;
}

/** Moves the drawer over the map. Its scroll view is as high as the map, and begins with it. */
export function useSearchResults(options: SearchResultsOptions) {
  const { height, minDrawerHeight, showVirtualProvidersOnly, startsWithList } = options;
  const fullyOpenScroll = showVirtualProvidersOnly ? 0 : Math.max(0, height - minDrawerHeight);
  const initialMapHeight = fullyOpenScroll * MAP_SHARE;

  const drawer = useAnimatedRef<Animated.ScrollView>();
  const scrollY = useSharedValue(0);
  const previousScroll = useSharedValue<{ time: number; y: number } | undefined>(undefined);
  const velocity = useSharedValue(0);
  const resetScrollContext = useSharedValue(false);
  /** Where a press has sent the drawer, as a share of the open list's offset, until it is there. */
  const goal = useSharedValue<number | undefined>(undefined);
  const [isListOpen, setIsListOpen] = useState(showVirtualProvidersOnly || startsWithList);
  const [isMapCovered, setIsMapCovered] = useState(isListOpen);
  const [isPlaced, setIsPlaced] = useState(false);

  const scrollHandler = useAnimatedScrollHandler({
    onEndDrag({ contentOffset: { y } }) {
      const isRecent = Date.now() - (previousScroll.get()?.time ?? 0) < 1000;
      const target = getRestingOffset(y, isRecent ? velocity.get() : 0, { fullyOpenScroll, initialMapHeight });
      if (target !== undefined) scrollTo(drawer, 0, target, true);
    },
    onScroll({ contentOffset: { y } }) {
      const sample = { time: Date.now(), y };
      const before = resetScrollContext.get() ? undefined : previousScroll.get();
      resetScrollContext.set(false);
      if (before) velocity.set(getVelocity(sample, before));
      const end = (goal.get() ?? 0) * fullyOpenScroll;
      const left = Math.abs(y - end);
      // The sheet has arrived, or the member has taken hold of it.
      if (left < 1 || left > Math.abs(scrollY.get() - end) + 1) goal.set(undefined);
      previousScroll.set(sample);
      scrollY.set(y);
    },
  });

  /** Keeps the map in its place while the drawer moves. */
  const stay = useAnimatedStyle(() => ({ transform: [{ translateY: scrollY.get() }] }));

  useAnimatedReaction(
    () => scrollY.get() >= (initialMapHeight + fullyOpenScroll) / 2,
    (isOpen, wasOpen) => {
      if (wasOpen !== null && isOpen !== wasOpen) scheduleOnRN(setIsListOpen, isOpen);
    },
  );

  useAnimatedReaction(
    () => scrollY.get() >= fullyOpenScroll - 1,
    (isCovered, wasCovered) => {
      if (wasCovered !== null && isCovered !== wasCovered) scheduleOnRN(setIsMapCovered, isCovered);
    },
  );

  function moveTo(y: number, isAnimated = true) {
    resetScrollContext.set(true);
    scheduleOnUI(() => {
      'worklet';
      scrollTo(drawer, 0, y, isAnimated);
    });
  }

  function sendTo(share: number) {
    const y = share * fullyOpenScroll;
    goal.set(Math.abs(scrollY.get() - y) < 1 ? undefined : share);
    moveTo(y);
  }

  // A bar under the list takes room from it. What was at its top stays there, unless it is on its way elsewhere.
  const placedFor = useRef(fullyOpenScroll);
  const keepTop = useEffectEvent(() => {
    const before = placedFor.current;
    placedFor.current = fullyOpenScroll;
    const share = goal.get();
    if (fullyOpenScroll === before) return;
    if (share !== undefined) {
      sendTo(share);
      return;
    }
    if (scrollY.get() < before - 1) return;
    // The room can change again before the scroll view has moved.
    const y = scrollY.get() + fullyOpenScroll - before;
    scrollY.set(y);
    moveTo(y, false);
  });
  useEffect(() => keepTop(), [fullyOpenScroll]);

  return {
    drawer,
    /** The share of the map that lies above the drawer. */
    getVisibleShare: () => Math.max(LEAST_MAP_SHARE, (fullyOpenScroll - scrollY.get()) / height),
    initialMapHeight,
    isListOpen,
    /** No pin can be seen then, nor should one be reached. */
    isMapCovered,
    onContentSizeChange() {
      if (isPlaced) return;
      setIsPlaced(true);
      moveTo(startsWithList ? fullyOpenScroll : initialMapHeight, false);
    },
    scrollHandler,
    showList: () => sendTo(1),
    showMap: () => sendTo(MAP_SHARE),
    spacerHeight: fullyOpenScroll,
    stay,
  };
}
