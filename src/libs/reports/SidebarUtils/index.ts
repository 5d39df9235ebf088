import {getOptionData} from './getOptionData';
import {getWelcomeMessage} from './getWelcomeMessage';
import {
    categorizeReportsForLHN,
    combineReportCategories,
    getReportsToDisplayInLHN,
    shouldDisplayReportInLHN,
    sortCategorizedReports,
    sortReportsToDisplayInLHN,
    updateReportsToDisplayInLHN,
} from './listing';
import {getReasonAndReportActionThatHasRedBrickRoad, shouldShowRedBrickRoad} from './redBrickRoad';

/** The rules of the inbox. */
export const SidebarUtils = {
    categorizeReportsForLHN,
    combineReportCategories,
    getOptionData,
    getReasonAndReportActionThatHasRedBrickRoad,
    getReportsToDisplayInLHN,
    getWelcomeMessage,
    shouldDisplayReportInLHN,
    shouldShowRedBrickRoad,
    sortCategorizedReports,
    sortReportsToDisplayInLHN,
    updateReportsToDisplayInLHN,
};

export type {DisplayedReports, DraftComments, ListedReport} from './listing';
