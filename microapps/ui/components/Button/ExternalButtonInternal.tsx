/*
 * Turns an address into a button with the role of a link, by giving `ButtonCallbackInternal` link
 * attributes and a handler that calls `openAddress`. A caller's `onPress` is taken out of the
 * props and dropped, so it never runs.
 */
import { isWebPage } from '@microapps/runtime/device';

import { useComponentsContent } from '../../content';
import { getLinkAttributes, openAddress } from '../../utils/externalLink';
import { ButtonCallbackInternal, type ButtonCallbackProps } from './ButtonCallbackInternal';

export interface ExternalButtonProps extends ButtonCallbackProps {
  href: string;
  target?: string;
}

/** Opens an address outside the app. */
export function ExternalButtonInternal({
  accessibilityLabel,
  disabled = false,
  href,
  icon = 'open-in-new',
  iconRight = true,
  label,
  onPress: _onPress,
  target = '_blank',
  ...props
}: ExternalButtonProps) {
  const { externalLinkAccessibilitySuffix } = useComponentsContent('button');
  // With both conditions met, a screen reader gets `Terms` as `Terms. ` followed by the suffix
  // from the content.
  const opensWindow = isWebPage() && target === '_blank';
  // While disabled, no address goes into the link attributes, since a link could otherwise be
  // followed without the press handler.
  return (
    <ButtonCallbackInternal
      {...props}
      {...getLinkAttributes(disabled ? undefined : href, target)}
      accessibilityLabel={
        opensWindow ? `${accessibilityLabel ?? label}. ${externalLinkAccessibilitySuffix}` : accessibilityLabel
      }
      disabled={disabled}
      icon={icon}
      iconRight={iconRight}
      label={label}
      onPress={() => openAddress(href)}
      role="link"
    />
  );
}
