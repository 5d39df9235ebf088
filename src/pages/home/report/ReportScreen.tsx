import {isEqual} from 'es-toolkit';
import {memo, useEffect, useRef, useState} from 'react';
import {useLodex} from '@lodex';
import {ActionListContext} from '@src/components/chatContexts';
import type {ListHandle} from '@src/components/FlatList';
import {NotFoundPage} from '@src/components/NotFoundPage';
import {ScreenWrapper} from '@src/components/ScreenWrapper';
import {ReportHeaderSkeletonView} from '@src/components/Skeletons';
import {View} from '@src/components/View';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useThemeStyles} from '@src/hooks/useThemeStyles';
import {openReport} from '@src/libs/actions/ReportChatActions';
import Navigation from '@src/libs/Navigation/Navigation';
import {canAccessReport} from '@src/libs/ReportUtils';
import {HeaderView} from './HeaderView';
import {ReportActionsSkeletonView} from './list/ReportActionsSkeletonView';
import {ReportActionsView} from './list/ReportActionsView';
import {ReportFooter} from './ReportFooter';
import {useReportIsArchived} from './useReportIsArchived';

interface ReportRoute {
    key: string;
    name: string;
    params?: {reportID?: string; reportActionID?: string; backTo?: string};
}

const {REPORT, REPORT_METADATA} = LODEXKEYS.DARUZUZION;

interface ReportContentProps {
    reportID: string;
    reportActionID?: string;
}

function ReportContent({reportID, reportActionID}: ReportContentProps) {
    const styles = useThemeStyles();
    const [report] = useLodex(`${REPORT}${reportID}`);
    const [betas] = useLodex(LODEXKEYS.BETAS);
    const [metadata] = useLodex(`${REPORT_METADATA}${reportID}`);
    const isArchived = useReportIsArchived(reportID);
    const flatListRef = useRef<ListHandle>(null);
    const [scrollPosition, setScrollPosition] = useState<{offset: number} | null>(null);
    const isLoaded = !!report?.reportID;
    const isLoading = metadata?.isLoadingInitialReportActions ?? true;

    useEffect(() => {
        openReport(reportID, reportActionID);
    }, [reportID, reportActionID]);

    if (!isLoaded && isLoading) {
        return (
            <View style={styles.flex1}>
                <ReportHeaderSkeletonView onBackButtonPress={() => Navigation.goBack()} />
                <ReportActionsSkeletonView />
            </View>
        );
    }
    if (!isLoaded || !canAccessReport(report, betas, isArchived)) {
        return <NotFoundPage isReportRelatedPage />;
    }
    return (
        <ActionListContext value={{flatListRef, scrollPosition, setScrollPosition}}>
            <HeaderView report={report} />
            <ReportActionsView
                report={report}
                reportMetadata={{isLoadingInitialReportActions: true, ...metadata}}
                reportActionID={reportActionID}
            />
            <ReportFooter report={report} />
        </ActionListContext>
    );
}

/** One conversation, of any kind: who it is with, what has been said, and where to say more. */
function ReportScreen({route}: {route: ReportRoute}) {
    const {reportID = '', reportActionID} = route.params ?? {};
    return (
        <ScreenWrapper testID="report-screen">
            {!!reportID && <ReportContent key={reportID} reportID={reportID} reportActionID={reportActionID} />}
        </ScreenWrapper>
    );
}

export default memo(ReportScreen, (previous, next) => isEqual(previous.route, next.route));
