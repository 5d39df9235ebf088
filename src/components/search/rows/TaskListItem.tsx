/*
 * Draws a task among the results: as table cells on a large screen, as two stacked columns on a
 * smaller one. The cells are made once, under the names of their columns, and both layouts take
 * what they need from them. Focus and hover pass through to the action cell, which shows either a
 * mark for a completed task or a button that completes it.
 */
import {Button} from '@src/components/controls/Button';
import {View} from '@src/components/controls/View';
import {DateCell, MerchantOrDescriptionCell, UserInfoCell, UserInfoCellsWithArrow} from '@src/components/expenses/TransactionItemRow';
import type {ResultTable} from '@src/components/expenses/TransactionItemRow';
import {TextWithTooltip} from '@src/components/layers/Tooltip';
import {Avatar} from '@src/components/media/Avatar';
import CONST from '@src/constants/CONST';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useReportIsArchived} from '@src/hooks/reports/useReportIsArchived';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {runIfActionAllowed} from '@src/libs/actions/people/Session';
import {completeTask} from '@src/libs/actions/reports/Task';
import {canActionTask, getIcons, isCompletedTaskReport} from '@src/libs/reports/ReportUtils';
import type {TaskRow} from '@src/libs/search/SearchUIUtils';
import {DoneMark} from './ActionButton';
import type {RowState} from './ActionButton';
import {Cells} from './Cells';

function AvatarWithTextCell({reportName, icon}: {reportName?: string; icon?: ReturnType<typeof getIcons>[number]}) {
    const styles = useThemeStyles();
    // An empty name counts as missing too. The style hook stands above this return because hooks
    // must run in the same order on every render.
    if (!reportName || !icon) {
        return null;
    }
    // minWidth 0 lets the box become narrower than its text; a flex item would otherwise refuse to
    // shrink below its content.
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap2, {minWidth: 0}]}>
            <Avatar source={icon.source} name={icon.name} avatarID={icon.id} type={icon.type} size={CONST.AVATAR_SIZE.MID_SUBSCRIPT} />
            <TextWithTooltip shouldShowTooltip text={reportName} />
        </View>
    );
}

function ActionCell({row: {report}, isFocused, isHovered}: RowState & {row: TaskRow}) {
    const {translate} = useLocalize();
    const consult = useRule();
    const isParentArchived = useReportIsArchived(report.parentReportID);
    // Worked out before the check for completion, as the hooks above must run for completed tasks
    // too.
    const canComplete = consult(() => canActionTask(report, isParentArchived));
    if (isCompletedTaskReport(report)) {
        return <DoneMark text={translate('task.completed')} />;
    }
    // The button is coloured only while its row is hovered or focused and the task can be
    // completed. With tabIndex -1 in all other rows, Tab does not stop at the button of each row
    // in turn. completeTask stands in a function of its own so that drawing the button does not
    // run it.
    return (
        <Button
            small
            isDecisive
            success={canComplete && (isHovered || isFocused)}
            text={translate('task.action')}
            isDisabled={!canComplete}
            tabIndex={isFocused ? 0 : -1}
            onPress={runIfActionAllowed(() => completeTask(report))}
        />
    );
}

export function TaskListItem({row, table, ...state}: RowState & {row: TaskRow; table: ResultTable}) {
    const styles = useThemeStyles();
    const {isLargeScreenWidth} = useResponsiveLayout();
    // The defaults spare the cells an undefined text; an empty description is then left out of the
    // stacked layout.
    const {reportName = '', description = '', parentReport, parentReportName, from, assignee, created = ''} = row;
    const consult = useRule();
    // The parent's icon is looked up only if there is a parent report. Without one the icon is
    // undefined and the cell draws nothing, even when a parent name is known.
    const cells = {
        date: <DateCell created={created} isLargeScreenWidth={isLargeScreenWidth} />,
        title: <TextWithTooltip shouldShowTooltip text={reportName} />,
        description: (
            <MerchantOrDescriptionCell isDescription text={description} style={!isLargeScreenWidth && styles.textLabelSupporting} />
        ),
        from: <UserInfoCell person={from} />,
        in: <AvatarWithTextCell reportName={parentReportName} icon={parentReport && consult(() => getIcons(parentReport))[0]} />,
        assignee: <UserInfoCell person={assignee} />,
        action: <ActionCell row={row} {...state} />,
    };
    // The table and the map go together: a new column needs an entry under its name in the map
    // above.
    if (isLargeScreenWidth) {
        return <Cells table={table} cells={cells} />;
    }
    // The stacked layout joins both people in one line and does not show the parent report. The
    // left column may shrink for long texts, while flexShrink0 keeps the date and the button at
    // their full width.
    return (
        <>
            <View style={[styles.flex1, styles.gap1, styles.pv2, {minWidth: 0}]}>
                <UserInfoCellsWithArrow from={from} to={assignee} />
                {cells.title}
                {!!description && cells.description}
            </View>
            <View style={[styles.alignItemsEnd, styles.gap1, styles.flexShrink0]}>
                {cells.date}
                {cells.action}
            </View>
        </>
    );
}
