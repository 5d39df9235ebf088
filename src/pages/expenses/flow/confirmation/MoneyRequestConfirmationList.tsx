/*
 * Shows an expense just before it is made and holds the button that confirms it. The step carries
 * the expense and the route's params; from them the list chooses between a receipt or a map,
 * between one recipient and split shares, and between the plain button and the payment button. The
 * fault comes in from the caller: its text stands above the button, while the rows below the
 * amount receive it together with the ref for the faulty one. Nothing is saved here, since
 * confirming and removing are handed back through callbacks.
 */
import {useRef} from 'react';
import type {Ref} from 'react';
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {PressableWithDimming} from '@src/components/controls/Pressable';
import {ScrollView} from '@src/components/controls/ScrollView';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {ConfirmedRoute} from '@src/components/expenses/map/ConfirmedRoute';
import {ReceiptImage} from '@src/components/expenses/ReceiptImage';
import {FormHelpMessage} from '@src/components/forms/FormHelpMessage';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useUnreadableReceiptRestart} from '@src/hooks/expenses/useUnreadableReceiptRestart';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {getUnsharedAmount} from '@src/libs/expenses/flow';
import type {ConfirmFault} from '@src/libs/expenses/flow';
import {hasReceiptSource, isDistanceRequest, isManualDistanceRequest, isPerDiemRequest} from '@src/libs/expenses/TransactionUtils';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {variables} from '@src/styles';
import type {PaymentMethodType} from '@src/types/lodex/reports/OriginalMessage';
import {TrainingTooltip} from '@src/components/onboarding/ProductTraining';
import {isSelectedManagerQuillby} from '@src/libs/reports/ReportUtils';
import {CurrencyButton} from '../CurrencyButton';
import {PayButton} from '../PayButton';
import type {Step} from '../useStep';
import {getStepOpener} from './getStepOpener';
import {MoneyRequestConfirmationListFooter} from './MoneyRequestConfirmationListFooter';
import {Recipient} from './Recipient';
import {SplitShares} from './SplitShares';

const {ACTION, TYPE} = CONST.IOU;

interface MoneyRequestConfirmationListProps {
    step: Step;
    /** How many expenses are confirmed together. */
    expenseCount: number;
    /**
     * While this is undefined, no message is drawn above the button.
     */
    fault: ConfirmFault | undefined;
    /** Gets the row that the fault is about, if there is one. */
    faultyRow: Ref<HTMLDivElement>;
    /** How often the button was pressed. */
    tries: number;
    /**
     * Puts either button into its loading state, and also tells the training tooltip that its hint
     * was followed.
     */
    isConfirming: boolean;
    /**
     * A payment method is passed only from the payment button; the plain button calls this without
     * one.
     */
    onConfirm: (paymentMethod?: PaymentMethodType) => void;
    onRemove: () => void;
}

/**
 * Shows the receipt's image with a button that opens it in full. Without a receipt, a distance
 * expense that was not entered by hand shows its route in the same box, and other expenses get
 * nothing.
 */
function Receipt({step: {expense, params}}: {step: Step}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const box = [
        styles.mh5,
        styles.mb3,
        styles.overflowHidden,
        {height: variables.receiptThumbnailHeight, borderRadius: variables.componentBorderRadiusLarge},
    ];
    // For an expense that fails either test this returns false, which React draws as nothing, so
    // no empty box is left behind.
    if (!hasReceiptSource(expense)) {
        return (
            isDistanceRequest(expense) &&
            !isManualDistanceRequest(expense) && (
                <View style={box}>
                    <ConfirmedRoute transaction={expense} />
                </View>
            )
        );
    }
    // The action and the type of the flow go along with the ids, so the preview's address tells
    // which flow it was opened from.
    const view = () =>
        Navigation.navigate(
            ROUTES.MONEY_REQUEST_RECEIPT_PREVIEW.getRoute(params.reportID, expense.transactionID, params.action, params.iouType),
        );
    return (
        <View style={box}>
            <ReceiptImage transaction={expense} />
            <View style={{position: 'absolute', right: 8, bottom: 8}}>
                <Button small icon={icons.expand} text={translate('common.view')} onPress={view} />
            </View>
        </View>
    );
}

/**
 * Shows the amount as a large figure. It can be pressed and has a currency button beside it only
 * where the user types the amount; for distance and per diem expenses it is plain text, because
 * their amount is changed through the measure rows instead.
 */
function Amount({step}: {step: Step}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const {expense} = step;
    const {open} = getStepOpener(step);
    const isTyped = !isDistanceRequest(expense) && !isPerDiemRequest(expense);
    // A typed amount of 0 is a real value and is shown as zero in its currency. A distance or per
    // diem expense with 0 has not been worked out yet, so it says that the amount is pending.
    const text =
        expense.amount || isTyped ? consult(() => convertToDisplayString(expense.amount, expense.currency)) : translate('iou.fieldPending');
    return (
        <View style={[styles.ph5, styles.pb2]}>
            <Text style={styles.textLabelSupporting}>{translate('iou.amount')}</Text>
            <View style={[styles.flexRow, styles.alignItemsCenter, styles.justifyContentBetween, styles.gap2]}>
                {isTyped ? (
                    <>
                        <PressableWithDimming
                            role={CONST.ROLE.BUTTON}
                            accessibilityLabel={`${translate('iou.amount')}, ${text}`}
                            onPress={open(ROUTES.MONEY_REQUEST_STEP_AMOUNT)}
                        >
                            <Text style={styles.amountHero}>{text}</Text>
                        </PressableWithDimming>
                        <CurrencyButton currency={expense.currency} onPress={open(ROUTES.MONEY_REQUEST_STEP_CURRENCY)} />
                    </>
                ) : (
                    <Text style={styles.amountHero}>{text}</Text>
                )}
            </View>
        </View>
    );
}

/** An expense that is only for practice is cheered on. */
function getHint({receipt, participants}: Step['expense']) {
    const {SCAN_TEST_CONFIRMATION, SCAN_TEST_DRIVE_CONFIRMATION} = CONST.PRODUCT_TRAINING_TOOLTIP_NAMES;
    // Tested first, so a test drive receipt decides the hint whoever the participant is.
    if (receipt?.isTestDriveReceipt) {
        return SCAN_TEST_DRIVE_CONFIRMATION;
    }
    // Undefined means no hint, and then the tooltip is not drawn at all.
    return isSelectedManagerQuillby(participants?.[0]?.login) ? SCAN_TEST_CONFIRMATION : undefined;
}

/** An expense as it is about to be made, each value leading to its step, and the button that makes it. */
export function MoneyRequestConfirmationList({
    step,
    expenseCount,
    fault,
    faultyRow,
    tries,
    isConfirming,
    onConfirm,
    onRemove,
}: MoneyRequestConfirmationListProps) {
    const {expense, params} = step;
    const {action, iouType, reportID} = params;
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    useUnreadableReceiptRestart(expense, reportID, iouType, action);
    const button = useRef<HTMLDivElement>(null);
    const hint = getHint(expense);
    // A receipt without an amount still has to be read. The amount is then left out here, and the
    // footer gets the same flag to leave out the merchant, date and tax amount, which are not
    // known yet either.
    const isToBeScanned = hasReceiptSource(expense) && !expense.amount;
    // Shares are drawn only for a split between people. A split whose first participant is a
    // workspace chat, or one without participants, falls back to the single recipient row.
    const isShared = iouType === TYPE.SPLIT && !!expense.participants?.length && !expense.participants[0]?.isPolicyExpenseChat;
    const amount = consult(() => convertToDisplayString(expense.amount, expense.currency));

    // The order of the tests decides the text where several hold. An invoice or a split keeps its
    // own wording even when several expenses are confirmed together, and the number of expenses
    // goes before the wording for sharing.
    const getButtonText = () => {
        if (iouType === TYPE.INVOICE) {
            return translate('iou.sendInvoice', {amount});
        }
        // With an amount of 0 there is no sum worth naming, so the text without one is used.
        if (iouType === TYPE.SPLIT) {
            return expense.amount ? `${translate('iou.split')} ${amount}` : translate('iou.splitExpense');
        }
        // Several expenses may have different amounts, so the button names how many there are and
        // not the amount of the one on screen.
        if (expenseCount > 1) {
            return translate('iou.createExpenses', {expensesNumber: expenseCount});
        }
        if (action === ACTION.SHARE) {
            return translate('iou.share');
        }
        return expense.amount ? translate('iou.createExpenseWithAmount', {amount}) : translate('iou.createExpense');
    };
    // Turns the fault into its message. Most faults are translation keys that need no values; the
    // ones tested first need an argument, and an uneven split is worded by the direction in which
    // it is off.
    const getFaultText = () => {
        if (fault === 'violations.tagOutOfPolicy') {
            return translate(fault, {});
        }
        if (fault === 'violations.taxOutOfPolicy') {
            return translate(fault, {taxName: step.policy?.taxRates?.name});
        }
        // The fault may still be undefined at this point, and then undefined is returned in place
        // of a translation.
        if (fault !== 'iou.error.invalidSplit') {
            return fault && translate(fault);
        }
        // The sign picks the message and is then dropped from the figure. With 500 left over the
        // shares add up to too little, and with -500 to too much; both messages name an amount of
        // 500.
        const rest = getUnsharedAmount(expense);
        return translate(rest > 0 ? 'iou.totalAmountLessThanOriginal' : 'iou.totalAmountGreaterThanOriginal', {
            amount: consult(() => convertToDisplayString(Math.abs(rest), expense.currency)),
        });
    };
    // The message is keyed by the number of tries, so pressing the button again with the same
    // fault mounts a new message instead of leaving the old one untouched. The plain button wraps
    // onConfirm in a function of its own, which keeps the press event from arriving as the payment
    // method.
    return (
        <>
            <ScrollView style={styles.flex1} contentContainerStyle={styles.pb3}>
                <Receipt step={step} />
                {!isToBeScanned && <Amount step={step} />}
                {isShared ? <SplitShares step={step} /> : <Recipient {...{step, fault, faultyRow}} />}
                <MoneyRequestConfirmationListFooter {...{step, fault, faultyRow}} isToBeScanned={isToBeScanned} />
            </ScrollView>
            <View style={[styles.ph5, styles.pb5, styles.pt2, styles.gap2]}>
                {!!fault && <FormHelpMessage key={tries} isAnswer message={getFaultText()} />}
                {expenseCount > 1 && <Button large text={translate('iou.removeThisExpense')} onPress={onRemove} />}
                {iouType === TYPE.PAY ? (
                    <PayButton
                        chatReportID={reportID}
                        currency={expense.currency}
                        amount={expense.amount}
                        isLoading={isConfirming}
                        onPay={onConfirm}
                    />
                ) : (
                    <Button
                        ref={button}
                        success
                        large
                        isDecisive
                        pressOnEnter
                        enterKeyEventListenerPriority={1}
                        isLoading={isConfirming}
                        text={getButtonText()}
                        onPress={() => onConfirm()}
                    />
                )}
                {!!hint && <TrainingTooltip name={hint} anchorRef={button} isFollowed={isConfirming} shiftVertical={-10} />}
            </View>
        </>
    );
}
