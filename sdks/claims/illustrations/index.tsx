/*
 * Maps an illustration asset to its drawing and gives back a ready element. The drawings read the
 * context themselves, so the element must be rendered where the claims context is available.
 */
import type { ComponentType } from 'react';

import { ClaimsIllustrationAsset } from '../constants';
import { BankCheck } from './BankCheck';
import { PlanDocument } from './PlanDocument';
import { SampleBill, SampleReceipt } from './SampleDocument';
import type { DrawingProps } from './types';

/**
 * The table is rebuilt on each call, but the components in it stay the same, so React keeps a
 * drawing mounted between renders.
 */
function getClaimsIllustrationSource(asset: ClaimsIllustrationAsset): ComponentType<DrawingProps> {
  return {
    [ClaimsIllustrationAsset.BANK_CHECK]: BankCheck,
    [ClaimsIllustrationAsset.CLAIMS_SUBMIT_BILL_EXAMPLE]: SampleBill,
    [ClaimsIllustrationAsset.PLAN_DOCUMENT]: PlanDocument,
    [ClaimsIllustrationAsset.RETAILER_SAMPLE_BILL]: SampleReceipt,
  }[asset];
}

export function getIllustration(asset: ClaimsIllustrationAsset, props?: DrawingProps) {
  const Drawing = getClaimsIllustrationSource(asset);
  return <Drawing {...props} />;
}
