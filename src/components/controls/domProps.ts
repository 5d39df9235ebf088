import type {AriaRole} from 'react';
import type {StyleProp} from '@src/styles';

/** What every element of the kit takes besides the properties of its DOM element. */
export interface KitProps {
    style?: StyleProp;
    testID?: string;
    nativeID?: string;
    /** `{someName: 'x'}` becomes the attribute `data-some-name="x"`. */
    dataSet?: Record<string, string | number | boolean | undefined>;
    /** Class by which session recordings hide an element. */
    fsClass?: string;
    accessibilityLabel?: string;
    accessibilityRole?: AriaRole;
    accessibilityState?: {checked?: boolean | 'mixed'; disabled?: boolean; expanded?: boolean; selected?: boolean; busy?: boolean};
    pointerEvents?: 'auto' | 'none' | 'box-none';
}

type Attributes = Record<string, unknown>;

const kebab = (name: string) => name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`);

/** Translates the kit's names into attributes of the page; all other properties go through as they are. */
export function domProps<Props extends Omit<KitProps, 'style'> & {className?: string}>(props: Props, baseClass: string) {
    const {
        testID,
        nativeID,
        dataSet,
        fsClass,
        accessibilityLabel,
        accessibilityRole,
        accessibilityState,
        pointerEvents: _pointerEvents,
        className,
        ...rest
    } = props;
    const attributes: Attributes = {className: [baseClass, className, fsClass].filter(Boolean).join(' ')};
    if (testID) {
        attributes['data-testid'] = testID;
    }
    if (nativeID) {
        attributes.id = nativeID;
    }
    if (accessibilityLabel) {
        attributes['aria-label'] = accessibilityLabel;
    }
    if (accessibilityRole) {
        attributes.role = accessibilityRole;
    }
    for (const [name, value] of Object.entries(accessibilityState ?? {})) {
        attributes[`aria-${name}`] = value;
    }
    for (const [name, value] of Object.entries(dataSet ?? {})) {
        attributes[`data-${kebab(name)}`] = value;
    }
    return {...attributes, ...rest};
}

/** The style that stands for the `pointerEvents` property. "box-none" lets presses through the box but not its children. */
export function pointerEventsStyle(pointerEvents: KitProps['pointerEvents']): StyleProp {
    return pointerEvents && {pointerEvents: pointerEvents === 'auto' ? 'auto' : 'none'};
}
