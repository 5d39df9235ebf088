/*
 * Covers text: links, sizes, weights, colours, direction, wrapping, emojis and code. Sizes that
 * know no colour are built once as constants on load, and the function adds the theme's colours to
 * them. Plain sizes such as textLarge leave the colour open, but the headings bring theirs, so a
 * colour entry has to follow a heading in a list to win.
 */
import {defineStyles} from '../defineStyles';
import {FontUtils} from '../FontUtils';
import type {ThemeColors} from '../themes';
import {variables} from '../variables';

/**
 * A record to be spread, not a bare font name; in each entry below it comes first, so that the
 * size and line height written after it hold.
 */
const serif = FontUtils.fontFamily.platform.TLV_NEW_KANSAS_MEDIUM;
/**
 * One object serves both textLabel and textDoubleDecker, and the supporting and error labels
 * spread it, so a change here reaches all four.
 */
const label = {fontSize: variables.fontSizeLabel, lineHeight: variables.lineHeightLabel};
/**
 * Feeds textSmall and also textMicroSupporting, whereas textMicro takes extraSmall.
 */
const small = {fontSize: variables.fontSizeSmall, lineHeight: variables.lineHeightSmall};
const extraSmall = {fontSize: variables.fontSizeExtraSmall, lineHeight: variables.lineHeightExtraSmall};
/**
 * Has no colour yet: taskTitleMenuItem uses it as it is, textHeadline and textHeadlineH1 add the
 * heading colour.
 */
const headline = {...serif, fontSize: variables.fontSizeHeadline, lineHeight: variables.lineHeightHeadline};

/**
 * lineThrough and textUnderline set the same property, so in one list the later one replaces the
 * other and the two lines don't add up. linkHovered changes just the colour and needs link before
 * it. Line heights given as numbers mean pixels, since toCSS turns the 18 of codeText into '18px'.
 * breakWord splits a word when it would overflow, breakAll between letters wherever the line ends.
 * emojiDefaultStyles undoes the slant and weight that an emoji would inherit from the text around
 * it.
 */
export const createTextStyles = (theme: ThemeColors) =>
    defineStyles({
        link: {color: theme.link, textDecoration: 'none', cursor: 'pointer'},
        linkHovered: {color: theme.linkHover},
        emailLink: {color: theme.textSupporting, fontWeight: FontUtils.fontWeight.bold},
        reportDetailsLink: {color: theme.link},

        textHero: {
            ...serif,
            fontSize: variables.fontSizeSignInHeroLarge,
            lineHeight: variables.lineHeightSignInHeroLarge,
            color: theme.heading,
        },
        textXXLarge: {...serif, fontSize: variables.fontSizeXXLarge, lineHeight: variables.lineHeightXXLarge, color: theme.heading},
        textXLarge: {fontSize: variables.fontSizeXLarge, lineHeight: variables.lineHeightXLarge},
        textHeadline: {...headline, color: theme.heading},
        textHeadlineH1: {...headline, color: theme.heading},
        textHeadlineH2: {...serif, fontSize: variables.fontSizeLarge, lineHeight: variables.lineHeightLarge, color: theme.heading},
        textLarge: {fontSize: variables.fontSizeLarge, lineHeight: variables.lineHeightLarge},
        textNormal: {fontSize: variables.fontSizeNormal, lineHeight: variables.lineHeightNormal},
        textLabel: label,
        textDoubleDecker: label,
        textSmall: small,
        textMicro: extraSmall,
        textMicroBold: {...extraSmall, fontWeight: FontUtils.fontWeight.bold},

        textStrong: {fontWeight: FontUtils.fontWeight.bold},
        textBold: {fontWeight: FontUtils.fontWeight.bold},
        fontWeightNormal: {fontWeight: FontUtils.fontWeight.normal},
        textItalic: {fontStyle: 'italic'},
        textLight: {color: theme.textLight},
        textWhite: {color: theme.textLight},
        textReversed: {color: theme.textReversed},
        textDanger: {color: theme.danger},
        textSupporting: {color: theme.textSupporting},
        textLabelSupporting: {...label, color: theme.textSupporting},
        textLabelError: {...label, color: theme.danger},
        textMicroSupporting: {...small, color: theme.textSupporting},
        textExtraSmallSupporting: {...extraSmall, color: theme.textSupporting},

        textAlignCenter: {textAlign: 'center'},
        textAlignLeft: {textAlign: 'left'},
        textAlignRight: {textAlign: 'right'},
        /** For what people have written: each line runs as its first letter does, also from right to left. */
        ownDirection: {unicodeBidi: 'plaintext'},
        /** For names and addresses among other words, whose direction they don't change. */
        bidiIsolate: {unicodeBidi: 'isolate'},
        breakWord: {overflowWrap: 'anywhere'},
        breakAll: {wordBreak: 'break-all'},
        textWrap: {whiteSpace: 'normal'},
        textNoWrap: {whiteSpace: 'nowrap'},
        pre: {whiteSpace: 'pre'},
        preWrap: {whiteSpace: 'pre-wrap'},
        lineThrough: {textDecoration: 'line-through'},
        textUnderline: {textDecoration: 'underline'},
        verticalAlignTopText: {verticalAlign: 'text-top'},

        onlyEmojisText: {fontSize: variables.fontSizeOnlyEmojis, lineHeight: variables.lineHeightOnlyEmojis},
        emojisWithTextFontSize: {fontSize: variables.fontSizeEmojisWithinText},
        emojiDefaultStyles: {fontStyle: 'normal', fontWeight: 'normal'},
        emojiTooltipWrapper: {padding: 8, borderRadius: variables.componentBorderRadius},
        editedLabelStyles: {fontSize: variables.fontSizeSmall, color: theme.textSupporting},
        taskTitleMenuItem: headline,
        codeText: {...FontUtils.fontFamily.platform.MONOSPACE, fontSize: 13, lineHeight: 18, color: theme.syntax},
        codeBackground: {backgroundColor: theme.textBackground, borderRadius: variables.componentBorderRadiusSmall},
    });
