import { View } from 'react-native';

import { useAnalyticsOnFocus } from '@core/hooks';
import { Button, SubsectionHeader, Text, withPageAlert } from '@ui';

import { useAuthContext } from '../../AuthContext';
import { FormScreen } from '../../components/FormScreen';
import { AuthIllustrationAsset } from '../../illustrations';
import { Screen } from '../../navigation/routes';
import { CAREGIVER_TAGS } from '../../tags';

export const CaregiverRegistrationSuccess = withPageAlert(function CaregiverRegistrationSuccess() {
  const { content, getIllustration, metrics, navigation, styles } = useAuthContext();
  const labels = content.caregiverRegistrationSuccess;
  useAnalyticsOnFocus({ tag: CAREGIVER_TAGS.STATES.CAREGIVER_SUCCESS });

  function onBackToSignInPress() {
    metrics.trackAction(CAREGIVER_TAGS.ACTIONS.CAREGIVER_SUCCESS_BACK_TO_SIGN);
    navigation.popTo(Screen.LOGIN);
  }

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
      {getIllustration(AuthIllustrationAsset.ENCIRCLED_HEART, { style: styles.caregiver.illustration })}
      <SubsectionHeader fullWidth title={labels.subheaderTitle} />
      <View style={styles.caregiver.section}>
        <Text body>{labels.description}</Text>
        <Text body>{labels.notifyLabel}</Text>
        <Text body>
          <Text h5>{labels.note}</Text> {labels.noteLabel}
        </Text>
      </View>
    </FormScreen>
  );
});
