/*
 * Turns a free question into suggested care and into labelled terms. The question is reduced to
 * meaningful words, and specialties and treatments are each paired with the places at which their
 * words occur in it. Those pairs are ranked together, and the places are dropped before the answer
 * goes out. A town named in the question sets the location, otherwise the member's home does.
 */
import { ProviderFinder } from '@core/models';
import type { AssistanceResponse, LookupSpecialty, SuggestionResponse } from '@sdks/providerfinder/services/wire';

import type { Call } from '../../backend/Call';
import { findTowns, type Town } from '../places/towns';
import { meantBy, placesIn } from './everydayWords';
import { proceduresFor, wordsOfProcedure } from './procedures';
import { termOf } from './request';
import { emergencySpecialty, specialtiesFor } from './specialties';

const { AssistanceType, ProviderTypeCode, SuggestionItemType, SuggestionLocationType } = ProviderFinder;

type Suggestion = NonNullable<SuggestionResponse['suggestionList']>[number];

/**
 * A specialty with categories is itself a taxonomy within them. One without is a category, so its
 * code goes into the category list and the taxonomy list stays empty.
 */
const toSuggestion = ({ categories, code, name, providerTypes }: LookupSpecialty): Suggestion => ({
  criteria: {
    providerTypeCodes: providerTypes,
    specialtyCategoryList: categories ?? [code],
    taxonomyList: categories ? [code] : [],
  },
  text: name,
  type: providerTypes.includes(ProviderTypeCode.PHARMACY)
    ? SuggestionItemType.RETAIL_PHARMACY
    : SuggestionItemType.SPECIALTY,
});

/**
 * Also returns specialties that do not match, with no places. The caller filters them out.
 */
const suggestedSpecialties = (say: Call['say'], question: string[]) =>
  specialtiesFor(say).map(({ specialty, words }): [places: number[], suggestion: Suggestion] => [
    placesIn(question, words),
    toSuggestion(specialty),
  ]);

/**
 * Has the same pair shape as the specialties, so that both can be sorted in one list.
 */
function suggestedProcedures(say: Call['say'], question: string[]): [places: number[], suggestion: Suggestion][] {
  return proceduresFor(say).map((procedure) => [
    placesIn(question, wordsOfProcedure(procedure)),
    {
      criteria: { procedure: { name: procedure.name } },
      metaData: { providerCategoryCode: procedure.category },
      procedureCode: procedure.code,
      text: procedure.name,
      type: SuggestionItemType.TREATMENT_CATEGORY_CODE,
    },
  ]);
}

/**
 * Without a town the distance and the location type are still sent, and the remaining fields are
 * undefined.
 */
function placeOf(town: Town | undefined, isNamed: boolean): SuggestionResponse['locationDetails'] {
  return {
    city: town?.city,
    countyCode: town?.county,
    displayName: town && `${town.city}, ${town.state}`,
    distance: '20',
    latitude: town && String(town.latitude),
    locationType: isNamed ? SuggestionLocationType.CITY : SuggestionLocationType.DEFAULT,
    longitude: town && String(town.longitude),
    stateCode: town?.state,
    zipCode: town?.zipCode,
  };
}

/**
 * The care that a question speaks of: the best is what fits most of its words, or what it names earliest. Whoever meant
 * something else finds specialties before treatments.
 */
function suggestionsFor(call: Call): SuggestionResponse {
  const question = termOf(call);
  // Keeps just the towns whose city or ZIP code literally stands in the question, and takes the
  // first.
  const [named] = findTowns(question).filter(({ city, zipCode }) =>
    new RegExp(`${city}|${zipCode}`, 'i').test(question),
  );
  // The city is cut out so that its words are not taken for care. With no town named, the pattern
  // '$^' matches nothing in a question with text, which leaves it whole.
  const words = meantBy(question.replace(new RegExp(named?.city ?? '$^', 'i'), ''));
  // Reads the whole question, not the reduced words. If it finds something, that replaces all
  // other suggestions.
  const hospital = emergencySpecialty(question, call.say);
  // More matched words win, then the earlier first match: places [1, 3] come before [0], and [0]
  // before [2]. On a full tie the sort keeps the order, so specialties stay ahead.
  const found = [...suggestedSpecialties(call.say, words), ...suggestedProcedures(call.say, words)]
    .filter(([places]) => places.length > 0)
    .sort(([a], [b]) => b.length - a.length || (a[0] ?? 0) - (b[0] ?? 0))
    .map(([, suggestion]) => suggestion);
  const isTreatment = ({ procedureCode }: Suggestion) => Number(procedureCode !== undefined);
  // The best match keeps its place even if it is a treatment. Among the rest specialties move up,
  // and each group keeps its ranking because the sort is stable.
  const others = found.slice(1).sort((a, b) => isTreatment(a) - isTreatment(b));
  // Scores follow the final order as 1, 1/2, 1/3 and so on, so they express rank and not how well
  // the words fit.
  return {
    locationDetails: placeOf(named ?? findTowns(call.account.address.city)[0], named !== undefined),
    suggestionList: (hospital ? [toSuggestion(hospital)] : [...found.slice(0, 1), ...others]).map(
      (suggestion, index) => ({
        ...suggestion,
        score: 1 / (index + 1),
      }),
    ),
  };
}

/**
 * A word is a specialty if it alone matches one. Anything else is labelled a condition, including
 * words that fit only a treatment.
 */
function assistance(call: Call): AssistanceResponse {
  const specialties = specialtiesFor(call.say);
  return {
    terms: meantBy(termOf(call)).map((word) => ({
      text: word,
      type: specialties.some(({ words }) => placesIn([word], words).length > 0)
        ? AssistanceType.SPECIALTY
        : AssistanceType.CONDITION,
    })),
  };
}

export const questionOperations = { GET_CARE_ASSISTANCE: assistance, GET_CARE_SUGGESTIONS: suggestionsFor };
