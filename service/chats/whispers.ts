import LODEXKEYS from '@src/constants/LODEXKEYS';
import {refreshLastMessage, sortedActions} from './chats';
import type {Filer} from '../commands/expenses/creating/filing';
import {valetorChatOf} from './newcomers';
import {tellFromValetor} from './tellFromValetor';
import {fieldsAt, textOf, type Fields} from '../store/records';

/** The support agent asks somebody something that has buttons for an answer. */
export function askInWhisper(filer: Filer, actionName: string, html: string, payload: Fields = {}) {
    tellFromValetor(filer, filer.accountID, html, {actionName, originalMessage: payload});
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
