/*
 * Answers the commands that open a chat, page through its entries and record how far somebody has
 * read. Opening turns the ID that the client sends into a chat that is there, one that takes its
 * place, or a new chat or thread. The answer is then read back from the world through the reader's
 * own view, so changes have to be made before it is built. Opening and paging share the same
 * steps: a list that runs newest first is cut to a stretch, which goes out with its reactions and
 * the people in it. The read marks are written only for somebody who can see the chat.
 */
import {partition} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import {READ_COMMANDS, WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import {allow, signedIn} from '../../access';
import {faceOf, letLookIn} from '../../books';
import {chatBetween, createChat, doerOf, messageOf, sortedActions} from '../../chats/chats';
import {introduceInvitees} from '../../chats/invitees';
import {timeNow} from '../../store/clock';
import type {Answer, Call, CallOf, Handlers} from '../../Command';
import {entryAbove, expenseAbove, mayRead, readsEntry} from '../../store/reading';
import {fieldsAt, mergeUpdate, textOf, type Fields} from '../../store/records';
import type {World} from '../../store/World';
import {errorNow} from '../errors';
import {mentionedIDs} from './mentions';

const {REPORT, REPORT_ACTIONS, REPORT_ACTIONS_REACTIONS, REPORT_NAME_VALUE_PAIRS, TRANSACTION, TRANSACTION_VIOLATIONS} =
    LODEXKEYS.DARUZUZION;
const {ADD_COMMENT} = CONST.REPORT.ACTIONS.TYPE;
/**
 * Halved around a linked entry, so an even number keeps both bounds whole.
 */
const PAGE = 50;

/** A run of a report's entries, and whether there are more on either side. */
interface Stretch {
    /**
     * Newest first, as they are cut from the sorted list.
     */
    actions: Fields[];
    hasNewerActions: boolean;
    hasOlderActions: boolean;
}

/**
 * Takes the entries from start up to but not including end. Both may lie outside the list: of 60
 * entries, -15 and 35 give the first 35, with nothing newer and more that are older.
 */
function stretch(all: Fields[], start: number, end: number): Stretch {
    // A negative start would make slice count from the end of the list.
    const first = Math.max(0, start);
    return {actions: all.slice(first, end), hasNewerActions: first > 0, hasOlderActions: end < all.length};
}

/** The newest entries, or those around one of them. */
function firstStretch(world: World, reportID: string, actionID: string): Stretch {
    const all = sortedActions(world, reportID);
    const linked = all.findIndex((action) => action.reportActionID === actionID);
    // An ID that is not in the list gives -1 and so the newest page. An entry at index 80 of 200
    // gives 55 to 104, which is 25 newer ones, itself and 24 older ones.
    return linked < 0 ? stretch(all, 0, PAGE) : stretch(all, linked - PAGE / 2, linked + PAGE / 2);
}

/**
 * Those who wrote entries, reacted to them or are named in them by their accounts. Some may have left, and be in no other chat of the reader.
 * Anybody can type a mention of an ID that they have guessed, so that tells no more of a stranger than their profile does.
 */
function findPeople({service, accountID: readerID}: Call, entries: Fields[], reactions: Fields[]): Fields {
    const {world} = service;
    const words = entries.map((entry) => textOf(messageOf(entry).html)).join(' ');
    // An entry can name people singly or in lists, which flat brings into one.
    const present = entries.flatMap(({actorAccountID, originalMessage}) => {
        const {targetAccountIDs, participantAccountIDs} = fieldsAt(originalMessage);
        return [actorAccountID, targetAccountIDs, participantAccountIDs].flat();
    });
    // Reactions are grouped by emoji, and the users of each are keyed by account ID, so the keys
    // are the people. They are strings, hence the Number below.
    const reacting = reactions.flatMap(Object.values).flatMap((emoji) => Object.keys(fieldsAt(emoji, 'users')));
    // Later spreads win: what peopleFor gives for somebody replaces what a mere mention of them
    // gave.
    return {
        ...Object.fromEntries(mentionedIDs(words).map((accountID) => [accountID, world.detailsFor(readerID, accountID)])),
        ...introduceInvitees(service, readerID, entries),
        ...world.peopleFor(readerID, [...present, ...reacting].map(Number)),
    };
}

/**
 * Turns a stretch into updates for one reader. The stretch only decides which entries go out; what
 * they say comes from the reader's view of them.
 */
function actionUpdates(call: Call, reportID: string, {actions, ...ends}: Stretch): Answer {
    const {
        service: {world},
        accountID,
    } = call;
    const key = `${REPORT_ACTIONS}${reportID}`;
    const seen = fieldsAt(world.view(accountID, key));
    const ids = actions.map((action) => textOf(action.reportActionID));
    const reactions = ids.map((id) =>
        mergeUpdate(`${REPORT_ACTIONS_REACTIONS}${id}`, world.view(accountID, `${REPORT_ACTIONS_REACTIONS}${id}`)),
    );
    // People are looked for in the entries as the reader sees them, not in the raw ones of the
    // stretch.
    const people = findPeople(
        call,
        ids.map((id) => fieldsAt(seen[id])),
        reactions.map(({value}) => fieldsAt(value)),
    );
    // The two flags of the stretch stand beside the updates. Reactions that have no value in the
    // reader's view are dropped.
    return {
        ...ends,
        lodexData: [
            mergeUpdate(key, Object.fromEntries(ids.map((id) => [id, seen[id]]))),
            mergeUpdate(LODEXKEYS.PERSONAL_DETAILS_LIST, {...world.delegatesIn(accountID, actions), ...people}),
            ...reactions.filter(({value}) => value !== undefined),
        ],
    };
}

/**
 * Does not check whether the chat may be read, so callers check that or bring the reader in first.
 */
function showReport(call: Call<'reportActionID'>, reportID: string): Answer {
    const {world} = call.service;
    // Gives an empty list where the reader has no such record, so that the result can be spread
    // into the updates as it is.
    const seeing = (key: string): LodexUpdate[] => {
        const value = world.view(call.accountID, key);
        return value === undefined ? [] : [mergeUpdate(key, value)];
    };
    const report = world.report(reportID) ?? {};
    const parent = entryAbove(world, call.accountID, report);
    const ownTransaction = expenseAbove(world, call.accountID, report);
    // The expense that the report hangs from is added to those that the index lists under the
    // report.
    const transactionIDs = [...(world.index.transactionsOfReport.get(reportID) ?? []), ...(ownTransaction ? [ownTransaction] : [])];
    const answer = actionUpdates(call, reportID, firstStretch(world, reportID, call.text('reportActionID')));
    // Keeps the flags of the stretch and replaces only the list of updates. Of the chat above,
    // just the one entry that this report hangs from is sent.
    return {
        ...answer,
        lodexData: [
            ...seeing(`${REPORT}${reportID}`),
            ...(answer.lodexData ?? []),
            ...seeing(`${REPORT_NAME_VALUE_PAIRS}${reportID}`),
            mergeUpdate(LODEXKEYS.PERSONAL_DETAILS_LIST, {
                ...world.delegatesIn(call.accountID, [parent]),
                ...world.peopleSeeing(call.accountID, [`report_${reportID}`]),
            }),
            ...transactionIDs.flatMap((id) => [...seeing(`${TRANSACTION}${id}`), ...seeing(`${TRANSACTION_VIOLATIONS}${id}`)]),
            ...(parent
                ? [mergeUpdate(`${REPORT_ACTIONS}${textOf(report.parentReportID)}`, {[textOf(parent.reportActionID)]: parent})]
                : []),
        ],
    };
}

/**
 * Serves both for a chat that does not exist and for one that the reader may not read, so the
 * answer does not tell which it was.
 */
function notFound(reportID: string): Answer {
    return {
        lodexData: [mergeUpdate(`${REPORT}${reportID}`, {reportID, errorFields: {notFound: errorNow('notFound.notHere')}})],
    };
}

/** Points the client from the chat that it made up to the one that there is, where what was written in the other goes on. */
function pointToExisting(call: Call<'reportActionID'>, madeUpID: string, reportID: string): Answer {
    // Has to come first, since both the answer and the participants below are read from the chat
    // afterwards.
    letLookIn(call, reportID, call.accountID);
    const answer = showReport(call, reportID);
    const {participants} = call.service.world.report(reportID) ?? {};
    // Goes into the answer only. Nothing is stored here under the ID that the client made up.
    const pointer = mergeUpdate(`${REPORT}${madeUpID}`, {reportID: madeUpID, preexistingReportID: reportID, participants});
    return {...answer, lodexData: [...(answer.lodexData ?? []), pointer]};
}

/** Of those whom the client names only who may read the message comes into its thread. Others take an invitation. */
function openThread(
    call: Call<'createdReportActionID' | 'reportActionID'>,
    reportID: string,
    parentReportActionID: string,
    named: number[],
): Answer {
    const {service, change, accountID, text} = call;
    const {world} = service;
    const parentReportID = world.index.reportOfAction.get(parentReportActionID) ?? '';
    const parentKey = `${REPORT_ACTIONS}${parentReportID}`;
    const parent = fieldsAt(world.shared(parentKey), parentReportActionID);
    // A message that does not exist and one that the caller may not read get the same answer.
    if (!parent.reportActionID || !readsEntry(world, accountID, parentReportID, parentReportActionID)) {
        // Told that there is no such thread, the client would hide what was typed in it.
        return {jsonCode: 404, message: 'No such message'};
    }
    // A message has one thread. If 902 hangs from it already, opening 903 on it shows 902 and
    // points 903 there.
    if (parent.childReportID) {
        return pointToExisting(call, reportID, textOf(parent.childReportID));
    }
    const {chatType, policyID} = world.report(parentReportID) ?? {};
    // The caller is among those named and has just passed the same check, so there is always
    // somebody to open the thread with.
    const [people, strangers] = partition(named, (person) => readsEntry(world, person, parentReportID, parentReportActionID));
    createChat(change, {
        reportID,
        people,
        createdActionID: text('createdReportActionID'),
        fields: {
            parentReportID,
            parentReportActionID,
            policyID,
            // For guests of the thread, who don't see the chat around it
            ...faceOf(world, textOf(policyID)),
            chatType: chatType === CONST.REPORT.CHAT_TYPE.SELF_DM ? undefined : chatType,
        },
    });
    // Has to follow createChat, as it changes the preference of a participant who is there by
    // then.
    if (parent.actorAccountID !== accountID || parent.actionName === CONST.REPORT.ACTIONS.TYPE.IOU) {
        // Only the author of a message hears of it from the start; others do once they write there
        change.merge(`${REPORT}${reportID}`, {participants: {[accountID]: {notificationPreference: 'hidden'}}});
    }
    // This link is what the check for an existing thread finds next time. Without it, everybody
    // who replied would start another thread.
    change.merge(parentKey, {[parentReportActionID]: {childReportID: reportID, childType: CONST.REPORT.TYPE.CHAT}});
    const answer = showReport(call, reportID);
    // Those left out were not given to createChat. The client gets null for each of them, ahead of
    // the updates with the thread itself.
    const participants = Object.fromEntries(strangers.map((person) => [person, null]));
    return strangers.length > 0
        ? {...answer, lodexData: [mergeUpdate(`${REPORT}${reportID}`, {participants}), ...(answer.lodexData ?? [])]}
        : answer;
}

/**
 * The order of the cases matters: a chat with this ID, one that the ID was pointed to before, a
 * thread, a direct chat of the same people, and only then a new chat.
 */
function openReport(call: CallOf<'OpenReport'>): Answer {
    const {service, change, accountID, text, list, file} = call;
    const {world, accounts} = service;
    const reportID = text('reportID');
    if (!reportID) {
        return notFound(reportID);
    }
    if (world.report(reportID)) {
        // Comes before letLookIn, which would otherwise bring in somebody who may not read the
        // chat.
        if (!mayRead(world, accountID, reportID)) {
            return notFound(reportID);
        }
        letLookIn(call, reportID, accountID);
        return showReport(call, reportID);
    }
    // The caller's own record of the ID may already name the chat that took its place. Whether
    // they may read that one is asked anew.
    const nextID = textOf(fieldsAt(world.view(accountID, `${REPORT}${reportID}`)).preexistingReportID);
    if (nextID && mayRead(world, accountID, nextID)) {
        return pointToExisting(call, reportID, nextID);
    }
    // A login without an account gets one, so people can be in a chat before they ever sign in.
    const others = list('emailList').map((login) => accounts.find(login) ?? accounts.create(change, login));
    // The caller comes first and nobody twice: caller 5 with a list of 7, 5 and 7 gives 5 and 7.
    const people = [...new Set([accountID, ...others])];
    // A parent of 0 counts as none.
    if (text('parentReportActionID') && text('parentReportActionID') !== '0') {
        return openThread(call, reportID, text('parentReportActionID'), people);
    }
    // Looks at the others, since people holds the caller in any case.
    if (!others.length) {
        return notFound(reportID);
    }
    const picture = file('avatar');
    // A picture makes the chat a group even if the type does not say so. Groups skip the search
    // below, so the same people can have several.
    const isGroup = text('chatType') === CONST.REPORT.CHAT_TYPE.GROUP || !!picture;
    const existing = isGroup ? undefined : chatBetween(world, people);
    if (existing) {
        return pointToExisting(call, reportID, existing);
    }
    createChat(change, {
        reportID,
        people,
        createdActionID: text('createdReportActionID'),
        fields: isGroup
            ? {
                  chatType: CONST.REPORT.CHAT_TYPE.GROUP,
                  reportName: text('reportName'),
                  avatarUrl: picture ? service.files.add(picture) : '',
              }
            : {},
    });
    return showReport(call, reportID);
}

/** The next entries beyond one; the one itself comes again, so that the client can join the two runs. */
function page(direction: 'older' | 'newer') {
    return (call: Call<'reportID' | 'reportActionID'>): Answer => {
        const {world} = call.service;
        const reportID = call.text('reportID');
        if (!mayRead(world, call.accountID, reportID)) {
            return {jsonCode: 404, message: 'No such report'};
        }
        const all = sortedActions(world, reportID);
        // An unknown entry gives -1, which becomes 0, so paging then starts from the newest one.
        const edge = Math.max(
            0,
            all.findIndex((action) => action.reportActionID === call.text('reportActionID')),
        );
        // Up to 51 entries either way: older from index 49 gives 49 to 99, newer from index 60
        // gives 10 to 60.
        return actionUpdates(
            call,
            reportID,
            direction === 'older' ? stretch(all, edge, edge + PAGE + 1) : stretch(all, edge - PAGE, edge + 1),
        );
    };
}

/**
 * Sets the time as given, even to an earlier one. Keeping it from going back is up to readNewest.
 */
function setLastRead({service, change, accountID}: Call, reportID: string, lastReadTime: string) {
    if (service.world.canSee(accountID, `report_${reportID}`)) {
        change.mergeOwn(accountID, `${REPORT}${reportID}`, {lastReadTime});
    }
}

/** Somebody's own steps are no news to them. Their words are, since they can only be unread where they have been marked so. */
const isNewsTo = (accountID: number, entry: Fields) => entry.actionName === ADD_COMMENT || doerOf(entry) !== accountID;

/** A client that was offline tells late what it had read. What its user has done there since, or what only then came here, stays read. */
function readNewest(call: Call<'lastReadTime'>, reportID: string) {
    const {service, accountID, text} = call;
    const {lastReadTime, lastVisibleActionCreated} = fieldsAt(service.world.view(accountID, `${REPORT}${reportID}`));
    const newest = textOf(lastVisibleActionCreated);
    // The later of the stored and the sent time wins, so a late command never moves the mark back.
    // The times are compared as text, which needs them all in one format.
    const [, readTime = ''] = [textOf(lastReadTime), text('lastReadTime') || timeNow()].toSorted();
    // The first comparison spares sorting the entries when nothing came after the read time.
    const hasNews =
        newest > readTime &&
        sortedActions(service.world, reportID).some((entry) => textOf(entry.created) > readTime && isNewsTo(accountID, entry));
    // Read until 10:00 with the newest entry at 10:07, the mark moves to 10:07 if only the
    // reader's own steps came since, but stays at 10:00 if somebody else's entry did. With the
    // newest at 9:50 it stays at 10:00 too.
    setLastRead(call, reportID, hasNews || newest < readTime ? readTime : newest);
}

/**
 * Marking as unread calls setLastRead directly, because it has to be able to move the time back.
 */
export const reportHandlers: Handlers = {
    [WRITE_COMMANDS.OPEN_REPORT]: allow(signedIn, openReport),
    [READ_COMMANDS.GET_OLDER_ACTIONS]: allow(signedIn, page('older')),
    [READ_COMMANDS.GET_NEWER_ACTIONS]: allow(signedIn, page('newer')),
    [WRITE_COMMANDS.READ_NEWEST_ACTION]: allow(signedIn, (call) => readNewest(call, call.text('reportID'))),
    [WRITE_COMMANDS.MARK_AS_UNREAD]: allow(signedIn, (call) =>
        setLastRead(call, call.text('reportID'), call.text('lastReadTime') || timeNow()),
    ),
    [WRITE_COMMANDS.MARK_ALL_MESSAGES_AS_READ]: allow(signedIn, (call) => {
        // Each chat is judged by its own entries, so one with news does not hold up the others.
        call.list('reportIDList').forEach((reportID) => readNewest(call, reportID));
    }),
};
