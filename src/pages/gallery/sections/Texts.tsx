/*
 * Prints a sample line in each of a list of text styles, followed by cases that need care: a line
 * cut off with an ellipsis, text made up of emoji only, and emoji mixed with words.
 */
import {Text} from '@src/components/controls/Text';
import CONST from '@src/constants/CONST';
import {useThemeStyles} from '@src/hooks/theme/useThemeStyles';
import type {GallerySection} from '../types';

/**
 * These are keys of the theme styles. "as const" keeps them as literal types, so that indexing the
 * styles with a name is checked; each name also serves as React key and as the start of its line.
 */
const entries = [
    'textXXLarge',
    'textHeadline',
    'textHeadlineH2',
    'textNormal',
    'textStrong',
    'textLabelSupporting',
    'textMicroSupporting',
    'textExtraSmallSupporting',
    'textLabelError',
    'codeText',
] as const;

function Texts() {
    const styles = useThemeStyles();
    return (
        <>
            {entries.map((name) => (
                <Text key={name} style={styles[name]}>
                    {name}: Lodging in Lisbon, $864.00
                </Text>
            ))}
            <Text numberOfLines={1}>
                A text that is too long for its one line gives way to an ellipsis, and nobody misses the rest of what it had to say here
            </Text>
            <Text style={styles.onlyEmojisText}>🎉👍</Text>
            <Text>Emoji within text: 🎉 👍 🇵🇹 ❤️ and the create button {CONST.CUSTOM_EMOJIS.GLOBAL_CREATE}</Text>
        </>
    );
}

export const section: GallerySection = {title: 'Texts', place: 5, Content: Texts};
