import { useWatch } from 'react-hook-form';

import { getFullName, titleCaseFormat } from '@core/format';
import { Field, Text, Tooltip, useFocusAfterRemoval } from '@ui';
import { FormRefusal } from '@ui/form';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { FormAmount } from '../../components/Form/FormText';
import { SubmissionStep } from '../../components/Submission/SubmissionStep';
import { useSubmissionNavigation } from '../../hooks/useSubmissionNavigation';
import { CodeField } from './CodeField';
import type { ClaimKind } from './medicalClaimValues';
import { ProviderSections } from './ProviderSections';
import { ServiceDateField } from './ServiceDateField';
import { ServiceLine } from './ServiceLine';
import { testId } from './testId';
import { type MedicalClaimForm, useOnlineClaimsSubmissionMedicalClaimForm } from './useMedicalClaimForm';

function dateLabelOf({ isDurableMedicalEquipment, isSpecialtyRx }: ClaimKind) {
  if (isDurableMedicalEquipment) return 'dateOfPurchase';
  return isSpecialtyRx ? 'rxDate' : 'dateService';
}

function Refusal({ form: { codeChecks, control } }: { form: MedicalClaimForm }) {
  const [diagnosisCode, procedure, serviceDate] = useWatch({
    control,
    name: ['diagnosisCode', 'procedure', 'serviceDate'],
  });
  return <FormRefusal control={control} isWrong={codeChecks.hasUnknown({ diagnosisCode, procedure, serviceDate })} />;
}

export function OnlineClaimsSubmissionMedicalClaimInfo() {
  const { content, state, styles } = useClaimsContextOnly();
  const { cancel } = useSubmissionNavigation();
  const form = useOnlineClaimsSubmissionMedicalClaimForm();
  const { description, futureDateError, labels, title, tooltip } = form.content;
  const { listRef } = useFocusAfterRemoval(form.lines.length);

  return (
    <SubmissionStep
      buttons={[{ loading: form.isLoading, onPress: form.onNextPress, title: content.claimForm.next }]}
      cancel={{ onPress: cancel }}
      description={description}
      step={2}
      title={title}
    >
      <Field accessoryEnd={<Tooltip {...tooltip.patientName} />} label={labels.patientName}>
        <Text style={styles.onlineClaimsSubmissionMedicalClaimInfo.patientName}>
          {titleCaseFormat(getFullName(state.claimDraft.memberInfo))}
        </Text>
      </Field>
      <ServiceDateField
        buttonTestID={testId('serviceDateButton')}
        form={form}
        futureDateError={futureDateError}
        label={labels[dateLabelOf(form.kind)]}
        name="serviceDate"
        onDateChange={form.onServiceDateChange}
        testID={testId('serviceDateInput')}
      />
      <CodeField form={form} />
      <FormAmount
        control={form.control}
        label={labels.totalAmount}
        labelAccessory={<Tooltip {...tooltip.totalAmount} />}
        name="totalAmount"
        placeholder={labels.totalAmount}
        testID={testId('totalAmountInput')}
      />
      <ProviderSections form={form} />
      {form.lines.map(({ id }, index) => (
        <ServiceLine key={id} form={form} index={index} titleRef={index === 0 ? listRef : undefined} />
      ))}
      <Refusal form={form} />
    </SubmissionStep>
  );
}
