/*
 * Draws one category as a pressable accordion header with its picture, title and state. It keeps
 * no state of its own: the spoken label, the styles and the press handler come from the list, and
 * a press hands back the whole category. A category without an image address gets no picture
 * source.
 */
import { AccordionHeader, AccordionSection, BodyCopy, Icon, IconNames } from '@components';
import { Image, View } from 'react-native';

import type { EngagementContent } from '../../content';
import { getEngagement } from '../../core/Engagement';
import type { SdkStyles } from '../../styles';
import { CategoryStatus, type QuestionnaireCategory } from '../records';

/** The pictures are on the content server, below the back end's address. */
const getCategoryWcsImage = (imageUrl: string) =>
  imageUrl ? { uri: `${getEngagement().serviceParams.basePath}/massets${imageUrl}` } : undefined;

interface CategoryItemProps {
  /**
   * Carries the progress in words, since the picture is hidden from screen readers.
   */
  accessibilityLabel: string;
  category: QuestionnaireCategory;
  content: EngagementContent['questionnaire']['categoryContent'];
  onCategoryPress: (category: QuestionnaireCategory) => void;
  styles: SdkStyles['questionnaireCategoryList'];
}

export function CategoryItem({ accessibilityLabel, category, content, onCategoryPress, styles }: CategoryItemProps) {
  // Only completed categories look different: they get the edit text in place of the arrow, and a
  // checkmark. Open and in-progress ones look alike here and differ only in the spoken label.
  const isCompleted = category.status === CategoryStatus.COMPLETED;
  return (
    <AccordionSection styleOverrides={{ section: styles.cardText }}>
      <AccordionHeader
        accessibilityLabel={accessibilityLabel}
        icon={isCompleted ? content.edit : IconNames.ANGLE_RIGHT}
        isEdit={isCompleted}
        onPress={() => onCategoryPress(category)}
        testID={category.code}
      >
        <View style={styles.categoryLeftSection}>
          <Image aria-hidden source={getCategoryWcsImage(category.imageUrl)} style={styles.categoryImage} />
          <BodyCopy styleOverrides={{ bodyCopy: styles.categoryTitle }}>{category.text}</BodyCopy>
          {isCompleted ? <Icon name={IconNames.CHECKMARK} style={styles.iconStyle} /> : null}
        </View>
      </AccordionHeader>
    </AccordionSection>
  );
}
