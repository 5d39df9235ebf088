import {READ_COMMANDS} from '@src/constants/commands';
import {read} from '@src/libs/server/API';

/** Loads what the menu of the account tab shows beside its entries. */
export function openInitialSettingsPage() {
    read(READ_COMMANDS.OPEN_INITIAL_SETTINGS_PAGE, {});
}
