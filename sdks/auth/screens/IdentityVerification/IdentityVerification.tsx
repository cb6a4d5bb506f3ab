/*
 * Lets a member pick an option, type the value that belongs to it and submit the two together.
 * State and actions come from useIdentityVerification, and the components here only draw them.
 * IdentityField appears once an option is picked and suits its input to that option's type. A
 * verification that ended as failed opens the popup at the bottom, while ErrorPopup takes its
 * parameters from the hook's handling of thrown errors.
 */
import { View } from 'react-native';

import { callPhoneNumber } from '@core/device';
import { ungroup } from '@core/format';
import { Auth } from '@core/models';
import { Button, Link, List, Popup, Radio, Text, Tooltip, withPageAlert } from '@ui';

import { useAuthContextOnly } from '../../AuthContext';
import { AuthInput } from '../../components/AuthInput';
import { ErrorPopup } from '../../components/ErrorPopup';
import { FormPhone } from '../../components/FormPhone';
import { FormScreen } from '../../components/FormScreen';
import { AuthIllustrationAsset } from '../../illustrations';
import { getContent, type IdentityOption } from './identityMethods';
import { useIdentityVerification } from './useIdentityVerification';

const { EMAIL_ADDRESS, MEMBER_ID, PHONE } = Auth.Registration.IdentityVerificationMethods;

/**
 * Derived from the hook, so that the props of IdentityField follow any change in what the hook
 * returns.
 */
type Model = ReturnType<typeof useIdentityVerification>;

function IdentityField({ control, labels, type }: Pick<Model, 'control' | 'labels'> & Pick<IdentityOption, 'type'>) {
  const { getIllustration, styles } = useAuthContextOnly();
  const { description, placeholder, title } = getContent(labels, type);
  // Each kind of input binds to the same form value, so submitting does not depend on which one is
  // mounted. The const assertion keeps the name a literal, which the typed form control needs.
  const field = {
    control,
    label: title,
    name: 'identity',
    placeholder,
    testID: 'auth.identityVerification.identity',
  } as const;

  if (type === PHONE) return <FormPhone {...field} />;
  if (type === EMAIL_ADDRESS) return <AuthInput {...field} autoCapitalize="none" inputMode="email" />;
  // The two contact types have returned by now, so getContent has given a description here. The
  // sample card is added for a member ID alone.
  const help = (
    <View>
      <Text body>{description}</Text>
      {type === MEMBER_ID &&
        getIllustration(AuthIllustrationAsset.EXAMPLE_IDCARD, { style: styles.validateMemberInfo.sampleCard })}
    </View>
  );
  // Only a member ID is passed through ungroup. Other identifiers keep their text as typed, since
  // separators may be part of them.
  return (
    <View style={styles.twoFactorChallenge.section}>
      <AuthInput {...field} autoCapitalize="characters" cleanUp={type === MEMBER_ID ? ungroup : undefined} />
      <Tooltip body={help} title={title}>
        {labels.tooltip.label}
      </Tooltip>
    </View>
  );
}

/** For a member who has given no identifier: they complete a contact that the plan holds, or give an ID after all. */
export const IdentityVerification = withPageAlert(function IdentityVerification() {
  const { content, styles } = useAuthContextOnly();
  const model = useIdentityVerification();
  // onSwitchMethodsPress is undefined when the plan holds no contact. The link below is then left
  // out, because there would be no second list to switch to.
  const { control, labels, onFailureClose, onSwitchMethodsPress, selectedIdentity, showsOtherMethods } = model;
  const { errors } = content.validateMemberInfo;

  return (
    <FormScreen
      footer={
        <Button
          disabled={!selectedIdentity}
          loading={model.isSubmitting}
          onPress={model.onContinuePress}
          testID="auth.identityVerification.continue"
          title={labels.continueButton}
        />
      }
      heading={labels.heading}
      subheader={showsOtherMethods ? labels.subheaderIds : labels.subheaderContacts}
      testID="auth.identityVerification"
    >
      <View style={styles.twoFactorChallenge.section}>
        <Radio
          accessibilityLabel={labels.heading}
          items={model.options.map(({ id, label }) => ({ label, value: id }))}
          onValueChange={model.onSelect}
          value={selectedIdentity?.id}
        />
      </View>
      {selectedIdentity && <IdentityField control={control} labels={labels} type={selectedIdentity.type} />}
      {onSwitchMethodsPress && (
        <Link
          label={showsOtherMethods ? labels.contactMethods : labels.otherMethods}
          onPress={onSwitchMethodsPress}
          testID="auth.identityVerification.otherMethods"
        />
      )}
      <ErrorPopup params={model.popupParams} />
      <Popup
        buttons={[
          { onPress: () => callPhoneNumber(content.helpDeskNumber), style: 'cancel', text: errors.callButton },
          { onPress: onFailureClose, text: errors.generic.primaryButton },
        ]}
        message={<List body>{labels.failed.points}</List>}
        onRequestClose={onFailureClose}
        title={labels.failed.title}
        visible={model.hasFailed}
      />
    </FormScreen>
  );
});
