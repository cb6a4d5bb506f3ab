/*
 * Asks the general yes-or-no questions that the content lists, and opens follow-up fields beneath
 * a question once it is answered with yes. Which follow-ups appear depends on the content: a field
 * is drawn when its label is filled in. The answers are stored by question type, while the
 * follow-up texts have fixed paths in the form.
 */
import { useWatch } from 'react-hook-form';
import { View } from 'react-native';

import { Text } from '@ui';

import { useClaimsContextOnly } from '../../../ClaimsContext';
import { FormRadio } from '../../../components/Form/FormChoices';
import { FormText } from '../../../components/Form/FormText';
import type { SectionProps } from '../claimForm';

export function OnlineSupplementalBenefitClaimGeneralQuestions({ control }: SectionProps) {
  const { content, styles } = useClaimsContextOnly();
  const { generalQuestionnaire, options } = content.onlineSupplementalClaimGeneralQuestions;
  // The answers are watched so that a change of a radio renders the follow-up fields again. An
  // unanswered question and a no both leave them out.
  const answers = useWatch({ control, name: 'generalQuestions.answers' });

  // `planName`, `policyNumber` and `hours` are labels here, not answers. Their paths do not
  // contain `type`, so two questions that both carry a `planName` label would share one value.
  // `type` is also the React key and must be unique in the list.
  return generalQuestionnaire.map(({ hours, hoursSuffix, placeholder, planName, policyNumber, title, type }) => (
    <View key={type}>
      <FormRadio control={control} items={options} label={title} name={`generalQuestions.answers.${type}`} />
      {answers[type] && (
        <View style={styles.supplementalBenefitClaimGeneralQuestions.answerContainer}>
          {planName ? (
            <FormText control={control} label={planName} name="generalQuestions.planName" placeholder={placeholder} />
          ) : null}
          {policyNumber ? (
            <FormText
              control={control}
              label={policyNumber}
              name="generalQuestions.policyNumber"
              placeholder={placeholder}
            />
          ) : null}
          {hours ? (
            <FormText
              accessoryEnd={<Text>{hoursSuffix}</Text>}
              control={control}
              keyboardType="number-pad"
              label={hours}
              maxLength={3}
              name="generalQuestions.hoursWorked"
              placeholder={placeholder}
            />
          ) : null}
        </View>
      )}
    </View>
  ));
}
