/*
 * Renders a choice question as checkboxes, radio buttons or a dropdown, depending on the code of
 * the choice. All of them take their options from `useOptions`, which keeps the label to show
 * apart from the title to store. The list forms save an array of selections, the dropdown a single
 * object with label and value. No selection is held here: it is read through `fetchAnswer` on each
 * render and written through `saveAnswer`.
 */
import { CheckBox, RadioButton } from '@components';
import { Fragment } from 'react';
import { View } from 'react-native';

import { getOptionLabel } from '@core/fhir';
import { useBehaviorSubject } from '@core/hooks';
import { Field, Select } from '@ui';

import { useContent, useEngagementSdk, useStyles } from '../../../core/hooks';
import { getCodeForAnswerOption, getCodeForChoice } from '../../engine/questions';
import { type AnswerInput, type ChoiceSelection, QuestionTypeChoice } from '../../records';
import type { InputProps } from './types';
import { useChoiceOptionDisabled } from './useChoiceOptionDisabled';
import { useSpokenLabel } from './useSpokenLabel';

/**
 * Tells the array of the list forms from the other kinds of answer, so the code after it can use
 * the selections without casts.
 */
const isSelectionList = (answer: AnswerInput): answer is ChoiceSelection[] => Array.isArray(answer);

/** The options with the labels of the member's language. They are stored by their English ones. */
function useOptions({ question }: InputProps) {
  const [{ language }] = useBehaviorSubject(useEngagementSdk().dynamicConfig);
  // An option without a code is left out, since the code is its key, its value and the way to find
  // it again.
  return (question.answerOption ?? []).flatMap((option) => {
    const code = getCodeForAnswerOption(option);
    return code ? [{ code, label: getOptionLabel(option, language), title: option.valueCoding?.display ?? '' }] : [];
  });
}

function OptionList(props: InputProps) {
  const { fetchAnswer, question, questionnaireId, saveAnswer, scrollToNextQuestion } = props;
  const { disabledOption } = useContent().questionnaireScreens.page;
  const { digitalQuestionnaireInputChoice: styles } = useStyles();
  const answer = fetchAnswer(question);
  // An answer in another form, such as the dropdown's object, counts as nothing selected.
  const selections = isSelectionList(answer) ? answer : [];
  const disabled = useChoiceOptionDisabled(selections, question, questionnaireId);
  // Everything that is not a checkbox question becomes radio buttons here; the dropdown has been
  // sorted out before.
  const isMany = getCodeForChoice(question) === QuestionTypeChoice.CHECKBOX;

  return (
    <View
      aria-label={useSpokenLabel(question)}
      role={isMany ? 'group' : 'radiogroup'}
      style={styles.optionSetContainer}
    >
      {useOptions(props).map(({ code, label, title }, index) => {
        const isChosen = selections.some((selection) => selection.code === code);
        // Leaving this option out first means that its code can't be stored twice. With A and B
        // selected, pressing B saves A alone, and pressing C saves A, B and C.
        const others = selections.filter((selection) => selection.code !== code);
        // Stores the title and not the label, so the saved answer does not change with the
        // member's language.
        const chosen = { code, selected: true, title };
        if (isMany) {
          // The label of a disabled option gets an added text for screen readers, as the visible
          // label stays the same.
          const isDisabled = disabled.includes(code);
          return (
            <Fragment key={code}>
              {index > 0 ? <View style={styles.choiceSeperator} /> : null}
              <CheckBox
                accessibilityLabel={isDisabled ? `${label}${disabledOption}` : label}
                disabled={isDisabled}
                isChecked={isChosen}
                label={label}
                onPress={() => saveAnswer(isChosen ? others : [...others, chosen], question)}
                styleOverrides={{ label: styles.label }}
              />
            </Fragment>
          );
        }
        // A radio button replaces the whole selection with one entry and then moves on. Checkboxes
        // don't scroll, because the member may want to select more.
        return (
          <RadioButton
            key={code}
            label={label}
            onPress={() => {
              saveAnswer([chosen], question);
              scrollToNextQuestion?.(question.linkId);
            }}
            selected={isChosen}
          />
        );
      })}
    </View>
  );
}

function OptionMenu(props: InputProps) {
  const { fetchAnswer, question, saveAnswer } = props;
  const options = useOptions(props);
  const answer = fetchAnswer(question);
  // An array has no `value` key, so a list answer leaves the menu without a selection, as does a
  // plain text or number.
  const value = typeof answer === 'object' && 'value' in answer ? answer.value : undefined;
  return (
    <Field accessibilityLabel={useSpokenLabel(question)}>
      <Select
        items={options.map(({ code, label }) => ({ label, value: code }))}
        onValueChange={(code) => {
          // The menu reports only the code, so the option is looked up again for its title. If
          // none matches, undefined is saved.
          const option = options.find((each) => each.code === code);
          saveAnswer(option && { label: option.title, value: option.code }, question);
        }}
        pickerTitle={question.text}
        value={value}
      />
    </Field>
  );
}

/**
 * The choice is made between two components and not inside one, so each keeps its own fixed set of
 * hooks.
 */
export const DigitalQuestionnaireInputChoice = (props: InputProps) =>
  getCodeForChoice(props.question) === QuestionTypeChoice.DROPDOWN ? (
    <OptionMenu {...props} />
  ) : (
    <OptionList {...props} />
  );
