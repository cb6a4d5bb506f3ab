import { View } from 'react-native';

import { Icon, LuxonDateFormat } from '@core/models';
import { Circle, Text } from '@ui';

import { usePreventiveCareGuideContext } from '../../PreventiveCareGuideContext';
import type { PreventiveCareRecentService, PreventiveCareSummary } from '../../services/types';
import { ServiceStatusLabel } from './ServiceStatusLabel';

interface ServiceDetailsItemProps {
  careSummary: PreventiveCareSummary;
  isLastServiceItem: boolean;
  /** Without one, the line is that of the next service. */
  recentService?: PreventiveCareRecentService;
}

export function ServiceDetailsItem({ careSummary, isLastServiceItem, recentService }: ServiceDetailsItemProps) {
  const { content, getIcon, styles: sheets, theme } = usePreventiveCareGuideContext();
  const styles = sheets.serviceDetailsHistory;
  const date = recentService ? recentService.date : careSummary.nextServiceDate;
  const { firstName, lastName } = recentService?.practitioner ?? {};
  const provider = [lastName, firstName].filter(Boolean).join(', ');

  return (
    <View style={styles.item}>
      <View style={styles.timeline}>
        <Circle color={recentService ? theme.colorScheme.success : theme.colorScheme.gray} innerSize={14} size={26}>
          {getIcon(Icon.CHECKMARK, { style: styles.check })}
        </Circle>
        {!isLastServiceItem && <View style={styles.line} />}
      </View>
      <View style={[styles.body, !isLastServiceItem && styles.rule]}>
        <View style={styles.texts}>
          <Text h5>{content.services[careSummary.code].title}</Text>
          {date?.isValid && <Text bodySmall>{date.toFormat(LuxonDateFormat.MM_DD_YYYY)}</Text>}
          {provider ? <Text bodySmall>{provider}</Text> : null}
        </View>
        <ServiceStatusLabel nextServiceStatus={recentService ? undefined : careSummary.nextServiceStatus} />
      </View>
    </View>
  );
}
