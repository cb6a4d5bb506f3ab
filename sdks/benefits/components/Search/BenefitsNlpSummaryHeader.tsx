import { useState } from 'react';
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { useAnalyticsOnFocus } from '@core/hooks';
import { AppUrl, Icon } from '@core/models';
import { Drawer, Link, Text, Tooltip } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { BENEFITS_TAGS, BenefitsFeatures, type NlpTreatment } from '../../contract';
import { useTextColumn } from '../../hooks/useTextColumn';
import { BenefitsNlpRefine, type RefineProps } from './BenefitsNlpRefine';
import { BenefitsNlpTreatments } from './BenefitsNlpTreatments';
import { getSelectedLabels } from './filters';

const { ACTIONS, STATES } = BENEFITS_TAGS;

interface ProceduresProps {
  searchKeyword: string;
  treatments: NlpTreatment[];
}

function Procedures({ searchKeyword, treatments }: ProceduresProps) {
  const {
    content: { benefitNlpSearch: content },
    metrics,
    styles: { parts },
  } = useBenefitsContextOnly();
  const [showTreatmentCareCostOptions, setShown] = useState(false);
  const closeTreatmentCareCostOptions = () => setShown(false);

  function openTreatmentCareCostOptions() {
    metrics.trackAction(ACTIONS.BENEFITS_COVERAGE_SEARCH_VIEW_PROCEDURES);
    setShown(true);
  }

  const explanation = (
    <View style={parts.stack}>
      <Text>{content.viewTreatmentDescription}</Text>
      <Text h5>{content.searchResultDescriptionTitle}</Text>
      <Text bodySmall>{content.searchResultDescriptionContent}</Text>
      <Text h5>{content.procedureResultDescriptionTitle}</Text>
      <Text bodySmall>{content.procedureResultDescriptionContent}</Text>
    </View>
  );
  return (
    <View>
      <Tooltip body={explanation} size="bodySmall" title={content.procedureTitle}>
        {formatLabel(content.showCareandCostOptions, { searchKeyword })}
      </Tooltip>
      <Link small label={content.viewProcedures} onPress={openTreatmentCareCostOptions} />
      <Drawer
        onRequestClose={closeTreatmentCareCostOptions}
        title={content.procedureTitle}
        visible={showTreatmentCareCostOptions}
      >
        <BenefitsNlpTreatments onTreatmentListDrawerClose={closeTreatmentCareCostOptions} treatments={treatments} />
      </Drawer>
    </View>
  );
}

type HeaderProps = ProceduresProps & RefineProps & { benefitsCount: number };

export function BenefitsNlpSummaryHeader({
  benefitsCount,
  onFiltersUpdate,
  searchKeyword,
  treatments,
  ...refine
}: HeaderProps) {
  const {
    content: { benefitNlpSearch: content },
    features,
    getIconNode,
    metrics,
    navigationHandler,
    styles,
  } = useBenefitsContextOnly();
  const column = useTextColumn(130);
  const [showRefineBenefits, setShowRefineBenefits] = useState(false);
  useAnalyticsOnFocus({ tag: STATES.SEARCH_RESULTS });
  const isReroRaroTreatmentsEnabled =
    features.isEnabled(BenefitsFeatures.BENEFIT_NATURAL_SEARCH_FIND_CARE_LINK) &&
    navigationHandler.canLinkTo(AppUrl.FIND_CARE_SEARCH);

  function onFilterBenefitsPress() {
    metrics.trackAction(ACTIONS.BENEFITS_SEARCH_RESULTS_FILTER_LINK);
    metrics.trackState(STATES.FILTER_BY_MODAL);
    setShowRefineBenefits(true);
  }

  function onRefineBenefitsDrawerClose() {
    metrics.trackAction(ACTIONS.BENEFITS_SEARCH_FILTER_BY_CLOSE);
    setShowRefineBenefits(false);
  }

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
        onFiltersUpdate={(groups) => {
          onFiltersUpdate(groups);
          setShowRefineBenefits(false);
        }}
        onRequestClose={onRefineBenefitsDrawerClose}
        visible={showRefineBenefits}
      />
    </View>
  );
}
