import { type BrandImages, ImageAsset } from '../../shared/branding';
import longLeftArrow from '../../shared/images/longLeftArrow.png';
import melvaneLogo from '../../shared/images/melvaneLogo.png';
import arvelleLogo from './arvelle/logo.png';
import northCarolinaLogo from './arvelle/northCarolina/logo.png';
import californiaHeader from './brevantMedicaid/california/header.png';
import californiaLogo from './brevantMedicaid/california/logo.png';
import brevantLogo from './brevantMedicaid/logo.png';
import briselCommunityResources from './brisel/communityResources.png';
import briselHeader from './brisel/header.png';
import briselLogo from './brisel/logo.png';
import header from './header.png';
import plimsaLogo from './plimsa/logo.png';
import serrantLogo from './serrant/logo.png';
import zentrovaLogo from './zentrova/logo.png';

const { BRAND_LOGO, COMMUNITY_RESOURCES_BACKGROUND, ENGAGEMENT_BACK_BUTTON, SCREEN_HEADER_INTERNAL_BACKGROUND } =
  ImageAsset;

const line: BrandImages = {
  [BRAND_LOGO]: brevantLogo,
  [ENGAGEMENT_BACK_BUTTON]: longLeftArrow,
  [SCREEN_HEADER_INTERNAL_BACKGROUND]: header,
};

export const tolvaImages = {
  arvelle: { ...line, [BRAND_LOGO]: arvelleLogo },
  brevantMedicaid: line,
  brisel: {
    ...line,
    [BRAND_LOGO]: briselLogo,
    [COMMUNITY_RESOURCES_BACKGROUND]: briselCommunityResources,
    [SCREEN_HEADER_INTERNAL_BACKGROUND]: briselHeader,
  },
  california: { ...line, [BRAND_LOGO]: californiaLogo, [SCREEN_HEADER_INTERNAL_BACKGROUND]: californiaHeader },
  melvane: { ...line, [BRAND_LOGO]: melvaneLogo },
  northCarolina: { ...line, [BRAND_LOGO]: northCarolinaLogo },
  plimsa: { ...line, [BRAND_LOGO]: plimsaLogo },
  serrant: { ...line, [BRAND_LOGO]: serrantLogo },
  zentrova: { ...line, [BRAND_LOGO]: zentrovaLogo },
} satisfies Record<string, BrandImages>;
