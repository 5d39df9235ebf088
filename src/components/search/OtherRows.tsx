/*
 * Lays out the search results for reports, groups, chats and tasks. Each exported component turns
 * its row into a person, a title and a second line for the shared `TwoLineRow`, and adds what
 * belongs at the end, such as an amount, a date or a button. The second line is joined with
 * bullets after its empty parts are dropped, so no bullet is left hanging. Reports and tasks add
 * cells of fixed width for a person and the date when `isWide` is set.
 */
import type {ReactNode} from 'react';
import {icons} from '@src/assets/icons';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {completeTask} from '@src/libs/actions/reports/Task';
import {Parser} from '@src/libs/text/Parser';
import {getReportActionText} from '@src/libs/reports/ReportActionsUtils';
import {canActionTask, getMoneyRequestSpendBreakdown, isCompletedTaskReport, isReportArchived} from '@src/libs/reports/ReportUtils';
import {getPersonName} from '@src/libs/search/SearchUIUtils';
import type {ChatRow, GroupRow, ReportRow, TaskRow} from '@src/libs/search/SearchUIUtils';
import type {PersonalDetails} from '@src/types/lodex/PersonalDetails';
import {Avatar} from '@src/components/media/Avatar';
import {Badge} from '@src/components/controls/Badge';
import {Button} from '@src/components/controls/Button';
import {Text} from '@src/components/controls/Text';
import {TextWithTooltip} from '@src/components/layers/Tooltip';
import {View} from '@src/components/controls/View';
import {AmountCell, DateCell, UserInfoCell} from '@src/components/expenses/TransactionItemRow';

interface TwoLineRowProps {
    person: Partial<PersonalDetails>;
    title: string;
    /**
     * A plain string gets the supporting style and a tooltip; any other node is drawn as it is and
     * must bring its own style.
     */
    subtitle: ReactNode;
    children?: ReactNode;
}

/** Picture, title, second line, and something at the end. */
function TwoLineRow({person, title, subtitle, children}: TwoLineRowProps) {
    const styles = useThemeStyles();
    // A fragment, so picture, texts and children become direct children of the caller's element,
    // which has to set them side by side. `minWidth: 0` lets the middle column shrink below the
    // width of its text; without it a long title could push the end cells out.
    return (
        <>
            <Avatar source={person.avatar} avatarID={person.accountID} name={getPersonName(person)} />
            <View style={[styles.flex1, {minWidth: 0}]}>
                <TextWithTooltip shouldShowTooltip text={title} />
                {typeof subtitle === 'string' ? (
                    <TextWithTooltip shouldShowTooltip text={subtitle} style={styles.textLabelSupporting} />
                ) : (
                    subtitle
                )}
            </View>
            {children}
        </>
    );
}

/** A report with what it comes to. */
export function ReportResult({row, isWide, onOpen}: {row: ReportRow; isWide: boolean; onOpen: () => void}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The row's own count goes before the number of transactions at hand: with a count of 12 and 5
    // transactions the row says 12. Only undefined brings in the fallback, so a count of 0 stays
    // 0.
    const {from, to, reportName = '', created = '', currency, transactions, transactionCount = transactions.length} = row;
    const count = translate('iou.expenseCount', {count: transactionCount});
    return (
        <TwoLineRow person={from} title={reportName} subtitle={[getPersonName(from), count].filter(Boolean).join(' • ')}>
            {isWide && (
                <View style={{width: 180, minWidth: 0}}>
                    <UserInfoCell person={to} />
                </View>
            )}
            {isWide && (
                <View style={{width: 92}}>
                    <DateCell created={created} />
                </View>
            )}
            <View style={[styles.alignItemsEnd, isWide && {width: 96}]}>
                <AmountCell total={getMoneyRequestSpendBreakdown(row).totalDisplaySpend} currency={currency} />
            </View>
            {isWide && <Button isNested small text={translate('common.view')} style={{width: 80}} onPress={onOpen} />}
        </TwoLineRow>
    );
}

/** What one person or card has spent. */
export function GroupResult({row: {displayName, login, accountID, cardName, transactions}}: {row: GroupRow}) {
    const {translate} = useLocalize();
    // Adds plain numbers and takes the currency from the first expense, so the expenses of a group
    // are expected to share one: 1200 and 800 give 2000 in that currency. An empty group gives 0
    // and no currency.
    const total = transactions.reduce((sum, {formattedTotal}) => sum + formattedTotal, 0);
    const count = translate('iou.expenseCount', {count: transactions.length});
    return (
        <TwoLineRow person={{accountID, displayName, login}} title={displayName} subtitle={[cardName, count].filter(Boolean).join(' • ')}>
            <AmountCell total={total} currency={transactions[0]?.currency} />
        </TwoLineRow>
    );
}

/**
 * The message is the title, with its sender and report below. That second line is passed as an
 * element and not as a string, so it bypasses the tooltip of `TwoLineRow`. The date is asked for
 * in its small-screen form whatever the window.
 */
export function ChatResult({row: {action, from, formattedFrom, reportName, created}}: {row: ChatRow}) {
    const styles = useThemeStyles();
    return (
        <TwoLineRow
            person={from}
            title={getReportActionText(action)}
            subtitle={
                <Text numberOfLines={1} style={styles.textLabelSupporting}>
                    {[formattedFrom, reportName].filter(Boolean).join(' • ')}
                </Text>
            }
        >
            <DateCell created={created} isLargeScreenWidth={false} />
        </TwoLineRow>
    );
}

/**
 * A completed task ends in a badge and an open one in a button. The button is disabled when
 * `canActionTask` says no, a check that is also told whether the parent report is archived.
 */
export function TaskResult({row, isWide}: {row: TaskRow; isWide: boolean}) {
    const {translate} = useLocalize();
    const {report, reportName = '', description = '', parentReportName, from, assignee, created = ''} = row;
    // Converted to text before the filter, so a description of which no text remains drops out
    // together with its bullet.
    const details = [Parser.htmlToText(description), parentReportName].filter(Boolean).join(' • ');
    return (
        <TwoLineRow person={from} title={Parser.htmlToText(reportName)} subtitle={details}>
            {isWide && (
                <View style={{width: 180, minWidth: 0}}>
                    <UserInfoCell person={assignee} />
                </View>
            )}
            {isWide && (
                <View style={{width: 92}}>
                    <DateCell created={created} />
                </View>
            )}
            {isCompletedTaskReport(report) ? (
                <Badge success icon={icons.checkmark} text={translate('task.completed')} />
            ) : (
                <Button
                    isNested
                    small
                    success
                    text={translate('task.action')}
                    isDisabled={!canActionTask(report, isReportArchived(report.parentReportID))}
                    onPress={() => completeTask(report)}
                />
            )}
        </TwoLineRow>
    );
}
