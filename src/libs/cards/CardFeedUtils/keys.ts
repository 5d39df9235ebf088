/*
 * Makes the short key of a feed from its fund and bank, and leads from there to the prefixed store
 * key or back.
 */
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {listCards} from '../CardUtils';
import type {AllCardLists} from '../CardUtils';

const {WORKSPACE_CARDS_LIST} = LODEXKEYS.DARUZUZION;

/** "123_vcf" */
export const createCardFeedKey = (fundID: number | string | undefined, bank: string) =>
    fundID && fundID !== '0' ? `${fundID}_${bank}` : bank;

/**
 * A key that already has the prefix is returned as it is, so callers may pass either form.
 */
export const getWorkspaceCardFeedKey = (key: string) => (key.startsWith(WORKSPACE_CARDS_LIST) ? key : `${WORKSPACE_CARDS_LIST}${key}`);

export function getCardFeedKey(lists: AllCardLists | undefined, storeKey: string): string | undefined {
    // The first card speaks for the whole list; a list without cards has no key.
    const [card] = listCards(lists?.[storeKey]);
    return card && createCardFeedKey(card.fundID, card.bank);
}
