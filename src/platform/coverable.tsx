import { View, type ViewProps } from 'react-native';

export interface CoverableProps extends Pick<ViewProps, 'children' | 'style'> {
  /** Something lies over the content. */
  covered: boolean;
}

/** Content that stays as it is while something lies over it, but out of a screen reader's reach. */
export const Coverable = ({ covered, ...props }: CoverableProps) => <View {...props} aria-hidden={covered} />;
