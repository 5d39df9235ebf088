/*
 * Maps screen names to functions that import a page only when called; three of the names lead to
 * the same ReportScreen module.
 */
import SCREENS from '@src/constants/SCREENS';

/** The inbox and the chats. */
export const homePages = {
    [SCREENS.HOME]: () => import('./inbox/BaseSidebarScreen'),
    [SCREENS.TRANSACTION_DUPLICATE.REVIEW]: () => import('./duplicates/TransactionDuplicateReview'),
    [SCREENS.REPORT]: () => import('./report/ReportScreen'),
    [SCREENS.SEARCH.REPORT_RHP]: () => import('./report/ReportScreen'),
    [SCREENS.SEARCH.MONEY_REQUEST_REPORT]: () => import('./report/SearchMoneyRequestReportPage'),
};
