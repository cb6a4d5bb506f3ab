import { formatCurrency } from '@core/format';

import type { OfficeVisitCost, Provider } from '../services/types';
import { isProcedureProvider, isTccSurgeon } from './providerKinds';

type CostRecord = Pick<Provider, 'affiliationList' | 'costInfo' | 'eycCostInfo' | 'id'>;
type Amount = number | string | undefined;

/** An amount that the back end could not work out comes as a text, which is shown as it is. */
const asText = (amount: Amount) => (typeof amount === 'number' ? formatCurrency(amount) : amount);
const firstOf = (...amounts: Amount[]) => asText(amounts.find(Boolean));

/** A 0 beside a bill is free for the member. Without a bill it means that nothing is known. */
const withFreeCare = (amount: Amount, bill: Amount) => (amount === 0 && bill ? asText(amount) : amount);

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
    treatment?.totalAverageCost,
    withFreeCare(procedure?.memberResponsibility, procedure?.estimatedBill),
  );
}

/** What the provider charges for the same. */
export function getProviderBill(provider: CostRecord, officeVisitCost?: OfficeVisitCost): string | undefined {
  const treatment = isTccSurgeon(provider) ? provider.eycCostInfo : undefined;
  return firstOf(
    getOfficeVisitCost(provider.id, officeVisitCost)?.estimatedBill,
    treatment?.totalEstimateCost,
    treatment?.totalAverageCostRange,
    isProcedureProvider(provider) ? provider.costInfo?.estimatedBill : undefined,
  );
}
