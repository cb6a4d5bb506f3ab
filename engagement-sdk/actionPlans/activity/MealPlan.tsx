/*
 * Shows a meal plan inside the shared MultiDayPage: the elements of its first level, then an
 * accordion with one section for each day. A day breaks down into slots, and a slot into recipes,
 * texts and lists, chosen by the field name of each element. The plan itself is held by the meal
 * plan view model, which useMultiDayActivity loads and resets through a small holder object.
 * Enrolment and the modals belong to the activity view model instead.
 */
import {
  Accordion,
  AccordionBody,
  AccordionHeader,
  AccordionSection,
  BodyCopy,
  BodyLink,
  H3,
  H5,
  HorizontalRule,
  IconNames,
} from '@components';
import { useMemo } from 'react';
import { View } from 'react-native';

import { consoleLog } from '@core/utils';

import { useContent, useLocale, useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import { sprintf } from '../../utils/sprintf';
import { actionPlanStringIDs } from '../data/actionPlanStringIDs';
import type { LevelElement as Element, MealPlanDay, MealSlot } from '../services/ActivityContentTransformer';
import { MultiDayPage } from './MultiDayPage';
import { useMultiDayActivity } from './useMultiDayActivity';

/**
 * The defaults let an element without an id or title still give plain strings to the link and the
 * navigation.
 */
function RecipeLink({ id = '', title = '' }: Element) {
  const [viewModel, { extra }] = useViewModel('actionPlanActivity');
  const open = () => {
    // A recipe also opens when the activity belongs to a previous step, even if it is not in
    // progress. Otherwise the member is asked to start the activity first.
    if (extra.inProgress || viewModel.isActivityFromPreviousStep) {
      viewModel.navigateToContentItem({ id, title, type: 'recipe' });
    } else viewModel.showStartThisChallengeModal(true);
  };
  return (
    <BodyLink iconName={IconNames.CIRCLED_RIGHT} onPress={open} style={{ alignSelf: 'flex-start' }}>
      {title}
    </BodyLink>
  );
}

/**
 * An element with an unknown field name is logged and left out, so new kinds of content do not
 * break the rest of the slot.
 */
function DaySlotUIElement({ element }: { element: Element }) {
  const { slotTextBlock, slotTextBlockBold } = useStyles().actionPlans.mealPlan;
  switch (element.fieldName) {
    case 'Recipe':
      return <RecipeLink {...element} />;
    case 'TextBlock':
      return (
        <BodyCopy styleOverrides={{ bodyCopy: element.isStrong ? slotTextBlockBold : slotTextBlock }}>
          {element.text}
        </BodyCopy>
      );
    case 'TextList':
      // The text of an item is its key, so the items of one list have to differ from each other.
      return element.items?.map((item) => <BodyCopy key={item}>{item}</BodyCopy>);
    default:
      consoleLog.warn('ERROR: unhandled day slot ui element type');
      return null;
  }
}

function LevelElement({ uiElement }: { uiElement: Element }) {
  if (uiElement.fieldName === 'TextBlock') return <BodyCopy>{uiElement.text}</BodyCopy>;
  // A photo is left out here without a warning, while other unknown kinds are logged. MealPlan
  // passes the plan's picture to the page header separately.
  if (uiElement.fieldName !== 'Photo') consoleLog.warn('ERROR: unhandled meal plan level ui element type');
  return null;
}

/** The back end names its meals in English. */
function useSlotTitle(name: string): string {
  const [content] = useViewModel('actionPlanMealPlan');
  const [activity] = useViewModel('actionPlanActivity');
  const isSpanish = useLocale() === 'es-US';
  // The id is matched without regard to case: the name "Breakfast" finds an id such as
  // "breakfastTxt".
  const stringId = Object.values(actionPlanStringIDs.mealPlanScreen).find(
    (id) => id.toLowerCase() === `${name}Txt`.toLowerCase(),
  );
  // The activity's own string is used only in Spanish, and only if an id was found and its string
  // is not empty. In the remaining cases the meal plan view model translates the name.
  return (isSpanish && stringId && activity.getString(stringId)) || content.translateDaySlotTitle(name);
}

function DaySlotContainer({ slot }: { slot: MealSlot }) {
  const title = useSlotTitle(slot.timeSlot ?? '');
  const { mealPlan: texts } = useContent().actionPlans;
  const styles = useStyles().actionPlans.mealPlan;
  // Called only for a value that is present and not the number 0, so a slot without calories or
  // carbs shows no caption for them. Carbs of 45 read "45G".
  const amount = (caption: string, value: string) => (
    <BodyCopy styleOverrides={{ bodyCopy: styles.calorieCarbTitle }}>
      {caption}
      <BodyCopy styleOverrides={{ bodyCopy: styles.calorieCarbValue }}>{value}</BodyCopy>
    </BodyCopy>
  );
  return (
    <View style={styles.slot}>
      <H5 style={styles.daySectionSubheader}>{title}</H5>
      <View style={styles.daySectionInformationContainer}>
        {slot.calories ? amount(texts.calories, `${slot.calories}`) : null}
        {slot.carbs ? amount(texts.carbs, `${slot.carbs}G`) : null}
      </View>
      {slot.uiElements?.map((element, index) => (
        <DaySlotUIElement element={element} key={index} />
      ))}
    </View>
  );
}

/**
 * Slots keep the order in which they arrive, unlike the days, which are sorted.
 */
const MealPlanContentContainer = ({ day }: { day: MealPlanDay }) =>
  (day.slots ?? []).map((slot, index) => <DaySlotContainer key={index} slot={slot} />);

/** The days of the first level, each of which opens by itself. */
function MealPlanContainer() {
  const [, { mealPlan }] = useViewModel('actionPlanMealPlan');
  const { day: dayText } = useContent().actionPlans.mealPlan;
  const styles = useStyles().actionPlans.mealPlan;
  // The list is copied first because sort works in place and would otherwise reorder the array
  // held in the view model's state. A day without an idx counts as 0, and a missing plan or level
  // gives an empty accordion.
  const days = [...(mealPlan?.levels?.[0]?.days ?? [])].sort((a, b) => (a.idx ?? 0) - (b.idx ?? 0));
  return (
    <View>
      <Accordion>
        {days.map((day) => {
          // The idx counts from 0 and the title from 1, so idx 2 is shown as day 3. The title is
          // also the key of the section, so each idx may occur only once.
          const title = sprintf(dayText, (day.idx ?? 0) + 1);
          return (
            <AccordionSection key={title}>
              <AccordionHeader accessibilityLabel={title} horizontalRule testID={title}>
                <H3 styleOverrides={{ h3: styles.daySectionHeaderText }}>{title}</H3>
              </AccordionHeader>
              <AccordionBody>
                <MealPlanContentContainer day={day} />
              </AccordionBody>
            </AccordionSection>
          );
        })}
      </Accordion>
      <HorizontalRule />
    </View>
  );
}

/** Several days of meals. */
export function MealPlan(props: Parameters<typeof useMultiDayActivity>[0]) {
  const [content, { mealPlan }] = useViewModel('actionPlanMealPlan');
  // useMultiDayActivity builds its load callback from this object and runs it on focus. A new
  // object on each render would make a new callback each time and could set off the loading again.
  const holder = useMemo(
    () => ({ load: (id: string) => content.loadMealPlan(id), reset: () => content.reset() }),
    [content],
  );
  const { page, stepId } = useMultiDayActivity(props, holder);
  const { copyright } = useContent().actionPlans.mealPlan;

  return (
    <MultiDayPage
      copyright={copyright}
      image={mealPlan?.image}
      isLoaded={mealPlan !== undefined}
      page={page}
      stepId={stepId}
      style={useStyles().actionPlans.mealPlan.rootContainer}
      title={mealPlan?.title ?? ''}
    >
      {mealPlan?.levels?.[0]?.uiElements?.map((uiElement, index) => (
        <LevelElement key={index} uiElement={uiElement} />
      ))}
      <MealPlanContainer />
    </MultiDayPage>
  );
}
