/*
 * Fixes the hosts of three brands' sites; callers add the path.
 */
import { site } from '../shared/appConfig/sites';

export const brevantSite = site('www.brevant.example');
export const dovrelSite = site('www.dovrel.example');
export const quillonSite = site('www.quillon.example');
