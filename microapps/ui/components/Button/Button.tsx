import { ButtonCallbackInternal, type ButtonCallbackProps } from './ButtonCallbackInternal';
import { ExternalButtonInternal, type ExternalButtonProps } from './ExternalButtonInternal';
import { LinkButtonInternal, type LinkButtonProps } from './LinkButtonInternal';

export type ButtonProps =
  | (ButtonCallbackProps & { href?: undefined; screen?: undefined })
  | (ExternalButtonProps & { screen?: undefined })
  | (LinkButtonProps & { href?: undefined; onPress?: undefined });

/** With `href` it opens an address outside the app, with `screen` a screen of the micro app. */
export function Button(props: ButtonProps) {
  if (props.href !== undefined) return <ExternalButtonInternal {...props} />;
  if (props.screen !== undefined) return <LinkButtonInternal {...props} />;
  return <ButtonCallbackInternal {...props} />;
}
