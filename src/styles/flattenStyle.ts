import type {CSSProperties} from 'react';

type Length = number | string;
type TransformStep = {
    translateX?: Length;
    translateY?: Length;
    scale?: number;
    scaleX?: number;
    scaleY?: number;
    rotate?: string;
};

/** Plain CSS properties, numbers as pixels, and a few short names for both sides of an axis. */
export interface Style extends Omit<CSSProperties, 'transform'> {
    marginHorizontal?: Length;
    marginVertical?: Length;
    paddingHorizontal?: Length;
    paddingVertical?: Length;
    transform?: string | readonly TransformStep[];
    /** Whether the window moves when the element is dragged. */
    WebkitAppRegion?: 'drag' | 'no-drag';
    /** The colour that shows through holes in what lies on the element. */
    '--ground'?: string;
    /** How wide a line stands around the element where the system sets high contrast, which drops grounds and shadows. */
    '--edge'?: string;
}

/** A style, or a list of styles in which later ones win and empty entries count for nothing. */
export type StyleProp = Style | null | undefined | false | 0 | '' | readonly StyleProp[];

const SIDES = ['Top', 'Right', 'Bottom', 'Left'] as const;
const BORDER_PARTS = ['Width', 'Style', 'Color'] as const;

/**
 * Short names and the single properties that they stand for. Spelling them out lets a later `paddingLeft` win over an
 * earlier `padding`, and a later `padding` over an earlier `paddingLeft`.
 */
const LONGHANDS: Partial<Record<string, readonly string[]>> = {
    margin: SIDES.map((side) => `margin${side}`),
    marginHorizontal: ['marginLeft', 'marginRight'],
    marginVertical: ['marginTop', 'marginBottom'],
    padding: SIDES.map((side) => `padding${side}`),
    paddingHorizontal: ['paddingLeft', 'paddingRight'],
    paddingVertical: ['paddingTop', 'paddingBottom'],
    inset: ['top', 'right', 'bottom', 'left'],
    borderRadius: ['borderTopLeftRadius', 'borderTopRightRadius', 'borderBottomRightRadius', 'borderBottomLeftRadius'],
    gap: ['rowGap', 'columnGap'],
    overflow: ['overflowX', 'overflowY'],
    ...Object.fromEntries(BORDER_PARTS.map((part) => [`border${part}`, SIDES.map((side) => `border${side}${part}`)])),
};

type Flat = Record<string, unknown>;

function write(target: Flat, name: string, value: unknown) {
    if (name === 'flex' && typeof value === 'number') {
        target.flexGrow = value;
        target.flexShrink = 1;
        target.flexBasis = '0%';
        return;
    }
    const longhands = LONGHANDS[name];
    if (!longhands) {
        target[name] = value;
        return;
    }
    // "8px 12px" and its like name the sides in the order of CSS; a colour text may hold blanks of its own
    const parts = typeof value === 'string' && !value.includes('(') ? value.trim().split(/\s+/) : [value];
    longhands.forEach((longhand, index) => {
        target[longhand] = parts[index] ?? parts[index - 2] ?? parts[0];
    });
}

function collect(target: Flat, style: StyleProp) {
    if (!style) {
        return;
    }
    if (isList(style)) {
        for (const entry of style) {
            collect(target, entry);
        }
        return;
    }
    for (const [name, value] of Object.entries(style)) {
        if (value !== undefined) {
            write(target, name, value);
        }
    }
}

function isList(style: Style | readonly StyleProp[]): style is readonly StyleProp[] {
    return Array.isArray(style);
}

/** Joins nested lists of styles into one record of single properties. */
export function flattenStyle(style: StyleProp): Style {
    const flat: Flat = {};
    collect(flat, style);
    return flat;
}

function transformText(steps: readonly TransformStep[]) {
    return steps
        .flatMap((step) => Object.entries(step))
        .map(([name, value]) => `${name}(${name.startsWith('translate') && typeof value === 'number' ? `${value}px` : value})`)
        .join(' ');
}

/** What an element takes as its style. */
export function toCSS(style: StyleProp): CSSProperties | undefined {
    if (!style) {
        return undefined;
    }
    const {transform, lineHeight, ...rest} = flattenStyle(style);
    return {
        ...rest,
        // the page reads a bare line height as a multiple of the font size
        ...(lineHeight !== undefined && {lineHeight: typeof lineHeight === 'number' ? `${lineHeight}px` : lineHeight}),
        ...(transform !== undefined && {transform: typeof transform === 'string' ? transform : transformText(transform)}),
    };
}
