/*
 * Lays out one milestone: title, progress, notes and, unless it is locked, its actions. It keeps
 * no state and goes by the flags and callbacks it is given. A locked card can show the lock with
 * its disclaimer where an unlocked one shows the activity button, so the two do not appear
 * together.
 */
import {
  BodyCopy,
  BodyLink,
  Button,
  ButtonType,
  FootNote,
  H2,
  HorizontalRule,
  IconNames,
  ProgressBar,
  ProgressBarType,
} from '@components';
import type { ReactNode } from 'react';
import { Image, View, type ImageSourcePropType } from 'react-native';

import { useStyles, useSvgs } from '../../core/hooks';

interface MilestoneCardProps {
  buttonText: string;
  /**
   * Only adds the completion message. The buttons depend on disabled alone, so a completed
   * milestone keeps them.
   */
  completed: boolean;
  completionMessage: string;
  description: string;
  /** The milestone is locked. */
  disabled: boolean;
  footNote: string;
  image?: ImageSourcePropType;
  /**
   * Called only for a locked card, so an unlocked one does no work for it. Without it a locked
   * card shows no lock icon either.
   */
  lockedDisclaimer?: () => ReactNode;
  manageRewardsText: string;
  /**
   * Undefined for a member with no place to spend rewards; that removes the link but leaves the
   * activity button.
   */
  onManageRewardsPress?: () => void;
  onViewActivityPress: () => void;
  /**
   * Goes to the progress bar unchanged, on a scale up to 100: 30 of 120 points is 25.
   */
  percentage: number;
  title: string;
}

/** How far the member is from a reward. */
export function MilestoneCard({
  buttonText,
  completed,
  completionMessage,
  description,
  disabled,
  footNote,
  image,
  lockedDisclaimer,
  manageRewardsText,
  onManageRewardsPress,
  onViewActivityPress,
  percentage,
  title,
}: MilestoneCardProps) {
  const { milestoneCard: styles } = useStyles().earnRewards;
  const { GatekeeperLockBlack } = useSvgs();
  return (
    <View style={styles.rootContainer}>
      <H2 accessibilityLabel={title} testID={title}>
        {title}
      </H2>
      <HorizontalRule />
      {image ? <Image source={image} style={styles.image} /> : null}
      <BodyCopy>{description}</BodyCopy>
      <ProgressBar percentageComplete={percentage} styleOverrides={styles.progressBar} type={ProgressBarType.SMALL} />
      <FootNote>{footNote}</FootNote>
      {completed && <BodyCopy styleOverrides={{ bodyCopy: styles.completionNotice }}>{completionMessage}</BodyCopy>}
      {disabled && lockedDisclaimer ? (
        <View style={styles.lockContainer}>
          <GatekeeperLockBlack height={20} width={20} />
          <View style={styles.lockText}>{lockedDisclaimer()}</View>
        </View>
      ) : null}
      {disabled ? null : (
        <View style={styles.buttonContainer}>
          <Button
            accessibilityLabel={`${buttonText}: ${title}`}
            buttonText={buttonText}
            onPress={onViewActivityPress}
            styleOverrides={{ stretchGuard: { flex: 0 } }}
            type={ButtonType.SMALL_PRIMARY_ACTIVE}
          />
          {onManageRewardsPress ? (
            <BodyLink iconName={IconNames.EXTERNAL_LINK} onPress={onManageRewardsPress}>
              {manageRewardsText}
            </BodyLink>
          ) : null}
        </View>
      )}
    </View>
  );
}
