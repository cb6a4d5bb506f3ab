/*
 * Shows an alert with an icon, a headline and, where given, a body, children and a link, and hides
 * it once the user dismisses it. The caller's showing and the id last dismissed here decide
 * together whether it is drawn. The type picks the icon, the style sheet, the label of the close
 * button and whether the text is announced. The hooks run on each render, hidden or not, and the
 * markup is built after them.
 */
import { type ReactNode, useState } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

import { useAnnouncement } from '@platform/accessibility/useAnnouncement';
import { Touchable, type Overrides } from '@ui';

import { Icon } from '../Icon/Icon';
import { IconNames } from '../Icon/IconNames';
import { BodyLink } from '../Links/BodyLink';
import { useTexts } from '../texts';
import type { StyleTree } from '../theming/createStyles';
import { touchTargetAround } from '../theming/shapes';
import { useStyles } from '../theming/TavrinComponents';
import { BodyCopy, H5 } from '../Typography/Typography';

interface PageAlertProps {
  accessibilityLabel?: string;
  body?: string;
  children?: ReactNode;
  dismissable?: boolean;
  headline: string;
  /** Names this raising of the alert: dismissed, it stays away until it is raised with another one. */
  id: number | string | undefined;
  linkIconName?: IconNames;
  linkText?: string;
  onClose?: () => void;
  onLinkPress?: () => void;
  showing: boolean;
  style?: StyleProp<ViewStyle>;
  styleOverrides?: Overrides<StyleTree['pageAlert']['info']>;
  type: 'error' | 'info' | 'success';
}

const icons = { error: IconNames.ERROR, info: IconNames.INFO, success: IconNames.OK };

/**
 * Made once at module level, so that a type hands useStyles the same function on each render.
 */
const selectSheets = {
  error: ({ pageAlert }: StyleTree) => pageAlert.error,
  info: ({ pageAlert }: StyleTree) => pageAlert.info,
  success: ({ pageAlert }: StyleTree) => pageAlert.success,
};

export function PageAlert(props: PageAlertProps) {
  const { accessibilityLabel, body, children, dismissable = true, headline, id, linkText, type } = props;
  const styles = useStyles(selectSheets[type], props.styleOverrides);
  const texts = useTexts();
  // Only the last id dismissed is kept: after dismissing 1 and then 2, raising 1 again shows it.
  const [dismissed, setDismissed] = useState<PageAlertProps['id']>();
  // dismissed starts as undefined, so an alert whose id is undefined stays hidden even while
  // showing is true.
  const isShown = props.showing && id !== dismissed;
  // Called ahead of the early return, since React needs the same hooks on each render. A missing
  // body is filtered out, so a headline alone gets no trailing separator.
  const liveRegion = useAnnouncement([headline, body].filter(Boolean).join('. '), {
    politeness: isShown && type !== 'info' ? 'polite' : 'off',
  });
  if (!isShown) return null;

  const dismiss = () => {
    // Hides the alert even if the caller leaves showing true in onClose.
    setDismissed(id);
    props.onClose?.();
  };

  return (
    <View {...liveRegion} accessibilityLabel={accessibilityLabel} role="alert" style={[styles.container, props.style]}>
      <View style={styles.headlineContainer}>
        <Icon name={icons[type]} style={styles.icon} />
        <H5 accessibilityLabel={headline} style={{ flexShrink: 1 }} testID={headline}>
          {headline}
        </H5>
        <View style={styles.headlineSpacer} />
        {dismissable && (
          <Touchable accessibilityLabel={texts.pageAlert[type]} onPress={dismiss} style={touchTargetAround(20)}>
            <Icon name={IconNames.DELETE} style={styles.close} />
          </Touchable>
        )}
      </View>
      {body ? (
        <View style={styles.bodyContainer}>
          <BodyCopy style={styles.bodyCopy}>{body}</BodyCopy>
        </View>
      ) : null}
      {children}
      {linkText ? (
        <BodyLink
          accessibilityLabel={linkText}
          iconName={props.linkIconName}
          onPress={props.onLinkPress}
          style={styles.bodyLink}
        >
          {linkText}
        </BodyLink>
      ) : null}
    </View>
  );
}
