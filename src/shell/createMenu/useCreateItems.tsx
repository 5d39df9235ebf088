/*
 * Builds the entries of the create menu. One hook turns the stored last action and its chat into
 * at most one entry, another tells whether the tour is due, and the exported hook joins both with
 * a list in which a flag beside each entry decides whether it is offered. A press on an entry goes
 * through runIfActionAllowed before anything begins. The caller has to draw the returned
 * confirmation modal too, since creating a report can depend on it.
 */
import {icons} from '@src/assets/icons';
import {useConditionalCreateEmptyReportConfirmation} from '@src/components/expenses/useCreateEmptyReportConfirmation';
import type {PopoverMenuItem} from '@src/components/layers/PopoverMenu';
import {ReportActionAvatars} from '@src/components/reports/ReportActionAvatars';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useReportIsArchived} from '@src/hooks/reports/useReportIsArchived';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {useDefaultExpensePolicy} from '@src/hooks/workspaces/useDefaultExpensePolicy';
import {useIsInPaidPolicy} from '@src/hooks/workspaces/useIsInPaidPolicy';
import {useRestrictedPrimaryPolicy} from '@src/hooks/workspaces/useRestrictedPrimaryPolicy';
import {startDistanceRequest, startMoneyRequest} from '@src/libs/actions/expenses/draft';
import {createAndOpenReport} from '@src/libs/actions/expenses/flow';
import {startTestDrive} from '@src/libs/actions/onboarding/testDrive';
import {runIfActionAllowed} from '@src/libs/actions/people/Session';
import {startTask} from '@src/libs/actions/reports/Task';
import Navigation from '@src/libs/Navigation/Navigation';
import {generateReportID} from '@src/libs/reports/ReportUtils';
import {getReportName} from '@src/libs/reports/ReportUtils/wording/names';
import {getDisplayNameForParticipant} from '@src/libs/reports/ReportUtils/wording/participants';
import {hasSeenTourSelector} from '@src/libs/store/selectors/account';
import {canSendInvoice, hasActiveChatEnabledPolicies} from '@src/libs/workspaces/PolicyUtils';
import {isEmptyObject} from '@src/types/utils/EmptyObject';
import type {Report} from '@src/types/lodex/reports/Report';
import {getQuickActionIcon, QUICK_ACTIONS, runQuickAction} from './quickActions';

const {CREATE, INVOICE} = CONST.IOU.TYPE;
/**
 * Gives back a handler instead of navigating, so it can be called while the entries are built and
 * the route opens on the press.
 */
const open = (route: string) => () => Navigation.navigate(route);

/**
 * Object keys are strings, so they become numbers first; otherwise no key would equal the user's
 * own id and the user could be returned. Integer keys come in ascending order: with participants
 * 7, 12 and 30, user 7 gets 12. Without participants the result is undefined, and when the user's
 * id is unknown it is the lowest id.
 */
function getOtherParticipant(report: Report, accountID: number | undefined) {
    return Object.keys(report.participants ?? {})
        .map(Number)
        .find((id) => id !== accountID);
}

/** What the user did last, offered again. Nothing while the chat that it was for is unknown. */
function useQuickAction(): PopoverMenuItem[] {
    const theme = useTheme();
    const {translate} = useLocalize();
    const consult = useRule();
    const [quickAction] = useLodex(LODEXKEYS.NVP_QUICK_ACTION_GLOBAL_CREATE);
    const [session] = useLodex(LODEXKEYS.SESSION);
    const reportID = quickAction?.chatReportID;
    // Hooks have to run in the same order on each render, so the report is read even without an
    // id. The check below then returns nothing, whatever this holds.
    const [report] = useLodex(`${LODEXKEYS.DARUZUZION.REPORT}${reportID ?? ''}`);
    // Undefined when nothing is stored, and also when the stored action has no entry in the table.
    const kind = quickAction?.action && QUICK_ACTIONS[quickAction.action];
    const isArchived = useReportIsArchived(reportID);
    // A report object that lacks its own reportID counts as unknown, so a chat that is only partly
    // in the store gives no entry.
    if (!kind || !reportID || !report?.reportID || isArchived) {
        return [];
    }
    const accountID = getOtherParticipant(report, session?.accountID);
    const isPayment = quickAction.action === CONST.QUICK_ACTIONS.SEND_MONEY;
    // Other kinds leave the name undefined and take their title from the table. A payment in a
    // chat with no other participant leaves it undefined as well, and its text is then translated
    // without a name.
    const name = isPayment && accountID ? consult(() => getDisplayNameForParticipant({accountID, shouldUseShortForm: true})) : undefined;
    return [
        {
            key: 'quickAction',
            text: isPayment ? translate('quickAction.paySomeone', {name}) : translate(kind.title),
            description: consult(() => getReportName(report)),
            groupTitle: translate('quickAction.header'),
            shouldShowRightIcon: true,
            iconRight: getQuickActionIcon(quickAction.action ?? ''),
            leftComponent: (
                <ReportActionAvatars
                    reportID={reportID}
                    size={CONST.AVATAR_SIZE.SMALL_NORMAL}
                    shouldShowTooltip={false}
                    ringColor={theme.cardBG}
                />
            ),
            onSelected: runIfActionAllowed(() => runQuickAction(kind, report)),
        },
    ];
}

/** Offers the tour to a new user who has not taken it. */
function useTestDrive() {
    // False until the onboarding value has been read, and also when it is missing or empty, so the
    // tour is not offered before it is known whether it was taken.
    const [isDue = false] = useLodex(LODEXKEYS.NVP_ONBOARDING, {
        selector: (onboarding) => !!onboarding && !isEmptyObject(onboarding) && !hasSeenTourSelector(onboarding),
    });
    const [introSelected] = useLodex(LODEXKEYS.NVP_INTRO_SELECTED);
    const isInPaidPolicy = useIsInPaidPolicy();
    return {isDue, start: () => startTestDrive(introSelected, false, isInPaidPolicy)};
}

/** Everything that the create button offers to begin. */
export function useCreateItems() {
    const {translate} = useLocalize();
    const consult = useRule();
    const quickAction = useQuickAction();
    const testDrive = useTestDrive();
    const {email = ''} = useCurrentUserPersonalDetails();
    const [policies] = useLodex(LODEXKEYS.DARUZUZION.POLICY);
    const {isRestrictedPolicyCreation} = useRestrictedPrimaryPolicy();
    const policy = useDefaultExpensePolicy();
    // Without a default policy the id and name are undefined here, but createReport below then
    // leads to the workspace selection and does not use this handler.
    const {handleCreateReport, CreateReportConfirmationModal} = useConditionalCreateEmptyReportConfirmation({
        policyID: policy?.id,
        policyName: policy?.name,
        onCreateReport: () => createAndOpenReport(policy?.id),
    });
    // Looks at all policies, while the policy above is the default one alone. The two can differ:
    // with an active workspace but no default policy, the report entry is offered and opens the
    // selection page.
    const hasWorkspace = hasActiveChatEnabledPolicies(policies);
    const createReport = policy?.isPolicyExpenseChatEnabled ? handleCreateReport : open(ROUTES.NEW_REPORT_WORKSPACE_SELECTION);
    // The order here is the order in the menu. The entries for a new report and a new workspace
    // exclude each other, as one needs hasWorkspace and the other its opposite.
    const items: Array<[isOffered: boolean, item: PopoverMenuItem]> = [
        [
            true,
            {text: translate('iou.createExpense'), icon: icons.receipt, onSelected: () => startMoneyRequest(CREATE, generateReportID())},
        ],
        [
            true,
            {
                text: translate('iou.trackDistance'),
                icon: icons.distance,
                // The id is made inside the handler, so each press begins with a new one. Made
                // while drawing, it would be shared by every press until the next render.
                onSelected: () => startDistanceRequest(CREATE, generateReportID()),
            },
        ],
        [
            hasWorkspace,
            {
                text: translate('report.newReport.createReport'),
                icon: icons.report,
                shouldCallAfterModalHide: true,
                onSelected: createReport,
            },
        ],
        [true, {text: translate('sidebarScreen.fabNewChat'), icon: icons['chat-bubble'], onSelected: open(ROUTES.NEW)}],
        [true, {text: translate('quickAction.assignTask'), icon: icons.task, onSelected: () => startTask()}],
        [
            consult(() => canSendInvoice(policies, email)),
            {
                text: translate('workspace.invoices.sendInvoice'),
                icon: icons.invoice,
                onSelected: () => startMoneyRequest(INVOICE, generateReportID()),
            },
        ],
        [true, {text: translate('travel.bookTravel'), icon: icons.travel, onSelected: open(ROUTES.TRAVEL_MY_TRIPS)}],
        [
            !hasWorkspace && !isRestrictedPolicyCreation,
            {text: translate('workspace.new.newWorkspace'), icon: icons.building, onSelected: open(ROUTES.WORKSPACE_NEW)},
        ],
        [
            testDrive.isDue,
            {text: translate('testDrive.quickAction.takeATwoMinuteTestDrive'), icon: icons.binoculars, onSelected: testDrive.start},
        ],
    ];
    // Entries that are not offered become empty arrays, which flatMap drops. With no workspace,
    // creation unrestricted, no right to invoice and the tour not due, six of the nine remain: the
    // five that are always offered and the new workspace.
    const offered = items.flatMap(([isOffered, item]) =>
        isOffered ? [{...item, onSelected: runIfActionAllowed(() => item.onSelected?.())}] : [],
    );
    // The quick action has already wrapped its own handler, so it joins after the mapping and is
    // not wrapped a second time.
    return {items: [...offered, ...quickAction], CreateReportConfirmationModal};
}
