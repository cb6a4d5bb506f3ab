import { formatCurrency, formatLabel, readAmount } from '@core/format';
import { Benefits } from '@core/models';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { BENEFITS_TAGS, type SummaryBenefit } from '../../contract';

const { CARRYOVER_AMOUNT, CARRYOVER_THRESHOLD, CARRYOVER_TOTAL } = Benefits.BenefitCode;
const { INFO_CARRYOVER_AMOUNT, INFO_MODAL_CLOSE_ICON } = BENEFITS_TAGS.ACTIONS;

/** The amount, which words for its period can follow. */
const FIRST_NUMBER = /[\d,]*\.?\d+/;

export const isCarryover = ({ benefitCode }: SummaryBenefit) =>
  benefitCode.code === String(Benefits.BenefitCode.CARRYOVER_MAXIMUM);

export function useCarryoverBenefitSummary(benefits: SummaryBenefit[]) {
  const {
    content: { benefitSummary },
    metrics,
  } = useBenefitsContextOnly();
  const content = benefitSummary.carryoverDetails;
  const amounts: [code: string, title: string, explanation: string][] = [
    [CARRYOVER_AMOUNT, content.carryoverAmountText, content.drawerCarryoverDescription],
    [CARRYOVER_THRESHOLD, content.thresholdAmountText, content.drawerThresholdDescription],
    [CARRYOVER_TOTAL, content.maximumAmountText, content.drawerMaximumDescription],
  ];

  const rows = benefits.flatMap((benefit) =>
    amounts.flatMap(([code, title, explanation]) =>
      benefit.networks
        .filter(({ benefitOption }) => benefitOption.code === code)
        .flatMap(({ costShare }) => costShare)
        .map(({ value }) => {
          const amount = value.replace(benefitSummary.perCalenderYear, '').trim();
          return {
            body: formatLabel(explanation, { thresholdAmount: amount, totalAmount: amount }),
            title,
            value: isCarryover(benefit) ? formatCurrency(readAmount(FIRST_NUMBER.exec(value)?.[0]) ?? 0) : value,
          };
        }),
    ),
  );

  return {
    content,
    onCarryoverAmountPress: (opened: boolean) =>
      metrics.trackAction(opened ? INFO_CARRYOVER_AMOUNT : INFO_MODAL_CLOSE_ICON),
    rows,
  };
}
