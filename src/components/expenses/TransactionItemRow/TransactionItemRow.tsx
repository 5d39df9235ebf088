/*
 * Draws one expense either as a grid of cells that follows a table's columns or as a stacked
 * block. useExpenseItem first completes the expense with its report and report action from the
 * store, and both layouts draw their cells from that item. The merchant's text is settled before
 * the layouts part, with a scanning notice or the description standing in for a missing name.
 * Errors come below the cells in either layout.
 */
import type {ReactNode} from 'react';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {getMoneyRequestActionsReportID} from '@src/libs/expenses/findExpenseEntry';
import {getCreated, getDescription, getMerchantToShow, isScanning} from '@src/libs/expenses/TransactionUtils';
import {DateUtils} from '@src/libs/formats/DateUtils';
import {findTransactionMoneyRequestAction} from '@src/libs/reports/ReportActionsUtils';
import type {StyleProp} from '@src/styles';
import type {SearchSortBy} from '@src/types/lodex/Search';
import {
    CategoryCell,
    ChatBubbleCell,
    DateCell,
    MerchantOrDescriptionCell,
    TagCell,
    TaxCell,
    TotalCell,
    TypeCell,
    UserInfoCell,
    UserInfoCellsWithArrow,
} from './cells';
import type {ResultTable} from './columns';
import {ReceiptCell} from './ReceiptCell';
import {TransactionItemRowRBR} from './TransactionItemRowRBR';
import type {ExpenseItem} from './types';
import {getFixedWidths} from './columns';

const {TABLE_COLUMNS} = CONST.SEARCH;
const {REPORT, REPORT_ACTIONS} = LODEXKEYS.DARUZUZION;
const NARROW_TILE = {width: 40, height: 40};

interface TransactionItemRowProps {
    transactionItem: ExpenseItem;
    /** The columns; without them the row is stacked. */
    table?: ResultTable;
    /**
     * Forces the stacked form even when a table is given.
     */
    shouldUseNarrowLayout?: boolean;
    isSelected?: boolean;
    /**
     * On unless the caller turns it off.
     */
    shouldShowErrors?: boolean;
    /** Stands at the end of a stacked row. */
    mark?: ReactNode;
    /** Stands in the table's last column, or beside the people of a stacked row. */
    action?: ReactNode;
    style?: StyleProp;
}

/** Adds the expense's report and entry where the row has not brought them along. */
export function useExpenseItem(item: ExpenseItem): ExpenseItem {
    const {transactionID, reportID} = item;
    // An item that brings its report causes no subscription. The default then puts that report
    // back, as the hook has nothing to return.
    const [report = item.report] = useLodex(item.report ? undefined : `${REPORT}${reportID}`);
    const consult = useRule();
    // Report actions are stored by report, so the right report has to be found first. The selector
    // narrows them to the one action of this expense, and the transaction ID is listed because the
    // selector depends on it.
    const [reportAction] = useLodex(
        item.reportAction ? undefined : `${REPORT_ACTIONS}${consult(() => getMoneyRequestActionsReportID(item))}`,
        {selector: (actions) => findTransactionMoneyRequestAction(actions, transactionID)},
        [transactionID],
    );
    // What the item brought along takes precedence over the store, and all its other values pass
    // through unchanged.
    return {...item, report, reportAction: item.reportAction ?? reportAction};
}

/**
 * Shows the number of comments and hands over the reports by which the bubble can tell whether
 * they have been read.
 */
function Comments({item: {reportAction, reportID, isFromOneTransactionReport}}: {item: ExpenseItem}) {
    // With no comments, or no entry yet, neither report is subscribed to, which spares a long
    // table many idle subscriptions.
    const count = reportAction?.childVisibleActionCount;
    // Comments on an expense are kept in a report of their own, which its report action names as
    // its child.
    const [thread] = useLodex(count ? `${REPORT}${reportAction.childReportID}` : undefined);
    // The thread of an only expense is read as part of its report
    const [report] = useLodex(count && isFromOneTransactionReport ? `${REPORT}${reportID}` : undefined);
    return <ChatBubbleCell count={count} places={[report, thread]} />;
}

/** One expense: a row of cells in a table, or two lines where there is no room for one. */
export function TransactionItemRow({
    transactionItem,
    table,
    shouldUseNarrowLayout = false,
    isSelected = false,
    shouldShowErrors = true,
    mark,
    action,
    style,
}: TransactionItemRowProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const item = useExpenseItem(transactionItem);
    const {from, to} = item;
    // The merchant's name comes first, then the notice that the receipt is being scanned. The
    // empty string that is left otherwise lets the description step in below.
    const merchant = consult(() => getMerchantToShow(item)) || (isScanning(item) ? translate('iou.receiptStatusTitle') : '');
    const description = getDescription(item);
    // The caller's style comes last so that it wins over the padding here; ReportExpenseRow makes
    // room for its checkbox that way.
    const frame = [styles.flex1, styles.gap1, styles.pv2, {minWidth: 0}, style];
    const line = [styles.flexRow, styles.alignItemsCenter, {minWidth: 0}];
    // With no merchant and the note Rent, this shows Rent and marks it as a description. With
    // both, it shows the merchant alone.
    const merchantOrDescription = <MerchantOrDescriptionCell text={merchant || description} isDescription={!merchant} />;

    // The hooks all stand above this branch, so a row can change from one layout to the other
    // without changing their order.
    if (shouldUseNarrowLayout || !table) {
        // The line of people appears only if the sender has an account ID, and the action is part
        // of that line, so it is not drawn without it. The action's width is the one of its table
        // column. The middle block may shrink and cut its text, while the amount at the end keeps
        // its full width.
        return (
            <View style={frame}>
                {!!from?.accountID && (
                    <View style={[line, styles.gap3]}>
                        <UserInfoCellsWithArrow from={from} to={to} />
                        {!!action && <View style={{width: consult(getFixedWidths).action}}>{action}</View>}
                    </View>
                )}
                <View style={[line, styles.gap3]}>
                    <ReceiptCell transactionItem={item} isSelected={isSelected} style={NARROW_TILE} />
                    <View style={[styles.flex1, {minWidth: 0}]}>
                        {merchantOrDescription}
                        <View style={[line, styles.gap2, styles.overflowHidden]}>
                            <DateCell created={DateUtils.extractDate(getCreated(item))} isLargeScreenWidth={false} />
                            <CategoryCell transactionItem={item} shouldUseNarrowLayout />
                            {!!item.tag && <TagCell transactionItem={item} shouldUseNarrowLayout />}
                        </View>
                    </View>
                    <View style={[styles.alignItemsEnd, styles.flexShrink0]}>
                        <TotalCell transactionItem={item} />
                        <View style={[line, styles.gap2]}>
                            <Comments item={item} />
                            <TypeCell transactionItem={item} shouldUseNarrowLayout />
                        </View>
                    </View>
                    {mark}
                </View>
                {shouldShowErrors && <TransactionItemRowRBR item={item} />}
            </View>
        );
    }

    // Decides where a note goes: into its own column if there is one, else into the merchant's
    // cell when that has no name.
    const hasDescriptions = table.columns.some(({name}) => name === TABLE_COLUMNS.DESCRIPTION);
    // Keyed by column name, so the table's columns alone decide what is drawn and in which order.
    // Cells for columns that the table lacks are never mounted, and their hooks do not run.
    const cells: Partial<Record<SearchSortBy, ReactNode>> = {
        receipt: <ReceiptCell transactionItem={item} isSelected={isSelected} />,
        type: <TypeCell transactionItem={item} />,
        date: <DateCell created={DateUtils.extractDate(getCreated(item))} />,
        // Friends often note only what an expense was for, which must show where there is no room for a column of notes
        merchant: hasDescriptions ? <MerchantOrDescriptionCell text={merchant} /> : merchantOrDescription,
        description: <MerchantOrDescriptionCell text={description} isDescription />,
        from: !!from && <UserInfoCell person={from} />,
        to: !!to && <UserInfoCell person={to} />,
        category: <CategoryCell transactionItem={item} />,
        tag: <TagCell transactionItem={item} />,
        taxAmount: <TaxCell transactionItem={item} />,
        comments: <Comments item={item} />,
        amount: <TotalCell transactionItem={item} />,
        action,
    };
    // Each column gets its wrapper even if its cell is empty, such as a missing recipient, as the
    // grid would otherwise move the later cells to the left. The minimum width of 0 lets long text
    // be cut instead of widening its column. Errors stand outside the grid and so have the whole
    // width of the row.
    return (
        <View style={frame}>
            <View style={[styles.dGrid, styles.alignItemsCenter, styles.gap3, {gridTemplateColumns: table.gridTemplateColumns}]}>
                {table.columns.map(({name}) => (
                    <View key={name} style={{minWidth: 0}}>
                        {cells[name]}
                    </View>
                ))}
            </View>
            {shouldShowErrors && <TransactionItemRowRBR item={item} />}
        </View>
    );
}
