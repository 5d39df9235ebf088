/*
 * Draws one suggestion of any kind as an option of the list box: a picture or icon, the text, and
 * a second line if there is one. It holds no state; the list says whether it is marked and what a
 * press does. The real focus never needs to come here, since the field names the marked row by its
 * id.
 */
import {icons} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';
import {Avatar} from '@src/components/media/Avatar';
import {Icon} from '@src/components/controls/Icon';
import {BasePressable} from '@src/components/controls/Pressable';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import type {SuggestionItem} from './useSearchSuggestions';

const {AUTOCOMPLETE_SUGGESTION} = CONST.SEARCH.SEARCH_ROUTER_ITEM_TYPE;

interface SuggestionRowProps {
    /**
     * Must be the id that the list reports for this row, as it is used both to scroll to the row
     * and for aria-activedescendant.
     */
    id: string;
    item: SuggestionItem;
    isFocused: boolean;
    /**
     * Serves presses on the row itself; Enter in the field calls the same handler without going
     * through the row.
     */
    onPress: () => void;
}

/** A search, a value or a chat in the list under the search field. Names are hidden from session recordings. */
export function SuggestionRow({id, item, isFocused, onPress}: SuggestionRowProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    // Undefined for searches and filter values, which then have no picture and are not masked.
    const option = item.type === 'option' ? item.option : undefined;
    const alternateText = item.type === AUTOCOMPLETE_SUGGESTION ? item.suggestion.alternateText : option?.alternateText;
    // Only the first picture is shown, even for a chat that has several. Without one, a filter
    // value gets the filter icon and everything else the magnifying glass.
    const picture = option?.icons?.[0];
    // A tabIndex of -1 keeps the rows out of the Tab order, so Tab leaves the field without
    // passing through each of them. The hover colour is left off the marked row, whose own
    // background has to stay visible.
    return (
        <BasePressable
            id={id}
            role="option"
            aria-selected={isFocused}
            tabIndex={-1}
            fsClass={option && CONST.FULLSTORY.CLASS.MASK}
            style={[
                styles.flexRow,
                styles.alignItemsCenter,
                styles.gap3,
                styles.ph3,
                {minHeight: variables.componentSizeLarge, borderRadius: variables.componentBorderRadius},
                isFocused && styles.activeComponentBG,
            ]}
            hoverStyle={!isFocused && styles.hoveredComponentBG}
            // The caret stays in the field
            onMouseDown={(event) => event.preventDefault()}
            onPress={onPress}
        >
            {picture ? (
                <Avatar
                    source={picture.source}
                    type={picture.type}
                    name={picture.name}
                    avatarID={picture.id}
                    size={CONST.AVATAR_SIZE.SMALLER}
                />
            ) : (
                <Icon src={item.type === AUTOCOMPLETE_SUGGESTION ? icons.filters : icons['magnifying-glass']} fill={theme.icon} />
            )}
            <View style={[styles.flex1, {minWidth: 0}]}>
                <Text numberOfLines={1}>{item.text}</Text>
                {!!alternateText && (
                    <Text numberOfLines={1} style={styles.textLabelSupporting}>
                        {alternateText}
                    </Text>
                )}
            </View>
        </BasePressable>
    );
}
