/*
 * Takes the amount of an expense, either for a new one on its way through the flow or for a saved
 * one under edit. The amount field hands its number to one of two handlers: saveEdit for an edit,
 * goOn for everything else. Both measure it against the amount the step was opened with, so
 * untouched input leaves tax and split shares alone. The currency is not kept here; it is worked
 * out on each render from the address, the edit draft or the expense. Depending on the skip
 * setting, the button leads to the next step, creates the expense or pays.
 */
import {useEffect, useRef} from 'react';
import {Button} from '@src/components/controls/Button';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {withQuery} from '@src/constants/navigation/route';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {resetSplitShares, setMoneyRequestAmount, setMoneyRequestTaxAmount} from '@src/libs/actions/expenses/draft';
import {updateMoneyRequestAmountAndCurrency} from '@src/libs/actions/expenses/edit';
import {goToNextStep} from '@src/libs/actions/expenses/flow';
import {removeDraftTransaction} from '@src/libs/actions/expenses/TransactionDraftActions';
import {getTaxOf} from '@src/libs/expenses/flow';
import {getAmount, getCurrency, getDefaultTaxCode, isTaxTracked} from '@src/libs/expenses/TransactionUtils';
import {isValidCurrencyCode} from '@src/libs/formats/CurrencyUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {getReport, isDM, isIOUReport} from '@src/libs/reports/ReportUtils';
import {NEW_AMOUNT} from '@src/libs/store/unstoredDrafts';
import type {PaymentMethodType} from '@src/types/lodex/reports/OriginalMessage';
import {AmountEntry} from './AmountEntry';
import {defineStep} from './defineStep';
import {PayButton} from './PayButton';
import type {StepBodyProps} from './useStep';

const {CREATE, SPLIT, SPLIT_EXPENSE, INVOICE, PAY, SEND} = CONST.IOU.TYPE;
const {SKIP_CONFIRMATION, TRANSACTION_DRAFT} = LODEXKEYS.DARUZUZION;

function AmountStep({step, report}: StepBodyProps) {
    const {expense, params, policy, isEditing, isOnExpenseReport, goBack, save} = step;
    const {action, iouType, transactionID, reportID, reportActionID, backTo} = params;
    const {translate} = useLocalize();
    const consult = useRule();
    const [isSkipping = false] = useLodex(`${SKIP_CONFIRMATION}${transactionID}`);
    const [editDraft] = useLodex(isEditing ? `${TRANSACTION_DRAFT}${transactionID}` : undefined);
    // A ref and not state, because a second press can arrive before the next render and must
    // already see the change.
    const isCreating = useRef(false);
    // During an edit a draft holds nothing but the currency that was chosen for it.
    useEffect(() => (isEditing ? () => removeDraftTransaction(transactionID) : undefined), [isEditing, transactionID]);

    // The yardstick for the whole step: both handlers compare with it, and its sign decides
    // whether a minus stays allowed.
    const oldAmount = getAmount(expense, isOnExpenseReport, false, true);
    // The first valid code wins, the address before the edit draft. With an unknown code in the
    // address and EUR in the draft, find passes over the first and returns EUR; with neither, the
    // expense's own currency holds.
    const currency =
        consult(() => [params.currency, editDraft?.modifiedCurrency].find((code) => code && isValidCurrencyCode(code))) ??
        getCurrency(expense);
    // The last step of the flow only if confirmation is skipped, there is a report to create in,
    // and no backTo waits for the user. An edit is excluded too, since it saves and does not
    // create.
    const createsAtOnce = isSkipping && !isEditing && !backTo && !!report && iouType !== CREATE;
    const isPayment = iouType === PAY || iouType === SEND;
    // Only a workspace, or the user's own books, can take money back.
    const isAmongPeople = !!expense.participants?.[0]?.accountID || isDM(report) || isIOUReport(consult(() => getReport(expense.reportID)));
    // A first participant with accountID 7 counts as a person and rules out a minus, while a
    // workspace participant, stored with accountID 0, does not. An expense that is already
    // negative may stay so whatever this says, because the field also accepts a negative
    // oldAmount.
    const canBeNegative = !isPayment && !isAmongPeople && iouType !== SPLIT && iouType !== SPLIT_EXPENSE && iouType !== INVOICE;

    const saveEdit = (amount: number) => {
        const isSameCurrency = currency === getCurrency(expense);
        if (amount === oldAmount && isSameCurrency) {
            goBack();
            return;
        }
        // The default code depends on the currency. The expense's own code is therefore kept only
        // while the currency is unchanged; otherwise the default for the new one applies. Without
        // any code the tax amount is 0.
        const usualCode = isTaxTracked(policy, expense) ? getDefaultTaxCode(policy, expense, currency) : undefined;
        const taxCode = (isSameCurrency && expense.taxCode) || (usualCode ?? '');
        const changes = {amount, currency, taxCode, taxAmount: taxCode ? getTaxOf(policy, expense, taxCode, amount, currency) : 0};
        save(changes, {
            toDraft: () => {},
            toExpense: () =>
                updateMoneyRequestAmountAndCurrency({
                    ...changes,
                    transactionID,
                    transactionThreadReportID: reportID,
                    policy,
                    allowNegative: oldAmount < 0,
                }),
        });
    };
    const goOn = (amount: number, paymentMethod?: PaymentMethodType) => {
        if (isCreating.current) {
            return;
        }
        // Locked only when this press creates the expense. On the way to another step a repeated
        // press is not held back here, and finally unlocks after failure as well as success.
        isCreating.current = createsAtOnce;
        // Split shares and tax were worked out from the old amount, so they are reset before the
        // new one is written.
        if (amount !== oldAmount) {
            resetSplitShares(expense, amount, currency);
            setMoneyRequestTaxAmount(transactionID, null);
        }
        setMoneyRequestAmount(transactionID, amount, currency);
        // The expense in hand still has the values of this render, so the new amount and currency
        // are laid over it for the next step.
        void goToNextStep({params, report, transaction: {...expense, amount, currency}, paymentMethod}).finally(() => {
            isCreating.current = false;
        });
    };
    const onwardText = createsAtOnce ? 'iou.createExpense' : 'common.next';
    return (
        <AmountEntry
            // A later step may change the amount while this one waits under it.
            key={isEditing ? undefined : oldAmount}
            amount={oldAmount || undefined}
            draftID={isEditing || backTo ? undefined : NEW_AMOUNT}
            currency={currency}
            label={translate('iou.amount')}
            canBeNegative={canBeNegative || oldAmount < 0}
            onCurrencyPress={() => {
                const address = ROUTES.MONEY_REQUEST_STEP_CURRENCY.getRoute(action, iouType, transactionID, reportID);
                // By its entry the next step knows that a split bill is the user's to complete.
                Navigation.navigate(withQuery(address, {reportActionID}));
            }}
            getError={(amount) => (amount === 0 ? translate('iou.error.invalidAmount') : undefined)}
            onSubmit={isEditing ? saveEdit : goOn}
        >
            {(submit) =>
                createsAtOnce && isPayment ? (
                    <PayButton chatReportID={reportID} currency={currency} onPay={submit} />
                ) : (
                    <Button
                        success
                        large
                        pressOnEnter
                        text={translate(isEditing || backTo ? 'common.save' : onwardText)}
                        onPress={() => submit()}
                    />
                )
            }
        </AmountEntry>
    );
}

export default defineStep('iou.amount', AmountStep);
