/*
 * Lays out one expense of the search results in one of two ways. In a narrow layout the cells have
 * fixed places, with the people above and the amount at the right. Otherwise a map from column
 * name to cell is built, and table.columns decides which of the cells appear and in what order.
 * Both layouts draw on the same cell components and take their data from transactionItem, so a
 * change to a cell shows in both.
 */
import type {ReactNode} from 'react';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {TransactionRow} from '@src/libs/search/SearchUIUtils';
import {getDescription} from '@src/libs/expenses/TransactionUtils';
import {getReport} from '@src/libs/reports/ReportUtils';
import type {SearchSortBy} from '@src/types/lodex/Search';
import {Button} from '@src/components/controls/Button';
import {View} from '@src/components/controls/View';
import {
    CategoryCell,
    ChatBubbleCell,
    DateCell,
    MerchantOrDescriptionCell,
    ReceiptCell,
    TagCell,
    TaxCell,
    TotalCell,
    TypeCell,
    UserInfoCell,
    UserInfoCellsWithArrow,
} from './cells';
import type {ResultTable} from './types';

const {TABLE_COLUMNS} = CONST.SEARCH;

interface TransactionItemRowProps {
    transactionItem: TransactionRow;
    /**
     * Gives the columns and their widths. The narrow layout does not read it.
     */
    table: ResultTable;
    isSelected?: boolean;
    shouldUseNarrowLayout?: boolean;
    /** Opens the expense, from the button at the end of the row. */
    onOpen?: () => void;
}

/**
 * The count comes from the report action in either case, but the thread differs: an expense from a
 * one-transaction report uses that report itself, any other looks up the action's child report.
 * Without a report action the count is undefined.
 */
function Comments({transactionItem: {reportAction, report, isFromOneTransactionReport}}: {transactionItem: TransactionRow}) {
    const thread = isFromOneTransactionReport ? report : getReport(reportAction?.childReportID);
    return <ChatBubbleCell count={reportAction?.childVisibleActionCount} thread={thread} />;
}

/** One expense: a row of cells in a table, or two lines where there is no room for one. */
export function TransactionItemRow({
    transactionItem,
    table,
    isSelected = false,
    shouldUseNarrowLayout = false,
    onOpen,
}: TransactionItemRowProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {date, formattedMerchant, from, to} = transactionItem;
    // Used by the narrow layout alone, which has one line for both texts: an empty merchant gives
    // way to the description, and isDescription is set to match. In the table each text has its
    // own column, so there an empty merchant stays empty.
    const title = formattedMerchant || getDescription(transactionItem);

    // The line of people is left out when the sender has no account ID, or when it is 0; the
    // recipient is not tested.
    if (shouldUseNarrowLayout) {
        return (
            <View style={[styles.flex1, styles.gap2, styles.pv2, {minWidth: 0}]}>
                {!!from.accountID && <UserInfoCellsWithArrow from={from} to={to} />}
                <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap3]}>
                    <ReceiptCell transactionItem={transactionItem} isSelected={isSelected} />
                    <View style={[styles.flex1, {minWidth: 0}]}>
                        <MerchantOrDescriptionCell text={title} isDescription={!formattedMerchant} />
                        <View style={[styles.flexRow, styles.gap2, styles.alignItemsCenter, {minWidth: 0}]}>
                            <DateCell created={date} isLargeScreenWidth={false} />
                            <CategoryCell transactionItem={transactionItem} shouldUseNarrowLayout />
                        </View>
                    </View>
                    <View style={[styles.alignItemsEnd, styles.flexShrink0]}>
                        <TotalCell transactionItem={transactionItem} />
                        <View style={[styles.flexRow, styles.gap2, styles.alignItemsCenter]}>
                            <Comments transactionItem={transactionItem} />
                            <TypeCell transactionItem={transactionItem} shouldUseNarrowLayout />
                        </View>
                    </View>
                </View>
            </View>
        );
    }

    // Maps each column to its cell. Creating an element does not render it, so the cells of
    // columns that the table leaves out are never mounted. A new column needs an entry here, or
    // its place in the row stays blank.
    const cells: Partial<Record<SearchSortBy, ReactNode>> = {
        [TABLE_COLUMNS.RECEIPT]: <ReceiptCell transactionItem={transactionItem} isSelected={isSelected} />,
        [TABLE_COLUMNS.TYPE]: <TypeCell transactionItem={transactionItem} />,
        [TABLE_COLUMNS.DATE]: <DateCell created={date} />,
        [TABLE_COLUMNS.MERCHANT]: <MerchantOrDescriptionCell text={formattedMerchant} />,
        [TABLE_COLUMNS.DESCRIPTION]: <MerchantOrDescriptionCell text={getDescription(transactionItem)} isDescription />,
        [TABLE_COLUMNS.FROM]: <UserInfoCell person={from} />,
        [TABLE_COLUMNS.TO]: <UserInfoCell person={to} />,
        [TABLE_COLUMNS.CATEGORY]: <CategoryCell transactionItem={transactionItem} />,
        [TABLE_COLUMNS.TAG]: <TagCell transactionItem={transactionItem} />,
        [TABLE_COLUMNS.TAX_AMOUNT]: <TaxCell transactionItem={transactionItem} />,
        [TABLE_COLUMNS.COMMENTS]: <Comments transactionItem={transactionItem} />,
        [TABLE_COLUMNS.TOTAL_AMOUNT]: <TotalCell transactionItem={transactionItem} />,
        [TABLE_COLUMNS.ACTION]: <Button isNested small text={translate('common.view')} onPress={onOpen} />,
    };
    // The grid places cells purely by order, so gridTemplateColumns must have one track for each
    // of table.columns, in the same order. A column without a cell still gets its wrapper, as
    // otherwise the cells after it would move one track to the left. The minWidth of 0 lets a cell
    // shrink below the width of its content, which a grid item does not do by default.
    return (
        <View style={[styles.flex1, styles.dGrid, styles.alignItemsCenter, styles.gap3, {gridTemplateColumns: table.gridTemplateColumns}]}>
            {table.columns.map(({name}) => (
                <View key={name} style={{minWidth: 0}}>
                    {cells[name]}
                </View>
            ))}
        </View>
    );
}
