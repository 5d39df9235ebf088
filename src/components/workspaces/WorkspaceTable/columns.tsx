/*
 * Sets the column measures of the table and draws its heads and cells. Both take their boxes from
 * `getBox` and leave the same room for the arrow, which keeps each title over its values. The
 * table passes the same columns and the same `hasArrow` to both.
 */
import {icons} from '@src/assets/icons';
import {Icon} from '@src/components/controls/Icon';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useRule} from '@src/hooks/useRule';
import {variables} from '@src/styles';
import type {Style} from '@src/styles';
import type {TableColumn} from './types';

/**
 * Takes two shares where a column without a width takes one: beside two such columns it gets half
 * of the room. The zero `minWidth` lets a long text shrink instead of pushing the other columns
 * aside.
 */
export const FIRST_COLUMN: Style = {flex: 2, minWidth: 0};

/**
 * Compares with undefined, so a width of 0 counts as a fixed width too.
 */
const getBox = <Row,>({width, isAtEnd}: TableColumn<Row>): Style => ({
    ...(width === undefined ? {flex: 1} : {width}),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: isAtEnd ? 'flex-end' : 'flex-start',
});

interface ColumnsProps<Row> {
    /**
     * Titles serve as React keys, so two columns of one table must not share one.
     */
    columns: ReadonlyArray<TableColumn<Row>>;
    /** Whether the rows open. */
    hasArrow: boolean;
}

/**
 * The empty box at the end is as wide as a small icon and stands where the rows have their arrow.
 */
export function ColumnHeads<Row>({firstTitle, columns, hasArrow}: ColumnsProps<Row> & {firstTitle: string}) {
    const styles = useThemeStyles();
    return (
        <View style={[styles.flexRow, styles.gap3]}>
            <Text style={[styles.textSmall, styles.textStrong, FIRST_COLUMN]}>{firstTitle}</Text>
            {columns.map((column) => (
                <View key={column.title} style={getBox(column)}>
                    <Text numberOfLines={1} style={styles.textMicroSupporting}>
                        {column.title}
                    </Text>
                </View>
            ))}
            {hasArrow && <View style={{width: variables.iconSizeSmall}} />}
        </View>
    );
}

/**
 * Returns a fragment, so the boxes are laid out by whatever element holds the cells.
 */
export function Cells<Row>({row, columns, hasArrow}: ColumnsProps<Row> & {row: Row}) {
    const consult = useRule();
    const theme = useTheme();
    const styles = useThemeStyles();
    return (
        <>
            {columns.map((column) => {
                const content = consult(() => column.render(row));
                // Has an effect on texts only; a badge or a switch is drawn as `render` returns
                // it.
                const isQuiet = typeof column.isQuiet === 'function' ? column.isQuiet(row) : column.isQuiet;
                return (
                    <View key={column.title} style={getBox(column)}>
                        {typeof content === 'string' ? (
                            <Text numberOfLines={1} style={[column.isAtEnd && styles.textStrong, isQuiet && styles.textSupporting]}>
                                {content}
                            </Text>
                        ) : (
                            content
                        )}
                    </View>
                );
            })}
            {hasArrow && <Icon src={icons['chevron-right']} small fill={theme.icon} />}
        </>
    );
}
