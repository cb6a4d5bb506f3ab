/*
 * Lays out the page that comes before a questionnaire: how long it takes, a greeting, the welcome
 * text, the choice of the member and the start button. State and actions come from
 * useQuestionnaireLanding. A choice made in the select goes into the hook through
 * setSelectedMember and comes back as selectedMember, and the button runs onStartPress and shows
 * as loading until that has ended. The select has an error boundary of its own, so if it fails to
 * render, the button below can still be pressed.
 */
import { type RouteProp, useRoute } from '@react-navigation/native';
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { Button, Card, EmptyState, List, ScrollView, Text } from '@ui';

import { EligibleMemberSelect } from '../../components/questionnaires/EligibleMemberSelect';
import { QuestionnaireBackground } from '../../components/questionnaires/QuestionnaireBackground';
import type { MyHealthDashboardParamList, Screen } from '../../contract';
import { useQuestionnaireLanding } from './useQuestionnaireLanding';

/**
 * The greeting keeps the name from the member's profile when somebody else is selected, since
 * memberName does not depend on selectedMember.
 */
export function QuestionnaireLanding() {
  const { params } = useRoute<RouteProp<MyHealthDashboardParamList, Screen.QUESTIONNAIRE_LANDING>>();
  // The route can be opened without params. The hook then gets undefined and falls back on the
  // first questionnaire of the list.
  const landing = useQuestionnaireLanding(params?.questionnaireId);
  const { content, getIllustration, questionnaireId, styles, theme } = landing;
  // The id is empty when none was requested and the list has no first entry. A requested id that
  // is not on the list passes this check and gets the full page.
  if (!questionnaireId) {
    return (
      <ScrollView>
        <EmptyState body={content.noneText} title={content.none} />
      </ScrollView>
    );
  }

  return (
    <ScrollView styles={{ contentContainer: styles.rootContainer }}>
      <QuestionnaireBackground questionnaireId={questionnaireId} />
      <View style={styles.container}>
        <Card center>
          {getIllustration('CHECKERED_FLAG', { style: styles.checkeredFlag })}
          <Text h3 role="heading" style={styles.headerText}>
            {content.estimatedTime.duration}
          </Text>
          <Text bodySmall style={styles.durationLabel}>
            {content.estimatedTime.durationLabel}
          </Text>
        </Card>
        <View style={styles.textContainer}>
          <Text h1 role="heading" style={styles.memberName}>
            {formatLabel(content.memberGreeting, { memberName: landing.memberName })}
          </Text>
          <Text h5 style={styles.welcomeText}>
            {landing.welcomeHeadline}
          </Text>
          <View style={styles.listContainer}>
            <List bodySmall styles={styles.list}>
              {landing.welcomeLines.map((line) => (
                <Text bodySmall key={line} style={styles.listText}>
                  {line}
                </Text>
              ))}
            </List>
          </View>
        </View>
        <View style={styles.dropdownContainer}>
          <theme.errorBoundary.inline expectedHeight={60 * theme.scale}>
            <EligibleMemberSelect
              inverted
              onSelectEligibleMember={landing.setSelectedMember}
              questionnaireId={questionnaireId}
              selectedEligibleMember={landing.selectedMember}
            />
          </theme.errorBoundary.inline>
        </View>
        <Button
          accessibilityLabel={content.viewAssessment.accessibilityLabel}
          inverted
          loading={landing.isStarting}
          onPress={landing.onStartPress}
          title={content.viewAssessment.label}
        />
      </View>
    </ScrollView>
  );
}
