import { useState } from 'react';

import { Benefits, Icon } from '@core/models';
import { consoleLog } from '@core/utils';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { BENEFITS_TAGS } from '../../contract';

const { EMERGENCY_ROOM, EXAM_VISIT, URGENT_CARE_CENTER } = Benefits.CostShareType;
const { ACTIONS } = BENEFITS_TAGS;

const costShareTypes: Partial<Record<string, { icon: Icon; tag: string }>> = {
  [EMERGENCY_ROOM]: { icon: Icon.AMBULANCE, tag: ACTIONS.COST_SHARE_EMERGENCY_ROOM },
  [EXAM_VISIT]: { icon: Icon.DOCTORS_BAG, tag: ACTIONS.COST_SHARE_EXAM_VISIT },
  [URGENT_CARE_CENTER]: { icon: Icon.MEDICAL_DOCTOR, tag: ACTIONS.COST_SHARE_URGENT_CARE },
};

export function useCostShareCard(description: string) {
  const { content, getIcon, metrics, styles } = useBenefitsContextOnly();
  const [showCostShareDrawer, setShowCostShareDrawer] = useState(false);
  const type = costShareTypes[description];
  if (!type) consoleLog.warn(`No icon for the cost share type ${description}`);

  function handleCardPress() {
    setShowCostShareDrawer(true);
    if (type) metrics.trackAction(type.tag);
  }

  return {
    costShareContent: content.costShareContent,
    getIcon,
    handleCardPress,
    iconName: type?.icon ?? Icon.AMBULANCE,
    onDrawerClose: () => setShowCostShareDrawer(false),
    parts: styles.parts,
    showCostShareDrawer,
    styles: styles.viewCostShareCard,
  };
}
