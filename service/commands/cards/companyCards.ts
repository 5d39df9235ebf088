/** Cards of a feed are given to members, named, updated and taken back. */
import {WRITE_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Card} from '@src/types/lodex/cards/Card';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import type {Report} from '@src/types/lodex/reports/Report';
import {adminOf, allow, noDelegate, refuse, unusedIDs} from '../../access';
import {expensesOf, policyOf, reportOf} from '../../books';
import {addAction, comment, newID} from '../../chats/chats';
import {timeNow} from '../../store/clock';
import type {Call, CallOf, Handlers} from '../../Command';
import {fieldsAt, textOf} from '../../store/records';
import {discardFiled, settleOrDrop} from '../expenses/changing/removing';
import {findFiled} from '../expenses/changing/filed';
import {nameOf} from '../workspaces/values';
import {comesWith, expenseChatOf, importCharges, isChargeOf, renameOnExpenses} from './charges';
import {entryOfFeed, feedOf, hasRunOut, signInOf, type Feed} from './feedRecords';
import {addCard, cardOf, cardsOf, changeCard, domainNameOf, listKey, managesCard, memberNamed, newCardID, policyIDOfFund} from './records';

const {SUCCESS} = CONST.JSON_CODE;

/** The name under which a feed offers a card that nobody has yet. */
function offeredName({service: {world}, text}: Call<'encryptedCardNumber'>, feed: Feed): string {
    // A feed with a sign-in offers its accounts by name only, so each name also serves as its own
    // number, as in ['Trial credit card - 1937', 'Trial credit card - 1937']. A feed without one
    // takes its pairs of shown and encrypted number from `cardList`. Both give the same shape,
    // which lets one search serve the two.
    const accounts = signInOf(world, feed)?.accountList?.map((name) => [name, name]);
    const offered = accounts ?? Object.entries(fieldsAt(world.shared(listKey(feed.fundID, feed.bank)), 'cardList'));
    const name = textOf(offered.find(([, number]) => number === text('encryptedCardNumber'))?.[0]) || refuse('The feed has no such card');
    // A name can be held by one card of the feed at a time, so a second assignment is refused
    // until the first card is gone.
    return cardsOf(world, feed.fundID, feed.bank).some(({cardName}) => cardName === name) ? refuse('This card is assigned already') : name;
}

/** The sender's client has shown the entry in the owner's chat already; the holder reads it in their own. */
function announce({service: {world}, change, accountID, text}: Call<'policyID' | 'reportActionID'>, {cardID, accountID: holderID}: Card) {
    const policyID = text('policyID');
    const [ownersChat, holdersChat] = [policyOf(world, policyID)?.ownerAccountID, holderID].map((id) => expenseChatOf(world, policyID, id));
    // An owner who assigns a card to themselves has one chat in both places, and the set makes
    // that a single entry. A chat that is not found adds nothing.
    const chatIDs = new Set([ownersChat, holdersChat].flatMap((chat) => chat?.reportID ?? []));
    for (const chatID of chatIDs) {
        // The ID that the client sent belongs to the entry it has already shown, so it is used in
        // the owner's chat alone. The holder's chat needs an ID of its own, and so does the
        // owner's when none was sent.
        const entry = {
            reportActionID: (chatID === ownersChat?.reportID && text('reportActionID')) || newID(),
            reportID: chatID,
            actionName: CONST.REPORT.ACTIONS.TYPE.CARD_ASSIGNED,
            originalMessage: {assigneeAccountID: holderID, cardID},
        };
        addAction(world, change, chatID, comment(world, accountID, 'assigned a company card', entry));
    }
}

function assign(call: CallOf<'AssignCard'>) {
    const {service, text} = call;
    const {world} = service;
    const feed = feedOf(call);
    const [policyID, startDate] = [text('policyID'), text('startDate')];
    // Everything that can be refused about the feed, the date, the card name and the member is
    // settled before `addCard` stores the card.
    if (hasRunOut(world, feed)) {
        refuse('The sign-in at the bank has run out');
    }
    // An empty start date passes too, as does one written like 2024-03-01.
    if (!/^(\d{4}-\d\d-\d\d)?$/.test(startDate)) {
        refuse('Not a date');
    }
    const cardName = offeredName(call, feed);
    // The spread feed supplies `fundID` and `bank`, which tie the card to its list. The last four
    // digits are cut from the offered name: 'Trial credit card - 1937' gives '1937'.
    const card: Card = {
        cardID: newCardID(call),
        accountID: memberNamed(service, policyOf(world, policyID) ?? refuse(), text('email')),
        ...feed,
        cardName,
        domainName: domainNameOf(policyID),
        lastFourPAN: cardName.slice(-4),
        state: CONST.TALLIVO_CARD.STATE.OPEN,
        lastScrape: timeNow(),
        lastScrapeResult: SUCCESS,
        nameValuePairs: {cardTitle: nameOf(text('cardName'), CONST.STANDARD_LENGTH_LIMIT)},
    };
    addCard(call, card);
    announce(call, card);
    // Earlier holders have no use for what comes again here. What the new one has begun to fill in stays
    takeOffDrafts(call, (expense, {ownerAccountID}) => ownerAccountID !== card.accountID && comesWith(call, card, startDate, expense));
    // The liability type is read from the feed's entry at this moment and handed on with the start
    // date for the charges being imported.
    importCharges(call, card, {startDate, liabilityType: entryOfFeed(world, feed)?.liabilityType});
}

/** Takes charges off reports that were never submitted. */
function takeOffDrafts(call: Call, isTaken: (expense: Transaction, report: Report) => boolean) {
    const {world} = call.service;
    // The list of drafts is complete before the first charge is discarded, so changes to the index
    // during the loop cannot disturb it. IDs without a report drop out, and reports past the open
    // status are never touched.
    const drafts = [...world.index.transactionsOfReport.keys()]
        .flatMap((reportID) => reportOf(world, reportID) ?? [])
        .filter(({type, statusNum}) => type === CONST.REPORT.TYPE.EXPENSE && statusNum === CONST.REPORT.STATUS_NUM.OPEN);
    for (const report of drafts) {
        // Discarding runs in the name of the report's owner, not of the admin who sent the
        // command, because `findFiled` and `discardFiled` take the account from the call.
        const owner = {...call, accountID: report.ownerAccountID ?? 0};
        const charges = expensesOf(world, report.reportID).filter((expense) => isTaken(expense, report));
        for (const {transactionID} of charges) {
            discardFiled(owner, findFiled(owner, transactionID));
        }
        // Settled once per report, after all its charges are gone, and only where something was
        // taken. A draft that was empty before is therefore left as it is.
        if (charges.length > 0) {
            settleOrDrop(owner, report);
        }
    }
}

/** The card goes, and with it its charges on its holder's drafts. What an earlier holder has stays, unless it comes again to another. */
export function unassign(call: Call, card: Card) {
    // Neither the sender nor the kind of card is checked here. The command handler does that
    // through `ofCompanyCard`, while the removal of a whole feed calls this directly for each
    // card.
    takeOffDrafts(call, (expense, {ownerAccountID}) => ownerAccountID === card.accountID && isChargeOf(call.service.world, card, expense));
    changeCard(call, card, null);
}

function sync(call: Call, card: Card) {
    // A feed without a sign-in has no end date and counts as never run out, so its cards pass. An
    // update only renews the time and result of the last scrape; it imports no charges.
    if (hasRunOut(call.service.world, {fundID: Number(card.fundID), bank: card.bank})) {
        refuse('The sign-in at the bank has run out');
    }
    changeCard(call, card, {lastScrape: timeNow(), lastScrapeResult: SUCCESS});
}

function rename(call: Call<'cardName'>, card: Card) {
    // The checked title goes to three places that have to agree: the card itself, the expenses
    // paid with it and the sender's own list of custom names, which is keyed by card ID.
    const cardTitle = nameOf(call.text('cardName'), CONST.STANDARD_LENGTH_LIMIT);
    changeCard(call, card, {nameValuePairs: {cardTitle}});
    renameOnExpenses(call, card, cardTitle);
    call.change.mergeOwn(call.accountID, LODEXKEYS.NVP_TALLIVO_COMPANY_CARDS_CUSTOM_NAMES, {[card.cardID]: cardTitle});
}

function setExportAccount(call: Call<'exportAccountDetails'>, card: Card) {
    const details = fieldsAt(call.json('exportAccountDetails'));
    // Only a key listed among the export types can become a field of the card. If several are
    // sent, the first in the order of the constants is taken and the rest are ignored.
    const key = Object.values(CONST.COMPANY_CARDS.EXPORT_CARD_TYPES).find((name) => name in details) ?? refuse('No such kind of export');
    const policyID = policyIDOfFund(call.service.world, card.fundID);
    // The account is stored along with the workspace it belongs to, under the same key with
    // `_policy_id` added.
    changeCard(call, card, {nameValuePairs: {[key]: nameOf(details[key]), [`${key}_policy_id`]: policyID}});
}

/**
 * Wraps work on a single card: `managesCard` decides on the sender first, then the card is looked
 * up. `refuse` sits in the argument, so it stops the command before `work` starts.
 */
const ofCompanyCard = <Name extends string>(work: (call: Call<Name | 'cardID'>, card: Card) => void) =>
    allow<Name | 'cardID'>(managesCard(), (call) => {
        const card = cardOf(call);
        work(call, card.bank === CONST.TALLIVO_CARD.BANK ? refuse('Not a company card') : card);
    });

/**
 * Assigning names a workspace and no card yet, so it asks for an admin of that workspace. Its
 * `reportActionID` must be unused because `announce` stores an entry under it. The other commands
 * name an existing card and are judged by that.
 */
export const companyCardHandlers: Handlers = {
    [WRITE_COMMANDS.ASSIGN_COMPANY_CARD]: allow(adminOf(), noDelegate, unusedIDs('reportActionID'), assign),
    [WRITE_COMMANDS.UNASSIGN_COMPANY_CARD]: ofCompanyCard(unassign),
    [WRITE_COMMANDS.UPDATE_COMPANY_CARD]: ofCompanyCard(sync),
    [WRITE_COMMANDS.UPDATE_COMPANY_CARD_NAME]: ofCompanyCard(rename),
    [WRITE_COMMANDS.SET_CARD_EXPORT_ACCOUNT]: ofCompanyCard(setExportAccount),
};
