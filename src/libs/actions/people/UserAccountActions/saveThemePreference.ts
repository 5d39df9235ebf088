import type CONST from '@src/constants/CONST';
import {WRITE_COMMANDS} from '@src/constants/commands';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {optimisticMerge, write} from '@src/libs/server/API';
import Navigation from '@src/libs/Navigation/Navigation';
import type {ValueOf} from '@src/types/utils/ValueOf';

/** Colours the client differently, on all devices, and leaves the page where that was chosen. */
export function saveThemePreference(theme: ValueOf<typeof CONST.THEME>) {
    void write(WRITE_COMMANDS.UPDATE_THEME, {value: theme}, optimisticMerge(LODEXKEYS.PREFERRED_THEME, theme));
    Navigation.goBack();
}
