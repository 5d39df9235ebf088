/*
 * Shows the drafts of the flow one at a time for a last look and then creates all of them
 * together. Pressing confirm checks every draft first, jumps to the first one with a fault and
 * focuses the row concerned. If none has a fault, an invoice may still detour to the company
 * details, and a payment needs a method. Only then is the screen locked and createFromDrafts
 * called. Drafts can also be removed here, and the position adapts to the shorter list.
 */
import {useEffect, useRef, useState} from 'react';
import Lodex from '@lodex';
import {PrevNextButtons} from '@src/components/controls/PrevNextButtons';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useExpensePosition} from '@src/hooks/expenses/useExpensePosition';
import {useFlowDrafts} from '@src/hooks/expenses/useFlowDrafts';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {createFromDrafts} from '@src/libs/actions/expenses/flow';
import {
    getTransactionKey,
    removeDraftTransaction,
    replaceDefaultDraftTransaction,
} from '@src/libs/actions/expenses/TransactionDraftActions';
import Log from '@src/libs/diagnostics/Log';
import {Performance} from '@src/libs/diagnostics/Telemetry/Performance';
import {completeDraft, findConfirmFault} from '@src/libs/expenses/flow';
import {hasReceiptSource} from '@src/libs/expenses/TransactionUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {getReport, isSelectedManagerQuillby, isSelfDM} from '@src/libs/reports/ReportUtils';
import type {StepParams} from '@src/types/ExpenseStep';
import type {PaymentMethodType} from '@src/types/lodex/reports/OriginalMessage';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {defineStep} from '../defineStep';
import type {StepBodyProps} from '../useStep';
import {MoneyRequestConfirmationList} from './MoneyRequestConfirmationList';

const {ACTION, TYPE} = CONST.IOU;

/** Where a receipt was scanned helps to read it, so only one without an amount needs that. */
const isToBeLocated = ({action, iouType}: StepParams, draft: Transaction) =>
    action === ACTION.CREATE &&
    iouType !== TYPE.SPLIT &&
    !draft.amount &&
    hasReceiptSource(draft) &&
    !isSelectedManagerQuillby(draft.participants?.[0]?.login);

/**
 * Reads the cache at the moment of the call, so it gets the stored draft and not the completed
 * copy that is rendered.
 */
const getTransactionDraft = (transactionID = '') => Lodex.getCached(getTransactionKey(transactionID, true));

function Confirmation({step, report}: StepBodyProps) {
    const {expense, policy, tags} = step;
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const findPosition = useExpensePosition();
    const {ask} = useConfirmModal();
    const drafts = useFlowDrafts(expense).map((draft) => consult(() => completeDraft(draft, policy)));
    const [position, setPosition] = useState(0);
    // A count and not a flag, because each press must change it for the focus effect to run again.
    // Above 0 it also makes faults visible, so a fresh form shows none.
    const [tries, setTries] = useState(0);
    const faultyRow = useRef<HTMLDivElement>(null);
    const [progress, setProgress] = useState<'confirming' | 'failed'>();
    // Locks against a second press at once, while progress takes effect only with the next render
    // and serves the display.
    const hasConfirmed = useRef(false);
    // Removing a draft leaves position as it is, so it is capped here: at position 2 with three
    // drafts left at two, the index becomes 1. With no drafts it is -1, and shown falls back to
    // the expense.
    const index = Math.min(position, drafts.length - 1);
    const shown = drafts[index] ?? expense;
    const participants = expense.participants ?? [];

    // The recipient may have changed since the address was made.
    const isClaim =
        step.params.iouType === TYPE.SUBMIT ||
        step.params.iouType === TYPE.TRACK ||
        step.params.iouType === TYPE.CREATE ||
        step.params.iouType === TYPE.REQUEST;
    // If the address says submit but the recipient is now the user's own chat, the expense is
    // tracked, and the other way round. Types outside the claims, such as invoice or pay, keep
    // what the address says.
    const claimType = isSelfDM(consult(() => getReport(participants[0]?.reportID))) ? TYPE.TRACK : TYPE.SUBMIT;
    const iouType = isClaim ? claimType : step.params.iouType;
    // The corrected type replaces the one in the address for the checks, the creation and the list
    // below alike.
    const params = {...step.params, iouType};
    const {action, transactionID, reportID, backToReport} = params;
    useEffect(() => {
        Performance.markEnd(CONST.TIMING.OPEN_CREATE_EXPENSE_APPROVE);
    }, []);

    // Whoever pressed the button puts this right next
    useEffect(() => {
        // Skips the first render. The position and the count change in one render, so by now the
        // draft at fault is on screen and its row can take the focus.
        if (tries > 0) {
            faultyRow.current?.focus();
        }
    }, [tries]);

    const findFault = (draft: Transaction) => consult(() => findConfirmFault(draft, iouType, policy, tags));
    const confirm = async (paymentMethod?: PaymentMethodType) => {
        // Checks all drafts and not just the visible one. If the second of three is the first at
        // fault, this gives 1 and the header reads "2 / 3".
        const faulty = drafts.findIndex(findFault);
        setTries(tries + 1);
        if (faulty >= 0) {
            setPosition(faulty);
            return;
        }
        // An invoice needs both the company's name and its website. The active route goes along so
        // that the user can come back here.
        if (iouType === TYPE.INVOICE && !(policy?.invoice?.companyName && policy.invoice.companyWebsite)) {
            Navigation.navigate(
                ROUTES.MONEY_REQUEST_STEP_COMPANY_INFO.getRoute(action, iouType, transactionID, reportID, Navigation.getActiveRoute()),
            );
            return;
        }
        // Stands after the checks, so a press without a payment method still brings faults to
        // light but pays nothing.
        if (hasConfirmed.current || (iouType === TYPE.PAY && !paymentMethod)) {
            return;
        }
        // Has to come before the first await. Finding the position can take a while, and a second
        // press in that time would create everything twice.
        hasConfirmed.current = true;
        setProgress('confirming');
        if (paymentMethod) {
            Log.info(`[IOU] Sending money via: ${paymentMethod}`);
        }
        const gpsPoint = isToBeLocated(params, expense) ? await findPosition() : undefined;
        // Only a falsy result unlocks the button and shows the failure. After success the lock
        // stays, as these drafts must not be created again.
        if (!(await createFromDrafts({action, iouType, drafts, participants, report, policy, backToReport, gpsPoint, paymentMethod}))) {
            hasConfirmed.current = false;
            setProgress('failed');
        }
    };
    const removeShown = async () => {
        if (
            !(await ask({
                title: translate('iou.removeExpense'),
                prompt: translate('iou.removeExpenseConfirmation'),
                confirmText: translate('common.remove'),
                danger: true,
            }))
        ) {
            return;
        }
        // The first draft is the default one that the flow stands on, so it is overwritten with
        // the second and not deleted. The others can simply go.
        if (index === 0) {
            replaceDefaultDraftTransaction(getTransactionDraft(drafts[1]?.transactionID));
        } else {
            removeDraftTransaction(shown.transactionID);
        }
    };
    // Ranks below a fault in the shown draft, which the user can mend. The list is keyed by
    // transaction, so paging mounts it anew and no input state carries over between drafts.
    const failure = progress === 'failed' ? 'iou.error.receiptFailureMessageShort' : undefined;
    return (
        <>
            {drafts.length > 1 && (
                <View style={[styles.flexRow, styles.alignItemsCenter, styles.justifyContentBetween, styles.ph5, styles.pb3]}>
                    <Text style={styles.textLabelSupporting}>{`${index + 1} / ${drafts.length}`}</Text>
                    <PrevNextButtons
                        isPrevButtonDisabled={index === 0}
                        isNextButtonDisabled={index === drafts.length - 1}
                        onPrevious={() => setPosition(index - 1)}
                        onNext={() => setPosition(index + 1)}
                    />
                </View>
            )}
            <MoneyRequestConfirmationList
                key={shown.transactionID}
                step={{...step, params, expense: shown}}
                expenseCount={drafts.length}
                fault={(tries > 0 ? findFault(shown) : undefined) ?? failure}
                faultyRow={faultyRow}
                tries={tries}
                isConfirming={progress === 'confirming'}
                onConfirm={(paymentMethod) => void confirm(paymentMethod)}
                onRemove={() => void removeShown()}
            />
        </>
    );
}

export default defineStep('iou.confirmDetails', Confirmation);
