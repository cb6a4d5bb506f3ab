/*
 * Renders the drug input and, below it, whatever the look-ups have brought: an error, suggestions,
 * prices or the request for prior authorization. Typed text drives the search until a suggestion
 * is pressed; from then on the chosen drug drives the prices. Typing again drops the choice and
 * with it the prices.
 */
import { useRef } from 'react';
import { View } from 'react-native';

import { formatAmount, formatLabel } from '@core/format';
import { Card, DetailRow, Field, Input, type InputHandle, LoadingIndicator, SearchSuggestions, Text } from '@ui';

import { useMessageCenterContextOnly } from '../../../MessageCenterContext';
import { ErrorBanner } from './ErrorBanner';
import { PriorAuthorization } from './PriorAuthorization';
import { useDrugPrice } from './useDrugPrice';
import { useDrugSearch } from './useDrugSearch';
import type { Prescription } from './usePrescription';

/** The part of a pharmacy question that finds the drug and shows what it costs. */
export function PharmacyQuestion({
  handlePrescriptionChange,
  onSuggestionPress,
  prescription,
  prescriptionDetails: drug,
}: Prescription) {
  const {
    content: { prescription: texts },
    styles,
  } = useMessageCenterContextOnly();
  // A chosen drug turns the search text into an empty one, which is too short to look up.
  // Otherwise the name filled in by the suggestion would be searched in turn.
  const search = useDrugSearch(drug ? '' : prescription);
  // A question that names no drug needs no prices, and should not be told that they are unavailable.
  const price = useDrugPrice(drug, prescription !== '');
  // Undefined means no answer yet, whereas an empty list is an answer and shows the text for no
  // prices.
  const prices = price.drugPriceResponse;
  const inputRef = useRef<InputHandle>(null);

  // A missing `memberCost` reads as not covered, but a cost of 0 is still formatted as an amount.
  // The key on `PriorAuthorization` makes another drug start afresh, without the prescriber or
  // status of the former one.
  return (
    <View style={styles.page.section}>
      <Field label={texts.label} styles={{ container: styles.compose.prescriptionField }}>
        <Input
          autoCorrect={false}
          onChangeText={handlePrescriptionChange}
          placeholder={texts.placeholder}
          ref={inputRef}
          value={prescription}
        />
      </Field>
      <ErrorBanner price={price} search={search} />
      {search.suggestions.length > 0 && (
        <SearchSuggestions leadsTo={inputRef} onSuggestionPress={onSuggestionPress} suggestions={search.suggestions} />
      )}
      {price.isDrugPriceLoading && <LoadingIndicator />}
      {drug && prices && (
        <Card flat styles={{ container: styles.compose.prices }} testID="messageCenter.compose.prices">
          <Text h4 role="heading">
            {formatLabel(texts.prices, { days: drug.daysSupply })}
          </Text>
          {prices.length === 0 && <Text>{texts.noPrices}</Text>}
          {prices.map(({ id, memberCost, name }) => (
            <DetailRow
              key={id}
              label={name}
              value={memberCost === undefined ? texts.notCovered : formatAmount(memberCost)}
            />
          ))}
        </Card>
      )}
      {drug && prices?.some(({ priorAuthorizationRequired }) => priorAuthorizationRequired) && (
        <PriorAuthorization key={drug.ndcId} ndcId={drug.ndcId} />
      )}
    </View>
  );
}
