/*
 * Tells the member that a search found nothing, with the keyword put into the message, and reports
 * that keyword to analytics.
 */
import { useEffect } from 'react';
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Analytics, Icon } from '@core/models';
import { Text } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { BENEFITS_TAGS } from '../../contract';

export function BenefitsNlpNoResult({ searchKeyword }: { searchKeyword: string }) {
  const {
    content: { benefitNlpSearch: content },
    getIcon,
    metrics,
    styles: { nlpNoResult: styles, parts },
  } = useBenefitsContextOnly();

  // Tracking sits in an effect so that it does not run at each render. It runs once on mount and
  // again when the keyword or the metrics object changes.
  useEffect(() => {
    metrics.trackAction(BENEFITS_TAGS.ACTIONS.BENEFITS_NO_SEARCH_RESULTS, {
      [Analytics.BENEFIT_SEARCH_QUERY]: searchKeyword,
    });
  }, [metrics, searchKeyword]);

  return (
    <View style={styles.container}>
      {getIcon(Icon.SEARCH_1, { style: styles.searchIcon })}
      <Text h4 style={parts.centeredText}>
        {formatLabel(content.searchResultNotFound, { benefitSearch: searchKeyword })}
      </Text>
      <Text bodySmall style={parts.centeredText}>
        {content.searchResultNotFoundContent}
      </Text>
    </View>
  );
}
