/*
 * Lets the owner of a report pick from their unreported expenses and add the chosen ones to it.
 * The expenses come from useUnreportedExpenses, are narrowed to what the report can take, and are
 * then searched and turned into rows. Ticks are kept by ID apart from the rows, so searching
 * doesn't lose them. Confirming sends the chosen IDs to one of two actions, depending on whether
 * the report is an IOU report, and goes back.
 */
import {xor} from 'es-toolkit';
import {useState} from 'react';
import {Button} from '@src/components/controls/Button';
import {View} from '@src/components/controls/View';
import {ExpensePane} from '@src/components/expenses/ExpensePane';
import {EmptyStateComponent} from '@src/components/feedback/EmptyStateComponent';
import {FormHelpMessage} from '@src/components/forms/FormHelpMessage';
import {SelectionList} from '@src/components/lists/SelectionList';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useReportIsArchived} from '@src/hooks/reports/useReportIsArchived';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {startMoneyRequest} from '@src/libs/actions/expenses/draft';
import {moveExpensesToReport} from '@src/libs/actions/expenses/moveExpensesToReport';
import {convertBulkTrackedExpensesToIOU} from '@src/libs/actions/expenses/tracked';
import {fitsIOUReport} from '@src/libs/expenses/fitsIOUReport';
import {getAmount, getCurrency, getDescription, getMerchantToShow} from '@src/libs/expenses/TransactionUtils';
import {convertToDisplayString} from '@src/libs/formats/CurrencyUtils';
import Navigation from '@src/libs/Navigation/Navigation';
import {getHeaderMessageForNonUserList} from '@src/libs/reports/OptionListUtils';
import {canAddTransaction, isIOUReport, isReportOwner, readWithNames} from '@src/libs/reports/ReportUtils';
import {tokenizedSearch} from '@src/libs/text/tokenizedSearch';
import type {Transaction} from '@src/types/lodex/expenses/Transaction';
import {UnreportedExpensesSkeleton} from './UnreportedExpensesSkeleton';
import {useUnreportedExpenses} from './useUnreportedExpenses';
import {ExpenseListItem, toExpenseRow} from '../ExpenseListItem';

/**
 * Lists the texts a search is matched against. The plain number is there beside the formatted
 * amount so that it can be found without its currency: 1250 adds "12.5".
 */
function getSearchTexts(expense: Transaction): string[] {
    const amount = getAmount(expense, false, true);
    return [
        getMerchantToShow(expense),
        readWithNames(getDescription(expense)),
        convertToDisplayString(amount, getCurrency(expense)),
        String(amount / 100),
    ];
}

/** Puts expenses that were only tracked on a report. */
export default function AddUnreportedExpense({route}: {route: {params: {reportID: string; backTo?: string}}}) {
    const {reportID, backTo} = route.params;
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const [report, {status}] = useLodex(`${LODEXKEYS.DARUZUZION.REPORT}${reportID}`);
    // Looked up for the report's chat, not for the report itself.
    const isArchived = useReportIsArchived(report?.chatReportID);
    const {expenses, isLoading, fetchMore} = useUnreportedExpenses();
    const [searchText, setSearchText] = useState('');
    // Each press on a row toggles its ID through xor: ['5'] with '9' becomes ['5', '9'], and a
    // second press on '9' gives ['5'] again.
    const [selectedIDs, setSelectedIDs] = useState<readonly string[]>([]);
    // Counts confirmations in a row that had nothing chosen. It is also the key of the help
    // message, so each further try mounts the message anew.
    const [tries, setTries] = useState(0);

    const isIOU = isIOUReport(report);
    // An IOU report takes just the expenses that pass fitsIOUReport, so the others are not even
    // offered.
    const offered = isIOU ? expenses.filter(fitsIOUReport) : expenses;
    // Built from offered and not from rows: a ticked expense that the search hides is still added,
    // while one that has left the offer is dropped. With '5' and '9' ticked and '9' and '7'
    // offered, the result is ['9'].
    const chosenIDs = offered.map(({transactionID}) => transactionID).filter((transactionID) => selectedIDs.includes(transactionID));
    const rows = consult(() =>
        tokenizedSearch(offered, searchText, getSearchTexts).map((expense) =>
            toExpenseRow(expense, selectedIDs.includes(expense.transactionID)),
        ),
    );

    const goBack = () => Navigation.goBack(backTo);
    const add = () => {
        // Choosing an expense hides the message without resetting the count, so unticking the last
        // one brings it back. A confirmation with something chosen resets it to 0.
        setTries(chosenIDs.length > 0 ? 0 : tries + 1);
        if (chosenIDs.length === 0) {
            return;
        }
        // The two actions differ in what they need: the IOU one takes the report's ID, the other
        // the report object.
        if (isIOU) {
            convertBulkTrackedExpensesToIOU(chosenIDs, reportID);
        } else {
            moveExpensesToReport(chosenIDs, report);
        }
        goBack();
    };
    // Shown when there is nothing to offer, not when a search finds nothing; that case keeps the
    // list, with its search field and header message. Expenses already at hand are listed even
    // while more are loading.
    const nothing = isLoading ? (
        <UnreportedExpensesSkeleton fixedNumberOfItems={6} />
    ) : (
        <EmptyStateComponent
            headerMedia="FolderOpen"
            title={translate('iou.emptyStateUnreportedExpenseTitle')}
            subtitle={translate('iou.emptyStateUnreportedExpenseSubtitle')}
            buttons={[
                {text: translate('iou.createExpense'), success: true, onPress: () => startMoneyRequest(CONST.IOU.TYPE.SUBMIT, reportID)},
            ]}
        />
    );
    // The page counts as missing unless the report accepts expenses and belongs to the user. The
    // list's own confirmation and the footer button both run add, so the check for an empty choice
    // covers both.
    return (
        <ExpensePane
            testID="AddUnreportedExpense"
            title={translate('iou.addUnreportedExpense')}
            onBack={goBack}
            isLoading={status === 'loading'}
            isMissing={consult(() => !canAddTransaction(report, isArchived) || !isReportOwner(report))}
        >
            {offered.length === 0 ? (
                nothing
            ) : (
                <SelectionList
                    data={rows}
                    ListItem={ExpenseListItem}
                    canSelectMultiple
                    shouldShowTextInput
                    searchInputOptions={{
                        label: translate('common.search'),
                        value: searchText,
                        onChangeText: setSearchText,
                        headerMessage: consult(() => getHeaderMessageForNonUserList(rows.length > 0, searchText)),
                    }}
                    onSelectRow={({transaction}) => setSelectedIDs(xor(selectedIDs, [transaction.transactionID]))}
                    onEndReached={() => void fetchMore()}
                    confirmButtonConfig={{onConfirm: add}}
                    footerContent={
                        <View style={styles.gap3}>
                            {tries > 0 && chosenIDs.length === 0 && (
                                <FormHelpMessage key={tries} isAnswer message={translate('iou.selectUnreportedExpense')} />
                            )}
                            <Button large success text={translate('iou.addUnreportedExpenseConfirm')} onPress={add} />
                        </View>
                    }
                />
            )}
        </ExpensePane>
    );
}
