/** Looking at and mending single records. */
import {getUrlWithBackToParam, route, withQuery} from './route';

/**
 * Each value is a key of the single `DEBUG` stack in `debugStacks`, so the values must stay
 * distinct, and a new screen needs a row there to get a path in the pane.
 */
export const debugScreens = {
    DEBUG: {
        REPORT: 'Debug_Report',
        REPORT_ACTION: 'Debug_Report_Action',
        REPORT_ACTION_CREATE: 'Debug_Report_Action_Create',
        DETAILS_CONSTANT_PICKER_PAGE: 'Debug_Details_Constant_Picker',
        DETAILS_DATE_TIME_PICKER_PAGE: 'Debug_Details_Date_Time_Picker',
        TRANSACTION: 'Debug_Transaction',
        TRANSACTION_VIOLATION_CREATE: 'Debug_Transaction_Violation_Create',
        TRANSACTION_VIOLATION: 'Debug_Transaction_Violation',
    },
} as const;

/**
 * `DEBUG_TRANSACTION_TAB_VIOLATIONS` builds the address that `DEBUG_TRANSACTION` gives with
 * 'violations' as its tab, so it has no screen or stack row of its own. An `index` of 0 survives,
 * because only undefined and empty values are dropped: `DEBUG_TRANSACTION_VIOLATION.getRoute('5',
 * 0)` ends in 'violations/0'.
 */
export const debugRoutes = {
    DEBUG_REPORT: route('debug/report/:reportID/:tab?'),
    DEBUG_REPORT_ACTION: route('debug/report/:reportID/actions/:reportActionID'),
    DEBUG_REPORT_ACTION_CREATE: route('debug/report/:reportID/actions/create'),
    DETAILS_CONSTANT_PICKER_PAGE: {
        route: 'debug/:formType/details/constant/:fieldName',
        // The value and policy go in the query, outside the template. `getRoute('report',
        // 'currency', 'USD', undefined, '/home')` gives
        // 'debug/report/details/constant/currency?fieldValue=USD&backTo=%2Fhome'. An empty
        // `fieldValue` is left out, so the address doesn't distinguish it from an unset one.
        getRoute: (formType: string, fieldName: string, fieldValue?: string, policyID?: string, backTo?: string) =>
            getUrlWithBackToParam(withQuery(`debug/${formType}/details/constant/${fieldName}`, {fieldValue, policyID}), backTo),
    },
    DETAILS_DATE_TIME_PICKER_PAGE: {
        route: 'debug/details/datetime/:fieldName',
        // The value is encoded for the query: `getRoute('created', '10:30')` ends in
        // 'created?fieldValue=10%3A30'. The return target is the third argument here, not the
        // fifth as in the constant picker.
        getRoute: (fieldName: string, fieldValue?: string, backTo?: string) =>
            getUrlWithBackToParam(withQuery(`debug/details/datetime/${fieldName}`, {fieldValue}), backTo),
    },
    DEBUG_TRANSACTION: route('debug/transaction/:transactionID/:tab?'),
    DEBUG_TRANSACTION_TAB_VIOLATIONS: route('debug/transaction/:transactionID/violations'),
    DEBUG_TRANSACTION_VIOLATION_CREATE: route('debug/transaction/:transactionID/violations/create'),
    DEBUG_TRANSACTION_VIOLATION: route('debug/transaction/:transactionID/violations/:index'),
} as const;

/** Right-hand panes: each stack's screens in order, with their paths. */
export const debugStacks = {
    DEBUG: {
        [debugScreens.DEBUG.REPORT]: debugRoutes.DEBUG_REPORT.route,
        [debugScreens.DEBUG.REPORT_ACTION]: debugRoutes.DEBUG_REPORT_ACTION.route,
        [debugScreens.DEBUG.REPORT_ACTION_CREATE]: debugRoutes.DEBUG_REPORT_ACTION_CREATE.route,
        [debugScreens.DEBUG.DETAILS_CONSTANT_PICKER_PAGE]: debugRoutes.DETAILS_CONSTANT_PICKER_PAGE.route,
        [debugScreens.DEBUG.DETAILS_DATE_TIME_PICKER_PAGE]: debugRoutes.DETAILS_DATE_TIME_PICKER_PAGE.route,
        [debugScreens.DEBUG.TRANSACTION]: debugRoutes.DEBUG_TRANSACTION.route,
        [debugScreens.DEBUG.TRANSACTION_VIOLATION_CREATE]: debugRoutes.DEBUG_TRANSACTION_VIOLATION_CREATE.route,
        [debugScreens.DEBUG.TRANSACTION_VIOLATION]: debugRoutes.DEBUG_TRANSACTION_VIOLATION.route,
    },
} as const;
