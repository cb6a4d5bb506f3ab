/*
 * Cuts the results of a report into pages of two and shows them in a Swiper, each result as a ring
 * with something under it. On the landing card that is a link to the details, elsewhere the
 * favorite and graph buttons.
 */
import { View } from 'react-native';

import { Swiper, useHasLargeText } from '@ui';

import { useMyHealthRecordsContextOnly } from '../../MyHealthRecordsContext';
import type { Observation } from '../../services/types';
import { ObservationCircleGraph } from './graph/ObservationCircleGraph';
import { LabResultsIconContainer } from './LabResultsIconContainer';
import { ViewLabResultsDetailsLink } from './ViewLabResultsDetailsLink';

/**
 * A pair starts at each even index, and slice stops at the end of the list: five results give
 * pages of 2, 2 and 1, and an empty list gives no page.
 */
const toPairs = (observations: Observation[]) =>
  observations.flatMap((_observation, index) => (index % 2 === 0 ? [observations.slice(index, index + 2)] : []));

interface LabResultsSwiperProps {
  /** Of the report. */
  name?: string;
  observations: Observation[];
  /**
   * Chooses the link over the buttons and also the narrower spacing, 10 instead of 30.
   */
  showViewDetailsLink?: boolean;
}

/** The results of a report, two to a page. */
export function LabResultsSwiper({ name, observations, showViewDetailsLink }: LabResultsSwiperProps) {
  const { labResults: styles } = useMyHealthRecordsContextOnly().styles;
  const pages = toPairs(observations);
  // Large text switches to the stacked page style and takes the spacing between cards away,
  // whatever the place.
  const hasLargeText = useHasLargeText();
  // The card on the landing has less room.
  const cardSpacing = showViewDetailsLink ? 10 : 30;

  return (
    <Swiper cardSpacing={hasLargeText ? 0 : cardSpacing} label={name} showButtons="below" showPagination>
      {pages.map((pair, page) => (
        <View
          key={page}
          style={hasLargeText ? styles.stackedPage : styles.page}
          testID={`myHealthRecords.landing.recentLabResults.expandableArea: ${page}`}
        >
          {pair.map((observation, index) => (
            <ObservationCircleGraph
              key={observation.observationId ?? index}
              observation={observation}
              value={observation.value}
            >
              {showViewDetailsLink ? (
                <ViewLabResultsDetailsLink name={observation.name} />
              ) : (
                <LabResultsIconContainer observation={observation} />
              )}
            </ObservationCircleGraph>
          ))}
        </View>
      ))}
    </Swiper>
  );
}
