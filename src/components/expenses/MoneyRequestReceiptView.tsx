/*
 * Shows the receipt part of an expense: a picture or route that opens the full receipt, or an
 * empty state that leads to adding one, with the findings of its check and any errors around it.
 * The transaction comes from the thread, unless the caller passes another in its place, and then
 * stored violations and errors are left out. From it the component derives what to draw, what to
 * report and whether anything is worth showing at all. The violations are split in two: a wide
 * list feeds the audit above the picture, a narrower one the messages below it.
 */
import {NavigationRouteContext} from '@react-navigation/core';
import {use, useId} from 'react';
import {uniq} from 'es-toolkit';
import {icons} from '@src/assets/icons';
import {Icon} from '@src/components/controls/Icon';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import {useThreadExpense} from '@src/hooks/expenses/useThreadExpense';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {getViolationsOfField} from '@src/libs/expenses/getViolationsOfField';
import {getThumbnailAndImageURIs} from '@src/libs/expenses/receipts/ReceiptImageUtils';
import {
    didReceiptScanSucceed,
    hasReceipt,
    hasReceiptSource,
    isDistanceRequest,
    isManualDistanceRequest,
    isPerDiemRequest,
    isReceiptBeingScanned,
} from '@src/libs/expenses/TransactionUtils';
import {getExpenseErrors, getViolationTranslation} from '@src/libs/expenses/TransactionViolationUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {isSettled} from '@src/libs/reports/ReportUtils';
import {isPaidGroupPolicy} from '@src/libs/workspaces/PolicyUtils';
import {colors, variables} from '@src/styles';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import type {TransactionViolation} from '@src/types/lodex/expenses/TransactionViolation';
import {isEmptyObject} from '@src/types/utils/EmptyObject';
import {ConfirmedRoute} from './map/ConfirmedRoute';
import {ExpenseErrors} from './receipt/ExpenseErrors';
import {ReceiptAudit, ReceiptAuditMessages} from './receipt/ReceiptAudit';
import {ReceiptEmptyState} from './receipt/ReceiptEmptyState';
import {ReceiptImage} from './ReceiptImage';

interface MoneyRequestReceiptViewProps {
    /** The expense's thread. */
    report: Report | undefined;
    /** Shows the whole receipt in all the room there is, in place of its head. */
    fillSpace?: boolean;
    /**
     * Goes to the hook that loads the expense and on to the receipt's own page. A transaction
     * shown in place of the stored one has the same effect in both.
     */
    isReadOnly?: boolean;
    /** Shown in place of the stored expense. */
    updatedTransaction?: Transaction;
}

/** Receipts are pale in both themes. */
const BUTTON_BG = `color-mix(in srgb, ${colors.productDark100} 72%, transparent)`;

/**
 * These violations belong to other fields, the amount and the date, but come from comparing those
 * with the receipt, so they count in its verdict.
 */
const COMPARISONS: ReadonlySet<string> = new Set([CONST.VIOLATIONS.MODIFIED_AMOUNT, CONST.VIOLATIONS.MODIFIED_DATE]);

/** All that counts against a receipt. What differs from it is said under the value that differs. */
const getFindings = (violations: readonly TransactionViolation[]) => [
    ...getViolationsOfField(violations, 'receipt'),
    ...violations.filter(({name}) => COMPARISONS.has(name)),
];

/** The receipt of an expense, what its check has found, and the way to add one. */
export function MoneyRequestReceiptView({report, fillSpace = false, isReadOnly = false, updatedTransaction}: MoneyRequestReceiptViewProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const notesID = useId();
    // The context is read directly and may be empty, in which case there is no `backTo` and
    // leaving falls back to the chat.
    const {backTo} = (use(NavigationRouteContext)?.params ?? {}) as {backTo?: string};
    const expense = useThreadExpense(report, isReadOnly || !!updatedTransaction);
    const transaction = updatedTransaction ?? expense.transaction;
    // All hooks stand above this return, and new ones must too, as the transaction can be absent
    // in one render and present in the next.
    if (!transaction) {
        return null;
    }
    const {transactionID} = transaction;
    const {policy, iouType, moneyReport} = expense;
    // The emptied list is what the user gets to read. `expense.violations` stays in use below for
    // judging whether the receipt was verified.
    const violations = updatedTransaction || isSettled(moneyReport) ? [] : expense.violations;
    const canAdd = expense.canEditField(CONST.EDIT_REQUEST_FIELD.RECEIPT);
    // A distance entered by hand doesn't count as a drive, so it is treated like an ordinary
    // expense and needs a receipt image to have a picture.
    const isDrive = isDistanceRequest(transaction) && !isManualDistanceRequest(transaction);
    // Drives and per diem expenses count as having a picture even without an uploaded receipt, so
    // they don't get the empty state. For others the thumbnail lookup decides.
    const hasPicture = isDrive || isPerDiemRequest(transaction) || !getThumbnailAndImageURIs(transaction).isEmptyReceipt;
    // Duplicates are removed after translation, so two violations with the same wording show once.
    // Empty translations are dropped.
    const describe = (list: readonly TransactionViolation[]) =>
        uniq(consult(() => list.map((violation) => getViolationTranslation(violation, translate, canAdd))).filter(Boolean));
    const notes = describe(getViolationsOfField(violations, 'receipt'));
    // Includes what `notes` holds and adds the comparisons. An amount that differs from the
    // receipt thus counts in the audit, but isn't explained below the picture.
    const findings = describe(getFindings(violations));
    // What is paid tells of them no more, but that has not verified it
    const isVerified = didReceiptScanSucceed(transaction) && getFindings(expense.violations).length === 0;
    // The audit needs an actual receipt, on a paid group workspace, with its scan finished. Its
    // result then shows if there are findings or the receipt is verified. Take a settled expense
    // whose amount was modified: `findings` is empty, yet the original list still holds one entry,
    // so `isVerified` is false and no result is shown. Without that second look, paying would turn
    // a mismatch into a verified receipt.
    const isChecked = hasReceipt(transaction) && !isDrive && isPaidGroupPolicy(policy) && !isReceiptBeingScanned(transaction);
    // Those of its fields stand at the fields
    const errors = updatedTransaction ? {} : getExpenseErrors({errors: transaction.errors}, expense.entry);
    // Renders nothing when there is no picture, no right to add one and nothing to report. With
    // `fillSpace` it stays even so, and shows the disabled empty state in the room it was given.
    if (!hasPicture && !canAdd && !fillSpace && notes.length === 0 && isEmptyObject(errors)) {
        return null;
    }

    // The chat that holds the report is preferred, and the report itself is the fallback when no
    // chat ID is known.
    const chatRoute = ROUTES.REPORT_WITH_ID.getRoute(moneyReport?.chatReportID ?? moneyReport?.reportID ?? '');
    // Used when the errors' component calls `onRemove`. An explicit `backTo` from the route wins
    // over the chat.
    const leave = () => Navigation.goBack(backTo ?? chatRoute);
    // Opens the scan step in edit mode, so the new receipt goes to this transaction, with the
    // current route as the way back.
    const add = () =>
        Navigation.navigate(
            ROUTES.MONEY_REQUEST_STEP_SCAN.getRoute(
                CONST.IOU.ACTION.EDIT,
                iouType,
                transactionID,
                report?.reportID ?? '',
                Navigation.getActiveRoute(),
            ),
        );
    // The last argument carries the same condition that was given to `useThreadExpense`, so the
    // receipt's page treats the expense the same way as this view. Keep the two in step.
    const view = () =>
        Navigation.navigate(ROUTES.TRANSACTION_RECEIPT.getRoute(report?.reportID ?? '', transactionID, isReadOnly || !!updatedTransaction));
    // With `fillSpace` the box grows with its parent, and `minHeight: 0` lets it shrink below the
    // height of its content, which a flex item otherwise refuses. Without it the box has a fixed
    // height and is no wider than the side bar.
    const size = fillSpace ? [styles.flex1, {minHeight: 0}] : {height: variables.receiptThumbnailHeight, maxWidth: variables.sideBarWidth};

    // A pending change of the whole transaction takes precedence over one of its receipt alone.
    // The picture's layer is `inert`, so a map or image inside takes neither focus nor clicks, and
    // the press reaches the surrounding button. A whole receipt is inset by 20 on all sides, while
    // a drive reaches the edges. A drive with no receipt source gets its route drawn; one that has
    // a source shows that image. The notes carry `notesID`, by which the button or the empty state
    // is described to screen readers.
    return (
        <View style={[styles.ph5, styles.pt4, styles.gap2, fillSpace ? [styles.flex1, styles.pb5] : styles.pb2]}>
            {hasPicture && <ReceiptAudit notes={findings} shouldShowAuditResult={isChecked && (findings.length > 0 || isVerified)} />}
            <OfflineWithFeedback
                pendingAction={transaction.pendingAction ?? transaction.pendingFields?.receipt}
                style={size}
                contentContainerStyle={[styles.flex1, {minHeight: 0}]}
            >
                {hasPicture ? (
                    <PressableWithoutFeedback
                        role={CONST.ROLE.BUTTON}
                        aria-describedby={notesID}
                        accessibilityLabel={translate('accessibilityHints.viewAttachment')}
                        onPress={view}
                        style={[
                            styles.flex1,
                            styles.pRelative,
                            styles.overflowHidden,
                            styles.activeComponentBG,
                            styles.borderRadiusComponentLarge,
                        ]}
                    >
                        <View inert style={[styles.pAbsolute, {inset: fillSpace && !isDrive ? 20 : 0}]}>
                            {isDrive && !hasReceiptSource(transaction) ? (
                                <ConfirmedRoute transaction={transaction} />
                            ) : (
                                <ReceiptImage transaction={transaction} size={fillSpace ? 'whole' : 'preview'} />
                            )}
                        </View>
                        <View
                            style={[
                                styles.pAbsolute,
                                styles.flexRow,
                                styles.alignItemsCenter,
                                styles.gap1,
                                styles.ph2,
                                styles.pv1,
                                styles.borderRadiusComponentNormal,
                                {right: 8, bottom: 8, backgroundColor: BUTTON_BG},
                            ]}
                        >
                            <Icon src={icons.expand} extraSmall fill={colors.productLight100} />
                            <Text style={[styles.textLabel, styles.textStrong, {color: colors.productLight100}]}>
                                {translate('common.view')}
                            </Text>
                        </View>
                    </PressableWithoutFeedback>
                ) : (
                    <ReceiptEmptyState
                        onPress={add}
                        disabled={!canAdd}
                        isInMoneyRequestView
                        shouldUseFullHeight
                        aria-describedby={notesID}
                    />
                )}
            </OfflineWithFeedback>
            {notes.length > 0 && (
                <View nativeID={notesID} style={styles.gap2}>
                    <ReceiptAuditMessages notes={notes} />
                </View>
            )}
            <ExpenseErrors transaction={transaction} errors={errors} onRemove={leave} />
        </View>
    );
}
