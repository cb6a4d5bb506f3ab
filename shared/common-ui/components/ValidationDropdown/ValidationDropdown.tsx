/*
 * Lists validation rules, each with an icon and a coloured message that show whether it is met.
 * The caller works out `valid` for each rule; this component only draws the result. Each row is
 * one accessible element, whose label is built from a template, so the state is spoken and not
 * told by colour alone.
 */
import { View } from 'react-native';

import { useComponentContext, type ContentOverrides } from '../../theming/ComponentsContext';
import type { StyleOverrides } from '../../theming/makeStyles';
import { template } from '../../utils/template';
import { Text } from '../Text/Text';

export interface ValidationItem {
  message: string;
  valid: boolean;
}

export interface ValidationDropdownProps {
  content?: ContentOverrides<'validationDropdown'>;
  /** Nothing is typed yet, so no rule is marked. */
  inputEmpty?: boolean;
  styles?: StyleOverrides<'validationDropdown'>;
  validationDropdownItems?: ValidationItem[];
}

export function ValidationDropdown({
  inputEmpty,
  validationDropdownItems: items,
  ...overrides
}: ValidationDropdownProps) {
  const { styles, content } = useComponentContext('validationDropdown', overrides.styles, overrides.content);
  // A missing list and an empty one both draw nothing, not even the bordered box. The check has to
  // stay below the hook above, since hooks must run in the same order on each render.
  if (!items?.length) return null;

  // An empty input wins over `valid`: all rows get the bullet then. The icons are components kept
  // in the style sheet, which is why they are written as `styles.OkayIcon` and the like.
  const mark = (valid: boolean) => {
    if (inputEmpty) return <styles.BulletIcon style={[styles.icon, styles.inputEmptyIcon, styles.inputEmpty]} />;
    return valid ? (
      <styles.OkayIcon style={[styles.icon, styles.validIcon]} />
    ) : (
      <styles.CancelIcon style={[styles.icon, styles.invalidIcon]} />
    );
  };

  return (
    <View role="list" style={styles.container}>
      {items.map(({ message, valid }, index) => (
        <View
          key={index}
          accessible
          aria-label={template(
            valid ? content.validationValidAccessibilityLabel : content.validationInvalidAccessibilityLabel,
            { message },
          )}
          role="listitem"
          style={styles.itemContainer}
        >
          {mark(valid)}
          <Text
            caption
            style={[valid ? styles.valid : styles.invalid, inputEmpty && styles.inputEmpty]}
            styles={styles.text}
          >
            {message}
          </Text>
        </View>
      ))}
    </View>
  );
}
