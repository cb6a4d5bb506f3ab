export { type ColorScheme, defaultComponentsColors, fendraNativeGenericColors } from './theming/colors';
export { type StyleTree } from './theming/createStyles';
export { FontFamily, FontWeight } from './theming/fonts';
export { merge } from './theming/merge';
export { shadowStyles } from './theming/shadowStyles';
export { TavrinComponents, useColorScheme } from './theming/TavrinComponents';

export { BottomDrawer } from './BottomDrawer/BottomDrawer';
export { Button } from './Buttons/Button';
export { ButtonType } from './Buttons/variants';
export { CardLargeHorizontal } from './CardLargeHorizontal/CardLargeHorizontal';
export { CardSmall } from './CardSmall/CardSmall';
export { DataBlock } from './DataBlock/DataBlock';
export { HeaderImage } from './HeaderImage/HeaderImage';
export { HeroImage } from './HeroImage/HeroImage';
export { HorizontalRule } from './HorizontalRule/HorizontalRule';
export { Icon } from './Icon/Icon';
export { IconNames } from './Icon/IconNames';
export { BodyLink } from './Links/BodyLink';
export { ComponentLoadingIndicator } from './LoadingIndicator/ComponentLoadingIndicator';
export { ModalLoadingIndicator } from './LoadingIndicator/ModalLoadingIndicator';
export { Popup } from './Popup/Popup';
export { ProgramHeader } from './ProgramHeader/ProgramHeader';
export { SubsectionHeader } from './Typography/SubsectionHeader';
export {
  BodyCopy,
  Caption,
  DisplayText2,
  FootNote,
  H1,
  H2,
  H3,
  H4,
  H5,
  H6,
  type KitTextPartProps,
} from './Typography/Typography';
