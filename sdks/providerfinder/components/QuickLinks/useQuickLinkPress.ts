/*
 * Turns a pressed quick link into a search and opens the results with it. onTilePress is the full
 * path: it stops for a Medicare supplement plan, reports the click, clears the previous search,
 * records a metric and then hands over to the provider or procedure handler. Those two build a
 * request from the current search parameters and navigate; they return nothing, so the route's
 * params are how the request reaches the results.
 */
import { formatLabel, titleCaseFormat } from '@core/format';
import { ProviderFinder } from '@core/models';
import { consoleLog } from '@core/utils';

import { useIsProcedureSearchEnabled } from '../../hooks/useIsProcedureSearchEnabled';
import { useNetworks } from '../../hooks/useNetworks';
import { useDeferredSearchParams } from '../../hooks/useSearchParams';
import { useValidatePlanEligibility } from '../../hooks/useValidatePlanEligibility';
import { Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { ProcedureQuickLink, ProviderQuickLink, SearchRequest } from '../../services/types';
import { newSearch } from '../../state';
import { PROVIDER_FINDER_TAGS } from '../../tags';
import { getPlanCareTypes, getProcedureRequest, memberCriteriaOf } from '../../utils/searchRequests';
import { useInformationDrawer } from '../InformationDrawer/InformationDrawerContext';
import { type QuickLink, QuickLinkType, toActionEvent } from './quickLink';

const { ActionEventTaken, ProcedureProviderCategoryCode, ProviderTypeCode, SearchScenario, SuppressedContractFeature } =
  ProviderFinder;
const { ACTIONS } = PROVIDER_FINDER_TAGS;

/** Each link is a whole search. */
export function useQuickLinkPress() {
  const { metrics, navigation, providerFinderService, setState, state } = useProviderFinderContext();
  // Gives a function rather than values, so the handlers read the parameters when a link is
  // pressed.
  const getSearchParams = useDeferredSearchParams();
  const { getSelectedPlanNetworks } = useNetworks();
  const { hasMedicareSupplementPlan } = useValidatePlanEligibility();
  const usesTreatmentCategories = useIsProcedureSearchEnabled();
  const { openDrawer } = useInformationDrawer();

  function onProviderPress(link: ProviderQuickLink) {
    const params = getSearchParams();
    const { alphaPrefix, brand, location, selectedPlan } = params;
    // A request needs the plan's details, so without a selected plan no screen is opened.
    if (!selectedPlan) return;
    const isPharmacy = link.code === ProviderTypeCode.PHARMACY;
    // A pharmacy link gets its own scenario and no networks key at all, because spreading false
    // adds nothing. Any other provider link is searched within the networks of the selected plan.
    // A link without a code leaves providerTypeCodes undefined.
    const request: SearchRequest = {
      alphaPrefix,
      location,
      memberCriteria: memberCriteriaOf(params),
      outputFlags: { includePrimeGroupSearch: true, includeTaxonomy: true },
      scenario: isPharmacy ? SearchScenario.SPECIALTY_RX_V2 : SearchScenario.SPECIALTY,
      searchCriteria: {
        ableToServeAsPcp: link.ableToServePcp,
        brandCode: brand,
        planCareTypes: getPlanCareTypes(params, link.taxonomyCodes),
        planStateCode: selectedPlan.underwritingState,
        providerTypeCodes: link.code ? [link.code] : undefined,
        specialtyCategoryCodes: link.specialties,
        taxonomyCodes: link.taxonomyCodes,
      },
      ...(!isPharmacy && { networks: getSelectedPlanNetworks() }),
    };
    navigation.navigate(Screen.SEARCH_RESULTS, { ...request, query: link.name });
  }

  function onProcedurePress(link: ProcedureQuickLink) {
    const { alphaPrefix, brand, location, selectedMemberUid, selectedPlan } = getSearchParams();
    if (!selectedPlan) return;
    const isDental = link.providerCategoryCode.code === ProcedureProviderCategoryCode.DENTAL;
    // Order matters: whatever getProcedureRequest returns replaces the keys above it whole,
    // without merging nested objects. The alpha prefix goes along for dental procedures only.
    const request: SearchRequest = {
      location,
      memberCriteria: { contractUid: selectedPlan.contractUid, mbrUid: selectedMemberUid },
      networks: getSelectedPlanNetworks(),
      searchCriteria: { brandCode: brand, isInitialSearch: true },
      ...getProcedureRequest(link, usesTreatmentCategories),
      ...(isDental && { alphaPrefix }),
    };
    navigation.navigate(Screen.SEARCH_RESULTS, { ...request, query: link.name });
  }

  // The first two handlers skip the plan check, the click event, the reset and the metric. Call
  // onTilePress when those are wanted.
  return {
    onProcedurePress,
    onProviderPress,
    onTilePress(quickLink: QuickLink, personalizedIndicator: string | undefined) {
      const { link, type } = quickLink;
      // Checked before anything else, so that such a member sees the explanation while no click is
      // reported and the current search stays as it was.
      if (hasMedicareSupplementPlan) {
        openDrawer(SuppressedContractFeature.MEDICARE_SUPPLEMENT);
        return;
      }
      const event = toActionEvent(quickLink, { mbrUid: state.selectedMemberUid, personalizedIndicator });
      // Nobody waits for it, and a failure is no matter of the member's.
      providerFinderService.trackAction({ ...event, actionTaken: ActionEventTaken.CLICKED }).catch(consoleLog.warn);
      // Comes before the handlers, so what is left of an earlier search is cleared before the new
      // results open.
      setState({ ...newSearch, searchCriteriaSuggestions: [] });
      const name = titleCaseFormat(link.name);
      // The type tag also narrows link, which is what lets each branch pass it to its own handler.
      if (type === QuickLinkType.PROVIDER) {
        metrics.trackAction(formatLabel(ACTIONS.SEARCH_CARE_PROVIDER_NAME_ICON, { specialtyName: name }));
        onProviderPress(link);
      } else {
        metrics.trackAction(formatLabel(ACTIONS.SEARCH_PROCEDURE_NAME_ICON, { procedureName: name }));
        onProcedurePress(link);
      }
    },
  };
}
