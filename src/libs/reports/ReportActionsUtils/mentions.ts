/*
 * Looks for the signed-in user in the payload's list of account IDs first and then in the mention
 * tags of the HTML, where a tag may hold an account ID or a login. Only the first fragment of the
 * message is searched.
 */
import {Str} from '@commonkit/str';
import CONST from '@src/constants/CONST';
import {getCurrentUserAccountID, getCurrentUserEmail} from '@src/libs/reports/ReportUtils/store';
import {getReportActionHtml} from './messages';
import {getOriginalMessage, isActionOfType} from './types';
import type {MaybeAction} from './types';

/** Whether a message names the signed-in user, or everybody in the report. */
export function didMessageMentionCurrentUser(action: MaybeAction): boolean {
    const html = getReportActionHtml(action);
    const accountID = getCurrentUserAccountID() ?? CONST.DEFAULT_NUMBER_ID;
    const payload = isActionOfType(action, CONST.REPORT.ACTIONS.TYPE.ADD_COMMENT) ? getOriginalMessage(action) : undefined;
    if (payload?.mentionedAccountIDs?.includes(accountID) || html.includes('<mention-here>')) {
        return true;
    }
    // Takes the whole run of digits, quoted or not, and compares numbers, so a mention of 123
    // doesn't count for account 12.
    const byID = [...html.matchAll(/<mention-user accountID=["']?(\d+)/g)].map(([, id]) => Number(id));
    // Tags without an ID carry the login after the @. The suffix is removed on both sides, since
    // either may have it.
    const byLogin = [...html.matchAll(/<mention-user>@(.*?)<\/mention-user>/g)].map(([, login = '']) => Str.removeSMSDomain(login));
    return byID.includes(accountID) || byLogin.includes(Str.removeSMSDomain(getCurrentUserEmail()));
}
