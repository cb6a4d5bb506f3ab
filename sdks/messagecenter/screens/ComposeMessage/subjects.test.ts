/*
 * Checks where `getRedirection` sends a subject, depending on the enabled flags and on whether the
 * app can open the destination. A flag alone is not enough: '350' with 'PF' is still unsupported
 * when `canOpen` says no.
 */
import { Features } from '@core/features';
import { AppUrl, MessageCenter } from '@core/models';

import { defaultContent } from '../../content';
import { MessageCenterFeatures } from '../../contract';
import { getRedirection } from './subjects';

const { compose } = defaultContent.EN;
const { MessageSubjectID: Id } = MessageCenter;

test.each([
  [Id.BILLING, [], true, undefined],
  ['321', ['IDCARD'], true, { destination: AppUrl.IDCARD_LANDING, isUnsupported: false }],
  ['321', [], true, { ...compose.idCardNotSupported, isUnsupported: true }],
  ['350', [], true, { ...compose.unsupported, isUnsupported: true }],
  ['350', ['PF'], true, { destination: AppUrl.FIND_CARE_SEARCH }],
  ['350', ['PF'], false, { ...compose.unsupported, isUnsupported: true }],
])(
  'subject %s with the flags %j (destination there: %s) is redirected as it should be',
  (id, flags, canOpen, expected) => {
    const redirection = getRedirection(id, compose, new Features(MessageCenterFeatures, flags), () => canOpen);
    // Rows list only the properties that matter, and an undefined expectation means no redirection
    // at all.
    expect(redirection).toEqual(expected && expect.objectContaining(expected));
  },
);
