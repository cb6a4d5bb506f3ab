/*
 * Lists the member's dispensed medications. RecordList gets its pages from the service and hands
 * the entries to Medication, which shows the name, the date and the prescriber, with the remaining
 * fields inside RecordDetails. The subcategory template wraps the whole screen.
 */
import { View } from 'react-native';

import { formatDate, formatLabel } from '@core/format';
import { useAnalyticsOnFocus } from '@core/hooks';
import { Text } from '@ui';

import { PractitionerLink } from '../../components/Practitioner/PractitionerLink';
import { RecordDetails } from '../../components/RecordDetails';
import { RecordList } from '../../components/RecordList';
import { RowElement } from '../../components/RowElement';
import { withSubcategoryTemplate } from '../../components/SubcategoryTemplate/SubcategoryTemplate';
import { Screen } from '../../contract';
import { useMyHealthRecordsContextOnly } from '../../MyHealthRecordsContext';
import type { MedicationDispense } from '../../services/types';
import { MY_HEALTH_RECORDS_TAGS } from '../../tags';

/**
 * Renders one dispense; its props are the record's own fields, spread by the list below.
 */
function Medication({ code, handedOverOn, name, preparedOn, prescriber, supply }: MedicationDispense) {
  const {
    content: { medications: content },
    styles: { medications: styles },
  } = useMyHealthRecordsContextOnly();
  // Both are tested for truth further down, so a 0 counts as not given and its row gets undefined
  // instead of "0".
  const { duration, quantity } = supply;
  // Formatted once for the line under the name and for RecordDetails. An empty result leaves the
  // line out, so no label appears without its date.
  const date = formatDate(handedOverOn);
  return (
    <View style={styles.cardSection} testID="myHealthRecords.medication">
      <Text h4 role="heading" style={styles.medicationName}>
        {name}
      </Text>
      {date ? <Text bodySmall>{formatLabel(content.filled, { date })}</Text> : null}
      <PractitionerLink practitioner={prescriber} />
      <RecordDetails date={date} label={content.details} name={name} screen={Screen.MEDICATIONS}>
        <RowElement body={duration ? formatLabel(content.days, { duration }) : undefined} title={content.supply} />
        <RowElement body={quantity ? String(quantity) : undefined} title={content.quantity} />
        <RowElement body={formatDate(preparedOn)} title={content.prepared} />
        <RowElement body={code} title={content.code} />
      </RecordDetails>
    </View>
  );
}

/**
 * The template is applied once, at module level; wrapping during render would create a new
 * component type each time and remount the list.
 */
export const Medications = withSubcategoryTemplate(() => {
  const { myHealthRecordsService } = useMyHealthRecordsContextOnly();
  // Tied to focus and not to mounting, so coming back to the screen counts as a view too.
  useAnalyticsOnFocus({ tag: MY_HEALTH_RECORDS_TAGS.STATES.VIEW_MEDICATIONS });
  return (
    <RecordList
      getPage={myHealthRecordsService.getMedications}
      renderItem={(medication) => <Medication {...medication} />}
      screen={Screen.MEDICATIONS}
    />
  );
});
