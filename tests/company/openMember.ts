/*
 * Opens the client of one person and merges the exports of many application modules into one
 * object, so that the other files reach actions and helpers alike as methods of a member. The
 * imports stand inside the callback given to `openClientOf`, so the modules are loaded when it
 * runs and not when this file is. Spreads that come later win: if two modules export the same
 * name, the member has only that of the module listed last, which makes the order of the lines
 * matter.
 */
import type {RunningService} from '../../service';
import {openClientOf} from '../companyClient';

/** The client of somebody who works in a company, with all that its screens ask and do. */
export const openMember = (service: RunningService, login: string) =>
    openClientOf(service, login, async () => ({
        ...(await import('@src/libs/actions/cards/companyCards')),
        ...(await import('@src/libs/actions/expenses/create')),
        ...(await import('@src/libs/actions/expenses/deleteAppReport')),
        ...(await import('@src/libs/actions/expenses/duplicates')),
        ...(await import('@src/libs/actions/expenses/edit')),
        ...(await import('@src/libs/actions/expenses/exportReport')),
        ...(await import('@src/libs/actions/expenses/hold')),
        ...(await import('@src/libs/actions/expenses/mergeTransaction')),
        ...(await import('@src/libs/actions/expenses/moveExpensesToReport')),
        ...(await import('@src/libs/actions/expenses/pay')),
        ...(await import('@src/libs/actions/expenses/remove')),
        ...(await import('@src/libs/actions/expenses/split')),
        ...(await import('@src/libs/actions/expenses/tracked')),
        ...(await import('@src/libs/actions/expenses/workflow')),
        ...(await import('@src/libs/actions/people/UserAccountActions')),
        ...(await import('@src/libs/actions/people/VacationDelegateActions')),
        ...(await import('@src/libs/actions/reports/changeReportWorkspace')),
        ...(await import('@src/libs/actions/workspaces')),
        ...(await import('@src/libs/actions/payments/PaymentMethodActions')),
        ...(await import('@src/libs/actions/payments/personalBankAccount')),
        ...(await import('@src/libs/cards/CardUtils')),
        ...(await import('@src/libs/expenses/duplicates')),
        ...(await import('@src/libs/expenses/findExpenseEntry')),
        ...(await import('@src/libs/expenses/merge')),
        ...(await import('@src/libs/expenses/splits/getSplitProblem')),
        ...(await import('@src/libs/expenses/TransactionUtils')),
        ...(await import('@src/libs/formats/LocalePhoneNumber')),
        ...(await import('@src/libs/formats/Localize')),
        ...(await import('@src/libs/payments/getMissingForPayment')),
        ...(await import('@src/libs/payments/getPaymentOptions')),
        ...(await import('@src/libs/payments/PaymentUtils')),
        ...(await import('@src/libs/people/PersonalDetailsUtils')),
        ...(await import('@src/libs/reports/PrimaryReportActionUtils')),
        ...(await import('@src/libs/reports/ReportActionsUtils')),
        ...(await import('@src/libs/reports/ReportUtils')),
        ...(await import('@src/libs/reports/SecondaryReportActionUtils')),
        ...(await import('@src/libs/workspaces/PolicyUtils')),
        ...(await import('@src/libs/workspaces/WorkflowUtils')),
        ...(await import('@src/libs/search/SearchUIUtils/typeMenu')),
    }));
/**
 * Taken from what `openMember` resolves to, so a module added to or dropped from its list changes
 * this type at once, and code that uses a function no longer there fails the type check. Files
 * that need it only as a type load nothing by importing it.
 */
export type Member = Awaited<ReturnType<typeof openMember>>;

/** What a member may do now, by a name for the story. */
export type Steps = Record<string, () => unknown>;
