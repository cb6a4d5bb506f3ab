/*
 * Opens the article named by the topicId parameter, or the landing page of all articles if there
 * is none. The choice is made before Article mounts, so the loading hooks inside it run only with
 * a real id.
 */
import { useRef } from 'react';
import type { HostInstance } from 'react-native';

import { getStringProp } from '@core/utils';
import { FocusTarget } from '@platform/accessibility/FocusTarget';
import { ScrollView, useStep } from '@ui';

import { useNavigationParams, useStyles } from '../../core/hooks';
import { TopicLandingPage } from '../../healthNews/topic/TopicLandingPage';
import { HEALTHWISE } from '../../healthNews/types';
import { CarePlanArticle } from './CarePlanArticle';
import { useArticle } from './useArticle';

const ALL_ARTICLES = { params: { categoryId: HEALTHWISE } };

function Article({ topicId }: { topicId: string }) {
  const { rootContainer } = useStyles().carePlan.carePlanGoalDetails;
  const { isOther, title } = useArticle(topicId);
  // Empty while the screen shows its own article. Following a link changes it to the new title,
  // and since it also serves as the key below, React then mounts the focus target and the article
  // anew.
  const otherTitle = isOther ? title : '';
  const articleRef = useRef<HostInstance>(null);
  const pressGuard = useStep(otherTitle, articleRef);

  return (
    <>
      <ScrollView styles={{ contentContainer: rootContainer }}>
        <FocusTarget key={otherTitle} ref={articleRef}>
          <CarePlanArticle />
        </FocusTarget>
      </ScrollView>
      {pressGuard}
    </>
  );
}

/** An article that the member's care manager has chosen. */
export function CarePlanDetailPage(props: Parameters<typeof useNavigationParams>[0]) {
  const topicId = getStringProp(useNavigationParams(props), 'topicId');
  // A bare link names none.
  return topicId ? <Article topicId={topicId} /> : <TopicLandingPage route={ALL_ARTICLES} />;
}
