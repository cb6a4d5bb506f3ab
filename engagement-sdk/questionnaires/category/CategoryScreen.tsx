/*
 * Puts the category header and list into one scrolling page and passes the route's parameters to
 * both.
 */
import { ScrollView } from '@ui';

import { useContent, useImages } from '../../core/hooks';
import { CategoryHeader } from './CategoryHeader';
import { CategoryList, type CategoryParams } from './CategoryList';

interface CategoryScreenProps {
  route?: { params?: CategoryParams };
}

/**
 * Stands in when the screen is opened without a route or parameters, so the children can read the
 * id without a check.
 */
const NO_PARAMS: CategoryParams = { questionnaireId: '' };
/**
 * Removes the scroll view's padding so that the header picture reaches the top and the sides.
 */
const edgeToEdge = { contentContainer: { paddingHorizontal: 0, paddingTop: 0 } };

/** The sections of a questionnaire, which the member may take in any order. */
export function CategoryScreen({ route }: CategoryScreenProps) {
  const navParams = route?.params ?? NO_PARAMS;
  const { categoryContent } = useContent().questionnaire;
  const { hraQuestionView } = useImages().png;
  return (
    <ScrollView styles={edgeToEdge}>
      <CategoryHeader content={categoryContent} image={hraQuestionView} questionnaireId={navParams.questionnaireId} />
      <CategoryList navParams={navParams} />
    </ScrollView>
  );
}
