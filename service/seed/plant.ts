/*
 * Turns a company description, in which people go by short names and times by day and hour, into
 * stored records. The helpers are closures over one world, change and timeline. Control runs from
 * people to workspaces to chats to money reports, and later steps read records that earlier ones
 * wrote. plantReport and plantMessage call each other: a report plants its messages, and a message
 * with replies plants a further report as its thread. Read marks and personal settings come last,
 * when the messages they refer to exist.
 */
import {escapeText} from '@commonkit/escapeText';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {PersonalDetails} from '@src/types/lodex/people/PersonalDetails';
import type {Participants, Report} from '@src/types/lodex/reports/Report';
import type {Change} from '../store/Change';
import {comment, createdAction, newestMessageFields} from '../chats/chats';
import {fieldsAt, textOf, type Fields} from '../store/records';
import type {World} from '../store/World';
import type {SeedChat, SeedCompany, SeedMessage, SeedPerson} from './format';
import {plantMoneyReports} from './plantMoneyReports';
import {plantPolicies} from './plantPolicies';
import {Timeline} from './Timeline';

const {REPORT, REPORT_ACTIONS, REPORT_ACTIONS_REACTIONS} = LODEXKEYS.DARUZUZION;
const {STATE_NUM, STATUS_NUM, ROLE} = CONST.REPORT;

/** Writes a company's records into an empty world. */
export function plantCompany(world: World, change: Change, company: SeedCompany) {
    const timeline = new Timeline();
    // Throws on an unknown name, so a slip in the seed stops the planting instead of leaving a
    // record without its person.
    const person = (name: string): SeedPerson => {
        const found = company.people[name];
        if (!found) {
            throw new Error(`The seed has no ${name}`);
        }
        return found;
    };
    const idOf = (name: string) => person(name).accountID;

    function plantPeople() {
        const details = Object.values(company.people).map(({accountID, login, name, pronouns = '', timezone, status}): PersonalDetails => {
            const [firstName = '', ...rest] = name.split(' ');
            return {
                accountID,
                login,
                displayName: name,
                firstName,
                lastName: rest.join(' '),
                avatar: '',
                pronouns,
                timezone: {automatic: !timezone, selected: timezone ?? 'Europe/Oslo'},
                status: status && {...status, clearAfter: ''},
                validated: true,
            };
        });
        change.merge(LODEXKEYS.PERSONAL_DETAILS_LIST, Object.fromEntries(details.map((entry) => [entry.accountID, entry])));
    }

    /** Adds a comment, its reactions and its thread. Its ID follows from the report's, so that tests can name it. */
    function plantMessage(reportID: string, position: number, {who, at, html, reactions = {}, replies}: SeedMessage) {
        // Position 2 in report 4200000000000201 gives 4200000000000201002. Positions start at 1,
        // as 000 belongs to the created action from plantReport.
        const reportActionID = `${reportID}${String(position).padStart(3, '0')}`;
        // Turns @{name} into a mention tag. The full name is escaped because it goes into HTML;
        // the rest of the seed's html is used as written.
        const withMentions = html.replace(/@\{(\w+)\}/g, (_, name: string) => {
            const {accountID, name: fullName} = person(name);
            return `<mention-user accountID="${accountID}">@${escapeText(fullName)}</mention-user>`;
        });
        // The position is added as milliseconds, so messages with the same time keep their order.
        const created = timeline.time(at, position);
        const action = comment(world, idOf(who), withMentions, {reportActionID, created});
        const threadID = `${reportID}${position}`;
        // Without replies this is undefined, and spreading it below adds nothing to the action.
        const thread = replies && {
            childReportID: threadID,
            childType: CONST.REPORT.TYPE.CHAT,
            childVisibleActionCount: replies.length,
            childCommenterCount: new Set(replies.map((reply) => reply.who)).size,
            childOldestFourAccountIDs: [...new Set(replies.map((reply) => idOf(reply.who)))].join(','),
            childLastVisibleActionCreated: timeline.time(replies.at(-1)?.at ?? at),
        };
        change.merge(`${REPORT_ACTIONS}${reportID}`, {[reportActionID]: {...action, ...thread}});
        for (const [emoji, names] of Object.entries(reactions)) {
            const users = Object.fromEntries(names.map((name) => [idOf(name), {skinTones: {[CONST.EMOJI_DEFAULT_SKIN_TONE]: created}}]));
            change.merge(`${REPORT_ACTIONS_REACTIONS}${reportActionID}`, {[emoji]: {createdAt: created, users}});
        }
        if (replies) {
            // The writer comes first and so gets the admin role in the thread. The Set keeps
            // somebody who answers twice from being listed twice.
            const people = [...new Set([who, ...replies.map((reply) => reply.who)])];
            // The thread copies the chat type and workspace of its parent, which plantReport sets
            // before it plants the messages.
            const {chatType, policyID} = world.report(reportID) ?? {};
            // A reply with replies of its own leads back here and gets a thread under this thread.
            plantReport({reportID: threadID, people, hiddenFor: people, messages: replies}, at, {
                parentReportID: reportID,
                parentReportActionID: reportActionID,
                chatType,
                policyID,
                reportName: textOf(fieldsAt(action, 'originalMessage').html),
            });
        }
    }

    function plantReport(
        {reportID, people, hiddenFor = [], messages}: Pick<SeedChat, 'reportID' | 'people' | 'hiddenFor' | 'messages'>,
        at: string,
        fields: Fields,
    ) {
        // The first person gets the admin role and the others are members, so the order of people
        // matters.
        const participants: Participants = Object.fromEntries(
            people.map((name, position) => [
                idOf(name),
                {notificationPreference: hiddenFor.includes(name) ? 'hidden' : 'always', role: position ? ROLE.MEMBER : ROLE.ADMIN},
            ]),
        );
        const report: Report = {
            reportID,
            type: CONST.REPORT.TYPE.CHAT,
            reportName: 'Chat Report',
            policyID: CONST.POLICY.ID_FAKE,
            ownerAccountID: 0,
            stateNum: STATE_NUM.OPEN,
            statusNum: STATUS_NUM.OPEN,
            participants,
        };
        // The caller's fields come last and so replace the defaults above, such as the name or the
        // fake workspace ID.
        change.set(`${REPORT}${reportID}`, {...report, ...fields});
        // One second before the report's time, so that a first message of the same time still
        // follows it.
        const created = createdAction(idOf(people[0] ?? ''), timeline.time(at, -1000), `${reportID}000`);
        change.merge(`${REPORT_ACTIONS}${reportID}`, {[`${reportID}000`]: created});
        messages.forEach((message, position) => plantMessage(reportID, position + 1, message));
    }

    function plantChat(chat: SeedChat) {
        const {reportID, chatType, policyID, owner, invoiceReceiver, pinnedBy = [], description = ''} = chat;
        const isExpenseChat = chatType === CONST.REPORT.CHAT_TYPE.POLICY_EXPENSE_CHAT;
        const hasOwner = isExpenseChat || chatType === CONST.REPORT.CHAT_TYPE.POLICY_ROOM;
        // A member's chat with the workspace is as old as the membership, and older than every report in it.
        plantReport(chat, (!isExpenseChat && chat.messages[0]?.at) || '250 09:00', {
            chatType,
            description,
            ...(chat.name ? {reportName: chat.name} : {}),
            ...(policyID ? {policyID, policyName: company.policies.find(({id}) => id === policyID)?.name} : {}),
            ...(owner && hasOwner ? {ownerAccountID: idOf(owner)} : {}),
            ...(chatType === CONST.REPORT.CHAT_TYPE.POLICY_ROOM
                ? {visibility: CONST.REPORT.VISIBILITY.RESTRICTED, writeCapability: 'all'}
                : {}),
            ...(invoiceReceiver ? {invoiceReceiver: {type: 'policy', policyID: invoiceReceiver}} : {}),
        });
        // Written for the owner alone, as the chat is not the others' own.
        if (owner && isExpenseChat) {
            change.mergeOwn(idOf(owner), `${REPORT}${reportID}`, {isOwnPolicyExpenseChat: true});
        }
        for (const name of pinnedBy) {
            change.mergeOwn(idOf(name), `${REPORT}${reportID}`, {isPinned: true});
        }
    }

    // The order matters: a money report looks up its chat in the world, and its approvers depend
    // on the workspace's workflow.
    plantPeople();
    plantPolicies(change, company, person);
    company.chats.forEach(plantChat);
    plantMoneyReports({world, change, timeline, people: company.people, idOf, plantReport}, company.reports);

    // Everybody has read everything, but for what the seed says.
    for (const [key] of world.vault.entries('shared', REPORT)) {
        // Has to run after the planting, since a message added later would move
        // lastVisibleActionCreated past the read time.
        const fields = newestMessageFields(world, key.slice(REPORT.length));
        change.merge(key, {...fields, lastReadTime: fields.lastVisibleActionCreated});
    }
    // These marks go into one person's own data, so the shared read time stays as it is for the
    // others.
    for (const {reportID, readUntil = {}} of company.chats) {
        for (const [name, at] of Object.entries(readUntil)) {
            change.mergeOwn(idOf(name), `${REPORT}${reportID}`, {lastReadTime: timeline.time(at)});
        }
    }
    // The mark lies two seconds before the report's time and its created action one second before,
    // so the whole report is unread: for 10:00:00 the mark is 09:59:58.
    for (const {reportID, at, unreadFor = []} of company.reports) {
        for (const name of unreadFor) {
            change.mergeOwn(idOf(name), `${REPORT}${reportID}`, {lastReadTime: timeline.time(at, -2000)});
        }
    }
    // Comes last, so that the seed's personal values replace what the steps above wrote under the
    // same key.
    for (const [name, records] of Object.entries(company.own)) {
        for (const [key, value] of Object.entries(records)) {
            change.setOwn(idOf(name), key, value);
        }
    }
}
