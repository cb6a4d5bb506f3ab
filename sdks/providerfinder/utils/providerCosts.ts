import { formatAmount, readAmount } from '@core/format';

import type { OfficeVisitCost, Provider } from '../services/types';
import { isProcedureProvider, isTccSurgeon } from './providerKinds';

type CostRecord = Pick<Provider, 'affiliationList' | 'costInfo' | 'eycCostInfo' | 'id'>;
type Amount = number | string | undefined;

/** What the back end could not work out comes as words, which are shown as they are. */
function firstOf(...amounts: Amount[]): string | undefined {
  const amount = amounts.find(Boolean);
  return amount === undefined ? undefined : formatAmount(amount);
}

/** Nobody charges nothing. */
const unlessZero = (amount: Amount) => (readAmount(amount) === 0 ? undefined : amount);

/** A 0 beside a bill is free for the member. Without the bill's amount it means that nothing is known. */
function withFreeCare(amount: Amount, bill: Amount): Amount {
  if (readAmount(amount) !== 0) return amount;
  return (readAmount(bill) ?? 0) > 0 ? formatAmount(0) : undefined;
}

export const getOfficeVisitCost = (id: string, officeVisitCost: OfficeVisitCost | undefined) =>
  officeVisitCost?.providerList?.find(({ providerId }) => providerId === id)?.costInfo;

/** What the member pays: of an office visit, else of the treatment or procedure that was searched for. */
export function getMemberCost(provider: CostRecord, officeVisitCost?: OfficeVisitCost): string | undefined {
  const visit = getOfficeVisitCost(provider.id, officeVisitCost);
  const treatment = isTccSurgeon(provider) ? provider.eycCostInfo : undefined;
  const procedure = isProcedureProvider(provider) ? provider.costInfo : undefined;
  return firstOf(
    withFreeCare(visit?.memberResponsibility, visit?.estimatedBill),
    withFreeCare(treatment?.totalYouPay, treatment?.totalEstimateCost),
    unlessZero(treatment?.totalAverageCost),
    withFreeCare(procedure?.memberResponsibility, procedure?.estimatedBill),
  );
}

/** What the provider charges for the same. */
export function getProviderBill(provider: CostRecord, officeVisitCost?: OfficeVisitCost): string | undefined {
  const treatment = isTccSurgeon(provider) ? provider.eycCostInfo : undefined;
  const bills = [
    getOfficeVisitCost(provider.id, officeVisitCost)?.estimatedBill,
    treatment?.totalEstimateCost,
    treatment?.totalAverageCostRange,
    isProcedureProvider(provider) ? provider.costInfo?.estimatedBill : undefined,
  ];
  return firstOf(...bills.map(unlessZero));
}
