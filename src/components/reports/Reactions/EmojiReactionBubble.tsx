/*
 * Draws one reaction as a button with its emoji and, above zero, a count. A press reports to the
 * caller, and a secondary interaction asks for the list of who reacted. The bubble holds no state:
 * the count and the chosen look come from props, and the mouse handlers of a surrounding tooltip
 * are spread onto the button.
 */
import type {Ref, SyntheticEvent} from 'react';
import {PressableWithSecondaryInteraction} from '@src/components/controls/Pressable';
import type {PressableWithSecondaryInteractionProps} from '@src/components/controls/Pressable';
import {Text} from '@src/components/controls/Text';
import CONST from '@src/constants/CONST';
import {useResponsiveLayout} from '@src/hooks/layout/useResponsiveLayout';
import {useStyleUtils, useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {FontUtils} from '@src/styles';
import {keepComposerFocus} from './keepComposerFocus';

/** A tooltip around it hears of the mouse. */
interface EmojiReactionBubbleProps extends Pick<PressableWithSecondaryInteractionProps, 'onMouseEnter' | 'onMouseLeave'> {
    onPress: () => void;
    onReactionListOpen?: (event: globalThis.MouseEvent | SyntheticEvent<HTMLElement>) => void;
    /** The skin tones that people chose, the first one first. */
    emojiCodes: readonly string[];
    /**
     * Sets the look and, outside a menu, aria-pressed. In a menu that attribute is left out
     * altogether.
     */
    hasUserReacted?: boolean;
    /**
     * Zero, which is also the default, hides the counter and keeps it out of the accessible name.
     */
    count?: number;
    /** Larger, as in a menu. */
    isContextMenu?: boolean;
    /**
     * Makes presses do nothing and shows the disabled cursor, while the list of who reacted can
     * still be opened.
     */
    shouldBlockReactions?: boolean;
    ref?: Ref<HTMLDivElement>;
}

/** One answer to a message: an emoji, and how many chose it. */
export function EmojiReactionBubble({
    onPress,
    onReactionListOpen = () => {},
    emojiCodes,
    hasUserReacted = false,
    count = 0,
    isContextMenu = false,
    shouldBlockReactions = false,
    ref,
    ...hoverHandlers
}: EmojiReactionBubbleProps) {
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    const {shouldUseNarrowLayout} = useResponsiveLayout();
    // Several codes become one string: two skin tones of a thumb stand side by side in front of a
    // single count, and the accessible name is that string, a space and the count.
    const codes = emojiCodes.join('');
    const textStyle = [StyleUtils.getEmojiReactionBubbleTextStyle(isContextMenu), styles.userSelectNone];
    return (
        <PressableWithSecondaryInteraction
            {...hoverHandlers}
            ref={ref}
            role={CONST.ROLE.BUTTON}
            accessibilityLabel={count > 0 ? `${codes} ${count}` : codes}
            aria-pressed={isContextMenu ? undefined : hasUserReacted}
            dataSet={{[CONST.SELECTION_SCRAPER_HIDDEN_ELEMENT]: true}}
            onPress={() => {
                // The press is dropped here instead of disabling the button, which would put the
                // secondary interaction at risk as well.
                if (!shouldBlockReactions) {
                    onPress();
                }
            }}
            onSecondaryInteraction={onReactionListOpen}
            enableLongPressWithHover={shouldUseNarrowLayout}
            onMouseDown={keepComposerFocus}
            style={({hovered, pressed}) => [
                StyleUtils.getEmojiReactionBubbleStyle(hovered || pressed, hasUserReacted, isContextMenu),
                styles.userSelectNone,
                shouldBlockReactions && styles.cursorDisabled,
            ]}
        >
            <Text style={[textStyle, FontUtils.fontFamily.single.CUSTOM_EMOJI_FONT]}>{codes}</Text>
            {count > 0 && (
                <Text style={[textStyle, styles.textStrong, StyleUtils.getEmojiReactionCounterTextStyle(hasUserReacted)]}>{count}</Text>
            )}
        </PressableWithSecondaryInteraction>
    );
}
