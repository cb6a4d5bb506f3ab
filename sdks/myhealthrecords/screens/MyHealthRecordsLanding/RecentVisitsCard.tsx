/*
 * Lists past visits in a card and opens the chosen one in a drawer. Both the rows and the details
 * pass the visit through pastVisitToAppointment and read date, place and type from the result,
 * while diagnoses, prescriptions and notes come from the visit itself. The card keeps the chosen
 * visit and the drawer's visibility as two separate states.
 */
import { DateTime } from 'luxon';
import { useState } from 'react';
import { View } from 'react-native';

import { getFullName } from '@core/format';
import { localeOf, LuxonDateFormat } from '@core/models';
import { Card, Drawer, NavigationLink, renderIcon, Text } from '@ui';

import { RowElement } from '../../components/RowElement';
import { MhrIllustrationAsset } from '../../illustrations';
import { useMyHealthRecordsContextOnly } from '../../MyHealthRecordsContext';
import type { PastVisit } from '../../services/types';
import { pastVisitToAppointment } from './pastVisitToAppointment';

/** As "Amoxicillin 500 mg". */
const describePrescription = ({ dosages, name }: PastVisit['prescriptions'][number]) =>
  [name, dosages.map(({ unit, value }) => [value, unit].filter(Boolean).join(' ')).join(', ')]
    .filter(Boolean)
    .join(' ');

/**
 * Rendered only once a visit has been chosen, so it needs no case for a missing one.
 */
function VisitDetails({ visit }: { visit: PastVisit }) {
  const {
    content: {
      landing: { recentVisits: content },
    },
    language,
    styles: { recentVisitsCard: styles },
  } = useMyHealthRecordsContextOnly();
  const { appointmentDetails, facilityDetails, providerDetails } = pastVisitToAppointment(visit);
  const { slotDate, slotTime, status } = appointmentDetails;
  // An empty slotTime ends the expression before parsing, since Luxon would otherwise print
  // "Invalid DateTime". The locale is set before formatting so that the day period follows the
  // member's language.
  const time =
    slotTime &&
    DateTime.fromFormat(slotTime, LuxonDateFormat.HH_MM).setLocale(localeOf(language)).toFormat(LuxonDateFormat.H_MM_A);
  // The converted provider has other field names than getFullName expects, hence the mapping.
  const provider = getFullName({ firstName: providerDetails.firstNm, lastName: providerDetails.lastNm });
  // Empty parts are filtered out before joining, so a visit without a time shows its date with no
  // trailing space. Diagnoses share one line, separated by commas, while prescriptions get a line
  // each because their dosages already contain commas.
  return (
    <View style={styles.details}>
      <RowElement body={[slotDate, time].filter(Boolean).join(' ')} title={content.date} />
      <RowElement body={provider} title={content.provider} />
      <RowElement body={facilityDetails.address.facilityNm} title={content.location} />
      <RowElement body={status} title={content.status} />
      <RowElement body={visit.diagnoses.join(', ')} title={content.diagnoses} />
      <RowElement body={visit.prescriptions.map(describePrescription).join('\n')} title={content.prescriptions} />
      <RowElement body={visit.additionalDetails} title={content.notes} />
    </View>
  );
}

export function RecentVisitsCard({ recentVisits }: { recentVisits: PastVisit[] }) {
  const {
    content: {
      landing: { recentVisits: content },
    },
    getIllustration,
    styles: { recentVisitsCard: styles },
  } = useMyHealthRecordsContextOnly();
  // Not cleared on closing, so the drawer keeps its title and details while it goes away; the next
  // press replaces it.
  const [opened, setOpened] = useState<PastVisit>();
  // Visibility alone, so closing the drawer leaves the chosen visit untouched.
  const [isOpen, setOpen] = useState(false);

  return (
    <View>
      <View style={styles.titleContainer}>
        <Text h3 role="heading" style={styles.title}>
          {content.title}
        </Text>
        {renderIcon(getIllustration(MhrIllustrationAsset.PAST_VISITS_CARD), styles.titleIcon)}
      </View>
      <Card styles={styles.card}>
        {recentVisits.map((visit, index) => {
          const { appointmentDetails, apptTyp, facilityDetails } = pastVisitToAppointment(visit);
          // A date and a facility are joined as "date · facility"; if one is missing, the other
          // stands without the dot.
          const place = [appointmentDetails.slotDate, facilityDetails.address.facilityNm].filter(Boolean).join(' · ');
          // Sets the visit together with the visibility, so the drawer doesn't open on the one
          // chosen before.
          const open = () => {
            setOpened(visit);
            setOpen(true);
          };
          // The index serves as key where a visit has an empty id, which keeps several such visits
          // from sharing one key. An empty type falls back to the general word for a visit.
          return (
            <NavigationLink
              key={visit.id || index}
              accessibilityRole="button"
              icon={getIllustration(MhrIllustrationAsset.PAST_VISITS)}
              label={apptTyp || content.visit}
              onPress={open}
              styles={styles.navigationLink}
              subtitle={place}
              testID="myHealthRecords.landing.visit"
            />
          );
        })}
      </Card>
      <Drawer onRequestClose={() => setOpen(false)} title={opened?.visitReason || content.visit} visible={isOpen}>
        {opened && <VisitDetails visit={opened} />}
      </Drawer>
    </View>
  );
}
