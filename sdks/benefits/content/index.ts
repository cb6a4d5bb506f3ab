/*
 * Assembles the benefits wording into one object per language and derives the content types from
 * it. inBothLanguages supplies the t that is passed on to each section function, and the sections'
 * results are spread side by side.
 */
import { inBothLanguages } from '@core/content';

import { benefitSummary } from './benefitSummary';
import { costShares } from './costShares';
import { coverage } from './coverage';
import { coveredServices } from './coveredServices';
import { employerResources } from './employerResources';
import { essentialExtras } from './essentialExtras';
import { landing } from './landing';
import { pharmacy } from './pharmacy';
import { planCards } from './planCards';
import { planDocuments } from './planDocuments';
import { planProgress } from './planProgress';
import { search } from './search';
import { supplemental } from './supplemental';
import { tools } from './tools';
import { vendors } from './vendors';

/**
 * The spread is shallow and later lines win. If two sections returned the same top-level key, the
 * later one would replace the earlier one whole, nested text included, so keys must be unique
 * across sections.
 */
export const defaultContent = inBothLanguages((t) => ({
  // One line for each group of sections.
  ...benefitSummary(t),
  ...costShares(t),
  ...coverage(t),
  ...coveredServices(t),
  ...essentialExtras(t),
  ...landing(t),
  ...pharmacy(t),
  ...planCards(t),
  ...supplemental(t),
  ...planDocuments(t),
  ...planProgress(t),
  ...employerResources(t),
  ...search(t),
  ...tools(t),
  ...vendors(t),
}));

/**
 * Taken from the English side, so a key added to a section shows up here without a second edit.
 */
export type BenefitsContent = typeof defaultContent.EN;
/**
 * Indexed by key, so renaming costShareContent in its section stops this line from compiling until
 * both agree.
 */
export type CostShareContent = BenefitsContent['costShareContent'];
export type CostShareDisplayValues = CostShareContent['costShareDisplayValues'];
