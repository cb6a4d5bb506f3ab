/*
 * Draws a meal plan as one collapsible section per day, each holding its meals, with a disclaimer
 * at the end. A meal shows its nutrition figures and then its elements, which are either recipe
 * links or plain lines of text.
 */
import { use } from 'react';
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Accordion, Link, Text } from '@ui';

import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import type { MealPlanDetails, MealPlanElement, MealPlanSlot } from '../../services/plans/types';
import { ActivityContext } from './ActivityContext';

function MealElement({ element }: { element: MealPlanElement }) {
  const activityContext = use(ActivityContext);
  const { fieldName, id, items = [], text, title } = element;
  // A link needs both an id and a title. A recipe that lacks either falls through and is shown as
  // text.
  if (fieldName === 'Recipe' && id && title) {
    return <Link label={title} onPress={() => activityContext?.onActivityPress({ id, title, type: 'recipe' })} />;
  }
  // The list items come first and the single text last; empty or missing lines draw nothing.
  return [...items, text].map((line, index) => (line ? <Text key={index}>{line}</Text> : null));
}

function Meal({ slot }: { slot: MealPlanSlot }) {
  const { content, styles } = useMyHealthDashboardContext('actionPlanMealPlanContent');
  // The wider type allows a lookup by any slot name. One without a label gives `undefined`, and
  // the raw name is shown.
  const names: Partial<Record<string, string>> = content.slots;
  const { calories, carbs, timeSlot = '', uiElements = [] } = slot;

  return (
    <View style={styles.slotInformationContainer}>
      <Text h5 role="heading" style={styles.slotHeader}>
        {names[timeSlot] ?? timeSlot}
      </Text>
      <View style={styles.slotInformationRow}>
        {calories ? (
          <Text caption style={styles.slotInformationHeader}>{`${content.calories}: ${calories}`}</Text>
        ) : null}
        {carbs ? <Text caption style={styles.slotInformationHeader}>{`${content.carbs}: ${carbs} g`}</Text> : null}
      </View>
      <View style={styles.uiElementsContainer}>
        {uiElements.map((element, index) => (
          <MealElement element={element} key={index} />
        ))}
      </View>
    </View>
  );
}

/** The meals of each day. */
export function ActionPlanMealPlanContent({ mealPlan }: { mealPlan: MealPlanDetails }) {
  const { content, styles } = useMyHealthDashboardContext('actionPlanMealPlanContent');
  // Only the first level is shown, and no levels means no days. The copy matters because `sort`
  // reorders its array in place and would change the loaded plan. Indexes 2, 0, 1 become 0, 1, 2,
  // numbered 1 to 3 in the labels, and the first one starts open.
  const days = [...(mealPlan.levels[0]?.days ?? [])].sort((a, b) => (a.idx ?? 0) - (b.idx ?? 0));

  return (
    <View style={styles.container}>
      {days.map(({ idx = 0, slots = [] }, position) => (
        <Accordion
          expanded={position === 0}
          key={idx}
          label={formatLabel(content.day, { day: idx + 1 })}
          styles={styles.accordion}
        >
          {slots.map((slot, index) => (
            <Meal key={index} slot={slot} />
          ))}
        </Accordion>
      ))}
      <Text bodySmall style={styles.disclaimer}>
        {content.disclaimer}
      </Text>
    </View>
  );
}
