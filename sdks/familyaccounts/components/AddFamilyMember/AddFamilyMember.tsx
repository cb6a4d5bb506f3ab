import { View } from 'react-native';

import { ungroup } from '@core/format';
import { Button, Text } from '@ui';
import { DATE_INPUT, FormInput, type FormInputProps, FormSelect } from '@ui/form';

import { useFamilyAccountsContext } from '../../FamilyAccountsContext';
import { addFamilyMemberStyles } from './addFamilyMemberStyles';
import { FamilyMemberTooltip, MemberIdTooltip } from './tooltips';
import { type AddFamilyMemberProps, useAddFamilyMember } from './useAddFamilyMember';
import { type AddFamilyMemberValues, MEMBER_ID_LENGTH } from './validation';

export type { AddFamilyMemberProps };

interface TextFieldProps extends Omit<FormInputProps<AddFamilyMemberValues>, 'label'> {
  name: Exclude<keyof AddFamilyMemberValues, 'familyMember'>;
}

function TextField({ name, ...props }: TextFieldProps) {
  const { content } = useFamilyAccountsContext();

  return (
    <FormInput
      {...props}
      accessibilityLabel={content.validationErrors[name === 'dateOfBirth' ? 'dob' : name]}
      autoCorrect={false}
      label={content[name]}
      name={name}
      placeholder={content.placeholders[name]}
      required
    />
  );
}

export function AddFamilyMember(props: AddFamilyMemberProps) {
  const {
    content,
    control,
    isLoading,
    isValid,
    onAddPress,
    onCancelPress,
    onFamilyMemberChange,
    theme,
    unlinkedFamilyMembers,
  } = useAddFamilyMember(props);

  return (
    <View>
      <Text style={addFamilyMemberStyles(theme).message}>{content.message}</Text>
      <FormSelect
        accessibilityLabel={content.selectDependentMemberPickerTitle}
        control={control}
        fieldTestID="familyAccounts.addFamilyMember.familyMemberLabel"
        items={unlinkedFamilyMembers}
        label={content.selectDependentMemberPickerTitle}
        labelAccessory={<FamilyMemberTooltip onContactUs={props.onContactUs} />}
        name="familyMember"
        onValueChange={onFamilyMemberChange}
        placeholder={content.selectDependentMemberPlaceholder}
        required
        testID="familyAccounts.addFamilyMember.selectDependentDropdown"
      />
      <TextField
        autoCapitalize="characters"
        cleanUp={ungroup}
        control={control}
        maxLength={MEMBER_ID_LENGTH}
        fieldTestID="familyAccounts.addFamilyMember.memberIdLabel"
        name="memberId"
        testID="familyAccounts.addFamilyMember.memberId"
        labelAccessory={<MemberIdTooltip />}
      />
      <TextField
        control={control}
        disabled
        fieldTestID="familyAccounts.addFamilyMember.firstNameLabel"
        name="firstName"
        testID="familyAccounts.addFamilyMember.firstName"
        textContentType="givenName"
      />
      <TextField
        control={control}
        disabled
        fieldTestID="familyAccounts.addFamilyMember.lastNameLabel"
        name="lastName"
        testID="familyAccounts.addFamilyMember.lastName"
        textContentType="familyName"
      />
      <TextField
        {...DATE_INPUT}
        control={control}
        keyboardType="numbers-and-punctuation"
        fieldTestID="familyAccounts.addFamilyMember.dobLabel"
        name="dateOfBirth"
        testID="familyAccounts.addFamilyMember.dob"
      />
      <Button
        disabled={!isValid}
        loading={isLoading}
        onPress={onAddPress}
        testID="familyAccounts.addFamilyMember.addButton"
        title={content.addButton}
      />
      <Button
        inverted
        onPress={onCancelPress}
        testID="familyAccounts.addFamilyMember.cancelButton"
        title={content.cancelButton}
      />
    </View>
  );
}
