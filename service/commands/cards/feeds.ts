/** Feeds are requested, connected, set and removed. The service plays card programmes and banks, as a trial. */
import {randomUUID} from 'node:crypto';
import {READ_COMMANDS, TRIAL_PAGES, WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import {DIRECT_FEEDS} from '@src/constants/sideTables';
import {adminOf, allow, noDelegate, refuse} from '../../access';
import {trialPage} from '../../answers';
import {timeNow} from '../../store/clock';
import type {Call, CallOf, Handlers, Pages, Work} from '../../Command';
import type {Fields} from '../../store/records';
import {bankOfPublicToken, startBankLogin} from '../payments/bankLogin';
import {nameOf, oneOf} from '../workspaces/values';
import {unassign} from './companyCards';
import {accountsAt, changeFeed, closeDateOf, entryOfFeed, feedOf, signInOf, type Feed} from './feedRecords';
import {cardsOf, changeCard, domainNameOf, fundOf, listKey, sendFund} from './records';

const {VISA, MASTER_CARD, AMEX, STRIPE} = CONST.COMPANY_CARD.FEED_BANK_NAME;
const {DELETE_TRANSACTIONS} = CONST.COMPANY_CARDS;
/**
 * A card brand followed by at most three digits, and nothing else: the brand alone or with 12
 * after it matches, with 1234 it does not.
 */
const FILE_FEED = new RegExp(`^(${[VISA, MASTER_CARD, AMEX, STRIPE].join('|')})\\d{0,3}$`);
const PLAID_PREFIX = `${CONST.BANK_ACCOUNT.SETUP_TYPE.PLAID}.`;
/**
 * Ninety days, which is 7,776,000 seconds.
 */
const SIGN_IN_SECONDS = 90 * 86_400;

const newEntry = (policyID: string) => ({preferredPolicy: policyID, liabilityType: DELETE_TRANSACTIONS.RESTRICT});

function requestFeed(call: Call<'feedType' | 'policyID' | 'statementPeriodEnd' | 'statementPeriodEndDay'>) {
    const {service, text} = call;
    // The feed is put together by hand because `feedOf` refuses one that has no entry, and here an
    // entry is the reason to refuse, whether it is still pending or granted already.
    const feed = {fundID: fundOf(service.world, text('policyID')), bank: text('feedType')};
    if (!FILE_FEED.test(feed.bank) || entryOfFeed(service.world, feed)) {
        refuse('This feed cannot be requested');
    }
    // The pending mark is what `startFeedReviews` looks for. Until it is cleared the feed has an
    // entry but no card list from there. Without a closing day null is written.
    changeFeed(call, feed, {
        companyCards: {...newEntry(text('policyID')), pending: true, statementPeriodEndDay: closeDateOf(call) ?? null},
    });
}

/** Somebody has signed in at the bank: the feed begins, or its cards are reached again. */
function connect(call: Call, policyID: string, bank: string, fields: Fields = {}): Feed {
    const {world} = call.service;
    const feed = {fundID: fundOf(world, policyID), bank};
    // A repeated sign-in keeps the accounts offered before, so cards assigned by those names still
    // match. On a first one `expiration` counts as 0 and the end lies ninety days ahead. A second
    // sign-in within the same second would get the same end, and is given one second more.
    const {accountList = accountsAt(feed), expiration = 0} = signInOf(world, feed) ?? {};
    // Later spreads win: the defaults fill in a new feed, the stored entry overrides them, and
    // `fields` override both. A liability type that an admin has chosen thus survives a new
    // sign-in.
    changeFeed(call, feed, {
        companyCards: {...newEntry(policyID), ...entryOfFeed(world, feed), ...fields},
        // A later end is how clients learn of a sign-in.
        oAuthAccountDetails: {accountList, expiration: Math.max(Math.floor(Date.now() / 1000) + SIGN_IN_SECONDS, expiration + 1)},
    });
    // Cards already assigned are marked as reached again, which replaces a failed result from
    // before.
    for (const card of cardsOf(world, feed.fundID, bank)) {
        changeCard(call, card, {lastScrape: timeNow(), lastScrapeResult: CONST.JSON_CODE.SUCCESS});
    }
    return feed;
}

function signInAtBank(call: Call<'choice' | 'feed' | 'policyID'>) {
    // The table leads from title to feed, so it is searched by value and gives both back.
    const [title, bank] = Object.entries(DIRECT_FEEDS).find(([, feed]) => feed === call.text('feed')) ?? refuse('No such bank');
    // The page is requested twice. The first time it only shows the button and stores nothing;
    // pressing that sends the choice 'allow', and then the feed is connected.
    if (call.text('choice') !== 'allow') {
        return trialPage(call, {
            title,
            text: 'This page stands in for the bank. No real account is reached, and the cards and their charges are made up.',
            buttons: [{label: 'Log in and allow', choice: 'allow'}],
        });
    }
    connect(call, call.text('policyID'), bank);
    return trialPage(call, {title, text: 'Connected. You can close this window and return to Tallivo.'});
}

/** The workspace whose cards carry the domain that a command names, among those that the sender sees. */
const policyOfDomain =
    <Name extends string>(field: Name) =>
    ({service, accountID, text}: Call<Name>) =>
        service.world.homesOf(accountID, 'policy_').find((policyID) => domainNameOf(policyID) === text(field)) ?? '';

function importAccounts(call: CallOf<'ImportPlaidAccounts'>) {
    const {service, text} = call;
    // This command names a domain instead of a workspace. The admin check in `feedHandlers` uses
    // the same lookup, so the workspace that is checked is the one that is changed.
    const policyID = policyOfDomain('domainName')(call);
    const feed = {fundID: fundOf(service.world, policyID), bank: text('feed')};
    const known = entryOfFeed(service.world, feed);
    // Without a new login the bank is only asked for its accounts again, and those of the trial never change.
    if (!text('publicToken')) {
        // The token sent must equal the stored one. Nothing is written in either case.
        return known?.plaidAccessToken === text('plaidAccessToken') ? undefined : refuse('No such connection');
    }
    const {institutionID, name} = bankOfPublicToken(call);
    // The client names the feed and the login names the bank. Comparing them keeps a login at one
    // bank from renewing the feed of another.
    if (feed.bank !== `${PLAID_PREFIX}${institutionID}`) {
        refuse('This login is for another bank');
    }
    // Worked out before `connect`, so that a wrong day is refused before anything is written.
    // Without a day the field is left out altogether, and a stored one stays.
    const statementPeriodEndDay = closeDateOf(call);
    connect(call, policyID, feed.bank, {
        plaidAccessToken: `access-trial-${randomUUID()}`,
        country:
            known?.country ?? CONST.PLAID_SUPPORT_COUNTRIES.find((code) => code === text('country')) ?? refuse('No banks in this country'),
        ...(statementPeriodEndDay && {statementPeriodEndDay}),
    });
    // `known` was read before `connect` made the entry, so it still tells whether the feed is new.
    // Only then does the bank's name become the nickname; later logins leave a name that an admin
    // has set.
    if (!known) {
        changeFeed(call, feed, {companyCardNicknames: name});
    }
    return undefined;
}

function removeFeed(call: Call<'policyID' | 'bankName'>) {
    const feed = feedOf(call);
    // Each card is unassigned in turn before the list goes, because that also takes its charges
    // off the holder's drafts. Dropping the list alone would leave them there.
    for (const card of cardsOf(call.service.world, feed.fundID, feed.bank)) {
        unassign(call, card);
    }
    changeFeed(call, feed, {companyCards: null, companyCardNicknames: null, oAuthAccountDetails: null});
    call.change.set(listKey(feed.fundID, feed.bank), null);
}

const forAdmin = <Name extends string>(work: Work<Name | 'policyID'>) => allow<Name | 'policyID'>(adminOf(), work);

/**
 * Requesting a feed and logging in at a bank are closed to delegates, while names, liability,
 * closing day and removal ask only for an admin. The two Plaid commands carry a domain in
 * differently named fields, so each hands its own lookup to `adminOf`.
 */
export const feedHandlers: Handlers = {
    [READ_COMMANDS.OPEN_POLICY_COMPANY_CARDS_PAGE]: forAdmin(sendFund),
    [READ_COMMANDS.OPEN_POLICY_COMPANY_CARDS_FEED]: forAdmin(sendFund),
    [READ_COMMANDS.OPEN_ASSIGN_FEED_CARD_PAGE]: forAdmin(sendFund),
    [WRITE_COMMANDS.OPEN_POLICY_ADD_CARD_FEED_PAGE]: forAdmin(sendFund),
    [WRITE_COMMANDS.REQUEST_FEED_SETUP]: allow(adminOf(), noDelegate, requestFeed),
    [WRITE_COMMANDS.DELETE_COMPANY_CARD_FEED]: forAdmin(removeFeed),
    [WRITE_COMMANDS.SET_COMPANY_CARD_FEED_NAME]: forAdmin((call) =>
        changeFeed(call, feedOf(call), {companyCardNicknames: nameOf(call.text('userDefinedName'), CONST.STANDARD_LENGTH_LIMIT)}),
    ),
    [WRITE_COMMANDS.SET_COMPANY_CARD_TRANSACTION_LIABILITY]: forAdmin((call) =>
        changeFeed(call, feedOf(call), {companyCards: {liabilityType: oneOf(call.text('liabilityType'), DELETE_TRANSACTIONS)}}),
    ),
    [WRITE_COMMANDS.SET_FEED_STATEMENT_PERIOD_END_DAY]: forAdmin((call) =>
        changeFeed(call, feedOf(call), {companyCards: {statementPeriodEndDay: closeDateOf(call) ?? null}}),
    ),
    [READ_COMMANDS.OPEN_PLAID_CARDS_BANK_LOGIN]: allow(adminOf(policyOfDomain('domain')), noDelegate, (call) =>
        startBankLogin(call, call.text('feed').replace(PLAID_PREFIX, '')),
    ),
    [WRITE_COMMANDS.IMPORT_PLAID_ACCOUNTS]: allow(adminOf(policyOfDomain('domainName')), noDelegate, importAccounts),
};

/**
 * The page ends in `connect` like the Plaid import, and has the same bar on delegates.
 */
export const feedPages: Pages = {[TRIAL_PAGES.CARD_FEED_BANK]: allow(adminOf(), noDelegate, signInAtBank)};
