/*
 * Flattens the member's coverage periods into a list of selectable plans and keeps track of the
 * chosen one. Every coverage yields one plan for each of its coverage types, so a coverage with
 * two types and another with one give three plans. Labels join the type's name and the plan name,
 * which tells apart entries of the same coverage.
 */
import { useState } from 'react';

import { formatDate, formatLabel } from '@core/format';
import { useAnalyticsOnFocus } from '@core/hooks';
import { useAsyncResource } from '@core/sdk';

import { DOCUMENTS_TAGS } from '../../contract';
import { useDocumentsContext } from '../../DocumentsContext';
import { useDownloadError } from '../../hooks/useDownloadError';

export function usePlanDocuments() {
  const { benefitsService, content, styles } = useDocumentsContext('planDocuments');
  const [readPeriods] = useAsyncResource(benefitsService.getCoveragePeriods);
  const [selectedIndex, setSelectedIndex] = useState(0);
  const downloadError = useDownloadError();
  useAnalyticsOnFocus({ tag: DOCUMENTS_TAGS.STATES.PLAN_DOCUMENTS });

  // Each kind of cover within a coverage has documents of its own.
  const plans = readPeriods()
    .coveragePeriods.flatMap(({ coverages }) => coverages)
    .flatMap(({ coverageKey, coverageTypes, effectiveDate, planName, terminationDate }) =>
      coverageTypes.map(({ coverageInfo }) => ({
        coverageCode: coverageInfo.code,
        coverageKey,
        label: `${coverageInfo.name} · ${planName}`,
        period: formatLabel(content.planPeriod, { start: formatDate(effectiveDate), end: formatDate(terminationDate) }),
      })),
    );

  // An option's value is its position in plans, so the select's value can go straight into the
  // state. With no plans at all, plan is undefined, and the page relies on that.
  return {
    content,
    downloadError,
    onPlanChange: setSelectedIndex,
    plan: plans[selectedIndex],
    planOptions: plans.map(({ label }, value) => ({ label, value })),
    selectedIndex,
    styles,
  };
}
