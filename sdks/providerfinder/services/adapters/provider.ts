import { GenderCode, isOfEnumType, parseFloatSafe, ProviderFinder } from '@core/models';

import { addressFromVeltrace } from '../../utils/address';
import { getFormattedName } from '../../utils/providerName';
import type {
  MiscFilter,
  OnsiteClinic,
  Provider,
  ProviderAccreditations,
  ProviderDetails,
  ProviderPerformance,
} from '../types';
import type { WireAccreditation, WireOnsiteClinic, WirePerformance, WireProvider, WireProviderDetail } from '../wire';

const { NetworkStatusCodes, ProviderAcceditationStatus, ProviderFlag, ProviderTypeCode } = ProviderFinder;

const IN_NETWORK = [NetworkStatusCodes.TP_INNETWORK, NetworkStatusCodes.TP_UNTIL];

export function transformProviderPerformance(
  performance: WirePerformance | undefined,
  imageBase: string,
): ProviderPerformance {
  return {
    ...performance,
    elevatedPrograms: performance?.elevated?.map((program) => ({
      ...program,
      imageUri: `${imageBase}assets/images/common/${program.fileName}`,
    })),
  };
}

/** Makes the app's record of a provider: what was sent, with the fields below added or replaced. */
export function transformProvider(wire: WireProvider, imageBase: string): Provider {
  const { gender, location, networkStatus, providerFlags, reviewRatings, typeCodes } = wire;
  const { address, callToAction } = location;
  const genderCode = gender?.charAt(0);
  return {
    ...wire,
    acceptsNewPatients: location.anp,
    address: addressFromVeltrace(address),
    avatarImage: wire.avatar,
    businessName: address.businessName,
    email: address.email,
    gender: isOfEnumType(GenderCode)(genderCode) ? genderCode : undefined,
    inNetwork:
      IN_NETWORK.some((status) => status === networkStatus?.status) || typeCodes?.[0] === ProviderTypeCode.PHARMACY,
    languages: location.languages,
    licenses: wire.licenseList,
    nationalProviderIds: location.npiIds,
    officeHours: address.officeHours,
    online: address.online,
    onlineProvider: location.onlineProvider ?? providerFlags?.includes(ProviderFlag.ONLINE_PROVIDER),
    onlineUrl: address.onlineUrl,
    open24Hours: Boolean(address.open24hours),
    performance: transformProviderPerformance(wire.performance, imageBase),
    phone: address.phone ? { number: address.phone } : undefined,
    providerName: getFormattedName(wire.providerName),
    reviewRatings: reviewRatings?.map((rating) => ({
      ...rating,
      totalReviews: typeof rating.totalReviews === 'string' ? 0 : rating.totalReviews,
    })),
    teleHealthProvider: location.teleHealthProvider,
    titles: wire.titleList,
    virtualProvider: location.virtualProvider ?? providerFlags?.includes(ProviderFlag.VIRTUAL_PROVIDER),
    // Compared with the app's own ids of disclaimers.
    virtualProviderAction: callToAction && { ...callToAction, consentId: callToAction.consentId?.toLowerCase() },
    visibilityRules: wire.visibilityRule,
    visionServiceCodes: wire.visionServiceList,
  };
}

export function getAccreditations(record: WireAccreditation | undefined): ProviderAccreditations | undefined {
  const namesOf = (bodies: { name: string }[]) => bodies.map(({ name }) => name);
  if (record?.approved?.length) {
    return { body: namesOf(record.approved), status: ProviderAcceditationStatus.ACCREDITED };
  }
  if (record?.unapproved?.length) {
    return { body: namesOf(record.unapproved), status: ProviderAcceditationStatus.NOT_ACCREDITED };
  }
  return undefined;
}

export function transformProviderDetails(wire: WireProviderDetail, imageBase: string): ProviderDetails {
  return { ...transformProvider(wire, imageBase), accreditations: getAccreditations(wire.accreditation) };
}

export function trasnformOnsiteClinic(clinic: WireOnsiteClinic): OnsiteClinic {
  const { address1, address2, city, distance, latitude, longitude, state, zipCode, ...rest } = clinic;
  return {
    ...rest,
    address: {
      city,
      distance,
      latitude: parseFloatSafe(latitude),
      longitude: parseFloatSafe(longitude),
      state,
      streetAddress1: address1,
      streetAddress2: address2,
      zipCode,
    },
    procedures: clinic.procedureList,
    providerTypes: clinic.providerTypeList,
    specialties: clinic.specialtyList,
  };
}

function splitCode(entry: string) {
  const [code, name] = entry.split('_');
  return { code, name };
}

export function transformMiscFilter(filter: MiscFilter | undefined) {
  if (!filter) return undefined;
  const { providerFlags, recognition, recognitionCodes } = filter;
  return {
    ...filter,
    corventas: recognition?.corventaCodes,
    providerFlags,
    recognition: recognition && { ...recognition, corventaCodes: recognition.corventaCodes?.map(splitCode) },
    recognitionV2: { recognitionCodes },
  };
}
