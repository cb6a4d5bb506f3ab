/*
 * Lists the programs that give points, sorted as the member chooses. The view model supplies the
 * programs and the editors' document, and isLark splits the programs so that none is shown twice.
 * The ordinary ones get a row each; the others are gathered by toLarkReward into a single entry,
 * which comes last whatever the order.
 */
import { useCallback, useState } from 'react';

import { useContent, useEngagementSdk } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import type { DocumentLink } from '../../documents/types/programs';
import { PageSummary } from '../components/PageSummary';
import { RewardsPage } from '../components/RewardsPage';
import { SortBar, sortByValue } from '../components/SortBar';
import { isLark, toLarkReward } from './larkReward';
import { LarkRewardItem } from './LarkRewardItem';
import { RewardItem } from './RewardItem';

/** How many points each program gives. */
export function HowToEarnRewardsPointsScreen() {
  // The empty default lets the filter and the sort below run before the programs have come.
  const [viewModel, { content: document, error, loading, programs = [] }] = useViewModel('howToEarnRewardsPoints');
  const { earnRewardsDollars, howToEarnRewardsPoints: content } = useContent().rewards;
  const { ssoNavigate } = useEngagementSdk();
  const [order, setOrder] = useState<'ascending' | 'descending'>('descending');
  const load = useCallback(() => void viewModel.load(), [viewModel]);

  const open = ({ additionalParams, ssoSubType, ssoType, url }: DocumentLink) =>
    ssoNavigate({ additionalParams, ssoSubType, ssoType, url });
  // Takes the whole list, because toLarkReward picks out its own programs. The result is undefined
  // without a document, without such programs or without a group for them, and then no entry is
  // drawn.
  const lark = document && toLarkReward(programs, document, content.checkIns);
  const others = programs.filter((program) => !isLark(program));
  return (
    <RewardsPage
      error={error}
      errors={content.errors}
      loading={loading && !document}
      loadingText={content.ajaxRewardPoints}
      onLoad={load}
    >
      <PageSummary description={content.description} title={content.title} />
      <SortBar labels={earnRewardsDollars.sortOptions} onChange={setOrder} order={order} />
      {sortByValue(others, order, ({ programPoints }) => programPoints).map((program) => {
        // Without a link both the button's text and its handler are undefined, and RewardItem
        // draws no button.
        const link = program.programContent?.link;
        return (
          <RewardItem
            buttonText={link && content.viewActivity}
            key={program.programCd}
            onPress={link && (() => open(link))}
            program={program}
          />
        );
      })}
      {lark && <LarkRewardItem lark={lark} onPress={open} />}
    </RewardsPage>
  );
}
