/*
 * Chooses the workspace whose per diem rates an expense will use. The choice fills the draft with
 * everything that hangs on the workspace, namely recipient, custom unit, category and tag, and
 * then opens the destination step in the user's expense chat there.
 */
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {setDraftCustomUnitID, setDraftTag, setMoneyRequestCategory, setMoneyRequestParticipants} from '@src/libs/actions/expenses/draft';
import Navigation from '@src/libs/Navigation/Navigation';
import {getCurrentUserAccountID, getPolicyExpenseChat} from '@src/libs/reports/ReportUtils';
import {getUsualCategory} from '@src/libs/workspaces/CategoryUtils';
import {canSubmitPerDiemExpenseFromWorkspace, getPerDiemCustomUnit} from '@src/libs/workspaces/PolicyUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import {defineStep} from './defineStep';
import type {StepBodyProps} from './useStep';
import {WorkspaceChoiceList} from './WorkspaceChoiceList';

function PerDiemWorkspace({step: {expense, params}}: StepBodyProps) {
    const {action, iouType, transactionID} = params;
    const choose = (policy: Policy) => {
        const reportID = getPolicyExpenseChat(getCurrentUserAccountID(), policy.id)?.reportID;
        // Without an expense chat there is nowhere to submit to. Leaving before the first write
        // keeps the draft as it was.
        if (!reportID) {
            return;
        }
        const unit = getPerDiemCustomUnit(policy);
        // The workspace's chat becomes the sole participant. Its accountID of 0 says that no
        // person is meant, which AmountStep relies on when it decides about negative amounts.
        void setMoneyRequestParticipants(transactionID, [
            {selected: true, accountID: 0, isPolicyExpenseChat: true, reportID, policyID: policy.id},
        ]);
        setDraftCustomUnitID(transactionID, unit?.customUnitID ?? CONST.CUSTOM_UNITS.FAKE_P2P_ID);
        setMoneyRequestCategory(transactionID, getUsualCategory(policy, unit));
        // The expense here is still the one of this render, so its participant is the former
        // choice even after the write above. Picking the same workspace again leaves the tag
        // alone.
        if (policy.id !== expense.participants?.[0]?.policyID) {
            setDraftTag(transactionID, '', policy.id);
        }
        Navigation.navigate(ROUTES.MONEY_REQUEST_STEP_DESTINATION.getRoute(action, iouType, transactionID, reportID));
    };
    return (
        <WorkspaceChoiceList
            isOffered={canSubmitPerDiemExpenseFromWorkspace}
            selectedPolicyID={expense.participants?.[0]?.policyID}
            onSelect={choose}
        />
    );
}

export const IOURequestStepPerDiemWorkspace = defineStep('iou.chooseWorkspace', PerDiemWorkspace);
