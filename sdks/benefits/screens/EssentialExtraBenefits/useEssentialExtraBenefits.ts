/*
 * Loads a coverage's extra benefits and holds the state of choosing one: the opened benefit and
 * the step reached. A choice runs from closed through reading, confirming and saving back to
 * closed, or to failed when the action fails, from where it can be confirmed again.
 */
import { useState } from 'react';

import { formatDate } from '@core/format';
import { useAction, useApi } from '@core/hooks';
import { DateFormat } from '@core/models';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import type { EssentialExtraBenefit } from '../../contract';
import type { SelectedCoverage } from '../../hooks/useSelectedCoverage';

export type ChoiceStep = 'closed' | 'confirming' | 'failed' | 'reading' | 'saving';

export function useEssentialExtraBenefits({ benefitCoverage, planSummary }: SelectedCoverage) {
  const { benefitsService } = useBenefitsContextOnly();
  const { contractId, contractUid, group } = planSummary;
  const startDate = formatDate(benefitCoverage.effectiveDate, DateFormat.YYYY_MM_DD);
  // Shared by the load and the save, so both name the same contract, group and start date.
  const contract = { contractId, groupId: group.id, startDate };
  const { data, error, updater } = useApi(benefitsService.getEssentialExtraBenefits, [
    { ...contract, contractUid, coverageEffectiveDate: startDate, coverageKey: benefitCoverage.coverageKey },
  ]);
  // Not cleared on close, so the drawer keeps its content while it hides.
  const [opened, setOpened] = useState<EssentialExtraBenefit>();
  const [step, setStep] = useState<ChoiceStep>('closed');

  const { run: save } = useAction(
    async ({ benefitType, requiresChronicCondition }: EssentialExtraBenefit) => {
      // Set before the request, so that close has no effect from here until the step changes.
      setStep('saving');
      await benefitsService.insertEssentialExtras({
        ...contract,
        benefitType,
        enableChronicCondition: requiresChronicCondition,
      });
      // The reload is awaited before the step changes, so the drawer shows its saving state until
      // the list has been asked for again.
      await updater();
      setStep('closed');
    },
    () => setStep('failed'),
  );

  function open(benefit: EssentialExtraBenefit) {
    setOpened(benefit);
    setStep('reading');
  }

  // The answer belongs to this benefit, and no second choice may be sent before it.
  function close() {
    if (step !== 'saving') setStep('closed');
  }

  return { close, error, extras: data, open, opened, reload: updater, save, setStep, step };
}
