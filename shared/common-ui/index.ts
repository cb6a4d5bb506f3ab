export {
  centered,
  applyLayers,
  applyStyles,
  colors,
  type ComponentsColors,
  type ComponentsContent,
  ComponentsContext,
  type ComponentsContextValue,
  type ComponentsStyles,
  defaultComponentsColors,
  defaultContent,
  FontFamily,
  FontWeight,
  type Gradient,
  gradients,
  type IconStyle,
  IS_TABLET,
  kitContent,
  makeStyles,
  type NetInfo,
  NetInfoContext,
  MIN_TOUCH_TARGET,
  nonFendraColors,
  type Overrides,
  restyle,
  round,
  SCALE_FACTOR,
  spacing,
  square,
  type StyleOverrides,
  type TextPart,
  typography,
  useComponentContext,
  useStyles,
} from './theming';
export { Button, Field, Link, NavigationLink, PageAlert, Selector, SubsectionHeader, Tag, Text } from './unmaskable';
export { NavigationLink as QuantumNavigationLink } from './unmaskable';
export { useSuggestionCount } from './components/SearchSuggestions/useSuggestionCount';
export { useAccessibility } from './hooks/useAccessibility';
export { useErrorAnew } from './hooks/useErrorAnew';
export { useOpeningGuard, usePressGuard } from '@core/hooks/usePressGuard';
export { useStep } from './hooks/useStep';
export { useFocusAfterRemoval } from './hooks/useFocusAfterRemoval';
export { useHasLargeText } from './hooks/useHasLargeText';
export { useLastRow } from './hooks/useLastRow';
export { useSwipeGuard } from './hooks/useSwipeGuard';
export { highlightText } from './helpers/highlightText';
export { createIcon, type IconComponent, type IconProps, lazyIcon } from './icons/createIcon';
export { CollapseIcon } from './icons/drawings';
export { renderAccessory, renderIcon, type Accessory, type IconSource } from './icons/renderIcon';
export { darkenColor, legibleColor, lightenColor } from './utils/color';

export { Accordion, type AccordionProps } from './components/Accordion/Accordion';
export { ShowMore } from './components/Accordion/ShowMore';
export { AccordionIfNeeded } from './components/AccordionIfNeeded/AccordionIfNeeded';
export { ActionItemsCard } from './components/ActionItemsCard/ActionItemsCard';
export { AlertContext, useReachableInAlert } from './components/Alert/AlertContext';
export { BannerAlert, type BannerAlertHandle } from './components/Alert/BannerAlert';
export { InlineAlert } from './components/Alert/InlineAlert';
export {
  PageAlertContext,
  PageAlertProvider,
  usePageAlert,
  useWithPageAlert,
  withPageAlert,
  type QueuedAlert,
} from './components/Alert/PageAlertProvider';
export { Attachment } from './components/Attachment/Attachment';
export { BorderGradient } from './components/BorderGradient/BorderGradient';
export type { ButtonProps } from './components/Button/Button';
export { CameraView } from './components/CameraView/CameraView';
export {
  CAMERA_BOTTOM_MARGIN,
  CAMERA_FRAME,
  CAMERA_PREVIEW_HEIGHT,
  CAMERA_PREVIEW_MARGIN,
  CAMERA_TOP_MARGIN,
  reviewPhotoStyles,
} from './components/CameraView/cameraViewStyles';
export { Card, CardContent } from './components/Card/Card';
export { useChildComponentContext } from './components/Card/useChildComponentContext';
export { CardLink } from './components/CardLink/CardLink';
export { CheckBox } from './components/CheckBox/CheckBox';
export { CheckMark } from './components/CheckBox/CheckMark';
export { Chip, ChipButton } from './components/Chip/Chip';
export { Circle } from './components/Circle/Circle';
export { CircleGraph } from './components/CircleGraph/CircleGraph';
export { ConditionalAccordion } from './components/ConditionalAccordion/ConditionalAccordion';
export { ContentRenderer, type ContentRendererProps } from './components/ContentRenderer/ContentRenderer';
export { CTACard, type CTACardProps } from './components/CTACard/CTACard';
export { CTACardList, type CTACardListItem } from './components/CTACardList/CTACardList';
export { DatePicker } from './components/DatePicker/DatePicker';
export { ExpandableDatePicker } from './components/DatePicker/ExpandableDatePicker';
export { CalendarContext } from './components/DatePicker/CalendarParts';
export { MonthGrid } from './components/DatePicker/MonthGrid';
export { DisclaimerPopup } from './components/DisclaimerPopup/DisclaimerPopup';
export type { Disclaimer } from './components/DisclaimerPopup/useDisclaimerPopup';
export { DetailRow } from './components/DetailRow/DetailRow';
export { Dot } from './components/Dot/Dot';
export { Drawer, type DrawerProps } from './components/Drawer/Drawer';
export { DrawerCloseButton } from './components/Drawer/DrawerCloseButton';
export { DrawerContainer } from './components/Drawer/DrawerContainer';
export { DrawerHeader } from './components/Drawer/DrawerHeader';
export { EmbeddedLinkTextWrapper } from './components/EmbeddedLinkTextWrapper/EmbeddedLinkTextWrapper';
export { EmptyState } from './components/EmptyState/EmptyState';
export { InlineBoundary } from './components/ErrorBoundary/InlineBoundary';
export { ScreenBoundary, ScreenError, ScreenLoading } from './components/ErrorBoundary/ScreenBoundary';
export { WidgetErrorBoundary } from './components/ErrorBoundary/WidgetErrorBoundary';
export { ExpandableArea } from './components/ExpandableArea/ExpandableArea';
export { ExpandButton } from './components/ExpandButton/ExpandButton';
export { FeatureLink } from './components/FeatureLink/FeatureLink';
export type { FieldProps } from './components/Field/Field';
export { FieldContext } from './components/Field/FieldContext';
export { FieldError } from './components/FieldError/FieldError';
export { FloatingActionButton } from './components/FloatingActionButton/FloatingActionButton';
export { FullScreenModal } from './components/FullScreenModal/FullScreenModal';
export { GoDigitalCard } from './components/GoDigitalCard/GoDigitalCard';
export { Graph, GraphFrequency } from './components/Graph/Graph';
export { GraphDateSelector } from './components/Graph/GraphDateSelector';
export { getTicks } from './components/Graph/plotting';
export { InternalScreenHeader } from './components/Headers/InternalScreenHeader';
export { HidableTextInput } from './components/HidableTextInput/HidableTextInput';
export { Canvas } from './components/Illustrations/Canvas';
export { ExampleIdCard } from './components/Illustrations/ExampleIdCard';
export { Illustration, type IllustrationPalette } from './components/Illustrations/Illustration';
export { FailureIllustration, NoResultsFound } from './components/Illustrations/Illustrations';
export { ImageLink } from './components/ImageLink/ImageLink';
export { InAppBrowser } from './components/InAppBrowser/InAppBrowser';
export { InAppBrowserHeader } from './components/InAppBrowser/InAppBrowserHeader';
export { Input, Input as TextInput, type InputHandle, type InputProps } from './components/Input/Input';
export { InputScroll } from './components/InputScroll/InputScroll';
export {
  LevelTwoModal,
  LevelTwoModalContext,
  useLevelTwoModalContext,
  type ModalLevel,
} from './components/LevelTwoModal/LevelTwoModal';
export { LanguageChoice } from './components/LanguageChoice/LanguageChoice';
export { ArrowLink, ExternalLink, PdfLink } from './components/Link/iconLinks';
export type { LinkProps } from './components/Link/Link';
export { List } from './components/List/List';
export { ListItemCard } from './components/ListItemCard/ListItemCard';
export { LoadingIndicator } from './components/LoadingIndicator/LoadingIndicator';
export { LoadingOverlay } from './components/LoadingIndicator/LoadingOverlay';
export { LongList } from './components/LongList/LongList';
export { MapView, type MapItem } from './components/MapView/MapView';
export { firstFocus } from './components/Modal/firstFocus';
export { ModalContextProvider, ModalPriority, usePopupTurn } from './components/Modal/ModalContext';
export type { NavigationLinkProps } from './components/NavigationLink/NavigationLink';
export { NotificationBadge } from './components/NotificationBadge/NotificationBadge';
export { LoadMoreButton } from './components/PaginationLoader/LoadMoreButton';
export { PaginationLoader } from './components/PaginationLoader/PaginationLoader';
export { PhoneLink } from './components/PhoneLink/PhoneLink';
export { PopRock } from './components/PopRock/PopRock';
export { ModalFrame, useIsScreenFocused } from './components/Modal/ModalFrame';
export { useModalTransition } from './components/Modal/useModalTransition';
export { Popup, type PopupButton, type PopupProps } from './components/Popup/Popup';
export { ProgressBar } from './components/ProgressBar/ProgressBar';
export { Radio, type RadioItem } from './components/Radio/Radio';
export { FilterChips } from './components/RefineBar/FilterChips';
export { RefineBar } from './components/RefineBar/RefineBar';
export { ScalableImage } from './components/ScalableImage/ScalableImage';
export { ScrollToTop, ScrollToTopBase } from './components/ScrollToTop/ScrollToTop';
export { ScrollContext, useIsPageLong, useScrollContext, useScrollToTop } from './components/ScrollView/ScrollContext';
export type { ScrollViewHandle } from './components/ScrollView/ScrollBody';
export { ScrollView, ScrollViewContentNoPadding } from './components/ScrollView/ScrollView';
export { SearchInput } from './components/SearchInput/SearchInput';
export {
  SearchSuggestions,
  type SearchSuggestionsProps,
  type Suggestion,
} from './components/SearchSuggestions/SearchSuggestions';
export { Select, type SelectItem, type SelectProps } from './components/Select/Select';
export { Slider } from './components/Slider/Slider';
export { SpecialToggle } from './components/SpecialToggle/SpecialToggle';
export { SpecialToggleGroup } from './components/SpecialToggle/SpecialToggleGroup';
export { Row, Stack } from './components/Stack/Stack';
export { StarRating } from './components/StarRating/StarRating';
export { ExpandableSwiper } from './components/Swiper/ExpandableSwiper';
export { Swiper, type SwiperHandle } from './components/Swiper/Swiper';
export { Tabs, type Tab } from './components/Tabs/Tabs';
export type { TagColor } from './components/Tag/tagStyles';
export { fontFace } from './components/Text/fontFace';
export type { TextProps } from './components/Text/Text';
export type { TextPreset } from './components/Text/textPresets';
export { TextGradient } from './components/TextGradient/TextGradient';
export { TextInputMasked } from './components/TextInputMasked/TextInputMasked';
export { TextSelect, type TextSelectItem } from './components/TextSelect/TextSelect';
export { TimePicker } from './components/TimePicker/TimePicker';
export { ToggleOption } from './components/Toggle/ToggleOption';
export { ToggleOptionGroup } from './components/Toggle/ToggleOptionGroup';
export { ToggleSwitch } from './components/Toggle/ToggleSwitch';
export { Tooltip, type TooltipHandle } from './components/Tooltip/Tooltip';
export { Touchable } from './components/Touchable/Touchable';
export { TouchArea, touchOnly } from './components/Touchable/TouchArea';
export type { ToggleUser } from './components/UserToggle/user';
export { UnsavedChanges } from './components/UnsavedChanges/UnsavedChanges';
export { UserAvatar, UserAvatarSizeContext } from './components/UserToggle/UserAvatar';
export { UserToggle } from './components/UserToggle/UserToggle';
export { Divider, UserToggleList } from './components/UserToggle/UserToggleList';
export type { ValidationItem } from './components/ValidationDropdown/ValidationDropdown';
export { useFirstPlay } from './components/VideoPlayer/useFirstPlay';
export { VideoPlayer } from './components/VideoPlayer/VideoPlayer';
export { TavrinWebView, type TavrinWebViewProps } from './components/WebView/TavrinWebView';
export { shouldStartLoad } from './components/WebView/webViewPolicy';
export { useAfterWheels } from './components/WheelPicker/useAfterWheels';
export { WheelPicker } from './components/WheelPicker/WheelPicker';
