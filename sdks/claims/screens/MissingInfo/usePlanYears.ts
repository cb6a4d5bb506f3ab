import { useStepValue } from '@core/forms';

import { useClaimsContext } from '../../ClaimsContext';
import { type ClaimDraftDetail, Screen } from '../../contract';
import { updateClaimDraftWithDeletedLines, useDeletedClaimLine } from '../../hooks/useDeletedClaimLine';
import { steps } from '../../utils/formSteps';

export enum DateOfServicePlanYears {
  FIRST_PLAN_YEAR = 'FIRST_PLAN_YEAR',
  SECOND_PLAN_YEAR = 'SECOND_PLAN_YEAR',
}

/** Narrows a bill that spans two plan years to the services of one. A plan year is taken to be a calendar year. */
export function usePlanYears() {
  const { navigation, setState, state } = useClaimsContext();
  const { addDeletedClaimLine } = useDeletedClaimLine();
  const [planYear, setPlanYear] = useStepValue(steps.planYear, state.form, undefined);
  const { claimDraft, deletedClaimLines, form } = state;

  // With the removed lines, so that the member can come back and choose the other year.
  const lines = updateClaimDraftWithDeletedLines(claimDraft.claimDraftDetails, deletedClaimLines).map(
    ({ deletedClaimLine: _removed, ...line }): ClaimDraftDetail => line,
  );
  const years = [...new Set(lines.flatMap(({ fromDate }) => fromDate?.year ?? []))].sort((a, b) => a - b);
  const choices =
    years.length === 2
      ? Object.values(DateOfServicePlanYears).map((value, index) => ({ value, year: years[index] }))
      : [];

  function narrowDraft(chosen: DateOfServicePlanYears) {
    const year = choices.find(({ value }) => value === chosen)?.year;
    const dateOfService = lines.find(({ fromDate }) => fromDate?.year === year)?.fromDate;
    setState({ claimDraft: { ...claimDraft, claimDraftDetails: lines, dateOfService }, deletedClaimLines: [] });
    for (let index = lines.length - 1; index >= 0; index--) {
      // A service whose date could not be read stays, for the member to date.
      const yearOfLine = lines[index]?.fromDate?.year;
      if (yearOfLine && yearOfLine !== year) addDeletedClaimLine(index);
    }
    steps.planYearOfDraft.hold(form, chosen);
    steps.medicalClaim.empty(form);
  }

  function onNextPress() {
    // The same year again would undo the member's corrections.
    if (planYear && planYear !== steps.planYearOfDraft.read(form)) narrowDraft(planYear);
    navigation.navigate(Screen.ONLINE_CLAIM_SUBMISSION_MEDICAL_CLAIM_INFORMATION);
  }

  return { choices, onNextPress, planYear, setPlanYear };
}
