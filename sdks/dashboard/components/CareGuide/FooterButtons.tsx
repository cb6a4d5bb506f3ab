/*
 * Draws the bottom of a guide level: one button whose title, busy state and press handler all come
 * from useFooterButtons for the given level. The handler reports analyticsTags.nextButton, and the
 * button's test id is testID with ".nextButton" added.
 */
import { View } from 'react-native';

import { Button } from '@ui';

import { useDashboardContext } from '../../DashboardContext';
import type { DigitalCareGuideLevel } from './progress';
import { useFooterButtons } from './useFooterButtons';

interface FooterButtonsProps {
  analyticsTags: { nextButton: string };
  currentLevel: DigitalCareGuideLevel;
  testID: string;
}

export function FooterButtons({ analyticsTags, currentLevel, testID }: FooterButtonsProps) {
  const { styles } = useDashboardContext('digitalCareGuide');
  const { isFinishing, onNextPress, title } = useFooterButtons(currentLevel, analyticsTags.nextButton);
  return (
    <View style={styles.footer}>
      <Button loading={isFinishing} onPress={onNextPress} testID={`${testID}.nextButton`} title={title} />
    </View>
  );
}
