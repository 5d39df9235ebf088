/*
 * Begins the flow that creates an expense. The start functions first clear what an earlier flow
 * left and then open a create page; initMoneyRequest writes the draft with which the flow works.
 * These flows share one fixed transaction ID, so anything not cleared would show up in the next
 * one. What a draft holds at first depends on its request type, which beginKind and its helpers
 * work out from the report, its workspace and the rates used last.
 */
import {format, startOfDay} from 'date-fns';
import Lodex, {setUpdate} from '@lodex';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {clearDraftValues} from '@src/libs/actions/interface/FormActions';
import {rand64} from '@src/libs/basics/NumberUtils';
import {Performance} from '@src/libs/diagnostics/Telemetry/Performance';
import {DistanceRequestUtils} from '@src/libs/expenses/distance/DistanceRequestUtils';
import {getDefaultAttendees} from '@src/libs/expenses/flow/getDefaultAttendees';
import Navigation from '@src/libs/Navigation/Navigation';
import {isPolicyExpenseChat} from '@src/libs/reports/ReportUtils';
import {forgetUnstoredDraft, NEW_AMOUNT} from '@src/libs/store/unstoredDrafts';
import {getUsualCategory} from '@src/libs/workspaces/CategoryUtils';
import {getPerDiemCustomUnit, getPolicy, takesExpenses} from '@src/libs/workspaces/PolicyUtils';
import type {PersonalDetails} from '@src/types/lodex/people/PersonalDetails';
import type {Policy} from '@src/types/lodex/workspaces/Policy';
import type {Report} from '@src/types/lodex/reports/Report';
import type {IOURequestType, Transaction, TransactionComment} from '@src/types/lodex/expenses/Transaction';
import type {ValueOf} from '@src/types/utils/ValueOf';
import {createDraftTransaction, removeBackupTransaction, removeDraftTransactions} from '../TransactionDraftActions';
import {mergeDraft} from './mergeDraft';

const {ACTION, OPTIMISTIC_TRANSACTION_ID, REQUEST_TYPE} = CONST.IOU;

/** Every flow has the same addresses, so a step left open by a closed window would lend its text to the next one. */
const STEP_FORMS = [
    LODEXKEYS.FORMS.MONEY_REQUEST_DESCRIPTION_FORM,
    LODEXKEYS.FORMS.MONEY_REQUEST_MERCHANT_FORM,
    LODEXKEYS.FORMS.MONEY_REQUEST_DATE_FORM,
    LODEXKEYS.FORMS.MONEY_REQUEST_TIME_FORM,
    LODEXKEYS.FORMS.MONEY_REQUEST_SUBRATE_FORM,
    LODEXKEYS.FORMS.MONEY_REQUEST_COMPANY_INFO_FORM,
] as const;

type IOUType = ValueOf<typeof CONST.IOU.TYPE>;

interface InitMoneyRequestParams {
    reportID: string;
    policy?: Policy;
    isFromGlobalCreate?: boolean;
    /** Given by the page with which a flow begins, to know its draft again. */
    startReportID?: string;
    /**
     * The type that the present draft has. If it is absent it differs from the new one, so a whole
     * new draft is made.
     */
    currentIouRequestType?: IOURequestType;
    newIouRequestType: IOURequestType;
    report?: Report;
    parentReport?: Report;
    /**
     * An empty date counts as none, and today is used.
     */
    currentDate?: string;
    lastSelectedDistanceRates?: Record<string, string>;
    currentUserPersonalDetails?: PersonalDetails;
}

const getPolicies = () => Object.values(Lodex.getCached(LODEXKEYS.DARUZUZION.POLICY) ?? {});

/**
 * Gives the rate with which a distance begins. Undefined means that it is still open, and
 * beginDistance then leaves the custom unit out of the draft.
 */
function getFirstRateID({reportID, policy, isFromGlobalCreate, report, parentReport, lastSelectedDistanceRates}: InitMoneyRequestParams) {
    if (isFromGlobalCreate) {
        // With a workspace to file in, the rate waits until the user has said whom the expense is for.
        const hasWorkspace = getPolicies().some((one) => takesExpenses(one) && one.isPolicyExpenseChatEnabled);
        return hasWorkspace ? undefined : CONST.CUSTOM_UNITS.FAKE_P2P_ID;
    }
    // The parent counts too, so a report below a workspace chat gets its rate as one in a
    // workspace.
    const isInWorkspace = isPolicyExpenseChat(report) || isPolicyExpenseChat(parentReport);
    return DistanceRequestUtils.getCustomUnitRateID({reportID, isPolicyExpenseChat: isInWorkspace, policy, lastSelectedDistanceRates});
}

function beginDistance(params: InitMoneyRequestParams): TransactionComment {
    const customUnitRateID = getFirstRateID(params);
    // A route begins with two empty stops, its start and its end. A distance typed by hand has no
    // stops, so it gets none below.
    const waypoints = {waypoint0: {keyForList: 'start_waypoint'}, waypoint1: {keyForList: 'stop_waypoint'}};
    return {
        ...(customUnitRateID && {customUnit: {customUnitRateID, quantity: null}}),
        ...(params.newIouRequestType !== REQUEST_TYPE.DISTANCE_MANUAL && {waypoints}),
    };
}

/** What a draft of one request type begins with, beside what all have. */
function beginKind(params: InitMoneyRequestParams): Pick<Transaction, 'comment' | 'category'> {
    const {newIouRequestType, isFromGlobalCreate, report, parentReport} = params;
    // Compares by prefix, so the map and manual kinds of distance come here as well as the plain
    // one, as long as their values begin alike.
    if (newIouRequestType.startsWith(REQUEST_TYPE.DISTANCE)) {
        return {comment: beginDistance(params)};
    }
    // The remaining types add nothing of their own, and the draft keeps the common defaults.
    if (newIouRequestType !== REQUEST_TYPE.PER_DIEM) {
        return {};
    }
    // A trip begins as a single day, with today at midnight as both its start and its end.
    const today = format(startOfDay(new Date()), CONST.DATE.FNS_DATE_TIME_FORMAT_STRING);
    // From the global button no workspace is settled yet, so the custom unit ID stays undefined
    // until a destination brings one.
    const policy = isFromGlobalCreate ? undefined : getPolicy(report?.policyID ?? parentReport?.policyID);
    const unit = getPerDiemCustomUnit(policy);
    return {
        comment: {customUnit: {attributes: {dates: {start: today, end: today}}, customUnitID: unit?.customUnitID}},
        category: getUsualCategory(policy, unit),
    };
}

/** Begins the draft anew for another request type, and gives it. For the same type, what was entered stays. */
export function initMoneyRequest(params: InitMoneyRequestParams): Transaction | undefined {
    const {reportID, policy, isFromGlobalCreate, startReportID, currentIouRequestType, newIouRequestType, currentDate} = params;
    // The personal policy serves the currency alone: that of the given policy comes first, then
    // the personal one, then US dollars.
    const personalPolicy = getPolicies().find((one) => one?.type === CONST.POLICY.TYPE.PERSONAL);
    const shared = {
        transactionID: OPTIMISTIC_TRANSACTION_ID,
        reportID,
        isFromGlobalCreate,
        startReportID,
        created: currentDate || format(new Date(), CONST.DATE.FNS_FORMAT_STRING),
        currency: policy?.outputCurrency ?? personalPolicy?.outputCurrency ?? CONST.CURRENCY.USD,
    };
    void removeDraftTransactions(true);
    // The merge touches just the shared fields, so amount, merchant and comment stay, while the
    // date and currency are set again. Callers must expect undefined here, as beginScan does.
    if (currentIouRequestType === newIouRequestType) {
        void mergeDraft(OPTIMISTIC_TRANSACTION_ID, shared);
        return undefined;
    }
    const {comment, category} = beginKind(params);
    // The comment of the type is spread after the attendees, so stops or a custom unit join them
    // without replacing them. The flow ID is drawn anew for each draft, which tells apart flows
    // that share the transaction ID.
    const draft: Transaction = {
        ...shared,
        flowID: rand64(),
        amount: CONST.IOU.DEFAULT_AMOUNT,
        merchant: CONST.TRANSACTION.PARTIAL_TRANSACTION_MERCHANT,
        comment: {attendees: getDefaultAttendees(params.currentUserPersonalDetails), ...comment},
        category,
        iouRequestType: newIouRequestType,
    };
    // Left by a window that closed during a change of stops, it would replace this draft.
    removeBackupTransaction(OPTIMISTIC_TRANSACTION_ID);
    createDraftTransaction(draft);
    // Handing the draft back lets a caller such as beginScan go on without reading it from the
    // store.
    return draft;
}

/**
 * Taken from the function that receives it, so the two cannot drift apart.
 */
type Drafts = Parameters<typeof removeDraftTransactions>[1];

/** Leaves nothing of an earlier flow. */
export function clearMoneyRequest(transactionID: string, skipConfirmation = false, drafts?: Drafts) {
    // Must run before the next flow writes its draft, since it empties that same key. The start
    // functions therefore call it before they navigate, and beginScan before initMoneyRequest.
    const {SKIP_CONFIRMATION, TRANSACTION_DRAFT} = LODEXKEYS.DARUZUZION;
    void removeDraftTransactions(false, drafts);
    forgetUnstoredDraft(NEW_AMOUNT);
    STEP_FORMS.forEach(clearDraftValues);
    // The skip flag is written even when it is false; otherwise a true from an earlier flow would
    // still hold.
    void Lodex.update([
        setUpdate(`${TRANSACTION_DRAFT}${transactionID}`, null),
        setUpdate(`${SKIP_CONFIRMATION}${transactionID}`, skipConfirmation),
    ]);
}

/**
 * Partial, because some request types have no tab of their own; those who look one up fall back to
 * a general create route.
 */
type StartRoutes = Partial<Record<IOURequestType, Pick<typeof ROUTES.MONEY_REQUEST_CREATE, 'getRoute'>>>;

const EXPENSE_TABS: StartRoutes = {
    [REQUEST_TYPE.MANUAL]: ROUTES.MONEY_REQUEST_CREATE_TAB_MANUAL,
    [REQUEST_TYPE.SCAN]: ROUTES.MONEY_REQUEST_CREATE_TAB_SCAN,
    [REQUEST_TYPE.DISTANCE]: ROUTES.MONEY_REQUEST_CREATE_TAB_DISTANCE,
};

const DISTANCE_TABS: StartRoutes = {
    [REQUEST_TYPE.DISTANCE_MAP]: ROUTES.DISTANCE_REQUEST_CREATE_TAB_MAP,
    [REQUEST_TYPE.DISTANCE_MANUAL]: ROUTES.DISTANCE_REQUEST_CREATE_TAB_MANUAL,
};

// oxlint-disable-next-line eslint/max-params -- called like this by others
export function startMoneyRequest(
    iouType: IOUType,
    reportID: string,
    requestType?: IOURequestType,
    skipConfirmation = false,
    backToReport?: string,
    drafts?: Drafts,
) {
    // Marked before the clearing, so that the measured time includes it.
    Performance.markStart(CONST.TIMING.OPEN_CREATE_EXPENSE);
    clearMoneyRequest(OPTIMISTIC_TRANSACTION_ID, skipConfirmation, drafts);
    // A type that is missing from the table, such as the per diem one, opens the general create
    // page, just as no type does.
    const start = (requestType && EXPENSE_TABS[requestType]) ?? ROUTES.MONEY_REQUEST_CREATE;
    Navigation.navigate(start.getRoute(ACTION.CREATE, iouType, OPTIMISTIC_TRANSACTION_ID, reportID, backToReport));
}

/**
 * Works like startMoneyRequest but with the distance pages, and without a timing mark. The plain
 * distance type is not in its table, so it opens the general distance page.
 */
export function startDistanceRequest(
    iouType: IOUType,
    reportID: string,
    requestType?: IOURequestType,
    skipConfirmation = false,
    backToReport?: string,
) {
    clearMoneyRequest(OPTIMISTIC_TRANSACTION_ID, skipConfirmation);
    const start = (requestType && DISTANCE_TABS[requestType]) ?? ROUTES.DISTANCE_REQUEST_CREATE;
    Navigation.navigate(start.getRoute(ACTION.CREATE, iouType, OPTIMISTIC_TRANSACTION_ID, reportID, backToReport));
}

/** Leads back to the step with which a flow began. */
export function openCreateStartStep(
    requestType: IOURequestType,
    iouType: IOUType,
    transactionID: string,
    reportID: string,
    backToReport?: string,
) {
    // The two tables have no type in common, so the order of the lookups does not matter. The
    // plain distance type leads to the tab among the expense tabs.
    const start = EXPENSE_TABS[requestType] ?? DISTANCE_TABS[requestType] ?? ROUTES.MONEY_REQUEST_CREATE;
    // Nothing is cleared here, so the draft is still there when the user is back at the first
    // step.
    Navigation.goBack(start.getRoute(ACTION.CREATE, iouType, transactionID, reportID, backToReport));
}

/** The older names of two flows, which links may still carry. */
const PRESENT_NAMES: Partial<Record<IOUType, IOUType>> = {
    [CONST.IOU.TYPE.REQUEST]: CONST.IOU.TYPE.SUBMIT,
    [CONST.IOU.TYPE.SEND]: CONST.IOU.TYPE.PAY,
};

/**
 * Translates an older name before it gets into the route: a request opens as a submit and a send
 * as a pay. Types not in the table pass unchanged.
 */
export function openParticipantsStep(iouType: IOUType, transactionID: string, reportID: string) {
    Navigation.navigate(
        ROUTES.MONEY_REQUEST_STEP_PARTICIPANTS.getRoute(ACTION.CREATE, PRESENT_NAMES[iouType] ?? iouType, transactionID, reportID),
    );
}
