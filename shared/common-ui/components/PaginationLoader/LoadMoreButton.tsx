import { useState } from 'react';

import { useSpokenText } from '@platform/accessibility/useSpokenText';

import { useContent } from '../../theming/ComponentsContext';
import { Button, type ButtonProps } from '../Button/Button';

/** It goes with the last page, and then says so to those who can't see it. */
export function LoadMoreButton({ hasMore, onPress, ...props }: ButtonProps & { hasMore: boolean }) {
  const { allShown } = useContent('loadMoreButton');
  const [isPressed, setPressed] = useState(false);
  useSpokenText(isPressed && !hasMore ? allShown : '');
  if (!hasMore) return null;
  return (
    <Button
      inverted
      {...props}
      onPress={() => {
        setPressed(true);
        onPress?.();
      }}
    />
  );
}
