import {icons} from '@src/assets/icons';
import ROUTES from '@src/constants/ROUTES';
import {translateLocal} from '@src/libs/formats/Localize';
import Navigation from '@src/libs/Navigation/Navigation';

/** What can be done with a saved search, in the sidebar and in the menu that stands in for it. */
export function getOverflowMenu(name: string, query: string, showDeleteModal: () => void) {
    const rename = () => Navigation.goOn(ROUTES.SEARCH_SAVED_SEARCH_RENAME.getRoute({name, jsonQuery: query}));
    return [
        {text: translateLocal('common.rename'), icon: icons.pencil, shouldCallAfterModalHide: true, onSelected: rename},
        {text: translateLocal('common.delete'), icon: icons.trashcan, shouldCallAfterModalHide: true, onSelected: showDeleteModal},
    ];
}
