/*
 * Opens a new expense or distance on a tabbed page and keeps the draft transaction in line with
 * the selected tab. StartTabs derives the available tabs, the policy and the current tab from the
 * route, the chat and stored values, then checks whether the stored draft fits them. If it does
 * not, an effect begins a new draft, and the body of the tab is drawn once a fitting draft exists.
 * Dropped receipts take a shorter way: they switch to scanning, begin a draft and go straight to
 * the next step. When the page is unmounted, drafts are removed unless another expense flow is
 * already open.
 */
import {useIsFocused} from '@react-navigation/core';
import {useEffect, useEffectEvent, useState} from 'react';
import {icons} from '@src/assets/icons';
import {TabSelector} from '@src/components/controls/TabSelector';
import {StepScreenWrapper} from '@src/components/expenses/steps';
import {FullScreenLoadingIndicator} from '@src/components/feedback/FullScreenLoadingIndicator';
import {DragAndDropProvider, getDroppedFiles} from '@src/components/media/DragAndDrop';
import {PageAccessGuard} from '@src/components/workspaces/PageAccessGuard';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import SCREENS from '@src/constants/SCREENS';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useFilesValidation} from '@src/hooks/files/useFilesValidation';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useReportIsArchived} from '@src/hooks/reports/useReportIsArchived';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {useDefaultExpensePolicy} from '@src/hooks/workspaces/useDefaultExpensePolicy';
import {usePolicy} from '@src/hooks/workspaces/usePolicy';
import {addReceiptDrafts, initMoneyRequest} from '@src/libs/actions/expenses/draft';
import {goToNextStep} from '@src/libs/actions/expenses/flow';
import {removeDraftTransactions} from '@src/libs/actions/expenses/TransactionDraftActions';
import {setSelectedTab} from '@src/libs/actions/interface/Tab';
import {Performance} from '@src/libs/diagnostics/Telemetry/Performance';
import {getInvoicePolicy} from '@src/libs/expenses/flow/getInvoicePolicy';
import {getMoneyRequestParticipantsFromReport} from '@src/libs/expenses/flow/getMoneyRequestParticipantsFromReport';
import {keepTypingForField} from '@src/libs/focus/earlyTyping';
import Navigation from '@src/libs/Navigation/Navigation';
import type {PageProps} from '@src/libs/Navigation/types';
import {getDisplayNameForParticipant, getParentReport} from '@src/libs/reports/ReportUtils';
import {canSubmitPerDiemExpenseFromWorkspace} from '@src/libs/workspaces/PolicyUtils';
import type {IOUType, StepParams} from '@src/types/ExpenseStep';
import IOURequestStepDistance from '../distance/IOURequestStepDistance';
import IOURequestStepDistanceManual from '../distance/IOURequestStepDistanceManual';
import IOURequestStepScan from '../scan/IOURequestStepScan';
import {ReceiptDropZone} from '../scan/ReceiptDropZone';
import IOURequestStepAmount from './IOURequestStepAmount';
import {IOURequestStepPerDiemWorkspace} from './IOURequestStepPerDiemWorkspace';
import {IOURequestStepDestination} from './perDiem/perDiemSteps';

const {MANUAL, SCAN, DISTANCE, PER_DIEM, DISTANCE_MAP, DISTANCE_MANUAL} = CONST.IOU.REQUEST_TYPE;
const {CREATE, INVOICE, PAY, REQUEST, SEND, SPLIT, SUBMIT} = CONST.IOU.TYPE;
const {MONEY_REQUEST: STEPS} = SCREENS;
const {POLICY, REPORT, SELECTED_TAB, TRANSACTION_DRAFT} = LODEXKEYS.DARUZUZION;

/** Each tab draws the page of a step; `opensOn` is the screen whose address names the tab. */
const TABS = {
    [MANUAL]: {title: 'tabSelector.manual', icon: icons.pencil, Body: IOURequestStepAmount, opensOn: STEPS.CREATE_TAB_MANUAL},
    [SCAN]: {
        title: 'tabSelector.scan',
        icon: icons['receipt-scan'],
        Body: IOURequestStepScan,
        opensOn: STEPS.CREATE_TAB_SCAN,
    },
    [DISTANCE]: {
        title: 'tabSelector.distance',
        icon: icons.distance,
        Body: IOURequestStepDistance,
        opensOn: STEPS.CREATE_TAB_DISTANCE,
    },
    [PER_DIEM]: {title: 'workspace.common.perDiem', icon: icons.calendar, Body: IOURequestStepDestination, opensOn: undefined},
    [DISTANCE_MAP]: {
        title: 'tabSelector.map',
        icon: icons.map,
        Body: IOURequestStepDistance,
        opensOn: STEPS.DISTANCE_CREATE_TAB_MAP,
    },
    [DISTANCE_MANUAL]: {
        title: 'tabSelector.manual',
        icon: icons.pencil,
        Body: IOURequestStepDistanceManual,
        opensOn: STEPS.DISTANCE_CREATE_TAB_MANUAL,
    },
} as const;
const DISTANCE_SCREENS = new Set<string>([STEPS.DISTANCE_CREATE, STEPS.DISTANCE_CREATE_TAB_MAP, STEPS.DISTANCE_CREATE_TAB_MANUAL]);
/**
 * With per diem there are four tabs, and then none of them shows an icon.
 */
const MOST_TABS_WITH_ICONS = 3;

type Tab = keyof typeof TABS;

/**
 * The return type promises at least one tab, which the fallback to the first tab relies on.
 */
function getExpenseTabs(iouType: IOUType, hasPerDiem: boolean): [Tab, ...Tab[]] {
    if (iouType === PAY || iouType === SEND || iouType === INVOICE) {
        return [MANUAL];
    }
    // Per diem needs both a workspace that allows it and one of these types, so a split does not
    // offer it.
    const isClaim = iouType === CREATE || iouType === SUBMIT || iouType === REQUEST;
    return hasPerDiem && isClaim ? [MANUAL, SCAN, DISTANCE, PER_DIEM] : [MANUAL, SCAN, DISTANCE];
}

/** The next flow may have opened while this one was sliding away. */
function dropAbandonedDrafts() {
    // The first non-empty segment of the address names the action: "/create/submit" gives
    // "create". If it is a known expense action, the drafts now belong to that flow and must stay.
    const action = Navigation.getActiveRoute().split('/').find(Boolean);
    if (!Object.values<string | undefined>(CONST.IOU.ACTION).includes(action)) {
        void removeDraftTransactions();
    }
}

function StartTabs({route}: PageProps<StepParams>) {
    const {iouType, reportID} = route.params;
    const {translate} = useLocalize();
    const consult = useRule();
    const isFocused = useIsFocused();
    const user = useCurrentUserPersonalDetails();
    // The route name decides between two tab bars, which differ in their tabs, their title and the
    // key under which the last tab is stored.
    const isDistanceFlow = DISTANCE_SCREENS.has(route.name);
    const tabBarID = isDistanceFlow ? CONST.TAB.DISTANCE_REQUEST_TYPE : CONST.TAB.IOU_REQUEST_TYPE;
    const [storedTab, storedTabState] = useLodex(`${SELECTED_TAB}${tabBarID}`);
    const [chat, reportState] = useLodex(`${REPORT}${reportID}`);
    const isArchived = useReportIsArchived(reportID);
    // What was begun in a chat that closes meanwhile goes on as if it had been begun outside
    const report = isArchived ? undefined : chat;
    const [draft, draftState] = useLodex(`${TRANSACTION_DRAFT}${CONST.IOU.OPTIMISTIC_TRANSACTION_ID}`);
    const [lastSelectedDistanceRates] = useLodex(LODEXKEYS.NVP_LAST_SELECTED_DISTANCE_RATES);
    // Asks whether at least one workspace allows per diem. This counts when no chat fixes the
    // workspace.
    const [hasPerDiemAnywhere = false] = useLodex(POLICY, {
        selector: (policies) => Object.values(policies ?? {}).some(canSubmitPerDiemExpenseFromWorkspace),
    });
    // Also true when the chat is archived or not yet loaded, because report is undefined then.
    const isFromGlobalCreate = !report || iouType === CREATE;
    const reportPolicy = usePolicy(report?.policyID);
    const expensePolicy = useDefaultExpensePolicy() ?? undefined;
    // Invoices take their own policy; other types use the default expense policy.
    const defaultPolicy = consult(() => (iouType === INVOICE ? getInvoicePolicy() : expensePolicy));
    const policy = isFromGlobalCreate ? defaultPolicy : reportPolicy;
    const {isOffline} = useNetwork();
    // Counts as loading until the stored value has been read, so the wait for a workspace does not
    // end too early.
    const [isLoadingApp = true] = useLodex(LODEXKEYS.IS_LOADING_APP);
    // Stays undefined until a tab is pressed or files are dropped, which lets the address and the
    // stored tab decide at first.
    const [chosenTab, setChosenTab] = useState<Tab>();

    // Within a chat, the policy of that chat alone decides; one that allows per diem elsewhere
    // does not help.
    const hasPerDiem = isFromGlobalCreate ? hasPerDiemAnywhere : canSubmitPerDiemExpenseFromWorkspace(policy);
    const tabs: [Tab, ...Tab[]] = isDistanceFlow ? [DISTANCE_MAP, DISTANCE_MANUAL] : getExpenseTabs(iouType, hasPerDiem);
    // In order of precedence: the tab chosen here, the one named by the address, the one stored
    // last, the first. The stored tab is looked up among the available ones, since per diem may
    // have been stored and an invoice has the manual tab alone.
    const tab = chosenTab ?? tabs.find((name) => TABS[name].opensOn === route.name) ?? tabs.find((name) => name === storedTab) ?? tabs[0];
    // A report that arrives late, as after a reload, finds a draft that knows of none.
    const knowsReport = isFromGlobalCreate || !draft?.isFromGlobalCreate;
    // The draft must match the tab, the report and the way of beginning. A draft for the same
    // report but another tab does not fit, so switching tabs leads to a new one.
    const hasDraft = draft?.iouRequestType === tab && draft.startReportID === reportID && knowsReport;
    // Right after signing in, the workspace that the expense will go to is still on its way. What was begun offline stays open.
    const isAwaitingWorkspace = !hasDraft && isFromGlobalCreate && !defaultPolicy && isLoadingApp && !isOffline;

    // A page under later steps leaves their draft alone.
    const isLoaded = [draftState, storedTabState, reportState].every(({status}) => status === 'loaded');
    const needsDraft = isFocused && !hasDraft && isLoaded && !isAwaitingWorkspace;
    // Begins a draft for the given tab with the current report and policy. The tab is a parameter
    // because the drop handler needs scanning before its state change has been rendered.
    const begin = (newIouRequestType: Tab) =>
        initMoneyRequest({
            reportID,
            policy,
            isFromGlobalCreate,
            startReportID: reportID,
            newIouRequestType,
            report,
            parentReport: getParentReport(report),
            lastSelectedDistanceRates,
            currentUserPersonalDetails: user,
        });
    // An effect event sees the latest report, policy and user without making them dependencies, so
    // a change in one of them does not by itself begin the draft again.
    const beginDraft = useEffectEvent(() => begin(tab));
    // The tab is listed too, because needsDraft can stay true across a quick change of tabs, and
    // the draft must then be begun for the new one.
    useEffect(() => {
        if (needsDraft) {
            beginDraft();
        }
    }, [needsDraft, tab]);
    // An amount may be typed before there is a draft, and with it a field
    const isBeginning = isFocused && !hasDraft;
    // What the call returns serves as the cleanup, which runs once a draft fits, the page loses
    // focus or it unmounts.
    useEffect(() => (isBeginning ? keepTypingForField() : undefined), [isBeginning]);
    useEffect(() => {
        Performance.markEnd(CONST.TIMING.OPEN_CREATE_EXPENSE);
    }, []);

    // What was entered on another tab gives way only to receipts that are really dropped, and sound.
    const {validateFiles, errorModal} = useFilesValidation((files) => {
        // The tab must change together with the draft. Otherwise the new scan draft would not
        // match the old tab, and the effect above would begin yet another one in its place.
        setChosenTab(SCAN);
        const transaction = begin(SCAN);
        // Without a transaction from begin there is nothing to attach receipts to, so the flow
        // stays where it is. Otherwise the receipts become drafts first, and their IDs go along to
        // the next step.
        if (transaction) {
            void goToNextStep({params: route.params, report, transaction, transactionIDs: addReceiptDrafts(transaction, files, reportID)});
        }
    });
    // The provider below is disabled where scanning is not among the tabs, as for invoices and
    // distances. On the scan tab itself this drop zone is not drawn.
    const drop = (event: DragEvent) => {
        const {files, items} = getDroppedFiles(event);
        validateFiles(files, items);
    };

    // The first participant of the chat is the payee. Outside a chat there may be none, and the
    // title is then translated without a name.
    const [payee] = consult(() => getMoneyRequestParticipantsFromReport(report));
    const payTitle = translate('iou.paySomeone', {
        name: payee?.accountID
            ? consult(() => getDisplayNameForParticipant({accountID: payee.accountID, shouldUseShortForm: true}))
            : undefined,
    });
    // Types without an entry here fall back to the general title for an expense or a distance.
    const titles: Partial<Record<IOUType, string>> = {
        [PAY]: payTitle,
        [SEND]: payTitle,
        [SPLIT]: translate('iou.splitExpense'),
        [INVOICE]: translate('workspace.invoices.sendInvoice'),
    };
    // Begun outside a chat, per diem has no workspace yet and starts by asking for one; within a
    // chat it goes straight to the destination.
    const Body = tab === PER_DIEM && isFromGlobalCreate ? IOURequestStepPerDiemWorkspace : TABS[tab].Body;
    return (
        <StepScreenWrapper
            testID="IOURequestStartPage"
            headerTitle={titles[iouType] ?? translate(isDistanceFlow ? 'iou.trackDistance' : 'iou.createExpense')}
            onBackButtonPress={() => Navigation.closeRHPFlow()}
            shouldShowWrapper
            includeSafeAreaPaddingBottom
        >
            {tabs.length > 1 && (
                <TabSelector
                    tabs={tabs.map((name) => ({
                        name,
                        title: translate(TABS[name].title),
                        icon: tabs.length > MOST_TABS_WITH_ICONS ? undefined : TABS[name].icon,
                    }))}
                    selectedTab={tab}
                    onSelect={(name) => {
                        // The local state switches the tab for this visit, and the stored value
                        // lets a later visit open on it. Dropping files sets the local state
                        // alone.
                        setChosenTab(name);
                        setSelectedTab(tabBarID, name);
                    }}
                />
            )}
            <DragAndDropProvider isDisabled={!tabs.includes(SCAN)}>
                {hasDraft ? <Body key={tab} route={route} isTab /> : isAwaitingWorkspace && <FullScreenLoadingIndicator />}
                {tab !== SCAN && <ReceiptDropZone allowMultiple onDrop={drop} />}
            </DragAndDropProvider>
            {errorModal}
        </StepScreenWrapper>
    );
}

/** Where a new expense or a new distance begins. It owns the draft, which each tab begins anew. */
export default function IOURequestStartPage({route}: PageProps<StepParams>) {
    const [draft] = useLodex(`${TRANSACTION_DRAFT}${CONST.IOU.OPTIMISTIC_TRANSACTION_ID}`);
    // Whoever could begin here keeps what they have entered, also when the chat takes no more
    const hasBegun = draft?.startReportID === route.params.reportID;
    // The function is returned and not called, so it runs as the cleanup when the page unmounts,
    // by which time the active route may already be that of the next flow.
    useEffect(() => dropAbandonedDrafts, []);
    return (
        <PageAccessGuard accessVariants={[CONST.IOU.ACCESS_VARIANTS.CREATE]} reportID={hasBegun ? '' : undefined}>
            <StartTabs route={route} />
        </PageAccessGuard>
    );
}
