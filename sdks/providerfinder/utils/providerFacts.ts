/*
 * Turns a provider's record into the short texts and lists that describe it. Each function takes
 * only the fields it reads, so a listed provider serves as well as one with its details loaded.
 * The functions share no state and don't call one another. Unknown facts come out as undefined, an
 * empty text, an empty list or false, depending on the return type.
 */
import { formatLabel, formatPhoneNumber, titleCaseFormat } from '@core/format';
import { GenderCode, ProviderFinder } from '@core/models';

import type { ListedProvider, ProviderDetails } from '../services/types';

type Known = ListedProvider & Partial<ProviderDetails>;

/** Nothing for a provider without a place, such as a virtual one. */
export function getProviderAddress({ address }: Pick<Known, 'address'>, template: string): string {
  const { city, county, state, streetAddress1, zipCode } = address;
  // A county, state or zip code alone is not enough for an address.
  if (!streetAddress1 && !city) return '';
  return formatLabel(template, {
    city: city && titleCaseFormat(city),
    county: county && titleCaseFormat(county),
    state,
    streetAddress: streetAddress1,
    zipCode,
  });
}

export function getProviderPhone({ phone }: Pick<Known, 'phone'>): string | undefined {
  if (!phone) return undefined;
  // The parts run together in this order without separators, and the formatter gets the whole
  // string.
  return formatPhoneNumber([phone.countryCode, phone.extension, phone.number].filter(Boolean).join(''));
}

export function getSpecialtyName({ specialty }: Pick<Known, 'specialty'>): string | undefined {
  const first = specialty?.taxonomies?.[0];
  // Only the first taxonomy counts. With a board code "X" it reads "Name (X)".
  return first?.boardCertificationCode ? `${first.name} (${first.boardCertificationCode})` : first?.name;
}

/** What is not known is left out. */
export function getGenderRace(
  { ethnicities, gender }: Pick<Known, 'ethnicities' | 'gender'>,
  { female, male }: { female: string; male: string },
): string {
  const labels = { [GenderCode.FEMALE]: female, [GenderCode.MALE]: male };
  // With the label "Female" and the ethnicities A and B this gives "Female, A,B".
  return [gender && labels[gender], ethnicities?.join(',')].filter(Boolean).join(', ');
}

export const getAdaAccessibilities = ({ address }: Pick<Known, 'address'>): string[] =>
  address.adaAccessibilityCodes?.map(({ name }) => name) ?? [];

export const isIndianHealthServicesProvider = ({ providerFlags }: Pick<Known, 'providerFlags'>) =>
  providerFlags?.includes(ProviderFinder.ProviderFlag.IHSP) ?? false;

/** The office feature for staff who are trained in cultural competence. */
const TRAINED = 'CCT';

/**
 * An empty list of competencies falls back to the office features too, whose code matches in
 * either case.
 */
export const getCulturalCompetence = ({
  address,
  culturalCompetencies,
}: Pick<Known, 'address' | 'culturalCompetencies'>) =>
  culturalCompetencies?.length
    ? culturalCompetencies.map(({ name }) => name)
    : (address.officeFeatureCodes ?? []).filter(({ code }) => code.toUpperCase() === TRAINED).map(({ value }) => value);
