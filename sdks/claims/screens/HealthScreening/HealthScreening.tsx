/*
 * Renders the health screening claim form as one submission step. `useHealthScreening` owns the
 * form, the attachments and the submission; the fields here connect to it through the shared
 * `control`, while attachments travel separately as their own object. Pressing the button hands
 * over to `onSubmitPress`, which validates before it sends.
 */
import { EmptyState, Field } from '@ui';
import { FormRefusal, FormSelect } from '@ui/form';

import { AttachFile } from '../../components/Attachments/AttachFile';
import { FormText } from '../../components/Form/FormText';
import { SubmissionStep } from '../../components/Submission/SubmissionStep';
import { FormPicker } from '../../components/Supplemental/FormPicker';
import { TypeOfTest } from './TypeOfTest';
import { useHealthScreening } from './useHealthScreening';

/**
 * Also passed to `TypeOfTest` as `baseTestID` and from there to its drawer, so changing it changes
 * their test IDs too.
 */
const TEST_ID = 'claims.supplemetalHealthScreeningBenefitForm';

export function SupplementalHealthScreeningBenefitForm() {
  const { attachments, canSubmit, content, control, error, isSubmitting, onSubmitPress, patientItems } =
    useHealthScreening();
  // Without a patient the required member field could never be filled, so the form is replaced
  // altogether.
  if (patientItems.length === 0) return <EmptyState {...content.noPatients} />;

  // Each `name` must match a key of the validation schema, since it binds the field to that value
  // and its error. Files can't be added or removed through `AttachFile` while a submission is
  // running, as it is disabled then.
  return (
    <SubmissionStep
      buttons={[
        {
          disabled: !canSubmit,
          loading: isSubmitting,
          onPress: onSubmitPress,
          testID: `${TEST_ID}.submit`,
          title: content.submit,
        },
      ]}
      description={content.description}
      error={error}
      title={content.title}
    >
      <FormSelect
        control={control}
        items={patientItems}
        label={content.memberName.title}
        name="memberName"
        placeholder={content.memberName.placeHolder}
        testID={`${TEST_ID}.memberName`}
      />
      <FormText
        control={control}
        label={content.careProviderName.title}
        name="careProviderName"
        placeholder={content.careProviderName.placeholder}
        testID={`${TEST_ID}.careProviderName`}
      />
      <TypeOfTest baseTestID={TEST_ID} control={control} />
      <FormPicker
        buttonTestID={`${TEST_ID}.datePickerButton`}
        control={control}
        label={content.dateOfTest.title}
        name="dateOfTest"
        testID={`${TEST_ID}.dateOfTestInput`}
      />
      <Field label={content.attachments}>
        <AttachFile attachments={attachments} disabled={isSubmitting} />
      </Field>
      <FormRefusal control={control} />
    </SubmissionStep>
  );
}
