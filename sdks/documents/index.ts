export { DocumentsContext, type DocumentsSDKConfig } from './DocumentsContext';
export { DocumentsNavigator } from './DocumentsNavigator';
export { DocumentsSDK } from './DocumentsSDK';
export { CommercialDocumentsService } from './services/CommercialDocumentsService';
export { TolvaDocumentsService } from './services/TolvaDocumentsService';
