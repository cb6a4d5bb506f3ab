import { StyleSheet, View } from 'react-native';

import { formatLabel } from '@core/format';
import { Button, Card, List, ScrollView, Text } from '@ui';

import { EligibleMemberSelect } from '../../components/questionnaires/EligibleMemberSelect';
import { useQuestionnaireLanding } from './useQuestionnaireLanding';

export function QuestionnaireLanding() {
  const landing = useQuestionnaireLanding();
  const { content, getIllustration, look, styles, theme } = landing;
  const { backgroundColor } = look;

  return (
    <ScrollView style={{ backgroundColor }} styles={{ contentContainer: styles.rootContainer }}>
      <View style={[StyleSheet.absoluteFill, { aspectRatio: look.aspectRatio }]}>
        {getIllustration(look.illustration)}
      </View>
      <View style={styles.container}>
        <Card center>
          {getIllustration('CHECKERED_FLAG', { style: styles.checkeredFlag })}
          <Text h3 role="heading" style={styles.headerText}>
            {content.estimatedTime.duration}
          </Text>
          <Text bodySmall>{content.estimatedTime.durationLabel}</Text>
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
              questionnaireId={landing.questionnaireId}
              selectedEligibleMember={landing.selectedMember}
            />
          </theme.errorBoundary.inline>
        </View>
        <Button
          accessibilityLabel={content.viewAssessment.accessibilityLabel}
          inverted
          onPress={landing.onStartPress}
          title={content.viewAssessment.label}
        />
      </View>
    </ScrollView>
  );
}
