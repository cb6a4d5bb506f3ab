export * from './accountType';
export * from './contact';
export * from './dateInput';
export * from './dates';
export * from './images';
export * from './labels';
export * from './numbers';
export * from './text';
