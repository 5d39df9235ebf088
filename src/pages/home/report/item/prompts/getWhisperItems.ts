/*
 * Maps a whisper to the buttons that can answer it. A resolved whisper is sorted out first, then
 * each kind is tried in turn and the first match returns its own list. The buttons hold closures
 * over the action and report ID, so the store is written to or the page changed only on a press.
 * An empty list means there is nothing to ask.
 */
import {
    resolveActionableMentionWhisper,
    resolveActionableReportMentionWhisper,
} from '@src/libs/actions/reports/ReportChatActions/messages/whispers';
import {
    isActionableJoinRequestPendingReportAction,
    isActionableMentionInviteToSubmitExpenseConfirmWhisper,
    isActionableMentionWhisper,
    isActionableReportMentionWhisper,
    isActionOfType,
    isResolvedActionableWhisper,
} from '@src/libs/reports/ReportActionsUtils';
import {isPolicyExpenseChat} from '@src/libs/reports/ReportUtils';
import {getPolicy, isPolicyAdmin} from '@src/libs/workspaces/PolicyUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import CONST from '@src/constants/CONST';
import {resolveFraudAlert} from '@src/libs/actions/cards/ownCards';
import ROUTES, {getUrlWithBackToParam} from '@src/constants/ROUTES';
import Navigation from '@src/libs/Navigation/Navigation';
import {acceptJoinRequest, declineJoinRequest} from '@src/libs/actions/workspaces/members/joining';
import type {ActionableItem} from './ActionableItemButtons';

/** How a question that only the user sees can be answered. */
export function getWhisperItems(action: ReportAction, report: Report | undefined): ActionableItem[] {
    // May be undefined; the answers are still listed and pass it on as it is.
    const reportID = report?.reportID;
    if (isResolvedActionableWhisper(action)) {
        return [];
    }
    // Both tests must hold. A join request that is no longer pending falls through to the checks
    // below.
    if (isActionOfType(action, CONST.REPORT.ACTIONS.TYPE.ACTIONABLE_JOIN_REQUEST) && isActionableJoinRequestPendingReportAction(action)) {
        // Auditors sit in the admins' room too
        if (!isPolicyAdmin(getPolicy(report?.policyID))) {
            return [];
        }
        return [
            {text: 'actionableMentionJoinWorkspaceOptions.accept', onPress: () => acceptJoinRequest(reportID, action), isPrimary: true},
            {text: 'actionableMentionJoinWorkspaceOptions.decline', onPress: () => declineJoinRequest(reportID, action)},
        ];
    }
    if (isActionOfType(action, CONST.REPORT.ACTIONS.TYPE.ACTIONABLE_CARD_FRAUD_ALERT)) {
        // A missing message reads as unresolved, with no card ID.
        const {cardID, resolution} = action.originalMessage ?? {};
        // The flag says whether it was fraud: the confirm button passes false, the report button
        // true.
        const answer = (isFraud: boolean) => () => resolveFraudAlert(cardID, isFraud, reportID, action.reportActionID);
        // The alert keeps its outcome in its own message, so it is looked at here as well. Both
        // answers are for the owner only, and a delegate who presses one gets the no-access modal.
        return resolution
            ? []
            : [
                  {text: 'cardPage.cardFraudAlert.confirmButtonText', onPress: answer(false), isPrimary: true, isForOwnerOnly: true},
                  {text: 'cardPage.cardFraudAlert.reportFraudButtonText', onPress: answer(true), isForOwnerOnly: true},
              ];
    }
    if (isActionOfType(action, CONST.REPORT.ACTIONS.TYPE.ACTIONABLE_ADD_PAYMENT_CARD)) {
        // The active route is read at the press, not when the list is built, so the way back leads
        // to where the user is then.
        const addCard = () => Navigation.navigate(getUrlWithBackToParam(ROUTES.SETTINGS_ADD_DEBIT_CARD, Navigation.getActiveRoute()));
        return [{text: 'addPaymentCardPage.addAPaymentCard', onPress: addCard, isPrimary: true}];
    }
    // A single answer, stored as 'done', which is not among the resolutions offered for an
    // ordinary mention below.
    if (isActionableMentionInviteToSubmitExpenseConfirmWhisper(action)) {
        return [{text: 'common.buttonConfirm', onPress: () => resolveActionableMentionWhisper(reportID, action, 'done'), isPrimary: true}];
    }
    if (isActionableMentionWhisper(action)) {
        const resolve = (resolution: 'invited' | 'inviteToSubmitExpense' | 'nothing') => () =>
            resolveActionableMentionWhisper(reportID, action, resolution);
        const submit: ActionableItem = {
            text: 'actionableMentionWhisperOptions.inviteToSubmitExpense',
            onPress: resolve('inviteToSubmitExpense'),
            isPrimary: true,
        };
        // In a policy expense chat this makes submit, invite, nothing, with submit primary.
        // Elsewhere it makes invite, nothing, with invite primary.
        return [
            ...(isPolicyExpenseChat(report) ? [submit] : []),
            {
                text: 'actionableMentionWhisperOptions.inviteToChat',
                onPress: resolve('invited'),
                isPrimary: !isPolicyExpenseChat(report),
            },
            {text: 'actionableMentionWhisperOptions.nothing', onPress: resolve('nothing')},
        ];
    }
    if (isActionableReportMentionWhisper(action)) {
        // The first call fixes the resolution, the second, made by the press, carries it out.
        const resolve = (resolution: 'created' | 'nothing') => () => resolveActionableReportMentionWhisper(reportID, action, resolution);
        return [
            {text: 'common.yes', onPress: resolve('created'), isPrimary: true},
            {text: 'common.no', onPress: resolve('nothing')},
        ];
    }
    return [];
}
