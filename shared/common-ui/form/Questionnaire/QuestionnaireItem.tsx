/*
 * Draws a questionnaire item by its type and calls itself for the children of a group.
 * QuestionnaireItem fills in the defaults, which given props override, and puts the frame around
 * the body; ItemBody then picks the heading, choice or text control. Children receive the same
 * props with their own item, so they share the form, the language and the callbacks.
 */
import type { FieldValues } from 'react-hook-form';

import { Text } from '../../components/Text/Text';
import { ChoiceItem } from './ChoiceItem';
import { ItemFrame } from './ItemFrame';
import { getChoiceType, getValueCoding } from './questionnaireCodes';
import type { DrawnItemProps, QuestionnaireItemProps } from './questionnaireProps';
import { TextItem } from './TextItem';

/** The default `testId`: joins the pieces of a template. */
export const defaultTestId = (strings: TemplateStringsArray, ...values: (string | undefined)[]): string =>
  strings.map((piece, index) => piece + (values[index] ?? '')).join('');

function ItemBody<T extends FieldValues>(props: DrawnItemProps<T>) {
  const { devMode, item, testId } = props;
  const { linkId, text = '', type } = item;
  switch (type) {
    case 'group':
    case 'display':
      return (
        <>
          <Text h3 role="heading" testID={testId`field.${linkId}`}>
            {devMode ? `${text} (${type})` : text}
          </Text>
          {type === 'group' &&
            item.item?.map((child) => <QuestionnaireItem key={child.linkId} {...props} item={child} />)}
        </>
      );
    case 'choice':
      return <ChoiceItem {...props} />;
    case 'decimal':
    case 'integer':
    case 'string':
    case 'text':
      return <TextItem {...props} />;
    default:
      // Outside devMode an unhandled type leaves an empty frame, and the items around it are still
      // drawn.
      if (devMode) throw new Error(`UNHANDLED ITEM TYPE: ${type}`);
      return null;
  }
}

/** One item of a FHIR questionnaire, and for a group its children. The answers lie in the form that `control` is of. */
export function QuestionnaireItem<T extends FieldValues>({ isVisible = true, ...props }: QuestionnaireItemProps<T>) {
  // Hiding a group hides its children too, since they are drawn inside its body. A child isn't
  // passed isVisible and so counts as visible.
  if (!isVisible) return null;
  return (
    <ItemFrame {...props} linkId={props.item.linkId}>
      <ItemBody
        getChoiceType={getChoiceType}
        getValueCoding={getValueCoding}
        language="EN"
        testId={defaultTestId}
        {...props}
      />
    </ItemFrame>
  );
}
