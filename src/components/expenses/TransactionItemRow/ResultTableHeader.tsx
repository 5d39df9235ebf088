import {icons} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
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
    /** Without it the order is fixed. */
    onSort?: (sortBy: SearchSortBy, sortOrder: SearchSortOrder) => void;
}

function Title({
    column: {name, label, isTitleHidden, isAtEnd},
    query,
    onSort,
}: Omit<ResultTableHeaderProps, 'table'> & {column: ResultColumn}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const isSorted = query.sortBy === name;
    const text = translate(label);
    if (isTitleHidden) {
        return <View />;
    }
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
    const nextOrder = isSorted && query.sortOrder === DESC ? ASC : DESC;
    return (
        <BasePressable
            role={CONST.ROLE.BUTTON}
            accessibilityLabel={translate('search.sortBy', {column: text})}
            aria-pressed={isSorted}
            style={[styles.flexRow, styles.alignItemsCenter, {gap: 2, minWidth: 0, justifyContent: isAtEnd ? 'flex-end' : 'flex-start'}]}
            onPress={() => onSort(name, nextOrder)}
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
                <Icon
                    src={icons[query.sortOrder === ASC ? 'arrow-up-small' : 'arrow-down-small']}
                    width={12}
                    height={12}
                    fill={theme.iconHovered}
                />
            )}
        </BasePressable>
    );
}

/** The titles of the columns. A press orders the results by one of them, another press turns the order round. */
export function ResultTableHeader({table, ...props}: ResultTableHeaderProps) {
    const styles = useThemeStyles();
    return (
        <View style={[styles.dGrid, styles.alignItemsCenter, styles.gap3, {gridTemplateColumns: table.gridTemplateColumns}]}>
            {table.columns.map((column) => (
                <Title key={column.name} column={column} {...props} />
            ))}
        </View>
    );
}
