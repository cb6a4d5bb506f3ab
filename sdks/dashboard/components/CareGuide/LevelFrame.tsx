/*
 * Lays out one level of the guide from top to bottom: progress, picture, text, the level's own
 * children and the footer button. The level value selects everything else through LEVELS, so a
 * level component passes in little more than its level and picture. The list of levels in use
 * comes from the guide's context, which the drawer's hook supplies with or without the
 * prescription level.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { formatLabel } from '@core/format';
import { useAnalyticsOnFocus } from '@core/hooks';
import { ContentRenderer, ProgressBar, Text } from '@ui';

import { DigitalCareGuideContentKey as ContentKey } from '../../content/careGuide';
import { DASHBOARD_TAGS } from '../../contract';
import { useDashboardContext } from '../../DashboardContext';
import { useDigitalCareGuide } from './CareGuideContext';
import { FooterButtons } from './FooterButtons';
import { DigitalCareGuideLevel as Level } from './progress';

/**
 * Each pair holds the key of the level's text, which also ends the footer's test id, and the name
 * under which its analytics tags are filed. The const assertion keeps the literal types, so that
 * both can index the content and the tags.
 */
const LEVELS = {
  [Level.Welcome]: [ContentKey.WELCOME, 'WELCOME'],
  [Level.PrimaryCareProvider]: [ContentKey.PRIMARY_CARE_PROVIDER_BENEFITS, 'PCP'],
  [Level.PreventiveCareAndMedicalBenefits]: [ContentKey.PREVENTIVE_CARE_AND_MEDICAL_BENEFITS, 'PREVENTIVE_CARE'],
  [Level.SupplementalBenefitsAndEssentialExtras]: [ContentKey.ESSENTIAL_EXTRAS, 'EXTRAS'],
  [Level.PrescriptionBenefitsAndHomeDelivery]: [ContentKey.PRESCRIPTIONS_BENEFITS, 'PRESCRIPTIONS'],
  [Level.Summary]: [ContentKey.SUMMARY, 'SUMMARY'],
} as const;

function CareGuideProgress({ currentStep }: { currentStep: Level }) {
  const { content, styles } = useDashboardContext('digitalCareGuide');
  const { levels } = useDigitalCareGuide();
  const position = levels.indexOf(currentStep);
  // Welcome sits at index 0 and is not counted as a step. With six levels, PrimaryCareProvider is
  // step 1 of 5 and fills 0.2 of the bar; with five levels, Summary is step 4 of 4 and fills it.
  const totalSteps = levels.length - 1;
  return (
    <View>
      <Text h6 style={styles.progressText}>
        {formatLabel(content.progressBar, { currentStep: position, totalSteps })}
      </Text>
      <ProgressBar progress={position / totalSteps} size="small" />
    </View>
  );
}

interface LevelFrameProps {
  /** Follow the level's text. */
  children?: ReactNode;
  level: Level;
  picture: ReactNode;
}

export function LevelFrame({ children, level, picture }: LevelFrameProps) {
  const { content, styles } = useDashboardContext('digitalCareGuide');
  const [contentKey, tagName] = LEVELS[level];
  useAnalyticsOnFocus({ tag: DASHBOARD_TAGS.STATES.DIGITAL_CARE_GUIDE[tagName] });

  return (
    <View style={styles.container}>
      {level !== Level.Welcome && <CareGuideProgress currentStep={level} />}
      <View style={styles.picture}>{picture}</View>
      <ContentRenderer content={content[contentKey]} noScrollView styles={styles.contentRenderer} />
      {children}
      <FooterButtons
        analyticsTags={{ nextButton: DASHBOARD_TAGS.ACTIONS.DIGITAL_CARE_GUIDE[tagName].NEXT_BUTTON }}
        currentLevel={level}
        testID={`dashboard.digitalCareGuideDrawer.${contentKey}`}
      />
    </View>
  );
}
