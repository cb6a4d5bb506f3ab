/*
 * Turns each reward program into one row with its amount and actions. The order of the programs is
 * kept, so the caller sorts them beforehand. A row can lead on in two ways: by single sign-on with
 * the program's own link, or to the self-report form.
 */
import { EngagementRoutes } from '../../contract';
import { useContent, useEngagementSdk, useNavigate } from '../../core/hooks';
import { type BhrProgram, POINTS, RewardItemType } from '../types';
import { RewardDollarsItem } from './RewardDollarsItem';

interface WaysToEarnProps {
  programs: BhrProgram[];
  rewardType?: string;
}

/** Each leads to where the activity is done, or to the form by which it is reported. */
export function WaysToEarn({ programs, rewardType }: WaysToEarnProps) {
  const { ssoNavigate } = useEngagementSdk();
  const navigate = useNavigate();
  const { reportActivity } = useContent().rewards.myRewards;

  // The report button needs both isSelfReported and an activityCode, because the form receives
  // that code as activityId. Only the last row goes without a divider. A rewardType other than
  // POINTS, undefined included, makes a monetary row.
  return programs.map(({ activityCode, description, id, isSelfReported, rewardData, title = '' }, index) => (
    <RewardDollarsItem
      accessibilityLabel={`${reportActivity}: ${title}`}
      buttonText={reportActivity}
      description={description}
      hasNoDivider={index === programs.length - 1}
      isButtonVisible={isSelfReported && Boolean(activityCode)}
      key={id}
      navigateSso={({ additionalParams, ssoSubType, ssoType, url }) =>
        ssoNavigate({ additionalParams, ssoSubType, ssoType, url })
      }
      onPress={() => navigate(EngagementRoutes.SELF_REPORTED, { params: { activityId: activityCode } })}
      rewardData={rewardData}
      ssoLinks={rewardData.ssoConfig && [rewardData.ssoConfig]}
      title={title}
      type={rewardType === POINTS ? RewardItemType.POINTS : RewardItemType.MONETARY}
    />
  ));
}
