/*
 * Fills the place of a search's results when there are none. EmptySearchView first asks whether
 * the query narrows anything. If it does, a short notice says that nothing matched; if it asks for
 * a type alone, FirstTime shows an illustration for that type and the ways to create a first item.
 * FirstTime works out its buttons from the type, the policies and the default policy, and passes
 * every press through runIfActionAllowed. The confirmation for creating a report is drawn beside
 * the empty state, because the button only triggers it.
 */
import {useConditionalCreateEmptyReportConfirmation} from '@src/components/expenses/useCreateEmptyReportConfirmation';
import {View} from '@src/components/controls/View';
import {EmptyStateComponent} from '@src/components/feedback/EmptyStateComponent';
import type {EmptyState, EmptyStateButton} from '@src/components/feedback/EmptyStateComponent';
import {BookTravelButton} from '@src/components/travel/BookTravelButton';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import ROUTES from '@src/constants/ROUTES';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {useDefaultExpensePolicy} from '@src/hooks/workspaces/useDefaultExpensePolicy';
import {startMoneyRequest} from '@src/libs/actions/expenses/draft';
import {createAndOpenReport} from '@src/libs/actions/expenses/flow';
import {runIfActionAllowed} from '@src/libs/actions/people/Session';
import Navigation from '@src/libs/Navigation/Navigation';
import {generateReportID} from '@src/libs/reports/ReportUtils';
import type {SearchKey} from '@src/libs/search/SearchUIUtils';
import {canSendInvoice, hasActiveChatEnabledPolicies} from '@src/libs/workspaces/PolicyUtils';
import type {SearchDataType, SearchQueryJSON} from '@src/types/lodex/Search';
import {useIsPredefinedOrSavedSearch} from '@src/components/search/useIsPredefinedOrSavedSearch';
import {useIsInPaidPolicy} from '@src/hooks/workspaces/useIsInPaidPolicy';
import {startTestDrive} from '@src/libs/actions/onboarding/testDrive';
import {hasSeenTourSelector} from '@src/libs/store/selectors/account';
import {openSearchWithoutFilters} from './openSearch';

const {EXPENSE, EXPENSE_REPORT, INVOICE, TRIP} = CONST.SEARCH.DATA_TYPES;

/**
 * For each type, the illustration and the stem of its translation keys: 'noTrips' gives the title,
 * and 'noTripsSubtitle' the line below it. FirstTime destructures the entry it looks up, so a type
 * without one would throw while drawing. The literal types from "as const" let the composed keys
 * be checked.
 */
const FIRST_TIMES = {
    expense: ['simple-illustration__magnifyingglass-receipt', 'noExpenses'],
    'expense-report': ['FolderOpen', 'noReports'],
    invoice: ['InvoiceBlue', 'noInvoices'],
    trip: ['PinkCar', 'noTrips'],
    task: ['simple-illustration__checklist', 'noTasks'],
    chat: ['simple-illustration__chatbubbles', 'noChats'],
} as const;

/** What somebody sees who has nothing of a kind yet, with the ways to begin. */
function FirstTime({type}: {type: SearchDataType}) {
    const {translate} = useLocalize();
    const consult = useRule();
    const {email = ''} = useCurrentUserPersonalDetails();
    const [policies] = useLodex(LODEXKEYS.DARUZUZION.POLICY);
    const [introSelected] = useLodex(LODEXKEYS.NVP_INTRO_SELECTED);
    const [hasSeenTour = false] = useLodex(LODEXKEYS.NVP_ONBOARDING, {selector: hasSeenTourSelector});
    const isInPaidPolicy = useIsInPaidPolicy();
    const policy = useDefaultExpensePolicy();
    // The handler and the modal belong together: the element has to be drawn below, or a
    // confirmation that the handler asks for would have nowhere to appear.
    const {handleCreateReport, CreateReportConfirmationModal} = useConditionalCreateEmptyReportConfirmation({
        policyID: policy?.id,
        policyName: policy?.name,
        onCreateReport: () => createAndOpenReport(policy?.id),
    });
    // Without a policy that has chat enabled, somebody looking for reports is offered an expense
    // instead. The two offers exclude each other, so an expense report search then yields false,
    // create expense, false, test drive.
    const createsReport = type === EXPENSE_REPORT && hasActiveChatEnabledPolicies(policies);
    const isAboutSpending = type === EXPENSE || type === EXPENSE_REPORT;
    // The order matters: after the entries that are false are dropped, the first one left becomes
    // the highlighted button. Trips, tasks and chats match no entry and get no buttons here; trips
    // have BookTravelButton as a child instead.
    const offers: Array<EmptyStateButton | false> = [
        createsReport && {
            text: translate('report.newReport.createReport'),
            onPress: policy?.isPolicyExpenseChatEnabled
                ? handleCreateReport
                : () => Navigation.navigate(ROUTES.NEW_REPORT_WORKSPACE_SELECTION),
        },
        isAboutSpending &&
            !createsReport && {
                text: translate('iou.createExpense'),
                // The ID is made inside the press handler, so each press starts a request with a
                // new report ID, not one fixed when the button was drawn.
                onPress: () => startMoneyRequest(CONST.IOU.TYPE.CREATE, generateReportID()),
            },
        type === INVOICE &&
            consult(() => canSendInvoice(policies, email)) && {
                text: translate('workspace.invoices.sendInvoice'),
                onPress: () => startMoneyRequest(CONST.IOU.TYPE.INVOICE, generateReportID()),
            },
        isAboutSpending && {
            text: translate('emptySearchView.takeATestDrive'),
            onPress: () => startTestDrive(introSelected, hasSeenTour, isInPaidPolicy),
        },
    ];
    const [headerMedia, name] = FIRST_TIMES[type];
    return (
        <>
            <EmptyStateComponent
                headerMedia={headerMedia}
                title={translate(`search.emptyResults.${name}`)}
                subtitle={translate(`search.emptyResults.${name}Subtitle`)}
                buttons={offers
                    .filter((offer) => !!offer)
                    .map(({text, onPress}, place) => ({text, success: place === 0, onPress: runIfActionAllowed(onPress)}))}
            >
                {type === TRIP && <BookTravelButton />}
            </EmptyStateComponent>
            {CreateReportConfirmationModal}
        </>
    );
}

interface EmptySearchViewProps {
    query: SearchQueryJSON;
    /**
     * Without a key the "all done" notice is not chosen, even if the search comes from the menu.
     */
    searchKey?: SearchKey;
}

/** Stands in for results that there are none of. A search that somebody typed offers to go without its filters. */
export function EmptySearchView({query, searchKey}: EmptySearchViewProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const isFromMenu = useIsPredefinedOrSavedSearch(searchKey, query.similarSearchHash);
    // The type is left out on purpose of the test: a query for invoices and nothing else counts as
    // unfiltered and leads to FirstTime. A status, a policy or a grouping is enough to count as
    // filtered.
    const hasFilters = !!query.filters || query.status.length > 0 || !!query.policyID || !!query.groupBy;
    const reset = {text: translate('search.resetFilters'), onPress: () => openSearchWithoutFilters(query.type)};
    // Three outcomes: a menu search with a key is reported as all done, a menu search without one
    // gets the plain notice and no button, and a typed search gets the reset button, which keeps
    // its type. The title is the same for all three and is added where the state is drawn.
    const state: Omit<EmptyState, 'title'> =
        isFromMenu && searchKey
            ? {headerMedia: 'CheckmarkCircle', subtitle: translate('search.emptyResults.allDone')}
            : {headerMedia: 'FolderOpen', subtitle: translate('search.emptyResults.subtitle'), buttons: isFromMenu ? [] : [reset]};
    return (
        <View testID="EmptySearchView" style={styles.flex1}>
            {hasFilters ? (
                <EmptyStateComponent {...state} title={translate('search.emptyResults.title')} />
            ) : (
                <FirstTime type={query.type} />
            )}
        </View>
    );
}
