export { billingTerms } from './billingTerms';
export {
  actionGroup,
  appLink,
  body,
  bodySmall,
  bullets,
  callButton,
  type ContentPages,
  findPageTitle,
  h1,
  h2,
  h3,
  h5,
  lineBreak,
  pageLink,
  phone,
  spacing,
  webButton,
  webLink,
} from './blocks';
export { fromHtml } from './fromHtml';
export { cannotTell, cannotTellYet, inBothLanguages, type Translate } from './languages';
export { decodeEntities, stripCustomEncodedTags, stripHTMLTags } from './plainText';
