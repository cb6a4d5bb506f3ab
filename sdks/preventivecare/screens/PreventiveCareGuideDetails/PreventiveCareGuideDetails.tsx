import { View } from 'react-native';

import { Illustration, Text } from '@ui';

import { MarkAsDoneDrawer } from '../../components/MarkAsDoneDrawer';
import { CollapsingHeaderScroll } from './CollapsingHeaderScroll';
import { PreventiveCareGuideProvider } from './PreventiveCareGuideProvider';
import { ServiceDetailsHistory } from './ServiceDetailsHistory';
import { usePreventiveCareGuide } from './usePreventiveCareGuide';

export function PreventiveCareGuideScreenDetails() {
  const { careSummary, content, icon, styles, titleRef } = usePreventiveCareGuide();
  return (
    <CollapsingHeaderScroll header={<Illustration icon={icon} width={180} />}>
      <View style={styles.section}>
        <Text ref={titleRef} h2 role="heading" style={styles.text}>
          {content.title}
        </Text>
        <Text style={styles.text}>{content.description}</Text>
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
