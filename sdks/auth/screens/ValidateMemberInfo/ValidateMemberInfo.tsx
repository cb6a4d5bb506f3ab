/*
 * Asks for an identifier, the name and the date of birth, with the fields that the model's
 * settings call for. The controller hook supplies texts, settings and the submit action, and
 * useValidateMemberForm makes a validated form of the settings. Continue passes valid values to
 * onSubmitPress, together with the date-of-birth switch and its setter, so that the action can
 * bring that field back. For a member ID, a scanned card can fill in the same fields.
 */
import { useState } from 'react';
import { Keyboard, View } from 'react-native';

import { ungroup } from '@core/format';
import { Icon, type PopupParams } from '@core/models';
import { Button, Link, Text, Touchable, withPageAlert, type InputProps } from '@ui';
import { DATE_INPUT } from '@ui/form';

import { useAuthContextOnly } from '../../AuthContext';
import { AuthInput } from '../../components/AuthInput';
import { ErrorPopup } from '../../components/ErrorPopup';
import { FormScreen } from '../../components/FormScreen';
import { ValidateMemberIdOption } from '../../constants';
import { MemberIdInformationDrawer } from './drawers';
import { IdCardScan } from './IdCardScan';
import { IDENTIFIERS } from './identifiers';
import type { IdCardScanProps, ScannedCard } from './useIdCardScan';
import { useValidateMemberForm, type MemberFormSettings } from './useValidateMemberForm';
import type { MemberFormValues } from './validateMemberSchema';

/**
 * Includes the form's settings, so the whole model can be passed to useValidateMemberForm as it
 * is.
 */
export interface ValidateMemberInfoModel extends MemberFormSettings {
  /**
   * While true, submit does nothing, whether it comes from the button or the keyboard.
   */
  isLoading: boolean;
  labels: { heading: string; signInPrompt: string; subheader: string };
  /** Runs only with valid values. */
  onSubmitPress: (
    values: MemberFormValues,
    isDobValidationDisabled: boolean,
    setIsDobValidationDisabled: (disabled: boolean) => void,
  ) => void | Promise<unknown>;
  popupParams: PopupParams;
  /** With it, the form offers to read a member ID from a photo of the card. */
  uploadCardImage?: IdCardScanProps['uploadCardImage'];
}

/**
 * The controller prop is called as a hook, so it has to be the same function for as long as the
 * screen is mounted.
 */
export const ValidateMemberInfo = withPageAlert(function ValidateMemberInfo({
  controller: useController,
}: {
  controller: () => ValidateMemberInfoModel;
}) {
  const { content, getIcon, styles: sheets } = useAuthContextOnly();
  // Must run before the form hook, which takes its settings from the model.
  const model = useController();
  const {
    control,
    handleSubmit,
    isDobValidationDisabled,
    isHcidFreeRegistration,
    onSignInPress,
    setIsDobValidationDisabled,
    setValue,
  } = useValidateMemberForm(model);
  const [drawerVisible, setDrawerVisible] = useState(false);

  const { isLoading, labels, selectedValidateMemberOption: kind, skipsIdentifier, uploadCardImage } = model;
  const { continueButton, memberFields, signIn } = content.validateMemberInfo;
  const { placeholders } = content.register.validateMemberInfo;
  const styles = sheets.validateMemberInfo;
  // Decides on the tooltip, the card scan and the ungroup clean-up, which the other kinds go
  // without.
  const isMemberId = kind === ValidateMemberIdOption.MEMBER_ID;
  // An email address gets the email keyboard and no automatic capitals; the other kinds ask for
  // capitals throughout.
  const isEmail = kind === ValidateMemberIdOption.EMAIL_ADDRESS;
  // The field's label uses the title unchanged, and the placeholder a copy of it. The pattern
  // needs a capital followed by a small letter: "Member ID" becomes "member ID", while "ID number"
  // stays as it is.
  const idLabel = content.identifiers[kind].title;
  // Within the sentence "Member ID" begins small, and "ID" does not.
  const idName = idLabel.replace(/^\p{Lu}(?=\p{Ll})/u, (letter) => letter.toLowerCase());

  // Shared by the Continue button and the date field's keyboard, so the check for a running
  // request sits here and covers both. handleSubmit returns a function, hence the call at the end;
  // with invalid values it sets the errors and onSubmitPress does not run.
  function submit() {
    if (isLoading) return;
    Keyboard.dismiss();
    void handleSubmit((values) => model.onSubmitPress(values, isDobValidationDisabled, setIsDobValidationDisabled))();
  }

  // Missing or empty parts of the card are skipped, so an incomplete read does not wipe what was
  // typed. A card with just an hcid and a last name leaves the first name alone.
  function onCardRead({ firstName, hcid, lastName }: ScannedCard) {
    // The card's hcid goes into the form's id field. The const assertion keeps the names as
    // literals, which setValue needs to check them.
    const read = [
      ['id', hcid],
      ['firstName', firstName],
      ['lastName', lastName],
    ] as const;
    // Values set by code are not validated by default. Asking for it updates the errors at once,
    // and marking the fields dirty treats them like typed ones.
    for (const [name, value] of read) if (value) setValue(name, value, { shouldDirty: true, shouldValidate: true });
  }

  // A render function, because the input passes in the style that the icon should take.
  const idTooltip: InputProps['accessoryEnd'] = ({ style }) => (
    <Touchable
      aria-label={memberFields.id.toolTipAccessibilityLabel}
      hitSlop={5}
      onPress={() => setDrawerVisible(true)}
      style={styles.tooltip}
      testID="registration.validateMemberInfo.idTooltip"
    >
      {getIcon(Icon.INFO, { style })}
    </Touchable>
  );

  // Continue is not disabled while fields are missing or wrong: pressing it is what brings up
  // their errors.
  const footer = (
    <>
      <Button onPress={submit} testID="auth.validateMemberInfo.continue" title={continueButton} />
      <View style={styles.signInRow}>
        <Text body>{labels.signInPrompt}</Text>
        <Link label={signIn} onPress={onSignInPress} testID="auth.validateMemberInfo.signIn" />
      </View>
    </>
  );

  // skipsIdentifier removes the identifier field and the scan with it, whereas a registration free
  // of the ID keeps the field and just makes it optional. The scan also needs a member ID as the
  // chosen kind and an upload function. The date field is hidden by the same switch that takes its
  // check out of the schema; hidden but still checked, it would block the submit with an error
  // nobody could see.
  return (
    <FormScreen
      footer={footer}
      heading={labels.heading}
      isLoading={isLoading}
      subheader={labels.subheader}
      testID="auth.validateMemberInfo"
    >
      {isMemberId && !skipsIdentifier && uploadCardImage && (
        <IdCardScan onCardRead={onCardRead} uploadCardImage={uploadCardImage} />
      )}
      {!skipsIdentifier && (
        <AuthInput
          accessoryEnd={isMemberId ? idTooltip : undefined}
          autoCapitalize={isEmail ? 'none' : 'characters'}
          control={control}
          fieldTestID="registration.validateMemberInfo.label"
          inputMode={isEmail ? 'email' : 'text'}
          label={idLabel}
          maxLength={IDENTIFIERS[kind].maxLength}
          name="id"
          placeholder={`${placeholders.enter} ${idName}`}
          required={!isHcidFreeRegistration}
          testID="registration.validateMemberInfo.id"
          cleanUp={isMemberId ? ungroup : undefined}
        />
      )}
      <AuthInput
        control={control}
        fieldTestID="auth.validateMemberInfo.firstNameLabel"
        label={memberFields.firstName}
        name="firstName"
        placeholder={placeholders.firstName}
        testID="registration.validateMemberInfo.firstName"
        textContentType="givenName"
      />
      <AuthInput
        control={control}
        fieldTestID="auth.validateMemberInfo.lastNameLabel"
        label={memberFields.lastName}
        name="lastName"
        placeholder={placeholders.lastName}
        testID="registration.validateMemberInfo.lastName"
        textContentType="familyName"
      />
      {!isDobValidationDisabled && (
        <AuthInput
          {...DATE_INPUT}
          control={control}
          fieldTestID="auth.validateMemberInfo.dateOfBirthLabel"
          keyboardType="numbers-and-punctuation"
          label={memberFields.dateOfBirth}
          name="dateOfBirth"
          onSubmitEditing={submit}
          placeholder={placeholders.dateOfBirth}
          testID="registration.validateMemberInfo.dateOfBirth"
        />
      )}
      <MemberIdInformationDrawer drawerVisible={drawerVisible} onTooltipClose={() => setDrawerVisible(false)} />
      <ErrorPopup params={model.popupParams} />
    </FormScreen>
  );
});
