/*
 * Draws the button that opens the emoji picker for one message and passes the chosen emoji to its
 * caller. A press goes through the check for anonymous users, then either hides a picker that is
 * already visible or opens one, directly or through the caller's onPressOpenPicker. The active
 * flag lives with the caller, who hears true before the picker opens and false when it closes.
 */
import {useEffect, useRef} from 'react';
import {icons} from '@src/assets/icons';
import {Icon} from '@src/components/controls/Icon';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {contextMenuRef} from '@src/components/reports/ReportActionContextMenu/contextMenuRef';
import {Tooltip} from '@src/components/layers/Tooltip';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useStyleUtils, useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {runUnlessAnonymous} from '@src/libs/actions/people/Session';
import {hideEmojiPicker, isEmojiPickerVisible, resetEmojiPopoverAnchor, showEmojiPicker} from '@src/libs/text/emojiPickerHandle';
import type {ShowEmojiPickerOptions} from '@src/libs/text/emojiPickerHandle';
import type {Emoji} from '@src/libs/text/EmojiUtils';
import {getButtonState} from '@src/libs/platform/getButtonState';
import type {ReportAction} from '@src/types/lodex/reports/ReportAction';
import {keepComposerFocus} from './keepComposerFocus';

/**
 * Without an anchor, or with null, the picker stands at the bubble itself.
 */
export type OpenPicker = (anchor?: HTMLElement | null, anchorOrigin?: ShowEmojiPickerOptions['anchorOrigin']) => void;

interface AddReactionBubbleProps {
    onSelectEmoji: (emoji: Emoji) => void;
    reportAction: ReportAction;
    /** Decides when and where the picker opens. */
    onPressOpenPicker?: (openPicker: OpenPicker) => void;
    onWillShowPicker?: () => void;
    /**
     * Draws the icon at its full size and is handed on to the bubble's style.
     */
    isContextMenu?: boolean;
    setIsEmojiPickerActive?: (isActive: boolean) => void;
}

/** Opens the picker for an answer that nobody has given yet. */
export function AddReactionBubble({
    onSelectEmoji,
    reportAction,
    onPressOpenPicker,
    onWillShowPicker = () => {},
    isContextMenu = false,
    setIsEmojiPickerActive,
}: AddReactionBubbleProps) {
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    const {translate} = useLocalize();
    const bubble = useRef<HTMLDivElement>(null);
    // The effect does nothing but return its cleanup: when the bubble unmounts, the anchor is
    // reset, so that the picker doesn't hold on to an element that has left the page.
    useEffect(() => resetEmojiPopoverAnchor, []);

    // Reads the bubble's ref when called, not while rendering, because the ref is filled only
    // after mounting.
    const openPicker: OpenPicker = (anchor, anchorOrigin) =>
        showEmojiPicker({
            emojiPopoverAnchor: anchor ?? bubble.current,
            anchorOrigin,
            onWillShow: onWillShowPicker,
            id: reportAction.reportActionID,
            composerToRefocusOnClose: contextMenuRef.composerToRefocusOnCloseEmojiPicker,
            // Covers a picker that closes without a choice too, so the caller's flag doesn't stay
            // true.
            onModalHide: () => setIsEmojiPickerActive?.(false),
            // The picker gives a code and an emoji object; only the object goes on to the caller.
            onEmojiSelected: (_code, emoji) => onSelectEmoji(emoji),
        });
    const press = () => {
        // The check names no message, so a press also closes a picker that was opened from another
        // bubble, and a second press is needed to open it here.
        if (isEmojiPickerVisible()) {
            setIsEmojiPickerActive?.(false);
            hideEmojiPicker();
            return;
        }
        // Raised before the picker is asked for, because onPressOpenPicker may open it later.
        setIsEmojiPickerActive?.(true);
        if (onPressOpenPicker) {
            onPressOpenPicker(openPicker);
        } else {
            openPicker();
        }
    };
    const label = translate('emojiReactions.addReactionTooltip');
    return (
        <Tooltip text={label}>
            <PressableWithoutFeedback
                ref={bubble}
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={label}
                dataSet={{[CONST.SELECTION_SCRAPER_HIDDEN_ELEMENT]: true}}
                onPress={() => runUnlessAnonymous(press)}
                onMouseDown={keepComposerFocus}
                style={({hovered, pressed}) => [
                    StyleUtils.getEmojiReactionBubbleStyle(hovered || pressed, false, isContextMenu),
                    styles.userSelectNone,
                ]}
            >
                {({hovered, pressed}) => (
                    <Icon
                        src={icons['add-reaction']}
                        small={!isContextMenu}
                        fill={StyleUtils.getIconFillColor(getButtonState(hovered, pressed))}
                    />
                )}
            </PressableWithoutFeedback>
        </Tooltip>
    );
}
