import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { List, ScrollView, Text } from '@ui';

import { HealthNewsHeader } from '../../components/news/HealthNewsHeader';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import type { HealthNewsRecipe } from '../../services/news/types';
import { PagePicture } from './ArticlePage';

export function RecipePage({ item }: { item: HealthNewsRecipe }) {
  const { content, styles } = useMyHealthDashboardContext('healthNewsRecipe');
  const { cookTime, description, directions = [], ingredients = [], prepTime, servings } = item;
  const times = [
    [content.prepTime, prepTime],
    [content.cookTime, cookTime],
  ] as const;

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
      {ingredients.map(({ amount, name }) => (
        <View key={name} style={styles.ingredientRow}>
          <Text bold style={styles.ingredientAmount}>
            {amount}
          </Text>
          <Text style={styles.directionsStep}>{name}</Text>
        </View>
      ))}
      <View style={styles.horizontalRule} />
      <Text h4 role="heading" style={styles.sectionHeader}>
        {content.directions}
      </Text>
      <List styleType="decimal">
        {directions.map((step) => (
          <Text key={step}>{step}</Text>
        ))}
      </List>
    </ScrollView>
  );
}
