/*
 * Draws the picker as a flat list of rows, some naming a category and the others holding emojis,
 * which getPickerRows makes anew from the query on each render. Focus stays in the search field:
 * arrow keys only change the cell in state, moveCell works out the next one, and the field names
 * the offered emoji through aria-activedescendant. A click and Enter both end in choose, which
 * applies the skin tone before it calls the owner. Cells and header positions are indexes into the
 * current rows, so they mean nothing once the query changes.
 */
import {useEffect, useId, useRef, useState} from 'react';
import type {KeyboardEvent} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {icons} from '@src/assets/icons';
import type {ImageAsset} from '@src/assets/icons';
import {FlatList} from '@src/components/lists/FlatList';
import type {ListHandle} from '@src/components/lists/FlatList';
import {Icon} from '@src/components/controls/Icon';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {Text} from '@src/components/controls/Text';
import {TextInput} from '@src/components/controls/TextInput';
import type {TextInputElement} from '@src/components/controls/TextInput/types';
import {Tooltip} from '@src/components/layers/Tooltip';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useAnnouncement} from '@src/hooks/basics/useAnnouncement';
import {useLocalize} from '@src/hooks/useLocalize';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {
    findEmojiByCode,
    getEmojiCodeWithSkinColor,
    getEmojiNameForLocale,
    loadEmojis,
    processFrequentlyUsedEmojis,
} from '@src/libs/text/EmojiUtils';
import type {Emoji} from '@src/libs/text/EmojiUtils';
import {FontUtils} from '@src/styles';
import {EmojiSkinToneList} from './EmojiSkinToneList';
import {getPickerRows, isArrowKey, moveCell} from './getPickerRows';
import type {Cell, PickerRow} from './getPickerRows';

interface EmojiPickerMenuProps {
    onEmojiSelected: (emojiCode: string, emoji: Emoji) => void;
    activeEmoji?: string;
}

/**
 * The keys must equal the header names that the rows carry, "frequentlyUsed" among them. A header
 * with no entry here gets no button and an empty title. Because of satisfies the literal keys
 * survive, and Category becomes a union of them.
 */
const CATEGORY_ICONS = {
    frequentlyUsed: icons.history,
    smileysAndEmotion: icons.emoji,
    peopleAndBody: icons.user,
    animalsAndNature: icons.globe,
    foodAndDrink: icons.receipt,
    travelAndPlaces: icons.travel,
    activities: icons.star,
    objects: icons['light-bulb'],
    symbols: icons.heart,
    flags: icons.flag,
} satisfies Record<string, ImageAsset>;

type Category = keyof typeof CATEGORY_ICONS;
const isCategory = (name: string): name is Category => name in CATEGORY_ICONS;

const ROW_HEIGHT = CONST.EMOJI_PICKER_ITEM_HEIGHT;
const getKey = ({key}: PickerRow) => key;

/** Every emoji by category, a search through them, and the skin tone. Arrow keys and Enter choose without leaving the search. */
export function EmojiPickerMenu({onEmojiSelected, activeEmoji}: EmojiPickerMenuProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate, preferredLocale} = useLocalize();
    const listID = useId();
    const search = useRef<TextInputElement>(null);
    const list = useRef<ListHandle>(null);
    const [query, setQuery] = useState('');
    // Undefined until an arrow key enters the grid, and again after each change of the query.
    const [cell, setCell] = useState<Cell>();
    const [isLoaded, setIsLoaded] = useState(false);
    const [skinTone = CONST.EMOJI_DEFAULT_SKIN_TONE] = useLodex(LODEXKEYS.PREFERRED_EMOJI_SKIN_TONE);
    const [frequentlyUsed] = useLodex(LODEXKEYS.FREQUENTLY_USED_EMOJIS);
    // The flag belongs to one run of the effect. When the locale changes or the menu unmounts,
    // cleanup lowers it, and a load that finishes late no longer touches the state.
    useEffect(() => {
        let isHere = true;
        void loadEmojis(preferredLocale).then(() => isHere && setIsLoaded(true));
        return () => {
            isHere = false;
        };
    }, [preferredLocale]);

    // Until the emojis have loaded the query counts as empty, so typing early leaves the whole
    // grid in place and doesn't report that nothing was found.
    const rows = getPickerRows(isLoaded ? query : '', preferredLocale, processFrequentlyUsedEmojis(frequentlyUsed));
    useAnnouncement(rows.length === 0 ? translate('common.noResultsFound') : undefined);
    // The index is the place in all rows, not among the headers, since it serves both for
    // scrolling and for comparison with topRow. Search results hold no headers, so this is empty
    // for them.
    const headers = rows.flatMap((row, index) => ('header' in row && isCategory(row.header) ? [{category: row.header, index}] : []));
    // The row at the upper edge, worked out in onScroll as the offset plus 1, divided by
    // ROW_HEIGHT and rounded down. The 1 makes an offset just short of a row's edge count as that
    // row. The division takes header rows to be as high as emoji rows.
    const [topRow, setTopRow] = useState(0);
    // With headers at rows 0, 5 and 20 and topRow at 7, the last one not below the edge is 5, so
    // its category stays on top.
    const stuckHeader = headers.findLast(({index}) => index <= topRow)?.category;
    const drawHeader = (category: string) => (
        <Text style={[styles.textLabelSupporting, styles.ph1, {lineHeight: CONST.EMOJI_PICKER_HEADER_HEIGHT}]}>
            {isCategory(category) ? translate(`emojiPicker.headers.${category}`) : ''}
        </Text>
    );
    // The entry found by its code is preferred, and the one that was drawn serves if there is
    // none. The owner receives the code in the chosen tone together with the entry itself.
    const choose = (emoji: Emoji) => {
        const known = findEmojiByCode(emoji.code) ?? emoji;
        onEmojiSelected(getEmojiCodeWithSkinColor(known, skinTone), known);
    };
    // Gives undefined for no cell, a row past the end, a header row or a column past the last
    // emoji, so callers need no checks of their own.
    const getEmoji = (place: Cell | undefined) => {
        const row = place && rows[place.row];
        return row && 'emojis' in row ? row.emojis[place.column] : undefined;
    };
    // Words that are searched for offer the first that fits them
    const offeredCell = cell ?? (query ? moveCell(rows, undefined, '') : undefined);
    // With neither a cell nor a query nothing is offered, and Enter does nothing. With a query
    // alone the first result is offered but not stored as the cell, so the first arrow key enters
    // the grid at that same result.
    const offered = getEmoji(offeredCell);
    // One emoji can stand both among the frequently used and in its category. The row's key keeps
    // the two ids apart.
    const getEmojiID = (emoji: Emoji, row: number) => `${listID}-${rows[row]?.key}-${emoji.code}`;
    const handleKey = (event: KeyboardEvent<HTMLElement>) => {
        if (event.key === 'Enter') {
            // Enter keeps its usual effect when there is nothing to choose.
            if (offered) {
                event.preventDefault();
                choose(offered);
            }
            return;
        }
        // While words are edited, the caret moves sideways until the grid has been entered
        const isForCaret = !cell && !!query && (event.key === 'ArrowLeft' || event.key === 'ArrowRight');
        // Up and down go to the grid even while words are edited. Preventing the default keeps the
        // caret from moving along with the cell.
        if (isArrowKey(event.key) && !isForCaret) {
            event.preventDefault();
            const next = moveCell(rows, cell, event.key);
            // Next is undefined only if no row holds an emoji; there is then nothing to scroll to.
            setCell(next);
            if (next) {
                // The uppermost row lies under the name of its category
                const isCovered = !!stuckHeader && next.row <= topRow + 1;
                // With topRow at 5, a move to row 6 counts as covered and scrolls to row 5, which
                // leaves row 6 just beneath the pinned name. A row further down is scrolled to
                // directly.
                list.current?.scrollToIndex({index: isCovered ? Math.max(0, next.row - 1) : next.row, align: 'nearest', animated: false});
            }
        }
    };

    // Cells are an eighth of the width, eight to a full row. They stay out of the tab order, and
    // preventing mousedown keeps a click from taking the focus out of the search field.
    const drawEmoji = (emoji: Emoji, row: number, column: number) => {
        const code = getEmojiCodeWithSkinColor(emoji, skinTone);
        // The active emoji is compared with the toned code, so the same emoji in another tone
        // isn't marked.
        const isMarked = (cell?.row === row && cell.column === column) || activeEmoji === code;
        return (
            <PressableWithoutFeedback
                key={emoji.code}
                nativeID={getEmojiID(emoji, row)}
                role="option"
                aria-selected={activeEmoji === code}
                tabIndex={-1}
                accessibilityLabel={code}
                title={`:${getEmojiNameForLocale(emoji.name, preferredLocale)}:`}
                onPress={() => choose(emoji)}
                onMouseDown={(event) => event.preventDefault()}
                style={({hovered}) => [
                    styles.alignItemsCenter,
                    styles.justifyContentCenter,
                    styles.borderRadiusNormal,
                    {width: '12.5%', height: ROW_HEIGHT},
                    (hovered || isMarked) && styles.activeComponentBG,
                ]}
            >
                <Text style={[FontUtils.fontFamily.single.CUSTOM_EMOJI_FONT, {fontSize: 20, lineHeight: 24}]}>{code}</Text>
            </PressableWithoutFeedback>
        );
    };
    return (
        <View style={[styles.gap2, styles.p2, {width: '100%', height: CONST.EMOJI_PICKER_SIZE.HEIGHT}]}>
            <TextInput
                ref={search}
                autoFocus
                label={translate('common.search')}
                value={query}
                onChangeText={(text) => {
                    setQuery(text);
                    // The old cell points into the rows of the former query and could mark an
                    // unrelated emoji. The scroll position goes too: the list's key changes when
                    // the query becomes empty or stops being so, which mounts a new list, and a
                    // stale topRow would pin the name of a category far down.
                    setCell(undefined);
                    setTopRow(0);
                }}
                onKeyPress={handleKey}
                aria-autocomplete="list"
                aria-controls={rows.length > 0 ? listID : undefined}
                aria-activedescendant={offered && offeredCell && getEmojiID(offered, offeredCell.row)}
            />
            {!query && (
                <View style={[styles.flexRow, styles.justifyContentBetween]}>
                    {headers.map(({category, index}) => (
                        <Tooltip key={category} text={translate(`emojiPicker.headers.${category}`)}>
                            <PressableWithoutFeedback
                                role={CONST.ROLE.BUTTON}
                                accessibilityLabel={translate(`emojiPicker.headers.${category}`)}
                                onPress={() => list.current?.scrollToIndex({index, align: 'start', animated: false})}
                                // Whoever doesn't find the emoji there goes on searching
                                onMouseDown={(event) => event.preventDefault()}
                                style={({hovered}) => [styles.p1Half, styles.borderRadiusNormal, hovered && styles.activeComponentBG]}
                            >
                                <Icon src={CATEGORY_ICONS[category]} small fill={theme.icon} />
                            </PressableWithoutFeedback>
                        </Tooltip>
                    ))}
                </View>
            )}
            <View style={[styles.flex1, styles.pRelative, {minHeight: 0}]}>
                <FlatList
                    key={query ? 'found' : 'all'}
                    ref={list}
                    data={rows}
                    nativeID={listID}
                    role={rows.length > 0 ? 'listbox' : undefined}
                    accessibilityLabel={translate('reportActionCompose.emoji')}
                    keyExtractor={getKey}
                    estimatedItemSize={ROW_HEIGHT}
                    onScroll={({offset}) => setTopRow(Math.floor((offset + 1) / ROW_HEIGHT))}
                    style={styles.flex1}
                    ListEmptyComponent={<Text style={[styles.textLabelSupporting, styles.p2]}>{translate('common.noResultsFound')}</Text>}
                    renderItem={({item, index}) =>
                        'header' in item ? (
                            drawHeader(item.header)
                        ) : (
                            <View style={styles.flexRow}>{item.emojis.map((emoji, column) => drawEmoji(emoji, index, column))}</View>
                        )
                    }
                />
                {!!stuckHeader && (
                    <View aria-hidden style={[styles.pAbsolute, styles.cardBG, {top: 0, left: 0, right: 12}]}>
                        {drawHeader(stuckHeader)}
                    </View>
                )}
            </View>
            <EmojiSkinToneList onChosen={() => search.current?.focus()} />
        </View>
    );
}
