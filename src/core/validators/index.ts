export * from './dates';
export * from './securityAnswers';
export * from './text';
