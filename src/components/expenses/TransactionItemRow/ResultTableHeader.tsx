/*
 * Draws the titles above a result table and lets the user sort by them. Each column becomes a
 * Title, which is an empty cell, plain text or a SortButton, depending on the column and on
 * whether onSort is given. The order itself is kept by the caller: a press only reports the column
 * and the order wanted, and the new query comes back as props. SortButton also looks after focus
 * and speech, so that a change of order is not lost on those who cannot see the arrow.
 */
import {useEffect, useEffectEvent, useRef} from 'react';
import {icons} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {ModalFocusManager} from '@src/libs/focus/ModalFocusManager';
import {announce} from '@src/libs/platform/announce';
import {isSortableColumn} from '@src/libs/search/SearchUIUtils';
import {variables} from '@src/styles';
import type {SearchQueryJSON, SearchSortBy, SearchSortOrder} from '@src/types/lodex/Search';
import {Icon} from '@src/components/controls/Icon';
import {BasePressable} from '@src/components/controls/Pressable';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import type {ResultColumn, ResultTable} from './columns';

const {ASC, DESC} = CONST.SEARCH.SORT_ORDER;

interface ResultTableHeaderProps {
    table: ResultTable;
    query: Pick<SearchQueryJSON, 'sortBy' | 'sortOrder'>;
    /** Whether the order was chosen on a page that has gone. The title of its column goes on with the focus then. */
    isReordered?: boolean;
    /** Without it the order is fixed. */
    onSort?: (sortBy: SearchSortBy, sortOrder: SearchSortOrder) => void;
}

interface SortButtonProps {
    text: string;
    /**
     * Sets the title against the right edge of its column.
     */
    isAtEnd: boolean | undefined;
    /** Set for the column that gives the order. */
    order: SearchSortOrder | undefined;
    isReordered: boolean;
    onPress: () => void;
}

function SortButton({text, isAtEnd, order, isReordered, onPress}: SortButtonProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const button = useRef<HTMLDivElement>(null);
    const isSorted = !!order;
    const purpose = translate('search.sortBy', {column: text});
    // Only the column that gives the order names its direction, and this same label is what gets
    // announced.
    const label = order ? `${purpose}, ${translate(`search.sortOrder.${order}`)}` : purpose;

    // Focus moves only if the active element contains the button, as the body does when nothing
    // else has focus. If the button has gone during the wait, the ref is null and the test fails
    // too.
    const takeFocus = useEffectEvent(async () => {
        await ModalFocusManager.isReadyToFocus();
        // Whoever has gone on meanwhile is left where they are
        if (isReordered && document.activeElement?.contains(button.current)) {
            // The page keeps its scroll position, as the user asked for another order and not for
            // another place.
            button.current?.focus({preventScroll: true});
        }
    });
    // Runs on mount alone; a later change of order leaves the focus where it is.
    useEffect(() => void takeFocus(), []);

    // Starts with the order at mount, so a header that appears already sorted says nothing.
    const heardOrder = useRef(order);
    const speak = useEffectEvent(() => announce(label));
    // Going from no order to desc, or from desc to asc, is spoken; losing the order is not, as
    // another column then speaks.
    useEffect(() => {
        if (order && order !== heardOrder.current) {
            speak();
        }
        // Also stored when undefined. Otherwise a column that was desc, lost the order and became
        // desc again would stay silent.
        heardOrder.current = order;
    }, [order]);
    return (
        <BasePressable
            ref={button}
            role={CONST.ROLE.BUTTON}
            accessibilityLabel={label}
            dataSet={{step: true}}
            aria-pressed={isSorted}
            style={[styles.flexRow, styles.alignItemsCenter, {gap: 2, minWidth: 0, justifyContent: isAtEnd ? 'flex-end' : 'flex-start'}]}
            onPress={onPress}
        >
            <Text
                numberOfLines={1}
                fontSize={variables.fontSizeSmall}
                color={isSorted ? theme.text : theme.textSupporting}
                family={isSorted ? 'TLV_NEUE_BOLD' : 'TLV_NEUE'}
                style={{lineHeight: variables.lineHeightSmall}}
            >
                {text}
            </Text>
            {isSorted && (
                <Icon src={icons[order === ASC ? 'arrow-up-small' : 'arrow-down-small']} width={12} height={12} fill={theme.iconHovered} />
            )}
        </BasePressable>
    );
}

function Title({
    column: {name, label, isTitleHidden, isAtEnd},
    query: {sortBy, sortOrder},
    isReordered = false,
    onSort,
}: Omit<ResultTableHeaderProps, 'table'> & {column: ResultColumn}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const isSorted = sortBy === name;
    const text = translate(label);
    // The empty view still fills its grid cell; without it the titles after it would slide one
    // column to the left.
    if (isTitleHidden) {
        return <View />;
    }
    // Text that cannot be pressed, either because the order is fixed or because this column has
    // none.
    if (!onSort || !isSortableColumn(name)) {
        return (
            <Text
                numberOfLines={1}
                fontSize={variables.fontSizeSmall}
                color={theme.textSupporting}
                style={isAtEnd && styles.textAlignRight}
            >
                {text}
            </Text>
        );
    }
    // The first press on a column asks for descending order, and a second one for ascending. Only
    // the sorted column is told of the reordering, so just one button tries to take the focus.
    return (
        <SortButton
            text={text}
            isAtEnd={isAtEnd}
            order={isSorted ? sortOrder : undefined}
            isReordered={isReordered && isSorted}
            onPress={() => onSort(name, isSorted && sortOrder === DESC ? ASC : DESC)}
        />
    );
}

/** The titles of the columns. A press orders the results by one of them, another press turns the order round. */
export function ResultTableHeader({table, ...props}: ResultTableHeaderProps) {
    const styles = useThemeStyles();
    // The template and the gap are the same as in the rows of the table, which is what keeps the
    // titles above their cells.
    return (
        <View style={[styles.dGrid, styles.alignItemsCenter, styles.gap3, {gridTemplateColumns: table.gridTemplateColumns}]}>
            {table.columns.map((column) => (
                <Title key={column.name} column={column} {...props} />
            ))}
        </View>
    );
}
