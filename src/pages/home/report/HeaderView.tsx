/*
 * Draws the top of an open conversation: avatars, name, subtitle, a link to the parent, and a menu
 * for the whole chat. Names, icons and the subtitle are worked out from the report and related
 * records through consult, next to subscriptions for the policy, the parent entry and the derived
 * name. At most one extra button is chosen, for a task or for setup help. It sits in the bar on a
 * wide layout and on a line of its own on a narrow one.
 */
import {useLodex} from '@src/hooks/useLodex';
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {BackButton} from '@src/components/screen/HeaderWithBackButton/BackButton';
import {SearchButton} from '@src/components/screen/HeaderWithBackButton/SearchButton';
import {ThreeDotsMenu} from '@src/components/screen/HeaderWithBackButton/ThreeDotsMenu';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {openDetails, openSubject} from '@src/components/reports/openReportSubject';
import {ReportActionAvatars} from '@src/components/reports/ReportActionAvatars';
import {Text} from '@src/components/controls/Text';
import {TextLink} from '@src/components/controls/TextLink';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useScreenTitleID} from '@src/hooks/navigation/ScreenTitleContext';
import {useParentNavigationSubtitle} from '@src/hooks/reports/useParentNavigationSubtitle';
import {useTaskCompletion} from '@src/hooks/reports/useTaskCompletion';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {markCommentAsUnread, toggleReportPinned} from '@src/libs/actions/reports/ReportChatActions';
import Navigation from '@src/libs/Navigation/Navigation';
import {
    getChatRoomSubtitle,
    getIcons,
    getReportName,
    isAdminRoom,
    isTaskReport,
    shouldReportShowSubscript,
} from '@src/libs/reports/ReportUtils';
import type {Report} from '@src/types/lodex/reports/Report';
import {useReportIsArchived} from '@src/hooks/reports/useReportIsArchived';
import {runIfActionAllowed} from '@src/libs/actions/people/Session';
import {isActiveTaskEditRoute} from '@src/libs/actions/reports/Task';
import {OnboardingHelpDropdownButton} from '@src/components/onboarding/OnboardingHelpDropdownButton';

const {DERIVED, PERSONAL_DETAILS_LIST, DARUZUZION} = LODEXKEYS;

/** Ticks a task off, or takes that back. */
function TaskHeaderActionButton({report}: {report: Report}) {
    // The task state and the right to change it both come from useTaskCompletion. The label names
    // what a press will do, so a completed task offers to be marked as incomplete. A press is
    // ignored while an edit route of this same task is active.
    const {translate} = useLocalize();
    const {isCompleted, canAct, toggle} = useTaskCompletion(report);
    return (
        <Button
            medium
            success
            isDisabled={!canAct}
            text={translate(isCompleted ? 'task.markAsIncomplete' : 'task.markAsComplete')}
            onPress={() => !isActiveTaskEditRoute(report.reportID) && toggle()}
        />
    );
}

/** Who a conversation is with, where it belongs, and what can be done with the whole of it. */
export function HeaderView({report, onBackButtonPress}: {report: Report; onBackButtonPress: () => void}) {
    // The empty default lets the entry ID serve as a key in the selector below and as a route
    // argument, even for a report without a parent entry.
    const {reportID, parentReportID, parentReportActionID = '', isPinned = false} = report;
    const styles = useThemeStyles();
    const titleID = useScreenTitleID();
    const {translate} = useLocalize();
    const consult = useRule();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const isArchived = useReportIsArchived(reportID);
    const [personalDetails] = useLodex(PERSONAL_DETAILS_LIST);
    // A report without a policy asks for no record, and getIcons then gets undefined.
    const [policy] = useLodex(report.policyID ? `${DARUZUZION.POLICY}${report.policyID}` : undefined, {allowDynamicKey: true});
    // Selects just the entry that this report hangs from. The ID is listed as a dependency so that
    // the selector doesn't go on looking for the entry of an earlier report.
    const [parentAction] = useLodex(
        parentReportID ? `${DARUZUZION.REPORT_ACTIONS}${parentReportID}` : undefined,
        {selector: (actions) => actions?.[parentReportActionID]},
        [parentReportActionID],
    );

    // The name may come from other records, such as the message of a thread
    const [knownName] = useLodex(DERIVED.REPORT_ATTRIBUTES, {selector: (attributes) => attributes?.reports[reportID]?.reportName}, [
        reportID,
    ]);
    // An empty derived name counts as missing too, which is why this is || and not ??. The name is
    // then computed from the report directly.
    const name = knownName || consult(() => getReportName(report));
    const subtitle = consult(() => getChatRoomSubtitle(report, true, isArchived));
    const parent = useParentNavigationSubtitle(report);
    // A task whose parent entry was deleted keeps its header but loses the button.
    const hasTaskButton = isTaskReport(report) && !report.isDeletedParentAction;
    const [onboardingChatID] = useLodex(LODEXKEYS.NVP_ONBOARDING, {selector: (onboarding) => onboarding?.chatReportID});
    // Three things must hold: this is the chat that onboarding recorded, it is an admin room, and
    // it isn't archived. Without an onboarding record the first comparison already fails.
    const hasSetupHelp = reportID === onboardingChatID && isAdminRoom(report) && !isArchived;
    // The task button takes precedence over setup help. With neither, the value is false, which
    // React draws as nothing and which the checks on button below rely on.
    const button =
        (hasTaskButton && <TaskHeaderActionButton report={report} />) ||
        (hasSetupHelp && <OnboardingHelpDropdownButton reportID={reportID} />);
    // The avatars and the name are separate buttons: the avatars open the subject of the chat, the
    // name its details. A subtitle equal to the name is left out of both the text and the spoken
    // label, so a chat named 'Trip' with the subtitle 'Trip' is read once, followed by the word
    // for details. The minWidth of 0 lets the middle column shrink below the width of its text, so
    // a long name is cut off and doesn't push the buttons out.
    const bar = (
        <View style={styles.headerBar}>
            {shouldUseNarrowLayout && <BackButton onPress={onBackButtonPress} />}
            <PressableWithoutFeedback
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={name}
                onPress={() => openSubject(report, parentAction)}
                style={{borderRadius: '50%'}}
            >
                <ReportActionAvatars
                    icons={consult(() => getIcons(report, personalDetails, policy))}
                    shouldShowSubscript={consult(() => shouldReportShowSubscript(report, isArchived))}
                    shouldShowTooltip={false}
                />
            </PressableWithoutFeedback>
            <View style={[styles.flex1, {minWidth: 0}]}>
                <PressableWithoutFeedback
                    role={CONST.ROLE.BUTTON}
                    accessibilityLabel={[name, subtitle !== name && subtitle, translate('common.details')].filter(Boolean).join(', ')}
                    onPress={() => openDetails(report)}
                    style={[styles.alignSelfStart, {maxWidth: '100%'}]}
                >
                    <Text nativeID={titleID} role="heading" aria-level={1} numberOfLines={1} style={styles.textStrong}>
                        {name}
                    </Text>{' '}
                    {!!subtitle && subtitle !== name && (
                        <Text numberOfLines={1} style={styles.textLabelSupporting}>
                            {subtitle}
                        </Text>
                    )}
                </PressableWithoutFeedback>
                {!!parentReportID && !!parent.reportName && (
                    <Text numberOfLines={1} style={styles.textLabel}>
                        <TextLink
                            style={styles.textLabel}
                            onPress={() => Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(parentReportID, parentReportActionID))}
                        >
                            {translate('threads.parentNavigationSummary', parent)}
                        </TextLink>
                    </Text>
                )}
            </View>
            {!shouldUseNarrowLayout && button}
            <SearchButton />
            <ThreeDotsMenu
                menuItems={[
                    {
                        icon: icons.pin,
                        text: translate(isPinned ? 'common.unPin' : 'common.pin'),
                        onSelected: runIfActionAllowed(() => toggleReportPinned(reportID, isPinned)),
                    },
                    {
                        icon: icons['chat-bubble-unread'],
                        text: translate('reportActionContextMenu.markAsUnread'),
                        onSelected: runIfActionAllowed(() => markCommentAsUnread(reportID)),
                    },
                    {
                        icon: icons.info,
                        text: translate('common.details'),
                        // Unlike pinning and marking as unread, this changes nothing and isn't
                        // wrapped in runIfActionAllowed. It opens another view, so the flag below
                        // asks the menu to close before the call.
                        onSelected: () => openDetails(report),
                        shouldCallAfterModalHide: true,
                    },
                ]}
            />
        </View>
    );
    // The bottom border belongs to the outer view, so on a narrow layout it lies below the button
    // and not between the button and the bar.
    return (
        <View style={styles.borderBottom}>
            {bar}
            {/* A narrow header needs its first line for the name */}
            {shouldUseNarrowLayout && !!button && <View style={[styles.ph4, styles.pb3]}>{button}</View>}
        </View>
    );
}
