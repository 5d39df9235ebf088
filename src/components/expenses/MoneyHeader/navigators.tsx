/*
 * Draws previous and next buttons for two walks: through the reports of the last search and
 * through the expenses of a report. Both find the current item's position in a list of IDs and
 * render nothing if it is absent or has no neighbours. The report list is rebuilt from the search
 * snapshot, and stepping near its end requests the next page. The expense list is read ready-made
 * from the store, and is cleared when the navigator unmounts, unless the screen then focused still
 * steps through it.
 */
import {useEffect, useEffectEvent} from 'react';
import type {ComponentProps} from 'react';
import {PrevNextButtons} from '@src/components/controls/PrevNextButtons';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import SCREENS from '@src/constants/SCREENS';
import {useOpenExpense} from '@src/hooks/expenses/useOpenExpense';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {clearActiveTransactionIDs} from '@src/libs/actions/expenses/TransactionThreadNavigationActions';
import {saveLastSearchParams, search} from '@src/libs/actions/search';
import {getTransaction} from '@src/libs/expenses/TransactionUtils';
import {getFocusedRoute} from '@src/libs/Navigation/helpers/state';
import Navigation from '@src/libs/Navigation/Navigation';
import {navigationRef} from '@src/libs/Navigation/navigationRef';
import {getSections, getSortedSections} from '@src/libs/search/SearchUIUtils';
import type {ReportMetadata} from '@src/types/lodex/reports/ReportMetadata';
import type {SearchQueryJSON} from '@src/types/lodex/Search';

const {REPORT_METADATA, SNAPSHOT} = LODEXKEYS.DARUZUZION;
/**
 * Handed out itself, not copied, when a search cannot supply reports, so callers must not change
 * it in place.
 */
const NONE: string[] = [];
/** The screens on which the order of a report's expenses is still needed. */
const STEPPING_SCREENS = new Set<string | undefined>([SCREENS.SEARCH.REPORT_RHP, SCREENS.TRANSACTION_DUPLICATE.REVIEW]);

interface StepperProps extends ComponentProps<typeof PrevNextButtons> {
    /**
     * Counts from zero; the text adds one, so position 0 of 5 is shown as the first.
     */
    position: number;
    count: number;
    shouldDisplayNarrowVersion: boolean;
}

function Stepper({position, count, shouldDisplayNarrowVersion, ...buttons}: StepperProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <View style={[styles.flexRow, styles.alignItemsCenter, styles.gap2]}>
            {!shouldDisplayNarrowVersion && (
                <Text style={styles.textLabelSupporting}>{translate('common.positionOfCount', {position: position + 1, count})}</Text>
            )}
            <PrevNextButtons {...buttons} />
        </View>
    );
}

/**
 * Reduces the metadata collection to the keys whose action is loading, as the section rule below
 * needs just that set and not the metadata itself.
 */
const selectBusyKeys = (all: Record<string, ReportMetadata | undefined> | undefined) =>
    Object.keys(all ?? {}).filter((key) => all?.[key]?.isActionLoading);

/**
 * Repeats the grouping and sorting of the search results, so that stepping follows their order. A
 * chat search, or a snapshot that has not arrived with both its data and its search details, gives
 * an empty list.
 */
function useFoundReportIDs(query: SearchQueryJSON | undefined): string[] {
    const {localeCompare} = useLocalize();
    const consult = useRule();
    const {login = ''} = useCurrentUserPersonalDetails();
    const [snapshot] = useLodex(query ? `${SNAPSHOT}${query.hash}` : undefined);
    const [busyKeys] = useLodex(REPORT_METADATA, {selector: selectBusyKeys});
    if (!query?.type || query.type === CONST.SEARCH.DATA_TYPES.CHAT || !snapshot?.data || !snapshot.search) {
        return NONE;
    }
    const rows = consult(() => getSections({query, data: snapshot.data, currentUserEmail: login, isActionLoadingSet: new Set(busyKeys)}));
    // Rows without a reportID flatten to nothing. Rows for reports 1, 1 and 2 come out below as 1
    // and 2, since a Set keeps the order of first appearance.
    const reportIDs = getSortedSections(rows, query, localeCompare).flatMap((row) => ('reportID' in row && row.reportID) || []);
    // A search for expenses names a report once for each of them.
    return [...new Set(reportIDs)].filter((reportID) => reportID !== CONST.REPORT.UNREPORTED_REPORT_ID);
}

/** Steps through the reports of the search from which this one was opened. */
export function MoneyRequestReportNavigation({
    reportID,
    shouldDisplayNarrowVersion,
}: {
    reportID: string;
    shouldDisplayNarrowVersion: boolean;
}) {
    const [lastSearch] = useLodex(LODEXKEYS.REPORT_NAVIGATION_LAST_SEARCH_QUERY);
    const {queryJSON, searchKey, offset = 0, hasMoreResults, previousLengthOfResults: count = 0} = lastSearch ?? {};
    const reportIDs = useFoundReportIDs(queryJSON);
    const {length} = reportIDs;
    const position = reportIDs.indexOf(reportID);

    // Updates the stored count, which is the total on display, when a recount was allowed or the
    // reader has reached the last counted report. With a count of 50 and 100 reports loaded,
    // position 49 satisfies 49 >= 49 and the count becomes 100; the effect then runs again, but 49
    // >= 99 fails and it comes to rest.
    const recount = useEffectEvent(() => {
        if (queryJSON && length > 0 && (lastSearch?.allowPostSearchRecount || position >= count - 1)) {
            void saveLastSearchParams({...lastSearch, allowPostSearchRecount: false, previousLengthOfResults: length});
        }
    });
    useEffect(() => recount(), [position, count, length, queryJSON?.hash]);

    // This check must stay below the hooks. It also ensures that the handlers further down have a
    // query and a valid position.
    if (!queryJSON || length < 2 || position === -1) {
        return null;
    }
    const goToNext = () => {
        // Asks for the next page before the list runs out. With 50 reports the threshold is
        // min(37.5, 48), so it is met on leaving position 37; below 8 reports the second term is
        // the smaller, and with 4 it is met from position 1.
        if (hasMoreResults && position + 1 >= Math.min(0.75 * length, length - 2)) {
            void search({queryJSON, searchKey, offset: offset + CONST.SEARCH.RESULTS_PAGE_SIZE, prevReportsLength: length});
        }
        // Next stays enabled on the last report while more results are expected. There the
        // remainder keeps the index inside the list: from position 49 of 50, (49 + 1) % 50 gives
        // 0, the first report.
        Navigation.setParams({reportID: reportIDs[(position + 1) % length]});
    };
    return (
        <Stepper
            {...{position, count, shouldDisplayNarrowVersion}}
            isPrevButtonDisabled={position === 0}
            isNextButtonDisabled={!hasMoreResults && position === length - 1}
            onPrevious={() => Navigation.setParams({reportID: reportIDs[position - 1]})}
            onNext={goToNext}
        />
    );
}

interface TransactionsNavigationProps {
    currentTransactionID: string;
    /** Where the expense was opened from; its neighbours lead back to the same place. */
    backTo: string | undefined;
    shouldDisplayNarrowVersion: boolean;
}

/** Steps through the expenses of a report in the order of its table. */
export function MoneyRequestReportTransactionsNavigation({
    currentTransactionID,
    backTo = '',
    shouldDisplayNarrowVersion,
}: TransactionsNavigationProps) {
    const openExpense = useOpenExpense();
    const consult = useRule();
    const [listedIDs] = useLodex(LODEXKEYS.TRANSACTION_THREAD_NAVIGATION_TRANSACTION_IDS);
    useEffect(
        () => () => {
            // Runs at unmount because the effect has no dependencies, and asks for the focused
            // route at that moment. Clearing regardless of the route would take the order away
            // from screens that go on using it.
            if (!STEPPING_SCREENS.has(getFocusedRoute(navigationRef.getRootState())?.name)) {
                void clearActiveTransactionIDs();
            }
        },
        [],
    );
    // Others may have deleted some of them meanwhile
    const transactionIDs = consult(() => listedIDs?.filter((transactionID) => !!getTransaction(transactionID)));
    // Taken from the filtered list, so numbering and total leave out deleted expenses: if B is
    // gone from A, B and C, then C is second of two.
    const position = transactionIDs?.indexOf(currentTransactionID) ?? -1;
    // The list is that of another report while an expense of that one waits beneath a chat
    if (!transactionIDs || transactionIDs.length < 2 || position === -1) {
        return null;
    }
    // An index outside the array gives undefined, which disables the button on that side and makes
    // goTo do nothing. At position 0 the previous index is -1, so there is no previous expense and
    // no wrapping round.
    const [previous, next] = [transactionIDs[position - 1], transactionIDs[position + 1]];
    const goTo = (transactionID: string | undefined) => transactionID && void openExpense(transactionID, {backTo, forceReplace: true});
    return (
        <Stepper
            {...{position, shouldDisplayNarrowVersion}}
            count={transactionIDs.length}
            isPrevButtonDisabled={!previous}
            isNextButtonDisabled={!next}
            onPrevious={() => goTo(previous)}
            onNext={() => goTo(next)}
        />
    );
}
