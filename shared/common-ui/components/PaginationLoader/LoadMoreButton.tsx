import { useState } from 'react';

import { useSpokenText } from '@platform/accessibility/useSpokenText';

import { useContent } from '../../theming/ComponentsContext';
import { Button, type ButtonProps } from '../Button/Button';

interface LoadMoreButtonProps extends ButtonProps {
  hasMore: boolean;
  /** Another one for each answer to a press. */
  page: unknown;
}

/** It goes with the last page, and then says so to those who can't see it. */
export function LoadMoreButton({ hasMore, onPress, page, ...props }: LoadMoreButtonProps) {
  const { allShown } = useContent('loadMoreButton');
  const [state, setState] = useState({ hasEnded: false, isPressed: false, page });
  // A filter, too, can leave nothing more to load.
  if (state.page !== page) setState({ hasEnded: state.isPressed && !hasMore, isPressed: false, page });
  useSpokenText(state.hasEnded ? allShown : '');
  if (!hasMore) return null;
  return (
    <Button
      inverted
      {...props}
      onPress={() => {
        setState({ hasEnded: false, isPressed: true, page });
        onPress?.();
      }}
    />
  );
}
