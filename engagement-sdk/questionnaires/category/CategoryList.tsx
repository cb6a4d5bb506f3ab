/*
 * Shows a questionnaire's categories in one of three views: a reload alert, a loading indicator or
 * the list itself. All data and actions come from the categories hook, and the label for screen
 * readers is built separately for each category. The submit button appears below the list only
 * when every category is complete, with any sending error just above it.
 */
import { BodyCopy, ComponentLoadingIndicator, InlineAlert } from '@components';
import { View } from 'react-native';

import { useContent, useStyles } from '../../core/hooks';
import { DigitalQuestionnaireSubmitButton } from '../page/controls/DigitalQuestionnaireSubmitButton';
import { ReloadAlert } from '../ReloadAlert';
import { CategoryItem } from './CategoryItem';
import { type CategoryParams, useCategories } from './useCategories';
import { useSpokenCategory } from './useSpokenCategory';

export type { CategoryParams };

/** The categories with how far the member has come. Once all are complete they can be sent. */
export function CategoryList({ navParams }: { navParams: CategoryParams }) {
  const { categories, hasFailed, isComplete, isLoading, isSending, load, submitHasFailed, ...actions } =
    useCategories(navParams);
  const { questionnaire, questionnaireScreens } = useContent();
  const { categoryContent: content } = questionnaire;
  const { questionnaireCategoryList: styles } = useStyles();
  const describe = useSpokenCategory();

  // Failure must be tested before loading. If the configuration could not be loaded, the
  // questionnaire is never requested and the loading flag may stay true, so the reverse order
  // could show the indicator forever and hide the reload button.
  if (hasFailed) {
    return (
      <View style={[styles.categoryContainer, styles.categoryErrorBanner]}>
        <ReloadAlert onReload={load} text={questionnaireScreens.page.loadError} />
      </View>
    );
  }
  // This also covers a questionnaire without categories, which is about to be replaced by its
  // question pages, so no empty list flashes up.
  if (isLoading) return <ComponentLoadingIndicator isVisible loadingText={content.loading} />;
  return (
    <View style={styles.categoryContainer}>
      <BodyCopy accessibilityRole="header" styleOverrides={{ bodyCopy: styles.categoryHeader }}>
        {content.title}
      </BodyCopy>
      {categories.map((category) => (
        <CategoryItem
          accessibilityLabel={describe(category)}
          category={category}
          content={content}
          key={category.code}
          onCategoryPress={actions.onCategoryPress}
          styles={styles}
        />
      ))}
      {submitHasFailed ? (
        <InlineAlert type="error">
          <BodyCopy>{questionnaireScreens.categories.submitError}</BodyCopy>
        </InlineAlert>
      ) : null}
      {isComplete ? <DigitalQuestionnaireSubmitButton isSending={isSending} onPress={actions.onSubmitPress} /> : null}
    </View>
  );
}
