import SCREENS from '@src/constants/SCREENS';

/** The inbox and the chats. */
export const homePages = {
    [SCREENS.HOME]: () => import('./inbox/BaseSidebarScreen'),
    [SCREENS.REPORT]: () => import('./report/ReportScreen'),
    [SCREENS.SEARCH.REPORT_RHP]: () => import('./report/ReportScreen'),
};
