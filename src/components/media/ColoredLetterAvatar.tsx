/*
 * Draws a centred letter on a square whose side comes from the named avatar size. The letter is
 * passed to Text as data together with a class, not as a child.
 */
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import CONST from '@src/constants/CONST';
import {useStyleUtils} from '@src/hooks/theme/useThemeStyles';
import {keptInHighContrast} from '@src/styles/keptInHighContrast';
import type {StyleProp} from '@src/styles';
import type {AvatarSizeName} from '@src/styles/utils';

interface ColoredLetterAvatarProps {
    letter: string;
    backgroundColor: string;
    fillColor: string;
    size?: AvatarSizeName;
    /**
     * Applied after the square's own styles, which is how Avatar adds its border radius.
     */
    style?: StyleProp;
}

/** A letter on a coloured square; whoever shows it rounds the corners. */
export function ColoredLetterAvatar({
    letter,
    backgroundColor,
    fillColor,
    size = CONST.AVATAR_SIZE.MEDIUM,
    style,
}: ColoredLetterAvatarProps) {
    // The letter scales with the square: 40 pixels give a font size of 19, from 19.2 rounded. The
    // line height equals the side.
    const pixels = useStyleUtils().getAvatarSize(size);
    return (
        <View
            style={[
                {...keptInHighContrast, width: pixels, height: pixels, backgroundColor, alignItems: 'center', justifyContent: 'center'},
                style,
            ]}
        >
            <Text
                family="TLV_NEW_KANSAS_MEDIUM"
                fontSize={Math.round(pixels * 0.48)}
                color={fillColor}
                style={{lineHeight: pixels, userSelect: 'none'}}
                className="drawn-letter"
                dataSet={{letter}}
            />
        </View>
    );
}
