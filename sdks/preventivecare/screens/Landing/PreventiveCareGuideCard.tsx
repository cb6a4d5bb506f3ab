import { View } from 'react-native';

import { Icon, PreventiveCareGuide } from '@core/models';
import { Card, CardContent, Circle, Text, Touchable, useHasLargeText } from '@ui';

import { ServiceCycle } from '../../components/ServiceCycle';
import { Screen } from '../../contract';
import { useOpenMarkAsDoneDrawer } from '../../hooks/useMarkAsDoneDrawer';
import { usePreventiveCareGuideContext } from '../../PreventiveCareGuideContext';
import type { PreventiveCareSummary } from '../../services/types';
import { PREVENTIVE_CARE_GUIDE_TAGS } from '../../tags';
import { SERVICES } from '../../utils/preventiveServices';

const { DONE, MARK_AS_DONE, PENDING } = PreventiveCareGuide.ServiceStatusCode;

export function PreventiveCareGuideCard({ item }: { item: PreventiveCareSummary }) {
  const { content, getIcon, navigation, styles: sheets, theme } = usePreventiveCareGuideContext();
  const styles = sheets.preventiveCareGuideCard;
  const { code } = item;
  const showsPicture = !useHasLargeText();

  return (
    <Card testID={`preventiveCareGuide.card.${code}`}>
      <Touchable onPress={() => navigation.navigate(Screen.DETAILS, { code })} style={styles.summary}>
        {showsPicture && (
          <Circle color={theme.colorScheme.utility5} innerSize={30} size={56}>
            {getIcon(SERVICES[code].icon, { style: styles.icon })}
          </Circle>
        )}
        <View style={styles.details}>
          <Text h3>{content.services[code].title}</Text>
          <Text bodySmall style={styles.description}>
            {content.services[code].description}
          </Text>
          <ServiceCycle />
        </View>
        {getIcon(Icon.ANGLE_RIGHT, { style: styles.arrow })}
      </Touchable>
      <CardContent position="footer">
        <PreventiveCareGuideCardStatus item={item} />
      </CardContent>
    </Card>
  );
}

function PreventiveCareGuideCardStatus({ item: { code, serviceStatusCode } }: { item: PreventiveCareSummary }) {
  const { content, getIcon, styles: sheets, theme } = usePreventiveCareGuideContext();
  const styles = sheets.preventiveCareGuideCardStatusButtons;
  const openDrawer = useOpenMarkAsDoneDrawer(code, PREVENTIVE_CARE_GUIDE_TAGS.ACTIONS.MARK_AS_DONE_LANDING_BUTTON);
  const { black, darkGray, primary, white } = theme.colorScheme;

  const label = (icon: Icon, color: string, iconColor = color) => (
    <>
      {getIcon(icon, { fill: iconColor, style: styles.icon })}
      <Text h5 style={[styles.text, { color }]}>
        {content.serviceStatus[serviceStatusCode]}
      </Text>
    </>
  );

  if (serviceStatusCode === DONE) return <View style={[styles.strip, styles.done]}>{label(Icon.OK, white)}</View>;
  if (serviceStatusCode === PENDING)
    return <View style={[styles.strip, styles.pendingClaim]}>{label(Icon.OK, black)}</View>;
  return (
    <Touchable
      aria-label={`${content.serviceStatus[MARK_AS_DONE]}, ${content.services[code].title}`}
      onPress={openDrawer}
      style={[styles.strip, styles.markAsDone]}
    >
      {label(Icon.CIRCLE, primary, darkGray)}
    </Touchable>
  );
}
