/*
 * Joins a link and a drawer through one local flag. The same test kit check picks both the wording
 * and the drawing, so the drawer's title and its picture belong to the same kind of claim.
 */
import { useState } from 'react';

import { Icon } from '@core/models';
import { Drawer, Link } from '@ui';

import { useClaimsContext } from '../../ClaimsContext';
import { ClaimsIllustrationAsset as Asset } from '../../contract';
import { useTestKitCheck } from '../../hooks/useTestKitCheck';

/** Opens a drawing of an itemized bill or, for a test kit, of a receipt. */
export function ExampleBillLink() {
  const { content, getIconNode, getIllustration } = useClaimsContext('onlineClaimsSubmittingBill');
  const { isTestKitFlow, updatedContent } = useTestKitCheck(content.medical, content.testKit);
  // The drawer's visibility comes from this flag alone; a close request has to set it to false or
  // the drawer stays open.
  const [isExampleDrawerOpen, setIsExampleDrawerOpen] = useState(false);
  return (
    <>
      <Link
        icon={getIconNode(Icon.PAID_BILL)}
        label={updatedContent.seeExample}
        onPress={() => setIsExampleDrawerOpen(true)}
      />
      <Drawer
        onRequestClose={() => setIsExampleDrawerOpen(false)}
        title={updatedContent.itemizedBillsTitle}
        visible={isExampleDrawerOpen}
      >
        {getIllustration(isTestKitFlow ? Asset.RETAILER_SAMPLE_BILL : Asset.CLAIMS_SUBMIT_BILL_EXAMPLE)}
      </Drawer>
    </>
  );
}
