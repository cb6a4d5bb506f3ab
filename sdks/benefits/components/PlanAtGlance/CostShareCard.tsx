/*
 * Shows a service as an icon tile that opens a drawer with its cost shares. The drawer goes
 * through the situations, then their service ranges, and turns each range into network columns by
 * way of getCostShareColumns. useCostShareCard holds the drawer's state and handlers and supplies
 * the icon's name.
 */
import { View } from 'react-native';

import { Circle, Drawer, Text, Touchable } from '@ui';

import type { PlanBenefitDetail } from '../../contract';
import { useTextColumn } from '../../hooks/useTextColumn';
import { NetworkColumns } from '../Details/NetworkColumns';
import { ValueBasedProvider } from '../ValueBasedProvider/ValueBasedProvider';
import { getCostShareColumns } from './costShareColumns';
import { useCostShareCard } from './useCostShareCard';

export function CostShareCard({
  description,
  isValueBasedProvider,
  situations,
  title,
}: PlanBenefitDetail & { isValueBasedProvider?: boolean }) {
  // The same onDrawerClose is passed to the drawer and to the provider section inside it, so
  // either can close the drawer.
  const { costShareContent, getIcon, handleCardPress, iconName, onDrawerClose, parts, showCostShareDrawer, styles } =
    useCostShareCard(description);
  const column = useTextColumn(84);

  // Dividers go on situations after the first, so three situations get two. Ranges are keyed by
  // rangeDescription, which must therefore be unique within a situation; an empty one gets no
  // heading, but its columns still appear.
  return (
    <>
      <Touchable aria-label={title} onPress={handleCardPress} style={[styles.container, column]}>
        <Circle dark size={36}>
          {getIcon(iconName, { style: styles.circleIcon })}
        </Circle>
        <Text bodySmall style={parts.centeredText}>
          {title}
        </Text>
      </Touchable>
      <Drawer onRequestClose={onDrawerClose} title={title} visible={showCostShareDrawer}>
        {situations.map((situation, index) => (
          <View key={index} style={[styles.lineContainer, index > 0 && styles.divided]}>
            <Text h4 role="heading" style={parts.header}>
              {situation.description}
            </Text>
            {situation.serviceRanges.map((range) => (
              <View key={range.rangeDescription} style={parts.stack}>
                {range.rangeDescription ? <Text h5>{range.rangeDescription}</Text> : null}
                <NetworkColumns columns={getCostShareColumns(range, costShareContent)} />
              </View>
            ))}
          </View>
        ))}
        {isValueBasedProvider && <ValueBasedProvider isShowDocumentInfoOnly onModalClosePress={onDrawerClose} />}
      </Drawer>
    </>
  );
}
