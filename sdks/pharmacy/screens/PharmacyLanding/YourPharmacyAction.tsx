/*
 * Shows the card of main pharmacy actions: two links and a refill button. It builds on `Card`
 * directly instead of `Section`, because its heading sits inside the card.
 */
import { View } from 'react-native';

import { AppUrl, Icon } from '@core/models';
import { Button, Card, Text } from '@ui';

import { usePharmacyLinks } from '../../hooks/usePharmacyLinks';
import { usePharmacyContext } from '../../PharmacyContext';
import { type LandingLink, Links } from './Links';

/**
 * These entries have no subtitle, so `Links` passes `undefined` for it.
 */
const LINKS: LandingLink[] = [
  {
    icon: Icon.PHARMACIST,
    label: 'yourPrescription',
    path: AppUrl.PRESCRIPTIONS,
    testID: 'pharmacy.landing.yourPrescriptionLink',
  },
  {
    icon: Icon.PRESCRIPTION_PILL_BOTTLE,
    label: 'scheduledCall',
    path: AppUrl.PHARMACY_CPCC_SCHEDULE_APPOINTMENT,
    testID: 'pharmacy.landing.pharmacySpecialistCall',
  },
];

export function YourPharmacyAction() {
  const { content, styles } = usePharmacyContext();
  // Needed for the button alone, since `Links` resolves its own destinations. The button leads to
  // the same `AppUrl` as the menu's "Refill or renew" entry.
  const linkTo = usePharmacyLinks();
  return (
    <Card>
      <Text h4 role="heading" style={styles.actionStyle.intro}>
        {content.pharmacyLanding.pharmacyAction}
      </Text>
      <Links links={LINKS} />
      <View style={styles.actionStyle.button}>
        <Button
          small
          onPress={linkTo(AppUrl.REFILL_RENEW)}
          testID="pharmacy.landing.managePharmacyButton"
          title={content.pharmacyLanding.manageButton}
        />
      </View>
    </Card>
  );
}
