/*
 * Closes a questionnaire with a title, a text, an illustration and the ways onward. The id in the
 * route params picks the wording and whether confetti falls. The member in the params, together
 * with the list of questionnaires, decides whether the button to the recommendations is offered.
 * The same params are passed on to the recommendations, so both screens speak of the same member
 * and questionnaire.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { useWindowDimensions, View } from 'react-native';

import { Engagement, getMbrUid } from '@core/models';
import { readOr, useAsyncResource } from '@core/sdk';
import { Button, PopRock, ScrollView, Text } from '@ui';

import { type MyHealthDashboardParamList, Screen } from '../../contract';
import { useMyHealthDashboardContext } from '../../MyHealthDashboardContext';

export function QuestionnaireComplete() {
  const { content, getIllustration, navigation, questionnaireService, state, styles, theme } =
    useMyHealthDashboardContext('questionnaireComplete');
  const { params } = useRoute<RouteProp<MyHealthDashboardParamList, Screen.QUESTIONNAIRE_COMPLETE>>();
  const { width } = useWindowDimensions();
  const [readQuestionnaires] = useAsyncResource(questionnaireService.getQuestionnaires);
  // Until there is a list to read, or if the id isn't in it, `entry` is undefined. The screen
  // shows all the same, as the list matters here just for a dependent's recommendations.
  const entry = readOr(readQuestionnaires, undefined)?.questionnaires.find(({ id }) => id === params.questionnaireId);
  // Without a `memberUid` the questionnaire counts as the member's own.
  const isOwn = !params.memberUid || params.memberUid === getMbrUid(state.memberContext);
  // For someone else, say a child, the entry in the list must allow the button. A missing entry
  // hides it.
  const hasRecommendations = isOwn || entry?.showDependentsRecommendations;
  // Whoever is just home from the hospital may be unwell, which is nothing to celebrate.
  const isAfterHospital = params.questionnaireId === String(Engagement.QuestionnaireID.POST_DISCHARGE);
  // Just the title and the description change after a hospital stay. The button texts come from
  // `content` in both cases.
  const { description, title } = isAfterHospital ? content.afterHospital : content;
  const { info, primary, success, utility1 } = theme.colorScheme;

  return (
    <ScrollView>
      {!isAfterHospital && (
        <View style={styles.confetti}>
          <PopRock
            // Above the texts.
            bound={{ height: styles.confetti.height / 2, width }}
            particleSize={8}
            particles={{ [info]: 8, [primary]: 8, [success]: 8, [utility1]: 8 }}
          />
        </View>
      )}
      <View>
        {getIllustration('QUESTIONNAIRE_COMPLETE', { style: styles.illustration })}
        <Text h1 role="heading" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.description}>{description}</Text>
        <View style={styles.separator} />
        {hasRecommendations && (
          <Button
            onPress={() => navigation.navigate(Screen.QUESTIONNAIRE_RECOMMENDATIONS, params)}
            title={content.recommendationsButton}
          />
        )}
        <Button inverted onPress={() => navigation.popTo(Screen.LANDING)} title={content.dashboardButton} />
      </View>
    </ScrollView>
  );
}
