/*
 * Draws the card's illustration with the holder's name laid over it. The name keeps to one line
 * between margins of 20 on both sides, so a long one is cut off rather than wrapped.
 */
import {Text} from '@src/components/controls/Text';
import {View} from '@src/components/controls/View';
import {ImageSVG} from '@src/components/media/ImageSVG';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import {variables} from '@src/styles';
import {colors} from '@src/styles/colors';

/**
 * Shared by the wrapper and the picture. The name is placed from the wrapper's edges, so it lands
 * on the card only while both have the same size.
 */
const SIZE = {width: variables.cardPreviewWidth, height: variables.cardPreviewHeight};

/** The face of a card, with its holder's name on it. */
export function CardPreview({holder}: {holder: string}) {
    const styles = useThemeStyles();
    const {TallivoCardImage} = useMemoizedLazyIllustrations(['TallivoCardImage']);
    return (
        <View style={[styles.alignSelfCenter, styles.mt2, styles.mb5, SIZE]}>
            <ImageSVG src={TallivoCardImage} {...SIZE} />
            <Text
                numberOfLines={1}
                style={[styles.textLabel, styles.textStrong, styles.pAbsolute, {left: 20, right: 20, top: 16, color: colors.white}]}
            >
                {holder}
            </Text>
        </View>
    );
}
