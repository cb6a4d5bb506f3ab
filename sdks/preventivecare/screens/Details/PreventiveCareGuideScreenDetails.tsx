import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';

import { useAnalyticsOnFocus } from '@core/hooks';
import { Illustration, Text } from '@ui';

import { MarkAsDoneDrawer } from '../../components/MarkAsDoneDrawer';
import type { PreventiveCareGuideParamList, Screen } from '../../contract';
import { usePreventiveCares } from '../../hooks/usePreventiveCares';
import { usePreventiveCareGuideContext } from '../../PreventiveCareGuideContext';
import { SERVICES } from '../../utils/preventiveServices';
import { CollapsingHeaderScroll } from './CollapsingHeaderScroll';
import { PreventiveCareGuideProvider } from './PreventiveCareGuideProvider';
import { ServiceDetailsHistory } from './ServiceDetailsHistory';

export function PreventiveCareGuideScreenDetails() {
  const { content, getIcon, styles: sheets } = usePreventiveCareGuideContext();
  const styles = sheets.preventiveCareGuide;
  const { code } = useRoute<RouteProp<PreventiveCareGuideParamList, Screen.DETAILS>>().params;
  useAnalyticsOnFocus({ tag: SERVICES[code].stateTag });
  const careSummary = usePreventiveCares().find((summary) => summary.code === code);

  return (
    <CollapsingHeaderScroll header={<Illustration icon={getIcon(SERVICES[code].icon)} width={180} />}>
      <View style={styles.section}>
        <Text h2 role="heading" style={styles.text}>
          {content.services[code].title}
        </Text>
        <Text style={styles.text}>{content.services[code].description}</Text>
      </View>
      {careSummary && (
        <>
          <PreventiveCareGuideProvider careSummary={careSummary} />
          <View style={styles.section}>
            <ServiceDetailsHistory careSummary={careSummary} />
          </View>
        </>
      )}
      <MarkAsDoneDrawer />
    </CollapsingHeaderScroll>
  );
}
