/*
 * Tells which search filters can narrow a set of providers, and whether one provider passes those
 * chosen. Both rest on offers, which maps a filter key to a function giving a provider's coded
 * options: fitsFilters compares their codes with the chosen ones, and filtersOf gathers the
 * options into lists to choose from. Sharing the functions keeps the codes listed in step with
 * those matched. planCareTypes stands apart, being listed by filtersOf but not tested by
 * fitsFilters.
 */
import { ProviderFinder } from '@core/models';
import type { CodeName, SearchFilterOptions } from '@sdks/providerfinder/services/wire';

import type { Call } from '../../backend/Call';
import { categories, fieldOf, kinds } from './directory/kinds';
import type { DirectoryProvider } from './directory/types';
import { isPerson, providerFlagsOf, recognitionsOf } from './records';
import { traitsOf } from './traits';

const { NetworkCoverageType, ProviderFlag, ProviderTypeCode: Type } = ProviderFinder;

type Say = Call['say'];
export type FilterKey = ProviderFinder.SearchFiltersResponseKey;

/**
 * A full Record, so a type added to ProviderTypeCode does not compile until it has names here, and
 * typeName needs no fallback.
 */
const typeNames: Record<ProviderFinder.ProviderTypeCode, [english: string, spanish: string]> = {
  [Type.BEHAVIORAL_HEALTH]: ['Behavioral Health Professionals', 'Profesionales de salud conductual'],
  [Type.CALIFORNIA_OTHER_SERVICE_PROVIDER]: ['Other Service Providers', 'Otros proveedores de servicios'],
  [Type.DENTAL]: ['Dentists', 'Dentistas'],
  [Type.DOCTOR_PROFESSIONAL]: ['Doctors and Other Professionals', 'Médicos y otros profesionales'],
  [Type.HEARING]: ['Hearing Care', 'Atención auditiva'],
  [Type.HOSPITAL]: ['Hospitals', 'Hospitales'],
  [Type.LABORATORY]: ['Laboratories and Imaging', 'Laboratorios e imágenes'],
  [Type.MEDICAL_EQUIPMENT]: ['Medical Equipment', 'Equipo médico'],
  [Type.MEDICAL_GROUP]: ['Medical Groups', 'Grupos médicos'],
  [Type.OTHER_MEDICAL]: ['Other Medical Services', 'Otros servicios médicos'],
  [Type.PHARMACY]: ['Pharmacies', 'Farmacias'],
  [Type.RETAIL_CLINIC]: ['Retail Clinics', 'Clínicas en tiendas'],
  [Type.TRANSPORTATION]: ['Transportation', 'Transporte'],
  [Type.URGENT_CARE]: ['Urgent Care Centers', 'Centros de atención de urgencia'],
  [Type.VISION]: ['Eye Care Professionals', 'Profesionales de la vista'],
};

export const typeName = (type: ProviderFinder.ProviderTypeCode, say: Say): CodeName => ({
  code: type,
  name: say(...typeNames[type]),
});

export const allTypes = (say: Say) => Object.values(Type).map((type) => typeName(type, say));

export const categoryName = (code: string, say: Say): CodeName => ({
  code,
  name: say(...(categories[code] ?? ['Other', 'Otros'])),
});

const profiles: [flag: ProviderFinder.ProviderFlag, english: string, spanish: string][] = [
  [ProviderFlag.EVENING_HOURS, 'Open in the Evening', 'Abierto por la noche'],
  [ProviderFlag.WEEKEND_HOURS, 'Open on Weekends', 'Abierto los fines de semana'],
  [ProviderFlag.TELEHEALTH_PROVIDER, 'Offers Virtual Visits', 'Ofrece visitas virtuales'],
  [ProviderFlag.MDCFLG, 'Accepts Medicaid', 'Acepta Medicaid'],
];

/** A recognition programme whose providers are grouped by what they excel in. */
const PROGRAMME = { heart: 'CV-HEART', joints: 'CV-JOINT' };

function programmeCodes({ kind, number }: DirectoryProvider): string[] {
  // Recognition goes by the number: a cardiologist numbered 12 has the heart programme, one
  // numbered 13 has none. The kind is read and not the lead, so a group of cardiologists gets
  // nothing.
  if (number % 2 !== 0) return [];
  if (kind === 'cardiology' || kind === 'hospital') return [PROGRAMME.heart];
  return kind === 'orthopedics' ? [PROGRAMME.joints] : [];
}

/** What a provider has of each filter. */
const offers: Partial<Record<FilterKey, (provider: DirectoryProvider, say: Say) => CodeName[]>> = {
  adaAccessibilityCodes: (provider, say) => traitsOf(provider, say).accessibility,
  areaOfExpertiseCodes: (provider, say) => traitsOf(provider, say).areasOfExpertise,
  cmeDesignationCodes: ({ kind, number }, say) =>
    kind === 'hospital' && number % 2 === 0
      ? [{ code: 'COE', name: say('Center of Excellence', 'Centro de excelencia') }]
      : [],
  // The code doubles as the name because filtersOf swaps these flat options for a named group, and
  // fitsFilters looks at codes alone.
  corventaCodes: (provider) => programmeCodes(provider).map((code) => ({ code, name: code })),
  dispenseTypeCode: ({ kind }, say) => {
    if (kind === 'pharmacy') return [{ code: 'RETAIL', name: say('Pick Up in Store', 'Recoger en la tienda') }];
    return kind === 'mailPharmacy' ? [{ code: 'MAIL', name: say('Home Delivery', 'Entrega a domicilio') }] : [];
  },
  ethnicityCodes: (provider, say) => traitsOf(provider, say).ethnicities,
  genderCodes: ({ gender }, say) => {
    // Providers without a gender offer nothing, so choosing one in this filter drops them.
    if (!gender) return [];
    return [
      gender === 'Female' ? { code: 'F', name: say('Female', 'Mujer') } : { code: 'M', name: say('Male', 'Hombre') },
    ];
  },
  keyRecognitionCodes: recognitionsOf,
  languageCodes: (provider, say) => traitsOf(provider, say).languages,
  officeFeatureCodes: (provider, say) =>
    traitsOf(provider, say).officeFeatures.map(({ code, value }) => ({ code, name: value })),
  officeServiceCodes: (provider, say) => traitsOf(provider, say).officeServices,
  pharmacyLevel: ({ isChain }, say) =>
    isChain ? [{ code: 'PREFERRED', name: say('Preferred Pharmacy', 'Farmacia preferida') }] : [],
  profile: (provider, say) => {
    const flags = providerFlagsOf(provider);
    return profiles.flatMap(([flag, ...names]) => (flags.includes(flag) ? { code: flag, name: say(...names) } : []));
  },
  providerTypeCodes: ({ kind }, say) => [typeName(kinds[kind].type, say)],
  recognitionCodes: recognitionsOf,
  // Goes by the lead where there is one, unlike the provider type: a group led by dermatology is a
  // medical group under Skin Health.
  specialtyCategoryCodes: (provider, say) => [categoryName(fieldOf(provider).category, say)],
  taxonomyCodes: ({ kind }, say) => [{ code: kinds[kind].taxonomy, name: say(...kinds[kind].names) }],
};

export type CodeCriteria = Partial<Record<FilterKey, string[]>>;

/** Whether the provider has one of the chosen codes of every filter. */
export function fitsFilters(provider: DirectoryProvider, criteria: CodeCriteria, say: Say): boolean {
  // Filters are joined by "and", codes within one by "or": genderCodes F with two languages needs
  // a woman who speaks either. The loop runs over offers, so a chosen key without an entry there
  // has no effect, and neither does an empty list.
  return Object.entries(offers).every(([key, offered]) => {
    const chosen = new Map<string, string[]>(Object.entries(criteria)).get(key);
    return !chosen?.length || offered(provider, say).some(({ code }) => chosen.includes(code));
  });
}

/** The options that would leave something, in the order of their names. */
export function filtersOf(offeredBy: (filter: FilterKey) => DirectoryProvider[], say: Say): SearchFilterOptions {
  const options: SearchFilterOptions = {};
  for (const key of Object.keys(offers).filter(ProviderFinder.isSearchFiltersResponseKey)) {
    // Asking anew for each key lets the caller answer with a different set of providers per
    // filter. The Map keeps one option per code, with the name from the last provider that has it.
    const found = new Map(
      offeredBy(key)
        .flatMap((provider) => offers[key]?.(provider, say) ?? [])
        .map((option) => [option.code, option]),
    );
    // A filter with nothing to offer stays absent, not empty. Sorting uses the names say returned,
    // so the order can differ between languages.
    if (found.size > 0) options[key] = [...found.values()].sort((a, b) => a.name.localeCompare(b.name));
  }
  // Runs after the loop because it needs the codes found there. They become nested options under
  // one heading, heart before joints, and a programme that no provider has is left out.
  if (options.corventaCodes) {
    const has = new Set(options.corventaCodes.map(({ code }) => code));
    const heart = { code: PROGRAMME.heart, name: say('Heart Care', 'Atención cardíaca') };
    const joints = { code: PROGRAMME.joints, name: say('Joint Replacement', 'Reemplazo de articulaciones') };
    options.corventaCodes = [
      {
        code: 'CORVENTA',
        name: say('Distinguished Care', 'Atención destacada'),
        options: [heart, joints].filter(({ code }) => has.has(code)),
      },
    ];
  }
  // One person among the providers is enough, and both choices then appear whatever networks those
  // people are in.
  if (offeredBy('planCareTypes').some(isPerson)) {
    options.planCareTypes = [
      { code: 'IN_NETWORK', name: say('In My Plan’s Network', 'En la red de mi plan') },
      { code: NetworkCoverageType.OUT_NETWORK, name: say('Include Out-of-Network', 'Incluir fuera de la red') },
    ];
  }
  return options;
}
