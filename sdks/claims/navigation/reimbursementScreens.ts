/*
 * Describes the screen for editing reimbursement, which takes its title from the upload step's
 * content in the submission texts.
 */
import { EditReimbursement } from '../screens/EditReimbursement/EditReimbursement';
import { Screen } from './routes';
import type { ClaimsScreens } from './types';

export const reimbursementScreens = {
  [Screen.ONLINE_CLAIM_EDIT_REIMBURSEMENT]: {
    getComponent: () => EditReimbursement,
    title: ({ content }) => content.onlineClaimsSubmission.uploadClaim.screenTitle,
  },
} satisfies ClaimsScreens;
