/** The rules of the maker's own cards: limits, names and countries. */
import CONST from '@src/constants/CONST';
import {translateLocal} from '@src/libs/formats/Localize';
import type {Card, CardLimitType, CardList} from '@src/types/lodex/cards/Card';

const {LIMIT_TYPES, LIMIT_VALUE} = CONST.TALLIVO_CARD;
const {COUNTRY, CURRENCY, TALLIVO_UK_EU_SUPPORTED_COUNTRIES: UK_EU_COUNTRIES} = CONST;

/** What is wrong with a limit as it is typed, in whole units. */
export function getCardLimitError(text: string) {
    const limit = Number(text);
    if (limit > LIMIT_VALUE) {
        return 'workspace.card.issueNewCard.cardLimitError';
    }
    if (!(limit > 0)) {
        return 'iou.error.invalidAmount';
    }
    return Number.isInteger(limit) ? undefined : 'iou.error.invalidIntegerAmount';
}

/** What a card could still spend under another limit. */
export const getAvailableSpendUnder = ({availableSpend = 0, nameValuePairs}: Card, limit: number) =>
    limit - ((nameValuePairs?.unapprovedExpenseLimit ?? 0) - availableSpend);

/** Whether a card would decline its next purchase under another type of limit. */
export function wouldDeclineUnder({unapprovedSpend = 0, nameValuePairs = {}}: Card, limitType: CardLimitType): boolean {
    const {unapprovedExpenseLimit: limit = 0, limitType: current} = nameValuePairs;
    const isRisky = !!current && current !== limitType && limitType !== LIMIT_TYPES.FIXED;
    return isRisky && limit > 0 && Math.abs(unapprovedSpend) >= limit;
}

/** The country of the programme that issues cards in a currency. */
export function getFeedCountry(currency: string, workspaceCountry = ''): string {
    if (currency === CURRENCY.EUR) {
        return UK_EU_COUNTRIES.includes(workspaceCountry) && workspaceCountry !== COUNTRY.GB ? workspaceCountry : 'IE';
    }
    return currency === CURRENCY.GBP ? COUNTRY.GB : COUNTRY.US;
}

export function getCardCurrency({nameValuePairs: {feedCountry = ''} = {}}: Card): string {
    if (feedCountry === COUNTRY.GB) {
        return CURRENCY.GBP;
    }
    return UK_EU_COUNTRIES.includes(feedCountry) ? CURRENCY.EUR : CURRENCY.USD;
}

export const getTallivoCardName = ({nameValuePairs}: Card) =>
    nameValuePairs?.cardTitle || translateLocal(nameValuePairs?.isTravelCard ? 'cardPage.tallivoTravelCard' : 'cardPage.tallivoCard');

export const maskLastFour = (lastFour = '••••') => `•••• •••• •••• ${lastFour || '••••'}`;

/** A replacement has a higher ID than every card before it. 0 without any card. */
export const getNewestCardID = (cards: CardList = {}) => Math.max(0, ...Object.keys(cards).map(Number));
