/*
 * Lays out a recipe from top to bottom: picture, description, times, ingredients and numbered
 * directions. The data comes from `item` and the labels from the context. Optional parts disappear
 * when they are missing, while the headings of the ingredients and the directions stay.
 */
import { Fragment } from 'react';
import { View } from 'react-native';

import { formatLabel, parseQuantity } from '@core/format';
import { List, ScrollView, Text } from '@ui';

import { HealthNewsHeader } from '../../components/news/HealthNewsHeader';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import type { HealthNewsRecipe } from '../../services/news/types';
import { PagePicture } from './ArticlePage';

export function RecipePage({ item }: { item: HealthNewsRecipe }) {
  // These styles do not reach the picture: `PagePicture` asks for those of 'healthNewsArticle'
  // itself.
  const { content, styles } = useMyHealthDashboardContext('healthNewsRecipe');
  // Missing groups or instructions become empty arrays, so they can be mapped without a check.
  const { activeTime, description, ingredientGroups = [], instructions = [], servings, totalTime } = item;
  // Pairs of label and minutes, in the order shown. A time that is missing or 0 gets no row. `as
  // const` keeps each pair a tuple, so that `label` and `count` have their own types when they are
  // taken apart.
  const times = [
    [content.activeTime, activeTime],
    [content.totalTime, totalTime],
  ] as const;

  // Indexes can serve as keys because the lists are drawn whole and in the order of `item`. Of a
  // quantity only `high` is shown, and without an amount the column stays, but blank.
  // `filter(Boolean)` drops a missing unit, so the row reads 'Berries' without a space before it.
  return (
    <ScrollView testID="healthNews.recipe">
      <HealthNewsHeader item={item}>
        <PagePicture image={item.image} />
      </HealthNewsHeader>
      {description ? <Text style={styles.recipeDescription}>{description}</Text> : null}
      <View style={styles.infoContainer}>
        {times.map(([label, count]) =>
          count ? (
            <View key={label} style={styles.infoRow}>
              <Text style={styles.infoLabel}>{label}</Text>
              <Text bold>{formatLabel(content.minutes, { count })}</Text>
            </View>
          ) : null,
        )}
      </View>
      <View style={styles.horizontalRule} />
      <Text h4 role="heading" style={styles.sectionHeader}>
        {content.ingredients}
      </Text>
      {servings ? (
        <Text caption style={styles.servings}>
          {formatLabel(content.servings, { count: servings })}
        </Text>
      ) : null}
      {ingredientGroups.map(({ ingredients, title }, group) => (
        <Fragment key={group}>
          {title ? <Text bold>{title}</Text> : null}
          {ingredients.map(({ item: name, quantity, unit }, index) => (
            <View key={index} style={styles.ingredientRow}>
              <Text bold style={styles.ingredientAmount}>
                {parseQuantity(quantity?.high) || ''}
              </Text>
              <Text style={styles.directionsStep}>{[unit, name].filter(Boolean).join(' ')}</Text>
            </View>
          ))}
        </Fragment>
      ))}
      <View style={styles.horizontalRule} />
      <Text h4 role="heading" style={styles.sectionHeader}>
        {content.directions}
      </Text>
      <List styleType="decimal">
        {instructions.map(({ text }, index) => (
          <Text key={index}>{text}</Text>
        ))}
      </List>
    </ScrollView>
  );
}
