/*
 * Draws a card that opens the message composer with a dental subject already chosen, or nothing
 * when that way is not open to the member. A hook collects the press handler, the texts and looks,
 * and the decision whether to show the card, and the component lays them out.
 */
import { H3, Icon, IconNames } from '@components';
import { View } from 'react-native';

import { AppUrl, MessageCenter } from '@core/models';
import { LinearGradient } from '@platform/gradient';
import { Button, Text } from '@ui';

import { useColorScheme, useContent, useEngagementSdk, useStyles } from '../core/hooks';
import { useEngagementContextOnly } from '../EngagementContext';
import { TAVRIN_ANALYTICS } from '../tags';

const { MessageSubjectID } = MessageCenter;

function useDentalHealthAssessment() {
  const { navigationHandler } = useEngagementContextOnly();
  const { config, track } = useEngagementSdk();
  // Tracks the press before leaving for the composer. The two ids preselect the category and,
  // within it, the subject of the message.
  const onAskPress = () => {
    track(TAVRIN_ANALYTICS.SCREEN.DASHBOARD, TAVRIN_ANALYTICS.ACTION.ASK_A_DENTIST_LINK);
    navigationHandler.linkTo({
      action: AppUrl.MESSAGE_COMPOSE,
      params: { categoryId: MessageSubjectID.DENTAL, subcategoryId: MessageSubjectID.ASK_THE_HYGIENIST },
    });
  };
  // Both conditions have to hold: the host says that dentists answer this member, and the composer
  // can be linked to. An undefined canAskDentist counts as no, and then canLinkTo is not called.
  return {
    canAsk: config.contextLink.canAskDentist && navigationHandler.canLinkTo(AppUrl.MESSAGE_COMPOSE),
    colors: useColorScheme().dashboard.dentalHealthAssessment,
    content: useContent().dashboard.dentalHealthAssessment,
    onAskPress,
    styles: useStyles().dentalHealthAssessment,
  };
}

/**
 * For example, testId('askADentistButton') gives
 * "engagement.dentalHealthAssessment.askADentistButton".
 */
const testId = (part: string) => `engagement.dentalHealthAssessment.${part}`;

/** The way to a dental professional, by message. */
export function DentalHealthAssessment() {
  const { canAsk, colors, content, onAskPress, styles } = useDentalHealthAssessment();
  // This return has to stay below the hook call, since React needs the same hooks to run on each
  // drawing, whether or not the card shows.
  if (!canAsk) return null;
  return (
    <View style={styles.container}>
      <H3 testID={testId('askADentistHeader')}>{content.askADentist}</H3>
      <LinearGradient
        colors={[colors.gradientStart, colors.gradientEnd]}
        end={{ x: 1, y: 0 }}
        start={{ x: 0, y: 0 }}
        style={styles.background}
      >
        <Icon color={colors.icon} name={IconNames.TOOTHBRUSH} size={40} style={styles.icon} />
        <View style={styles.contentContainer}>
          <Text style={styles.questionsAboutOralHealthText} testID={testId('questionsAboutOralHealth')}>
            {content.questionsAboutOralHealth}
          </Text>
          <Button
            onPress={onAskPress}
            small
            styles={styles.button}
            testID={testId('askADentistButton')}
            title={content.askADentist}
            transparent
          />
        </View>
      </LinearGradient>
    </View>
  );
}
