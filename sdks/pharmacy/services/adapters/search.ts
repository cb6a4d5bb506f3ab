/*
 * Prepares the drug and prescriber searches and fills gaps in their answers, so that callers get a
 * list even when nothing came back.
 */
import { AbstractAdapter } from '@core/service';

import type {
  DrugSearchQuery,
  DrugSearchResult,
  DrugSuggestion,
  PrescriberSearchQuery,
  PrescriberSearchResult,
} from '../types';

export class CommercialSearchDrugsAdapter extends AbstractAdapter {
  transformRequest({ drugName, selectedMbrUid }: DrugSearchQuery): DrugSearchQuery {
    // Naming the fields keeps extra properties on the caller's object out of the request.
    return { drugName, selectedMbrUid };
  }

  /**
   * The answer is a bare array, which is wrapped here; an undefined body gives { drugs: [] }.
   */
  transformResponse(drugs: DrugSuggestion[] = []): DrugSearchResult {
    return { drugs };
  }
}

export class CommercialSearchPrescribersAdapter extends AbstractAdapter {
  transformRequest({ city, firstName, lastName, state, zipCode }: PrescriberSearchQuery): PrescriberSearchQuery {
    // City and state go together or not at all: 'Austin' with an empty state sends neither. The
    // zip code stands on its own.
    return {
      firstName,
      lastName,
      ...(city && state ? { city, state } : undefined),
      ...(zipCode ? { zipCode } : undefined),
    };
  }

  transformResponse({
    additionalPrescribersAvailable = false,
    prescriberList = [],
  }: Partial<PrescriberSearchResult>): PrescriberSearchResult {
    return { additionalPrescribersAvailable, prescriberList };
  }
}
