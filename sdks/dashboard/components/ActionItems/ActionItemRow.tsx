import type { Ref } from 'react';
import { type HostInstance, View } from 'react-native';

import { formatLabel } from '@core/format';
import { type Dashboard, Icon } from '@core/models';
import { Text, Touchable, useHasLargeText } from '@ui';
import { MarkdownRenderer } from '@ui/markdown';

import type { ActionItem } from '../../contract';
import { useDashboardContextOnly } from '../../DashboardContext';

const CATEGORY_ICONS: Record<Dashboard.ActionItem.Category, Icon> = {
  BENEFITS: Icon.HEART_HEALTH,
  BILL_PAY: Icon.BANK_CARDS,
  CARE: Icon.HONESTY,
  KESTROVA_PHARMACY: Icon.KESTROVA_RX,
  PHARMACY: Icon.RX_PILL_BOTTLE,
  PROFILE: Icon.USER_MALE_CIRCLE,
  PROGRAMS: Icon.APPOINTMENT_REMINDERS,
};

const getActionItemIcon = (category?: Dashboard.ActionItem.Category) =>
  category ? CATEGORY_ICONS[category] : Icon.APPOINTMENT_REMINDERS;

interface ActionItemRowProps {
  hasSeparator: boolean;
  item: ActionItem;
  onDeletePress?: (item: ActionItem) => void;
  /** Without it the row is only a record. */
  onPress?: () => void;
  /** Of the link. */
  ref?: Ref<HostInstance>;
}

export function ActionItemRow({ hasSeparator, item, onDeletePress, onPress, ref }: ActionItemRowProps) {
  const { content, getIcon, styles: sheets } = useDashboardContextOnly();
  const styles = sheets.actionItem;
  const hasLargeText = useHasLargeText();
  const onRemove = item.isDismissible ? onDeletePress : undefined;

  const summary = (
    <>
      {!hasLargeText && (
        <View style={styles.iconContainer}>{getIcon(getActionItemIcon(item.category), { style: styles.icon })}</View>
      )}
      <View style={styles.texts}>
        <Text h5>{item.headerContent}</Text>
        {item.content ? (
          <MarkdownRenderer
            html={item.content}
            styles={{ text: styles.body }}
            renderOptions={{ bodyPreset: 'bodySmall', headerScope: 5 }}
          />
        ) : null}
        {onPress && item.contentCTA ? (
          <Text bodySmall bold style={styles.callToAction}>
            {item.contentCTA}
          </Text>
        ) : null}
      </View>
      {onPress && !onRemove && getIcon(Icon.CHEVRON_RIGHT_ROUND, { style: styles.chevron })}
    </>
  );

  return (
    <View style={[styles.row, hasSeparator && styles.separator]} testID="dashboard.actionItem">
      {onPress ? (
        <Touchable ref={ref} onPress={onPress} role="link" style={styles.link}>
          {summary}
        </Touchable>
      ) : (
        <View style={styles.link}>{summary}</View>
      )}
      {onRemove && (
        <Touchable
          aria-label={formatLabel(content.actionItems.removeAccessibilityLabel, { title: item.headerContent })}
          onPress={() => onRemove(item)}
          style={styles.remove}
        >
          {getIcon(Icon.DELETE, { style: styles.removeIcon })}
        </Touchable>
      )}
    </View>
  );
}
