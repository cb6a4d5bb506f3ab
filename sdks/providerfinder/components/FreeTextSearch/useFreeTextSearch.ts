/*
 * Turns the member's words, or a suggestion they choose, into a search and opens the results.
 * `searchFor` asks the service for suggestions, ranks them, settles on a place and hands the best
 * one to `open`. A counter of runs lets a newer search outdate an older one that is still waiting.
 * Failures are kept with the query they belong to, so the message disappears once the words
 * change.
 */
import { useRef, useState } from 'react';

import { useIsMounted } from '@core/hooks';

import { useDeferredSearchParams } from '../../hooks/useSearchParams';
import { Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { SearchLocation, Suggestion } from '../../services/types';
import { newSearch } from '../../state';
import {
  getFreeTextSearchLocation,
  getNamedPlace,
  rankSuggestions,
  searchSuggestedProcedure,
  searchSuggestedProviders,
} from '../../utils/freeTextSearch';
import { memberCriteriaOf, type NamedSearch } from '../../utils/searchRequests';

const SHORTEST_QUERY = 4;

/** Searches in the member's own words: the best suggestion for them is searched for at once. */
export function useFreeTextSearch({ query }: { query: string }) {
  const {
    content: { useFreeTextSearch: content },
    navigation,
    providerFinderService,
    setState,
    state,
  } = useProviderFinderContext();
  const getSearchParams = useDeferredSearchParams();
  const isMounted = useIsMounted();
  const [loadingSearch, setLoadingSearch] = useState(false);
  const [failure, setFailure] = useState<{ query: string; text: string }>();
  // A ref rather than state, because a waiting search must see the newest number and not that of
  // its own render.
  const run = useRef(0);

  // Applies `newSearch` to the state after navigating. Whatever should outlast that reset has to
  // be set after this call, as both callers do.
  function open(search: NamedSearch) {
    navigation.navigate(Screen.SEARCH_RESULTS, search);
    setState(newSearch);
  }

  /** Whether there was anything to find. */
  async function searchFor(text: string, chosenPlace?: SearchLocation): Promise<boolean> {
    // If a second search starts while the first waits, the first holds 1 and the ref holds 2, so
    // the first answer is dropped.
    const current = ++run.current;
    const isWanted = () => current === run.current && isMounted.current && navigation.isFocused();
    const before = getSearchParams();
    setFailure(undefined);
    setLoadingSearch(true);
    try {
      const { mbrContractIndex } = memberCriteriaOf(before);
      const answer = await providerFinderService.getSuggestions({ mbrContractIndex, query: text });
      const { location } = answer;
      const suggestions = rankSuggestions(answer.suggestions, text);
      // An outdated search reports success, so that `onAlternateSuggestionPress` does not put old
      // suggestions back over newer state.
      if (!isWanted()) return true;
      const [best] = suggestions;
      if (!best) {
        // Stored with the query in the field, not with `text`, which may come from a chosen
        // suggestion. `freeTextError` compares against the field.
        setFailure({ query, text: content.noMatch });
        return false;
      }
      // Read again after the wait, so that changes made meanwhile are part of the search.
      const now = getSearchParams();
      // A place chosen by the member comes first, then one named in the words, then the current
      // one, and last what the answer itself suggests.
      const place = chosenPlace ?? getNamedPlace(location) ?? now.location ?? getFreeTextSearchLocation(location);
      const params = { ...now, location: place };
      // A provider search is built only when the best suggestion yields no procedure search.
      open(searchSuggestedProcedure(params, best, location.distance) ?? searchSuggestedProviders(params, best));
      setState({ searchCriteriaSuggestions: suggestions, selectedLocation: place });
      return true;
    } catch {
      if (isWanted()) setFailure({ query, text: content.error });
      return false;
    } finally {
      // An older run must not clear the flag while a newer one is loading. Focus is not asked for
      // here, since a successful search has already navigated away.
      if (current === run.current && isMounted.current) setLoadingSearch(false);
    }
  }

  return {
    /** It is about the words that were searched for, and goes with them. */
    freeTextError: failure?.query === query ? failure.text : undefined,
    isFreeTextSearchEnabled: state.isFreeTextSearchEnabled,
    loadingSearch,
    // A suggestion without a procedure code goes through the whole of `searchFor`. One with a code
    // needs no request and opens directly, provided the caller allows procedures.
    async onAlternateSuggestionPress(suggestion: Suggestion, allowsProcedures: boolean, place?: SearchLocation) {
      const { searchCriteriaSuggestions } = state;
      setState({ searchCriteriaSuggestions: [] });
      if (!suggestion.procedureDetails.code) {
        // After a failure the others can still be chosen.
        if (!(await searchFor(suggestion.text, place))) setState({ searchCriteriaSuggestions });
        return;
      }
      if (!allowsProcedures) return;
      const params = getSearchParams();
      const search = searchSuggestedProcedure({ ...params, location: place ?? params.location }, suggestion);
      if (!search) return;
      open(search);
      if (place) setState({ selectedLocation: place });
    },
    async onFreeTextSearchSubmit() {
      setFailure(undefined);
      if (query.length >= SHORTEST_QUERY) await searchFor(query);
    },
  };
}
