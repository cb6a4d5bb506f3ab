import { useEffect } from 'react';
import { Keyboard, View, type ViewProps } from 'react-native';

export interface CoverableProps extends Pick<ViewProps, 'children' | 'style'> {
  /** Something lies over the content. */
  covered: boolean;
}

/** Content that stays as it is while something lies over it, but out of a screen reader's reach. */
export function Coverable({ covered, ...props }: CoverableProps) {
  // The keyboard would stay for the field beneath, over what covers that.
  useEffect(() => {
    if (covered) Keyboard.dismiss();
  }, [covered]);
  return <View {...props} aria-hidden={covered} />;
}
