import {sortBy} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import type {Books} from '../../books';
import {sortedActions} from '../../chats/chats';
import {fieldsAt, textOf} from '../../store/records';

const {REPORT} = LODEXKEYS.DARUZUZION;
const {ACTIONS, CHAT_TYPE, ROLE} = CONST.REPORT;
const {INVITE_TO_ROOM} = ACTIONS.TYPE.ROOM_CHANGE_LOG;

/**
 * Only an admin can change who is in a group. Without one who still has an account, whoever has been in it longest becomes that, before all
 * who have never signed in. Somebody who has just stepped down becomes it again only if they are alone.
 */
export function keepAnAdmin({service: {world}, change}: Books, reportID: string, steppedDown: readonly string[] = []) {
    const {chatType, participants} = world.report(reportID) ?? {};
    const people = Object.entries(fieldsAt(participants)).filter(([accountID]) => !world.isClosed(Number(accountID)));
    if (chatType !== CHAT_TYPE.GROUP || people.some(([, person]) => fieldsAt(person).role === ROLE.ADMIN)) {
        return;
    }
    const invitations = sortedActions(world, reportID).filter(({actionName}) => actionName === INVITE_TO_ROOM);
    const invitedAt = (accountID: string) => {
        const invitation = invitations.find(({originalMessage}) =>
            [fieldsAt(originalMessage).targetAccountIDs].flat().includes(Number(accountID)),
        );
        return textOf(invitation?.created);
    };
    const [next] = sortBy(people, [
        ([accountID]) => steppedDown.includes(accountID),
        ([accountID]) => !world.hasClients(Number(accountID)),
        ([accountID]) => invitedAt(accountID),
    ]);
    if (next) {
        change.merge(`${REPORT}${reportID}`, {participants: {[next[0]]: {role: ROLE.ADMIN}}});
    }
}
