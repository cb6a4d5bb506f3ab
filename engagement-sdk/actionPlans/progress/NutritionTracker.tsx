import { BodyCopy, Button, ButtonType } from '@components';
import { ImageBackground, View } from 'react-native';

import { Text } from '@ui';

import { EngagementRoutes } from '../../contract';
import { useContent, useEngagementSdk, useImages, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { ActionPlanType } from '../viewModels/ActionPlanProgressViewModel';

const tagOf = (plan: string) => `Action Plans - ${plan} - Nutrition Tracker - Get Started Button`;

/** The plans to which food matters, by the tag of the card's button. */
export const NutritionTrackerAnalyticsTags: Partial<Record<ActionPlanType, string>> = {
  [ActionPlanType.EatHealthy]: tagOf('Eat Healthy'),
  [ActionPlanType.GetActive]: tagOf('Get Active'),
  [ActionPlanType.HealthyWeight]: tagOf('Achieve a Healthy Weight'),
  [ActionPlanType.IncreaseEnergy]: tagOf('Increase Energy'),
};

export function NutritionTracker() {
  const { progress } = useContent().actionPlans;
  const { track } = useEngagementSdk();
  const { png, svg } = useImages();
  const styles = useStyles().actionPlans.progress;
  const [viewModel] = useViewModel('actionPlanProgress');

  const onPress = () => {
    viewModel.onPressContinue();
    const type = viewModel.activeActionPlanType;
    track(EngagementRoutes.ACTION_PLAN_PROGRESS, (type && NutritionTrackerAnalyticsTags[type]) ?? '');
  };

  return (
    <View style={styles.yourDevicesContainer}>
      <Text role="heading" style={styles.nutrionTrackerTitle}>
        {progress.nutritionTrackerTitle}
      </Text>
      <ImageBackground
        imageStyle={{ height: '100%', width: '100%' }}
        resizeMode="cover"
        source={png.nutritionTrackerCardBackground}
        style={styles.nutritionTrackerCardBackground}
      >
        <View style={styles.nutritionTrackerCard}>
          <svg.NutritionTrackerCard />
          <View style={styles.nutritionTrackerTexts}>
            <BodyCopy styleOverrides={{ bodyCopy: styles.nutritionTrackerCardContent }}>
              {progress.nutritionTrackerCardContent}
            </BodyCopy>
            <Button
              buttonText={progress.nutritionTrackerButton}
              onPress={onPress}
              styleOverrides={{ stretchGuard: { alignSelf: 'flex-start', flex: 0 } }}
              testID="engagement.actionPlans.nutritionTracker"
              type={ButtonType.LARGE_SECONDARY_WHITE}
            />
          </View>
        </View>
      </ImageBackground>
    </View>
  );
}
