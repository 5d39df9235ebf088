/*
 * Fetches the results of a search and shows them, or whatever has to stand in their place.
 * Requests go out through one function, and their answers are read back from the store in the
 * snapshot kept under the hash of the query; the rows are then built and sorted from that snapshot
 * on render. A change of query, connection or date starts a fetch, and reaching the end of the
 * list asks for the next page. Rows that are already there take precedence over errors, emptiness
 * and being offline.
 */
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import type {ReactNode} from 'react';
import {icons} from '@src/assets/icons';
import {Button} from '@src/components/controls/Button';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {BlockingMessageView} from '@src/components/feedback/BlockingMessageView';
import {TableListItemSkeleton} from '@src/components/feedback/Skeletons';
import type {ListScrollEvent} from '@src/components/lists/FlatList';
import type {SelectionListHandle} from '@src/components/lists/SelectionList';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useCurrentUserPersonalDetails} from '@src/hooks/people/useCurrentUserPersonalDetails';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {useLodex} from '@src/hooks/useLodex';
import {turnOffMobileSelectionMode} from '@src/libs/actions/interface/MobileSelectionMode';
import {saveLastSearchParams, search} from '@src/libs/actions/search';
import Log from '@src/libs/diagnostics/Log';
import {formatLabel} from '@src/libs/formats/Localize';
import {getSections, getSortedSections} from '@src/libs/search/SearchUIUtils';
import type {SearchKey} from '@src/libs/search/SearchUIUtils';
import {searchResultsErrorSelector} from '@src/libs/store/selectors/search';
import type {ReportMetadata} from '@src/types/lodex/reports/ReportMetadata';
import type {SearchQueryJSON} from '@src/types/lodex/Search';
import {FullPageErrorView} from './FullPageErrorView';
import {ResultList} from './ResultList';
import {useReturningControl} from './returningControl';
import {useSearchContext} from './SearchContext';
import {useNewResults} from './useNewResults';
import {useSpokenOutcome} from './useSpokenOutcome';
import {useSpokenSteps} from './useSpokenSteps';

const {SNAPSHOT, REPORT_METADATA} = LODEXKEYS.DARUZUZION;
type Steps = Record<string, ReportMetadata | undefined>;
/**
 * One object for all renders, so that the fallback keeps its identity and doesn't look like a
 * change to hooks that compare it.
 */
const NO_STEPS: Steps = {};

/**
 * Keeps only the reports with an action under way or with errors from one. Of three entries, one
 * loading, one failed and one idle, two remain; missing metadata gives an empty object.
 */
const getSteps = (metadata: Steps | undefined): Steps =>
    Object.fromEntries(Object.entries(metadata ?? {}).filter(([, value]) => value?.isActionLoading || value?.actionErrors));

function PageFailed({onRetry}: {onRetry: () => void}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    return (
        <View
            role="alert"
            style={[styles.flexRow, styles.flexWrap, styles.alignItemsCenter, styles.justifyContentCenter, styles.gap3, styles.p5]}
        >
            <Text style={styles.textSupporting}>{translate('search.pageFailed')}</Text>
            <Button small text={translate('search.tryAgain')} onPress={onRetry} />
        </View>
    );
}

/**
 * Reads the same snapshot as the component below, since both use the hash of the query as the key.
 * Steps that merely hold errors are left out of the loading set, so a failed action no longer
 * counts as running.
 */
function useRows(queryJSON: SearchQueryJSON, searchKey: SearchKey | undefined, steps: Steps) {
    const {localeCompare} = useLocalize();
    const consult = useRule();
    const {email = ''} = useCurrentUserPersonalDetails();
    const [snapshot] = useLodex(`${SNAPSHOT}${queryJSON.hash}`);
    const [data, hits] = [snapshot?.data, snapshot?.search?.hits];
    const isActionLoadingSet = new Set(Object.keys(steps).filter((key) => steps[key]?.isActionLoading));
    const sections = consult(() =>
        getSections({query: queryJSON, data, hits, currentUserEmail: email, currentSearch: searchKey, isActionLoadingSet}),
    );
    return getSortedSections(sections, queryJSON, localeCompare);
}

interface SearchProps {
    queryJSON: SearchQueryJSON;
    searchKey?: SearchKey;
    /** Stands in when nothing is found. */
    emptyContent: ReactNode;
    /** Stands below the results, and goes with the last of them. */
    total: ReactNode;
    /** Shows another search in place of this one. */
    onSearch: (text: string) => void;
    onScroll?: (position: ListScrollEvent) => void;
}

/** The results of a search: fetched page by page, kept fresh, and put in order. */
export function Search({queryJSON, searchKey, emptyContent, total, onSearch, onScroll}: SearchProps) {
    const theme = useTheme();
    const {translate, numberFormat} = useLocalize();
    const consult = useRule();
    const {isOffline} = useNetwork();
    const {type, hash} = queryJSON;
    const [snapshot] = useLodex(`${SNAPSHOT}${hash}`);
    const errors = searchResultsErrorSelector(snapshot);
    const [steps = NO_STEPS] = useLodex(REPORT_METADATA, {selector: getSteps});
    useSpokenSteps(steps);
    const rows = useRows(queryJSON, searchKey, steps);
    const {clearSelectedTransactions} = useSearchContext();
    const list = useRef<SelectionListHandle>(null);
    const isReordered = useReturningControl(queryJSON) === CONST.SEARCH.SYNTAX_ROOT_KEYS.SORT_BY;

    // Before the first answer there is no search entry, and these defaults then mean a search that
    // is idle, at its start and without further pages.
    const {isLoading = false, hasMoreResults = false, offset = 0} = snapshot?.search ?? {};
    // Data alone is not enough: the type must have come too before the snapshot counts as an
    // answer.
    const isLoaded = !!snapshot?.data && snapshot.search?.type !== undefined;
    // After an outage the results are fetched anew, and a page that came in just before would go again
    const [isOutdated, setIsOutdated] = useState(isOffline);
    // Set while rendering, so React renders again before anything is painted; the second condition
    // ends this after one pass. The flag outlives the outage and is lowered only when a request
    // settles, which holds back paging until then.
    if (isOffline && !isOutdated) {
        setIsOutdated(true);
    }
    // Counts only the report rows for the request, so 50 rows with 20 reports among them send 20.
    // A failure is caught before the last step, so the outdated mark goes away after a failed
    // request as well as after a good one.
    const ask = (from: number, isRefresh = false) => {
        const prevReportsLength = rows.filter(({kind}) => kind === 'report').length;
        search({queryJSON, searchKey, offset: from, shouldCalculateTotals: true, prevReportsLength, isOffline, isRefresh})
            .catch((error: unknown) => Log.warn('[Search] A search has failed', {error: String(error)}))
            // Told by the answer, for results that are covered meanwhile never see that they load
            .finally(() => setIsOutdated(false));
    };
    // An effect event sees the latest offset and rows without being run again by them. As ordinary
    // dependencies they would start another fetch whenever a page arrived.
    const start = useEffectEvent(() => {
        if (isOffline) {
            // The results that the store still has are those through which a report steps.
            void saveLastSearchParams({queryJSON, searchKey, offset, hasMoreResults, allowPostSearchRecount: true});
        } else if (offset > 0 && rows.length > 0) {
            // Someone who has paged on to offset 100 and still has rows gets a refresh at 100.
            // With offset 0, or with no rows left, the search begins again at 0.
            ask(offset, true);
        } else {
            ask(0);
        }
    });
    // "Last month" is another one when the month ends
    const [today] = useLodex(LODEXKEYS.CURRENT_DATE);
    // The date isn't read by the event; it is listed so that a new day alone triggers a fetch.
    useEffect(() => start(), [hash, isOffline, today]);

    // Rows are withheld until an answer is there, which keeps "not fetched yet" apart from
    // "nothing found".
    useNewResults({
        type,
        rows: isLoaded ? rows : undefined,
        isLoading,
        onRecordsChange: () => ask(offset, true),
        // The ref is null while an error, the empty content or a skeleton stands in for the list,
        // and the call then does nothing.
        onNewResults: (keys) => list.current?.scrollAndHighlightItem(keys),
    });

    // While offline, an error left in the snapshot doesn't count as a failure, so the offline
    // message is shown in its place.
    const hasFailed = !!errors && !isOffline;
    // A page without rows is not yet an empty result if more pages may follow; the skeleton stays
    // in that case.
    const isEmpty = isLoaded && !errors && !hasMoreResults && !Array.isArray(snapshot.data);
    const describeOutcome = () => {
        if (rows.length > 0) {
            // The total is used only if the first row is an expense. With a count of 230 the
            // outcome says 230; without one, 50 rows and more to come are given as "50+".
            const found = rows[0]?.kind === 'expense' ? snapshot?.search?.count : undefined;
            return formatLabel(translate('search.results'), `${numberFormat(found ?? rows.length)}${!found && hasMoreResults ? '+' : ''}`);
        }
        if (hasFailed) {
            return translate('errorPage.title', {isBreakLine: false});
        }
        // The offline text is also what comes out while a first page loads online. The first
        // argument of useSpokenOutcome below is true at that time, which marks the outcome as
        // still pending.
        return translate(isEmpty ? 'search.emptyResults.title' : 'common.youAppearToBeOffline');
    };
    // Where nothing is left to select, a selection ends too
    const isAllGone = isEmpty && rows.length === 0;
    // Wrapped as an event so that the effect below depends on the flag alone, and not on a
    // clearing function that the context creates anew on its renders.
    const stopSelecting = useEffectEvent(() => {
        clearSelectedTransactions();
        turnOffMobileSelectionMode();
    });
    useEffect(() => {
        if (isAllGone) {
            stopSelecting();
        }
    }, [isAllGone]);
    useSpokenOutcome(isLoading || (rows.length === 0 && !hasFailed && !isEmpty && !isOffline), consult(describeOutcome));

    if (rows.length === 0) {
        if (hasFailed) {
            return (
                <FullPageErrorView
                    shouldShow
                    testID="SearchError"
                    title={translate('errorPage.title', {isBreakLine: false})}
                    subtitle={translate('errorPage.subtitle')}
                    linkTranslationKey="search.tryAgain"
                    onLinkPress={() => ask(0)}
                />
            );
        }
        if (isEmpty) {
            return emptyContent;
        }
        return isOffline ? (
            <BlockingMessageView
                icon={icons['cloud-off']}
                iconColor={theme.offline}
                title={translate('common.youAppearToBeOffline')}
                subtitle={translate('common.thisFeatureRequiresInternet')}
            />
        ) : (
            <TableListItemSkeleton shouldAnimate gradientOpacityEnabled />
        );
    }

    // The stored offset is that of the page reached last, so the next one starts a page size
    // further: with pages of 50, offset 100 leads to 150.
    const askForMore = () => ask(offset + CONST.SEARCH.RESULTS_PAGE_SIZE);
    // Offline there is neither a footer nor paging. After a failed page the footer offers a retry
    // and the end of the list asks for nothing, since scrolling there would otherwise repeat the
    // failing request again and again.
    const canLoadMore = hasMoreResults && !isOffline;
    return (
        <>
            <ResultList
                ref={list}
                {...{queryJSON, rows, steps, isReordered, onSearch, onScroll}}
                footer={
                    canLoadMore &&
                    (errors ? <PageFailed onRetry={askForMore} /> : <TableListItemSkeleton shouldAnimate fixedNumItems={2} />)
                }
                onEndReached={canLoadMore && !isOutdated && !isLoading && !errors ? askForMore : undefined}
            />
            {total}
        </>
    );
}
