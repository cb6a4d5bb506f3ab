/*
 * Gathers the bundled pictures of the commercial line under their ImageAsset keys.
 * commercialImages holds the pictures that brands share together with the logos, and its key type
 * limits which logo a row of the brand table may name, so a new logo has to be added here first.
 * getCommercialBrand copies the whole map into the brand's images and repeats the chosen logo
 * under BRAND_LOGO, a key that is deliberately set per brand and not in this map.
 */
import { ImageAsset } from '../../shared/branding/ImageAsset';
import longLeftArrow from '../../shared/images/longLeftArrow.png';
import melvaneLogo from '../../shared/images/melvaneLogo.png';
import tavrinLogo from '../../shared/images/tavrinLogo.png';
import arvelleKansasLogo from './arvelleKansasLogo.png';
import arvelleLogo from './arvelleLogo.png';
import arvelleMissouriLogo from './arvelleMissouriLogo.png';
import brevantTarnelLogo from './brevantTarnelLogo.png';
import brevantTarnelRoskenLogo from './brevantTarnelRoskenLogo.png';
import dovrelLogo from './dovrelLogo.png';
import dovrelQjvLogo from './dovrelQjvLogo.png';
import header from './header.png';
import kansasCityLogo from './kansasCityLogo.png';
import kansasLogo from './kansasLogo.png';
import melvaneHeader from './melvaneHeader.png';
import northCarolinaLogo from './northCarolinaLogo.png';
import plimsaLogo from './plimsaLogo.png';
import quillonTarnelLogo from './quillonTarnelLogo.png';
import quillonTarnelRoskenLogo from './quillonTarnelRoskenLogo.png';
import voskMedicareLogo from './voskMedicareLogo.png';
import voskRxLogo from './voskRxLogo.png';
import xolmirLogo from './xolmirLogo.png';
import zentrovaLogo from './zentrovaLogo.png';

/** Features draw their own pictures for the keys that are missing here. */
export const commercialImages = {
  [ImageAsset.ENGAGEMENT_BACK_BUTTON]: longLeftArrow,
  [ImageAsset.POWERED_BY_LOGO]: tavrinLogo,
  [ImageAsset.SCREEN_HEADER_INTERNAL_BACKGROUND]: header,
  [ImageAsset.QOV]: brevantTarnelLogo,
  [ImageAsset.QOVRT]: brevantTarnelRoskenLogo,
  [ImageAsset.ZEK]: zentrovaLogo,
  [ImageAsset.TRWLPE]: kansasCityLogo,
  [ImageAsset.TRWLMU]: kansasLogo,
  [ImageAsset.VOSKAN]: voskMedicareLogo,
  [ImageAsset.VOSKET]: voskRxLogo,
  [ImageAsset.XEV]: quillonTarnelLogo,
  [ImageAsset.XEVRT]: quillonTarnelRoskenLogo,
  [ImageAsset.XOLMIR]: xolmirLogo,
  [ImageAsset.NAPV]: arvelleKansasLogo,
  [ImageAsset.NAPQ]: arvelleMissouriLogo,
  [ImageAsset.NAPY]: northCarolinaLogo,
  [ImageAsset.ARVELLA]: arvelleLogo,
  [ImageAsset.PLM]: plimsaLogo,
  [ImageAsset.DOVREL]: dovrelLogo,
  [ImageAsset.DOVKEN]: dovrelQjvLogo,
  [ImageAsset.MELVANE]: melvaneLogo,
};

/**
 * Laid over commercialImages for Brand.MLV, so it needs only the pictures that differ. It has to
 * reuse the same key as the shared header to replace it; the Melvane logo is not needed here
 * because it is chosen through the row's logo.
 */
export const melvaneImages = { [ImageAsset.SCREEN_HEADER_INTERNAL_BACKGROUND]: melvaneHeader };
