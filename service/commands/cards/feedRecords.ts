import {createHash} from 'node:crypto';
import {range} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {CardFeeds} from '@src/types/lodex/cards/CardFeeds';
import {refuse} from '../../access';
import {stored, type Books} from '../../books';
import type {Call} from '../../Command';
import type {Fields} from '../../store/records';
import type {World} from '../../store/World';
import {entryOf, oneOf, wholeNumber} from '../workspaces/values';
import {fundOf} from './records';

const {LAST_DAY_OF_MONTH, LAST_BUSINESS_DAY_OF_MONTH} = CONST.COMPANY_CARDS.STATEMENT_CLOSE_DATE;
const CARDS_OF_A_FEED = 6;

export interface Feed {
    fundID: number;
    bank: string;
}

const feedsKey = (fundID: number) => `${LODEXKEYS.DARUZUZION.SHARED_NVP_PRIVATE_DOMAIN_MEMBER}${fundID}`;
export const feedsOf = (world: World, fundID: number) => stored<CardFeeds>(world, feedsKey(fundID))?.settings ?? {};
export const entryOfFeed = (world: World, {fundID, bank}: Feed) => entryOf(feedsOf(world, fundID).companyCards, bank);
export const signInOf = (world: World, {fundID, bank}: Feed) => entryOf(feedsOf(world, fundID).oAuthAccountDetails, bank);

/** Whether the bank wants its sign-in repeated. */
export const hasRunOut = (world: World, feed: Feed) => (signInOf(world, feed)?.expiration ?? Infinity) * 1000 <= Date.now();

/** The feed that a command names, of the workspace that it names. */
export function feedOf({service: {world}, text}: Call<'policyID' | 'bankName'>): Feed {
    const feed = {fundID: fundOf(world, text('policyID')), bank: text('bankName')};
    return entryOfFeed(world, feed) ? feed : refuse('No such feed');
}

type FeedChange = Partial<Record<keyof NonNullable<CardFeeds['settings']>, Fields | string | null>>;

/** Merges into the feed's entries, by the name of their map. */
export function changeFeed({change}: Pick<Books, 'change'>, {fundID, bank}: Feed, entries: FeedChange) {
    change.merge(feedsKey(fundID), {settings: Object.fromEntries(Object.entries(entries).map(([map, entry]) => [map, {[bank]: entry}]))});
}

/** A custom day wins over a named one. */
export function closeDateOf({text}: Call<'statementPeriodEnd' | 'statementPeriodEndDay'>) {
    if (text('statementPeriodEndDay')) {
        return wholeNumber(text('statementPeriodEndDay'), 31) || refuse('Not a day of the month');
    }
    return text('statementPeriodEnd') ? oneOf(text('statementPeriodEnd'), {LAST_DAY_OF_MONTH, LAST_BUSINESS_DAY_OF_MONTH}) : undefined;
}

const digestOf = ({fundID, bank}: Feed, salt = '') => createHash('sha256').update(`${fundID} ${bank} ${salt}`).digest();

/** The last digits of the cards that a trial bank has for a feed: always the same, and no two alike. */
const endingsAt = (feed: Feed) => range(CARDS_OF_A_FEED).map((index) => `${1000 + (digestOf(feed).readUInt16BE() % 4000) + index * 937}`);

export const accountsAt = (feed: Feed) => endingsAt(feed).map((ending) => `Trial credit card - ${ending}`);

/** What stands for the encrypted number of a card. No whole number exists. */
export const encryptedNumberAt = (feed: Feed, ending: string) => digestOf(feed, ending).toString('hex');

/** Shown number to the encrypted one. */
export function numbersAt(feed: Feed): Record<string, string> {
    const start = feed.bank.startsWith(CONST.COMPANY_CARD.FEED_BANK_NAME.AMEX) ? '3000XXXXXXX' : '4000XXXXXXXX';
    return Object.fromEntries(endingsAt(feed).map((ending) => [`${start}${ending}`, encryptedNumberAt(feed, ending)]));
}
