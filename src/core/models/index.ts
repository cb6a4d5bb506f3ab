export * from './analytics';
export * from './appUrl';
export * from './business';
export * from './contentBlock';
export * from './coverage';
export * from './dates';
export * from './fileTypes';
export * from './icon';
export * from './isOfEnumType';
export * from './memberContext';
export * from './parseFloatSafe';
export * from './person';
export * from './popup';
export * from './states';
export * from './tolvaPlans';
export * from './webview';

export * as Auth from './auth';
export * as FamilyAccounts from './familyAccounts';
