/*
 * Answers two searches with one matcher, which compares folded words with folded names and returns
 * the state of the chats it finds. The general search takes any chat. The search for rooms to
 * mention passes a stricter condition: the workspace must be the named one, and the name must
 * start with #.
 */
import {foldText} from '@commonkit/foldText';
import {READ_COMMANDS} from '@src/constants/commands';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {allow, memberOf, signedIn} from '../../access';
import {loginOf, nameOf} from '../../books';
import type {Call, Handlers} from '../../Command';
import {roomsOpenTo} from '../../chats/policyRooms';
import {fieldsAt, textOf, type Fields} from '../../store/records';
import {chatState} from '../../store/state';

const LIMIT = 20;

/** The sender's chats, and the rooms open to them, in whose name every word stands. A chat without a name goes by its people. */
function findChats({service: {world}, accountID}: Call, search: string, isWanted: (report: Fields) => boolean) {
    // An empty search splits into one empty word, which stands in every name, so it finds all that
    // is wanted.
    const words = foldText(search).split(/\s+/);
    // A chat that both sources name is listed once, and the sender's own come first.
    const known = new Set([...world.homesOf(accountID, LODEXKEYS.DARUZUZION.REPORT), ...roomsOpenTo(world, accountID)]);
    const found = [...known].filter((reportID) => {
        const report = world.report(reportID) ?? {};
        if (report.type !== CONST.REPORT.TYPE.CHAT || !isWanted(report)) {
            return false;
        }
        const others = report.chatType
            ? []
            : Object.keys(fieldsAt(report.participants))
                  .map(Number)
                  .filter((id) => id !== accountID);
        const names = foldText([textOf(report.reportName), ...others.flatMap((id) => [nameOf(world, id), loginOf(world, id)])].join(' '));
        return words.every((word) => names.includes(word));
    });
    // Cut only after filtering, so that chats which do not match use up none of the 20 places.
    return {lodexData: chatState(world, accountID, found.slice(0, LIMIT))};
}

export const chatSearchHandlers: Handlers = {
    [READ_COMMANDS.SEARCH_FOR_REPORTS]: allow(signedIn, (call) => findChats(call, call.text('searchInput'), () => true)),
    [READ_COMMANDS.SEARCH_FOR_ROOMS_TO_MENTION]: allow(memberOf(), (call) =>
        findChats(
            call,
            call.text('query'),
            ({policyID, reportName}) => policyID === call.text('policyID') && textOf(reportName).startsWith('#'),
        ),
    ),
};
