/*
 * Lists categories of background information, each of which unfolds to show its details.
 * PanelCategories keeps one open flag per category and passes it on, and CategoryDetail draws the
 * optional titles and the rows of text and value. The flags are matched to the categories by
 * position, so the order of the list matters while it is shown. Opening one category leaves the
 * others as they are.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { Icon } from '@core/models';
import { ExpandableArea, Text, Touchable } from '@ui';

import { useChatbotContextOnly } from '../../ChatbotContext';
import type { PanelInfoCategory } from '../../services/types';

/**
 * Rendered for folded categories too, with the folding left to ExpandableArea, so that both
 * opening and closing can be animated.
 */
function CategoryDetail({ category, isExpanded }: { category: PanelInfoCategory; isExpanded: boolean }) {
  const { panelSelect: styles } = useChatbotContextOnly().styles.modals;
  const { content, highlightTitle } = category;
  // A category may come without rows, and the empty list lets the code below run unchanged. With a
  // single row, index 0 is also rows.length - 1, so that row gets both the first and the last
  // style.
  const rows = content.rows ?? [];

  return (
    <ExpandableArea duration={300} isCollapsed={!isExpanded}>
      <View style={styles.categoryWrapper}>
        {highlightTitle ? (
          <View style={styles.specificCategoryTitleWrapper}>
            <View style={styles.highlightedTitleContainer}>
              <Text style={styles.highlightedTitle}>{highlightTitle}</Text>
            </View>
          </View>
        ) : null}
        {content.title ? <Text style={styles.contentTitle}>{content.title}</Text> : null}
        {rows.map(({ text, value }, index) => (
          <View
            key={`chatbot.modal.panelSelect.category.dropdown.${text}`}
            style={[
              styles.dropdownRow,
              index === 0 && styles.firstDropdownRow,
              index === rows.length - 1 && styles.lastDropdownRow,
            ]}
          >
            <Text style={styles.categoryRowText}>{text}</Text>
            <Text style={styles.categoryRowText}>{value}</Text>
          </View>
        ))}
      </View>
    </ExpandableArea>
  );
}

/** What the member may want to know before choosing. */
export function PanelCategories({ categories }: { categories: PanelInfoCategory[] }) {
  const { getIcon, styles: allStyles } = useChatbotContextOnly();
  const { panelSelect: styles } = allStyles.modals;
  // The function runs on the first render only, and all categories start folded. A press stores a
  // copy with one flag turned, as [false, false, false] becomes [false, true, false]: React would
  // skip the update if the same array were changed in place and set again.
  const [expanded, setExpanded] = useState(() => categories.map(() => false));

  return categories.map((category, index) => {
    // A position beyond the stored flags reads as undefined and counts as folded.
    const isExpanded = expanded[index] ?? false;
    // The last category gets the bottom style and no separator after it: of three categories,
    // those at 0 and 1 are followed by one.
    const isLast = index === categories.length - 1;
    return (
      <View key={`chatbot.modal.panelSelect.subsection.${category.title}`}>
        <View
          style={[
            styles.itemWrapper,
            styles.categoryRowsContainerOverwrite,
            index === 0 && styles.topItemAdditions,
            isLast && styles.bottomItemAdditions,
          ]}
        >
          <Touchable
            aria-expanded={isExpanded}
            aria-label={category.title}
            onPress={() => setExpanded(expanded.with(index, !isExpanded))}
            style={styles.rowStyle}
          >
            <Text style={styles.itemText}>{category.title}</Text>
            {getIcon(isExpanded ? Icon.ANGLE_UP : Icon.ANGLE_DOWN, { style: styles.infoCategoryArrow })}
          </Touchable>
          <CategoryDetail category={category} isExpanded={isExpanded} />
        </View>
        {!isLast && <View style={styles.separator} />}
      </View>
    );
  });
}
