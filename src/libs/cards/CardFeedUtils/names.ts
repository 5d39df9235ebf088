/*
 * Sorts feeds into those of domains and those of workspaces, and gives each a name to show. Domain
 * feeds are gathered from the cards themselves, and a stored list whose first card leads to one of
 * them is then left out of the workspace lists. Banks that occur more than once are worked out
 * before any naming, because only their feeds get a label. The search filter uses the same steps
 * one by one.
 */
import CONST from '@src/constants/CONST';
import type {translateLocal} from '@src/libs/formats/Localize';
import {getPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {CardList, WorkspaceCardsList} from '@src/types/lodex/cards/Card';
import {
    combineCardLists,
    getBankName,
    getDomainFeedLabel,
    getPolicyIDOfDomain,
    getPlaidInstitutionId,
    isCardExcludedFromFilters,
    listCards,
    withFeedNumber,
} from '../CardUtils';
import type {AllCardLists} from '../CardUtils';
import {createCardFeedKey, getCardFeedKey, getWorkspaceCardFeedKey} from './keys';

export type Translate = typeof translateLocal;

/** The cards of one fund and bank that belong to a company's own domain. */
export interface DomainFeedData {
    fundID: number | string;
    domainName: string;
    bank: string;
    /**
     * Kept as text, the form in which selected cards are compared.
     */
    correspondingCardIDs: string[];
}

/** By card feed key. */
export type DomainFeeds = Record<string, DomainFeedData>;

/** Only the feeds of these banks need a label to be told apart. */
export function getRepeatingBanks(storeKeys: string[], domainFeeds: DomainFeeds): string[] {
    // The bank is the third part of a store key between underscores: "cards_123_vcf" gives "vcf".
    const banks = [...storeKeys.map((key) => key.split('_')[2] ?? ''), ...Object.values(domainFeeds).map(({bank}) => bank)];
    // Keeps each occurrence that is not the first: of vcf, amex, vcf only the second vcf is left.
    // The set then reduces further repeats to one.
    return [...new Set(banks.filter((bank, index) => banks.indexOf(bank) !== index))];
}

export function generateDomainFeedData(cards: CardList | undefined): DomainFeeds {
    const feeds: DomainFeeds = {};
    for (const card of listCards(cards)) {
        const {fundID, bank, domainName = '', cardID} = card;
        // A domain name that yields a policy ID was made for a workspace, so its cards are left to
        // the workspace feeds.
        if (fundID && !getPolicyIDOfDomain(domainName) && !isCardExcludedFromFilters(card)) {
            // The first card creates the feed and gives it its domain name; later ones only add
            // their IDs. A feed in the result thus has at least one card.
            (feeds[createCardFeedKey(fundID, bank)] ??= {fundID, domainName, bank, correspondingCardIDs: []}).correspondingCardIDs.push(
                `${cardID}`,
            );
        }
    }
    return feeds;
}

const getDomainFeedData = (lists: AllCardLists | undefined) => generateDomainFeedData(combineCardLists(lists));

/** The lists that belong to a workspace and not to a domain. */
export function filterOutDomainCards(lists: AllCardLists | undefined): Array<[string, WorkspaceCardsList]> {
    const domainFeeds = getDomainFeedData(lists);
    // An empty list is dropped too, since there is no card to tell its kind or bank by.
    return Object.entries(lists ?? {}).flatMap(([key, list = {}]) =>
        Object.keys(list).length > 0 && !domainFeeds[getCardFeedKey(lists, key) ?? ''] ? [[key, list]] : [],
    );
}

function nameFeed(bank: string, bankName: string, cardFeedLabel: string | undefined, translate: Translate): string {
    // The text for CSV feeds takes the label alone, without a bank name.
    if (bankName === CONST.COMPANY_CARDS.CARD_TYPE.CSV) {
        return translate('search.filters.card.cardFeedNameCSV', {cardFeedLabel});
    }
    const cardFeedBankName = bank === CONST.TALLIVO_CARD.BANK ? translate('search.filters.card.tallivo') : withFeedNumber(bankName, bank);
    return translate('search.filters.card.cardFeedName', {cardFeedBankName, cardFeedLabel});
}

export function getWorkspaceCardFeedData(list: WorkspaceCardsList | undefined, repeatingBanks: string[], translate: Translate) {
    const cards = listCards(list);
    const [first] = cards;
    // Undefined tells the callers to leave the feed out, and both of them check for it.
    if (!first || cards.every(isCardExcludedFromFilters)) {
        return undefined;
    }
    // The first card stands for the whole feed, even if it is itself one that filters exclude.
    const {bank, domainName, cardName} = first;
    // Stays undefined for a bank that occurs once, or when the domain leads to no known workspace.
    const label = repeatingBanks.includes(bank) ? getPolicy(getPolicyIDOfDomain(domainName))?.name : undefined;
    // A Plaid feed goes by the name on its card; if that is missing or empty, the bank's name is
    // used as for other feeds.
    const bankName = (getPlaidInstitutionId(bank) && cardName) || getBankName(bank);
    return {cardName: nameFeed(bank, bankName, label, translate), bank, label, type: 'workspace' as const};
}

export function getDomainCardFeedData({bank, domainName}: DomainFeedData, repeatingBanks: string[], translate: Translate) {
    // Unlike for a workspace, the domain name itself is the label when no workspace is found.
    const label = repeatingBanks.includes(bank) ? getDomainFeedLabel(domainName) : undefined;
    return {cardName: nameFeed(bank, getBankName(bank), label, translate), bank, label, type: 'domain' as const};
}

/** By the store key of each feed's cards. */
export function getCardFeedNamesWithType({
    workspaceCardFeeds: lists,
    translate,
}: {
    workspaceCardFeeds: AllCardLists | undefined;
    translate: Translate;
}) {
    const domainFeeds = getDomainFeedData(lists);
    const repeatingBanks = getRepeatingBanks(Object.keys(lists ?? {}), domainFeeds);
    // Domain feeds come last, so if both kinds ever had the same store key, the domain's name
    // would be the one kept.
    const feeds = [
        ...filterOutDomainCards(lists).map(([key, list]) => [key, getWorkspaceCardFeedData(list, repeatingBanks, translate)] as const),
        ...Object.entries(domainFeeds).map(
            ([key, feed]) => [getWorkspaceCardFeedKey(key), getDomainCardFeedData(feed, repeatingBanks, translate)] as const,
        ),
    ];
    // Workspace lists without a card to offer have no data and get no name.
    return Object.fromEntries(feeds.flatMap(([key, data]) => (data ? [[key, {name: data.cardName, type: data.type}]] : [])));
}
