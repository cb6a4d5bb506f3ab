/*
 * Heads the results with their count and keyword, a link to the filters and, if the feature is on
 * and there are some, the treatments. The drawer with the filters is rendered here too, and the
 * hook says whether it is visible.
 */
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Icon } from '@core/models';
import { Link, Text } from '@ui';

import { useTextColumn } from '../../hooks/useTextColumn';
import { BenefitsNlpRefine } from './BenefitsNlpRefine';
import { getSelectedLabels } from './filters';
import { Procedures, type ProceduresProps } from './Procedures';
import type { RefineProps } from './useBenefitsNlpRefine';
import { useBenefitsNlpSummaryHeader } from './useBenefitsNlpSummaryHeader';

type HeaderProps = ProceduresProps & RefineProps & { benefitsCount: number };

/**
 * What is left in refine goes on to the drawer as it came. The parent's onFiltersUpdate is taken
 * out, because the drawer gets the hook's handler in its place.
 */
export function BenefitsNlpSummaryHeader({
  benefitsCount,
  onFiltersUpdate,
  searchKeyword,
  treatments,
  ...refine
}: HeaderProps) {
  const {
    content,
    getIconNode,
    handleFiltersUpdate,
    isReroRaroTreatmentsEnabled,
    onFilterBenefitsPress,
    onRefineBenefitsDrawerClose,
    showRefineBenefits,
    styles,
  } = useBenefitsNlpSummaryHeader(onFiltersUpdate);
  const column = useTextColumn(130);

  // The filter link counts distinct labels, not choices: 'INN', 'ER' and a second 'ER' from the
  // other group make 2. The heading is a polite live region, so a count changed by filtering can
  // be read out without interrupting other speech.
  return (
    <View style={styles.nlpSummaryHeader.headerContainer}>
      <View style={styles.parts.row}>
        <Text h5 aria-live="polite" style={column}>
          {formatLabel(content.searchResultsFound, { benefitsCount, searchKeyword })}
        </Text>
        <Link
          small
          icon={getIconNode(Icon.SORTING_OPTIONS)}
          label={formatLabel(content.searchResultFilter, {
            filterCount: getSelectedLabels(refine.selectedFilters).length,
          })}
          onPress={onFilterBenefitsPress}
          testID="benefitsNlp.results.filter"
        />
      </View>
      {isReroRaroTreatmentsEnabled && treatments.length > 0 && (
        <Procedures searchKeyword={searchKeyword} treatments={treatments} />
      )}
      <BenefitsNlpRefine
        {...refine}
        onFiltersUpdate={handleFiltersUpdate}
        onRequestClose={onRefineBenefitsDrawerClose}
        visible={showRefineBenefits}
      />
    </View>
  );
}
