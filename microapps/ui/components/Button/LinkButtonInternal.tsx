/*
 * Makes a button that leads to a screen, feeding `ButtonCallbackInternal` from
 * `useNavigationProps`. The platform props are left out while the button is disabled, and
 * `onPress` is set last so that nothing spread before it can replace the navigation.
 */
import { useNavigationProps } from '../../utils/useNavigationProps';
import { ButtonCallbackInternal, type ButtonCallbackProps } from './ButtonCallbackInternal';

export interface LinkButtonProps extends Omit<ButtonCallbackProps, 'onPress'> {
  params?: object;
  /** A screen of the micro app, or its path. */
  screen: string;
}

export function LinkButtonInternal({ params, screen, ...props }: LinkButtonProps) {
  const { linkProps, platformProps } = useNavigationProps({ params, screen });
  return (
    <ButtonCallbackInternal
      {...(props.disabled ? undefined : platformProps)}
      role="link"
      {...props}
      onPress={() => linkProps.onPress()}
    />
  );
}
