/*
 * Builds the body that submits a corrected claim draft, comparing the final draft with the
 * original one value by value. transformRequest first refuses a draft without id or status, then
 * has each section put together by its own helper, which pairs every tracked value with its
 * earlier one. Only when the body is complete does getClaimChangedByUser read the marks in it and
 * decide whether the claim as a whole counts as changed. The helpers return new objects and leave
 * both drafts untouched.
 */
import { DateTime } from 'luxon';

import type { Address } from '@core/models';
import { AbstractAdapter } from '@core/service';
import { keysOf } from '@core/utils';

import type { ClaimDraft, SubmitClaimDraftRequest } from '../types';
import type { ProviderField, SubmitClaimDraftBody, TrackedFlags, TrackedProvider } from '../wire/draft';
import { toWireDay } from './dates';
import { toMemberInfo } from './memberInfo';
import { transformClaimLineRequest } from './trackedLines';
import { getValueIndicator, getValueNumber, getValueString } from './trackedValues';

/**
 * The body before the overall mark is known. Leaving that field out lets getClaimChangedByUser
 * work from a finished body, and the type makes sure the mark is added afterwards.
 */
type Body = Omit<SubmitClaimDraftBody, 'claimChangedByUser'>;

/** The values whose change makes the whole claim count as changed. */
const COUNTED_PROVIDER_FIELDS: ProviderField[] = [
  'npi',
  'providerName',
  'streetAddress',
  'taxID',
  'orderingProviderName',
  'orderingProviderNPI',
  'renderProviderName',
];
/**
 * A line's toDate is not in this list, so changing only the last day leaves the claim unmarked.
 * The literal types from "as const" let each name index a tracked line.
 */
const COUNTED_LINE_FIELDS = [
  'billAmount',
  'diagnosisPartner',
  'fromDate',
  'lineNumber',
  'placeOfServiceCode',
  'procedureCode',
  'unitOfOccurance',
  'modifierCode',
  'modifierCodeOne',
  'modifierCodeTwo',
  'modifierCodeThree',
  'nationalDrugCode',
] as const;

/**
 * A covid claim adds up purchase and tax and ignores the lines. Otherwise the lines that are not
 * removed are summed, and the extracted total is used only when there were no lines at all. The
 * length is tested before the filter, so a draft with every line removed totals 0 instead of
 * falling back to the extracted amount. Amounts may be numbers or text: '23.98' and 2.09 give
 * 26.07.
 */
function calculateTotalBillAmount(draft: ClaimDraft): number {
  const { claimDraftDetails: lines = [], extractDataFlags, totalAmount } = draft;
  const billed =
    lines.length > 0 ? lines.filter((line) => !line.deletedClaimLine).map((line) => line.billAmount) : [totalAmount];
  const amounts = extractDataFlags?.covidClaim ? [draft.covidPurchaseAmount, draft.covidSalesTaxAmount] : billed;
  // Rounded to cents, or 0.1 and 0.2 would count as a change from 0.3.
  return Math.round(amounts.reduce<number>((sum, amount) => sum + Number(amount ?? 0), 0) * 100) / 100;
}

/**
 * Joins both address lines into one text, as '12 Main St, Suite 4'. Final and original must both
 * go through here, or the joined form alone would look like a change.
 */
function transformAddress(address: Address | undefined): string | undefined {
  return address?.streetAddress2
    ? `${address.streetAddress1 ?? ''}, ${address.streetAddress2}`
    : address?.streetAddress1;
}

function transformProviderDataRequest(final: ClaimDraft, original: ClaimDraft): TrackedProvider {
  // Applies the same reader to both drafts, so a value cannot be compared with a different field
  // by mistake.
  const tracked = (read: (draft: ClaimDraft) => string | undefined) => getValueString(read(final), read(original));
  const city = tracked(({ providerData }) => providerData?.address?.city);
  const stateCode = tracked(({ providerData }) => providerData?.address?.state);
  const streetAddress = tracked(({ providerData }) => transformAddress(providerData?.address));
  const zipCode = tracked(({ providerData }) => providerData?.address?.zipCode);
  // The final draft's flags decide this. The ordering address then reuses the values already
  // tracked for the provider, with the same marks.
  const wasOrdered = final.extractDataFlags?.isIndependentLabWork || final.extractDataFlags?.isSpecialtyRx;

  return {
    city,
    npi: tracked(({ providerData }) => providerData?.nationalProviderId),
    orderingProviderName: tracked(({ providerData }) => providerData?.prescriberName),
    orderingProviderNPI: tracked(({ providerData }) => providerData?.prescriberNpi),
    ...(wasOrdered && {
      orderingProviderCity: city,
      orderingProviderStateAddress: streetAddress,
      orderingProviderStateCode: stateCode,
      orderingProviderZipCode: zipCode,
    }),
    providerName: tracked(({ providerData }) => providerData?.name),
    renderProviderName: tracked(({ renderProviderData }) => renderProviderData?.name),
    renderProviderNPI: tracked(({ renderProviderData }) => renderProviderData?.nationalProviderId),
    renderProviderStateCode: tracked(({ renderProviderData }) => renderProviderData?.address?.state),
    renderProviderZipCode: tracked(({ renderProviderData }) => renderProviderData?.address?.zipCode),
    stateCode,
    streetAddress,
    taxID: tracked(({ providerData }) => providerData?.taxId),
    zipCode,
  };
}

/**
 * Codes are compared by position, so moving a code to another place marks it too. The result
 * follows the final list: a code without a counterpart in the original is compared with undefined.
 */
function transformDiagnosisAreaRequest(final: ClaimDraft, original: ClaimDraft): Body['diagnosisArea'] {
  const originalCodes = original.diagnosisArea?.diagnosisCodes ?? [];
  return {
    diagnosisCodes: (final.diagnosisArea?.diagnosisCodes ?? []).map(({ diagnosisCode, isExpired }, index) => ({
      diagnosisCode: { ...getValueString(diagnosisCode, originalCodes[index]?.diagnosisCode), isExpired },
    })),
  };
}

/**
 * Walks the flags that the final draft names. An absent flag reads as false on either side, so
 * going from undefined to false is no change.
 */
function transformExtractDataFlagsRequest(final: ClaimDraft, original: ClaimDraft): TrackedFlags {
  const flags = final.extractDataFlags ?? {};
  const tracked: TrackedFlags = {};
  for (const name of keysOf(flags))
    tracked[name] = getValueIndicator(!!flags[name], !!original.extractDataFlags?.[name]);
  // The test kit's details are sent as plain values without marks. The purchase day stays
  // undefined when the draft has no date of service.
  if (flags.covidClaim) {
    tracked.testKit = {
      brands: final.covidVaccineBrands,
      numberOfTests: final.covidNumberOfTests,
      purchaseDate: final.dateOfService && toWireDay(final.dateOfService),
    };
  }
  return tracked;
}

/**
 * Only the first diagnosis counts towards the whole claim. With an empty list or an absent field
 * the entry is undefined, which the optional access below treats as unchanged.
 */
function getClaimChangedByUser({ claimHeader, claimLine, diagnosisArea, providerData }: Body): boolean {
  return [
    claimHeader.totalAmount,
    diagnosisArea.diagnosisCodes[0]?.diagnosisCode,
    ...COUNTED_PROVIDER_FIELDS.map((name) => providerData[name]),
    ...claimLine.flatMap((line) => COUNTED_LINE_FIELDS.map((name) => line[name])),
  ].some((tracked) => tracked?.valueChanged);
}

/** Sends the corrected draft with a mark, value by value, of what the member changed. */
export class CommercialSubmitClaimDraftAdapter extends AbstractAdapter {
  /**
   * Without an original draft the comparison runs against an empty one, so each helper has to cope
   * with missing sections.
   */
  transformRequest({
    finalClaimDraft: final,
    onlineClaimFormValues: values,
    originalClaimDraft: original = {},
  }: SubmitClaimDraftRequest): SubmitClaimDraftBody {
    if (!final.submissionId) throw new Error('submissionId missing in claim draft');
    if (!final.status) throw new Error('claim status missing in claim draft');
    // Taken once, so that createdDate and updatedDate name the same day when the draft has
    // neither.
    const today = toWireDay(DateTime.now());

    const body: Body = {
      activeIndicator: true,
      claimAttestedByUser: true,
      claimHeader: {
        injuryIndicator: values.injuryIndicator,
        otherInsuranceIndicator: values.otherInsuranceIndicator,
        totalAmount: getValueNumber(calculateTotalBillAmount(final), original.totalAmount),
        workersCompensationIndicator: { value: values.injuryIndicator, valueChanged: false },
      },
      claimLine: transformClaimLineRequest(
        final.claimDraftDetails,
        original.claimDraftDetails,
        final.dateOfService,
        !!final.extractDataFlags?.durableMedicalEquipmentIndicator,
      ),
      covidReceiptNumber: final.covidReceiptNumber,
      createdDate: final.createdDate ?? today,
      diagnosisArea: transformDiagnosisAreaRequest(final, original),
      extractDataFlags: transformExtractDataFlagsRequest(final, original),
      forceRouteToVendor: final.forceRouteToVendor,
      hardEdit: final.hardEdit,
      hardEditCause: final.hardEditCause,
      memberInfo: {
        ...toMemberInfo(final.memberInfo, values),
        dmeType: final.memberInfo?.durableMedicalEquipmentType,
        retailAddress: final.retailAddress,
        shippingAddress: final.shippingAddress,
      },
      providerData: transformProviderDataRequest(final, original),
      purchasedCovidStoreName: final.covidVaccineStoreName,
      status: final.status,
      submissionId: final.submissionId,
      updatedDate: final.updatedDate ?? today,
    };
    // A mark that the final draft already carries is kept, even if the values now equal the
    // original again. Otherwise the marks in the body decide.
    return { ...body, claimChangedByUser: final.claimChangedByUser === true || getClaimChangedByUser(body) };
  }
}
