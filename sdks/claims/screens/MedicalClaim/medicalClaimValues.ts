import type { DateTime } from 'luxon';

import { formatDate, parseFormDate } from '@core/format';
import { type Address, Claims } from '@core/models';

import type { ClaimDraft, ClaimDraftDetail } from '../../services/types';

const Location = Claims.DurableMedicalEquipmentLocation;

/** Decides which parts the form has. */
export interface ClaimKind {
  /** Set for equipment that was bought in a store or shipped. */
  addressKey?: 'retailAddress' | 'shippingAddress';
  isDurableMedicalEquipment: boolean;
  isLab: boolean;
  isSpecialtyRx: boolean;
}

export function getClaimKind(
  { extractDataFlags: flags }: ClaimDraft,
  location?: Claims.DurableMedicalEquipmentLocation,
): ClaimKind {
  const isDurableMedicalEquipment = flags?.durableMedicalEquipmentIndicator === true;
  const addressKeys = { [Location.RETAIL]: 'retailAddress', [Location.SHIPPING]: 'shippingAddress' } as const;
  return {
    addressKey: isDurableMedicalEquipment && location ? addressKeys[location] : undefined,
    isDurableMedicalEquipment,
    isLab: flags?.isIndependentLabWork === true,
    isSpecialtyRx: flags?.isSpecialtyRx === true,
  };
}

export const hasPrescriber = (kind: ClaimKind) => kind.isDurableMedicalEquipment || kind.isLab || kind.isSpecialtyRx;

export function sumOf(lines: { billAmount?: number | string }[]): string {
  return lines.reduce((sum, { billAmount }) => sum + (Number(billAmount) || 0), 0).toFixed(2);
}

export const splitCodes = (text: string) => text.split(',').flatMap((code) => code.trim() || []);

const toAddressValues = ({
  city = '',
  state = '',
  streetAddress1 = '',
  streetAddress2 = '',
  zipCode = '',
}: Address = {}) => ({
  city,
  state,
  streetAddress1,
  streetAddress2,
  zipCode,
});

const toLineValues = (line: ClaimDraftDetail, claimDate: DateTime | undefined) => ({
  billAmount: line.billAmount ? Number(line.billAmount).toFixed(2) : '',
  fromDate: formatDate(line.fromDate ?? claimDate),
  modifierCode: line.modifierCode ?? '',
  nationalDrugCode: line.nationalDrugCode ?? '',
  placeOfServiceCode: line.placeOfServiceCode ?? '',
  procedureCode: line.procedureCode ?? '',
  purchaseOrRental: line.purchaseOrRental ?? '',
  unitOfOccurance: line.unitOfOccurance ?? '',
});

/** The form's lines keep the positions of the draft's. A bill read without any gets one to fill in. */
export function toFormValues(draft: ClaimDraft, { addressKey }: ClaimKind) {
  const { claimDraftDetails: lines = [], dateOfService, providerData: provider = {} } = draft;
  const procedure = (lines.length > 0 ? lines : [{}]).map((line) => toLineValues(line, dateOfService));
  return {
    address: toAddressValues(provider.address),
    diagnosisCode: draft.diagnosisArea?.diagnosisCodes.map(({ diagnosisCode }) => diagnosisCode).join(', ') ?? '',
    npi: provider.nationalProviderId ?? '',
    prescriberName: provider.prescriberName ?? '',
    prescriberNpi: provider.prescriberNpi ?? '',
    procedure,
    providerName: provider.name ?? '',
    retailOrShippingAddress: toAddressValues(addressKey && draft[addressKey]),
    serviceDate: formatDate(dateOfService),
    serviceProviderName: draft.renderProviderData?.name ?? '',
    serviceProviderNpi: draft.renderProviderData?.nationalProviderId ?? '',
    taxId: provider.taxId ?? '',
    totalAmount: sumOf(procedure),
  };
}

export type MedicalClaimValues = ReturnType<typeof toFormValues>;
type LineValues = MedicalClaimValues['procedure'][number];

/** Lays the form's texts over a record. A field that was absent and is still empty stays absent, or it would be marked as changed. */
function withTexts<T extends object>(held: T | undefined, texts: { [Name in keyof T]?: string }): Partial<T> {
  const heldTexts = new Map<string, unknown>(Object.entries(held ?? {}));
  const changed = Object.entries(texts).filter(([name, text]) => text !== (heldTexts.get(name) ?? ''));
  return Object.assign({}, held, Object.fromEntries(changed));
}

function toLine({ billAmount, fromDate, ...texts }: LineValues, held: ClaimDraftDetail = {}): ClaimDraftDetail {
  const date = parseFormDate(fromDate);
  return {
    ...withTexts(held, texts),
    ...(fromDate === formatDate(held.fromDate) ? undefined : { fromDate: date, toDate: date }),
    billAmount: Number(billAmount),
  };
}

/** The members of the draft that the form's values replace, but for the diagnosis, which needs its check. */
export function toDraftChanges(values: MedicalClaimValues, draft: ClaimDraft, { addressKey }: ClaimKind): ClaimDraft {
  const { claimDraftDetails: lines, providerData, renderProviderData } = draft;
  const { npi, prescriberName, prescriberNpi, providerName, taxId } = values;
  return {
    ...(addressKey && { [addressKey]: values.retailOrShippingAddress }),
    claimDraftDetails: values.procedure.map((line, index) => toLine(line, lines?.[index])),
    dateOfService: parseFormDate(values.serviceDate),
    providerData: {
      ...withTexts(providerData, { name: providerName, nationalProviderId: npi, prescriberName, prescriberNpi, taxId }),
      address: withTexts(providerData?.address, values.address),
    },
    renderProviderData: withTexts(renderProviderData, {
      name: values.serviceProviderName,
      nationalProviderId: values.serviceProviderNpi,
    }),
    totalAmount: Number(values.totalAmount),
  };
}
