/*
 * Lays out a page's questions, each with its title, topic, input and nested questions. `Question`
 * and `SubQuestions` call each other, so nesting can go to any depth, and the callbacks of the
 * page are passed down unchanged. Elements are reported to the page by link ID. Which questions
 * show their error from the start comes from the shared questionnaire state.
 */
import { Fragment } from 'react';
import { type HostInstance, View } from 'react-native';

import { useStyles } from '../../../core/hooks';
import { isGroupQuestion } from '../../engine/questions';
import { GroupOrientation, type QuestionRecord, TeachingTopicOrientation } from '../../records';
import { useDigitalQuestionnaire } from '../../useDigitalQuestionnaire';
import { DigitalQuestionnaireInput } from '../inputs/DigitalQuestionnaireInput';
import type { InputProps } from '../inputs/types';
import { DigitalQuestionnaireTeachingTopic } from './DigitalQuestionnaireTeachingTopic';
import { DigitalQuestionnaireQuestionTitle, DigitalQuestionnaireSubQuestionTitle } from './titles';

/**
 * Takes over the inputs' props apart from `question`, which is set anew for each question on the
 * way down.
 */
interface QuestionsProps extends Omit<InputProps, 'question'> {
  questions: QuestionRecord[];
  /**
   * Gets null when the element goes away. The ref function below is new on each render, so React
   * also calls it with null and then with the element again after a re-render; the receiver has to
   * bear repeated calls.
   */
  registerQuestionRef: (linkId: string, question: HostInstance | null) => void;
  registerTitleRef: (linkId: string, title: HostInstance | null) => void;
}

interface QuestionProps extends Omit<QuestionsProps, 'questions'> {
  /**
   * Selects the smaller unit's title. It is taken out of the props in `Question` and set again by
   * `SubQuestions`, so it holds at every level below the first.
   */
  isSubQuestion?: boolean;
  question: QuestionRecord;
}

/** The questions of a group, or the texts that the options of a choice ask for. */
function SubQuestions({ question, ...props }: QuestionProps) {
  const styles = useStyles().digitalQuestionnaireQuestions;
  const { item: questions = [], orientation } = question;
  // Any other orientation, or none, stacks the questions. Only the stacked form puts spacers
  // between them; a row relies on its styles.
  const isRow = orientation === GroupOrientation.HORIZONTAL;
  return (
    <View style={isRow ? styles.groupQuestionHorizontal : styles.groupQuestionVertical}>
      {questions.map((subQuestion, index) => (
        <Fragment key={subQuestion.linkId}>
          {index > 0 && !isRow ? <View style={styles.subQuestionSpacer} /> : null}
          <View style={isRow ? styles.subQuestionHorizontal : styles.subQuestionVertical}>
            <Question {...props} isSubQuestion question={subQuestion} />
          </View>
        </Fragment>
      ))}
    </View>
  );
}

/**
 * The order is topic or title, then the input, then the nested questions. The texts that belong to
 * a choice's options thus follow the options.
 */
function Question({ isSubQuestion, question, ...props }: QuestionProps) {
  const { contentContainer } = useStyles().digitalQuestionnaireQuestions;
  const { state } = useDigitalQuestionnaire();
  // Only a group can lose its title, and only when `render` is exactly false. A group that leaves
  // it undefined keeps its heading.
  const { item = [], linkId, render, teachingTopic } = question;
  const Title = isSubQuestion ? DigitalQuestionnaireSubQuestionTitle : DigitalQuestionnaireQuestionTitle;
  // Built once and placed either above the title or below the input. Without a teaching topic it
  // renders nothing.
  const topic = <DigitalQuestionnaireTeachingTopic question={question} questionnaireId={props.questionnaireId} />;
  // A topic with any orientation other than the top one goes below the input.
  const isTopicFirst = teachingTopic?.orientation === TeachingTopicOrientation.TOP;
  // Without its heading a group's questions stand for themselves.
  const hasTitle = !(isGroupQuestion(question) && render === false);
  // The view registered here surrounds the whole question with its nested ones, while the title is
  // registered separately. A group without a heading registers no title.
  return (
    <View ref={(view) => props.registerQuestionRef(linkId, view)} style={contentContainer}>
      {/* A topic keeps its own distance, which is shorter than that to the next question. */}
      {isTopicFirst || hasTitle ? (
        <View>
          {isTopicFirst ? topic : null}
          {hasTitle ? <Title question={question} ref={(title) => props.registerTitleRef(linkId, title)} /> : null}
        </View>
      ) : null}
      <View>
        <DigitalQuestionnaireInput
          {...props}
          question={question}
          // An answer that does not fit says so on every visit to its page.
          showErrorLabel={state.validation.includes(linkId)}
        />
        {isTopicFirst ? null : topic}
      </View>
      {item.length > 0 ? <SubQuestions {...props} question={question} /> : null}
    </View>
  );
}

/** What a page asks. */
export function Questions({ questions, ...props }: QuestionsProps) {
  // Spacers stand between questions only, so the first has none above it and the last none below.
  const styles = useStyles().digitalQuestionnaireQuestions;
  return (
    <View style={styles.rootContainer}>
      {questions.map((question, index) => (
        <Fragment key={question.linkId}>
          {index > 0 ? <View style={styles.questionSpacer} /> : null}
          <Question {...props} question={question} />
        </Fragment>
      ))}
    </View>
  );
}
