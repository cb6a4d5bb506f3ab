/*
 * Draws the banner above a questionnaire's categories: a background picture with the heading, a
 * description and a card for time and incentives. The texts and the picture come from the caller,
 * while the questionnaire's configuration, looked up by id, decides what the card shows.
 */
import { H1 } from '@components';
import { ImageBackground, type ImageSourcePropType, View } from 'react-native';

import { Text } from '@ui';

import type { EngagementContent } from '../../content';
import { useStyles } from '../../core/hooks';
import { useQuestionnaireConfig } from '../config/useQuestionnaireConfig';
import { EstimatedTimeAndIncentives } from '../dashboard/EstimatedTimeAndIncentives';

interface CategoryHeaderProps {
  content: EngagementContent['questionnaire']['categoryContent'];
  image: ImageSourcePropType;
  questionnaireId: string;
}

export function CategoryHeader({ content, image, questionnaireId }: CategoryHeaderProps) {
  // The configuration may be absent or have no category section. Then ui is undefined, all three
  // card flags are passed as undefined, and the heading and description still appear.
  const ui = useQuestionnaireConfig(questionnaireId)?.categoryFeatures?.ui;
  const { questionnaireCategoryHeader: styles } = useStyles();
  return (
    <View style={styles.mainContainer}>
      <ImageBackground imageStyle={styles.picture} resizeMode="cover" source={image} style={styles.backgroundImage}>
        <View style={styles.headerContainer}>
          <View style={styles.horizontalContainer}>
            <H1 maxFontSizeMultiplier={1.4} styleOverrides={{ h1: styles.headerTitle }}>
              {content.header}
            </H1>
            <Text accessibilityRole="text" style={styles.headerDescription}>
              {content.headerDesc}
            </Text>
          </View>
          <View style={styles.estimatedTimeAndIncentives}>
            <EstimatedTimeAndIncentives
              showEstimateTime={ui?.showEstimatedTime}
              showIncentives={ui?.showIncentives}
              visible={ui?.showEstimatedTimeAndIncentivesCard}
            />
          </View>
        </View>
      </ImageBackground>
    </View>
  );
}
