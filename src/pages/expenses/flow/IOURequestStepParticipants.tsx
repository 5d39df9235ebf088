import {ExpenseParticipantsSelector} from '@src/components/expenses/ExpenseParticipantsSelector';
import {useFlowDrafts} from '@src/hooks/expenses/useFlowDrafts';
import {chooseParticipants} from '@src/libs/actions/expenses/flow';
import {isPerDiemRequest} from '@src/libs/expenses/TransactionUtils';
import {defineStep} from './defineStep';
import type {StepBodyProps} from './useStep';

function ParticipantsStep({step: {expense, params}}: StepBodyProps) {
    const drafts = useFlowDrafts(expense);
    return (
        <ExpenseParticipantsSelector
            iouType={params.iouType}
            action={params.action}
            participants={expense.participants}
            isWorkspaceOnly={expense.amount < 0 || isPerDiemRequest(expense)}
            onParticipantsAdded={(chosen) => void chooseParticipants(params, drafts, chosen)}
        />
    );
}

export default defineStep('iou.chooseRecipient', ParticipantsStep);
