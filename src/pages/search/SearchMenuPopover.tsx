/*
 * Turns the search menu into one flat popover list. The predefined sections come first, then the
 * saved searches, then the actions for the saved search on screen. Choosing a search goes through
 * openSearch, and any choice also closes the popover by way of onItemSelected.
 */
import {icons} from '@src/assets/icons';
import {PopoverMenu} from '@src/components/layers/PopoverMenu';
import type {PopoverMenuItem} from '@src/components/layers/PopoverMenu';
import {useLocalize} from '@src/hooks/useLocalize';
import {useRule} from '@src/hooks/useRule';
import {getLatestErrorMessage} from '@src/libs/basics/ErrorUtils';
import {getOverflowMenu} from './getOverflowMenu';
import {openSearch} from './openSearch';
import {useDeleteSavedSearch} from './useDeleteSavedSearch';
import {useSearchMenu} from './useSearchMenu';

/** The sidebar's searches, for windows without a sidebar. */
export function SearchMenuPopover({isVisible, onClose}: {isVisible: boolean; onClose: () => void}) {
    const {translate} = useLocalize();
    const consult = useRule();
    const {sections, counts, saved, activeKey} = useSearchMenu();
    // The modal is drawn next to the popover and not inside it, so it does not hang on isVisible
    // when choosing "delete" closes the menu.
    const {showDeleteModal, deleteModal} = useDeleteSavedSearch();
    // Sections are flattened, so only the first item of each carries the group title. A count of 0
    // gives no label, the same as a missing count.
    const menuItems = sections.flatMap(({translationPath, items}) =>
        items.map(({key, translationPath: title, icon, query}, index): PopoverMenuItem => ({
            key,
            text: translate(title),
            icon: icons[icon],
            rightLabel: counts[key] ? String(counts[key]) : undefined,
            isSelected: key === activeKey,
            groupTitle: index === 0 && translationPath ? translate(translationPath) : undefined,
            onSelected: () => openSearch(query),
        })),
    );
    const savedItems = saved.map(({hash, name, query, isActive, errors}, index): PopoverMenuItem => ({
        key: hash,
        text: name,
        icon: icons.bookmark,
        isSelected: isActive,
        errorText: getLatestErrorMessage(errors) || undefined,
        groupTitle: index === 0 ? translate('search.menu.saved') : undefined,
        // Unlike the predefined entries, a saved search passes its name along with the query.
        onSelected: () => openSearch(query, name),
    }));
    // A menu's entry has no menu of its own, so the saved search on screen has its entries at the end.
    const shown = saved.find(({isActive, pendingAction}) => isActive && pendingAction !== 'delete');
    // The delete action needs two hashes: that of the saved entry and that of its parsed query. A
    // search already being deleted is not picked as shown, so its actions disappear at once.
    const ofShown = (
        shown
            ? consult(() =>
                  getOverflowMenu(shown.name, shown.queryJSON.inputQuery, () => showDeleteModal(shown.hash, shown.queryJSON.hash)),
              )
            : []
    ).map((item, index) => ({...item, groupTitle: index === 0 ? shown?.name : undefined}));
    return (
        <>
            <PopoverMenu
                isVisible={isVisible}
                anchorPosition={{horizontal: 0, vertical: 0}}
                menuItems={[...menuItems, ...savedItems, ...ofShown]}
                onItemSelected={onClose}
                onClose={onClose}
            />
            {deleteModal}
        </>
    );
}
