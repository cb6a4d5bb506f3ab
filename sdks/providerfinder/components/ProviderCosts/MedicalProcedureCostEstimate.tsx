/*
 * Lets the member search a provider's procedures by name and shows what the chosen one costs. The
 * hook loads the list, holds the typed query and the chosen code, and derives the procedure, the
 * suggestions and the cost request from them. The component draws these, and a separate inner
 * component loads the cost, so picking a suggestion changes the code, the request and then the
 * rows.
 */
import { useRef, useState } from 'react';
import { type HostInstance, View } from 'react-native';

import { argumentsKey } from '@core/cache';
import { matchesSearch } from '@core/format';
import { useAsyncResource } from '@core/sdk';
import { ArrowLink, InlineAlert, SearchInput, SearchSuggestions, Text, Tooltip } from '@ui';

import { ProviderInformationType } from '../../constants';
import { useProviderRequests } from '../../hooks/useProviderRequests';
import { type ProviderDetailsParams, Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { MedicalProcedures, ProviderCostRequest } from '../../services/types';
import { NoInfo } from '../NoInfo/NoInfo';
import { useProviderDetailsContext } from '../ProviderDetails/ProviderDetailsContext';
import { MemberCostRows } from './CostRows';

type Procedure = MedicalProcedures['procedureCodes'][number];

/**
 * Further matches are cut off in list order: of ten, the first six are offered.
 */
const MAX_SUGGESTIONS = 6;

/**
 * The cost is read here, below the error boundary, so that a failed request does not take the
 * search field and the procedure name with it.
 */
function ProcedureCostInfo({ request }: { request: ProviderCostRequest }) {
  const { content, providerFinderService } = useProviderFinderContext('procedureCostInfo');
  const [readCost] = useAsyncResource(providerFinderService.providerCostDetail, request);
  const { costInfo } = readCost();
  // The estimated bill decides: when it is missing or 0 the notice is shown, even if other amounts
  // came along.
  return costInfo?.estimatedBill ? (
    <MemberCostRows costInfo={costInfo} />
  ) : (
    <InlineAlert networkRelated={false}>{content.noEstimate}</InlineAlert>
  );
}

function useMedicalProcedureCostEstimate({ costEstimateInfo }: ProviderDetailsParams) {
  const context = useProviderFinderContext('medicalProcedureCostEstimate');
  const { getProviderMedicalProceduresInfo } = context.providerFinderService;
  const { providerDetails } = useProviderDetailsContext();
  const { memberCriteria } = useProviderRequests();
  // pdtKey steps in when pdtStrKey is undefined. It has to stand before pdtStrKey in this pattern,
  // because the default reads it.
  const { address, id, pdtKey, pdtStrKey = pdtKey } = providerDetails;
  const [query, setQuery] = useState('');
  // The code from the route is just the starting value; a later change of the route parameters
  // does not move the choice.
  const [chosenCode, setChosenCode] = useState(costEstimateInfo?.procedureCode);
  const [readProcedures] = useAsyncResource(getProviderMedicalProceduresInfo, {
    addressId: address.addressId,
    memberCriteria,
    providerId: id,
  });
  const { procedureCodes } = readProcedures();
  // A blank query finds nothing instead of everything, so no suggestions appear before the member
  // types.
  const found = query.trim() ? procedureCodes.filter(({ name }) => matchesSearch(name, query)) : [];

  // The procedure falls back to the first in the list when no code is chosen or the chosen one is
  // not listed. It is undefined when the list is empty, which the component has to handle.
  return {
    ...context,
    // Takes the procedure as an argument, so the caller can first rule out that there is none. The
    // type goes out under the name billingType.
    getCostRequest: ({ code, type }: Procedure): ProviderCostRequest => ({
      addrKey: address.addressId,
      memberCriteria,
      pdtStrKey,
      procedureCodeCriteria: { billingType: type, code },
      providerKey: id,
      stateCode: address.state,
    }),
    procedure: procedureCodes.find(({ code }) => code === chosenCode) ?? procedureCodes[0],
    query,
    setQuery,
    suggestions: found.slice(0, MAX_SUGGESTIONS).map(({ code, name }) => ({
      // Clearing the query also closes the suggestions, as they are drawn while it is not blank.
      onPress() {
        setChosenCode(code);
        setQuery('');
      },
      testId: `procedure.${code}`,
      text: name,
    })),
  };
}

/** What the member pays for a procedure of the provider, which is found by its name. */
export function MedicalProcedureCostEstimate(props: ProviderDetailsParams) {
  const { content, navigation, procedure, query, setQuery, styles, suggestions, theme, ...estimate } =
    useMedicalProcedureCostEstimate(props);
  // Tied to the heading with the procedure's name, and given to the suggestions as the place a
  // choice leads to.
  const nameRef = useRef<HostInstance>(null);
  // This return has to stay below the hooks, which must run in the same order on each render.
  if (!procedure) return <NoInfo infoType={ProviderInformationType.PROCEDURE} />;
  // The request is both the inner component's input and, as a string, the key of the error
  // boundary. Another procedure gives another key, so the boundary mounts afresh and an error from
  // the previous one does not linger.
  const request = estimate.getCostRequest(procedure);

  return (
    <View style={styles.container}>
      <Tooltip body={content.tooltip} title={content.title}>
        <Text h5 role="heading">
          {content.title}
        </Text>
      </Tooltip>
      <SearchInput
        accessibilityLabel={content.search}
        onChangeText={setQuery}
        placeholder={content.search}
        testID="searchProcedure"
        value={query}
      />
      {query.trim() !== '' &&
        (suggestions.length > 0 ? (
          <SearchSuggestions leadsTo={nameRef} suggestions={suggestions} />
        ) : (
          <Text aria-live="polite" bodySmall role="status">
            {content.nothingFound}
          </Text>
        ))}
      <View style={styles.separator} />
      <Text h4 ref={nameRef} role="heading" testID="procedureName">
        {procedure.name}
      </Text>
      <ArrowLink
        label={content.aboutProcedure}
        onPress={() =>
          navigation.push(Screen.PROVIDER_INFORMATION, {
            informationType: ProviderInformationType.PROCEDURE,
            providerProcedure: procedure,
          })
        }
        styles={styles.aboutProcedureLink}
        testID="aboutProcedure"
      />
      <theme.errorBoundary.screen key={argumentsKey([request])}>
        <ProcedureCostInfo request={request} />
      </theme.errorBoundary.screen>
    </View>
  );
}
