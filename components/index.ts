export { type ColorScheme, defaultComponentsColors, fendraNativeGenericColors } from './theming/colors';
export { type StyleTree } from './theming/createStyles';
export { FontFamily, FontWeight } from './theming/fonts';
export { merge } from './theming/merge';
export { shadowStyles } from './theming/shadowStyles';
export { TavrinComponents, useColorScheme } from './theming/TavrinComponents';

export { Accordion, AccordionBody, AccordionHeader, AccordionSection } from './Accordion/Accordion';
export { ApiError, type ApiErrorProps } from './ApiError/ApiError';
export { type ApiErrorResponse, type ErrorContent, getBusinessErrorContent } from './ApiError/getBusinessErrorContent';
export { Badge, BadgeType } from './Badge/Badge';
export { BannerAlert } from './BannerAlert/BannerAlert';
export { BannerAlertMessage } from './BannerAlert/BannerAlertMessage';
export { EmptyStateBlock } from './Blocks/EmptyStateBlock';
export { ZeroDataBlock } from './Blocks/ZeroDataBlock';
export { BottomDrawer } from './BottomDrawer/BottomDrawer';
export { BulletItem } from './BulletItem/BulletItem';
export { Button } from './Buttons/Button';
export { ButtonType } from './Buttons/variants';
export { CardLargeHorizontal } from './CardLargeHorizontal/CardLargeHorizontal';
export { CardSmall } from './CardSmall/CardSmall';
export { FendraBarChart } from './Charts/FendraBarChart';
export { FendraLineChart } from './Charts/FendraLineChart';
export { CheckBox } from './CheckBox/CheckBox';
export { DataBlock } from './DataBlock/DataBlock';
export { DateField } from './DatePicker/DateField';
export { DatePicker } from './DatePicker/DatePicker';
export { HeaderImage } from './HeaderImage/HeaderImage';
export { HeroImage } from './HeroImage/HeroImage';
export { HorizontalRule } from './HorizontalRule/HorizontalRule';
export { Icon } from './Icon/Icon';
export { IconNames } from './Icon/IconNames';
export { IllustrationCard } from './IllustrationCard/IllustrationCard';
export { IllustrationCardType } from './IllustrationCard/types';
export { InlineAlert, type InlineAlertProps } from './InlineAlert/InlineAlert';
export { accordianSectionChange, closeMenu, openMenu } from './LayoutAnimations/layoutAnimations';
export { BodyCopyWithLinks } from './Links/BodyCopyWithLinks';
export { BodyLink } from './Links/BodyLink';
export { NavigationLink } from './Links/NavigationLink';
export { ComponentLoadingIndicator } from './LoadingIndicator/ComponentLoadingIndicator';
export { ModalLoadingIndicator } from './LoadingIndicator/ModalLoadingIndicator';
export { MediaCard, MediaCardType } from './MediaCard/MediaCard';
export { MoveToTop } from './MoveToTop/MoveToTop';
export { PageAlert } from './PageAlert/PageAlert';
export { Popup } from './Popup/Popup';
export { ProgramHeader } from './ProgramHeader/ProgramHeader';
export { ProgressBar, ProgressBarType, ShowPercentage } from './ProgressBar/ProgressBar';
export { RadioButton } from './RadioButton/RadioButton';
export { SelectList, type SelectListItem } from './SelectList/SelectList';
export { SpecialToggle, type SpecialToggleHandle } from './SpecialToggle/SpecialToggle';
export { FieldError } from './TextField/FieldError';
export { TextField, type TextFieldProps } from './TextField/TextField';
export { ToggleableIcon } from './ToggleableIcon/ToggleableIcon';
export { FendraTooltip } from './Tooltip/FendraTooltip';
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
export { VideoMask } from './VideoMask/VideoMask';
