/*
 * Prepares the summary screen for a selected coverage: which parts it has, its analytics tag, its
 * search and the context for the parts below. It also measures the header and the body, and from
 * their heights works out where the documents start. The parts can then scroll there through the
 * context, without holding the scroll ref themselves.
 */
import { useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';

import { useAnalyticsOnFocus } from '@core/hooks';
import { Benefits, MemberUnit } from '@core/models';
import type { ScrollViewHandle } from '@ui';

import { useBenefitsContext } from '../../BenefitsContext';
import { useBenefitsSearch } from '../../hooks/useBenefitsSearch';
import type { SelectedCoverage } from '../../hooks/useSelectedCoverage';
import { hasNaturalLanguageSearch } from '../../utils/coverage/benefitSource';
import { getCoverageTypeAnalyticsTag, getCoverageTypes } from '../../utils/coverage/coverageTypes';

const { DENTAL, EMPLOYEE_ASSISTANCE_PROGRAM, MEDICAL, PHARMACY, VISION } = Benefits.CoverageTypeCode;

/** The coverages whose figures differ from member to member. */
const personalCoverages = [DENTAL, MEDICAL, PHARMACY, VISION];

/**
 * The element type admits undefined so that includes() accepts a plan without a member unit. Such
 * a plan is not in the list and therefore counts as a group plan.
 */
const individualUnits: (MemberUnit | undefined)[] = [
  MemberUnit.INDIVIDUAL,
  MemberUnit.SENIOR,
  MemberUnit.SENIOR_INDIVIDUAL,
];

export function useBenefitSummary(coverage: SelectedCoverage) {
  const { content, styles } = useBenefitsContext();
  const { benefitCoverage, coverageCode, coverageType, planSummary } = coverage;
  const coverageTypes = getCoverageTypes(benefitCoverage, content);
  const search = useBenefitsSearch();

  // With an embedded dental, pharmacy or vision coverage the tag is looked up from all the
  // coverage types, otherwise from the current code alone.
  const isEmbedded = coverageType.isEmbeddedDental || coverageType.isEmbeddedPharmacy || coverageType.isEmbeddedVision;
  const tag = getCoverageTypeAnalyticsTag(
    isEmbedded ? coverageTypes.map(({ value }) => value) : coverageCode,
    coverageCode,
  );
  // Hooks must run on every render, so a missing tag disables the tracking instead of skipping the
  // call. The empty string only satisfies the type.
  useAnalyticsOnFocus({ enabled: tag !== undefined, tag: tag ?? '' });

  // The documents follow the body, and come to rest under the member switcher, which stays at the top.
  const scrollRef = useRef<ScrollViewHandle>(null);
  // Both heights are zero until the first layout. They are kept in state, not in refs, so that a
  // new measurement renders again and passes a fresh coordinate to the context. A header of 60 and
  // a body of 640 put the documents at 700.
  const [headerHeight, setHeaderHeight] = useState(0);
  const [bodyHeight, setBodyHeight] = useState(0);

  return {
    // The assistance program's card is headed with that name already.
    coverageTypeName:
      coverageCode === EMPLOYEE_ASSISTANCE_PROGRAM
        ? undefined
        : coverageTypes.find(({ value }) => value === coverageCode)?.label,
    coverageTypes,
    hasSearch: hasNaturalLanguageSearch(coverage),
    hasUserToggle: personalCoverages.includes(coverageCode),
    isGroup: !individualUnits.includes(planSummary.memberUnit),
    // Layout events come again when the body changes size, for instance once loaded content
    // replaces a spinner, so the coordinate follows.
    onBodyLayout: ({ nativeEvent }: LayoutChangeEvent) => setBodyHeight(nativeEvent.layout.height),
    onHeaderLayout: ({ nativeEvent }: LayoutChangeEvent) => setHeaderHeight(nativeEvent.layout.height),
    scrollRef,
    search,
    styles: styles.benefitSummary,
    summaryContext: {
      ...coverage,
      groupId: planSummary.group.id,
      planDocumentLayoutYCoordinate: headerHeight + bodyHeight,
      // Does nothing while no scroll view is attached to the ref.
      scrollHandler: (x: number, y: number) => scrollRef.current?.scrollTo({ animated: true, x, y }),
    },
  };
}
