// Apart from the kit's index, so that the form library stays out of the start-up path.
export * from './FormInput';
export * from './FormSelect';
export * from './useFormField';
