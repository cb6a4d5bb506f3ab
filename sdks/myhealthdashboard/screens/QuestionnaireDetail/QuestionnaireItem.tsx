/*
 * Draws one item of the questionnaire by its type: group, display text, date, or any other
 * question, which goes to the shared component of the UI library. Groups draw their children by
 * calling the same component again, to any depth. Each drawn item enters its layout and its view
 * in the maps of the context under its `linkId`, where scrolling and focus look them up.
 */
import type { Control } from 'react-hook-form';
import type { HostInstance, LayoutRectangle } from 'react-native';
import { View } from 'react-native';

import { getAnswerField } from '@core/utils';
import { Text } from '@ui';
import { DATE_INPUT, FormInput, QuestionnaireItem as QuestionItem } from '@ui/form';

import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';
import type { DashboardQuestionnaireItem } from '../../services/questionnaires/types';
import type { FormValues } from '../../utils/questionnaireForm';
import { getChoiceType } from '../../utils/questionnaireItems';
import { useQuestionnaireContext, useShownItems } from './QuestionnaireContext';

interface QuestionnaireItemProps {
  control: Control<FormValues>;
  item: DashboardQuestionnaireItem;
}

/** A question, a text, or a group with its questions, as far as the answers bring them up. */
export function QuestionnaireItem({ control, item }: QuestionnaireItemProps) {
  const { content, language, styles, testId } = useMyHealthDashboardContext('questionnaireItem');
  const { itemLayouts, itemRefs, questionnaire } = useQuestionnaireContext();
  // Asked before any return, since hooks must run in the same order at each draw, whatever the
  // type.
  const isShown = useShownItems().has(item.linkId);
  const { linkId, required, text = '', type } = item;

  const onItemLayout = (id: string, layout: LayoutRectangle) => void itemLayouts.set(id, layout);
  // React calls the inner function with the view on mount and with null on unmount, so the map
  // holds just the items that are on the screen. It is made anew at each draw, which makes React
  // clear and set the entry again.
  const getItemRef = (id: string) => (node: HostInstance | null) => {
    if (node) itemRefs.set(id, node);
    else itemRefs.delete(id);
  };
  // Spread onto the outer view of groups, texts and dates alike, so that a layout and a ref are
  // entered for each of them.
  const frame = {
    // A screen reader is sent here, so the phone must not leave the view out.
    collapsable: false,
    onLayout: ({ nativeEvent }: { nativeEvent: { layout: LayoutRectangle } }) =>
      onItemLayout(linkId, nativeEvent.layout),
    ref: getItemRef(linkId),
    style: styles.container,
  };

  // Comes before the check for hidden items: a hidden group loses its heading but still draws its
  // children, and each of them decides for itself whether it shows.
  if (type === 'group') {
    return (
      <View {...frame}>
        {isShown && (
          <Text h3 role="heading" style={styles.teachingTopic} testID={testId`field.${linkId}`}>
            {text}
          </Text>
        )}
        {item.item?.map((child) => (
          <QuestionnaireItem control={control} item={child} key={child.linkId} />
        ))}
      </View>
    );
  }
  // Unmounting the view removes its ref. Nothing here removes its layout, so an entry in
  // `itemLayouts` doesn't prove that the item is on the screen.
  if (!isShown) return null;
  if (type === 'display') {
    return (
      <View {...frame}>
        <Text style={styles.teachingTopic} testID={testId`field.${linkId}`}>
          {text}
        </Text>
      </View>
    );
  }
  // `DATE_INPUT` is spread first, so the props after it win. The field name comes from
  // `getAnswerField`, so the input writes to the answer that belongs to this `linkId`.
  if (type === 'date') {
    return (
      <View {...frame}>
        <FormInput
          {...DATE_INPUT}
          control={control}
          fieldTestID={testId`field.${linkId}`}
          inputMode="numeric"
          label={text}
          name={getAnswerField(linkId)}
          placeholder={content.datePlaceholder}
          required={required}
          testID={testId`input.${linkId}`}
        />
      </View>
    );
  }
  // There is no frame around this one. The question gets `getItemRef` and `onItemLayout`
  // themselves, which take an id, so that it can enter its own place in the maps.
  return (
    <QuestionItem
      content={content}
      control={control}
      exclusiveOption={questionnaire.exclusiveOption}
      getChoiceType={(choice) => getChoiceType(choice)}
      getItemRef={getItemRef}
      item={item}
      language={language}
      onItemLayout={onItemLayout}
      styles={styles}
      testId={testId}
    />
  );
}
