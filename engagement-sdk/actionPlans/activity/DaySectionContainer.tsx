/*
 * Shows one day of a challenge as an optional picture, a heading, a text and a link for each
 * linked item found in the day. The items come from the challenge view model, but a press is
 * decided by the activity view model, which either opens the item or raises one of two modals. The
 * modals are not drawn here: MultiDayPopups shows them from the state of the same activity view
 * model.
 */
import { BodyCopy, BodyLink, H3, IconNames } from '@components';
import { View } from 'react-native';

import { useStyles } from '../../core/hooks';
import { useViewModel } from '../../core/useViewModel';
import type { ChallengeDay } from '../services/ActivityContentTransformer';
import type { LinkedItem } from '../viewModels/ActionPlanActivityViewModel';
import { FallbackPicture } from './FallbackPicture';

/** A day of a challenge. Its links open once the member is on the challenge. */
export function DaySectionContainer({ day }: { day: ChallengeDay }) {
  const [viewModel, { extra }] = useViewModel('actionPlanActivity');
  const [content] = useViewModel('actionPlanChallenge');
  const styles = useStyles().actionPlans.challenge;

  const open = (item: LinkedItem) => {
    // The order of the cases counts. Being on the activity, or having completed it, opens the link
    // without asking about other activities of the step.
    if (extra.inProgress || viewModel.isActivityComplete) viewModel.navigateToContentItem(item);
    else if (viewModel.isAnotherActivityInProgressForStep()) viewModel.showNewActivityModal(true);
    else viewModel.showStartThisChallengeModal(true);
  };

  return (
    <View style={styles.daySectionContainer}>
      {day.image ? <FallbackPicture style={styles.daySectionImage} uri={day.image} /> : null}
      <H3 accessibilityLabel={day.title} styleOverrides={{ h3: styles.daySectionHeader }} testID={day.title}>
        {day.title}
      </H3>
      <BodyCopy>{day.text}</BodyCopy>
      {content.extractLinkContent(day).map((item) => (
        <BodyLink
          accessibilityLabel={`${item.title}, ${item.type === 'video' ? 'video' : 'Article'}`}
          iconName={item.type === 'video' ? IconNames.CIRCLED_RIGHT : IconNames.MENU}
          key={`${item.type} ${item.id}`}
          onPress={() => open(item)}
          style={styles.daySectionTextLink}
        >
          {item.title}
        </BodyLink>
      ))}
    </View>
  );
}
