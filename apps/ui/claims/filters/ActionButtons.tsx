/*
 * Draws the reset and apply buttons of a filter form and hands each press to its callback. It
 * holds no filter state, so what resetting or applying means is up to the parent. Both buttons get
 * expand on mobile only.
 */
import { Button } from '@microapps/ui';
import { View } from 'react-native';

import { useClaimsMicroappContext } from '../useClaimsMicroappContext';

interface ActionButtonsProps {
  onFiltersApply: () => void;
  onFiltersReset: () => void;
}

export function ActionButtons({ onFiltersApply, onFiltersReset }: ActionButtonsProps) {
  const { analyticsId, content, isMobile, styles, testId } = useClaimsMicroappContext('actionButtons');
  return (
    <View style={styles.container}>
      <Button
        analytics={analyticsId`reset-filters-click`}
        expand={isMobile}
        label={content.resetAllFilters}
        onPress={onFiltersReset}
        testID={testId`reset-filters-button`}
        variant="outlined"
      />
      <Button
        analytics={analyticsId`apply-filters-click`}
        expand={isMobile}
        label={content.applyAllFilters}
        onPress={onFiltersApply}
        testID={testId`apply-filters-button`}
      />
    </View>
  );
}
