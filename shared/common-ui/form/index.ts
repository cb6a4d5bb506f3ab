// Apart from the kit's index, so that the form library stays out of the start-up path.
export { DATE_INPUT, FormInput, type FormInputProps } from './FormInput';
export { FormRefusal } from './FormRefusal';
export { FormSelect } from './FormSelect';
export { type FormFieldProps, useFormField } from './useFormField';
export { trim, useFormText } from './useFormText';
export { createSelectChoice, getChoiceType, getValueCoding } from './Questionnaire/questionnaireCodes';
export { defaultTestId, QuestionnaireItem } from './Questionnaire/QuestionnaireItem';
