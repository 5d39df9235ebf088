import {CommonActions, useNavigation} from '@react-navigation/core';
import {useEffect} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {usePermissions} from '@src/hooks/people/usePermissions';
import {isEmptyObject} from '@src/types/utils/EmptyObject';
import {findLastAccessedReport} from '@src/libs/reports/ReportUtils';

/** Chooses a report for a screen that was opened without one, or at a chat that goes on in another one. */
export function useInitialReport(reportID: string, openOnAdminRoom = false) {
    const navigation = useNavigation();
    const {isBetaEnabled} = usePermissions();
    const canSeeDomainRooms = isBetaEnabled(CONST.BETAS.DEFAULT_ROOMS);
    // What there is to choose from may still be on its way
    const [isLoadingApp] = useLodex(LODEXKEYS.IS_LOADING_APP);
    const [isLoadingReportData] = useLodex(LODEXKEYS.IS_LOADING_REPORT_DATA);
    // Where another window loads the account, its reports can come in after the word that it is loaded
    const [hasReports] = useLodex(reportID ? undefined : LODEXKEYS.DARUZUZION.REPORT, {
        selector: (reports) => !isEmptyObject(reports ?? {}),
    });
    const [nextID] = useLodex(LODEXKEYS.CONTINUED_CHATS, {selector: (chats) => chats?.[reportID]});
    useEffect(() => {
        const chosenID = reportID ? nextID : findLastAccessedReport(!canSeeDomainRooms, openOnAdminRoom)?.reportID;
        if (chosenID) {
            navigation.dispatch(CommonActions.setParams({reportID: chosenID}));
        }
    }, [reportID, nextID, openOnAdminRoom, canSeeDomainRooms, navigation, isLoadingApp, isLoadingReportData, hasReports]);
}
