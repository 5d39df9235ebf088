/*
 * Draws one letter in each of the available colour pairs, as a group of round radio buttons. The
 * parent owns the choice: it passes in the letter and the selected colours, and gets the colours
 * of a pressed button back through onSelect. The circles are plain styled views with text, so
 * nothing has to be drawn to a picture just to offer them.
 */
import {PressableWithoutFeedback} from '@src/components/controls/Pressable';
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import {useLocalize} from '@src/hooks/useLocalize';
import {useTheme} from '@src/hooks/theme/useTheme';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {letterAvatars} from '@src/styles/letterAvatars';
import {getLetterAvatarID} from './drawLetterAvatar';
import type {LetterColors} from './drawLetterAvatar';

interface LetterAvatarsProps {
    letter: string;
    /**
     * Must be the very object from letterAvatars, or undefined when none is chosen.
     */
    selected: LetterColors | undefined;
    onSelect: (colors: LetterColors) => void;
}

/**
 * The other measures follow from this one: the radius is 26, which makes a circle, and the font
 * size is 52 * 0.48 = 24.96, rounded to 25. The line height equals the full size, which centres
 * the letter vertically.
 */
const SIZE = 52;

/** The letter of a name in all colours. */
export function LetterAvatars({letter, selected, onSelect}: LetterAvatarsProps) {
    const theme = useTheme();
    const styles = useThemeStyles();
    const {translate} = useLocalize();
    // The background colour serves as the React key, so two colour pairs must not share one.
    return (
        <View
            role="radiogroup"
            accessibilityLabel={translate('avatarPage.choosePresetAvatar')}
            style={[styles.flexRow, styles.flexWrap, styles.gap3]}
        >
            {letterAvatars.map((colors, index) => {
                // Compares identity, not content. A copy with equal colours would leave its button
                // unmarked, whereas the object received from onSelect can be passed back as it is.
                const isSelected = colors === selected;
                // Selected and hovered buttons share the same double shadow, a 2px gap and a 2px
                // ring. The colour for the selection takes precedence when both apply, and
                // otherwise there is no shadow.
                return (
                    <PressableWithoutFeedback
                        key={colors.backgroundColor}
                        testID={`AvatarSelector_${getLetterAvatarID(colors, letter)}`}
                        role={CONST.ROLE.RADIO}
                        aria-checked={isSelected}
                        accessibilityLabel={`${translate('avatarPage.selectAvatar')} ${index + 1}`}
                        onPress={() => onSelect(colors)}
                        style={({hovered}) => [
                            styles.alignItemsCenter,
                            styles.justifyContentCenter,
                            {
                                width: SIZE,
                                height: SIZE,
                                borderRadius: SIZE / 2,
                                backgroundColor: colors.backgroundColor,
                                boxShadow:
                                    isSelected || hovered
                                        ? `0 0 0 2px ${theme.appBG}, 0 0 0 4px ${isSelected ? theme.success : theme.borderStrong}`
                                        : undefined,
                            },
                        ]}
                    >
                        <Text
                            family="TLV_NEW_KANSAS_MEDIUM"
                            fontSize={Math.round(SIZE * 0.48)}
                            color={colors.fillColor}
                            style={{lineHeight: SIZE, userSelect: 'none'}}
                        >
                            {letter}
                        </Text>
                    </PressableWithoutFeedback>
                );
            })}
        </View>
    );
}
