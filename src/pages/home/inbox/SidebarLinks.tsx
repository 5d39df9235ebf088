/*
 * Draws the inbox: the ordered chats, with a panel over them while there are none. The IDs come
 * from useInboxOrderedReports, and the account state decides what the panel shows: a skeleton
 * while chats are still due, a notice when loading was refused, or the empty inbox. The list stays
 * mounted beneath the panel, so it needs no remount when the first chats arrive. A press on a row
 * goes through openReport, which drops presses that would lead nowhere new or come when the narrow
 * layout has already left the inbox.
 */
import {useDeferredValue, useEffect} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {contextMenuRef} from '@src/components/reports/ReportActionContextMenu/contextMenuRef';
import {OptionsListSkeletonView} from '@src/components/feedback/Skeletons';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useIsScreenFocused} from '@src/hooks/navigation/useIsScreenFocused';
import {useLocalize} from '@src/hooks/useLocalize';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useIsLong} from '@src/hooks/timing/useIsLong';
import {setSidebarLoaded} from '@src/libs/actions/platform/App';
import Navigation from '@src/libs/Navigation/Navigation';
import {useAccountState} from '../useAccountState';
import {EmptyInbox} from './EmptyInbox';
import {LHNOptionsList} from './LHNOptionsList';
import {UnloadedInbox} from './UnloadedInbox';
import {useInboxOrderedReports} from './useInboxOrderedReports';

/** The list of chats, and what a press on one of them does. */
export function SidebarLinks() {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    const isFocused = useIsScreenFocused();
    const accountState = useAccountState();
    const isLoadingAccount = accountState === 'loading';
    // The default applies until the account has a stored mode. The mode makes the rows compact and
    // is passed on to the empty inbox as well.
    const [priorityMode = CONST.PRIORITY_MODE.DEFAULT] = useLodex(LODEXKEYS.NVP_PRIORITY_MODE);
    const {orderedReportIDs, currentReportID} = useInboxOrderedReports();
    // The chats follow a moment after their records; an inbox that is about to fill isn't empty.
    const areChatsAwaited = useDeferredValue(isLoadingAccount);

    // A large account may take minutes on a slow line.
    const isSlow = useIsLong(isLoadingAccount && orderedReportIDs.length === 0);

    // The empty dependency list makes this run once, after the first render, and not again when
    // chats or layout change.
    useEffect(() => contextMenuRef.hideContextMenu(), []);

    // A press on the open chat does nothing, unless the route also points at one entry in it. Then
    // the chat is opened again by its ID alone, which drops that entry from the route.
    const openReport = (reportID: string) => {
        const isOnAction = !!Navigation.getTopmostReportActionId();
        if (Navigation.getTopmostReportId() === reportID && !isOnAction) {
            return;
        }
        // On a narrow layout a press counts only while the inbox is the active route, so a second
        // press that lands after the first has navigated opens nothing more.
        if (shouldUseNarrowLayout && !Navigation.isActiveRoute(ROUTES.HOME)) {
            return;
        }
        Navigation.navigate(ROUTES.REPORT_WITH_ID.getRoute(reportID));
    };

    // The status element stays in place while its text comes and goes, because screen readers
    // announce changes inside a live region they already know. The order of the choices below
    // matters: loading comes first, so neither the refusal nor the empty inbox shows while chats
    // may still arrive.
    return (
        <View
            role="region"
            accessibilityLabel={translate('sidebarScreen.listOfChats')}
            aria-hidden={shouldUseNarrowLayout && !isFocused ? true : undefined}
            style={[styles.flex1, styles.pRelative]}
        >
            <LHNOptionsList
                data={orderedReportIDs}
                currentReportID={currentReportID}
                onSelectRow={openReport}
                isCompact={priorityMode === CONST.PRIORITY_MODE.GSD}
                shouldDisableFocusOptions={shouldUseNarrowLayout}
                onFirstItemRendered={setSidebarLoaded}
            />
            {orderedReportIDs.length === 0 && (
                <View style={styles.fullScreen}>
                    <View role="status" style={{display: 'contents'}}>
                        {isSlow && (
                            <Text style={[styles.loadingMessage, styles.textAlignCenter, styles.p5]}>
                                {translate('common.thisIsTakingLongerThanExpected')}
                            </Text>
                        )}
                    </View>
                    {isLoadingAccount || areChatsAwaited ? (
                        <OptionsListSkeletonView shouldAnimate />
                    ) : accountState === 'refused' ? (
                        <UnloadedInbox />
                    ) : (
                        <EmptyInbox isInFocusMode={priorityMode === CONST.PRIORITY_MODE.GSD} />
                    )}
                </View>
            )}
        </View>
    );
}
