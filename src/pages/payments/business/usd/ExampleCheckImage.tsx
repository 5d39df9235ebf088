/*
 * Draws the sample check as a picture in one of two languages.
 */
import {View} from '@src/components/controls/View';
import {ImageSVG} from '@src/components/media/ImageSVG';
import CONST from '@src/constants/CONST';
import {useMemoizedLazyIllustrations} from '@src/hooks/theme/useMemoizedLazyIllustrations';
import {useLocalize} from '@src/hooks/useLocalize';

/** Shows where the two numbers stand on a check. */
export function ExampleCheckImage() {
    const {preferredLocale} = useLocalize();
    // Spanish gets its own picture and other locales fall back to the English one. The name is
    // also the key under which the loaded illustration is read below.
    const name = preferredLocale === CONST.LOCALES.ES ? 'ExampleCheckES' : 'ExampleCheckEN';
    const illustrations = useMemoizedLazyIllustrations([name]);
    return (
        <View style={{aspectRatio: 360 / 169}}>
            <ImageSVG src={illustrations[name]} contentFit="contain" />
        </View>
    );
}
