/*
 * Shows the form that sets the search location from an address: the home address, where there is
 * one, or an address typed by hand. The hook owns the form, the submission and the name of the
 * field whose suggestions are open, and the inputs here bind to its form control. Typing in the
 * city or ZIP field opens that field's suggestions, and picking one writes it back through
 * onLocationPress. Continue then submits whichever address type is selected.
 */
import { AddressType } from '@core/models';
import { Button, InlineAlert, Input, InputScroll, Radio, SearchInput } from '@ui';
import { FormInput } from '@ui/form';

import { SuggestingField } from './SuggestingField';
import { useChangeLocationStreetAddress } from './useChangeLocationStreetAddress';

export function ChangeLocationStreetAddress() {
  const {
    content,
    control,
    error,
    home,
    isSubmitting,
    isValid,
    onContinuePress,
    onLocationPress,
    onTypeChange,
    searchLocationType,
    setSuggesting,
    styles,
    suggesting,
    testId,
  } = useChangeLocationStreetAddress();
  // Both suggesting fields share these props; what differs is the name, the label, the input and
  // whether the field's own list is open.
  const suggestions = { control, onLocationPress, setSuggesting };

  // The radio needs a home address to offer, and the typed fields are mounted only for the custom
  // type. Since suggesting holds one field name, at most one list is open: with "zipCode" the city
  // field gets false. Typing in either street line clears it, which closes a list left open after
  // its field lost the focus. The second street line is optional and never shows an error.
  // Continue stays disabled until the form is valid, and a failed address lookup is reported just
  // above it.
  return (
    <InputScroll contentContainerStyle={styles.container}>
      {home && (
        <Radio
          accessibilityLabel={content.searchNear}
          items={[
            { label: content.homeAddressLabel, value: AddressType.HOME as const },
            { label: content.customAddressLabel, value: AddressType.CUSTOM as const },
          ]}
          onValueChange={onTypeChange}
          value={searchLocationType}
        />
      )}
      {searchLocationType === AddressType.CUSTOM && (
        <>
          <FormInput
            autoComplete="street-address"
            control={control}
            label={content.streetAddress}
            name="streetAddress1"
            onChangeText={() => setSuggesting(undefined)}
            placeholder={content.streetAddressPlaceHolder}
            required
            testID="streetAddress"
          />
          <FormInput
            control={control}
            label={content.streetAddressLine2}
            name="streetAddress2"
            onChangeText={() => setSuggesting(undefined)}
            placeholder={content.streetAddressPlaceHolder}
            showError="never"
            testID="streetAddressLine2"
          />
          <SuggestingField
            {...suggestions}
            isSuggesting={suggesting === 'cityState'}
            label={content.cityStateLabel}
            name="cityState"
          >
            {(input) => (
              <SearchInput
                {...input}
                accessibilityLabel={content.cityStateLabel}
                placeholder={content.cityPlaceHolder}
                styles={styles.searchInput}
                testID="cityStateInputfield"
              />
            )}
          </SuggestingField>
          <SuggestingField
            {...suggestions}
            isSuggesting={suggesting === 'zipCode'}
            label={content.zipCodeLabel}
            name="zipCode"
          >
            {(input) => (
              <Input
                {...input}
                autoComplete="postal-code"
                keyboardType="number-pad"
                placeholder={content.zipCodePlaceHolder}
                testID="zipCodeInputField"
                textContentType="postalCode"
              />
            )}
          </SuggestingField>
        </>
      )}
      {error && (
        <InlineAlert networkRelated={false} type="error">
          {error}
        </InlineAlert>
      )}
      <Button
        disabled={!isValid}
        loading={isSubmitting}
        onPress={onContinuePress}
        styles={styles.continueButton}
        testID={testId('continue')}
        title={content.continueButton}
      />
    </InputScroll>
  );
}
