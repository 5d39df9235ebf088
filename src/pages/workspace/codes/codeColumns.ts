import {readFlag} from '@commonkit/readFlag';
import CONST from '@src/constants/CONST';
import type {ImportedCode} from '@src/libs/actions/workspaces';
import type {translateLocal} from '@src/libs/formats/Localize';
import type {ColumnRole, SheetRow} from '@src/libs/workspaces/SpreadsheetUtils';

const {NAME, ENABLED, GL_CODE} = CONST.CSV_IMPORT_COLUMNS;

/** What the columns of a sheet of categories or tags can hold. */
export const getCodeRoles = (translate: typeof translateLocal, getNameError: (name: string) => string | undefined): ColumnRole[] => [
    {value: NAME, text: translate('common.name'), isRequired: true, isValid: (name) => !getNameError(name)},
    {value: ENABLED, text: translate('workspace.common.enabled'), isValid: (cell) => readFlag(cell) !== undefined},
    {value: GL_CODE, text: translate('workspace.categories.glCode')},
];

/** An entry that is there already keeps its stored name, and stays disabled unless the sheet says otherwise. */
export function toImportedCodes(
    rows: readonly SheetRow[],
    present: Readonly<Record<string, ImportedCode>>,
    getShownName: (name: string) => string,
): ImportedCode[] {
    const known = new Map(Object.values(present).map((code) => [getShownName(code.name), code]));
    return rows.map(({name = '', enabled = '', glCode = ''}) => {
        const before = known.get(name);
        return {name: before?.name ?? name, enabled: readFlag(enabled) ?? before?.enabled ?? true, 'GL Code': glCode};
    });
}
