/*
 * Draws a row with a thread label, followed by a plain line or, if the ancestor asks for it, by
 * the unread marker. The label is a button unless the link is disabled. Pressing it leads to the
 * ancestor's report by one of two ways: a new search route inside a narrow pane, or steps back
 * through the navigation elsewhere.
 */
import {icons} from '@src/assets/icons';
import {Icon} from '@src/components/controls/Icon';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import ROUTES from '@src/constants/ROUTES';
import SCREENS from '@src/constants/SCREENS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import Navigation from '@src/libs/Navigation/Navigation';
import {shouldReportActionBeVisible} from '@src/libs/reports/ReportActionsUtils';
import {canUserPerformWriteAction} from '@src/libs/reports/ReportUtils';
import type {Ancestor} from '@src/libs/reports/ReportUtils';
import {useReportIsArchived} from '@src/hooks/reports/useReportIsArchived';
import {variables} from '@src/styles';
import {UnreadActionIndicator} from '../item/UnreadActionIndicator';

/** Names the thread that begins below a message, and leads back to where that message was written. */
export function ThreadDivider({ancestor, isLinkDisabled = false}: {ancestor: Ancestor; isLinkDisabled?: boolean}) {
    const {report, reportAction, shouldDisplayNewMarker} = ancestor;
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {isOffline} = useNetwork();
    const {isInNarrowPaneModal} = useResponsiveLayout();
    // Read here because hooks cannot be called in the press handler; openAncestor needs it to
    // judge whether the message is visible.
    const isArchived = useReportIsArchived(report.reportID);

    const openAncestor = () => {
        const {reportID} = report;
        const {reportActionID} = reportAction;
        if (isInNarrowPaneModal) {
            // The pane gets the report and the message in a single step, with backTo naming the
            // screen to return to. The return below keeps the steps back from running as well.
            Navigation.navigate(ROUTES.SEARCH_REPORT.getRoute({reportID, reportActionID, backTo: SCREENS.SEARCH.REPORT_RHP}));
            return;
        }
        // Goes to the report without naming a message, so the user arrives there even when the
        // second step is left out.
        Navigation.goBack(ROUTES.REPORT_WITH_ID.getRoute(reportID));
        // The message is named only if it can be expected in the list. ReportActionsView puts a
        // notice in place of the chat for a linked entry that it cannot find, and offline it does
        // so at once.
        if (!isOffline && shouldReportActionBeVisible(reportAction, reportActionID, canUserPerformWriteAction(report, isArchived))) {
            Navigation.goBack(ROUTES.REPORT_WITH_ID.getRoute(reportID, reportActionID));
        }
    };

    // The colour reaches the icon in both forms, but the text only when it is a link; disabled, it
    // keeps its supporting style.
    const label = (colour: string) => (
        <>
            <Icon src={icons['chat-bubble-reply']} extraSmall fill={colour} />
            <Text style={[styles.textLabelSupporting, !isLinkDisabled && {color: colour}]}>{translate('threads.thread')}</Text>
        </>
    );
    // Shared by the outer row and the button, because the button wraps icon and text in a box of
    // its own that would otherwise not lay them side by side.
    const row = [styles.flexRow, styles.alignItemsCenter, styles.gap2];
    // The marker's negative margins widen it by one page gutter on each side, while the plain line
    // stays within the margins of the row.
    return (
        <View dataSet={{[CONST.SELECTION_SCRAPER_HIDDEN_ELEMENT]: true}} style={[...row, styles.mh5, styles.mv2, styles.userSelectNone]}>
            {isLinkDisabled ? (
                label(theme.icon)
            ) : (
                <PressableWithoutFeedback
                    role={CONST.ROLE.BUTTON}
                    accessibilityLabel={translate('threads.thread')}
                    onPress={openAncestor}
                    style={row}
                >
                    {({hovered}) => label(hovered ? theme.linkHover : theme.link)}
                </PressableWithoutFeedback>
            )}
            {shouldDisplayNewMarker ? (
                <View style={[styles.flex1, {marginHorizontal: -variables.pageGutter}]}>
                    <UnreadActionIndicator reportActionID={reportAction.reportActionID} shouldHideThreadDividerLine />
                </View>
            ) : (
                <View style={styles.threadDividerLine} />
            )}
        </View>
    );
}
