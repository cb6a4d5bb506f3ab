import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';

import { useUnknownSdkContext } from '../sdk/CommonContext';

type RenderButton<P> = (props: P & { onPress?: () => void }) => ReactNode;

interface TrackedButtonProps<P> {
  buttonProps: P & { onPress?: () => void };
  render: RenderButton<P>;
  tag: string;
}

function TrackedButton<P>({ buttonProps, render, tag }: TrackedButtonProps<P>) {
  const { metrics } = useUnknownSdkContext();
  const navigation = useNavigation();
  const onPress = () => {
    const canGoBack = navigation.canGoBack();
    if (canGoBack) metrics.trackAction(tag);
    // The native stack gives its header buttons no handler of their own.
    if (buttonProps.onPress) buttonProps.onPress();
    else if (canGoBack) navigation.goBack();
  };
  return render({ ...buttonProps, onPress });
}

/** Wraps a header's back button, such as `theme.headers.internal().headerLeft`, so that a press tracks `tag`. */
export function withAnalyticsOnPress<P extends object>(
  render: RenderButton<P> | undefined,
  tag: string,
): RenderButton<P> | undefined {
  return render && ((props) => <TrackedButton buttonProps={props} render={render} tag={tag} />);
}
