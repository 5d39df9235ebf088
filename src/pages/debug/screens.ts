/*
 * Maps the screen names of the debug pages to functions that import them. As each import stands
 * inside a function, a page's module is requested when its entry is called, not when this table is
 * loaded.
 */
import SCREENS from '@src/constants/SCREENS';

/** The stored records behind a report, to look at and to change by hand. */
export const debugPages = {
    [SCREENS.DEBUG.REPORT]: () => import('./DebugReportPage'),
    [SCREENS.DEBUG.REPORT_ACTION]: () => import('./DebugReportActionPage'),
    [SCREENS.DEBUG.REPORT_ACTION_CREATE]: () => import('./DebugReportActionCreatePage'),
    [SCREENS.DEBUG.DETAILS_CONSTANT_PICKER_PAGE]: () => import('./details/DebugDetailsConstantPickerPage'),
    [SCREENS.DEBUG.DETAILS_DATE_TIME_PICKER_PAGE]: () => import('./details/DebugDetailsDateTimePickerPage'),
    [SCREENS.DEBUG.TRANSACTION]: () => import('./DebugTransactionPage'),
    [SCREENS.DEBUG.TRANSACTION_VIOLATION_CREATE]: () => import('./DebugTransactionViolationCreatePage'),
    [SCREENS.DEBUG.TRANSACTION_VIOLATION]: () => import('./DebugTransactionViolationPage'),
};
