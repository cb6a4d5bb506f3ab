/*
 * Shows the landing section for further services: prior authorizations, forms and contact. It
 * passes a constant table to `Links`, which does the lookups and the filtering.
 */
import { AppUrl, Icon } from '@core/models';

import { usePharmacyContext } from '../../PharmacyContext';
import { type LandingLink, Links } from './Links';
import { Section } from './Section';

/**
 * The array order is the display order. `Links` also uses `testID` as the React key, so it must be
 * unique within this table.
 */
const LINKS: LandingLink[] = [
  {
    icon: Icon.ALARM_CLOCK,
    label: 'authorization',
    path: AppUrl.PRIOR_AUTHORIZATION,
    subtitle: 'authorizationRequest',
    testID: 'pharmacy.landing.authorizationLink',
  },
  {
    icon: Icon.DOCUMENTS,
    label: 'submitForm',
    path: AppUrl.FORMS,
    subtitle: 'formInfo',
    testID: 'pharmacy.landing.submitFormLink',
  },
  {
    icon: Icon.SEARCH_1,
    label: 'question',
    path: AppUrl.CONTACT_US,
    subtitle: 'contactTeam',
    testID: 'pharmacy.landing.questionsLink',
  },
];

export function MorePharmacy() {
  const { content } = usePharmacyContext();
  return (
    <Section testID="pharmacy.landing.morePharmacy" title={content.pharmacyLanding.morePharmacy}>
      <Links links={LINKS} />
    </Section>
  );
}
