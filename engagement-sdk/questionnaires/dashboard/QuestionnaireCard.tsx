import { IllustrationCard, IllustrationCardType } from '@components';
import type { ComponentProps } from 'react';
import type { ImageSourcePropType } from 'react-native';

import { useHasLargeText } from '@ui';

import { useStyles } from '../../core/hooks';
import { DIGITAL_QUESTIONNAIRE_TESTID, generateTestId } from '../config/testIds';

type CardButton = ComponentProps<typeof IllustrationCard>['secondaryButton'];

interface QuestionnaireCardProps {
  content: string;
  image?: ImageSourcePropType;
  primaryButton: { accessibilityText?: string; onPress: () => void; text: string };
  questionnaireId: string;
  secondaryButton?: CardButton;
  thirdButton?: CardButton;
  title: string;
}

const { COMPONENT_TYPE, QUESTIONNAIRE } = DIGITAL_QUESTIONNAIRE_TESTID;

export function QuestionnaireCard({
  content,
  image,
  primaryButton,
  questionnaireId,
  secondaryButton,
  thirdButton,
  title,
}: QuestionnaireCardProps) {
  const { questionnaire: styles } = useStyles();
  const wide = useHasLargeText() && { width: '100%' as const };
  return (
    <IllustrationCard
      accessibilityLabel={`${title} ${content}`}
      backgroundImage={image}
      buttonAccessibilityText={primaryButton.accessibilityText}
      buttonText={primaryButton.text}
      content={content}
      onPressButton={primaryButton.onPress}
      secondaryButton={secondaryButton}
      styleOverrides={{
        buttonSize: styles.dashBoardCardButtonSize,
        content: { ...styles.dashBoardCardText, ...wide },
        imageBackground: styles.picture,
        rootContainer: styles.dashboardCard,
        title: { ...styles.dashBoardCardTitle, ...wide },
      }}
      testId={generateTestId(QUESTIONNAIRE.QUESTIONNAIRE_CARD, COMPONENT_TYPE.HEADER, questionnaireId)}
      thirdButton={thirdButton}
      title={title}
      type={IllustrationCardType.LARGE_HORIZONTAL}
    />
  );
}
