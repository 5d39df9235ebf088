/*
 * Plants three card feeds, then the cards in them, then the bank of each expense paid with such a
 * card. Expenses are found through the shared vault by card ID, so people and their expenses have
 * to be there first; one that is not yields neither a card nor a bank. Each feed's record holds
 * its sign-in and settings, while each card repeats the feed's fields.
 */
import {randomUUID} from 'node:crypto';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import type {Change} from '../store/Change';
import {accountsAt, changeFeed, encryptedNumberAt, numbersAt, type Feed} from '../commands/cards/feedRecords';
import {addCard, domainNameOf, listKey, policyIDOfFund} from '../commands/cards/records';
import type {World} from '../store/World';
import {people} from './people';
import {Timeline} from './Timeline';

const {VISA, CHASE} = CONST.COMPANY_CARD.FEED_BANK_NAME;
const fundID = 910001;
const DAY_SECONDS = 86_400;
const SIGN_IN_REFUSED = 403;

/** Whoever has paid by card has one studio card, whose ID is this plus their own. */
export const STUDIO_CARDS = 80_000_000;
const SECOND_CARDS = 80_100_000;

const visa: Feed = {fundID, bank: VISA};
const alder: Feed = {fundID, bank: `${CONST.BANK_ACCOUNT.SETUP_TYPE.PLAID}.ins_alder`};
const chase: Feed = {fundID, bank: CHASE};

/** The studio's feeds: Visa for the team, Alder Bank for Ilse, and Chase, whose sign-in has run out. */
export function plantCompanyCards(world: World, change: Change) {
    const policyID = policyIDOfFund(world, fundID);
    const timeline = new Timeline();
    // Whole seconds, because the expirations below add or subtract DAY_SECONDS.
    const now = Math.floor(Date.now() / 1000);
    const entry = {
        preferredPolicy: policyID,
        liabilityType: CONST.COMPANY_CARDS.DELETE_TRANSACTIONS.ALLOW,
        statementPeriodEndDay: CONST.COMPANY_CARDS.STATEMENT_CLOSE_DATE.LAST_DAY_OF_MONTH,
    };
    // The last four characters of the name become the card's digits, so a name has to end in them:
    // "Alder Bank company card - 9032" gives 9032.
    const give = (feed: Feed, cardID: number, accountID: number, cardName: string, cardTitle: string) =>
        addCard(
            {change},
            {
                ...feed,
                cardID,
                accountID,
                cardName,
                domainName: domainNameOf(policyID),
                lastFourPAN: cardName.slice(-4),
                state: CONST.TALLIVO_CARD.STATE.OPEN,
                lastScrape: timeline.time(feed === chase ? '4 06:00' : '1 06:00'),
                lastScrapeResult: feed === chase ? SIGN_IN_REFUSED : CONST.JSON_CODE.SUCCESS,
                nameValuePairs: {cardTitle},
            },
        );

    // The same string goes into the feed's account list and onto the card, so that the two agree.
    const ilsesCard = 'Alder Bank company card - 9032';
    change.merge(`${LODEXKEYS.DARUZUZION.POLICY}${policyID}`, {areCompanyCardsEnabled: true});
    changeFeed({change}, visa, {companyCards: entry});
    change.merge(listKey(fundID, VISA), {cardList: numbersAt(visa)});
    changeFeed({change}, alder, {
        companyCards: {...entry, country: 'US', plaidAccessToken: `access-trial-${randomUUID()}`},
        companyCardNicknames: 'Alder Bank',
        oAuthAccountDetails: {accountList: [ilsesCard, ...accountsAt(alder)], expiration: now + 365 * DAY_SECONDS},
    });
    changeFeed({change}, chase, {
        companyCards: entry,
        oAuthAccountDetails: {accountList: accountsAt(chase), expiration: now - 3 * DAY_SECONDS},
    });

    const expenses = world.vault.entries('shared', LODEXKEYS.DARUZUZION.TRANSACTION) as Array<[string, Transaction]>;
    for (const [person, {accountID, name}] of Object.entries(people)) {
        const cardID = STUDIO_CARDS + accountID;
        const charges = expenses.filter(([, expense]) => expense.cardID === cardID);
        const title = `${name.split(' ')[0]}'s card`;
        if (person === 'ilse') {
            give(alder, cardID, accountID, ilsesCard, 'Alder Bank company card');
        } else if (charges.length > 0) {
            // Three digits derived from the account ID fill up a masked number of 16 characters:
            // 12 * 37 is 444, which ends the number in 0444. As 37 and 1000 share no factor, IDs
            // below 1000 cannot end up with the same digits.
            const number = `4000XXXXXXXX0${`${accountID * 37}`.slice(-3)}`;
            give(visa, cardID, accountID, number, title);
            // The feed goes on offering it, so that it can be assigned again.
            change.merge(listKey(fundID, VISA), {cardList: {[number]: encryptedNumberAt(visa, number.slice(-4))}});
        }
        for (const [key] of charges) {
            change.merge(key, {bank: (person === 'ilse' ? alder : visa).bank});
        }
    }
    // The holder's position selects the account from the feed's list. The higher base keeps these
    // IDs apart from the studio cards as long as account IDs stay below 100,000.
    for (const [index, holder] of [people.mateus, people.sigrid].entries()) {
        const {accountID = 0} = holder ?? {};
        give(chase, SECOND_CARDS + accountID, accountID, accountsAt(chase)[index] ?? '', 'Workshop supplies');
    }
}
