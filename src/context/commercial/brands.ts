/*
 * Turns a member's primary brand into the BrandDefinition that a branding context is built from.
 * The table holds one row per brand with a look of its own: a logo key, text changes, and
 * sometimes colors, images and a theme. getCommercialBrand picks the row, falls back to Brand.QOV,
 * and joins it with the line's shared pictures and the brand's display name. The text changes in a
 * row are functions, and they produce wording only once brandContent calls them with a translator.
 */
import type { ColorSchemeOverrides } from '@core/host';
import { Brand } from '@core/models';

import { type BrandDefinition, type BrandImages, ImageAsset } from '../shared/branding';
import { brandNames } from '../shared/content/app/brandNames';
import { melvaneColorScheme } from '../shared/theme/colorSchemes';
import {
  behavioralHealthAlert,
  brandContent,
  type BrandText,
  dentalVendorAlert,
  kentuckyVisionMessage,
  melvaneSender,
  memberServicesSender,
  plimsaStoreLink,
  quillonSenders,
} from './content';
import { commercialImages, melvaneImages } from './images';
import { brevantSite, dovrelSite, quillonSite } from './sites';

/**
 * The logo is typed by the keys of commercialImages, so a row cannot name a logo without a
 * picture. The other fields are optional, and a brand that omits one gets the shared pictures,
 * wording or theme.
 */
interface CommercialBrand {
  colors?: ColorSchemeOverrides;
  images?: BrandImages;
  logo: keyof typeof commercialImages;
  texts?: BrandText[];
  themeKey?: string;
}

/**
 * Brand.PLM is not in brandNames and goes by the name of Brand.QOV, "Brevant Tarnel". The keys of
 * this object also define OwnBrand, so a brand added to brandNames does not compile until the
 * table below has a row for it.
 */
const names = { ...brandNames, [Brand.PLM]: brandNames[Brand.QOV] };
type OwnBrand = keyof typeof names;

const brands: Record<OwnBrand, CommercialBrand> = {
  [Brand.QOV]: { logo: ImageAsset.QOV, texts: [behavioralHealthAlert(brevantSite('/ca/contact-us'))] },
  [Brand.QOVRT]: { logo: ImageAsset.QOVRT, texts: [kentuckyVisionMessage] },
  [Brand.ZIRU]: { logo: ImageAsset.QOVRT },
  [Brand.ZUN]: { logo: ImageAsset.QOVRT },
  [Brand.TRWLPE]: { logo: ImageAsset.TRWLPE, texts: [memberServicesSender] },
  [Brand.TRWLMU]: { logo: ImageAsset.TRWLMU, texts: [memberServicesSender] },
  [Brand.VOSKAN]: { logo: ImageAsset.VOSKAN, texts: [memberServicesSender] },
  [Brand.VOSKET]: { logo: ImageAsset.VOSKET },
  [Brand.XEV]: { logo: ImageAsset.XEV, texts: [quillonSenders] },
  [Brand.XEVRT]: {
    logo: ImageAsset.XEVRT,
    texts: [quillonSenders, behavioralHealthAlert(quillonSite('/contact-us/'))],
  },
  [Brand.NAPV]: { logo: ImageAsset.NAPV },
  [Brand.NAPQ]: { logo: ImageAsset.NAPQ, texts: [dentalVendorAlert('/arvelle')] },
  [Brand.NAPY]: { logo: ImageAsset.NAPY, texts: [memberServicesSender] },
  [Brand.ARVELLA]: { logo: ImageAsset.ARVELLA, texts: [memberServicesSender, dentalVendorAlert('/arvelle')] },
  [Brand.PLM]: { logo: ImageAsset.PLM, texts: [memberServicesSender, dentalVendorAlert('/Plimsa'), plimsaStoreLink] },
  [Brand.DOVREL]: {
    logo: ImageAsset.DOVREL,
    texts: [memberServicesSender, behavioralHealthAlert(dovrelSite('/contact-us/'))],
  },
  [Brand.DOVKEN]: { logo: ImageAsset.DOVKEN },
  [Brand.MLV]: {
    colors: melvaneColorScheme,
    images: melvaneImages,
    logo: ImageAsset.MELVANE,
    texts: [melvaneSender, dentalVendorAlert('/melvanemedicare')],
    themeKey: 'melvane',
  },
};

/**
 * Narrows the type as well as testing it, which lets getCommercialBrand index both the table and
 * the names with the result.
 */
const hasOwnLook = (brand: Brand | undefined): brand is OwnBrand => brand !== undefined && brand in brands;

/** Signed-out members, and brands without a look of their own, get the parent brand's. */
export function getCommercialBrand(primaryBrand: Brand | undefined): BrandDefinition {
  // The returned brandCode is the one chosen here, not the member's: for undefined or a brand
  // without a row, content is selected as Brand.QOV too.
  const brandCode = hasOwnLook(primaryBrand) ? primaryBrand : Brand.QOV;
  const { colors, images, logo, texts, themeKey } = brands[brandCode];
  // The order inside images matters, since later entries win. For Brand.MLV the shared header
  // comes first, BRAND_LOGO then gets the Melvane logo, and the brand's own images last replace
  // the shared header with melvaneHeader. Where a brand has no images, spreading undefined adds
  // nothing.
  return {
    brandCode,
    colors,
    content: brandContent(brandCode, names[brandCode], texts),
    images: { ...commercialImages, [ImageAsset.BRAND_LOGO]: commercialImages[logo], ...images },
    themeKey,
  };
}
