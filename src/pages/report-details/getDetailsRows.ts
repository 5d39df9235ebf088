/*
 * Decides which menu rows the details page of a report shows and what happens when they are
 * pressed. getDetailsRows first derives a few facts from the report, then lists the candidate rows
 * in display order, guards them by their conditions and drops those that fail. It renders nothing:
 * the titles are translation keys, and the page draws the items. Leaving and deleting go back to
 * the page through callbacks, since it holds the dialogs, while reopening a task is done here.
 */
import {icons} from '@src/assets/icons';
import type {ImageAsset} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import type {PlainTranslationPath} from '@src/languages/types';
import {reopenTask} from '@src/libs/actions/reports/Task';
import {navigateToReportPrivateNotes} from '@src/libs/reports/navigateToReportPrivateNotes';
import Navigation from '@src/libs/Navigation/Navigation';
import {
    canActionTask,
    canInviteToChat,
    canLeaveChat,
    canModifyTask,
    getCurrentUserAccountID,
    getParentReportAction,
    getParticipantsList,
    getPersonalDetailsList,
    isArchivedNonExpenseReport,
    isCompletedTaskReport,
    isHiddenForCurrentUser,
    isInvoiceReport,
    isMoneyRequestReport,
    isOneOnOneChat,
    isReportArchived,
    isSelfDM,
    isSystemChat,
    isTaskReport,
    isValetorChatReport,
} from '@src/libs/reports/ReportUtils';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {useTrackedExpenseMoves} from '@src/hooks/expenses/useTrackedExpenseMoves';
import {getLinkedTransactionID} from '@src/libs/reports/ReportActionsUtils';
import {getMemberRoutes} from './memberRoutes';

/**
 * One menu entry as data. The page passes the fields on to MenuItem, except that it translates
 * translationKey into the title, shows subtitle as the label on the right and calls action on a
 * press.
 */
export interface DetailsRow {
    key: string;
    translationKey: PlainTranslationPath;
    icon: ImageAsset;
    subtitle?: string;
    isAnonymousAction?: boolean;
    shouldShowRightIcon?: boolean;
    brickRoadIndicator?: typeof CONST.BRICK_ROAD_INDICATOR_STATUS.ERROR;
    action: () => void;
}

interface DetailsRowOptions {
    report: Report;
    policy: Policy | undefined;
    isArchived: boolean;
    backTo?: string;
    /** Where the expense can go, when the report is the thread of a tracked one. */
    trackedMoves: ReturnType<typeof useTrackedExpenseMoves>;
    isDebugModeEnabled: boolean;
    /**
     * Called on a press of the row; asking back before anything is lost is up to the caller.
     */
    onLeave: () => void;
    onDelete: () => void;
}

const ITEM = CONST.REPORT_DETAILS_MENU_ITEM;
const {ERROR} = CONST.BRICK_ROAD_INDICATOR_STATUS;
/**
 * Looked up by the key of a tracked move, so a new kind of move needs an icon here.
 */
const TRACK_ICONS = {submit: icons.send, categorize: icons.folder, share: icons.users};

/** What the page about a report leads to, depending on what the report is and what the user may do in it. */
export function getDetailsRows({
    report,
    policy,
    isArchived,
    backTo,
    trackedMoves,
    isDebugModeEnabled,
    onLeave,
    onDelete,
}: DetailsRowOptions): DetailsRow[] {
    const {reportID} = report;
    // Without a known user the default ID stands in, so that the private notes and reopenTask
    // still get a number.
    const accountID = getCurrentUserAccountID() ?? CONST.DEFAULT_NUMBER_ID;
    const routes = getMemberRoutes(report);
    const isTask = isTaskReport(report);
    const isAlone = isSelfDM(report) || isOneOnOneChat(report) || isSystemChat(report);
    // Zero means that there is no list of members to show, not that the chat is empty. A group
    // with 4 listed members gives 4: the members row appears with the subtitle '4' and the invite
    // row is out. A one-on-one chat gives 0, so the members row is out and inviting is offered if
    // canInviteToChat agrees and no money is involved.
    const memberCount = isAlone || isValetorChatReport(report) || isTask ? 0 : getParticipantsList(report, getPersonalDetailsList()).length;
    const isClosed = isArchivedNonExpenseReport(report, isArchived);
    // Money request reports keep the settings even when hidden for the user; other kinds lose them
    // then. A closed report, a self DM and a task have none in either case.
    const hasSettings = !isClosed && !isSelfDM(report) && !isTask && (isMoneyRequestReport(report) || !isHiddenForCurrentUser(report));
    // A thread on an action that links a transaction counts as well as the report kinds
    // themselves. Such reports offer neither the invite row nor the private notes.
    const isAboutMoney = isMoneyRequestReport(report) || isInvoiceReport(report) || !!getLinkedTransactionID(getParentReportAction(report));
    const hasNotes = !isTask && !isAboutMoney && !isSelfDM(report) && !isSystemChat(report);
    const {reportName, visibility, writeCapability} = report.errorFields ?? {};
    // The settings show the name of a room or group, who finds it and who may post, and that a change of these was refused
    const hasSettingError = !isMoneyRequestReport(report) && !!(reportName ?? visibility ?? writeCapability);
    // One note with errors is enough to mark the row; a report without private notes gives an
    // empty list and no mark.
    const hasNoteError = Object.values(report.privateNotes ?? {}).some(({errors}) => errors);

    // The order here is the order on the page. A guard has to yield false, not undefined or 0,
    // when it fails, hence !!policy and memberCount > 0: the filter at the end removes nothing but
    // false, and an undefined left in the list would break the destructuring in the page.
    const rows: Array<DetailsRow | false> = [
        memberCount > 0 && {
            key: ITEM.MEMBERS,
            translationKey: 'common.members',
            icon: icons.users,
            subtitle: String(memberCount),
            shouldShowRightIcon: true,
            action: () => Navigation.navigate(routes.list.getRoute(reportID, backTo)),
        },
        memberCount === 0 &&
            !isAboutMoney &&
            canInviteToChat(report, isArchived) && {
                key: ITEM.INVITE,
                translationKey: 'common.invite',
                icon: icons.users,
                shouldShowRightIcon: true,
                action: () => Navigation.navigate(routes.getInviteRoute(reportID, backTo)),
            },
        hasSettings && {
            key: ITEM.SETTINGS,
            translationKey: 'common.settings',
            icon: icons.preferences,
            shouldShowRightIcon: true,
            brickRoadIndicator: hasSettingError ? ERROR : undefined,
            action: () => Navigation.navigate(ROUTES.REPORT_SETTINGS.getRoute(reportID, backTo)),
        },
        ...trackedMoves.map(({key, text, onPress}) => ({
            key,
            translationKey: text,
            icon: TRACK_ICONS[key],
            shouldShowRightIcon: true,
            action: onPress,
        })),
        hasNotes && {
            key: ITEM.PRIVATE_NOTES,
            translationKey: 'privateNotes.title',
            icon: icons.pencil,
            shouldShowRightIcon: true,
            brickRoadIndicator: hasNoteError ? ERROR : undefined,
            action: () => navigateToReportPrivateNotes(report, accountID, backTo),
        },
        isCompletedTaskReport(report) &&
            canActionTask(report, isReportArchived(report.parentReportID)) && {
                key: ITEM.MARK_AS_INCOMPLETE,
                translationKey: 'task.markAsIncomplete',
                icon: icons['checkbox-outline'],
                action: () => {
                    Navigation.goBack(backTo);
                    reopenTask(report, accountID);
                },
            },
        isTask &&
            canModifyTask(report, isReportArchived(report.parentReportID)) && {
                key: ITEM.DELETE,
                translationKey: 'common.delete',
                icon: icons.trashcan,
                action: onDelete,
            },
        !!policy &&
            policy.type !== CONST.POLICY.TYPE.PERSONAL &&
            !isArchived && {
                key: ITEM.GO_TO_WORKSPACE,
                translationKey: 'workspace.common.goToWorkspace',
                icon: icons.building,
                shouldShowRightIcon: true,
                action: () => Navigation.navigate(ROUTES.WORKSPACE_INITIAL.getRoute(policy.id, Navigation.getActiveRoute())),
            },
        canLeaveChat(report, policy) && {
            key: ITEM.LEAVE_ROOM,
            translationKey: 'common.leave',
            icon: icons.exit,
            isAnonymousAction: true,
            action: onLeave,
        },
        isDebugModeEnabled && {
            key: ITEM.DEBUG,
            translationKey: 'debug.debug',
            icon: icons.monitor,
            isAnonymousAction: true,
            shouldShowRightIcon: true,
            action: () => Navigation.navigate(ROUTES.DEBUG_REPORT.getRoute(reportID)),
        },
    ];
    return rows.filter((row) => row !== false);
}
