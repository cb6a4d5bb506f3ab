export { QuillonServiceCentersSDK } from './QuillonServiceCentersSDK';
