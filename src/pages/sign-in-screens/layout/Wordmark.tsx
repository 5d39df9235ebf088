/*
 * Draws the wordmark that belongs to the colour scheme of the current theme, at a fixed size, so
 * wordmarks needs an entry for whatever scheme the theme reports.
 */
import {wordmarks} from '@src/assets/logo/wordmarks';
import {ImageSVG} from '@src/components/media/ImageSVG';
import {useTheme} from '@src/hooks/theme/useTheme';
import {variables} from '@src/styles';

/** The product's name with its mark. */
export function Wordmark() {
    const {colorScheme} = useTheme();
    return (
        <ImageSVG
            src={wordmarks[colorScheme]}
            width={variables.modalWordmarkWidth}
            height={variables.modalWordmarkHeight}
            accessibilityLabel="New Tallivo"
        />
    );
}
