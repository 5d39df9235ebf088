/*
 * Keeps the state of one confirmation dialog and hands back the function that opens it together
 * with the dialog itself, which the caller must render for the question to show. Opening stores
 * two hashes, and confirming deletes by the first and compares the second with the search in the
 * context.
 */
import {useState} from 'react';
import {ConfirmModal} from '@src/components/layers/ConfirmModal';
import {useSearchContext} from '@src/components/search/SearchContext';
import {useLocalize} from '@src/hooks/useLocalize';
import {deleteSavedSearch, resetAdvancedFilterForm} from '@src/libs/actions/search';
import {buildCannedSearchQuery} from '@src/libs/search/SearchQueryUtils';
import {openSearch} from './openSearch';

/** Asks before a kept search goes. When it is the one on screen, the usual search takes its place. */
export function useDeleteSavedSearch() {
    const {translate} = useLocalize();
    const {currentSearchHash} = useSearchContext();
    // Closing does not clear this. The next call to showDeleteModal replaces it before the dialog
    // shows again.
    const [search, setSearch] = useState<{hash: string; queryHash: number}>();
    const [isVisible, setIsVisible] = useState(false);
    const showDeleteModal = (hash: string, queryHash: number) => {
        setSearch({hash, queryHash});
        setIsVisible(true);
    };
    const deleteModal = (
        <ConfirmModal
            danger
            isVisible={isVisible}
            title={translate('search.deleteSavedSearch')}
            prompt={translate('search.deleteSavedSearchConfirm')}
            confirmText={translate('common.delete')}
            cancelText={translate('common.cancel')}
            onCancel={() => setIsVisible(false)}
            onConfirm={() => {
                setIsVisible(false);
                if (search) {
                    deleteSavedSearch(search.hash);
                    // Deleting a search that is not on screen ends above, so the present results
                    // and filter form stay as they are.
                    if (search.queryHash === currentSearchHash) {
                        resetAdvancedFilterForm();
                        openSearch(buildCannedSearchQuery());
                    }
                }
            }}
        />
    );
    return {showDeleteModal, deleteModal};
}
