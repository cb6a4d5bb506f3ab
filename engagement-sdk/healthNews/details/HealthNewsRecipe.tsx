/*
 * Shows a recipe in the common page frame: byline, description, a few key facts, nutrition, then
 * ingredients by group and numbered directions. `useNewsItem` reads the recipe through the
 * `healthNewsRecipe` view model, and the text is drawn only once there is an item. The nutrition
 * part gets no props from here; this screen only decides whether it appears.
 */
import { BodyCopy, FootNote, H3 } from '@components';
import { View } from 'react-native';

import { List, Text } from '@ui';

import { useContent, useStyles } from '../../core/hooks';
import { viewModelOf } from '../../core/useViewModel';
import { sprintf } from '../../utils/sprintf';
import type { Recipe } from '../viewModels/contentViewModels';
import { ContentPage } from './ContentPage';
import { Ingredient } from './Ingredient';
import { NutritionInformationContainer } from './NutritionInformation';
import { type ScreenProps, useNewsItem } from './useNewsItem';

/**
 * Takes the id alone, unlike the readers of the article and video screens, which pass an author on
 * as well.
 */
const readRecipe = (id: string) => viewModelOf('healthNewsRecipe').load(id);

function RecipeInformation({ recipe: { nutrition = [], servings, totalTime } }: { recipe: Recipe }) {
  const texts = useContent().healthNews.recipe;
  const styles = useStyles().healthNews.recipe;
  // Finds the first nutrient whose title begins with "calor" in any case: "Calories" matches,
  // "Total calories" doesn't. Without a match the value is undefined and the fact is left out.
  const calories = nutrition.find(({ title }) => /^calor/i.test(title))?.value;
  // Each pair is a template and the value to put into it. An empty or zero value drops its line,
  // so a recipe with only servings shows one fact. The template is also the key, so the three
  // texts must differ.
  const facts = [
    [texts.duration, totalTime],
    [texts.servings, servings],
    [texts.calories, calories],
  ] as const;
  return (
    <View style={styles.recipeInformationContainer}>
      {facts.map(([text, value]) =>
        value ? (
          <BodyCopy key={text} styleOverrides={{ bodyCopy: styles.recipeInformationText }}>
            {sprintf(text, value)}
          </BodyCopy>
        ) : null,
      )}
    </View>
  );
}

function RecipeText({ recipe }: { recipe: Recipe }) {
  const { details, recipe: texts } = useContent().healthNews;
  const styles = useStyles().healthNews.recipe;
  // The defaults stand in for missing lists, so the maps below can run without a check. An empty
  // nutrition list hides its part, but the headings of the ingredients and directions are drawn
  // even with nothing under them.
  const { byline, description, ingredientGroups = [], instructions = [], nutrition = [] } = recipe;
  return (
    <>
      {byline ? <FootNote>{sprintf(details.byLine, byline)}</FootNote> : null}
      {description ? <BodyCopy>{description}</BodyCopy> : null}
      <RecipeInformation recipe={recipe} />
      {nutrition.length > 0 && <NutritionInformationContainer />}
      <H3 styleOverrides={{ h3: styles.contentSectionHeader }}>{texts.ingredientsHeader}</H3>
      {ingredientGroups.map(({ ingredients, title }, group) => (
        <View key={group} style={styles.ingredients}>
          {title ? <BodyCopy>{title}</BodyCopy> : null}
          {ingredients.map((ingredient, index) => (
            <Ingredient ingredient={ingredient} key={index} />
          ))}
        </View>
      ))}
      <H3 styleOverrides={{ h3: styles.directionsHeaderText }}>{texts.directionsHeader}</H3>
      <List styleType="decimal">
        {instructions.map(({ text }) => (
          <Text key={text}>{text}</Text>
        ))}
      </List>
    </>
  );
}

export function HealthNewsRecipe(props: ScreenProps) {
  const page = useNewsItem(props, { contentType: 'recipe', read: readRecipe });
  return (
    <ContentPage page={page} testID="healthNews.recipe">
      {page.item && <RecipeText recipe={page.item} />}
    </ContentPage>
  );
}
