import type { ComponentProps, ReactElement } from 'react';
import { type Control, Controller, useController } from 'react-hook-form';
import { View } from 'react-native';

import { formatDateInput } from '@core/format';
import { Button, Field, Select, Text, TextInput } from '@ui';

import { useFamilyAccountsContext } from '../../FamilyAccountsContext';
import { addFamilyMemberStyles } from './addFamilyMemberStyles';
import { FamilyMemberTooltip, MemberIdTooltip } from './tooltips';
import { type AddFamilyMemberProps, useAddFamilyMember } from './useAddFamilyMember';
import { type AddFamilyMemberValues, DATE_LENGTH, MEMBER_ID_LENGTH } from './validation';

export type { AddFamilyMemberProps };

const ID = 'familyAccounts.addFamilyMember';

interface TextFieldProps extends ComponentProps<typeof TextInput> {
  control: Control<AddFamilyMemberValues>;
  name: Exclude<keyof AddFamilyMemberValues, 'familyMember'>;
  tooltip?: ReactElement;
}

function TextField({ control, name, tooltip, ...inputProps }: TextFieldProps) {
  const { content } = useFamilyAccountsContext();
  const { field, fieldState } = useController({ control, name });
  const key = name === 'dateOfBirth' ? 'dob' : name;

  function onBlur() {
    field.onChange(field.value.trim());
    field.onBlur();
  }

  return (
    <Field
      accessoryEnd={tooltip}
      errorMessage={fieldState.isTouched ? fieldState.error?.message : undefined}
      label={content[name]}
      required
      testID={`${ID}.${key}Label`}
    >
      <TextInput
        {...inputProps}
        accessibilityLabel={content.validationErrors[key]}
        autoCorrect={false}
        onBlur={onBlur}
        onChangeText={(text) => field.onChange(name === 'dateOfBirth' ? formatDateInput(text, field.value) : text)}
        placeholder={content.placeholders[name]}
        testID={`${ID}.${key}`}
        value={field.value}
      />
    </Field>
  );
}

export function AddFamilyMember(props: AddFamilyMemberProps) {
  const { content, control, isLoading, isValid, onAddPress, onFamilyMemberChange, theme, unlinkedFamilyMembers } =
    useAddFamilyMember(props);

  return (
    <View>
      <Text style={addFamilyMemberStyles(theme).message}>{content.message}</Text>
      <Controller
        control={control}
        name="familyMember"
        render={({ field, fieldState }) => (
          <Field
            accessoryEnd={<FamilyMemberTooltip onContactUs={props.onContactUs} />}
            errorMessage={fieldState.isTouched ? fieldState.error?.message : undefined}
            label={content.selectDependentMemberPickerTitle}
            required
            testID={`${ID}.familyMemberLabel`}
          >
            <Select
              accessibilityLabel={content.selectDependentMemberPickerTitle}
              items={unlinkedFamilyMembers}
              onClose={field.onBlur}
              onValueChange={onFamilyMemberChange}
              pickerTitle={content.selectDependentMemberPickerTitle}
              placeholder={content.selectDependentMemberPlaceholder}
              testID={`${ID}.selectDependentDropdown`}
              value={field.value}
            />
          </Field>
        )}
      />
      <TextField
        autoCapitalize="characters"
        control={control}
        maxLength={MEMBER_ID_LENGTH}
        name="memberId"
        tooltip={<MemberIdTooltip />}
      />
      <TextField control={control} disabled name="firstName" textContentType="name" />
      <TextField control={control} disabled name="lastName" textContentType="name" />
      <TextField control={control} keyboardType="numbers-and-punctuation" maxLength={DATE_LENGTH} name="dateOfBirth" />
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
