/*
 * Maps each screen of the expense flow to a function that imports its page on demand. Screens that
 * share a module call the same loader, and repeated imports of a module yield the one already
 * loaded. Modules holding several pages go through pageOf, which presents one named export as the
 * default; the others are handed over whole. Where several screens map to one page, that page has
 * to tell them apart by its route.
 */
import type {ComponentType} from 'react';
import SCREENS from '@src/constants/SCREENS';

const {MONEY_REQUEST: STEPS} = SCREENS;

/** One of the pages that share a file. */
const pageOf =
    <Name extends string>(load: () => Promise<Record<Name, ComponentType<never>>>, name: Name) =>
    async () => ({default: (await load())[name]});

/**
 * The create screens and their tabs, distance ones included, all resolve to this one page, so
 * switching the loader for one of them would split them between components.
 */
const loadStart = () => import('./IOURequestStartPage');
/**
 * Opening the merchant, description or date step loads all three. The name given to pageOf is
 * checked against the module's exports, so a misspelt one does not compile.
 */
const loadTexts = () => import('./fields/textSteps');
const loadCoding = () => import('./fields/codingSteps');
const loadPeople = () => import('./fields/peopleSteps');
/**
 * Besides the flow's own report steps, this module provides the page with which the search screens
 * change a report.
 */
const loadReports = () => import('./fields/reportSteps');
/**
 * Three pages serve six screens: each step has a plain screen and an edit screen, and the
 * component compares its route name to decide where to go after saving.
 */
const loadPerDiem = () => import('./perDiem/perDiemSteps');
const loadInvoice = () => import('./invoiceSteps');
/**
 * Used by the verification screens of the confirmation, the report and the search, which all show
 * the same page.
 */
const loadVerification = () => import('./PaymentVerifyAccountPage');

/** The steps that make an expense, most of which also edit a saved one. */
export const expenseFlowPages = {
    // The start screen has a page of its own and does not use the loader of the create screens.
    [STEPS.START]: () => import('./IOURequestRedirectToStartPage'),
    [STEPS.CREATE]: loadStart,
    [STEPS.CREATE_TAB_MANUAL]: loadStart,
    [STEPS.CREATE_TAB_SCAN]: loadStart,
    [STEPS.CREATE_TAB_DISTANCE]: loadStart,
    [STEPS.DISTANCE_CREATE]: loadStart,
    [STEPS.DISTANCE_CREATE_TAB_MAP]: loadStart,
    [STEPS.DISTANCE_CREATE_TAB_MANUAL]: loadStart,
    // These imports are handed over whole, so each of these modules must keep its page as the
    // default export.
    [STEPS.STEP_AMOUNT]: () => import('./IOURequestStepAmount'),
    [STEPS.STEP_CURRENCY]: () => import('./IOURequestStepCurrency'),
    [STEPS.STEP_PARTICIPANTS]: () => import('./IOURequestStepParticipants'),
    [STEPS.STEP_CONFIRMATION]: () => import('./confirmation/IOURequestStepConfirmation'),
    [STEPS.STEP_MERCHANT]: pageOf(loadTexts, 'IOURequestStepMerchant'),
    [STEPS.STEP_DESCRIPTION]: pageOf(loadTexts, 'IOURequestStepDescription'),
    [STEPS.STEP_DATE]: pageOf(loadTexts, 'IOURequestStepDate'),
    [STEPS.STEP_CATEGORY]: pageOf(loadCoding, 'IOURequestStepCategory'),
    [STEPS.STEP_TAG]: pageOf(loadCoding, 'IOURequestStepTag'),
    [STEPS.STEP_TAX_RATE]: pageOf(loadCoding, 'IOURequestStepTaxRatePage'),
    [STEPS.STEP_TAX_AMOUNT]: pageOf(loadCoding, 'IOURequestStepTaxAmount'),
    [STEPS.STEP_DISTANCE_RATE]: pageOf(loadCoding, 'IOURequestStepDistanceRate'),
    [STEPS.STEP_ATTENDEES]: pageOf(loadPeople, 'IOURequestStepAttendees'),
    [STEPS.STEP_ACCOUNTANT]: pageOf(loadPeople, 'IOURequestStepAccountant'),
    [STEPS.STEP_REPORT]: pageOf(loadReports, 'IOURequestStepReport'),
    [STEPS.EDIT_REPORT]: pageOf(loadReports, 'IOURequestEditReport'),
    [SCREENS.SEARCH.TRANSACTIONS_CHANGE_REPORT_SEARCH_RHP]: pageOf(loadReports, 'SearchTransactionsChangeReport'),
    [STEPS.STEP_SEND_FROM]: pageOf(loadInvoice, 'IOURequestStepSendFrom'),
    [STEPS.STEP_COMPANY_INFO]: pageOf(loadInvoice, 'IOURequestStepCompanyInfo'),
    [STEPS.STEP_DESTINATION]: pageOf(loadPerDiem, 'IOURequestStepDestination'),
    [STEPS.STEP_DESTINATION_EDIT]: pageOf(loadPerDiem, 'IOURequestStepDestination'),
    [STEPS.STEP_TIME]: pageOf(loadPerDiem, 'IOURequestStepTime'),
    [STEPS.STEP_TIME_EDIT]: pageOf(loadPerDiem, 'IOURequestStepTime'),
    [STEPS.STEP_SUBRATE]: pageOf(loadPerDiem, 'IOURequestStepSubrate'),
    [STEPS.STEP_SUBRATE_EDIT]: pageOf(loadPerDiem, 'IOURequestStepSubrate'),
    [STEPS.STATE_SELECTOR]: pageOf(() => import('@src/components/forms/AddressForm'), 'StateSelectionPage'),
    [SCREENS.NEW_REPORT_WORKSPACE_SELECTION]: () => import('./NewReportWorkspacePage'),
    [STEPS.STEP_CONFIRMATION_VERIFY_ACCOUNT]: loadVerification,
    [SCREENS.REPORT_VERIFY_ACCOUNT]: loadVerification,
    [SCREENS.SEARCH.MONEY_REQUEST_REPORT_VERIFY_ACCOUNT]: loadVerification,
    [SCREENS.SEARCH.REPORT_VERIFY_ACCOUNT]: loadVerification,
    [SCREENS.SEARCH.ROOT_VERIFY_ACCOUNT]: loadVerification,
};
