/*
 * Fills the place of an empty result list and words its message by where the search came from. A
 * predefined or saved search gets the all-done text, a typed one with filters gets a hint and a
 * link, and a typed one without filters gets the title alone. The link hands `onSearch` a new
 * query built from nothing but the type.
 */
import {useLocalize} from '@src/hooks/useLocalize';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import {buildCannedSearchQuery} from '@src/libs/search/SearchQueryUtils';
import type {SearchKey} from '@src/libs/search/SearchUIUtils';
import type {SearchQueryJSON} from '@src/types/lodex/Search';
import {BlockingMessageView} from '@src/components/feedback/BlockingMessageView';
import {useIsPredefinedOrSavedSearch} from './useIsPredefinedOrSavedSearch';

interface EmptySearchViewProps {
    query: SearchQueryJSON;
    searchKey?: SearchKey;
    onSearch: (text: string) => void;
}

/** Stands in for results that there are none of. A search that somebody typed offers to go without its filters. */
export function EmptySearchView({query, searchKey, onSearch}: EmptySearchViewProps) {
    const {translate} = useLocalize();
    const {FolderOpen} = useMemoizedLazyIllustrations(['FolderOpen']);
    const isFromMenu = useIsPredefinedOrSavedSearch(searchKey, query.similarSearchHash);
    // A status or a policy counts as a filter too. Predefined and saved searches are ruled out
    // first, so their own filters are not offered for removal.
    const hasFilters = !isFromMenu && (!!query.filters || query.status.length > 0 || !!query.policyID);
    return (
        <BlockingMessageView
            testID="EmptySearchView"
            icon={FolderOpen}
            iconWidth={120}
            iconHeight={120}
            title={translate('search.emptyResults.title')}
            subtitle={
                hasFilters ? translate('search.emptyResults.subtitle') : isFromMenu ? translate('search.emptyResults.allDone') : undefined
            }
            linkTranslationKey={hasFilters ? 'search.resetFilters' : undefined}
            onLinkPress={() => onSearch(buildCannedSearchQuery({type: query.type}))}
        />
    );
}
