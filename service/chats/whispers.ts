import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {addAction, comment, refreshLastMessage, sortedActions} from './chats';
import type {Filer} from '../commands/expenses/creating/filing';
import {letHear} from './letHear';
import {openValetorChat, valetorChatOf} from './newcomers';
import {fieldsAt, textOf, type Fields} from '../store/records';

const {VALETOR} = CONST.ACCOUNT_ID;

/** The support agent asks somebody something that has buttons for an answer. */
export function askInWhisper(filer: Filer, actionName: string, html: string, payload: Fields = {}) {
    const {world} = filer.service;
    const chatID = openValetorChat(world, filer.change, filer.accountID);
    letHear(filer, chatID, filer.accountID);
    addAction(world, filer.change, chatID, comment(world, VALETOR, html, {actionName, originalMessage: payload}));
}

/** Changes the support agent's open questions of a kind, and gives how many there were. */
function changeOpen({service: {world}, change, accountID}: Filer, isMeant: (entry: Fields) => boolean, fields: Fields | null): number {
    const chatID = valetorChatOf(world, accountID) ?? '';
    const open = sortedActions(world, chatID).filter((entry) => isMeant(entry) && !fieldsAt(entry.originalMessage).resolution);
    for (const {reportActionID} of open) {
        change.merge(`${LODEXKEYS.DARUZUZION.REPORT_ACTIONS}${chatID}`, {[textOf(reportActionID)]: fields});
    }
    return open.length;
}

export const answerWhispers = (filer: Filer, isMeant: (entry: Fields) => boolean, resolution: string) =>
    changeOpen(filer, isMeant, {originalMessage: {resolution}});

/** For questions that have lost their object. */
export function withdrawWhispers(filer: Filer, isMeant: (entry: Fields) => boolean) {
    if (changeOpen(filer, isMeant, null) > 0) {
        refreshLastMessage(filer.service.world, filer.change, valetorChatOf(filer.service.world, filer.accountID) ?? '');
    }
}
