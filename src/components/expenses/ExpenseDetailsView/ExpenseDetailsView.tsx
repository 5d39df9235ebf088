/*
 * Draws an expense as rows of values, followed by its switches, from the thread that belongs to
 * it. `useThreadExpense` supplies the transaction, its report and the rights to edit; the
 * workspace found from these supplies categories, tags and rules. `getValueRows` turns all this
 * into rows, which `drawRow` joins with their violations and, where editing is allowed, with a way
 * to the editing step. Values are changed on other screens, while switches save at once.
 */
import {use, useId} from 'react';
import {View} from '@src/components/controls/View';
import {MoneyRequestReceiptView} from '@src/components/expenses/MoneyRequestReceiptView';
import {ViolationMessages} from '@src/components/expenses/violations/ViolationMessages';
import {SettingRow} from '@src/components/lists/SettingRow';
import {SwitchRow} from '@src/components/lists/SwitchRow';
import CONST from '@src/constants/CONST';
import {EXPENSE_FIELDS} from '@src/constants/EXPENSE_FIELDS';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {getUrlWithBackToParam} from '@src/constants/navigation/route';
import ROUTES from '@src/constants/ROUTES';
import {useEnvironment} from '@src/hooks/basics/useEnvironment';
import {useFieldViolations} from '@src/hooks/expenses/useFieldViolations';
import {useHasReportForExpenses} from '@src/hooks/expenses/useHasReportForExpenses';
import {useThreadExpense} from '@src/hooks/expenses/useThreadExpense';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {usePolicyForMovingExpenses} from '@src/hooks/workspaces/usePolicyForMovingExpenses';
import {updateMoneyRequestBillable, updateMoneyRequestReimbursable} from '@src/libs/actions/expenses/edit';
import {getTransactionDetails, isCardTransaction, isPerDiemRequest, SWITCH_FIELDS} from '@src/libs/expenses/TransactionUtils';
import type {SwitchField} from '@src/libs/expenses/TransactionUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {isExpenseReport, isSettled} from '@src/libs/reports/ReportUtils';
import {dismissError} from '@src/libs/server/API';
import {getFixedReimbursable, hasDependentTags, isPaidGroupPolicy} from '@src/libs/workspaces/PolicyUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {isEmptyObject} from '@src/types/utils/EmptyObject';
import {getValueRows} from './getValueRows';
import type {ValueRow} from './getValueRows';
import {IsReceiptBesideContext} from './IsReceiptBesideContext';

interface ExpenseDetailsViewProps {
    /** The expense's thread. */
    report: Report | undefined;
    /**
     * Withholds the right to edit as a merge does, and also takes away the way to the review of
     * duplicates.
     */
    isReadOnly?: boolean;
    /** The expense as it would be after a merge; nothing can be changed then. */
    updatedTransaction?: Transaction;
}

/**
 * Beginnings of store keys, completed by an ID: the transaction's key is `TRANSACTION` followed by
 * `transactionID`.
 */
const {POLICY, POLICY_CATEGORIES, POLICY_TAGS, TRANSACTION} = LODEXKEYS.DARUZUZION;
const {AMOUNT, CATEGORY, DESCRIPTION, REPORT} = CONST.EDIT_REQUEST_FIELD;

/** An expense value by value, each with what is wrong with it and the way to change it. */
export function ExpenseDetailsView({report, isReadOnly = false, updatedTransaction}: ExpenseDetailsViewProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const {environmentURL} = useEnvironment();
    const detailsID = useId();
    const isReceiptBeside = use(IsReceiptBesideContext);
    const expense = useThreadExpense(report, isReadOnly || !!updatedTransaction);
    const {moneyReport, iouType, canEditField} = expense;
    // In a merge the values come from the merged expense, while the report, the type and the
    // rights still come from the thread's own.
    const transaction = updatedTransaction ?? expense.transaction;
    const isTracked = iouType === CONST.IOU.TYPE.TRACK;
    const {policyForMovingExpensesID, shouldSelectPolicy} = usePolicyForMovingExpenses(isPerDiemRequest(transaction));
    // A tracked expense takes its categories, tags and rules from the workspace it could be moved
    // to, not from the report it stands on.
    const policyID = isTracked ? policyForMovingExpensesID : moneyReport?.policyID;
    const hasReport = useHasReportForExpenses();
    const [policy] = useLodex(`${POLICY}${policyID}`);
    const [categories] = useLodex(`${POLICY_CATEGORIES}${policyID}`);
    const [tags] = useLodex(`${POLICY_TAGS}${policyID}`);
    // The stored violations describe the expense before a merge, so they are left out of its
    // preview, as they are once the report is settled.
    const {getViolationsForField} = useFieldViolations(
        updatedTransaction || isSettled(moneyReport) ? [] : expense.violations,
        !isPaidGroupPolicy(policy),
    );
    // Whoever was called into the thread alone does not have the report, by whose kind the stored sign is read
    const details = consult(() => getTransactionDetails(transaction, CONST.DATE.MONTH_DAY_YEAR_ABBR_FORMAT, policy, !!moneyReport));
    // This return has to stay below all the hooks, which must run in the same order on every
    // render. Everything after it can rely on a transaction and its details.
    if (!transaction || !details) {
        return null;
    }
    const {transactionID, pendingAction, pendingFields, errorFields} = transaction;
    const threadID = report?.reportID ?? '';
    // Used twice: it lets the category row be offered before a workspace is known, and it sends a
    // press on that row to the choice of a workspace first.
    const mustChooseWorkspace = isTracked && shouldSelectPolicy;

    // One row can stand for several stored fields. A pending action on the whole expense goes
    // before those of single fields, and the first mark with errors supplies the message. With
    // marks "a" and "b" and an error under "b" alone, that error is shown, and closing it names
    // both marks.
    const getFeedback = (marks: string[]) => ({
        pendingAction: pendingAction ?? marks.map((mark) => pendingFields?.[mark]).find(Boolean),
        errors: marks.map((mark) => errorFields?.[mark]).find((errors) => !isEmptyObject(errors)),
        onClose: () => dismissError(`${TRANSACTION}${transactionID}`, {fields: marks}),
    });
    // The editing step carries the current route as its way back. For a category without a
    // workspace, that whole step is handed to the workspace page, so the choice comes first and
    // the edit after it.
    const open = ({field, getRoute}: ValueRow) => {
        const step = getUrlWithBackToParam(getRoute(CONST.IOU.ACTION.EDIT, iouType, transactionID, threadID), Navigation.getActiveRoute());
        Navigation.navigate(field === CATEGORY && mustChooseWorkspace ? ROUTES.SET_DEFAULT_WORKSPACE.getRoute(step) : step);
    };
    const drawRow = (row: ValueRow) => {
        const {field, label, value, violationField, tagLevel} = row;
        // A tracked expense can be put on a report only when there is one to choose, whatever the
        // field's own right says.
        const canEdit = canEditField(field) && (field !== REPORT || !isTracked || hasReport);
        // An empty description is left out for a reader who cannot fill it in, unless a missing
        // text or a violation about it has to be seen.
        if (!canEdit && !value && !row.missingText && field === DESCRIPTION && getViolationsForField('comment').length === 0) {
            return null;
        }
        // Rows for different levels of tags may share their marks, so the index of the level keeps
        // their keys apart.
        const key = `${row.marks.join()}${tagLevel?.tagListIndex}`;
        // `useId` keeps this ID apart from those of another such view on the page. The row names
        // it in `aria-describedby` and the messages carry it, so both must use the same value.
        const violationsID = `${detailsID}-${key}`;
        return (
            <View key={key}>
                <SettingRow
                    aria-describedby={violationsID}
                    {...getFeedback(row.marks)}
                    label={label}
                    value={value}
                    onPress={canEdit ? () => open(row) : undefined}
                    titleStyle={field === AMOUNT && styles.amountHero}
                    shouldRenderAsHTML={violationField === 'comment'}
                    numberOfLinesTitle={violationField === 'comment' ? 0 : 2}
                    errorText={row.missingText}
                />
                {violationField && !row.missingText && (
                    <ViolationMessages
                        nativeID={violationsID}
                        violations={getViolationsForField(violationField, tagLevel, hasDependentTags(policy, tags), value)}
                        canEdit={canEdit}
                        companyCardPageURL={policyID && `${environmentURL}/${ROUTES.WORKSPACE_COMPANY_CARDS.getRoute(policyID)}`}
                        reviewRoute={isReadOnly ? undefined : ROUTES.TRANSACTION_DUPLICATE_REVIEW_PAGE.getRoute(threadID)}
                    />
                )}
            </View>
        );
    };

    const isOnWorkspace = isExpenseReport(moneyReport);
    // How an invoice is filed is no matter of its customer
    const isSentInvoice = iouType === CONST.IOU.TYPE.INVOICE && canEditField(EXPENSE_FIELDS.billable.right);
    // If the workspace fixes this to true, an expense already true shows no switch, and one that
    // is false shows a switch that can still correct it. If it is fixed to false, a false value
    // shows a locked switch and a true one can be corrected. With nothing fixed, the switch is
    // shown and not locked by this rule.
    const fixedReimbursable = getFixedReimbursable(policy);
    // Being shown and being locked are separate: a switch that the reader may not change still
    // appears, disabled, as long as `isShown` holds. For `billable`, a value already set is enough
    // in the right place; otherwise the workspace must have `defaultBillable` explicitly false
    // among its disabled fields, and a missing setting hides the switch.
    const switches: Record<SwitchField, {isShown: boolean; isFixed?: boolean; save: typeof updateMoneyRequestBillable}> = {
        reimbursable: {
            isShown: isOnWorkspace && !isCardTransaction(transaction) && (!fixedReimbursable || !details.reimbursable),
            isFixed: details.reimbursable === fixedReimbursable,
            save: updateMoneyRequestReimbursable,
        },
        billable: {
            isShown:
                (isOnWorkspace || isTracked || isSentInvoice) && (details.billable || policy?.disabledFields?.defaultBillable === false),
            save: updateMoneyRequestBillable,
        },
    };
    // The receipt is drawn here only when it does not already stand beside the details. Violations
    // about `billable` come last, under the switches, since those rows do not draw violations
    // themselves.
    return (
        <View testID="ExpenseDetailsView" style={[styles.pb3, styles.mb2, styles.borderBottom, isReceiptBeside && styles.pt2]}>
            {!isReceiptBeside && <MoneyRequestReceiptView {...{report, isReadOnly, updatedTransaction}} />}
            {consult(() =>
                getValueRows({transaction, details, moneyReport, policy, categories, tags, canCategorize: mustChooseWorkspace, translate}),
            ).map(drawRow)}
            {!!details.cardName && <SettingRow label={translate('iou.card')} value={details.cardName} />}
            {SWITCH_FIELDS.map(
                (field) =>
                    switches[field].isShown && (
                        <SwitchRow
                            key={field}
                            {...getFeedback([field])}
                            label={translate(EXPENSE_FIELDS[field].label)}
                            isOn={details[field]}
                            disabled={switches[field].isFixed || !canEditField(EXPENSE_FIELDS[field].right)}
                            onToggle={(isOn) => switches[field].save(transactionID, threadID, isOn)}
                        />
                    ),
            )}
            <ViolationMessages violations={getViolationsForField('billable')} isLast />
        </View>
    );
}
