import { View } from 'react-native';

import { formatDateInput } from '@core/format';
import { Button, Text } from '@ui';
import { FormInput, type FormInputProps, FormSelect, trim } from '@ui/form';

import { useFamilyAccountsContext } from '../../FamilyAccountsContext';
import { addFamilyMemberStyles } from './addFamilyMemberStyles';
import { FamilyMemberTooltip, MemberIdTooltip } from './tooltips';
import { type AddFamilyMemberProps, useAddFamilyMember } from './useAddFamilyMember';
import { type AddFamilyMemberValues, DATE_LENGTH, MEMBER_ID_LENGTH } from './validation';

export type { AddFamilyMemberProps };

const ID = 'familyAccounts.addFamilyMember';

interface TextFieldProps extends Omit<FormInputProps<AddFamilyMemberValues>, 'label'> {
  name: Exclude<keyof AddFamilyMemberValues, 'familyMember'>;
}

function TextField({ name, ...props }: TextFieldProps) {
  const { content } = useFamilyAccountsContext();
  const key = name === 'dateOfBirth' ? 'dob' : name;

  return (
    <FormInput
      {...props}
      accessibilityLabel={content.validationErrors[key]}
      autoCorrect={false}
      cleanUp={trim}
      fieldTestID={`${ID}.${key}Label`}
      label={content[name]}
      name={name}
      placeholder={content.placeholders[name]}
      required
      testID={`${ID}.${key}`}
    />
  );
}

export function AddFamilyMember(props: AddFamilyMemberProps) {
  const { content, control, isLoading, isValid, onAddPress, onFamilyMemberChange, theme, unlinkedFamilyMembers } =
    useAddFamilyMember(props);

  return (
    <View>
      <Text style={addFamilyMemberStyles(theme).message}>{content.message}</Text>
      <FormSelect
        accessibilityLabel={content.selectDependentMemberPickerTitle}
        control={control}
        fieldTestID={`${ID}.familyMemberLabel`}
        items={unlinkedFamilyMembers}
        label={content.selectDependentMemberPickerTitle}
        labelAccessory={<FamilyMemberTooltip onContactUs={props.onContactUs} />}
        name="familyMember"
        onValueChange={onFamilyMemberChange}
        placeholder={content.selectDependentMemberPlaceholder}
        required
        testID={`${ID}.selectDependentDropdown`}
      />
      <TextField
        autoCapitalize="characters"
        control={control}
        maxLength={MEMBER_ID_LENGTH}
        name="memberId"
        labelAccessory={<MemberIdTooltip />}
      />
      <TextField control={control} disabled name="firstName" textContentType="name" />
      <TextField control={control} disabled name="lastName" textContentType="name" />
      <TextField
        control={control}
        format={formatDateInput}
        keyboardType="numbers-and-punctuation"
        maxLength={DATE_LENGTH}
        name="dateOfBirth"
      />
      <Button
        disabled={!isValid}
        loading={isLoading}
        onPress={onAddPress}
        testID={`${ID}.addButton`}
        title={content.addButton}
      />
      <Button inverted onPress={props.onCancel} testID={`${ID}.cancelButton`} title={content.cancelButton} />
    </View>
  );
}
