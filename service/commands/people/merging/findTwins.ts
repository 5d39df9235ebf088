/*
 * Pairs up the chats and personal workspaces that would stand twice once the heir has taken over
 * the former account, and returns a map from each ID that goes to the one that stays. The chats of
 * both people are first rewritten with inherit, then grouped by the purpose that purposeOf reads
 * from them for the heir. Each group with a purpose is sorted, and its first chat outlives the
 * rest. Nothing is written here.
 */
import {groupBy, sortBy, union} from 'es-toolkit';
import CONST from '@src/constants/CONST';
import type {Report} from '@src/types/lodex/reports/Report';
import {policyOf} from '../../../books';
import type {World} from '../../../store/World';
import {isArchived} from '../../expenses/creating/filing';
import {inherit, type Succession} from './inherit';

const {CHAT_TYPE, TYPE} = CONST.REPORT;

/** Names the purpose of a chat of which a person has only one; nothing for any other. */
function purposeOf({type, chatType, parentReportID, participants, policyID, ownerAccountID, invoiceReceiver}: Report, accountID: number) {
    if (type !== TYPE.CHAT || parentReportID) {
        return '';
    }
    const others = Object.keys(participants ?? {}).filter((id) => id !== `${accountID}`);
    // A direct chat between the two accounts names just the heir after inherit, so it counts as
    // notes too.
    if (chatType === CHAT_TYPE.SELF_DM || (!chatType && others.length === 0)) {
        return 'notes';
    }
    if (chatType === CHAT_TYPE.INVOICE && invoiceReceiver?.type === CONST.REPORT.INVOICE_RECEIVER_TYPE.INDIVIDUAL) {
        return invoiceReceiver.accountID === accountID ? `invoices from ${policyID}` : '';
    }
    const isOwnExpenseChat = chatType === CHAT_TYPE.POLICY_EXPENSE_CHAT && ownerAccountID === accountID;
    return (!chatType && `talks with ${others.toSorted().join()}`) || (isOwnExpenseChat ? `expenses in ${policyID}` : '');
}

/** The chats and the personal workspace that the heir has as well, each with the one that goes on. */
export function findTwins(world: World, succession: Succession): Map<string, string> {
    const [heirID, formerID] = [succession.heir.accountID, succession.former.accountID];
    const ownIDs = new Set(world.homesOf(heirID, 'report_'));
    const chats = union([...ownIDs], world.homesOf(formerID, 'report_')).map(
        (reportID) => inherit(world.report(reportID), succession) as Report,
    );
    const byPurpose = groupBy(chats, (chat) => purposeOf(chat, heirID));
    const twins = Object.entries(byPurpose).flatMap(([purpose, alike]) => {
        // False sorts before true: an open chat beats an archived one, then one with a chat type
        // beats one without, and last the heir's own beats the other's.
        const [kept, ...others] = sortBy(alike, [
            ({reportID}) => isArchived(world, reportID),
            ({chatType}) => !chatType,
            ({reportID}) => !ownIDs.has(reportID),
        ]);
        // Chats without a purpose share the empty key, and must not be folded into each other.
        return purpose && kept ? others.map(({reportID}) => [reportID, kept.reportID] as const) : [];
    });
    const [own, other] = [heirID, formerID].map((accountID) =>
        world.homesOf(accountID, 'policy_').find((policyID) => policyOf(world, policyID)?.type === CONST.POLICY.TYPE.PERSONAL),
    );
    return new Map(own && other ? [...twins, [other, own]] : twins);
}
