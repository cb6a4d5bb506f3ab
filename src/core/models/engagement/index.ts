export * from './actionPlans';
export * from './healthNews';
export * from './programs';
export * from './questionnaires';
export * from './tracking';
