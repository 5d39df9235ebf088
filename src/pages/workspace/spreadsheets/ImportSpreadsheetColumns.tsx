/*
 * Lists the columns of a sheet below an introduction and, where roles can be given, a switch for
 * the header row. Names are generated for as many columns as the data has, and each name's index
 * leads to its cells and its stored role. The component holds no state: the switch writes to the
 * store, and the change comes back through the sheet prop.
 */
import type {ReactNode} from 'react';
import {Text} from '@src/components/controls/Text';
import {TextLink} from '@src/components/controls/TextLink';
import {SwitchRow} from '@src/components/lists/SwitchRow';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {setContainsHeader} from '@src/libs/actions/workspaces';
import {generateColumnNames, getColumnCells} from '@src/libs/workspaces/SpreadsheetUtils';
import type {ColumnRole} from '@src/libs/workspaces/SpreadsheetUtils';
import type {ImportedSpreadsheet} from '@src/types/lodex/workspaces/ImportedSpreadsheet';
import {ImportColumn} from './ImportColumn';

export interface ImportSpreadsheetColumnsProps {
    /**
     * Its data is held by column, so the length of data is the number of columns and not of rows.
     */
    sheet: ImportedSpreadsheet;
    /** Without any the columns are only shown, and the first row is what it was said to be. */
    columnRoles?: readonly ColumnRole[];
    /**
     * Used only by the standard introduction; a custom header text replaces the link too.
     */
    learnMoreLink?: string;
    /**
     * Replaces the whole introduction unless it is null or undefined. An empty string counts as
     * given and leaves the introduction blank.
     */
    customHeaderText?: ReactNode;
}

/** The columns of a sheet, each with the choice of its role. */
export function ImportSpreadsheetColumns({sheet, columnRoles = [], learnMoreLink = '', customHeaderText}: ImportSpreadsheetColumnsProps) {
    const styles = useThemeStyles();
    const {translate, wordSpace, fullStop} = useLocalize();
    // A sheet that does not say counts as having a header, so the switch begins as on.
    const {containsHeader = true, columns} = sheet;
    return (
        <>
            <Text style={[styles.textSupporting, styles.ph5, styles.pb3]}>
                {customHeaderText ?? (
                    <>
                        {translate('spreadsheet.importDescription')}
                        {wordSpace}
                        <TextLink href={learnMoreLink}>{translate('common.learnMore')}</TextLink>
                        {fullStop}
                    </>
                )}
            </Text>
            {columnRoles.length > 0 && (
                <SwitchRow
                    label={translate('spreadsheet.fileContainsHeader')}
                    isOn={containsHeader}
                    onToggle={setContainsHeader}
                    style={styles.mb2}
                />
            )}
            {generateColumnNames(sheet.data?.length ?? 0).map((name, index) => (
                <ImportColumn
                    key={name}
                    cells={getColumnCells(sheet, index)}
                    columnName={name}
                    columnIndex={index}
                    role={columns?.[index]}
                    {...{containsHeader, columnRoles}}
                />
            ))}
        </>
    );
}
