/*
 * Shows one column of an imported sheet with a title, a short preview and a menu for choosing its
 * role. The component keeps no state: a pick goes to `setColumnName` under the column's index, and
 * the chosen role comes in through props.
 */
import {MenuButton} from '@src/components/controls/MenuButton';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useLocalize} from '@src/hooks/useLocalize';
import {setColumnName} from '@src/libs/actions/workspaces';
import type {ColumnRole} from '@src/libs/workspaces/SpreadsheetUtils';

interface ImportColumnProps {
    /**
     * All cells of the column from the top, including the header cell when `containsHeader` is
     * true.
     */
    cells: readonly string[];
    columnName: string;
    columnIndex: number;
    containsHeader: boolean;
    /**
     * Undefined means nothing has been chosen yet and is treated as the ignore role.
     */
    role: string | undefined;
    /** Without any the column is only shown. */
    columnRoles: readonly ColumnRole[];
}

/**
 * Counts the cells that have content, not rows of the sheet.
 */
const PREVIEWED_CELLS = 5;
const {IGNORE} = CONST.CSV_IMPORT_COLUMNS;

/** One column of a sheet: its title, its first cells, and what it is taken for. */
export function ImportColumn({cells, columnName, columnIndex, containsHeader, role = IGNORE, columnRoles}: ImportColumnProps) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // An empty header cell falls through to the generic title made from `columnName`.
    const title = (containsHeader && cells[0]) || translate('spreadsheet.column', {name: columnName});
    // Blanks are dropped before the cut, so they use up none of the five places. With a header,
    // ['Amount', '', '12', '7'] previews as "12, 7".
    const preview = cells
        .slice(containsHeader ? 1 : 0)
        .filter(Boolean)
        .slice(0, PREVIEWED_CELLS);
    // The ignore role is put first here, so callers pass only the real ones.
    const roles: ColumnRole[] = [{value: IGNORE, text: translate('spreadsheet.roles.ignore')}, ...columnRoles];
    const menuItems = roles.map(({value, text, isRequired}) => ({
        text,
        description: isRequired ? translate('common.required') : undefined,
        isSelected: value === role,
        onSelected: () => setColumnName(columnIndex, value),
    }));
    // The button falls back to the raw role value if it is not among the offered roles.
    return (
        <View
            role="group"
            accessibilityLabel={title}
            style={[styles.flexRow, styles.alignItemsCenter, styles.gap3, styles.mh5, styles.pv3, styles.borderTop]}
        >
            <View style={[styles.flex1, styles.mnw0]}>
                <Text numberOfLines={1} style={styles.textStrong}>
                    {title}
                </Text>
                <Text numberOfLines={2} style={styles.textLabelSupporting}>
                    {preview.join(', ')}
                </Text>
            </View>
            {columnRoles.length > 0 && (
                <MenuButton small text={roles.find(({value}) => value === role)?.text ?? role} menuItems={menuItems} />
            )}
        </View>
    );
}
