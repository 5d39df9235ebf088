/*
 * Draws what stands at the top of a report, chosen by the kind of report. Tasks and expense
 * threads get their details, other chats get a welcome with avatars and text, and reports of money
 * get nothing from here. The report and its policy are read from the store by ID, and the parent
 * action is then found from the report. The kinds are tested from the most particular to the most
 * general, and the welcome comes last.
 */
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {View} from '@src/components/controls/View';
import {ExpenseDetailsView} from '@src/components/expenses/ExpenseDetailsView';
import {OfflineWithFeedback} from '@src/components/feedback/OfflineWithFeedback';
import {ReportActionAvatars} from '@src/components/reports/ReportActionAvatars';
import {TripDetailsView} from '@src/components/travel/TripDetailsView';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useParentReportAction} from '@src/hooks/reports/useParentReportAction';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import Navigation from '@src/libs/Navigation/Navigation';
import {isMoneyRequestAction} from '@src/libs/reports/ReportActionsUtils';
import {
    isChatReport,
    isExpenseReport,
    isInvoiceReport,
    isIOUReport,
    isTaskReport,
    isTripRoom,
    shouldReverseInvoiceAvatars,
} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import {ChatBeginning} from './ChatBeginning';
import {ReportWelcomeText} from './ReportWelcomeText';
import {WelcomeDiscs} from './WelcomeDiscs';
import {TaskView} from './tasks/TaskView';

const {X_LARGE} = CONST.AVATAR_SIZE;
const {DEFAULT, LARGE_SCREEN} = CONST.AVATAR_ROW_SIZE;

/** Reports of money begin with what they are about, not with a welcome. */
const canShowCreatedItem = (report: Report | undefined): report is Report =>
    isChatReport(report) && !isExpenseReport(report) && !isIOUReport(report) && !isInvoiceReport(report);

/** A chat that could not be created has no details to change. */
const isReportDetailsDisabled = ({errorFields}: Report) => !!(errorFields?.addWorkspaceRoom ?? errorFields?.createChat);

/** The beginning of a chat: whom it is with and what it is for. */
export function ReportActionItemCreated({reportID, policyID}: {reportID?: string; policyID?: string}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const consult = useRule();
    const {shouldUseNarrowLayout, isSmallScreenWidth} = useResponsiveLayout();
    // Without an ID there is no key to read. The hook is still called, because React needs the
    // same hooks in the same order on every render; for that reason the early returns stand below
    // all of them.
    const [report] = useLodex(reportID ? `${LODEXKEYS.DARUZUZION.REPORT}${reportID}` : undefined);
    const [policy] = useLodex(policyID ? `${LODEXKEYS.DARUZUZION.POLICY}${policyID}` : undefined);
    // Tells whether this chat is the thread of an expense, which the report is not asked about
    // directly.
    const parentAction = useParentReportAction(report);
    // The test for a report also narrows the type, since `TaskView` needs one that exists.
    if (report && isTaskReport(report)) {
        return <TaskView report={report} />;
    }
    // Must come before the test for a welcome: a thread under an expense that is itself a chat
    // report would pass that test and be greeted like an ordinary chat.
    if (isMoneyRequestAction(parentAction)) {
        return <ExpenseDetailsView report={report} />;
    }
    // Also covers a report that has not been loaded, so nothing is drawn until it is there. Past
    // this point the type guard makes `report` defined, and the code below reads its fields
    // without checks.
    if (!canShowCreatedItem(report)) {
        return null;
    }
    // Pressing the avatars opens the details of the chat, unless creating it has failed; then the
    // press is disabled and the cursor stays the default one. The pending state of the avatar
    // wraps the avatars alone, so a change of picture does not mark the welcome text as pending.
    // On a narrow layout the avatars are set in rows of at most `DEFAULT`, otherwise the limit is
    // `LARGE_SCREEN`. Their order is reversed for the invoices that ask for it, and trip rooms add
    // their details at the end.
    return (
        <ChatBeginning report={report}>
            <View
                role="group"
                accessibilityLabel={translate('accessibilityHints.chatWelcomeMessage')}
                style={[isSmallScreenWidth ? styles.ph4 : styles.ph5, styles.pt8, styles.pb4, styles.gap3, styles.alignItemsStart]}
            >
                <WelcomeDiscs />
                <OfflineWithFeedback pendingAction={report.pendingFields?.avatar}>
                    <PressableWithoutFeedback
                        role={CONST.ROLE.BUTTON}
                        accessibilityLabel={translate('common.details')}
                        disabled={isReportDetailsDisabled(report)}
                        disabledStyle={{cursor: 'default'}}
                        onPress={() =>
                            Navigation.navigate(
                                ROUTES.REPORT_WITH_ID_DETAILS.getRoute(report.reportID, Navigation.getReportRHPActiveRoute()),
                            )
                        }
                    >
                        <ReportActionAvatars
                            reportID={report.reportID}
                            size={X_LARGE}
                            shouldShowTooltip={false}
                            horizontalStacking={{
                                displayInRows: shouldUseNarrowLayout,
                                maxAvatarsInRow: shouldUseNarrowLayout ? DEFAULT : LARGE_SCREEN,
                                overlapDivider: 4,
                                sort: consult(() => shouldReverseInvoiceAvatars(report))
                                    ? CONST.REPORT_ACTION_AVATARS.SORT_BY.REVERSE
                                    : undefined,
                            }}
                        />
                    </PressableWithoutFeedback>
                </OfflineWithFeedback>
                <ReportWelcomeText report={report} policy={policy} />
                {isTripRoom(report) && <TripDetailsView tripRoomReport={report} />}
            </View>
        </ChatBeginning>
    );
}
