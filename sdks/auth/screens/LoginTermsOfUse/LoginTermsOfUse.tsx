/*
 * Shows the terms of use that a user has to accept before an interrupted login can go on. The hook
 * supplies the texts, styles, state and handlers, and this component only lays them out. The
 * toggle enables the continue button, and while the acceptance is being submitted the toggle and
 * the cancel button are disabled, so the answer can't change under a running request.
 */
import { View } from 'react-native';

import { Button, Link, ScrollView, Text, ToggleSwitch, withPageAlert } from '@ui';

import { InterruptedLogin } from '../../components/InterruptedLogin';
import { AuthIllustrationAsset } from '../../illustrations';
import { useLoginTermsOfUse } from './useLoginTermsOfUse';

export const LoginTermsOfUse = withPageAlert(function LoginTermsOfUse() {
  // The press handlers are left in actions, so a handler added to the hook's result is available
  // here without a change to this line.
  const { getIllustration, labels, renderAlerts, setTouToggle, styles, submitting, touToggle, ...actions } =
    useLoginTermsOfUse();

  // The visible sentence is split into a text and a link, so the toggle's accessibility label
  // joins both parts again; otherwise a screen reader would announce the switch without naming the
  // terms.
  return (
    <InterruptedLogin>
      <View style={styles.container}>
        <ScrollView contentContainerStyle={styles.content} pinned={renderAlerts()}>
          {getIllustration(AuthIllustrationAsset.ENCIRCLED_HEART, { style: styles.illustration })}
          <Text h2 role="heading" style={styles.centered}>
            {labels.heading}
          </Text>
          <Text body style={styles.centered}>
            {labels.description}
          </Text>
          <View style={styles.row}>
            <View style={styles.agreement}>
              <Text body>{labels.termsOfUseToggle}</Text>
              <Link
                label={labels.termsOfUse}
                onPress={actions.onTermsOfUsePress}
                testID="auth.login.termsOfUse.termsOfUseLink"
              />
            </View>
            <ToggleSwitch
              accessibilityLabel={`${labels.termsOfUseToggle} ${labels.termsOfUse}`}
              disabled={submitting}
              onValueChange={setTouToggle}
              value={touToggle}
            />
          </View>
          <View style={styles.buttons}>
            <Button
              disabled={!touToggle}
              loading={submitting}
              onPress={actions.onContinuePress}
              testID="auth.login.termsOfUse.continue"
              title={labels.continue}
            />
            <Button
              disabled={submitting}
              inverted
              onPress={actions.onCancelPress}
              testID="auth.login.termsOfUse.cancel"
              title={labels.cancel}
            />
          </View>
        </ScrollView>
      </View>
    </InterruptedLogin>
  );
});
