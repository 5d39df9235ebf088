import Lodex from '@lodex';
import CONST from '@src/constants/CONST';
import {DESKTOP_EVENTS} from '@src/constants/desktopEvents';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {Performance} from '@src/libs/diagnostics/Telemetry/Performance';
import {getDesktopBridge} from '@src/libs/platform/desktop/desktopBridge';

/** Has the desktop fetch and install the next version without asking. */
export function updateApp() {
    getDesktopBridge()?.send(DESKTOP_EVENTS.SILENT_UPDATE);
}

/** Tells the screens that a new version waits. @public */
export function triggerUpdateAvailable() {
    void Lodex.set(LODEXKEYS.UPDATE_AVAILABLE, true);
}

/** Ends the question whether to install it, until the next one comes. */
export function dismissUpdate() {
    void Lodex.set(LODEXKEYS.UPDATE_AVAILABLE, false);
}

export function setIsOpenAppFailureModalOpen(isOpen: boolean) {
    void Lodex.merge(LODEXKEYS.IS_OPEN_APP_FAILURE_MODAL_OPEN, isOpen);
}

/** Called when the first row of the Inbox has been drawn. */
export function setSidebarLoaded() {
    void Lodex.merge(LODEXKEYS.IS_SIDEBAR_LOADED, true);
    Performance.markEnd(CONST.TIMING.SIDEBAR_LOADED);
}
