/*
 * Connects the search form to the prescriber look-up. A valid submit stores a query, the query
 * triggers `useLookup`, and its result turns the search button into one for a new search.
 */
import { zodResolver } from '@hookform/resolvers/zod';
import { useState } from 'react';
import { useForm } from 'react-hook-form';

import type { PrescriberSearchQuery } from '@sdks/pharmacy/contract';

import { useMessageCenterContextOnly } from '../../../MessageCenterContext';
import { prescriberSearchValidationSchema } from './prescriberSearchValidationSchema';
import { useLookup } from './useLookup';

export function usePrescriberSearch() {
  const {
    content: { prescriberSearch: texts },
    pharmacyService,
    styles,
  } = useMessageCenterContextOnly();
  const { control, handleSubmit } = useForm({
    defaultValues: { city: '', firstName: '', lastName: '', state: '', zipCode: '' },
    mode: 'all',
    resolver: zodResolver(prescriberSearchValidationSchema(texts.errors)),
  });
  const [query, setQuery] = useState<PrescriberSearchQuery>();
  const { data: result, error, isLoading } = useLookup(query, pharmacyService.searchPrescribers);

  // Runs only when validation passes. A zip code wins over the place: "95814" with "Davis" and a
  // state sends the names and the zip code alone.
  const search = handleSubmit(({ city, state, zipCode, ...name }) =>
    setQuery(zipCode.trim() ? { ...name, zipCode } : { ...name, city: city.trim(), state }),
  );
  // Clearing the query drops the result, which brings the form back.
  const button = result
    ? { inverted: true, onPress: () => setQuery(undefined), title: texts.newSearch }
    : { loading: isLoading, onPress: () => void search(), title: texts.search };

  return { button, control, error, result, styles, texts };
}
