export { ComponentsContentProvider, formatLabelJsx, kitContent, useComponentsContent } from './content';
export {
  type ActionAnalytics,
  type StateAnalytics,
  useAnalyticsHandler,
  useAnalyticsTracking,
  useStateAnalytics,
} from './analytics';
export {
  applyTokenLayers,
  type ColorName,
  type CornerName,
  defaultTheme,
  type DimensionName,
  MIN_TOUCH_TARGET,
  type Theme,
  type TokenOverrides,
  useComponentsTheme,
  useMicroappTheme,
} from './theme';
export { createDateTime, formatDate } from './utils/formatDate';
export { OpenedContent } from './utils/OpenedContent';
export { type Focusable, useFocusElement } from './utils/useFocusElement';
export { useLargeText } from './utils/useLargeText';

export { Accordion, type AccordionProps } from './components/Accordion/Accordion';
export { AccordionHeader, type AccordionHeaderProps } from './components/Accordion/AccordionHeader';
export { Alert, type AlertProps } from './components/Alert/Alert';
export { Avatar, type AvatarProps } from './components/Avatar/Avatar';
export { Badge, type BadgeProps } from './components/Badge/Badge';
export { BottomSheet, type BottomSheetHandle, type BottomSheetProps } from './components/BottomSheet/BottomSheet';
export { Button, type ButtonProps } from './components/Button/Button';
export { IconButton, type IconButtonProps } from './components/Button/IconButton';
export { CardComponent, type CardComponentProps } from './components/Card/CardComponent';
export {
  HorizontalCard,
  HorizontalCardContent,
  type HorizontalCardContentProps,
} from './components/Card/HorizontalCard';
export { StackedCard } from './components/Card/StackedCard';
export { Carousel } from './components/Carousel/Carousel';
export { Chip, type ChipProps } from './components/Chip/Chip';
export { Checkbox, type CheckboxProps } from './components/Choices/Checkbox';
export { Radio, type RadioProps } from './components/Choices/Radio';
export { RadioGroup, type RadioGroupProps } from './components/Choices/RadioGroup';
export { DatePickerInput, type DatePickerInputProps } from './components/Dates/DatePickerInput';
export { DatePickerModal, type DatePickerModalProps } from './components/Dates/DatePickerModal';
export { formatDateInput } from './components/Dates/formatDateInput';
export { TimePicker, type TimePickerProps, type TimeValue } from './components/Dates/TimePicker';
export { createDateValidationSchema, validateDateInput } from './components/Dates/validateDateInput';
export { Dialog, type DialogProps } from './components/Dialog/Dialog';
export { UnsavedChanges } from './components/Dialog/UnsavedChanges';
export { TermsDialog, type TermsDialogProps } from './components/Dialog/TermsDialog';
export { Divider, type DividerProps } from './components/Divider/Divider';
export { AttachmentActionSheet } from './components/DocumentUploader/AttachmentActionSheet';
export { DocumentUploader, type DocumentUploaderProps } from './components/DocumentUploader/DocumentUploader';
export type { SourceAction, SourceHandler, UploadedFile } from './components/DocumentUploader/types';
export { Dropdown, type DropdownProps } from './components/Dropdown/Dropdown';
export { EmptyState, type EmptyStateProps } from './components/EmptyState/EmptyState';
export { ErrorBoundaryClass } from './components/Errors/ErrorBoundary';
export { QueryBoundary, type QueryBoundaryProps } from './components/Errors/QueryBoundary';
export { ScreenError, type ScreenErrorProps } from './components/Errors/ScreenError';
export { ExpandableAction, type ExpandableActionProps } from './components/ExpandableAction/ExpandableAction';
export { FormStepper, type FormStepperProps } from './components/FormStepper/FormStepper';
export { StepNavigationButtons } from './components/FormStepper/StepNavigationButtons';
export { GoDigitalCard, type GoDigitalCardProps } from './components/GoDigital/GoDigitalCard';
export {
  GoDigitalDialog,
  type GoDigitalDialogProps,
  type GoDigitalRequest,
} from './components/GoDigital/GoDigitalDialog';
export { DonutGraph, type DonutGraphProps } from './components/Graphs/DonutGraph';
export { Legend, type LegendProps } from './components/Graphs/Legend';
export { Icon, type IconProps, isValidIconName } from './components/Icon/Icon';
export { IllustratedIcon, type IllustratedIconProps } from './components/IllustratedIcon/IllustratedIcon';
export { LinearProgress, type LinearProgressProps } from './components/LinearProgress/LinearProgress';
export { LiveRegion, type LiveRegionProps } from './components/LiveRegion/LiveRegion';
export { useAccessibilityAnnounce } from './components/LiveRegion/useAccessibilityAnnounce';
export { DefaultLoadingFallback } from './components/Loading/DefaultLoadingFallback';
export { MarkdownRenderer, type MarkdownRendererProps } from './components/MarkdownRenderer/MarkdownRenderer';
export { GroupHeader } from './components/SideNavigation/GroupHeader';
export { SideNavigation, type SideNavigationProps } from './components/SideNavigation/SideNavigation';
export { Slider, type SliderProps } from './components/Slider/Slider';
export { useSnackbar } from './components/Snackbar/SnackbarContext';
export { FilterSection } from './components/SortFilter/FilterSection';
export { SortFilter } from './components/SortFilter/SortFilter';
export type { FilterGroup, FilterItem, SorterGroup, SortFilterProps } from './components/SortFilter/types';
export { Stepper, type StepperProps } from './components/Stepper/Stepper';
export { ScrollSurface } from './components/Surface/ScrollSurface';
export { Surface, type SurfaceProps } from './components/Surface/Surface';
export { Tabs, type TabsProps } from './components/Tabs/Tabs';
export { Text, type TextProps } from './components/Text/Text';
export { TextInput, type TextInputProps } from './components/TextInput/TextInput';
export { TextLink, type TextLinkProps } from './components/TextLink/TextLink';
export { TextList, type TextListProps } from './components/TextList/TextList';
export { ThemeProvider } from './components/ThemeProvider/ThemeProvider';
