/*
 * Shows the explanation that belongs to a question, with spacing that depends on its side. Above
 * the question, the gap follows the text; below it, there is a gap before the text and another
 * towards the next question. `getDetail` supplies the part of the test ID that tells topics apart.
 */
import { View } from 'react-native';

import { Text } from '@ui';

import { useStyles } from '../../../core/hooks';
import { generateTestId, QUESTIONNAIRE_SCREEN_COMPONENT } from '../../config/testIds';
import { type QuestionRecord, TeachingTopicOrientation } from '../../records';

function getDetail({ linkId, teachingTopic = { text: '' } }: QuestionRecord): string {
  // Link ID "7" gives "7|$text|$orientation", and each entry of the topic then fills the
  // placeholder of its name. The replacements are functions because `replace` would give a `$`
  // sequence in a plain string a special meaning.
  const template = '$linkId|$text|$orientation'.replace('$linkId', () => linkId);
  return Object.entries(teachingTopic).reduce(
    (detail, [name, value]) => detail.replace(`$${name}`, () => value),
    template,
  );
}

interface TeachingTopicProps {
  question: QuestionRecord;
  questionnaireId: string;
}

/** What some questions explain, above or below themselves. */
export function DigitalQuestionnaireTeachingTopic({ question, questionnaireId }: TeachingTopicProps) {
  const { nextQuestionSpacer, teachingTopicSpacer } = useStyles().digitalQuestionnaireTeachingTopic;
  const { teachingTopic } = question;
  // Callers can render this for any question and need not check for a topic first.
  if (!teachingTopic) return null;
  const { orientation, text } = teachingTopic;
  return (
    <>
      {orientation === TeachingTopicOrientation.BOTTOM ? <View style={teachingTopicSpacer} /> : null}
      <Text
        accessibilityRole="alert"
        body
        testID={generateTestId('', QUESTIONNAIRE_SCREEN_COMPONENT.TEACHING_TOPIC, questionnaireId, getDetail(question))}
      >
        {text}
      </Text>
      {orientation === TeachingTopicOrientation.TOP ? <View style={teachingTopicSpacer} /> : null}
      {orientation === TeachingTopicOrientation.BOTTOM ? <View style={nextQuestionSpacer} /> : null}
    </>
  );
}
