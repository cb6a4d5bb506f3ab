/*
 * Shows an icon beside a title, a description and one or more links. With a single link the whole
 * row is pressable and follows it; with several the row is a plain view, as a press on it could
 * not tell which link is meant. The single-link props are turned into a one-entry list, so both
 * forms share the same rendering.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { useHasLargeText } from '../../hooks/useHasLargeText';
import { renderIcon, type IconSource } from '../../icons/renderIcon';
import { useStyles } from '../../theming/ComponentsContext';
import type { StyleOverrides } from '../../theming/makeStyles';
import { Circle } from '../Circle/Circle';
import { Link } from '../Link/Link';
import { TextOrElement } from '../Text/TextOrElement';
import { TouchArea } from '../Touchable/TouchArea';

interface FeatureLinkEntry {
  accessibilityLabel?: string;
  onPress?: () => void;
  /**
   * An entry without text is not drawn. The text is also the React key, so it must be unique
   * within the list.
   */
  text?: string;
}

export interface FeatureLinkProps {
  description?: ReactNode;
  icon: IconSource;
  linkAccessibilityLabel?: string;
  linkIcon?: IconSource;
  /** Several links; for one, give `linkText` and `onPress`. */
  links?: FeatureLinkEntry[];
  linkText?: string;
  onPress?: () => void;
  styles?: StyleOverrides<'featureLink'>;
  testID?: string;
  title?: string;
}

export function FeatureLink({
  description,
  icon,
  linkAccessibilityLabel,
  linkIcon,
  linkText,
  onPress,
  links = [{ accessibilityLabel: linkAccessibilityLabel, onPress, text: linkText }],
  styles: overrides,
  testID,
  title,
}: FeatureLinkProps) {
  const styles = useStyles('featureLink', overrides);
  // With large text the icon goes and the labels lose their side margins, which leaves the full
  // width to the words.
  const showsIcon = !useHasLargeText();
  const body = (
    <>
      {showsIcon && <Circle styles={styles.iconCircle}>{renderIcon(icon, styles.icon)}</Circle>}
      <View style={[styles.labelsContainer, !showsIcon && { marginHorizontal: 0 }]}>
        <TextOrElement preset={styles.textPreset}>{title}</TextOrElement>
        <TextOrElement bodySmall>{description}</TextOrElement>
        {links.map(({ text, ...link }) =>
          text ? <Link key={text} {...link} iconEnd icon={linkIcon} label={text} styles={styles.link} /> : null,
        )}
      </View>
    </>
  );

  // The number of entries decides, including those without text. The row's own `onPress` goes
  // before that of the first link, and an empty list is allowed.
  return links.length > 1 ? (
    <View style={styles.container} testID={testID}>
      {body}
    </View>
  ) : (
    <TouchArea onPress={onPress ?? links[0]?.onPress} style={styles.container} testID={testID}>
      {body}
    </TouchArea>
  );
}
