/*
 * Draws the cards of the submission center and, below them, a list of shortcuts if there are any.
 * Both kinds go through toItem, and a press hands the whole card back to the hook, which decides
 * what it does. A failed load of the draft adds a retry above and leaves the cards in place.
 */
import { CTACard, CTACardList } from '@ui';

import { useClaimsContextOnly } from '../../ClaimsContext';
import { DraftLoadError } from '../../components/Submission/DraftLoadError';
import { SubmissionStep } from '../../components/Submission/SubmissionStep';
import type { CenterCard } from './cards';
import { useSubmissionCenter } from './useSubmissionCenter';

export function OnlineMemberSubmittedClaimsCenter() {
  const { getIconNode } = useClaimsContextOnly();
  const { cards, content, error, onCardPress, onDraftRetry, shortcuts } = useSubmissionCenter();

  const toItem = (card: CenterCard) => ({
    ...content.cards[card.texts],
    icon: getIconNode(card.icon),
    onPress: () => onCardPress(card),
    testID: `claims.submissionCenter.${card.id}`,
  });

  return (
    <>
      {onDraftRetry && <DraftLoadError onRetry={onDraftRetry} />}
      <SubmissionStep description={content.description} error={error} title={content.title}>
        {cards.map((card) => (
          <CTACard key={card.id} {...toItem(card)} />
        ))}
        {shortcuts.length > 0 && <CTACardList items={shortcuts.map(toItem)} title={content.shortcuts} />}
      </SubmissionStep>
    </>
  );
}
