/*
 * Writes a provider as plain text in three steps: a few values are worked out first, then label
 * and value pairs are listed in the order in which they are to be read, and finally the pairs
 * without a value are dropped and the rest joined by line breaks. Details are optional in the
 * input, so a provider known only from a list gives a shorter text through the same path.
 */
import { formatLabel } from '@core/format';
import { ProviderFinder } from '@core/models';

import type { ProviderFinderContent } from '../content';
import type { ListedProvider, ProviderDetails } from '../services/types';
import type { formatOfficeHours } from './officeHours';
import { getProviderDetailsType, ProviderDetailsType } from './providerDetailsType';
import {
  getAdaAccessibilities,
  getCulturalCompetence,
  getGenderRace,
  getProviderAddress,
  getProviderPhone,
  isIndianHealthServicesProvider,
} from './providerFacts';
import { getProviderNameWithAllTitles } from './providerName';

/**
 * The caller passes the formatter in, so this code needs no more than the result type of
 * formatOfficeHours and imports it as a type.
 */
type FormatHours = (hours: readonly string[], open24Hours?: boolean) => ReturnType<typeof formatOfficeHours>;
type Texts = Pick<
  ProviderFinderContent,
  'compareProviders' | 'providerContactInfo' | 'providerDetailsWrapper' | 'providerQuickFacts'
>;

/** A provider's facts as a text for another app, one to a line. What is not known has none. */
export function describeProvider(
  provider: ListedProvider & Partial<ProviderDetails>,
  { compareProviders, providerContactInfo, providerDetailsWrapper: labels, providerQuickFacts }: Texts,
  { acceptsNewPatients, formatHours }: { acceptsNewPatients?: boolean; formatHours: FormatHours },
): string {
  const { accreditations, licenses, officeServicesCodes, performance, specialty, telehealthServices } = provider;
  // Decides two rows: gender and race are written for a doctor only, and the languages row takes a
  // different label for anyone else.
  const isPerson = getProviderDetailsType(provider) === ProviderDetailsType.DOCTOR;
  const hours = formatHours(provider.officeHours ?? [], provider.open24Hours);
  // A missing list gives undefined and an empty one gives ''. Both are falsy, so the row is
  // dropped either way, and the telehealth row can fall back to its general wording with ||.
  const namesOf = (entries: { name: string }[] | undefined) => entries?.map(({ name }) => name).join(', ');
  // Only the first elevated program is named, even if there are several.
  const program = performance?.elevatedPrograms?.[0]?.name;
  // Looked up by status further down. A status other than these two finds undefined, which leaves
  // the row out.
  const accreditation = {
    [ProviderFinder.ProviderAcceditationStatus.ACCREDITED]: compareProviders.accredited,
    [ProviderFinder.ProviderAcceditationStatus.NOT_ACCREDITED]: compareProviders.notAccredited,
  };

  // The order here is the order of the lines. For hours, being always open wins over the list of
  // days. For telehealth, an undefined flag means unknown and gives no row, while false without
  // any named services gives the wording that there is none.
  const facts: [label: string, value: string | undefined][] = [
    [labels.name, getProviderNameWithAllTitles(provider.providerName, provider.titles)],
    [labels.doingBusinessAs, provider.doingBusinessAs],
    [labels.specialties, namesOf(specialty?.taxonomies)],
    [labels.address, getProviderAddress(provider, providerContactInfo.address)],
    [labels.phone, getProviderPhone(provider)],
    [labels.email, provider.email],
    [labels.website, provider.onlineUrl],
    [
      labels.hours,
      hours.alwaysOpen
        ? labels.alwaysOpen
        : hours.available
          ? hours.expandedHours.map((day) => `${day.day} ${day.hours}`).join(', ')
          : undefined,
    ],
    [labels.education, provider.education?.[0]],
    [labels.genderRace, isPerson ? getGenderRace(provider, providerQuickFacts) : undefined],
    [isPerson ? labels.languages : labels.languagesSpoken, provider.languages?.join(', ')],
    [labels.areaOfExpertise, namesOf(provider.areasOfExpertise)],
    [labels.services, namesOf(officeServicesCodes)],
    [
      labels.telehealth,
      provider.teleHealthProvider === undefined
        ? undefined
        : namesOf(telehealthServices) ||
          (provider.teleHealthProvider ? labels.offersVirtualOrTelehealth : labels.noVirtualOrTelehealth),
    ],
    [labels.adaAccessible, getAdaAccessibilities(provider).join(', ')],
    [labels.culturalCompetenceTraining, getCulturalCompetence(provider).join(', ')],
    [labels.accreditationStatus, accreditations && accreditation[accreditations.status]],
    [labels.indianHealthServicesProvider, isIndianHealthServicesProvider(provider) ? labels.yes : undefined],
    [labels.licenseNumber, licenses?.join(', ')],
    [labels.npi, provider.nationalProviderIds?.join(', ')],
    [labels.storeNumber, provider.storeNumber],
  ];

  // An empty string is dropped just like undefined, so no label is left standing alone. The last
  // two lines stay out of the pairs because their labels are templates that take the value inside
  // them. New patients are mentioned only when accepted: false and undefined both write nothing.
  return [
    ...facts.flatMap(([label, value]) => (value ? `${label} ${value}` : [])),
    ...(acceptsNewPatients ? [formatLabel(labels.acceptingNewPatients, { value: labels.yes })] : []),
    ...(program ? [formatLabel(labels.preferredProgram, { programName: program })] : []),
  ].join('\n');
}
