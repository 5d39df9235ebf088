/*
 * Builds the list of moves for a tracked expense, each with a key, a translation key and a
 * handler. The handler starts a draft for its move and goes on to the choice of participants.
 */
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {usePermissions} from '@src/hooks/people/usePermissions';
import {useLodex} from '@src/hooks/useLodex';
import {useRestrictedPrimaryPolicy} from '@src/hooks/workspaces/useRestrictedPrimaryPolicy';
import {createDraftTransactionAndNavigateToParticipantSelector} from '@src/libs/actions/expenses/draft';
import {getTrackExpenseActionableWhisper} from '@src/libs/actions/expenses/tracked';
import {isCardTransaction} from '@src/libs/expenses/TransactionUtils';

const {CATEGORIZE, SHARE, SUBMIT} = CONST.IOU.ACTION;

/** Where an expense can go from the chat in which it is only tracked. What a card has paid is not claimed back, only put on a report. */
export function useTrackedExpenseMoves(transactionID: string | undefined, chatReportID: string | undefined) {
    const [introSelected] = useLodex(LODEXKEYS.NVP_INTRO_SELECTED);
    const {isRestrictedToPreferredPolicy, preferredPolicyID} = useRestrictedPrimaryPolicy();
    const {canUseTrackFlows} = usePermissions();
    // The selector reduces the expense to a yes or no, so this hook gets no more of it than that.
    // Until the expense is known the result may be undefined, which counts as not charged below.
    const [isCharged] = useLodex(transactionID ? `${LODEXKEYS.DARUZUZION.TRANSACTION}${transactionID}` : undefined, {
        selector: isCardTransaction,
    });
    // Without the permission for track flows, submitting is the one move left. The order here is
    // the order of the list.
    const offered = canUseTrackFlows ? [SUBMIT, CATEGORIZE, SHARE] : [SUBMIT];
    // The list is empty without an ID, and also for a card expense.
    return (transactionID && !isCharged ? offered : []).map((move) => ({
        key: move,
        text: `actionableMentionTrackExpense.${move}` as const,
        onPress: () => {
            // Looked up on pressing, so the whisper is the one that exists then; the ID is
            // undefined if there is none.
            const whisperID = getTrackExpenseActionableWhisper(transactionID, chatReportID)?.reportActionID;
            void createDraftTransactionAndNavigateToParticipantSelector(
                transactionID,
                chatReportID,
                move,
                whisperID,
                introSelected,
                isRestrictedToPreferredPolicy,
                preferredPolicyID,
            );
        },
    }));
}
