/*
 * Lays out the shown top-level items one below the other, with groups as accordion sections and
 * other items standing free between them. The open section is held by the `pages` object, so a
 * press on a label, the link to the next section and a jump to an unanswered question can all work
 * on the same state.
 */
import { View } from 'react-native';

import { Accordion, Link } from '@ui';

import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import { useQuestionnaireContext, useShownItems } from './QuestionnaireContext';
import { QuestionnaireItem } from './QuestionnaireItem';
import type { QuestionnaireForm } from './useQuestionnaireForm';
import type { QuestionnairePages } from './useQuestionnairePages';

interface QuestionnaireAccordionLayoutProps extends Pick<QuestionnaireForm, 'control'> {
  pages: Pick<QuestionnairePages, 'goToItem' | 'items' | 'openSection' | 'setOpenSection'>;
}

/** All questions on one page. Each group is a section, of which one is open. */
export function QuestionnaireAccordionLayout({ control, pages }: QuestionnaireAccordionLayoutProps) {
  const { content, styles } = useMyHealthDashboardContext('questionnaireAccordionLayout');
  const { itemLayouts } = useQuestionnaireContext();
  const shown = useShownItems();
  const { goToItem, openSection, setOpenSection } = pages;
  // Hidden items go first, so that the link below can't lead to a section that isn't there.
  const items = pages.items.filter(({ linkId }) => shown.has(linkId));

  return items.map((item, index) => {
    if (item.type !== 'group') return <QuestionnaireItem control={control} item={item} key={item.linkId} />;
    // The next group, past any free items. In [group A, question, group B], A links to B, and B
    // has no link because nothing follows it.
    const next = items.slice(index + 1).find(({ type }) => type === 'group');
    // `onLayout` measures against the parent view, so what is stored for a section is its place in
    // the list, while its questions are measured within the section. Closing the open section sets
    // undefined, which leaves all of them closed.
    return (
      <View key={item.linkId} onLayout={({ nativeEvent }) => itemLayouts.set(item.linkId, nativeEvent.layout)}>
        <Accordion
          expanded={item.linkId === openSection}
          label={item.text ?? ''}
          onVisibilityToggle={(isOpen) => setOpenSection(isOpen ? item.linkId : undefined)}
          styles={styles.accordion}
        >
          <View>
            {item.item?.map((child) => (
              <QuestionnaireItem control={control} item={child} key={child.linkId} />
            ))}
            {next && (
              <View style={styles.nextSectionContainer}>
                <Link label={content.nextSection} onPress={() => goToItem(next.linkId)} />
              </View>
            )}
          </View>
        </Accordion>
      </View>
    );
  });
}
