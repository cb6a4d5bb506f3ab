import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { View } from 'react-native';

import { usePageAlert } from '@ui';

import { useScrollContext } from '../../components/DashboardScrollContext';
import { BrandChangeAlert } from '../../components/Widgets/banners/BrandChangeAlert';
import { NationsBenefitsBanner } from '../../components/Widgets/banners/NationsBenefitsBanner';
import { DashboardFeatures } from '../../contract';
import { useDashboardContext } from '../../DashboardContext';

/** The strips directly under the header. The host queues its own here, such as the notice of a second plan. */
export function HomeAlerts() {
  const { features, styles } = useDashboardContext('homeScreen');
  const { newestId, renderAlerts } = usePageAlert();
  const { scrollToTop } = useScrollContext();
  const seenId = useRef(newestId);

  // What another screen reports here would stay above the part of the page that the member left.
  useFocusEffect(
    useCallback(() => {
      if (newestId !== undefined && newestId !== seenId.current) scrollToTop();
      seenId.current = newestId;
    }, [newestId, scrollToTop]),
  );
  const isRedesigned = features.isEnabled(DashboardFeatures.GENERATIVE_AI_LANDING_PAGE_REDESIGN);
  return (
    <View style={[styles.pageAlertContainer, isRedesigned && styles.pageAlertContainerRedesigned]}>
      {renderAlerts()}
      {features.isEnabled(DashboardFeatures.BRAND_CHANGE_ALERT) && <BrandChangeAlert />}
      <NationsBenefitsBanner />
    </View>
  );
}
