import { useState } from 'react';
import { View } from 'react-native';

import { Benefits, Icon } from '@core/models';
import { useAsyncResource } from '@core/sdk';
import { consoleLog } from '@core/utils';
import { Circle, Drawer, Text, Touchable } from '@ui';

import { useBenefitsContextOnly } from '../../BenefitsContext';
import { BENEFITS_TAGS, type PlanBenefitDetail } from '../../contract';
import { useTextColumn } from '../../hooks/useTextColumn';
import { useBenefitSummaryContext } from '../../screens/BenefitSummary/BenefitSummaryContext';
import { NetworkColumns } from '../Details/NetworkColumns';
import { ValueBasedProvider } from '../ValueBasedProvider';
import { getCostShareColumns } from './costShareColumns';

const { EMERGENCY_ROOM, EXAM_VISIT, URGENT_CARE_CENTER } = Benefits.CostShareType;
const { ACTIONS } = BENEFITS_TAGS;

const costShareTypes: Partial<Record<string, { icon: Icon; tag: string }>> = {
  [EMERGENCY_ROOM]: { icon: Icon.DOCTORS_BAG, tag: ACTIONS.COST_SHARE_EMERGENCY_ROOM },
  [EXAM_VISIT]: { icon: Icon.AMBULANCE, tag: ACTIONS.COST_SHARE_EXAM_VISIT },
  [URGENT_CARE_CENTER]: { icon: Icon.MEDICAL_DOCTOR, tag: ACTIONS.COST_SHARE_URGENT_CARE },
};

interface PlanAtGlanceProps {
  coverageKey: string;
  isValueBasedProvider?: boolean;
}

function CostShareCard({
  description,
  isValueBasedProvider,
  situations,
  title,
}: PlanBenefitDetail & Pick<PlanAtGlanceProps, 'isValueBasedProvider'>) {
  const {
    content,
    getIcon,
    metrics,
    styles: { parts, viewCostShareCard: styles },
  } = useBenefitsContextOnly();
  const [showCostShareDrawer, setShowCostShareDrawer] = useState(false);
  const onDrawerClose = () => setShowCostShareDrawer(false);
  const { planDocumentLayoutYCoordinate, scrollHandler } = useBenefitSummaryContext();
  const column = useTextColumn(84);
  const type = costShareTypes[description];
  if (!type) consoleLog.warn(`No icon for the cost share type ${description}`);

  function handleCardPress() {
    setShowCostShareDrawer(true);
    if (type) metrics.trackAction(type.tag);
  }

  return (
    <>
      <Touchable aria-label={title} onPress={handleCardPress} style={[styles.container, column]}>
        <Circle dark size={36}>
          {getIcon(type?.icon ?? Icon.AMBULANCE, { style: styles.circleIcon })}
        </Circle>
        <Text bodySmall style={parts.centeredText}>
          {title}
        </Text>
      </Touchable>
      <Drawer onRequestClose={onDrawerClose} title={title} visible={showCostShareDrawer}>
        {situations.map((situation, index) => (
          <View key={index} style={styles.lineContainer}>
            <Text h4 accessibilityRole="header" style={parts.header}>
              {situation.description}
            </Text>
            {situation.serviceRanges.map((range) => (
              <View key={range.rangeDescription} style={parts.stack}>
                {range.rangeDescription ? <Text h5>{range.rangeDescription}</Text> : null}
                <NetworkColumns columns={getCostShareColumns(range, content.costShareContent)} />
              </View>
            ))}
          </View>
        ))}
        {isValueBasedProvider && (
          <ValueBasedProvider
            isShowDocumentInfoOnly
            onModalClosePress={onDrawerClose}
            planDocumentLayoutYCoordinate={planDocumentLayoutYCoordinate}
            scrollHandler={scrollHandler}
          />
        )}
      </Drawer>
    </>
  );
}

export function PlanAtGlance({ coverageKey, isValueBasedProvider }: PlanAtGlanceProps) {
  const { benefitsService, content, styles } = useBenefitsContextOnly();
  const [readDetails] = useAsyncResource(benefitsService.getPlanBenefitDetails, coverageKey);
  const planAtGlanceData = readDetails();
  if (planAtGlanceData.length === 0) return <Text bodySmall>{content.benefitSummary.dataNotFound}</Text>;

  return (
    <>
      <Text bodySmall>{content.planAtGlance.subTitle}</Text>
      <View style={styles.planAtGlanceStyles.costShareCardContainer}>
        {planAtGlanceData.map((detail) => (
          <CostShareCard key={detail.name} {...detail} isValueBasedProvider={isValueBasedProvider} />
        ))}
      </View>
    </>
  );
}
