/*
 * Runs the removal once, as a side effect of loading this module.
 */
import { removeWhatPhonesLack } from '../phoneEngine';

removeWhatPhonesLack();
