/*
 * Builds a table of styles, one entry for each part of a message, from the current theme, and then
 * tones down the parts that the caller names. The table is made anew on each call, so replacing
 * entries for one message does not touch another.
 */
import {FontUtils, variables} from '@src/styles';
import type {Style} from '@src/styles';
import {useTheme} from './useTheme';

/** How the parts of a message look while it is written. Neutral parts look like plain text. */
export function useMarkdownStyle(hasOnlyEmojis = false, neutralParts: readonly string[] = []) {
    const theme = useTheme();
    // Values that take away a part's own look. Sizes, fonts and rounded corners are not among
    // them, so those stay.
    const neutral: Style = {
        color: theme.text,
        backgroundColor: 'transparent',
        marginLeft: 0,
        paddingLeft: 0,
        borderColor: 'transparent',
        borderWidth: 0,
    };
    // Shared by inline code and code blocks, which differ only in their padding.
    const code: Style = {
        ...FontUtils.fontFamily.platform.MONOSPACE,
        fontSize: variables.fontSizeLabel,
        color: theme.text,
        borderColor: theme.border,
        backgroundColor: theme.textBackground,
    };
    const mention: Style = {color: theme.mentionText, backgroundColor: theme.mentionBG};
    const parts: Record<string, Style> = {
        syntax: {color: theme.syntax},
        link: {color: theme.link},
        h1: {fontSize: variables.fontSizeLarge},
        emoji: {
            ...FontUtils.fontFamily.platform.CUSTOM_EMOJI_FONT,
            fontSize: hasOnlyEmojis ? variables.fontSizeOnlyEmojis : variables.fontSizeEmojisWithinText,
            lineHeight: variables.lineHeightXLarge,
        },
        blockquote: {borderColor: theme.border, borderWidth: 4, marginLeft: 0, paddingLeft: 6, paddingRight: 1},
        code: {...code, paddingLeft: 5, paddingRight: 5},
        pre: {...code, paddingTop: 8, paddingBottom: 8, paddingLeft: 12, paddingRight: 12},
        mentionHere: {
            color: theme.ourMentionText,
            backgroundColor: theme.ourMentionBG,
            borderRadius: variables.componentBorderRadiusSmall,
        },
        mentionUser: {...mention, borderRadius: variables.componentBorderRadiusSmall},
        mentionReport: mention,
        inlineImage: {
            minWidth: variables.inlineImagePreviewMinSize,
            minHeight: variables.inlineImagePreviewMinSize,
            maxWidth: variables.inlineImagePreviewMaxSize,
            maxHeight: variables.inlineImagePreviewMaxSize,
            borderRadius: variables.componentBorderRadius,
            marginTop: 4,
        },
    };
    for (const name of neutralParts) {
        const part = parts[name];
        // A name that has no entry in the table is passed over.
        if (part) {
            // Only properties that the part already sets are replaced, so no new ones are added. A
            // neutral "pre" gets paddingLeft 0 instead of 12 but keeps paddingRight 12, a neutral
            // "link" changes its colour alone, and "h1", which sets just a font size, stays as it
            // is.
            const covered = Object.entries(neutral).filter(([property]) => property in part);
            parts[name] = {...part, ...Object.fromEntries(covered)};
        }
    }
    return parts;
}
