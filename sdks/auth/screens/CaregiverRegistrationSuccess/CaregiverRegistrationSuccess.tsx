/*
 * Shows the closing page of a caregiver registration: an illustration, the waiting period and
 * notes on what follows. The only way on that it draws is the footer button, whose handler comes
 * from useCaregiverRegistrationSuccess along with labels and styles. The illustration is obtained
 * through getIllustration from the auth context. The screen reads no registration data, which has
 * been reset by the time a finished registration leads here.
 */
import { View } from 'react-native';

import { Button, SubsectionHeader, Text, withPageAlert } from '@ui';

import { useAuthContextOnly } from '../../AuthContext';
import { FormScreen } from '../../components/FormScreen';
import { AuthIllustrationAsset } from '../../illustrations';
import { useCaregiverRegistrationSuccess } from './useCaregiverRegistrationSuccess';

export const CaregiverRegistrationSuccess = withPageAlert(function CaregiverRegistrationSuccess() {
  const { getIllustration } = useAuthContextOnly();
  const { labels, onBackToSignInPress, styles } = useCaregiverRegistrationSuccess();

  return (
    <FormScreen
      footer={
        <Button
          onPress={onBackToSignInPress}
          testID="auth.caregiver.registrationSuccess.signIn"
          title={labels.signIn}
        />
      }
      heading={labels.heading}
      subheader={labels.waitingPeriod}
      testID="auth.caregiver.registrationSuccess"
    >
      {getIllustration(AuthIllustrationAsset.ENCIRCLED_HEART, { style: styles.illustration })}
      <SubsectionHeader fullWidth title={labels.subheaderTitle} />
      <View style={styles.section}>
        <Text body>{labels.description}</Text>
        <Text body>{labels.notifyLabel}</Text>
        <Text body>
          <Text h5>{labels.note}</Text> {labels.noteLabel}
        </Text>
      </View>
    </FormScreen>
  );
});
