/*
 * Turns the further search options of a plan into cards with icon, texts and a press handler. An
 * option becomes a card only if the content has a title for it and getAction finds something it
 * can do here. A press goes through onCardPressAction, which either explains why the feature is
 * withheld or tracks the press and runs that same action.
 */
import { openOutside } from '@core/device';
import { AppUrl, Icon, ProviderFinder } from '@core/models';
import { useAsyncResource } from '@core/sdk';

import { useInformationDrawer } from '../../components/InformationDrawer/InformationDrawerContext';
import { useHasScreen } from '../../hooks/useHasScreen';
import { useValidatePlanEligibility } from '../../hooks/useValidatePlanEligibility';
import { Screen } from '../../navigation/routes';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { MoreSearchOption, MoreSearchOptionsRequest } from '../../services/types';
import { PROVIDER_FINDER_TAGS } from '../../tags';

const {
  MoreSearchActionType: Action,
  MoreSearchOptionsCode: Code,
  SuppressedContractFeature: Feature,
} = ProviderFinder;
const { ACTIONS } = PROVIDER_FINDER_TAGS;

/**
 * The Record covers the whole enum, so a new code does not compile before it has an icon and a
 * tag.
 */
const cards: Record<ProviderFinder.MoreSearchOptionsCode, { icon: Icon; tag: string }> = {
  [Code.BREVANT_VISION_IN_MYCARE]: { icon: Icon.VISION, tag: ACTIONS.BREVANT_VISION_IN_MYCARE },
  [Code.CT_UCC]: { icon: Icon.AMBULANCE, tag: ACTIONS.MORE_OPTIONS_CARD_UCC },
  [Code.DENTAL_DISCOUNT]: { icon: Icon.TOOTH, tag: ACTIONS.MORE_OPTIONS_CARD_DENTAL },
  [Code.EYEMED_OH_MYCARE]: { icon: Icon.VISION, tag: ACTIONS.EYEMED_OH_MYCARE },
  [Code.GET_CARE_NOW]: { icon: Icon.CLOCK, tag: ACTIONS.GET_CARE_NOW_TILE },
  [Code.LIBERTYDENTAL_OH_MYCARE]: { icon: Icon.TOOTH, tag: ACTIONS.LIBERTYDENTAL_OH_MYCARE },
  [Code.MSS_PROGRAM]: { icon: Icon.HOSPITAL_3, tag: ACTIONS.MORE_OPTIONS_CARD_MSS_PROGRAM },
  [Code.URGENT_CARE]: { icon: Icon.AMBULANCE, tag: ACTIONS.URGENT_CARE_TILE },
  [Code.VIRTUAL_CARE]: { icon: Icon.VIDEO_CONFERENCE, tag: ACTIONS.VIRTUAL_CARE_TILE },
  [Code.VISION_PLUS]: { icon: Icon.GLASSES, tag: ACTIONS.VISION_PLUS_TILE },
};

export interface MoreSearchOptionsParams extends MoreSearchOptionsRequest {
  /** Runs the search of an option. */
  onCardPress: (option: MoreSearchOption) => void;
}

export function useMoreSearchOptions({ careType, contractUid, onCardPress, prefix }: MoreSearchOptionsParams) {
  const { content, getIconNode, metrics, navigation, navigationHandler, providerFinderService, styles } =
    useProviderFinderContext('moreSearchOption');
  const { hasMedicareSupplementPlan, isGetCareNowEnabled } = useValidatePlanEligibility();
  const { openDrawer } = useInformationDrawer();
  // The result screen may be absent. Then options that need a search, and Get Care Now with them,
  // find no action and are left out.
  const canSearch = useHasScreen()(Screen.SEARCH_RESULTS);
  const [readOptions] = useAsyncResource(providerFinderService.getMoreSearchOptions, {
    careType,
    contractUid,
    prefix,
  });

  // Returns the action without running it, and undefined where the option cannot be followed. It
  // is called while rendering to filter the cards and again on a press, so it must stay free of
  // side effects.
  function getAction(option: MoreSearchOption): (() => void) | undefined {
    const { actionType, code, url } = option;
    switch (actionType) {
      case Action.EXTERNAL_NAVIGATION:
        return url ? () => openOutside(url) : undefined;
      case Action.INTERNAL_NAVIGATION:
        // Get Care Now is the one internal target. Other codes with this action type yield no
        // card.
        return code === Code.GET_CARE_NOW && isGetCareNowEnabled && canSearch
          ? () => navigation.navigate(Screen.GET_CARE_NOW)
          : undefined;
      case Action.INTERNAL_QWP_NAVIGATION:
        // Asks the host first, because the virtual care hub lies outside these screens.
        return code === Code.VIRTUAL_CARE && navigationHandler.canLinkTo(AppUrl.VIRTUAL_CARE_HUB)
          ? () => navigationHandler.linkTo({ action: AppUrl.VIRTUAL_CARE_HUB })
          : undefined;
      default:
        // Any other action type counts as a search, which the caller runs.
        return canSearch ? () => onCardPress(option) : undefined;
    }
  }

  function onCardPressAction(option: MoreSearchOption) {
    // Comes before tracking and action: with a Medicare supplement plan every card opens the
    // explanation instead, and the press is not tracked.
    if (hasMedicareSupplementPlan) {
      openDrawer(Feature.MEDICARE_SUPPLEMENT);
      return;
    }
    // The option's own tag only decides whether to track. The tag that is sent comes from cards.
    if (option.dataAnalyticsTag) metrics.trackAction(cards[option.code].tag);
    getAction(option)?.();
  }

  // Labels arrive from the service as plain strings, so a lookup may miss. The wider type makes
  // the missing text visible to the compiler.
  const texts: Partial<Record<string, string>> = content;
  const options = readOptions().flatMap((option) => {
    const { label } = option;
    const title = texts[label];
    // An empty array vanishes in flatMap. For example, a Get Care Now option with a title still
    // drops out while isGetCareNowEnabled is false.
    if (!title || !getAction(option)) return [];
    return {
      icon: getIconNode(cards[option.code].icon),
      isExternal: option.actionType === Action.EXTERNAL_NAVIGATION,
      label,
      onPress: () => onCardPressAction(option),
      subtitle: texts[option.tileDetails],
      title,
    };
  });
  return { content, getIconNode, options, styles };
}
