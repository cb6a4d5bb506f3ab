import { zodResolver } from '@hookform/resolvers/zod';
import { useMemo, useState } from 'react';
import { useForm, useWatch } from 'react-hook-form';

import type { Claims } from '@core/models';

import { useClaimsContext } from '../../ClaimsContext';
import { useAttachments } from '../../components/Attachments/useAttachments';
import { getMemberInfo, getOnlyPatientId, getPatientItems } from '../../components/Supplemental/patients';
import { useSupplementalSubmit } from '../../components/Supplemental/useSupplementalSubmit';
import { COMPLETE, INCOMPLETE, SupplementalBenefitClaimFormType as Section } from '../../services/types';
import { getClaimSchema, getInitialValues, getSectionReport, getSections } from './claimForm';

export function useSupplementalClaim(kind: Claims.SubmissionType) {
  const { claimsService, content, state } = useClaimsContext();
  const { patients } = state.supplementalClaimPatientDetails;
  const schema = useMemo(() => getClaimSchema(content, kind), [content, kind]);
  const { control } = useForm({
    defaultValues: getInitialValues(content, getOnlyPatientId(patients)),
    mode: 'all',
    resolver: zodResolver(schema),
  });
  const values = useWatch({ control });
  const { memberId = '', selfAttested = false } = values;
  const attachments = useAttachments();
  const [chosenIndex, setChosenIndex] = useState<number | undefined>(0);
  const [furthestIndex, setFurthestIndex] = useState(0);
  const openIndex = memberId ? chosenIndex : undefined;

  const types = getSections(kind);
  const reportOf = (type: Section) =>
    type === Section.SUPPORTING_DOCUMENT
      ? attachments.canUpload
        ? attachments.files.map(({ name }) => name)
        : undefined
      : getSectionReport(schema, values, type);
  // Some sections are valid as they start, but none counts before the member has seen it.
  const statuses = types.map((type, index) =>
    index <= furthestIndex && reportOf(type) !== undefined ? COMPLETE : INCOMPLETE,
  );

  const title = content.claimFormDetailPage.titles[kind] ?? '';
  const { error, isSubmitting, submit } = useSupplementalSubmit('supplemental', title, () =>
    claimsService.submitSupplementalClaim({
      files: attachments.files,
      memberInfo: getMemberInfo(patients, memberId),
      sections: Object.fromEntries(types.map((type) => [type, reportOf(type)])),
      selfAttested,
      submissionType: kind,
    }),
  );

  function open(index: number) {
    setChosenIndex(index);
    setFurthestIndex(Math.max(furthestIndex, index));
  }

  const sections = types.map((type, index) => {
    const isComplete = statuses[index] === COMPLETE;
    const isOpen = index === openIndex;
    const isLast = index === types.length - 1;
    const isOutOfReach = !memberId || statuses.slice(0, index).includes(INCOMPLETE);
    return {
      disabled: isSubmitting || isOutOfReach || (isOpen && !isComplete),
      isComplete,
      isLast,
      isOpen,
      onContinuePress: () => (isLast ? void submit() : open(index + 1)),
      onPreviousPress: index > 0 ? () => open(index - 1) : undefined,
      onVisibilityToggle: () => (isOpen ? setChosenIndex(undefined) : open(index)),
      type,
    };
  });

  return { attachments, control, error, isSubmitting, patientItems: getPatientItems(patients), sections };
}

export type SectionState = ReturnType<typeof useSupplementalClaim>['sections'][number];
