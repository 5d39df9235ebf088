/*
 * Draws a button with the chosen emoji, or an icon while there is none, and opens the emoji picker
 * beside it. The picker isn't rendered here but driven through imported functions, which get the
 * button's element as their anchor. The emoji isn't kept here either: a choice goes out through
 * `onInputChange` and shows up once the form passes it back as `value`.
 */
import {useEffect, useRef} from 'react';
import {icons} from '@src/assets/icons';
import {Icon} from '@src/components/controls/Icon';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {Text} from '@src/components/controls/Text';
import {Tooltip} from '@src/components/layers/Tooltip';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useStyleUtils, useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {hideEmojiPicker, isEmojiPickerVisible, resetEmojiPopoverAnchor, showEmojiPicker} from '@src/libs/text/emojiPickerHandle';
import {getButtonState} from '@src/libs/platform/getButtonState';
import {variables} from '@src/styles';

interface EmojiPickerButtonDropdownProps {
    /**
     * Empty means that no emoji is chosen, which is also the default.
     */
    value?: string;
    onInputChange?: (emoji: string) => void;
    errorText?: string;
    isDisabled?: boolean;
}

/** A form's field for one emoji. */
export function EmojiPickerButtonDropdown({value = '', onInputChange, isDisabled = false}: EmojiPickerButtonDropdownProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const StyleUtils = useStyleUtils();
    const {translate} = useLocalize();
    // The element at which the picker is placed. It is read at the press, when the button is on
    // the screen and the ref is filled.
    const button = useRef<HTMLDivElement>(null);
    // The reset is returned as the cleanup, so it runs when the button goes away. Without it the
    // picker could hold on to an element that is no longer on the page.
    useEffect(() => resetEmojiPopoverAnchor, []);

    // Works as a toggle. Whether the picker is open is asked at each press and not remembered
    // here, so the answer also holds after the picker was closed in some other way.
    const press = () => {
        if (isEmojiPickerVisible()) {
            hideEmojiPicker();
            return;
        }
        showEmojiPicker({
            // This is the handler of the render in which the button was pressed, and so is the
            // `value` passed as the active emoji. Without a handler a choice has no effect.
            onEmojiSelected: (emoji) => onInputChange?.(emoji),
            emojiPopoverAnchor: button.current,
            anchorOrigin: {
                horizontal: CONST.MODAL.ANCHOR_ORIGIN_HORIZONTAL.LEFT,
                vertical: CONST.MODAL.ANCHOR_ORIGIN_VERTICAL.TOP,
                shiftVertical: 4,
            },
            activeEmoji: value,
        });
    };
    // The accessible label ends with the emoji, so the current choice is announced too. With an
    // empty value the template leaves a space at the end, which `trim` takes off.
    return (
        <Tooltip text={translate('reportActionCompose.emoji')}>
            <PressableWithoutFeedback
                ref={button}
                nativeID="emojiDropdownButton"
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={`${translate('reportActionCompose.emoji')} ${value}`.trim()}
                aria-haspopup="dialog"
                disabled={isDisabled}
                onPress={press}
                style={({hovered, pressed}) => [
                    styles.flexRow,
                    styles.alignItemsCenter,
                    styles.justifyContentCenter,
                    styles.gap2,
                    {
                        width: 76,
                        height: variables.inputHeight,
                        borderRadius: variables.inputBorderRadius,
                        border: `1px solid ${hovered || pressed ? theme.textSupporting : theme.borderStrong}`,
                        backgroundColor: theme.cardBG,
                    },
                ]}
            >
                {({hovered, pressed}) => (
                    <>
                        {value ? (
                            <Text fontSize={variables.fontSizeXLarge} numberOfLines={1}>
                                {value}
                            </Text>
                        ) : (
                            <Icon src={icons.emoji} fill={theme.icon} />
                        )}
                        <View>
                            <Icon small src={icons['chevron-down']} fill={StyleUtils.getIconFillColor(getButtonState(hovered, pressed))} />
                        </View>
                    </>
                )}
            </PressableWithoutFeedback>
        </Tooltip>
    );
}
