/*
 * Turns directory providers into the records that the app receives, a short one for lists and a
 * longer one for details that is built on top of it. Much that the directory does not hold, such
 * as flags, tiers, licenses and PCP ids, is computed from the provider's number with remainders
 * and offsets. Nothing is stored, so a provider looks the same in every answer, and changing a
 * formula changes them all at once. The kind of provider decides which fields apply and which stay
 * undefined.
 */
import { ProviderFinder } from '@core/models';
import type { Recognition, WireAddress, WireProvider, WireProviderDetail } from '@sdks/providerfinder/services/wire';

import type { Call } from '../../backend/Call';
import { directoryFor } from './directory/directory';
import { milesBetween, type Point } from './directory/geo';
import { fieldOf, kinds } from './directory/kinds';
import type { DirectoryProvider, Office } from './directory/types';
import { networkStatusOf } from './networks';
import { ratingOf } from './reviews';
import { traitsOf } from './traits';

const { AcceptMedicaidType, GenderPreference, PFSourceSystem, ProviderAvatarImageName } = ProviderFinder;
const { ProviderCategoryCode, ProviderFlag, ProviderTypeCode } = ProviderFinder;

type Say = Call['say'];

const ACCEPTS_NEW_PATIENTS = '1937';
const CLOSED_TO_NEW_PATIENTS = '1940';

/**
 * A kind with a professional title is a person, any other a facility. Many fields below depend on
 * this split.
 */
export const isPerson = ({ kind }: DirectoryProvider) => kinds[kind].title !== undefined;
/**
 * Every fifth number is closed: 4, 9, 14 and so on. Facilities give false too, so check isPerson
 * before reading that as closed.
 */
export const takesNewPatients = (provider: DirectoryProvider) => isPerson(provider) && provider.number % 5 !== 4;

/**
 * A call to action marks a virtual provider. Having an online address is a separate matter with
 * its own flag.
 */
export const isVirtual = ({ callToAction }: DirectoryProvider) => callToAction !== undefined;

const OPENING_DAYS = ['M', 'Tu', 'W', 'Th', 'F'];

/**
 * Hospitals list no hours because addressOf marks them as open around the clock. Urgent care opens
 * all seven days, people work weekdays, and other places add Saturday morning.
 */
function hoursOf({ kind }: DirectoryProvider): string[] {
  if (kind === 'hospital') return [];
  if (kind === 'urgentCare') return [...OPENING_DAYS, 'Sa', 'Su'].map((day) => `${day} 08:00 am to 10:00 pm`);
  const weekdays = OPENING_DAYS.map((day) => `${day} 08:00 am to 05:00 pm`);
  return kinds[kind].title ? weekdays : [...weekdays, 'Sa 09:00 am to 01:00 pm'];
}

/**
 * The distance needs both a starting point and the office's position, and is left out if either is
 * missing.
 */
export function addressOf(provider: DirectoryProvider, office: Office, say: Say, from?: Point): WireAddress {
  const { latitude, longitude, town } = office;
  // A latitude without a longitude is useless, so both must be there. The comparison with
  // undefined lets a coordinate of 0 through.
  const position = latitude !== undefined && longitude !== undefined ? { latitude, longitude } : undefined;
  return {
    adaAccessibilityCodes: traitsOf(provider, say).accessibility,
    addressId: office.id,
    addressOne: office.street,
    afterHoursPhone: isPerson(provider) ? '8005550199' : undefined,
    city: town?.city,
    county: town?.county,
    distance: from && position ? milesBetween(from, position).toFixed(2) : undefined,
    email: provider.number % 3 === 0 ? `office-${office.id.toLowerCase()}@example.com` : undefined,
    latitude: position ? String(position.latitude) : '-1',
    longitude: position ? String(position.longitude) : '-1',
    officeFeatureCodes: traitsOf(provider, say).officeFeatures,
    officeHours: hoursOf(provider),
    online: provider.onlineUrl !== undefined,
    onlineUrl: provider.onlineUrl,
    open24hours: provider.kind === 'hospital',
    phone: office.phone,
    postalCode: town?.zipCode,
    state: town?.state,
  };
}

/**
 * Each flag comes from a different remainder, which spreads them in varying combinations. A doctor
 * with number 12 who is not virtual gets scheduling, telehealth, evening hours and MDCFLG, but no
 * weekend hours, as 12 % 5 is 2.
 */
export function providerFlagsOf(provider: DirectoryProvider): ProviderFinder.ProviderFlag[] {
  const { number } = provider;
  const flags: [ProviderFinder.ProviderFlag, boolean][] = [
    [ProviderFlag.VIRTUAL_PROVIDER, isVirtual(provider)],
    [ProviderFlag.ONLINE_PROVIDER, provider.onlineUrl !== undefined],
    [ProviderFlag.ONLINE_SCHEDULING, isPerson(provider) && !isVirtual(provider) && number % 3 !== 2],
    [ProviderFlag.TELEHEALTH_PROVIDER, isPerson(provider) && number % 2 === 0],
    [ProviderFlag.EVENING_HOURS, number % 4 === 0],
    [ProviderFlag.WEEKEND_HOURS, number % 5 === 0],
    [ProviderFlag.MDCFLG, number % 3 === 0],
  ];
  // Keeps the flags that are on, in the order above.
  return flags.flatMap(([flag, isOn]) => (isOn ? flag : []));
}

/**
 * Medical providers with numbers 1, 5, 9 and so on are recognized. Others get an empty list, not
 * undefined.
 */
export function recognitionsOf({ kind, number }: DirectoryProvider, say: Say): Recognition[] {
  if (number % 4 !== 1 || kinds[kind].careType !== 'MEDICAL') return [];
  return [
    {
      code: 'QC',
      description: say(
        '<p>Meets our standards for quality of care and cost.</p>',
        '<p>Cumple nuestras normas de calidad de la atención y costo.</p>',
      ),
      fileName: 'quality-care.png',
      name: say('Quality Care Recognition', 'Reconocimiento a la calidad'),
    },
  ];
}

/**
 * Numbers 1, 4, 7 and so on are in Tier 1. There is no entry for other tiers, just an empty list.
 */
export const tierOf = ({ number }: DirectoryProvider, say: Say) =>
  number % 3 === 1
    ? [
        {
          code: 'Tier1',
          description: say('You pay less with providers in Tier 1.', 'Paga menos con los proveedores del nivel 1.'),
          name: say('Tier 1', 'Nivel 1'),
        },
      ]
    : [];

/** The ids under which a doctor can be chosen as primary: one for each office. */
export function pcpIdsOf(provider: DirectoryProvider, practiceName: string) {
  // Virtual providers cannot be primary even if their kind can. Callers take an empty list to mean
  // that this provider cannot be chosen.
  if (!kinds[provider.kind].pcp || isVirtual(provider)) return [];
  // Each number has room for two ids: number 10 gives P448020 and P448021, and number 11 starts at
  // P448022. A third office would share its id with the next provider, and a lookup by id could
  // then find the wrong doctor. The street is added to the name just where several offices must be
  // told apart.
  return provider.offices.map(({ street }, index) => ({
    affiliationName: provider.offices.length > 1 ? `${practiceName}, ${street}` : practiceName,
    id: `P${448000 + provider.number * 2 + index}`,
  }));
}

/** A provider at their first office, as every list, detail and comparison shows them. */
export function toWireProvider(call: Call, provider: DirectoryProvider, from?: Point): WireProvider {
  const { say } = call;
  const { callToAction, gender, kind, number, offices, onlineUrl, practiceId } = provider;
  const { names, taxonomy, title, type } = kinds[kind];
  // A provider without a practice in the directory goes by their own name.
  const practice = directoryFor(call.account).get(practiceId ?? '')?.name ?? provider.name;
  const pcpInfos = pcpIdsOf(provider, practice);
  const traits = traitsOf(provider, say);
  const isIndividual = isPerson(provider);

  // Age limits, license, new patients and gender preference are set for people alone and stay
  // undefined for facilities. The preferred ages are 0 to 18 in pediatrics, 0 to 99 in family
  // medicine and 18 to 99 otherwise. Address, keys and license state all come from the first
  // office, so a provider needs at least one.
  return {
    agePreferenceHigh: isIndividual ? (kind === 'pediatrics' ? 18 : 99) : undefined,
    agePreferenceLow: isIndividual ? (kind === 'pediatrics' || kind === 'family' ? 0 : 18) : undefined,
    avatar: gender ? ProviderAvatarImageName[gender === 'Female' ? 'FEMALE' : 'MALE'] : ProviderAvatarImageName.DEFAULT,
    categoryCode: isIndividual ? ProviderCategoryCode.INDIVIDUAL_PROVIDER : 'FACILITY',
    culturalCompetencies: traits.culturalCompetencies,
    gender,
    id: provider.id,
    isShipDirectToDoor: kind === 'mailPharmacy',
    licenseList: isIndividual ? [`${offices[0].town?.state ?? 'CA'} - ${licenseOf(provider)}`] : undefined,
    location: {
      address: addressOf(provider, offices[0], say, from),
      anp: isIndividual
        ? { code: takesNewPatients(provider) ? ACCEPTS_NEW_PATIENTS : CLOSED_TO_NEW_PATIENTS }
        : undefined,
      callToAction,
      languages: traits.languages.map(({ name }) => name),
      npiIds: [npiOf(provider)],
      onlineProvider: onlineUrl !== undefined,
      teleHealthProvider: providerFlagsOf(provider).includes(ProviderFlag.TELEHEALTH_PROVIDER),
      virtualProvider: isVirtual(provider),
    },
    networkStatus: networkStatusOf(call, provider),
    patientGenderPreference: isIndividual
      ? kind === 'gynecology'
        ? GenderPreference.FEMALE
        : GenderPreference.BOTH
      : undefined,
    pcpIds: pcpInfos.map(({ id }) => id),
    pcpInfos,
    pdtKey: `${provider.id}~${offices[0].id}`,
    pdtStrKey: `PRICE-${provider.id}`,
    performance: {
      acceptMedicaid: number % 3 === 0 ? AcceptMedicaidType.MDCFLG : AcceptMedicaidType.NMDCFLG,
      elevated: recognitionsOf(provider, say),
      tiers: tierOf(provider, say),
    },
    providerFlags: providerFlagsOf(provider),
    providerName: provider.name,
    reviewRatings: [ratingOf(provider, say)],
    sourceSystemName: provider.isChain ? PFSourceSystem.CVS : 'DIRECTORY',
    specialty: {
      specialtyCategories: [fieldOf(provider).category],
      taxonomies: [
        {
          boardCertificationCode: title === 'MD' ? say('Board Certified', 'Certificación profesional') : undefined,
          code: taxonomy,
          name: say(...names),
          typeCodes: [type],
        },
      ],
    },
    telehealthServices: traits.telehealthServices,
    titleList: title ? [title, ...(number % 7 === 0 ? ['MPH', 'FACP'] : [])] : undefined,
    typeCodes: [type],
    visibilityRule: {
      showNpi: type !== ProviderTypeCode.PHARMACY,
      showPharmacyNpi: type === ProviderTypeCode.PHARMACY,
      showPricingTab: true,
      showStateLicense: isIndividual,
      showStoreNumber: provider.isChain,
    },
    visionServiceList: traits.visionServices,
  };
}

/**
 * Number 5 with the title MD gives MD20405. Meant for people only, since a facility has no title
 * and the text would begin with "undefined".
 */
export const licenseOf = ({ kind, number }: DirectoryProvider) => `${kinds[kind].title}${20400 + number}`;
/**
 * Number 1 gives 1620000037 and number 2 gives 1620000074, so no two numbers share an id.
 */
export const npiOf = ({ number }: DirectoryProvider) => String(1620000000 + number * 37);

/**
 * Undefined means that this is no pharmacy. Mail pharmacies have home delivery alone, while the
 * rest have a drive-through if their number is even and home delivery if it is odd.
 */
function pharmacyFeaturesOf({ kind, number }: DirectoryProvider): string[] | undefined {
  if (kinds[kind].careType !== 'PHARMACY') return undefined;
  if (kind === 'mailPharmacy') return ['homeDelivery'];
  return [
    'providesFluShots',
    'vaccinationIndicator',
    'ninetyDayRetail',
    number % 2 === 0 ? 'driveThru' : 'homeDelivery',
  ];
}

/**
 * Starts from the list record and adds to it, so both show the same basics. A field named here as
 * well would replace the one from the list.
 */
export function toWireDetail(call: Call, provider: DirectoryProvider, from?: Point): WireProviderDetail {
  const { say } = call;
  const { kind, name, number, offices } = provider;
  const { careType, names } = kinds[kind];
  const traits = traitsOf(provider, say);
  const isPharmacy = careType === 'PHARMACY';
  // May be undefined. Education then falls back to CA, and urgent care lists no county and is not
  // marked as regional.
  const place = offices[0].town;
  // Facilities with even numbers are accredited and those with odd ones are listed as unapproved,
  // while people have no accreditation field. A chain store with number 12 gets store number 4012.
  return {
    ...toWireProvider(call, provider, from),
    accreditation: isPerson(provider)
      ? undefined
      : number % 2 === 0
        ? { approved: [{ name: say('National Care Commission', 'Comisión Nacional de Atención') }] }
        : { unapproved: [{ name: say('National Care Commission', 'Comisión Nacional de Atención') }] },
    areasOfExpertise: traits.areasOfExpertise,
    countiesList: kind === 'urgentCare' && place ? [place.county] : undefined,
    doingBusinessAs: isPerson(provider) ? undefined : name,
    education: isPerson(provider)
      ? [say(`${place?.state ?? 'CA'} State University`, `Universidad Estatal de ${place?.state ?? 'CA'}`)]
      : undefined,
    ethnicities: traits.ethnicities.map((ethnicity) => ethnicity.name),
    isRegionalProviderIndicator: kind === 'urgentCare' && place !== undefined,
    networkNoticeCodes: kind === 'hospital' ? ['100410', '100413', '100418'] : undefined,
    officeServicesCodes: traits.officeServices,
    pharmacyFeatures: pharmacyFeaturesOf(provider),
    pharmacyTypes: isPharmacy ? [say(...names)] : undefined,
    recognitions: recognitionsOf(provider, say),
    stateBasedServiceAreas: kind === 'mailPharmacy' ? ['CA', 'CO', 'NY', 'OH', 'TX'] : undefined,
    storeNumber: provider.isChain ? String(4000 + number) : undefined,
    ttyNumber: number % 4 === 0 ? '711' : undefined,
  };
}
