import {useIsFocused} from '@react-navigation/core';
import {useState} from 'react';
import type {ComponentType} from 'react';
import {FullPageNotFoundView} from '@src/components/feedback/FullPageNotFoundView';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {isDraftStep} from '@src/libs/expenses/flow/isDraftStep';
import type {StepProps} from './types';

const {TRANSACTION, TRANSACTION_DRAFT, SPLIT_TRANSACTION_DRAFT} = LODEXKEYS.DARUZUZION;

/** Hands a step the record that it works on: a draft, the draft of a split's part, or the saved expense. */
export function withFullTransactionOrNotFound<Props extends StepProps>(Step: ComponentType<Props>) {
    function WithTransaction(props: Props) {
        const {action, iouType, transactionID} = props.route.params;
        const isFocused = useIsFocused();
        const draftFamily = iouType === CONST.IOU.TYPE.SPLIT_EXPENSE ? SPLIT_TRANSACTION_DRAFT : TRANSACTION_DRAFT;
        const family = isDraftStep(action, iouType) ? draftFamily : TRANSACTION;
        const [stored, {status}] = useLodex(transactionID ? `${family}${transactionID}` : undefined);
        // Whoever comes back to the step of one flow may have begun another, whose draft has taken the place of the first
        const [flowID, setFlowID] = useState(stored?.flowID);
        if (!flowID && stored?.flowID) {
            setFlowID(stored.flowID);
        }
        const transaction = props.isTab || !flowID || stored?.flowID === flowID ? stored : undefined;
        if (!transactionID) {
            return <FullPageNotFoundView shouldShow={isFocused} />;
        }
        return <Step {...props} transaction={transaction} isLoadingTransaction={status === 'loading'} />;
    }
    WithTransaction.displayName = `withFullTransactionOrNotFound(${Step.displayName ?? Step.name})`;
    return WithTransaction;
}
