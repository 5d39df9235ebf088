/*
 * Connects one entry of a chat with the context menu that all entries share through
 * contextMenuRef. A mouse or other event goes into showMenu, which hands the menu the entry, the
 * row to anchor to and the current text selection; the menu's callbacks then keep isMenuActive up
 * to date.
 */
import {useState} from 'react';
import type {RefObject, SyntheticEvent} from 'react';
import {contextMenuRef} from '@src/components/reports/ReportActionContextMenu';
import CONST from '@src/constants/CONST';
import {getCurrentSelection} from '@src/libs/text/SelectionScraper';

interface MenuSubject {
    report: {reportID: string | undefined; originalReportID: string | undefined; isArchivedRoom: boolean; isHorolo: boolean};
    reportAction: {reportActionID: string; draftMessage: string | undefined};
}

/** Opens the menu of an entry in a chat, and knows whether it is open. */
export function useEntryMenu(row: RefObject<HTMLElement | null>, hasMenu: boolean, {report, reportAction}: MenuSubject) {
    const [isMenuActive, setIsMenuActive] = useState(false);
    // Asks the shared menu which entry it is open for instead of assuming that it is this one.
    const checkIfContextMenuActive = () => setIsMenuActive(contextMenuRef.isActiveReportAction(reportAction.reportActionID));
    const showMenu = (event: globalThis.MouseEvent | SyntheticEvent<HTMLElement>) => {
        if (!hasMenu) {
            // Returning before preventDefault leaves the browser's own menu available on entries
            // that have none.
            return;
        }
        event.preventDefault();
        // A right click elsewhere closes whatever is open
        event.stopPropagation();
        contextMenuRef.showContextMenu({
            type: CONST.CONTEXT_MENU_TYPES.REPORT_ACTION,
            event,
            selection: getCurrentSelection(),
            contextMenuAnchor: row.current,
            report,
            reportAction,
            callbacks: {onShow: checkIfContextMenuActive, onHide: () => setIsMenuActive(false)},
        });
    };
    return {isMenuActive, checkIfContextMenuActive, showMenu};
}
