/*
 * Draws the grouped programs as one entry: a shared heading and total, then a bullet for each
 * program. The figures arrive worked out by toLarkReward, and only the choice of which parts to
 * show is made here. A press hands the program's own link to the caller, which does the
 * navigating.
 */
import { BodyCopy, BulletItem, Button, ButtonType, DisplayText2, FootNote, H3, HorizontalRule } from '@components';
import { View } from 'react-native';

import { useContent, useStyles } from '../../core/hooks';
import type { DocumentLink } from '../../documents/types/programs';
import type { LarkReward } from './larkReward';

interface LarkRewardItemProps {
  lark: LarkReward;
  onPress: (link: DocumentLink) => void;
}

export function LarkRewardItem({ lark, onPress }: LarkRewardItemProps) {
  const { larkRewardItem: styles } = useStyles().earnRewards;
  const { upTo } = useContent().rewards.howToEarnRewardsPoints;
  // This programPoints is the total of the group; the field of the same name on a listed program
  // belongs to that program alone.
  const { alreadyEarnedString, description, pointsText, programPoints, programs, title } = lark;
  // A total of 0 hides the whole amount line. With "Up to", 150 and "points" it reads "Up to 150
  // points", the spaces coming from the template strings. A program gets a button only if it has
  // both an actionTitle and an ssoLink.
  return (
    <View style={styles.rootContainer}>
      <H3 testID={title}>{title}</H3>
      {alreadyEarnedString ? <FootNote>{alreadyEarnedString}</FootNote> : null}
      {description ? <BodyCopy>{description}</BodyCopy> : null}
      {programPoints ? (
        <DisplayText2 styleOverrides={{ displayText2: styles.rewardAmount }}>
          {`${upTo} ${programPoints}`}
          <BodyCopy styleOverrides={{ bodyCopy: styles.rewardDescription }}>{` ${pointsText}`}</BodyCopy>
        </DisplayText2>
      ) : null}
      {programs.map(({ actionTitle, checkinsCompleted, ssoLink, ...program }) => (
        <View key={program.programCd} style={styles.programContainer}>
          <BulletItem>
            {`${program.title} - ${program.programPoints} ${pointsText} ${program.frequencyDescription}`}
          </BulletItem>
          {checkinsCompleted ? <BulletItem level={1}>{checkinsCompleted}</BulletItem> : null}
          {actionTitle && ssoLink ? (
            <Button
              accessibilityLabel={`${actionTitle}: ${program.title}`}
              buttonText={actionTitle}
              onPress={() => onPress(ssoLink)}
              styleOverrides={{ stretchGuard: { alignSelf: 'flex-start', flex: 0 } }}
              type={ButtonType.SMALL_PRIMARY_ACTIVE}
            />
          ) : null}
        </View>
      ))}
      <HorizontalRule />
    </View>
  );
}
