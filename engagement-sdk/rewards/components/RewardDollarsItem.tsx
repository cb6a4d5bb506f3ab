/*
 * Draws one way to earn, from its title and amount down to its parts and buttons. Most sections
 * appear only if their data is there, so one layout serves rewards with very different detail.
 * What a button does is left to the caller's callbacks.
 */
import { BodyCopy, Button, ButtonType, DisplayText2, FootNote, H3, HorizontalRule } from '@components';
import { View } from 'react-native';

import { useStyles } from '../../core/hooks';
import type { RewardsSsoEntry } from '../../documents/types/rewards';
import { COMPLETED, type RewardData, RewardItemType } from '../types';
import { Breakdown } from './Breakdown';
import { Completed } from './Completed';

interface RewardDollarsItemProps {
  accessibilityLabel?: string;
  buttonText?: string;
  description?: string;
  /** In place of that of the data. */
  frequency?: string;
  hasNoDivider?: boolean;
  /**
   * Needed together with `buttonText`: it is false by default, so a text alone draws no button.
   */
  isButtonVisible?: boolean;
  navigateSso?: (link: RewardsSsoEntry) => void;
  onPress?: () => void;
  rewardData: RewardData;
  /**
   * Each entry becomes a button of its own, whatever `isButtonVisible` says. The `code` is the
   * key, so it has to be unique within one item.
   */
  ssoLinks?: RewardsSsoEntry[];
  title: string;
  type: RewardItemType;
}

/**
 * Keeps the buttons at the start of the row and as wide as they need to be, where a column would
 * otherwise stretch them.
 */
const stretch = { stretchGuard: { alignSelf: 'flex-start', flex: 0 } } as const;

/** One way to earn. */
export function RewardDollarsItem({
  accessibilityLabel,
  buttonText,
  description,
  frequency,
  hasNoDivider = false,
  isButtonVisible = false,
  navigateSso,
  onPress,
  rewardData,
  ssoLinks = [],
  title,
  type,
}: RewardDollarsItemProps) {
  const { rewardItem: styles } = useStyles().earnRewards;
  const { alreadyEarned, amount, pointsText, status, statusText } = rewardData;
  // An empty string from the caller still counts as given and hides the frequency of the data;
  // only a missing one falls back to it.
  const period = frequency ?? rewardData.frequency ?? '';
  // For a monetary reward with the period "per year" this is " per year"; for another type with
  // the points text "points" it is " points per year". The leading space parts it from the amount,
  // which is drawn just before it.
  const unit = type === RewardItemType.MONETARY ? ` ${period}` : ` ${pointsText ?? ''} ${period}`;

  return (
    <View style={styles.rootContainer}>
      <H3 accessibilityLabel={title} styleOverrides={{ h3: styles.title }} testID={title}>
        {title}
      </H3>
      {alreadyEarned ? <FootNote>{alreadyEarned}</FootNote> : null}
      {status === COMPLETED && <Completed statusText={statusText} />}
      {description ? <BodyCopy>{description}</BodyCopy> : null}
      {amount ? (
        <DisplayText2 accessibilityLabel={` ${amount} ${unit}`} styleOverrides={{ displayText2: styles.rewardAmount }}>
          {amount}
          <BodyCopy styleOverrides={{ bodyCopy: styles.rewardDescription }}>{unit}</BodyCopy>
        </DisplayText2>
      ) : null}
      <Breakdown rewardData={rewardData} />
      {ssoLinks.map((link) => (
        <Button
          accessibilityLabel={`${link.accessibilityLabel ?? link.lnkText}: ${title}`}
          buttonText={link.lnkText}
          key={link.code}
          onPress={() => navigateSso?.(link)}
          styleOverrides={stretch}
          type={ButtonType.SMALL_SECONDARY_ACTIVE}
        />
      ))}
      {buttonText && isButtonVisible ? (
        <Button
          accessibilityLabel={accessibilityLabel}
          buttonText={buttonText}
          onPress={onPress}
          styleOverrides={stretch}
          type={ButtonType.SMALL_SECONDARY_ACTIVE}
        />
      ) : null}
      {hasNoDivider ? null : <HorizontalRule />}
    </View>
  );
}
