/*
 * Builds the menu items from whichever routes and download function the caller passes, and leaves
 * out the rest. The settings item navigates at once, while import and download go through
 * whenOnline, which swaps their action for a dialog when there is no connection.
 */
import {icons} from '@src/assets/icons';
import {useConfirmModal} from '@src/components/layers/ConfirmModal';
import type {PopoverMenuItem} from '@src/components/layers/PopoverMenu';
import {useNetwork} from '@src/hooks/basics/useNetwork';
import {useLocalize} from '@src/hooks/useLocalize';
import {useWorkspace} from '@src/hooks/workspaces/useWorkspace';
import Navigation from '@src/libs/Navigation/Navigation';

interface ListMenu {
    /** Each entry is offered when what it needs is given. */
    settingsRoute?: string | false;
    importRoute?: string | false;
    /**
     * Gets the workspace's ID and a callback for failure, into which the menu puts its own dialog.
     */
    download?: ((policyID: string, onFailed: () => void) => void) | false;
}

/** The "More" menu of a list. Files come and go only while the service can be reached. */
export function useListMenu({settingsRoute, importRoute, download}: ListMenu): PopoverMenuItem[] {
    const {translate} = useLocalize();
    const {policyID} = useWorkspace();
    const {isOffline} = useNetwork();
    const {tell} = useConfirmModal();
    const tellOffline = () =>
        tell({title: translate('common.youAppearToBeOffline'), prompt: translate('common.thisFeatureRequiresInternet')});
    const tellFailure = () => tell({title: translate('spreadsheet.downloadFailed'), prompt: translate('common.genericErrorMessage')});
    // Offline the dialog has to wait until the menu has closed; online the action runs without
    // that wait.
    const whenOnline = (act: () => void) => ({onSelected: isOffline ? tellOffline : act, shouldCallAfterModalHide: isOffline});
    // An absent, false or empty route turns into false through !!, so the filter, which compares
    // with false alone, removes it.
    return [
        !!settingsRoute && {text: translate('common.settings'), icon: icons.settings, onSelected: () => Navigation.navigate(settingsRoute)},
        !!importRoute && {
            text: translate('spreadsheet.importSpreadsheet'),
            icon: icons.table,
            ...whenOnline(() => Navigation.navigate(importRoute)),
        },
        !!download && {
            text: translate('spreadsheet.downloadCSV'),
            icon: icons.download,
            ...whenOnline(() => download(policyID, tellFailure)),
        },
    ].filter((item) => item !== false);
}
