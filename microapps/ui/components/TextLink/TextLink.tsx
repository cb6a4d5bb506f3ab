/*
 * Chooses what a link does from the props it gets: open an address, go to a screen or call a
 * function. Each branch ends in `LinkText`, which draws the link, so the branches differ only in
 * the handler, the web attributes and the external icon.
 */
import { isWebPage } from '@microapps/runtime/device';

import { useComponentsContent } from '../../content';
import { getLinkAttributes, openAddress } from '../../utils/externalLink';
import { useNavigationProps } from '../../utils/useNavigationProps';
import { LinkText, type LinkTextProps } from './LinkText';

/**
 * These three are left out because each kind of link sets them itself.
 */
type OwnProps = Omit<LinkTextProps, 'attributes' | 'icon' | 'onPress'>;

interface CallbackLinkProps extends OwnProps {
  href?: undefined;
  onPress?: () => void;
  screen?: undefined;
}

interface ExternalLinkProps extends OwnProps {
  /** The icon after the text; `false` for none. */
  externalIcon?: string | false;
  href: string;
  screen?: undefined;
  target?: string;
}

interface NavigationLinkProps extends OwnProps {
  href?: undefined;
  params?: object;
  /** A screen of the micro app, or its path. */
  screen: string;
}

export type TextLinkProps = CallbackLinkProps | ExternalLinkProps | NavigationLinkProps;

function TextLinkCallbackInternal({ onPress, ...props }: CallbackLinkProps) {
  // The wrapper gives `LinkText` the handler it requires even when the caller has none, and calls
  // the caller's without arguments.
  return <LinkText {...props} onPress={() => onPress?.()} />;
}

function TextLinkExternalInternal({
  externalIcon = 'open-in-new',
  href,
  target = '_blank',
  ...props
}: ExternalLinkProps) {
  const { externalLinkAccessibilitySuffix } = useComponentsContent('textLink');
  // Only a web page with the target `_blank` announces a new window; elsewhere the suffix would be
  // untrue.
  const opensWindow = isWebPage() && target === '_blank';
  // Used only in front of the suffix, as in `Terms. Se abre en una ventana nueva`. In other cases
  // `accessibilityLabel` is passed on as it came, possibly undefined, and `LinkText` picks the
  // name.
  const label = props.accessibilityLabel ?? props.label;
  return (
    <LinkText
      {...props}
      accessibilityLabel={opensWindow ? `${label}. ${externalLinkAccessibilitySuffix}` : props.accessibilityLabel}
      attributes={getLinkAttributes(href, target)}
      icon={externalIcon || undefined}
      onPress={() => openAddress(href)}
    />
  );
}

function TextLinkNavigationInternal({ params, screen, ...props }: NavigationLinkProps) {
  const { linkProps, platformProps } = useNavigationProps({ params, screen });
  return <LinkText {...props} attributes={platformProps} onPress={() => linkProps.onPress()} />;
}

/** With `href` it opens an address outside the app, with `screen` a screen of the micro app. */
export function TextLink(props: TextLinkProps) {
  // The checks are against undefined and not for truthiness, so an empty `href` still makes an
  // external link. Each check also narrows the props to one member of the union.
  if (props.href !== undefined) return <TextLinkExternalInternal {...props} />;
  if (props.screen !== undefined) return <TextLinkNavigationInternal {...props} />;
  return <TextLinkCallbackInternal {...props} />;
}
