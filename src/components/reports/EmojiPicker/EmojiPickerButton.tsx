/*
 * Toggles the shared emoji picker from a pressable icon with a tooltip. A press asks the picker
 * handle whether the picker is visible, then hides it or shows it with this button as its anchor.
 * The callbacks for a chosen emoji and for the closing picker go straight through to the handle,
 * so the button keeps no state of its own.
 */
import {useEffect, useRef} from 'react';
import {icons} from '@src/assets/icons';
import {Icon} from '@src/components/controls/Icon';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {Tooltip} from '@src/components/layers/Tooltip';
import CONST from '@src/constants/CONST';
import {useIsScreenFocused} from '@src/hooks/navigation/useIsScreenFocused';
import {useLocalize} from '@src/hooks/useLocalize';
import {useStyleUtils, useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {hideEmojiPicker, isEmojiPickerVisible, resetEmojiPopoverAnchor, showEmojiPicker} from '@src/libs/text/emojiPickerHandle';
import type {ShowEmojiPickerOptions} from '@src/libs/text/emojiPickerHandle';
import {getButtonState} from '@src/libs/platform/getButtonState';

interface EmojiPickerButtonProps extends Pick<ShowEmojiPickerOptions, 'onEmojiSelected' | 'onModalHide'> {
    isDisabled?: boolean;
    /** Whose picker it is. */
    emojiPickerID?: string;
    shiftVertical?: number;
    onPress?: () => void;
}

/** Opens the emoji picker for a text field. */
export function EmojiPickerButton({
    isDisabled = false,
    emojiPickerID = '',
    shiftVertical = 0,
    onPress,
    ...options
}: EmojiPickerButtonProps) {
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    const {translate} = useLocalize();
    const isFocused = useIsScreenFocused();
    const button = useRef<HTMLDivElement>(null);
    // The effect hands back the function without calling it, so the anchor is reset when the
    // button unmounts, not when it mounts.
    useEffect(() => resetEmojiPopoverAnchor, []);

    const press = () => {
        // On a screen without focus a press ends here, so the caller's onPress is skipped as well.
        if (!isFocused) {
            return;
        }
        if (isEmojiPickerVisible()) {
            hideEmojiPicker();
        } else {
            // The options are spread first, so the anchor, its origin and the id set below win
            // over a key of the same name. The ref is read at the time of the press, when the
            // element is mounted; during the first render it would still be null.
            showEmojiPicker({
                ...options,
                emojiPopoverAnchor: button.current,
                anchorOrigin: {
                    horizontal: CONST.MODAL.ANCHOR_ORIGIN_HORIZONTAL.RIGHT,
                    vertical: CONST.MODAL.ANCHOR_ORIGIN_VERTICAL.BOTTOM,
                    shiftVertical,
                },
                id: emojiPickerID,
            });
        }
        // Runs after hiding as well as after showing, so a caller can't take it as a sign that the
        // picker has opened.
        onPress?.();
    };
    const label = translate('reportActionCompose.emoji');
    return (
        <Tooltip text={label}>
            <PressableWithoutFeedback
                ref={button}
                nativeID={CONST.EMOJI_PICKER_BUTTON_NATIVE_ID}
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={label}
                disabled={isDisabled}
                onPress={press}
                style={({hovered, pressed}) => [
                    styles.composerButton,
                    hovered && styles.hoveredComponentBG,
                    pressed && styles.activeComponentBG,
                ]}
            >
                {({hovered, pressed}) => <Icon src={icons.emoji} fill={StyleUtils.getIconFillColor(getButtonState(hovered, pressed))} />}
            </PressableWithoutFeedback>
        </Tooltip>
    );
}
