export { AuthorizationField, GrievanceFor, GrievancesAppealsContactType, GrievancesAppealsType } from './grievances';
export { AttachmentType, FolderType, FromType, MessageStatus, MessageSummaryErrors } from './messages';
export { getSubcategories, MessageSubjectID } from './subjects';
