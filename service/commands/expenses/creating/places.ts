import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {LodexUpdate} from '@src/types/lodex/LodexUpdate';
import type {Report} from '@src/types/lodex/reports/Report';
import {refuse, roleIn, writesIn} from '../../../access';
import {loginOf, reportOf} from '../../../books';
import {chatBetween, createChat} from '../../../chats/chats';
import type {Call} from '../../../Command';
import {mergeUpdate} from '../../../store/records';
import type {Filer, SentIDs} from './filing';

/** The chats in which expenses are filed. */

const {CHAT_TYPE, TYPE} = CONST.REPORT;

export interface Place {
    chat: Report;
    /** Leads a client that has made up a chat to the one that there is. */
    lodexData: LodexUpdate[];
}

/** The account that a client names by its login, or else by its ID. Somebody who has none gets one. */
export function accountNamed({service: {accounts, world}, change, accountID: senderID}: Call, login: string, accountID: number): number {
    if (!login) {
        return loginOf(world, accountID) && world.knows(senderID, accountID) ? accountID : refuse('Nobody is named');
    }
    return accounts.find(login) ?? accounts.create(change, login);
}

/** The chat that exists, or else a new one under the client's IDs. */
export function openChat(
    {service: {world}, change}: Filer,
    existingID: string | undefined,
    wanted: Parameters<typeof createChat>[1],
): Place {
    const madeUpID = wanted.reportID || undefined;
    const chat = reportOf(world, existingID ?? createChat(change, {...wanted, reportID: madeUpID})) ?? refuse();
    const pointer = {reportID: madeUpID, preexistingReportID: chat.reportID, participants: chat.participants};
    return {
        chat,
        lodexData: madeUpID && madeUpID !== chat.reportID ? [mergeUpdate(`${LODEXKEYS.DARUZUZION.REPORT}${madeUpID}`, pointer)] : [],
    };
}

type ChatID = 'chatReportID' | 'createdChatReportActionID';

export function chatWith(filer: Filer, otherID: number, ids: SentIDs<ChatID>): Place {
    if (otherID === filer.accountID) {
        refuse('Nobody owes themselves');
    }
    const people = [filer.accountID, otherID];
    const {world} = filer.service;
    const existingID = chatBetween(world, people);
    const reportID = ids('chatReportID');
    if (reportID !== existingID && reportOf(world, reportID)) {
        refuse('This chat is with somebody else');
    }
    return openChat(filer, existingID, {reportID, people, createdActionID: ids('createdChatReportActionID')});
}

/** A chat that the sender may still write in. Nothing for one that does not exist. */
export function namedChat(call: Call, reportID: string): Report | undefined {
    const chat = reportOf(call.service.world, reportID);
    if (chat && (chat.type !== TYPE.CHAT || !writesIn<never>(() => reportID).holds(call))) {
        refuse('No expenses are taken here');
    }
    return chat;
}

export const isOwnWorkspaceChat = (call: Call, {chatType, ownerAccountID, policyID = '', parentReportID}: Report) =>
    chatType === CHAT_TYPE.POLICY_EXPENSE_CHAT && !parentReportID && ownerAccountID === call.accountID && !!roleIn(call, policyID);

/** The sender's chat with the workspace or person that pays. */
export function chatWithPayer(call: Call<ChatID | 'payerAccountID' | 'payerEmail'>): Place {
    const {text} = call;
    const chat = namedChat(call, text('chatReportID'));
    if (chat?.chatType) {
        return isOwnWorkspaceChat(call, chat) ? {chat, lodexData: []} : refuse('No expenses are taken here');
    }
    return chatWith(call, accountNamed(call, text('payerEmail'), Number(text('payerAccountID'))), text);
}
