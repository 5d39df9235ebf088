import {useEffect, useEffectEvent} from 'react';
import CONST from '@src/constants/CONST';
import {useLodex} from '@src/hooks/useLodex';
import {setColumnName} from '@src/libs/actions/workspaces';
import {WINDOW_KEYS} from '@src/libs/store/windowKeys';
import {getMappingError, getSheetRows, proposeRole} from '@src/libs/workspaces/SpreadsheetUtils';
import type {ColumnRole, SheetRow} from '@src/libs/workspaces/SpreadsheetUtils';
import {ImportPane} from './ImportPane';
import type {ImportPaneProps} from './ImportPane';
import {ImportSpreadsheetColumns} from './ImportSpreadsheetColumns';
import type {ImportSpreadsheetColumnsProps} from './ImportSpreadsheetColumns';

interface ImportedColumnsPaneProps
    extends
        Omit<ImportPaneProps, 'getError' | 'importFunction'>,
        Pick<ImportSpreadsheetColumnsProps, 'learnMoreLink' | 'customHeaderText'> {
    columnRoles: readonly ColumnRole[];
    /** Gets rows that have passed the checks of their roles, and tells whether it has sent them. */
    onImport: (rows: SheetRow[]) => boolean | Promise<boolean>;
}

/** The pane in which the columns of a sheet get their roles. A column whose title names a role begins with it. */
export function ImportedColumnsPane({columnRoles, learnMoreLink, customHeaderText, onImport, ...pane}: ImportedColumnsPaneProps) {
    const [sheet = {}] = useLodex(WINDOW_KEYS.IMPORTED_SPREADSHEET);
    const propose = useEffectEvent(() => {
        if (Object.values(sheet.columns ?? {}).some((role) => role !== CONST.CSV_IMPORT_COLUMNS.IGNORE)) {
            return;
        }
        for (const [index, [title = '']] of (sheet.data ?? []).entries()) {
            const role = proposeRole(title, columnRoles);
            if (role) {
                setColumnName(index, role.value);
            }
        }
    });
    useEffect(() => propose(), [sheet.fileURI]);
    return (
        <ImportPane {...pane} getError={() => getMappingError(sheet, columnRoles)} importFunction={() => onImport(getSheetRows(sheet))}>
            <ImportSpreadsheetColumns {...{sheet, columnRoles, learnMoreLink, customHeaderText}} />
        </ImportPane>
    );
}
