/*
 * Introduces the procedures that go with a search: a line with an explaining tooltip, and a link
 * that opens a drawer with the treatments. Whether the drawer is open is local state, and opening
 * it is tracked while closing it is not.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Drawer, Link, Text, Tooltip } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { BENEFITS_TAGS, type NlpTreatment } from '../../contract';
import { BenefitsNlpTreatments } from './BenefitsNlpTreatments';

export interface ProceduresProps {
  searchKeyword: string;
  treatments: NlpTreatment[];
}

export function Procedures({ searchKeyword, treatments }: ProceduresProps) {
  const {
    content: { benefitNlpSearch: content },
    metrics,
    styles: { parts },
  } = useBenefitsContextOnly();
  const [showTreatmentCareCostOptions, setShown] = useState(false);
  // Shared by the drawer and by the list inside it, so that a step taken in the list can close the
  // drawer around it.
  const closeTreatmentCareCostOptions = () => setShown(false);

  // The event belongs to the press, so drawing the drawer again does not send it again.
  function openTreatmentCareCostOptions() {
    metrics.trackAction(BENEFITS_TAGS.ACTIONS.BENEFITS_COVERAGE_SEARCH_VIEW_PROCEDURES);
    setShown(true);
  }

  // Tooltip takes its body as a prop, so the explanation is built as an element beforehand.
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
