/*
 * Maps each plan brand to the name that members see, which brandContent puts on the dashboard and
 * the ID card.
 */
import { Brand } from '@core/models';

/**
 * Left without a type annotation so that its keys stay exact: the brand table derives from them
 * which brands need a row.
 */
export const brandNames = {
  [Brand.QOV]: 'Brevant Tarnel',
  [Brand.QOVRT]: 'Brevant Tarnel Rosken',
  [Brand.ZIRU]: 'Brevant Tarnel Rosken',
  [Brand.ZUN]: 'Brevant Tarnel Rosken',
  [Brand.TRWLPE]: 'Tarnel and Rosken of Kansas City',
  [Brand.TRWLMU]: 'Tarnel and Rosken of Kansas',
  [Brand.VOSKAN]: 'Vosk Medicare Advantage',
  [Brand.VOSKET]: 'Vosk RX',
  [Brand.XEV]: 'Quillon Tarnel',
  [Brand.XEVRT]: 'Quillon Tarnel Rosken',
  [Brand.NAPV]: 'Arvelle Kansas',
  [Brand.NAPQ]: 'Arvelle Missouri',
  [Brand.NAPY]: 'Tarnel and Rosken of North Carolina',
  [Brand.ARVELLA]: 'Arvelle',
  [Brand.DOVREL]: 'Dovrel Health Insurance Company',
  [Brand.DOVKEN]: 'Dovrel QJV Health Insurance Company',
  [Brand.MLV]: 'Melvane',
};
