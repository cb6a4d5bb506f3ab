/*
 * Runs the address form: it looks up the home address, sets the form's defaults, tracks which
 * field is listing places and submits. On submit the home address or the typed values become an
 * address, the location service turns that into coordinates, and the result is stored as the
 * search location before the screen closes. A failure on that path becomes a form error and leaves
 * the screen open.
 */
import { useState } from 'react';
import { useWatch } from 'react-hook-form';

import { isAddress } from '@core/format';
import { type Address, AddressType, isValidStateCode } from '@core/models';
import { readOr, useAsyncResource } from '@core/sdk';

import { useChooseLocation } from '../../hooks/useChooseLocation';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import { type CustomAddress, useCustomAddressForm } from './useCustomAddressForm';

export type SuggestingField = 'cityState' | 'zipCode';

/**
 * The city part is lazy and the separators are greedy, so "Oakland, CA" gives "Oakland" and "CA"
 * with the comma and space in neither. A single word such as "Denver" does not match.
 */
const CITY_STATE = /^(?<city>.*?)[\s,]+(?<state>[a-z]{2})$/i;

/** "Oakland, CA" is a city and a state; a city alone, such as "Santa Fe", will do beside a ZIP code. */
function toAddress({ cityState, streetAddress1, streetAddress2, zipCode }: CustomAddress): Address {
  const { city, state = '' } = CITY_STATE.exec(cityState)?.groups ?? {};
  // "Santa Fe" matches too, as "Santa" and "Fe", so the state code check decides: a rejected code
  // leaves the whole text as the city. Lower case is accepted and stored in upper case.
  const place = isValidStateCode(state.toUpperCase()) ? { city, state: state.toUpperCase() } : { city: cityState };
  return { ...place, streetAddress1, streetAddress2, zipCode };
}

export function useChangeLocationStreetAddress() {
  const { content, locationService, navigation, profileService, styles, testId } =
    useProviderFinderContext('changeLocationStreetAddress');
  const [readAddresses] = useAsyncResource(profileService.getAddresses);
  // A home entry that fails isAddress counts as none, so the user is not offered an address that
  // cannot be used.
  const home = readOr(readAddresses, []).find((address) => address.type === AddressType.HOME && isAddress(address));
  const { control, formState, handleSubmit, setError, setValue } = useCustomAddressForm(
    {
      cityState: '',
      searchLocationType: home ? AddressType.HOME : AddressType.CUSTOM,
      streetAddress1: '',
      streetAddress2: '',
      zipCode: '',
    },
    content,
  );
  const searchLocationType = useWatch({ control, name: 'searchLocationType' });
  const chooseLocation = useChooseLocation();
  /** The field whose places are listed. */
  const [suggesting, setSuggesting] = useState<SuggestingField>();

  const submit = handleSubmit(async (values) => {
    const isHome = values.searchLocationType === AddressType.HOME;
    const address = home && isHome ? home : toAddress(values);
    try {
      const { latitude, longitude } = await locationService.getLocationFromAddress(address);
      const name = isHome
        ? ({ kind: 'home', name: content.homeAddressLabel } as const)
        : { name: address.streetAddress1 };
      // The name is spread last so that it wins over a name the address may carry. A typed address
      // is named by its first street line.
      chooseLocation({ ...address, latitude, longitude, ...name });
      navigation.goBack();
    } catch {
      // The error goes to the form's root because the lookup cannot tell which field is wrong. The
      // typed values stay as they are.
      setError('root', { message: content.addressNotFound });
    }
  });

  return {
    content,
    control,
    error: formState.errors.root?.message,
    home,
    isSubmitting: formState.isSubmitting,
    isValid: formState.isValid,
    onContinuePress: () => void submit(),
    onLocationPress(field: SuggestingField, name: string) {
      // A value set by code is not typed input, so validation is requested to keep the messages
      // and the Continue button in step with it.
      setValue(field, name, { shouldValidate: true });
      setSuggesting(undefined);
    },
    onTypeChange: (type: CustomAddress['searchLocationType']) =>
      setValue('searchLocationType', type, { shouldValidate: true }),
    searchLocationType,
    setSuggesting,
    styles,
    suggesting,
    testId,
  };
}
