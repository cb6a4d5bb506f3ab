/*
 * Decides which further facts are listed for a provider, in which order and with which words. A
 * table holds an entry for each possible row with its condition, texts and link; the last step
 * drops the entries that do not apply and puts a "not available" text where nothing is known. The
 * facts come from the details context, except for accessibility, which comes from `locations`.
 */
import { openOutside } from '@core/device';
import { ProviderFinder } from '@core/models';

import { ProviderInformationType as Information } from '../../constants';
import { useProviderFinderContext, useProviderFinderContextOnly } from '../../ProviderFinderContext';
import { getAgePreferenceContent } from '../../screens/CompareProviders/agePreference';
import { PROVIDER_FINDER_TAGS } from '../../tags';
import { getProviderDetailsType, ProviderDetailsType as Type } from '../../utils/providerDetailsType';
import { getCulturalCompetence } from '../../utils/providerFacts';
import { useProviderDetailsContext } from '../ProviderDetails/ProviderDetailsContext';
import { useInformationLinks } from '../ProviderDetails/useInformationLinks';
import type { ProviderLocationsInfo } from '../ProviderDetails/useProviderLocationsInfo';

const { ACTIONS } = PROVIDER_FINDER_TAGS;
const { GenderPreference, ProviderAcceditationStatus, ProviderFlag } = ProviderFinder;

/**
 * Gaps are allowed, so that the table can name optional fields directly; they are taken out when
 * the rows are built.
 */
type Texts = (string | undefined)[];

export interface MoreDetailsRow {
  /** Leads to all of it, or out of the app. */
  link?: { isExternal?: boolean; label: string; onPress: () => void };
  /**
   * A key of `content.titles`. It also serves as the React key and in the test ids, so no two rows
   * may share it.
   */
  name: string;
  /**
   * Empty only for a row with an external link.
   */
  texts: string[];
  title: string;
}

/** The further facts about the provider. Each fits some kinds of provider only. */
export function useProviderMoreDetails({ locations }: { locations: ProviderLocationsInfo }) {
  const context = useProviderFinderContext('providerMoreDetails');
  const { content, metrics } = context;
  const { compareProviders } = useProviderFinderContextOnly().content;
  const { providerDetails: provider } = useProviderDetailsContext();
  const openInformation = useInformationLinks();
  // The defaults let missing lists and rules act as empty ones, so the rows that depend on them
  // stay hidden without further checks. `accreditations` and `onlineUrl` have no default and are
  // tested where they are used.
  const { accreditations, licenses = [], onlineUrl, providerFlags = [], visibilityRules = {} } = provider;
  // Doctor and pharmacy are not the only types: a facility or a virtual provider is neither, and
  // still gets the rows that merely exclude pharmacies.
  const type = getProviderDetailsType(provider);
  const isDoctor = type === Type.DOCTOR;
  const isPharmacy = type === Type.PHARMACY;

  const { ACCREDITED, NOT_ACCREDITED } = ProviderAcceditationStatus;
  // Texts by status. A status without an entry gives undefined, which is dropped like any other
  // gap.
  const accreditation = {
    [ACCREDITED]: compareProviders.accredited,
    [NOT_ACCREDITED]: compareProviders.notAccredited,
  };
  const genders = {
    [GenderPreference.BOTH]: content.anyGender,
    [GenderPreference.FEMALE]: content.women,
    [GenderPreference.MALE]: content.men,
  };
  // For rows that show just the first entry of a longer list: of the counties A, B and C the row
  // says A, and the link leads to all of them.
  const viewAll = (informationType: Information) => ({
    label: content.viewAll,
    onPress: () => openInformation(informationType),
  });

  /** The rows from top to bottom: whether the provider has such a row, and what it says. */
  const rows: [name: keyof typeof content.titles, isShown: boolean, texts: Texts, link?: MoreDetailsRow['link']][] = [
    ['doingBusinessAs', Boolean(provider.doingBusinessAs), [provider.doingBusinessAs]],
    ['typeOfPharmacy', isPharmacy, provider.pharmacyTypes ?? []],
    ['storeNumber', visibilityRules.showStoreNumber === true, [provider.storeNumber]],
    ['accessibility', isPharmacy && locations.isAccessible, [content.accessible]],
    [
      'nationalProviderIdentifier',
      Boolean(visibilityRules.showNpi || visibilityRules.showPharmacyNpi) &&
        Boolean(provider.nationalProviderIds?.length),
      provider.nationalProviderIds ?? [],
    ],
    [
      'stateLicense',
      visibilityRules.showStateLicense === true && licenses.length > 0,
      licenses.slice(0, 1),
      {
        label: content.viewAll,
        // Does what `viewAll` does, but records the press first, which is why this row has a link
        // of its own.
        onPress() {
          metrics.trackAction(ACTIONS.PROVIDER_DETAILS_VIEW_ALL_LICENSE_NUMBER);
          openInformation(Information.LICENSE_NUMBERS);
        },
      },
    ],
    ['licenseTypes', isDoctor, provider.titles ?? []],
    [
      'specialtiesAndInsurance',
      !isPharmacy,
      provider.specialty?.taxonomies?.map(({ name }) => name) ?? [],
      { label: content.viewPlans, onPress: () => openInformation(Information.INSURANCE_PLANS) },
    ],
    ['areaOfExpertise', !isPharmacy, provider.areasOfExpertise?.map(({ name }) => name) ?? []],
    [
      'agePreference',
      !isPharmacy,
      [getAgePreferenceContent(compareProviders, provider.agePreferenceLow, provider.agePreferenceHigh)],
    ],
    [
      'genderPreference',
      isDoctor || type === Type.FACILITY,
      [provider.patientGenderPreference && genders[provider.patientGenderPreference]],
    ],
    [
      'acceptingMedicaid',
      providerFlags.includes(ProviderFlag.MDCFLG) || providerFlags.includes(ProviderFlag.NIMDCFLG),
      [providerFlags.includes(ProviderFlag.MDCFLG) ? compareProviders.yes : compareProviders.acceptsMedicaidMsg],
    ],
    ['languagesAtPractice', type !== Type.VIRTUAL, provider.languages ?? []],
    ['culturalCompetenceTraining', !isPharmacy, getCulturalCompetence(provider)],
    [
      'accreditationStatus',
      !isPharmacy,
      accreditations ? [accreditation[accreditations.status], ...accreditations.body] : [],
    ],
    [
      'countiesServiced',
      provider.isRegionalProviderIndicator === true && provider.countiesList !== undefined,
      provider.countiesList?.slice(0, 1) ?? [],
      viewAll(Information.COUNTIES_SERVICED),
    ],
    [
      'statesServiced',
      Boolean(provider.stateBasedServiceAreas?.length),
      provider.stateBasedServiceAreas?.slice(0, 1) ?? [],
      viewAll(Information.STATES_SERVICED),
    ],
    [
      'website',
      isPharmacy && Boolean(onlineUrl),
      [],
      {
        isExternal: true,
        label: content.visitWebsite,
        // The row is hidden when `onlineUrl` is missing; the test here narrows its type for the
        // call.
        onPress() {
          metrics.trackAction(ACTIONS.PROVIDER_DETAILS_WEBSITE_LINK);
          if (onlineUrl) openOutside(onlineUrl);
        },
      },
    ],
  ];

  // The context is passed on as well, so the component takes its `styles` from the same call.
  return {
    ...context,
    rows: rows.flatMap(([name, isShown, texts, link]): MoreDetailsRow[] => {
      // An empty array in `flatMap` adds nothing, so both undefined and empty texts vanish: 'a',
      // undefined and '' leave only 'a'.
      const known = texts.flatMap((text) => text || []);
      // The website row has no texts and must show its link alone, so an external link is exempt
      // from the replacement text. Any other row without known texts gets it, such as the
      // languages of a doctor who lists none.
      const shown = known.length > 0 || link?.isExternal ? known : [content.notAvailable];
      // The condition alone hides a row. Having no texts does not, so a pharmacy without known
      // types still has its row.
      return isShown ? [{ link, name, texts: shown, title: content.titles[name] }] : [];
    }),
  };
}
