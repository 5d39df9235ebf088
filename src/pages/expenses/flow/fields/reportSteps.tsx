/*
 * Chooses the report that expenses belong to, for a single expense in the flow or for several
 * selected ones. Both share one chooser, which lists the reports that can take the expenses and
 * offers a new report or none at all. It changes no expense itself but passes a report, or
 * undefined for none, to its caller. The step then goes through save, while the page for several
 * expenses moves them directly, clears the selection and goes back.
 */
import {useState} from 'react';
import {icons} from '@src/assets/icons';
import {View} from '@src/components/controls/View';
import {StepScreenWrapper, withWritableReportOrNotFound} from '@src/components/expenses/steps';
import type {StepProps} from '@src/components/expenses/steps';
import {useConditionalCreateEmptyReportConfirmation} from '@src/components/expenses/useCreateEmptyReportConfirmation';
import {MenuItem} from '@src/components/lists/MenuItem';
import {SearchableChoices} from '@src/components/lists/SearchableChoices';
import {useSearchContext} from '@src/components/search/SearchContext';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useDraftReport} from '@src/hooks/expenses/useDraftReport';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {usePolicy} from '@src/hooks/workspaces/usePolicy';
import {usePolicyForMovingExpenses} from '@src/hooks/workspaces/usePolicyForMovingExpenses';
import {createNewReport} from '@src/libs/actions/expenses/create';
import {setReportOfFlow} from '@src/libs/actions/expenses/draft';
import {moveExpensesToReport} from '@src/libs/actions/expenses/moveExpensesToReport';
import {getTransaction, isPerDiemRequest, isUnreported} from '@src/libs/expenses/TransactionUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {
    canAddTransaction,
    getOutstandingReportsForUser,
    getPolicyName,
    getReport,
    getReportName,
    getWorkspaceIcon,
    isBoundToWorkspace,
    isExpenseReport,
} from '@src/libs/reports/ReportUtils';
import {tokenizedSearch} from '@src/libs/text/tokenizedSearch';
import type {Report} from '@src/types/lodex/reports/Report';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {defineStep} from '../defineStep';
import type {StepBodyProps} from '../useStep';

interface ReportChooserProps {
    expenses: readonly Transaction[];
    /** A draft stays in the workspace that it is coded for. */
    onlyPolicyID?: string;
    /** Without a report the expenses go to the user's own chat. */
    onSelect: (report: Report | undefined) => void;
}

/** The reports of the expenses' owner that still take expenses, a new one, or none. */
function IOURequestEditReportCommon({expenses, onlyPolicyID, onSelect}: ReportChooserProps) {
    const styles = useThemeStyles();
    const {translate, localeCompare} = useLocalize();
    const consult = useRule();
    const {accountID} = useCurrentUserPersonalDetails();
    const [outstanding] = useLodex(LODEXKEYS.DERIVED.OUTSTANDING_REPORTS_BY_POLICY_ID);
    const currentID = expenses[0]?.reportID;
    // Set only when all the expenses are on the same report: 7 and 7 give 7, while 7 and 9 give
    // undefined and no row is selected. The first expense's report still stands for the group when
    // owner and workspace are looked up.
    const sharedID = expenses.every(({reportID}) => reportID === currentID) ? currentID : undefined;
    const [holder] = useLodex(`${LODEXKEYS.DARUZUZION.REPORT}${currentID}`);
    // A report of another kind, such as a chat, counts as no report.
    const current = isExpenseReport(holder) ? holder : undefined;
    // Expenses without an expense report count as the user's own. On somebody else's report the
    // user can still choose among that owner's reports, but gets neither a new report nor the
    // removal.
    const isOwn = (current?.ownerAccountID ?? accountID) === accountID;
    const hasPerDiem = expenses.some(isPerDiemRequest);
    const {policyForMovingExpensesID} = usePolicyForMovingExpenses(hasPerDiem);
    // The workspace for a new report: the one a draft is coded for, else that of the current
    // report, else the one suggested for moving expenses.
    const policy = usePolicy(onlyPolicyID ?? current?.policyID ?? policyForMovingExpensesID);
    const {handleCreateReport, CreateReportConfirmationModal} = useConditionalCreateEmptyReportConfirmation({
        policyID: policy?.id,
        policyName: policy?.name,
        onCreateReport: () => {
            // Creating may give no report, and then nothing is selected and the chooser stays
            // open.
            const report = createNewReport(policy?.id);
            if (report) {
                onSelect(report);
            }
        },
    });

    // The current report stays listed even if it takes no more expenses, so that it can show as
    // selected. An expense that is bound to its workspace rules out reports of other workspaces.
    // With one bound to workspace A and another to B, no report fits both and the list is empty.
    const rows = consult(() =>
        getOutstandingReportsForUser(
            onlyPolicyID ?? (hasPerDiem ? current?.policyID : undefined),
            current?.ownerAccountID ?? accountID,
            outstanding,
        )
            .filter((report) => report.reportID === currentID || canAddTransaction(report))
            .filter(
                ({policyID}) =>
                    !expenses.some((expense) => isBoundToWorkspace(expense) && getReport(expense.reportID)?.policyID !== policyID),
            )
            .map((report) => ({
                report,
                keyForList: report.reportID,
                text: getReportName(report),
                alternateText: getPolicyName({report}),
                icons: [getWorkspaceIcon(report)],
                isSelected: report.reportID === sharedID,
            }))
            .toSorted((one, other) => localeCompare(one.text, other.text)),
    );
    // What the company is liable for, and what only a workspace's rates can price, stays on a report.
    const isBound = hasPerDiem || expenses.some(({comment}) => comment?.liabilityType === CONST.TRANSACTION.LIABILITY_TYPE.RESTRICT);
    // A new report needs a workspace as well as the user's own expenses. Removal is offered while
    // at least one expense is on a report, so a mix of reported and unreported ones still has it.
    return (
        <>
            <SearchableChoices
                getSections={(searchText) => [{data: tokenizedSearch(rows, searchText, ({text}) => [text])}]}
                count={rows.length}
                selectedKey={sharedID}
                onSelect={({report}) => onSelect(report)}
            />
            <View style={styles.pb3}>
                {isOwn && !!policy && (
                    <MenuItem
                        icon={icons.report}
                        title={translate('report.newReport.createReport')}
                        description={policy.name}
                        onPress={handleCreateReport}
                    />
                )}
                {isOwn && !isBound && !expenses.every(isUnreported) && !expenses[0]?.linkedTrackedExpenseReportID && (
                    <MenuItem
                        icon={icons.close}
                        title={translate('iou.removeFromReport')}
                        description={translate('iou.moveToPersonalSpace')}
                        onPress={() => onSelect(undefined)}
                    />
                )}
            </View>
            {CreateReportConfirmationModal}
        </>
    );
}

function ReportStep({step: {expense, policy, isEditing, save}}: StepBodyProps) {
    const draftReport = useDraftReport(expense);
    // A draft is shown on the report it is about to go to, so that this report appears as
    // selected. The copy is for display; the stored draft stays as it is.
    const shown = !isEditing && draftReport ? {...expense, reportID: draftReport.reportID} : expense;
    const choose = (report: Report | undefined) => {
        // A draft marks the lack of a report with a fixed ID, while moving an existing expense
        // takes the report itself, or undefined.
        const reportID = report?.reportID ?? CONST.REPORT.UNREPORTED_REPORT_ID;
        save({}, {toDraft: (id) => setReportOfFlow(id, reportID), toExpense: (id) => moveExpensesToReport([id], report)});
    };
    // An existing expense isn't held to the step's workspace here; the chooser's own checks decide
    // where it may go.
    return <IOURequestEditReportCommon expenses={[shown]} onlyPolicyID={isEditing ? undefined : policy?.id} onSelect={choose} />;
}

function MoveExpensesPage({transactionIDs, backTo}: {transactionIDs: readonly string[]; backTo?: string}) {
    const {translate} = useLocalize();
    const consult = useRule();
    const {clearSelectedTransactions, setSelectedTransactionIDs} = useSearchContext();
    // Read once and kept, because the move empties the selection that the IDs come from. Read
    // anew, the list would be empty and the page would turn to not found before it has gone back.
    // IDs without a transaction are dropped.
    const [expenses] = useState(() => consult(() => transactionIDs.flatMap((transactionID) => getTransaction(transactionID) ?? [])));
    const move = (report: Report | undefined) => {
        moveExpensesToReport(
            expenses.map(({transactionID}) => transactionID),
            report,
        );
        // The search results and a report's table keep their selections separately. Both are
        // emptied after the move, whichever page it started from, so that moved expenses don't
        // stay selected.
        clearSelectedTransactions();
        setSelectedTransactionIDs([]);
        Navigation.goBack(backTo);
    };
    return (
        <StepScreenWrapper
            testID="IOURequestEditReport"
            headerTitle={translate('iou.moveExpenses', {count: expenses.length})}
            onBackButtonPress={() => Navigation.goBack(backTo)}
            shouldShowWrapper
            shouldShowNotFoundPage={expenses.length === 0}
        >
            <IOURequestEditReportCommon expenses={expenses} onSelect={move} />
        </StepScreenWrapper>
    );
}

/** Moves the expenses that are selected in a report's table. */
function EditReportPage({route}: StepProps) {
    return <MoveExpensesPage transactionIDs={useSearchContext().selectedTransactionIDs} backTo={route.params.backTo} />;
}

/** Moves the expenses that are selected among the results of a search. */
export function SearchTransactionsChangeReport() {
    // This selection is an object with the transaction IDs as its keys, unlike the plain list that
    // the report's table uses.
    return <MoveExpensesPage transactionIDs={Object.keys(useSearchContext().selectedTransactions)} />;
}

export const IOURequestStepReport = defineStep('iou.report', ReportStep);
/**
 * Guarded by the report alone and not made with defineStep, since it works on a selection and not
 * on the one transaction of a step.
 */
export const IOURequestEditReport = withWritableReportOrNotFound(EditReportPage, true);
