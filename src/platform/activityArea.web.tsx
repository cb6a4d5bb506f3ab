import type { ActivityAreaProps } from './activityArea';

// A `View` would not pass these events on.
export const ActivityArea = ({ children, onActivity }: ActivityAreaProps) => (
  <div
    onClickCapture={onActivity}
    onInputCapture={onActivity}
    onKeyDownCapture={onActivity}
    onPointerDownCapture={onActivity}
    style={{ display: 'contents' }}
  >
    {children}
  </div>
);
