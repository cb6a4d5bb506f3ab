import { useState } from 'react';

import { useAsyncResourceWhen } from '@core/sdk';

import { Screen } from '../../contract';
import { useIncentivesContext } from '../../IncentivesContext';
import { INCENTIVES_TAGS } from '../../tags';
import { AREAS, useIncentivesRoute } from '../../utils/areas';

export function useIncentivesPlanSelection() {
  const { content, features, incentivesService, metrics, navigation, styles } = useIncentivesContext();
  const { area, loadActiveChallenges } = useIncentivesRoute();
  const { analyticsName, comingSoon, multiContract } = AREAS[area];
  const mayChoose = features.isEnabled(multiContract) && !features.isEnabled(comingSoon);
  const [readEligibility] = useAsyncResourceWhen(mayChoose, incentivesService.getIncentiveEligibility, {
    loadActiveChallenges,
  });
  const [chosenId, setChosenId] = useState<string>();

  const { groups = [] } = readEligibility() ?? {};
  const groupDropdownItems = groups.map(({ groupId, planName }) => ({ label: planName, value: groupId }));
  const isMultiContract = groupDropdownItems.length > 1;

  return {
    content: content.planSelection,
    groupDropdownItems,
    groupId: isMultiContract ? chosenId : groupDropdownItems[0]?.value,
    isMultiContract,
    onCancelPress: () => navigation.goBack(),
    onNextPress() {
      if (!chosenId) return;
      metrics.trackAction(INCENTIVES_TAGS.ACTIONS.nextButton(analyticsName));
      navigation.navigate(Screen.INCENTIVES, { groupId: chosenId, loadActiveChallenges, path: area });
    },
    onPlanSelection(groupId: string) {
      metrics.trackAction(INCENTIVES_TAGS.ACTIONS.planTypeSelected(analyticsName));
      setChosenId(groupId);
    },
    styles: styles.incentivesPlanSelection,
  };
}
