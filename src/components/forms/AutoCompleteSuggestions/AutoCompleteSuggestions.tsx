/*
 * Shows a floating list of suggestions for a text field and reports a press by its index. After a
 * change of start, count, window size or layout it measures the composer and the character at
 * start in an animation frame, and placeSuggestions turns the boxes into a placement. Until that
 * has a width nothing is drawn. The highlighted index comes from the caller, while this component
 * scrolls that option into view. A press on the overlay or a drag entering the page calls onClose;
 * whether the list goes away is then up to the caller.
 */
import './suggestions.css';
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import type {RefObject} from 'react';
import {createPortal} from 'react-dom';
import {icons} from '@src/assets/icons';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useStyleUtils, useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {useWindowDimensions} from '@src/hooks/layout/useWindowDimensions';
import {toCSS} from '@src/styles';
import {Avatar} from '@src/components/media/Avatar';
import {Icon} from '@src/components/controls/Icon';
import {TransparentOverlay} from '@src/components/layers/Popover';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {Text} from '@src/components/controls/Text';
import type {TextInputElement} from '@src/components/controls/TextInput/types';
import {View} from '@src/components/controls/View';
import {getStyledTextArray} from './getStyledTextArray';
import {getCharacterBox} from './measureText';
import {placeSuggestions} from './placement';
import type {Placement} from './placement';
import type {Suggestion, SuggestionSet} from './types';

const {SUGGESTION_ROW_HEIGHT} = CONST.AUTO_COMPLETE_SUGGESTER;

interface AutoCompleteSuggestionsProps {
    listID: string;
    /**
     * Becomes the DOM id of the option, so it must differ for each index.
     */
    getOptionID: (index: number) => string;
    suggestions: SuggestionSet;
    highlightedIndex: number;
    field: RefObject<TextInputElement | null>;
    /** Whatever the list stands over; the field itself if not given. */
    composer?: RefObject<HTMLElement | null>;
    onSelect: (index: number) => void;
    onClose: () => void;
}

/**
 * Sets the parts that getStyledTextArray marks for the prefix in strong text. The index serves as
 * key because the parts have no state of their own.
 */
function StyledText({text, prefix}: {text: string; prefix: string}) {
    const styles = useThemeStyles();
    return getStyledTextArray(text, prefix).map((part, index) =>
        part.isColored ? (
            <span key={index} style={toCSS(styles.textStrong)}>
                {part.text}
            </span>
        ) : (
            part.text
        ),
    );
}

/**
 * The first column keeps its width of 24 whatever it holds, so the texts of all rows begin at the
 * same place. An item with neither emoji nor avatar gets a bell.
 */
function SuggestionContent({item, prefix}: {item: Suggestion; prefix: string}) {
    const theme = useTheme();
    const styles = useThemeStyles();
    return (
        <>
            <View style={[{width: 24}, styles.flexShrink0, styles.alignItemsCenter]}>
                {item.emoji && <Text style={{fontSize: 20, lineHeight: 24}}>{item.emoji}</Text>}
                {item.avatar && <Avatar {...item.avatar} size={CONST.AVATAR_SIZE.SMALLER} />}
                {!item.emoji && !item.avatar && <Icon src={icons.bell} fill={theme.iconSuccessFill} />}
            </View>
            <Text numberOfLines={1} style={[styles.ml2, styles.flexShrink0, {maxWidth: item.alternateText ? '60%' : '85%'}]}>
                <StyledText text={item.text} prefix={prefix} />
            </Text>{' '}
            {!!item.alternateText && (
                <Text numberOfLines={1} style={[styles.ml2, styles.flex1, styles.textLabelSupporting, {minWidth: 0}]}>
                    <StyledText text={item.alternateText} prefix={prefix} />
                </Text>
            )}
        </>
    );
}

/** The list over a composer that offers what the text may go on with. The field keeps the focus. */
export function AutoCompleteSuggestions({
    listID,
    getOptionID,
    suggestions: {start, prefix, items},
    highlightedIndex,
    field,
    composer = field,
    onSelect,
    onClose,
}: AutoCompleteSuggestionsProps) {
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    const {translate} = useLocalize();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    // Hides the global window inside this component: the sizes come from the hook, so a resize
    // renders again.
    const window = useWindowDimensions();
    const [placement, setPlacement] = useState<Placement>();
    const highlighted = useRef<HTMLDivElement>(null);
    const count = items.length;

    // An effect event sees the newest composer, window and count without being a dependency
    // itself. If the composer or the field is not mounted, the last placement stays.
    const place = useEffectEvent(() => {
        const box = composer.current?.getBoundingClientRect();
        if (box && field.current) {
            const sign = getCharacterBox(field.current, start);
            setPlacement(placeSuggestions({window, composer: box, sign, count, isNarrow: shouldUseNarrowLayout}));
        }
    });
    // Waits for a frame so that the boxes are measured after the current change is in the page. If
    // the dependencies change first, the waiting frame is cancelled and only the newer one
    // measures.
    useEffect(() => {
        const frame = requestAnimationFrame(() => place());
        return () => cancelAnimationFrame(frame);
    }, [start, count, window.width, window.height, shouldUseNarrowLayout]);
    // With "nearest" the list moves only as far as needed, and not at all for an option already in
    // full view.
    useEffect(() => {
        highlighted.current?.scrollIntoView({block: 'nearest'});
    }, [highlightedIndex]);

    // A file that is dragged over the chat needs to be seen
    const close = useEffectEvent(onClose);
    // Listens once for as long as the component is mounted; close calls whatever onClose was given
    // last.
    useEffect(() => {
        const handleDrag = () => close();
        document.addEventListener('dragenter', handleDrag);
        return () => document.removeEventListener('dragenter', handleDrag);
    }, []);

    // Covers the first render, before anything is measured, and a placement without width.
    if (!placement?.width) {
        return null;
    }
    // Rendered into the body so that no scrolling or clipping parent of the composer cuts the list
    // off. The overlay stands before it in the tree, to catch presses outside.
    return createPortal(
        <>
            <TransparentOverlay onPress={onClose} />
            <View style={StyleUtils.getBaseAutoCompleteSuggestionContainerStyle(placement)}>
                <div
                    id={listID}
                    role="listbox"
                    tabIndex={-1}
                    aria-label={translate('common.search')}
                    className="suggestions"
                    style={toCSS([StyleUtils.getAutoCompleteSuggestionContainerStyle(placement.height), {overflowY: 'auto'}])}
                    // The text field keeps the focus
                    onMouseDown={(event) => event.preventDefault()}
                >
                    {items.map((item, index) => (
                        <PressableWithoutFeedback
                            key={item.key}
                            ref={index === highlightedIndex ? highlighted : undefined}
                            id={getOptionID(index)}
                            role="option"
                            aria-selected={index === highlightedIndex}
                            accessibilityLabel={[item.text, item.alternateText].filter(Boolean).join(', ')}
                            tabIndex={-1}
                            onPress={() => onSelect(index)}
                            style={({hovered}) => [
                                StyleUtils.getAutoCompleteSuggestionItemStyle(highlightedIndex, SUGGESTION_ROW_HEIGHT, hovered, index),
                                styles.flexShrink0,
                            ]}
                        >
                            <SuggestionContent item={item} prefix={prefix} />
                        </PressableWithoutFeedback>
                    ))}
                </div>
            </View>
        </>,
        document.body,
    );
}
