/*
 * Shows the documents of one plan at a time, with the plan's name and period in the page header.
 * The hook owns the selected index; a new choice changes the plan, and with it the list below.
 */
import { View } from 'react-native';

import { InlineBoundary, Select, Text } from '@ui';

import { Page } from '../../components/Page';
import { NoPlanDocuments, PlanDocumentsList } from './PlanDocumentsList';
import { usePlanDocuments } from './usePlanDocuments';

export function PlanDocuments() {
  const { content, downloadError, onPlanChange, plan, planOptions, selectedIndex, styles } = usePlanDocuments();

  // Without any plan there is nothing to select, so the page shows the empty notice and no header.
  if (!plan) {
    return (
      <Page>
        <NoPlanDocuments />
      </Page>
    );
  }

  // A lone plan is named in plain text, since a select with one option would offer no choice.
  const header = (
    <View style={styles.stickyHeader}>
      {planOptions.length > 1 ? (
        <Select
          accessibilityLabel={content.plan}
          items={planOptions}
          onValueChange={onPlanChange}
          pickerTitle={content.plan}
          placeholder={null}
          value={selectedIndex}
        />
      ) : (
        <Text h4>{plan.label}</Text>
      )}
      <Text bodySmall style={styles.planPeriod}>
        {plan.period}
      </Text>
    </View>
  );

  return (
    <Page downloadError={downloadError} header={header}>
      {/* The key starts the list afresh for each plan, also after a failure. */}
      <InlineBoundary key={selectedIndex}>
        <PlanDocumentsList
          coverageCode={plan.coverageCode}
          coverageKey={plan.coverageKey}
          onDownloadError={downloadError.show}
        />
      </InlineBoundary>
    </Page>
  );
}
