/*
 * Asks who an expense is for and passes the choice, with all drafts of the flow, to
 * chooseParticipants. Categorizing or sharing needs a workspace, so a user without one is offered
 * a button that makes a draft workspace and moves on to the confirmation instead of the selector.
 */
import {Button} from '@src/components/controls/Button';
import {View} from '@src/components/controls/View';
import {ExpenseParticipantsSelector} from '@src/components/expenses/ExpenseParticipantsSelector';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useFlowDrafts} from '@src/hooks/expenses/useFlowDrafts';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useLodex} from '@src/hooks/useLodex';
import {createDraftWorkspaceAndNavigateToConfirmationScreen} from '@src/libs/actions/expenses/draft';
import {chooseParticipants} from '@src/libs/actions/expenses/flow';
import {isPerDiemRequest} from '@src/libs/expenses/TransactionUtils';
import {hasActiveChatEnabledPolicies} from '@src/libs/workspaces/PolicyUtils';
import {defineStep} from './defineStep';
import type {StepBodyProps} from './useStep';

function ParticipantsStep({step: {expense, params, policy}}: StepBodyProps) {
    const drafts = useFlowDrafts(expense);
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The selector boils all workspaces down to one answer, so the step needs no more than that
    // from the store.
    const [hasWorkspace] = useLodex(LODEXKEYS.DARUZUZION.POLICY, {selector: (policies) => hasActiveChatEnabledPolicies(policies)});
    const [introSelected] = useLodex(LODEXKEYS.NVP_INTRO_SELECTED);
    const {action, transactionID} = params;
    // Compared with false on purpose: an undefined answer is not yet a no, and the selector is
    // shown then. This early return has to stay below the hooks, which React requires in the same
    // order on every render.
    if (hasWorkspace === false && (action === CONST.IOU.ACTION.CATEGORIZE || action === CONST.IOU.ACTION.SHARE)) {
        return (
            <View style={styles.ph5}>
                <Button
                    success
                    large
                    text={translate('workspace.new.newWorkspace')}
                    onPress={() => void createDraftWorkspaceAndNavigateToConfirmationScreen(introSelected, transactionID, action)}
                />
            </View>
        );
    }
    // A negative amount marks a refund, and a per diem expense narrows the choice to workspaces.
    // The expense's present participants are handed in as the selection to start from.
    return (
        <ExpenseParticipantsSelector
            iouType={params.iouType}
            action={params.action}
            participants={expense.participants}
            isWorkspaceOnly={isPerDiemRequest(expense)}
            isRefund={expense.amount < 0}
            onParticipantsAdded={(chosen) => void chooseParticipants(params, drafts, chosen, policy?.id)}
        />
    );
}

export default defineStep('iou.chooseRecipient', ParticipantsStep);
