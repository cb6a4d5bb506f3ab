import type { Control, FieldPath, FieldValues } from 'react-hook-form';
import type { HostInstance, LayoutRectangle, StyleProp, ViewStyle } from 'react-native';

import type { AnswerOption, QuestionnaireItem } from '@core/fhir';
import type { Language } from '@core/models';
import { getAnswerField } from '@core/utils';

export interface QuestionnaireItemProps<T extends FieldValues> {
  content?: { additionalTextPlaceholder?: string };
  control: Control<T, unknown, FieldValues>;
  /** Shows each item's type, and fails on a type that has no control. */
  devMode?: boolean;
  /** The label of a check box that is chosen alone, such as "None of these". */
  exclusiveOption?: string;
  getChoiceType?: (item: QuestionnaireItem) => string;
  /** Attached to the frame of an item, so that the screen can scroll to it. */
  getItemRef?: (linkId: string) => React.Ref<HostInstance>;
  getValueCoding?: (option: AnswerOption) => string | undefined;
  isVisible?: boolean;
  item: QuestionnaireItem;
  language?: Language;
  onItemLayout?: (linkId: string, layout: LayoutRectangle) => void;
  styles?: { container?: StyleProp<ViewStyle> };
  testId?: (strings: TemplateStringsArray, ...values: string[]) => string;
}

export type DrawnItemProps<T extends FieldValues> = QuestionnaireItemProps<T> &
  Required<Pick<QuestionnaireItemProps<T>, 'getChoiceType' | 'getValueCoding' | 'language' | 'testId'>>;

export const MISSING_ITEM_LABEL = 'missing item label';

export const fieldOf = <T extends FieldValues>(linkId: string) => getAnswerField(linkId) as FieldPath<T>;
