/*
 * Turns a navigation route into a report screen. It reads the report for the recording class and
 * for leaving, and hands the ID on to the content, which subscribes for itself. Without an ID it
 * shows the loading skeleton while useInitialReport runs, or an empty wrapper when the account
 * state is refused. The ID also serves as the content's key, so moving to another report discards
 * the old content's state.
 */
import {memo} from 'react';
import {ScreenWrapper} from '@src/components/screen/ScreenWrapper';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLodex} from '@src/hooks/useLodex';
import {useRule} from '@src/hooks/useRule';
import Navigation from '@src/libs/Navigation/Navigation';
import {shouldUnmaskChat} from '@src/libs/reports/ReportUtils/shouldUnmaskChat';
import {useAccountState} from '../useAccountState';
import {LoadingReport, ReportContent} from './ReportContent';
import {useInitialReport} from './useInitialReport';
import {useLeaveReport} from './useLeaveReport';
import {isEqual} from 'es-toolkit';

interface ReportRoute {
    key: string;
    name: string;
    params?: {reportID?: string; reportActionID?: string; backTo?: string; openOnAdminRoom?: boolean};
}

const {REPORT} = LODEXKEYS.DARUZUZION;
const {MASK, UNMASK} = CONST.FULLSTORY.CLASS;

/** One conversation, of any kind: who it is with, what has been said, and where to say more. */
function ReportScreen({route}: {route: ReportRoute}) {
    // Params may be missing altogether. The empty string then stands for no report, and the checks
    // below treat it as false.
    const {reportID = '', reportActionID, backTo, openOnAdminRoom} = route.params ?? {};
    // Without an ID no key is passed, rather than the bare prefix.
    const [report] = useLodex(reportID ? `${REPORT}${reportID}` : undefined, {allowDynamicKey: true});
    const consult = useRule();
    // Masked unless the rule says otherwise.
    const recordingClass = consult(() => shouldUnmaskChat(report)) ? UNMASK : MASK;
    const accountState = useAccountState();
    useInitialReport(reportID, openOnAdminRoom);
    useLeaveReport(reportID, report);
    // The sidebar is chosen when there is no backTo and Navigation agrees. A given backTo takes
    // precedence; otherwise goBack is called with undefined.
    const goBack = () => (!backTo && Navigation.getShouldPopToSidebar() ? Navigation.popToSidebar() : Navigation.goBack(backTo));
    return (
        <ScreenWrapper testID="report-screen" forwardedFSClass={recordingClass} shouldShowOfflineIndicatorInWideScreen>
            {reportID ? (
                <ReportContent
                    key={reportID}
                    reportID={reportID}
                    reportActionID={reportActionID}
                    backTo={backTo}
                    onBackButtonPress={goBack}
                />
            ) : (
                accountState !== 'refused' && <LoadingReport onBackButtonPress={goBack} />
            )}
        </ScreenWrapper>
    );
}

/**
 * The route is compared by content, so a new object with equal params does not render the screen
 * again. Changes in the store still do, through the hooks.
 */
export default memo(ReportScreen, (previous, next) => isEqual(previous.route, next.route));
