import { BodyCopy } from '@components';
import { View } from 'react-native';

import { parseQuantity } from '@core/format';

import { useStyles } from '../../core/hooks';
import type { Recipe } from '../viewModels/contentViewModels';

type IngredientRecord = NonNullable<Recipe['ingredientGroups']>[number]['ingredients'][number];

export function Ingredient({ ingredient: { item, quantity, unit } }: { ingredient: IngredientRecord }) {
  const styles = useStyles().healthNews.recipe;
  const amount = parseQuantity(quantity?.high);
  return (
    <View style={styles.ingredientRowContainer}>
      {amount ? <BodyCopy styleOverrides={{ bodyCopy: styles.ingredientRowQuantityText }}>{amount}</BodyCopy> : null}
      <BodyCopy styleOverrides={{ bodyCopy: styles.ingredientRowText }}>
        {[unit, item].filter(Boolean).join(' ')}
      </BodyCopy>
    </View>
  );
}
