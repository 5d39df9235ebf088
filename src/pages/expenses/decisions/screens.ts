import SCREENS from '@src/constants/SCREENS';

/** What is asked before a report or an expense is held, rejected or handed on. */
export const decisionPages = {
    [SCREENS.MONEY_REQUEST.HOLD]: () => import('./ExpenseReasonPage'),
    [SCREENS.MONEY_REQUEST.REJECT]: () => import('./ExpenseReasonPage'),
    [SCREENS.SEARCH.MONEY_REQUEST_REPORT_HOLD_TRANSACTIONS]: () => import('./SearchHoldReasonPage'),
    [SCREENS.SEARCH.TRANSACTION_HOLD_REASON_RHP]: () => import('./SearchHoldReasonPage'),
    [SCREENS.REPORT_CHANGE_APPROVER.ROOT]: () => import('./ChangeApproverPage'),
    [SCREENS.REPORT_CHANGE_APPROVER.ADD_APPROVER]: () => import('./ChangeApproverPage'),
};
