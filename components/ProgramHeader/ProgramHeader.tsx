/*
 * Stacks a header image and a large primary button, and passes the press straight to the caller.
 */
import { View, type ImageSourcePropType } from 'react-native';

import type { Overrides } from '@ui';

import { Button } from '../Buttons/Button';
import { ButtonType } from '../Buttons/variants';
import { HeaderImage } from '../HeaderImage/HeaderImage';
import type { StyleTree } from '../theming/createStyles';
import { useStyles } from '../theming/TavrinComponents';

interface ProgramHeaderProps {
  backgroundImage: ImageSourcePropType;
  buttonText?: string;
  onPressButton?: () => void;
  styleOverrides?: Overrides<StyleTree['programHeader']>;
}

const selectSheet = (tree: StyleTree) => tree.programHeader;

/** A header picture with a button astride its lower edge. */
export function ProgramHeader({ backgroundImage, buttonText, onPressButton, styleOverrides }: ProgramHeaderProps) {
  const styles = useStyles(selectSheet, styleOverrides);
  // The bare View around the button's container takes its height from the button, so the sheet's
  // top of -50% lifts a button 50 high by 25. Without that View the share would be taken of the
  // whole header.
  return (
    <View style={styles.container}>
      <HeaderImage image={backgroundImage} />
      <View>
        <View style={styles.buttonContainer}>
          <Button buttonText={buttonText} onPress={onPressButton} type={ButtonType.LARGE_PRIMARY_ACTIVE} />
        </View>
      </View>
    </View>
  );
}
