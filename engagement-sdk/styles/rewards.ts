import { FontFamily, shadowStyles } from '@components';
import { type ImageStyle, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';

import { system } from '@platform/system';

import { colorNames } from './colorNames';
import type { SdkColors } from './colors';

const row: ViewStyle = { alignItems: 'center', flexDirection: 'row' };

const selectListWidth = () => {
  if (system.isAndroid) return '85%';
  return system.isIOS ? '75%' : undefined;
};

function rewardItems({ rewards }: SdkColors) {
  const item = {
    rewardAmount: { fontSize: 28, lineHeight: 36 },
    rewardDescription: { fontSize: 16 },
    rootContainer: { gap: 10 },
  };
  return {
    breakdown: {
      amount: { flexShrink: 0 },
      body: { gap: 8, padding: 13 },
      heading: { ...row, flexWrap: 'wrap', gap: 8, justifyContent: 'space-between' } as ViewStyle,
      part: { gap: 6 },
      task: { gap: 4 },
      title: { flexShrink: 1 },
    },
    larkRewardItem: { ...item, programContainer: { gap: 8 } },
    rewardItem: {
      ...item,
      completed: { color: rewards.milestoneCard.completionNotice.color, flexShrink: 1 },
      completedContainer: { ...row, gap: 8 } as ViewStyle,
      completedIcon: { color: rewards.milestoneCard.completionNotice.color, fontSize: 18 },
      title: { color: rewards.rewardItem.header },
    },
  };
}

function rewardCards({ common, rewards }: SdkColors) {
  const shadow = shadowStyles(common.shadowColorSchema);
  const { commonFontColor, gatekeeperContainer, icon, iconWrapper } = rewards.gatekeeperCard;
  return {
    benefitsHub: {
      benefitsRewardsHubCard: {
        ...shadow,
        alignItems: 'center',
        backgroundColor: rewards.earnRewards.benefitsRewardHub.card.backgroundColor,
        gap: 10,
        padding: 20,
        shadowColor: '#ccc',
      } as ViewStyle,
      benefitsRewardsHubCardBottomContainer: { alignItems: 'center', gap: 14, paddingTop: 6 } as ViewStyle,
      benefitsRewardsHubCardContent: { textAlign: 'center' } as TextStyle,
      benefitsRewardsHubCardImage: { height: 125, width: 125 },
      benefitsRewardsHubTitle: { color: rewards.rewardItem.header },
      rootContainer: { gap: 14 },
    },
    gatekeeperCard: {
      activity: { color: commonFontColor, fontWeight: '600' } as TextStyle,
      activityButton: { alignSelf: 'flex-start', flex: 0, marginTop: 4 } as ViewStyle,
      activityContainer: { gap: 8 },
      beside: { flex: 1 },
      description: { color: commonFontColor },
      gatekeeperContainer: {
        backgroundColor: gatekeeperContainer.backgroundColor,
        flexDirection: 'row',
        gap: 14,
        padding: 16,
        ...shadow,
      } as ViewStyle,
      icon: { color: icon.color, fontSize: 22 },
      iconWrapper: {
        alignItems: 'center',
        backgroundColor: iconWrapper.backgroundColor,
        borderColor: 'rgba(0,0,0,0.2)',
        borderRadius: 50,
        borderWidth: 1,
        height: 40,
        justifyContent: 'center',
        width: 40,
      } as ViewStyle,
      keyActivityTitle: { color: commonFontColor, fontWeight: 'bold' } as TextStyle,
      stacked: { flexDirection: 'column' } as ViewStyle,
    },
    milestoneCard: {
      buttonContainer: { alignItems: 'center', gap: 12, paddingTop: 4 } as ViewStyle,
      completionNotice: { color: rewards.milestoneCard.completionNotice.color },
      image: { aspectRatio: 1.5, borderRadius: 10, width: '100%' } as ImageStyle,
      lockContainer: { ...row, gap: 10, justifyContent: 'center', width: '100%' } as ViewStyle,
      lockText: { flexShrink: 1 },
      progressBar: { rootContainer: { minHeight: 50 } },
      rootContainer: {
        backgroundColor: rewards.milestoneCard.rootContainer.backgroundColor,
        gap: 8,
        padding: 16,
        ...shadow,
      },
    },
  };
}

/** The screens on which members earn dollars or points. */
export const earnRewards = (colors: SdkColors) => {
  const { common, rewards } = colors;
  const text = rewards.activityCard.text;
  return {
    ...rewardCards(colors),
    ...rewardItems(colors),
    card: {
      dateText: { color: text, fontSize: 14 },
      horizontalRule: { marginVertical: 0 },
      leftContentContainer: { gap: 4, width: '63%' } as ViewStyle,
      rightContentText: { color: text, fontSize: 14, textAlign: 'right' } as TextStyle,
      rootContainer: {
        ...row,
        gap: 8,
        justifyContent: 'space-between',
        paddingVertical: 12,
        width: '100%',
      } as ViewStyle,
      titleText: { color: text, fontFamily: FontFamily.SFProTextSemibold },
    },
    collectRewardsPoints: {
      allMilestoneCompleted: {
        ...row,
        backgroundColor: rewards.collectRewardsPoints.allMilestoneCompleted.backgroundColor,
        borderRadius: 6,
        gap: 12,
        padding: 14,
      } as ViewStyle,
      howToEarnContainer: {
        ...shadowStyles(common.shadowColorSchema),
        backgroundColor: rewards.collectRewardsPoints.howToEarnContainer.backgroundColor,
        paddingHorizontal: 12,
      },
    },
    page: { backgroundColor: rewards.earnRewards.backgroundColor, flexGrow: 1, gap: 20, padding: 20 },
    pageSummary: {
      rootContainer: { gap: 8 },
      title: { color: rewards.rewardItem.header, fontSize: 26 },
    },
    rewardsActivities: {
      disclaimer: {
        color: rewards.disclaimer.caption,
        fontFamily: FontFamily.SFProTextSemibold,
        fontSize: 12,
        letterSpacing: 0,
      },
    },
    rewardsProgress: {
      beside: { flex: 1 },
      image: { height: 64, width: 64 },
      rootContainer: { ...row, gap: 16 } as ViewStyle,
      stacked: { alignItems: 'stretch', flexDirection: 'column' } as ViewStyle,
      texts: { gap: 8 },
      title: { fontSize: 22, lineHeight: 28 },
    },
    sortableList: {
      selectListRootContainer: { width: selectListWidth() } as ViewStyle,
      sortContainer: { borderBottomColor: '#ebebeb', borderBottomWidth: 1, paddingBottom: 10 },
    },
  };
};

export const badges = ({ badges: colors, common }: SdkColors) => ({
  badgeCard: {
    backgroundColor: colors.badgeCard.backgroundColor,
    gap: 12,
    padding: 16,
    ...shadowStyles(common.shadowColorSchema),
  },
  badgeFooterSection: { ...row, flexWrap: 'wrap', gap: 8, justifyContent: 'space-between' } as ViewStyle,
  badgeImage: { height: 60, width: 60 },
  badgeRightSection: { flex: 1, gap: 4 },
  badgeTopSection: { ...row, gap: 16 } as ViewStyle,
  footerProgres: { color: colors.footerProgres.color, fontWeight: '600' } as TextStyle,
  headSection: { gap: 8 },
});

export const aboutBadges = ({ badges: colors }: SdkColors) => ({
  badgeCard: {
    ...row,
    borderBottomColor: colors.badgeCardBottom.borderBottomColor,
    borderBottomWidth: 1,
    paddingBottom: 16,
  } as ViewStyle,
  badgeCardImage: { height: 60, width: 60 },
  badgeCardTitle: { fontWeight: '600' } as TextStyle,
  badgeSection: { flex: 1, gap: 4, marginLeft: 20 },
  headSection: { gap: 8 },
});

export const yourHealth = () => ({
  item: { paddingVertical: 14 },
  itemSeperator: { borderBottomColor: '#c1c1c1', borderBottomWidth: StyleSheet.hairlineWidth },
  rootContainer: {
    ...shadowStyles({ shadow: '#ccc' }),
    backgroundColor: colorNames.white,
    borderColor: '#ffffff',
    borderWidth: 1,
    gap: 6,
    padding: 16,
  },
});
