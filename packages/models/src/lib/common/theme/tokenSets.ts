/*
 * Gathers the components' schemas into one, and beside it the tables that tie their fields to
 * named theme entries. Both objects use the same component names as keys, and the type inferred
 * from the schema holds the second to them. A new component therefore needs its schema in the
 * first object, and a table in the second only if some of its fields come from named entries.
 * Parsing drops keys that the schema does not name, so a set left out there is lost without an
 * error.
 */
import { z } from 'zod';

import { accordion, accordionEntries } from './accordionTokens';
import { accountsNavItem, accountsNavItemEntries } from './accountsNavItemTokens';
import { alert, alertEntries } from './alertTokens';
import { avatar, avatarEntries } from './avatarTokens';
import { bottomSheet } from './bottomSheetTokens';
import { button, buttonEntries } from './buttonTokens';
import { card, cardEntries } from './cardTokens';
import { chip, chipEntries } from './chipTokens';
import { dialog, dialogEntries } from './dialogTokens';
import { donutGraph, donutGraphEntries } from './donutGraphTokens';
import { dropdown, dropdownEntries } from './dropdownTokens';
import { emptyState } from './emptyStateTokens';
import { expandableAction, expandableActionEntries } from './expandableActionTokens';
import { iconButton, iconButtonEntries } from './iconButtonTokens';
import { linearProgress, linearProgressEntries } from './linearProgressTokens';
import { textList } from './listTokens';
import { markdownRenderer } from './markdownRendererTokens';
import { note } from './noteTokens';
import { radio } from './radioTokens';
import { screenError } from './screenErrorTokens';
import { searchBar, searchBarEntries } from './searchBarTokens';
import { sideNavigation, sideNavigationEntries } from './sideNavigationTokens';
import { slider, sliderEntries } from './sliderTokens';
import { snackbar, snackbarEntries } from './snackbarTokens';
import { status, statusEntries } from './statusTokens';
import { stepperHorizontal, stepperHorizontalEntries } from './stepperHorizontalTokens';
import { stepper, stepperEntries } from './stepperTokens';
import { tabs, tabsEntries } from './tabsTokens';
import { textLink, textLinkEntries } from './textLinkTokens';
import { tree, treeEntries } from './treeTokens';
import type { TokenEntries } from './variants';

/** The token set of each component, by its name in the theme. */
export const tokenSets = z.object({
  accordion,
  accountsNavItem,
  alert,
  avatar,
  bottomSheet,
  button,
  card,
  chip,
  dialog,
  donutGraph,
  dropdown,
  emptyState,
  expandableAction,
  iconButton,
  linearProgress,
  markdownRenderer,
  note,
  radio,
  screenError,
  searchBar,
  sideNavigation,
  slider,
  snackbar,
  status,
  stepper,
  stepperHorizontal,
  tabs,
  textLink,
  textList,
  tree,
});

/**
 * The type of the sets after parsing. It follows the schema, so a changed field shows up here by
 * itself.
 */
export type TokenSets = z.infer<typeof tokenSets>;

/**
 * Partial, because seven sets have no table: bottomSheet, emptyState, markdownRenderer, note,
 * radio, screenError and textList. A lookup can therefore give undefined. The key type rejects an
 * unknown component name, but the paths within a table are plain strings to the compiler, so they
 * have to be kept in step with the schemas by hand.
 */
export const tokenEntries: Partial<Record<keyof TokenSets, TokenEntries>> = {
  accordion: accordionEntries,
  accountsNavItem: accountsNavItemEntries,
  alert: alertEntries,
  avatar: avatarEntries,
  button: buttonEntries,
  card: cardEntries,
  chip: chipEntries,
  dialog: dialogEntries,
  donutGraph: donutGraphEntries,
  dropdown: dropdownEntries,
  expandableAction: expandableActionEntries,
  iconButton: iconButtonEntries,
  linearProgress: linearProgressEntries,
  searchBar: searchBarEntries,
  sideNavigation: sideNavigationEntries,
  slider: sliderEntries,
  snackbar: snackbarEntries,
  status: statusEntries,
  stepper: stepperEntries,
  stepperHorizontal: stepperHorizontalEntries,
  tabs: tabsEntries,
  textLink: textLinkEntries,
  tree: treeEntries,
};
