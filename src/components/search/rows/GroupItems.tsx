/*
 * Draws the header lines of search rows that hold expenses: reports, and groups by person, card or
 * withdrawal. Both kinds build on Heading, a picture beside a title with a smaller line below, in
 * which Details joins the facts. A report has two layouts, table cells on a large screen and two
 * stacked lines elsewhere, made from the same title, amount and action. A group has one layout for
 * all widths. ExpandArrow stands apart from them and leaves the open state to the item.
 */
import type {ReactNode} from 'react';
import {icons} from '@src/assets/icons';
import {Icon} from '@src/components/controls/Icon';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {AmountCell, DateCell, getFixedWidths, UserInfoCell, UserInfoCellsWithArrow} from '@src/components/expenses/TransactionItemRow';
import {TextWithTooltip} from '@src/components/layers/Tooltip';
import {Avatar} from '@src/components/media/Avatar';
import {StatusBadge} from '@src/components/reports/AvatarWithDisplayName';
import {ReportActionAvatars} from '@src/components/reports/ReportActionAvatars';
import {HeaderButton} from '@src/components/screen/HeaderWithBackButton/HeaderButton';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {combineCardLists, getCardDescription} from '@src/libs/cards/CardUtils';
import {getIcons, getMoneyRequestSpendBreakdown, isIOUReport} from '@src/libs/reports/ReportUtils';
import {getPartToPay, getTotalOf} from '@src/libs/search/SearchUIUtils';
import type {GroupRow, ReportRow} from '@src/libs/search/SearchUIUtils';
import {variables} from '@src/styles';
import type {ResultItem} from '../types';
import {Cells} from './Cells';

/** The room of the arrow at a row's end. */
export const ARROW_WIDTH = variables.iconSizeNormal;

/**
 * Keeps no state of its own: the icon, the label and aria-expanded all come from isExpanded, so
 * they change together once the item has been toggled.
 */
export function ExpandArrow({
    item: {isExpanded, onToggleExpanded},
    isFocused,
    isEmpty,
}: {
    item: ResultItem;
    isFocused: boolean;
    isEmpty: boolean;
}) {
    const {translate} = useLocalize();
    // The box keeps its width when there is no arrow, so that empty rows line up with the others.
    return (
        <View style={{width: ARROW_WIDTH, flexShrink: 0}}>
            {!isEmpty && (
                <HeaderButton
                    icon={icons[isExpanded ? 'chevron-up' : 'chevron-down']}
                    label={translate(isExpanded ? 'search.hideExpenses' : 'search.showExpenses')}
                    aria-expanded={isExpanded}
                    tabIndex={isFocused ? 0 : -1}
                    onPress={onToggleExpanded}
                />
            )}
        </View>
    );
}

function Heading({picture, title, children}: {picture: ReactNode; title: string; children: ReactNode}) {
    const styles = useThemeStyles();
    // Both levels need the minWidth of 0. If one lacked it, a long title would widen the row
    // instead of being cut.
    return (
        <View style={[styles.flex1, styles.flexRow, styles.alignItemsCenter, styles.gap3, {minWidth: 0}]}>
            {picture}
            <View style={[styles.flex1, {minWidth: 0}]}>
                <TextWithTooltip shouldShowTooltip text={title} />
                <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap2]}>{children}</View>
            </View>
        </View>
    );
}

function Details({parts}: {parts: Array<string | undefined>}) {
    const styles = useThemeStyles();
    // Missing and empty parts drop out before the join, so no stray dots appear: ['', '3
    // expenses', undefined] gives '3 expenses'.
    return (
        <Text numberOfLines={1} style={[styles.textLabelSupporting, styles.flexShrink1, {minWidth: 0}]}>
            {parts.filter(Boolean).join(' • ')}
        </Text>
    );
}

/** A report's picture and name, with its state and size below. */
function ReportSearchHeader({row}: {row: ReportRow}) {
    // The name falls back to an empty string because Heading needs one. The policy may be missing,
    // and its name then drops out in Details.
    const {report, policy, reportName = '', transactions} = row;
    const {translate} = useLocalize();
    const consult = useRule();
    const [people] = useLodex(LODEXKEYS.PERSONAL_DETAILS_LIST);
    // Only the first of the report's icons is shown; slice also copes with an empty list.
    const picture = <ReportActionAvatars icons={consult(() => getIcons(report, people, policy)).slice(0, 1)} shouldShowTooltip={false} />;
    return (
        <Heading picture={picture} title={reportName}>
            <StatusBadge report={report} />
            <Details
                parts={[consult(() => getPartToPay(row)), translate('iou.expenseCount', {count: transactions.length}), policy?.name]}
            />
        </Heading>
    );
}

/** The line of a report, above its expenses. */
export function ReportListItemHeader({row, table, action}: {row: ReportRow; table: ResultItem['table']; action: ReactNode}) {
    const styles = useThemeStyles();
    const {isLargeScreenWidth} = useResponsiveLayout();
    const {from, to, created = '', currency} = row;
    const title = <ReportSearchHeader row={row} />;
    const consult = useRule();
    // Made before the layout is chosen, like the title, so that both layouts show the same total.
    const amount = <AmountCell total={consult(() => getMoneyRequestSpendBreakdown(row)).totalDisplaySpend} currency={currency} />;
    if (isLargeScreenWidth) {
        // Cells looks these up by column name, so an entry whose column the table lacks is simply
        // not shown, and no check is needed here.
        const people = {from: <UserInfoCell person={from} />, to: <UserInfoCell person={to} />};
        return <Cells table={table} cells={{...people, title, date: <DateCell created={created} />, amount, action}} />;
    }
    // Without an accountID for the sender, neither person is shown. A missing receiver matters
    // only on an IOU report: with sender 5 and receiver 0 the people are hidden there, but shown
    // on other reports.
    const hasPeople = !!from.accountID && (!isIOUReport(row) || !!to.accountID);
    const line = [styles.flexRow, styles.alignItemsCenter, styles.justifyContentEnd, styles.gap3];
    // The action's box has a fixed width, so that the people beside it end at the same place in
    // every row, however long the button's label is.
    return (
        <View style={[styles.flex1, styles.gap1, styles.pv2, {minWidth: 0}]}>
            <View style={line}>
                {hasPeople && <UserInfoCellsWithArrow from={from} to={to} />}
                <View style={{width: consult(getFixedWidths).action}}>{action}</View>
            </View>
            <View style={line}>
                {title}
                {amount}
            </View>
        </View>
    );
}

/** What one person or card has spent, or one withdrawal has paid. */
export function GroupListItemHeader({row: {from, displayName, cardID, cardName, entryID, debitPosted, transactions}}: {row: GroupRow}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    // Hooks can't be skipped, so the condition sits in the key: a group without a card passes
    // undefined for both lists.
    const [ownCards] = useLodex(cardID ? LODEXKEYS.CARD_LIST : undefined);
    const [lists] = useLodex(cardID ? LODEXKEYS.DARUZUZION.WORKSPACE_CARDS_LIST : undefined);
    // Looked up among the workspace's cards and the user's own together. If the description made
    // from it is empty, Details shows cardName instead.
    const card = cardID ? combineCardLists(lists, ownCards)[cardID] : undefined;
    // When there is no total, the amount is left out rather than shown as zero.
    const sum = getTotalOf(transactions);
    // An entryID marks a withdrawal. It gets the bank icon and has its ID in the title, while
    // displayName moves down into Details. Other groups have an avatar, with displayName as the
    // title.
    const picture = entryID ? (
        <View style={styles.p2}>
            <Icon src={icons.bank} fill={theme.icon} />
        </View>
    ) : (
        <Avatar source={from.avatar} avatarID={from.accountID} name={displayName} />
    );
    const count = translate('iou.expenseCount', {count: transactions.length});
    return (
        <>
            <Heading picture={picture} title={entryID ? `${translate('common.withdrawalID')} ${entryID}` : displayName}>
                {!!debitPosted && <DateCell created={debitPosted} isLargeScreenWidth={false} />}
                <Details parts={[entryID ? displayName : consult(() => getCardDescription(card)) || cardName, count]} />
            </Heading>
            {!!sum && <AmountCell {...sum} />}
        </>
    );
}
