import Lodex from '@lodex';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import Log from '@src/libs/diagnostics/Log';

function setMobileSelectionMode(isOn: boolean) {
    Lodex.merge(LODEXKEYS.MOBILE_SELECTION_MODE, isOn).catch((error: unknown) =>
        Log.warn('[MobileSelectionMode] The mode was not stored', {error: String(error)}),
    );
}

/** On narrow windows lists show their checkboxes only while rows are being picked. */
export const turnOnMobileSelectionMode = () => setMobileSelectionMode(true);
export const turnOffMobileSelectionMode = () => setMobileSelectionMode(false);
