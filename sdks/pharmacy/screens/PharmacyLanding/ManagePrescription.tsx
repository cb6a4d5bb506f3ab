/*
 * Shows the landing section for managing prescriptions: a titled card around a fixed set of links.
 * The table names content keys and destinations, and `Links` resolves them and leaves out what the
 * app cannot open.
 */
import { AppUrl, Icon } from '@core/models';

import { usePharmacyContext } from '../../PharmacyContext';
import { type LandingLink, Links } from './Links';
import { Section } from './Section';

/**
 * Labels and subtitles are content keys, not wording, so this constant can be built once at load
 * time and still follow the language in use.
 */
const LINKS: LandingLink[] = [
  {
    icon: Icon.PHARMACIST,
    label: 'autoRefill',
    path: AppUrl.AUTOMATIC_REFILL_RENEW,
    subtitle: 'reviewMedications',
    testID: 'pharmacy.landing.autoRefillLink',
  },
  {
    icon: Icon.SEARCH_1,
    label: 'findPharmacy',
    path: AppUrl.FIND_PHARMACY,
    subtitle: 'locatePharmacy',
    testID: 'pharmacy.landing.findPharmacy',
  },
  {
    icon: Icon.PILL,
    label: 'medication',
    path: AppUrl.PRICE_A_MEDICATION,
    subtitle: 'searchYourPlan',
    testID: 'pharmacy.landing.coveredMedications',
  },
  {
    icon: Icon.ALARM_CLOCK,
    label: 'medicationReminder',
    path: AppUrl.PLAN_NOTIFICATIONS,
    subtitle: 'medReminder',
    testID: 'pharmacy.landing.medicationReminder',
  },
];

export function ManagePrescription() {
  const { content } = usePharmacyContext();
  return (
    <Section testID="pharmacy.landing.managePrescription" title={content.pharmacyLanding.subHeader}>
      <Links links={LINKS} />
    </Section>
  );
}
