/*
 * Runs the supplemental claim as a series of sections that are filled in from first to last. Form
 * values and attached files are turned into a report for each section; a report that is undefined
 * means the section is not complete. From these reports come the statuses, which decide what can
 * be opened, and at the end the same reports are submitted. Nothing opens until a member is
 * chosen.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { useEffect, useMemo, useState } from 'react';
import { useWatch } from 'react-hook-form';

import { argumentsKey } from '@core/cache';
import { useStepForm } from '@core/forms';
import type { Claims } from '@core/models';

import { useClaimsContext } from '../../ClaimsContext';
import { useAttachments } from '../../components/Attachments/useAttachments';
import { getMemberInfo, getOnlyPatientId, getPatientItems } from '../../components/Supplemental/patients';
import { useSupplementalSubmit } from '../../components/Supplemental/useSupplementalSubmit';
import { COMPLETE, INCOMPLETE, SupplementalBenefitClaimFormType as Section } from '../../services/types';
import { steps } from '../../utils/formSteps';
import { getClaimSchema, getInitialValues, getSectionReport, getSections } from './claimForm';

export function useSupplementalClaim(kind: Claims.SubmissionType) {
  const { claimsService, content, state } = useClaimsContext();
  const { patients } = state.supplementalClaimPatientDetails;
  const schema = useMemo(() => getClaimSchema(content, kind), [content, kind]);
  const { control, setValue } = useStepForm(steps.supplementalClaim, state.form, {
    defaultValues: getInitialValues(content, getOnlyPatientId(patients)),
    mode: 'all',
    resolver: zodResolver(schema),
  });
  const values = useWatch({ control });
  // `selfAttested` is kept out of `answers` because the key below is made from them. Were it
  // included, ticking the box would change the key, and the effect would clear the tick at once.
  const { selfAttested = false, ...answers } = values;
  const attachments = useAttachments();
  const patientItems = getPatientItems(patients);
  // Who was chosen for another benefit need not have this one.
  const memberId = patientItems.find(({ value }) => value === answers.memberId)?.value ?? '';
  // The first section is chosen from the start, so it opens as soon as there is a member.
  // Undefined means that the member has closed the open section.
  const [chosenIndex, setChosenIndex] = useState<number | undefined>(0);
  const [furthestIndex, setFurthestIndex] = useState(0);
  const openIndex = memberId ? chosenIndex : undefined;

  // What was certified are the answers as they stood then.
  const certifiable = argumentsKey([answers, attachments.files]);
  // This also runs on mount, so the box starts unticked.
  useEffect(() => setValue('selfAttested', false), [certifiable, setValue]);

  const types = getSections(kind);
  // Files are reported by name and do not pass through the schema. An empty list is still a
  // report; only undefined makes the section incomplete.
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
    // The maximum keeps progress on the way back: going from section 2 to 0 leaves it at 2, so the
    // later sections still count as seen.
    setFurthestIndex(Math.max(furthestIndex, index));
  }

  const sections = types.map((type, index) => {
    const isComplete = statuses[index] === COMPLETE;
    const isOpen = index === openIndex;
    const isLast = index === types.length - 1;
    // Each earlier section must be complete. With complete, incomplete, incomplete, section 1 is
    // within reach but section 2 is not. If an earlier answer becomes invalid, the sections after
    // it are out of reach again.
    const isOutOfReach = !memberId || statuses.slice(0, index).includes(INCOMPLETE);
    return {
      disabled: isSubmitting || isOutOfReach || (isOpen && !isComplete),
      isComplete,
      isLast,
      isOpen,
      // Continuing from the last section submits the claim; elsewhere it opens the next one and so
      // marks it as seen.
      onContinuePress: () => (isLast ? void submit() : open(index + 1)),
      onPreviousPress: index > 0 ? () => open(index - 1) : undefined,
      onVisibilityToggle: () => (isOpen ? setChosenIndex(undefined) : open(index)),
      type,
    };
  });

  return { attachments, control, error, isSubmitting, patientItems, sections };
}

export type SectionState = ReturnType<typeof useSupplementalClaim>['sections'][number];
