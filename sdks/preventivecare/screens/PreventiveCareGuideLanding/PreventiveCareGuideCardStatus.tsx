/*
 * Draws the strip at the foot of a service card: a plain view for a done or pending service, and a
 * button that opens the mark-as-done drawer for every other status. The forms share one label
 * builder and differ in colours and background.
 */
import { View } from 'react-native';

import { Icon, PreventiveCareGuide } from '@core/models';
import { Text, Touchable } from '@ui';

import { useOpenMarkAsDoneDrawer } from '../../hooks/useMarkAsDoneDrawer';
import { usePreventiveCareGuideContext } from '../../PreventiveCareGuideContext';
import type { PreventiveCareSummary } from '../../services/types';
import { PREVENTIVE_CARE_GUIDE_TAGS } from '../../tags';

const { DONE, MARK_AS_DONE, PENDING } = PreventiveCareGuide.ServiceStatusCode;

export function PreventiveCareGuideCardStatus({ item: { code, serviceStatusCode } }: { item: PreventiveCareSummary }) {
  const { content, getIcon, styles: sheets, theme } = usePreventiveCareGuideContext();
  const styles = sheets.preventiveCareGuideCardStatusButtons;
  // Called before the early returns because React needs the same hooks on each render, even when
  // no button is drawn.
  const openDrawer = useOpenMarkAsDoneDrawer(code, PREVENTIVE_CARE_GUIDE_TAGS.ACTIONS.MARK_AS_DONE_LANDING_BUTTON);
  const { black, darkGray, primary, white } = theme.colorScheme;

  // The icon takes the text colour unless given its own, as in the button with primary text and a
  // dark grey icon.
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
  // The service title in aria-label tells the buttons of several cards apart.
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
