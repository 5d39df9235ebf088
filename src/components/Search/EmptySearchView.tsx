/*
 * Shows the message for a search without results and, if the query narrows them, a link to start
 * over. The link builds a canned query from the type alone and hands it to onSearch, so the type
 * survives while filters, status and policy are dropped.
 */
import {useLocalize} from '@src/hooks/useLocalize';
import {useMemoizedLazyIllustrations} from '@src/hooks/useMemoizedLazyIllustrations';
import {buildCannedSearchQuery} from '@src/libs/SearchQueryUtils';
import type {SearchQueryJSON} from '@src/types/lodex/Search';
import {BlockingMessageView} from '../BlockingMessageView';

/** Stands in for results that there are none of. A search with filters offers to go without them. */
export function EmptySearchView({query, onSearch}: {query: SearchQueryJSON; onSearch: (text: string) => void}) {
    const {translate} = useLocalize();
    const {FolderOpen} = useMemoizedLazyIllustrations(['FolderOpen']);
    // One of the three is enough. With none of them, both subtitle and link are left out.
    const hasFilters = !!query.filters || !!query.status.length || !!query.policyID;
    return (
        <BlockingMessageView
            testID="EmptySearchView"
            icon={FolderOpen}
            iconWidth={120}
            iconHeight={120}
            title={translate('search.emptyResults.title')}
            subtitle={hasFilters ? translate('search.emptyResults.subtitle') : undefined}
            linkTranslationKey={hasFilters ? 'search.resetFilters' : undefined}
            onLinkPress={() => onSearch(buildCannedSearchQuery({type: query.type}))}
        />
    );
}
