import { useRef, useState } from 'react';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { formatLabel } from '@core/format';

import { useGetCoverageLabel } from '../../hooks/useGetCoverageLabel';
import { usePlaceName } from '../../hooks/usePlaceName';
import { useProviderFinderContext } from '../../ProviderFinderContext';

/** Folding moves the content, and must not count as scrolling. */
const REST_AFTER_FOLDING = 500;

export function useSearchAndResultsHeader({ scrollY }: { scrollY?: SharedValue<number> }) {
  const { content, state, styles, testId } = useProviderFinderContext('searchAndResultsHeader');
  const { isLocationPending, members, selectedLocation, selectedMemberUid = '' } = state;
  const [isFolded, setIsFolded] = useState(false);
  const foldedAt = useRef(0);
  const coverageLabel = useGetCoverageLabel();
  const getPlaceName = usePlaceName();

  function onScroll(delta: number, position: number) {
    const folds = position > 0 && delta > 0;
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
    memberLabel: formatLabel(content.changeMember, { name: members[selectedMemberUid]?.firstName }),
    placeLabel: getPlaceName(selectedLocation) ?? (isLocationPending ? content.findingPlace : content.choosePlace),
    styles,
    testId,
  };
}
