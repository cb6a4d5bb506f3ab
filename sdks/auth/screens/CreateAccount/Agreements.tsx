/*
 * Draws the paperless and terms-of-use switches of the account form. Each switch is wired by
 * useToggle, which takes the form from the surrounding FormProvider, so Agreements must be
 * rendered inside one. A change is first tracked and then written to the form, whose schema
 * decides whether the terms have been accepted.
 */
import { useFormContext } from 'react-hook-form';
import { View } from 'react-native';

import { AppUrl } from '@core/models';
import { FieldError, Link, Text, ToggleSwitch } from '@ui';
import { useFormField } from '@ui/form';

import { useAuthContextOnly } from '../../AuthContext';
import { REGISTRATION_TAGS } from '../../tags';
import type { CreateAccountValues } from './useCreateAccountForm';

/**
 * The keys double as form field names and as analytics property names, so they must match
 * CreateAccountValues.
 */
const TAGS = {
  paperlessPreference: REGISTRATION_TAGS.ACTIONS.REGISTRATION_ACCOUNT_REGISTRATION_GO_DIGITAL_TOGGLE,
  termsOfUseAccepted: REGISTRATION_TAGS.ACTIONS.REGISTRATION_ACCOUNT_REGISTRATION_TERMS_OF_USE_TOGGLE,
};

/**
 * Connects one boolean field to a switch.
 */
function useToggle(name: keyof typeof TAGS) {
  const { metrics } = useAuthContextOnly();
  const { control } = useFormContext<CreateAccountValues>();
  const { error, onChange, value } = useFormField({ control, name });

  function onValueChange(isOn: boolean) {
    // Only the toggle's own value: the form beside it holds a password.
    metrics.trackAction(TAGS[name], { [name]: String(isOn) });
    onChange(isOn);
  }

  // Returns the switch's props and the field's error as a pair. Comparing with true keeps the
  // switch controlled even if the value is undefined.
  return [{ onValueChange, testID: `auth.createAccount.${name}`, value: value === true }, error] as const;
}

export function Agreements({ offersPaperless }: { offersPaperless: boolean }) {
  const { content, navigationHandler, styles: sheets } = useAuthContextOnly();
  // Called even when the paperless row is hidden, because hooks can't be conditional. The field
  // then keeps the form's value, false by default.
  const [paperless] = useToggle('paperlessPreference');
  // Its error shows below the row after a refusal, since the schema accepts only true.
  const [terms, termsError] = useToggle('termsOfUseAccepted');
  const labels = content.createAccount;
  const styles = sheets.createAccount;

  return (
    <View style={styles.agreements}>
      {offersPaperless && (
        <View style={styles.row}>
          <View style={styles.rowTexts}>
            <Text body>{labels.goDigitalToggle}</Text>
            <Text caption style={styles.disclaimer}>
              {labels.goDigitalDisclaimer}
            </Text>
          </View>
          <ToggleSwitch {...paperless} accessibilityLabel={labels.goDigitalToggle} />
        </View>
      )}
      <View style={styles.row}>
        <View style={sheets.loginTermsOfUse.agreement}>
          <Text body>{labels.termsOfUseToggle}</Text>
          <Link
            label={labels.termsOfUse}
            onPress={() => navigationHandler.linkTo({ action: AppUrl.ABOUT_TERMS, backToPrevious: true })}
          />
        </View>
        <ToggleSwitch {...terms} accessibilityLabel={`${labels.termsOfUseToggle} ${labels.termsOfUse}`} />
      </View>
      {termsError && <FieldError errorMessage={termsError} />}
    </View>
  );
}
