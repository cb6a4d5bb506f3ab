/*
 * Turns the outcome of a search into the message shown over the results and decides whether live
 * chat is offered. The radius, rules and record count select a content key, whose text is then
 * filled with the count, the place and the distance. The provider finder context supplies the
 * texts, feature flags, metrics and navigation.
 */
import { formatMarkdown } from '@core/format';
import { AppUrl, ProviderFinder } from '@core/models';

import { ProviderFinderFeatures } from '../../contract';
import { useProviderFinderContext } from '../../ProviderFinderContext';
import type { VisibilityRule } from '../../services/wire';
import { PROVIDER_FINDER_TAGS } from '../../tags';

const { RuleCode, RuleFieldName } = ProviderFinder;

export interface SearchResultAlertsProps {
  /** In miles, where nothing was found within the usual distance. */
  increasedRadius?: number;
  rules?: VisibilityRule[];
  totalRecords?: number;
}

/**
 * One rule must carry both the code and the field name; the two spread over separate rules do not
 * count. A rule without a `fieldList` never matches.
 */
const isExpanded = (rules: readonly VisibilityRule[]) =>
  rules.some(
    ({ code, fieldList }) =>
      code === RuleCode.IMPROVED_SEARCH_CRITERIA &&
      fieldList?.some(({ name }) => name === RuleFieldName.REMOVED_SUBSPECIALTIES),
  );

/**
 * A missing count reads as zero. Without a radius, 12 records give no alert and 0 give
 * `PA_NO_RESULTS`. With a radius of 50 and 3 records the answer is `PA_RESULT_INCREASED_RADIUS`,
 * unless the rules show that the specialty was expanded: that test comes first and wins.
 */
function chooseAlert({ increasedRadius, rules = [], totalRecords }: SearchResultAlertsProps) {
  if (!increasedRadius) return totalRecords ? undefined : 'PA_NO_RESULTS';
  if (isExpanded(rules)) return totalRecords ? 'PA_RESULT_EXPANDED_SPECIALITY' : 'PA_NO_RESULT_EXPANDED_SPECIALITY';
  return totalRecords ? 'PA_RESULT_INCREASED_RADIUS' : 'PA_NO_RESULT_INCREASED_RADIUS';
}

/**
 * The context is spread first, so the members added after it take precedence over any of the same
 * name. The place is named by zip code, then city, then name, and an empty value falls through to
 * the next.
 */
export function useSearchResultAlerts(result: SearchResultAlertsProps) {
  const context = useProviderFinderContext('searchResultAlerts');
  const { content, features, metrics, navigationHandler, state } = context;
  const { increasedRadius, totalRecords } = result;
  const alert = chooseAlert(result);
  const place = state.selectedLocation;

  return {
    ...context,
    alertContent:
      alert &&
      formatMarkdown(content[alert], {
        CNT: totalRecords,
        LOC: place?.zipCode || place?.city || place?.name,
        RDS: increasedRadius,
      }),
    // The press is tracked before the link is followed.
    onLiveChatPress() {
      metrics.trackAction(PROVIDER_FINDER_TAGS.ACTIONS.CHAT_LIVE_AGENT);
      navigationHandler.linkTo({ action: AppUrl.CHATBOT, params: { livePerson: true } });
    },
    showChatLiveAgentLink:
      !totalRecords &&
      features.isEnabled(ProviderFinderFeatures.FC_LIVE_CHAT_SUPPORT) &&
      navigationHandler.canLinkTo(AppUrl.CHATBOT),
  };
}
