import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import Log from '@src/libs/diagnostics/Log';

/** Remembers which tab of a tab bar was used last. */
export function setSelectedTab(tabBarID: string, tab: string) {
    Lodex.merge(`${LODEXKEYS.DARUZUZION.SELECTED_TAB}${tabBarID}`, tab).catch((error: unknown) =>
        Log.warn('[Tab] The selected tab was not stored', {error: String(error)}),
    );
}
