/*
 * Shows the preferred skin tone as a single button that opens into a row of radio buttons. The
 * preference is read from Lodex and saved through an action, so other readers of the same key,
 * such as the emoji grid, follow it; only whether the row is open is kept here. Choosing closes
 * the row and then tells the owner, which can take the focus back.
 */
import {useState} from 'react';
import {useLodex} from '@src/hooks/useLodex';
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import LODEXKEYS from '@src/constants/LODEXKEYS';
import {useLocalize} from '@src/hooks/useLocalize';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {savePreferredEmojiSkinTone} from '@src/libs/actions/people/savePreferredEmojiSkinTone';
import {FontUtils} from '@src/styles';

/**
 * The numbers run against the shades: 4 is the lightest, 0 the darkest, and -1 goes with the hand
 * that has no tone. The number is what gets saved, the code is only drawn, and the order here is
 * the order on screen.
 */
const TONES = [
    {skinTone: -1, code: '🖐'},
    {skinTone: 4, code: '🖐🏻'},
    {skinTone: 3, code: '🖐🏼'},
    {skinTone: 2, code: '🖐🏽'},
    {skinTone: 1, code: '🖐🏾'},
    {skinTone: 0, code: '🖐🏿'},
] as const;

/**
 * Kept outside the component so that its identity stays the same. React calls a new ref function
 * after every render, which would pull the focus back again and again. On unmount it gets null,
 * hence the optional call.
 */
const focusAtFirst = (element: HTMLElement | null) => element?.focus({preventScroll: true});

const emojiStyle = [FontUtils.fontFamily.single.CUSTOM_EMOJI_FONT, {fontSize: 18, lineHeight: 24}];

/** The skin tone in which emoji appear, and the others to choose from. */
export function EmojiSkinToneList({onChosen}: {onChosen: () => void}) {
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    const [preferred = CONST.EMOJI_DEFAULT_SKIN_TONE] = useLodex(LODEXKEYS.PREFERRED_EMOJI_SKIN_TONE);
    const [isOpen, setIsOpen] = useState(false);
    // Number lets a stored "3" match as well as 3. A value that fits no tone, say 9, falls back to
    // the first entry, so there is always a hand to draw and to focus.
    const current = TONES.find(({skinTone}) => skinTone === Number(preferred)) ?? TONES[0];
    const choose = (skinTone: number) => {
        // Picking the tone already in use saves nothing, yet still closes the row and calls
        // onChosen.
        if (skinTone !== Number(preferred)) {
            savePreferredEmojiSkinTone(skinTone);
        }
        setIsOpen(false);
        // The pressed radio button disappears with the row, so the owner has to be told, or the
        // focus would be left nowhere.
        onChosen();
    };
    const cell = [styles.alignItemsCenter, styles.justifyContentCenter, styles.borderRadiusNormal, {width: 32, height: 32}];
    if (!isOpen) {
        const label = translate('emojiPicker.skinTonePickerLabel');
        return (
            <PressableWithoutFeedback
                role={CONST.ROLE.BUTTON}
                accessibilityLabel={label}
                onPress={() => setIsOpen(true)}
                style={({hovered}) => [
                    styles.flexRow,
                    styles.alignItemsCenter,
                    styles.gap2,
                    styles.ph2,
                    styles.borderRadiusNormal,
                    {height: 32},
                    hovered && styles.hoveredComponentBG,
                ]}
            >
                <Text style={emojiStyle}>{current.code}</Text>
                <Text style={styles.textLabelSupporting}>{label}</Text>
            </PressableWithoutFeedback>
        );
    }
    return (
        <View role="radiogroup" accessibilityLabel={translate('emojiPicker.skinTonePickerLabel')} style={[styles.flexRow, styles.gap1]}>
            {TONES.map(({skinTone, code}) => (
                <PressableWithoutFeedback
                    key={skinTone}
                    // The button that opened the row has gone
                    ref={skinTone === current.skinTone ? focusAtFirst : undefined}
                    role={CONST.ROLE.RADIO}
                    accessibilityLabel={code}
                    aria-checked={skinTone === current.skinTone}
                    onPress={() => choose(skinTone)}
                    style={({hovered}) => [...cell, (hovered || skinTone === current.skinTone) && styles.activeComponentBG]}
                >
                    <Text style={emojiStyle}>{code}</Text>
                </PressableWithoutFeedback>
            ))}
        </View>
    );
}
