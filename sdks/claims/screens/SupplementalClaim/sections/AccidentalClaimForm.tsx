/*
 * Draws the section that opens an accident claim: what happened, when and where, followed by the
 * questions about it. The inputs write straight into the accident part of the claim form, so there
 * is no save step and the values outlive the section being closed. The field helper derives path,
 * label and test ID from a field name, and the accident schema decides when the section is
 * complete.
 */
import { US_STATES_EN } from '@core/models';
import { Text } from '@ui';
import { FormSelect } from '@ui/form';

import { useClaimsContext } from '../../../ClaimsContext';
import { FormRadio } from '../../../components/Form/FormChoices';
import { FormText } from '../../../components/Form/FormText';
import { FormLimitedText } from '../../../components/Supplemental/FormLimitedText';
import { FormPicker } from '../../../components/Supplemental/FormPicker';
import type { ClaimValues, SectionProps } from '../claimForm';

/**
 * These two limits are enforced by the inputs; the accident schema checks just that the texts are
 * not blank.
 */
const MAX_LENGTH_NATURE_OF_INJURY_INPUT = 100;
const MAX_LENGTH_DESCRIPTION_INPUT = 500;

const testId = (suffix: string) => `claims.onlineSupplementalBenefitAccidentalClaimForm.${suffix}`;

export function OnlineSupplementalBenefitAccidentalClaimForm({ control }: SectionProps) {
  const { content, styles } = useClaimsContext('onlineSupplementalClaim');
  const { accidentTypeOptions, instanceTypeOptions, labels, locationTitle, placeholder, yesOrNo } =
    content.accidentalClaimForm;
  // One name selects both the label and the value, so labels needs a text under each field name
  // used here. For 'city' the path is 'accident.city', and "as const" keeps that literal type so
  // the compiler can match it to ClaimValues. Without a suffix, as with the radio groups, testID
  // is undefined.
  const field = (name: keyof ClaimValues['accident'], suffix?: string) => ({
    control,
    label: labels[name],
    name: `accident.${name}` as const,
    testID: suffix && testId(suffix),
  });

  // The zip input stops at five characters, but a shorter code can still be typed and is left for
  // the schema to refuse. The two yes-or-no questions start with no choice, because their initial
  // value is null.
  return (
    <>
      <FormSelect {...field('instanceType', 'instanceTypeSelect')} items={instanceTypeOptions} />
      <FormLimitedText
        {...field('natureOfInjury', 'natureOfInjuryInput')}
        captionTestID={testId('natureOfInjuryCharacterLimitText')}
        maxLength={MAX_LENGTH_NATURE_OF_INJURY_INPUT}
        placeholder={placeholder.natureOfInjury}
      />
      <FormPicker {...field('dateOfAccident', 'dateOfAccidentInput')} buttonTestID={testId('datePickerButton')} />
      <FormPicker
        {...field('timeOfAccident', 'timeOfAccidentInput')}
        buttonTestID={testId('timePickerButton')}
        type="time"
      />
      <Text h4 role="heading" style={styles.locationText}>
        {locationTitle}
      </Text>
      <FormText {...field('addressLineOne', 'addressLine1Input')} />
      <FormText {...field('addressLineTwo', 'addressLine2Input')} />
      <FormText {...field('city', 'cityInput')} />
      <FormSelect {...field('state', 'stateSelect')} items={US_STATES_EN} placeholder={placeholder.state} />
      <FormText {...field('zip', 'zipCodeInput')} keyboardType="numeric" maxLength={5} placeholder={placeholder.zip} />
      <FormRadio {...field('accidentType')} items={accidentTypeOptions} />
      <FormRadio {...field('investigate')} items={yesOrNo} />
      <FormRadio {...field('workRelated')} items={yesOrNo} />
      <FormLimitedText
        {...field('description', 'descriptionInput')}
        captionTestID={testId('descriptionCharacterLimitText')}
        maxLength={MAX_LENGTH_DESCRIPTION_INPUT}
        multiline
        placeholder={placeholder.description}
      />
    </>
  );
}
