/*
 * Maps a claim from the wire to the app's Claim and deals with provider names and texts that must
 * not be shown. getTransformedClaim detects hidden names and flags the claim as sensitive, while
 * labelIfHidden and replacePatientViewOnlyInClaimDetails swap such texts for a label. Both ways
 * rest on isHidden, so they agree on what counts as hidden.
 */
import { findDay, readAmount } from '@core/format';
import { Claims } from '@core/models';

import { PATIENT_VIEW_ONLY, SENSITIVE_PROVIDER_NAME } from '../../constants';
import type { Claim, ClaimProvider, FinancialSummary } from '../types';
import type { AmountDto, ClaimDto } from '../wire/claims';
import type { ProviderDto } from '../wire/eob';

/**
 * The first marker has to be the whole text, the second may stand anywhere in it. A missing text
 * is not hidden.
 */
const isHidden = (text: string | undefined) => text === PATIENT_VIEW_ONLY || !!text?.includes(SENSITIVE_PROVIDER_NAME);

export function toFinancialSummary(amount: AmountDto | undefined): FinancialSummary | undefined {
  return (
    amount && {
      totalChargeAmount: readAmount(amount.totalChargeAmt),
      planDiscountAmount: readAmount(amount.planDiscountAmt),
      allowedAmount: readAmount(amount.allowedAmt),
      paidAmount: readAmount(amount.paidAmt),
      deductibleAmount: readAmount(amount.deductibleAmt),
      copayAmount: readAmount(amount.copayAmt),
      coinsuranceAmount: readAmount(amount.coinsuranceAmt),
      notCoveredAmount: readAmount(amount.notCoveredAmt),
      memberResponsibilityAmount: readAmount(amount.mbrResponsibilityAmt),
    }
  );
}

function toProvider(provider: ProviderDto | undefined): ClaimProvider | undefined {
  return provider && { organizationName: provider.organizationNm, professionalName: provider.professionalNm };
}

/** The lines name a claim's class differently, so the caller has read it already. */
export function getTransformedClaim(item: ClaimDto, classCode: Claims.ClaimTypeCode): Claim {
  const { billingProvider, clmStatusCd, patient, servicingProvider } = item;
  // Ids are held as text because other code finds claims by strict equality. String would turn a
  // missing id into 'undefined', so callers have to check it first.
  const claimId = String(item.clmId);
  // The names must still be the original ones here. Once a label has replaced them, isHidden may
  // no longer recognise them, and only sensitiveInd would be left to flag the claim.
  const names = [billingProvider, servicingProvider].flatMap((provider) => [
    provider?.organizationNm,
    provider?.professionalNm,
  ]);

  // inNetwork has three outcomes: 'Y' gives true, any other text false, and a missing or empty
  // indicator undefined, meaning not known.
  return {
    billingProvider: toProvider(billingProvider),
    claimId,
    class: { code: classCode, name: classCode },
    financialSummary: toFinancialSummary(item.amount),
    inNetwork: item.inNetworkInd ? item.inNetworkInd === 'Y' : undefined,
    isSensitive: item.sensitiveInd === 'Y' || names.some(isHidden),
    notificationDocuments: item.notifications?.map(({ docDt, docNm, docTitle, downloadToken }) => ({
      claimId,
      date: docDt,
      downloadToken,
      fileName: docNm,
      title: docTitle,
    })),
    patient: {
      dateOfBirth: findDay(patient?.dob),
      firstName: patient?.firstNm,
      lastName: patient?.lastNm,
      memberId: patient?.mbrUid,
    },
    pharmacyProvider: classCode === Claims.ClaimTypeCode.PHARMACY ? toProvider(item.pharmacyProvider) : undefined,
    processDate: item.clmProcessDt,
    receiveDate: item.clmReceiveDt,
    serviceProvider: toProvider(servicingProvider),
    startDate: item.clmStartDt ?? '',
    status: { code: clmStatusCd?.code ?? '', name: clmStatusCd?.name },
    type: item.clmTypeCd && { code: item.clmTypeCd.code },
  };
}

export const labelIfHidden = (text: string | undefined, label: string) => (isHidden(text) ? label : text);

/**
 * Returns a copy and leaves the item as it was. A provider's copy carries only its two names, so
 * other provider fields do not survive this step.
 */
export function replacePatientViewOnlyInClaimDetails(item: ClaimDto, label: string): ClaimDto {
  const replace = (provider: ProviderDto | undefined) =>
    provider && {
      organizationNm: labelIfHidden(provider.organizationNm, label),
      professionalNm: labelIfHidden(provider.professionalNm, label),
    };
  return {
    ...item,
    billingProvider: replace(item.billingProvider),
    pharmacyProvider: replace(item.pharmacyProvider),
    servicingProvider: replace(item.servicingProvider),
  };
}
