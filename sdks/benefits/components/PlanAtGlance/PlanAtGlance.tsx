import { useState } from 'react';
import { View } from 'react-native';

import { Benefits, Icon } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import { consoleLog } from '@core/utils';
import { Circle, Drawer, Text, Touchable } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { BENEFITS_TAGS, type PlanBenefitDetail } from '../../contract';
import { getCostShareContent } from '../../costShares';

const { EMERGENCY_ROOM, EXAM_VISIT, URGENT_CARE_CENTER } = Benefits.CostShareType;
const { ACTIONS } = BENEFITS_TAGS;

const costShareTypes: Partial<Record<string, { icon: Icon; tag: string }>> = {
  [EMERGENCY_ROOM]: { icon: Icon.DOCTORS_BAG, tag: ACTIONS.COST_SHARE_EMERGENCY_ROOM },
  [EXAM_VISIT]: { icon: Icon.AMBULANCE, tag: ACTIONS.COST_SHARE_EXAM_VISIT },
  [URGENT_CARE_CENTER]: { icon: Icon.MEDICAL_DOCTOR, tag: ACTIONS.COST_SHARE_URGENT_CARE },
};

function CostShareCard({ description, situations, title }: PlanBenefitDetail) {
  const {
    content,
    getIcon,
    metrics,
    styles: { parts, viewCostShareCard: styles },
  } = useBenefitsContextOnly();
  const [showCostShareDrawer, setShowCostShareDrawer] = useState(false);
  const type = costShareTypes[description];
  if (!type) consoleLog.warn(`No icon for the cost share type ${description}`);

  function handleCardPress() {
    setShowCostShareDrawer(true);
    if (type) metrics.trackAction(type.tag);
  }

  return (
    <>
      <Touchable aria-label={title} onPress={handleCardPress} style={styles.container}>
        <Circle dark size={36}>
          {getIcon(type?.icon ?? Icon.AMBULANCE, { style: styles.circleIcon })}
        </Circle>
        <Text bodySmall style={parts.centeredText}>
          {title}
        </Text>
      </Touchable>
      <Drawer onRequestClose={() => setShowCostShareDrawer(false)} title={title} visible={showCostShareDrawer}>
        {situations.map((situation, index) => (
          <View key={index} style={styles.lineContainer}>
            <Text h4 accessibilityRole="header" style={parts.header}>
              {situation.description}
            </Text>
            {situation.serviceRanges.flatMap(({ networkListData, rangeDescription }) =>
              networkListData.map((network) => (
                <View key={rangeDescription + network.networkId} accessible>
                  <Text h5>{[rangeDescription, network.description].filter(Boolean).join(' · ')}</Text>
                  {network.costShares.map((line, lineIndex) => (
                    <Text key={lineIndex} bodySmall>
                      {getCostShareContent(line, content.costShareContent.costShareDisplayValues) ?? line.displayValue}
                    </Text>
                  ))}
                </View>
              )),
            )}
          </View>
        ))}
      </Drawer>
    </>
  );
}

export function PlanAtGlance({ coverageKey }: { coverageKey: string }) {
  const { benefitsService, content, styles } = useBenefitsContextOnly();
  const [readDetails] = useAsyncResource(benefitsService.getPlanBenefitDetails, coverageKey);
  const planAtGlanceData = readDetails();
  if (planAtGlanceData.length === 0) return <Text bodySmall>{content.benefitSummary.dataNotFound}</Text>;

  return (
    <>
      <Text bodySmall>{content.planAtGlance.subTitle}</Text>
      <View style={styles.planAtGlanceStyles.costShareCardContainer}>
        {planAtGlanceData.map((detail) => (
          <CostShareCard key={detail.name} {...detail} />
        ))}
      </View>
    </>
  );
}
