import { type RefObject, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { formatLabel, getShortName } from '@core/format';

import { useGetCoverageLabel } from '../../hooks/useGetCoverageLabel';
import { usePlaceName } from '../../hooks/usePlaceName';
import { useProviderFinderContext } from '../../ProviderFinderContext';

/** Folding moves the content, and must not count as scrolling. */
const REST_AFTER_FOLDING = 500;

export interface ScrolledContent {
  /** How far it can be scrolled in all. */
  scrollRoom?: RefObject<number>;
  /** How far it has been scrolled. */
  scrollY?: SharedValue<number>;
}

export function useSearchAndResultsHeader({ scrollRoom, scrollY }: ScrolledContent) {
  const { content, state, styles, testId } = useProviderFinderContext('searchAndResultsHeader');
  const { isLocationPending, members, selectedLocation, selectedMemberUid = '' } = state;
  const [isFolded, setIsFolded] = useState(false);
  const foldedAt = useRef(0);
  const choicesHeight = useRef(0);
  const coverageLabel = useGetCoverageLabel();
  const getPlaceName = usePlaceName();

  function onScroll(delta: number, position: number) {
    // Shorter content would no longer scroll once it has the room, and the choices would come back over its end.
    const canFold = isFolded || (scrollRoom?.current ?? 0) > choicesHeight.current;
    const folds = position > 0 && delta > 0 && canFold;
    if (folds === isFolded) return;
    const isResting = Date.now() - foldedAt.current < REST_AFTER_FOLDING;
    if (isResting && position > 0) return;
    foldedAt.current = Date.now();
    setIsFolded(folds);
  }

  useAnimatedReaction(
    () => scrollY?.get(),
    (position, previous) => {
      if (position !== undefined) scheduleOnRN(onScroll, position - (previous ?? 0), position);
    },
  );

  return {
    coverageLabel,
    isFolded,
    measureChoices: ({ nativeEvent }: LayoutChangeEvent) => {
      choicesHeight.current = nativeEvent.layout.height;
    },
    memberLabel: formatLabel(content.changeMember, { name: getShortName(members[selectedMemberUid]) }),
    placeLabel: getPlaceName(selectedLocation) ?? (isLocationPending ? content.findingPlace : content.choosePlace),
    styles,
    testId,
  };
}
