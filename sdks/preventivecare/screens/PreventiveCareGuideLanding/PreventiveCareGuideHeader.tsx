/*
 * Draws the top of the landing screen: picture, heading, description, member details and progress.
 * Texts and styles come from the context, and so do the member details, which their own component
 * reads; only the list of services is passed in.
 */
import { View } from 'react-native';

import { Icon } from '@core/models';
import { Illustration, ScrollViewContentNoPadding, Text } from '@ui';

import { usePreventiveCareGuideContext } from '../../PreventiveCareGuideContext';
import type { PreventiveCareSummary } from '../../services/types';
import { PreventiveCareGuideMemberInfo } from './PreventiveCareGuideMemberInfo';
import { PreventiveCareProgressBar } from './PreventiveCareProgressBar';

interface PreventiveCareGuideHeaderProps {
  /**
   * Used only for the progress bar, which draws nothing for an empty list.
   */
  services: PreventiveCareSummary[];
}

export function PreventiveCareGuideHeader({ services }: PreventiveCareGuideHeaderProps) {
  const { content, getIcon, styles: sheets } = usePreventiveCareGuideContext();
  const styles = sheets.preventiveCareGuideHeader;

  return (
    <ScrollViewContentNoPadding top>
      <View style={styles.container}>
        <Illustration icon={getIcon(Icon.TEST_PARTIAL_PASSED)} style={styles.picture} width={150} />
        <Text h1 role="heading" style={styles.heading}>
          {content.preventiveCareGuide.header}
        </Text>
        <Text h4 style={styles.heading}>
          {content.preventiveCareGuide.description}
        </Text>
        <PreventiveCareGuideMemberInfo />
        <PreventiveCareProgressBar services={services} />
      </View>
    </ScrollViewContentNoPadding>
  );
}
