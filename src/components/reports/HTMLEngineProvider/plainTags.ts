/*
 * Maps element names to the styles that draw them, for elements that need no component of their
 * own. Entries hold functions rather than finished styles, so the table is built once at load and
 * whoever draws an element passes in the theme styles of that moment. Names with the same meaning,
 * such as b and strong, share a function and a testID, so they look alike and are copied back as
 * one element.
 */
import type {StyleProp, ThemeStyles} from '@src/styles';

interface PlainTag {
    getStyle: (styles: ThemeStyles) => StyleProp;
    /** What a copied selection turns the element back into. */
    testID?: string;
}

/**
 * Without as const the value would widen to string, which a style type that lists the allowed
 * display values refuses.
 */
const block = {display: 'block'} as const;
/**
 * Lets a muted-link take its size from the text it stands in; it follows the label style in that
 * entry's list for this reason.
 */
const inherited = {fontSize: 'inherit', lineHeight: 'inherit'};

const bold: PlainTag['getStyle'] = (styles) => styles.textStrong;
const italic: PlainTag['getStyle'] = (styles) => styles.textItalic;
const struck: PlainTag['getStyle'] = (styles) => styles.lineThrough;
/**
 * The bar's colour is a CSS variable, so the browser looks it up where the quote is drawn and no
 * theme value is fixed here.
 */
const quote: PlainTag['getStyle'] = (styles) => [
    block,
    styles.ownDirection,
    styles.borderLeft,
    styles.pl3,
    styles.mv1,
    {borderLeftWidth: 3, borderLeftColor: 'var(--borderStrong)'},
];

/** Elements that are drawn by a style alone. */
export const plainTags: ReadonlyMap<string, PlainTag> = new Map(
    Object.entries({
        strong: {getStyle: bold, testID: 'strong'},
        b: {getStyle: bold, testID: 'strong'},
        em: {getStyle: italic, testID: 'em'},
        i: {getStyle: italic, testID: 'em'},
        del: {getStyle: struck, testID: 'del'},
        s: {getStyle: struck, testID: 'del'},
        u: {getStyle: (styles) => styles.textUnderline},
        h1: {getStyle: (styles) => [block, styles.ownDirection, styles.textStrong, styles.textLarge], testID: 'h1'},
        blockquote: {getStyle: quote, testID: 'blockquote'},
        p: {getStyle: () => block},
        div: {getStyle: () => block},
        ul: {getStyle: (styles) => [block, styles.pl4], testID: 'ul'},
        ol: {getStyle: (styles) => [block, styles.pl4], testID: 'ol'},
        li: {getStyle: () => ({display: 'list-item', listStyle: 'disc'}), testID: 'li'},
        comment: {getStyle: () => ({})},
        'next-step': {getStyle: (styles) => styles.textLabelSupporting},
        'next-step-email': {
            // An email address has no spaces to wrap at, so it may break between any two
            // characters.
            getStyle: (styles) => [styles.textLabelSupporting, styles.textStrong, styles.breakAll],
            testID: 'email-with-break-opportunities',
        },
        'task-title': {getStyle: (styles) => styles.taskTitleMenuItem},
        'muted-text': {getStyle: (styles) => styles.textSupporting},
        'muted-text-label': {getStyle: (styles) => styles.textLabelSupporting},
        'muted-text-micro': {getStyle: (styles) => styles.textExtraSmallSupporting},
        'muted-text-xs': {getStyle: (styles) => styles.textMicroSupporting},
        'muted-link': {getStyle: (styles) => [styles.textLabelSupporting, inherited]},
        'centered-text': {getStyle: (styles) => [block, styles.textAlignCenter]},
        'alert-text': {getStyle: (styles) => styles.textDanger},
        'label-text': {getStyle: (styles) => styles.textLabel},
    } satisfies Record<string, PlainTag>),
);
