/*
 * Answers yes-or-no questions about a single card and writes the texts that stand for it, such as
 * its description, masked number and limit label. The checks depend only on the card and on
 * constants, while several texts also need the current translations or the stored personal
 * details. Missing input mostly leads to an empty text, so callers can show the result without a
 * check of their own.
 */
import {Str} from '@commonkit/str';
import CONST from '@src/constants/CONST';
import {formatPhoneNumber} from '@src/libs/formats/LocalePhoneNumber';
import {translateLocal} from '@src/libs/formats/Localize';
import {personalDetailsForLogin} from '@src/libs/people/PersonalDetailsUtils';
import {StringUtils} from '@src/libs/text/StringUtils';
import type {Card} from '@src/types/lodex/cards/Card';
import type {PersonalDetailsList} from '@src/types/lodex/people/PersonalDetails';
import {getBankName, getPlaidInstitutionId} from './feeds';

const {BANK, STATE, LIMIT_TYPES, ACTIVE_STATES, HIDDEN_FROM_SEARCH_STATES} = CONST.TALLIVO_CARD;
const {AMEX, AMEX_DIRECT} = CONST.COMPANY_CARD.FEED_BANK_NAME;

const LIMIT_TEXTS = {
    [LIMIT_TYPES.SMART]: 'workspace.card.issueNewCard.pacewiseLimit',
    [LIMIT_TYPES.FIXED]: 'workspace.card.issueNewCard.fixedAmount',
    [LIMIT_TYPES.MONTHLY]: 'workspace.card.issueNewCard.monthly',
} as const;

/** Beside its cards, a feed's list holds the numbers of those that nobody has yet. */
export const isCardEntry = (entry: Card | Record<string, string> | undefined): entry is Card => typeof entry?.cardID === 'number';

export const isTallivoCard = (card: Card | undefined) => card?.bank === BANK;
export const isActiveCard = (card: Card) => ACTIVE_STATES.includes(card.state);

/** A physical card that was never used has no expenses to search for. */
export const isCardExcludedFromFilters = (card: Card) => !card.nameValuePairs?.isVirtual && HIDDEN_FROM_SEARCH_STATES.includes(card.state);

/** Closed cards stand in a list of their own. */
export const isCardListedApart = (card: Card) => card.state === STATE.CLOSED;

/**
 * A card without any result yet does not count as broken, and neither does one whose status is on
 * the ignored list.
 */
export const isCardConnectionBroken = ({lastScrapeResult}: Card) =>
    lastScrapeResult !== undefined && !CONST.COMPANY_CARDS.BROKEN_CONNECTION_IGNORED_STATUSES.includes(lastScrapeResult);

/** "Visa - 9032" */
export function getCardDescription(card: Card | undefined): string {
    if (!card) {
        return '';
    }
    // Plaid cards are shown by their own name, with neither bank nor digits added.
    if (getPlaidInstitutionId(card.bank)) {
        return card.cardName ?? '';
    }
    // Until the card is activated, a note to that effect takes the place of its last digits.
    const suffix = card.state === STATE.NOT_ACTIVATED ? translateLocal('cardTransactions.notActivated') : card.lastFourPAN;
    const label = isTallivoCard(card) ? BANK : getBankName(card.bank);
    // Without digits the label stands alone, so no dash is left hanging.
    return suffix ? `${label} - ${suffix}` : label;
}

/** A number in groups, with dots for its hidden digits. A card with a name loses the four digits behind it, unless they are to be kept. */
export function maskCardNumber(cardName: string | undefined, feed: string | undefined, shouldKeepNameWhole = false): string {
    if (!cardName) {
        return '';
    }
    // White space tells a name from a bare number. "Visa Gold - 1234" becomes "Visa Gold", as only
    // a dash and four digits at the very end are cut.
    if (/\s/.test(cardName)) {
        return shouldKeepNameWhole ? cardName : cardName.replace(/ - \d{4}$/, '');
    }
    const masked = cardName.replaceAll('X', '•');
    // Fifteen characters are grouped as 4, 6 and 5: "1234XXXXXX12345" becomes "1234 •••••• 12345".
    // An Amex number of another length is grouped in fours like the rest.
    const isAmex = (feed === AMEX || feed === AMEX_DIRECT) && masked.length === 15;
    // The lookahead asks for a character after each group, so sixteen characters give four groups
    // and no space at the end.
    return isAmex ? masked.replace(/(.{4})(.{6})/, '$1 $2 ') : masked.replace(/.{4}(?=.)/g, '$& ');
}

export function getTranslationKeyForLimitType(limitType: string | undefined) {
    // Searching the entries accepts any text, and an unknown or absent type gives an empty key.
    return Object.entries(LIMIT_TEXTS).find(([type]) => type === limitType)?.[1] ?? '';
}

/** @public */
export function filterCardsByPersonalDetails(card: Card, searchText: string, personalDetails: PersonalDetailsList | undefined): boolean {
    // The query and the card's texts take the same form, lower-cased and normalized, before they
    // are compared; otherwise they could differ in case alone.
    const plain = (text = '') => StringUtils.normalize(text.toLowerCase());
    const holder = personalDetails?.[card.accountID ?? CONST.DEFAULT_NUMBER_ID];
    // One match among the card's title, its last digits, and the holder's login and name is
    // enough.
    return [card.nameValuePairs?.cardTitle, card.lastFourPAN, holder?.login, holder?.displayName].some((text) =>
        plain(text).includes(plain(searchText)),
    );
}

export function buildCardNameForAssignee(email: string | undefined): string {
    const person = personalDetailsForLogin(email ?? '');
    // Uses `||` because a step may give an empty text and not only undefined: first the shortened
    // name, then the display name, then the address itself.
    const name = Str.shortenNames(person?.firstName, person?.lastName) || formatPhoneNumber(person?.displayName || email);
    // Without a name the result is empty, not a phrase with a gap in it.
    return name ? translateLocal('workspace.companyCards.cardOfHolder', {name}) : '';
}
