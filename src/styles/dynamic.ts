import type {Style} from './flattenStyle';
import {variables} from './variables';

/** Browsers that draw the dashes of a scaled picture evenly. */
const drawsDashesFromImage = typeof navigator !== 'undefined' && /(chrome|safari)\//i.test(navigator.userAgent);

/** Style functions that know no theme. */
export const dynamicStyles = {
    colorSchemeStyle: (colorScheme: 'light' | 'dark'): Style => ({colorScheme}),

    /** The outline of a field, drawn as an inner shadow: it takes no room, so a thicker one moves nothing. */
    fieldOutline: (width: number, color: string): Style => ({boxShadow: `inset 0 0 0 ${width}px ${color}`, '--edge': `${width}px`}),

    /** Where a field's label stands on its way between the middle of the field and its upper edge. */
    textInputLabelTransformation: (labelTranslateY: number, labelScale: number, isForTextComponent = false): Style => ({
        fontSize: (labelScale / variables.labelActiveScale) * variables.fontSizeLabel,
        ...(!isForTextComponent && {transform: [{translateY: labelTranslateY}]}),
    }),

    /** The dashes around a drop zone, seen while something is dragged over it. */
    activeDropzoneDashedBorder: (borderColor: string, isActive: boolean): Style => {
        const opacity = isActive ? 1 : 0;
        if (!drawsDashesFromImage) {
            return {opacity, borderWidth: 2, borderStyle: 'dashed', borderColor, borderRadius: variables.componentBorderRadiusNormal};
        }
        const size = "width='calc(100%25 - 3px)' height='calc(100%25 - 3px)'";
        const dashes = "stroke-width='2' stroke-dasharray='8' stroke-dashoffset='4 8' stroke-linecap='round'";
        const rect = `%3crect x='1' y='1' ${size} fill='none' stroke='${encodeURIComponent(borderColor)}' ${dashes} rx='8' ry='8'/%3e`;
        return {
            opacity,
            backgroundImage: `url("data:image/svg+xml,%3csvg width='100%25' height='100%25' xmlns='http://www.w3.org/2000/svg'%3e${rect}%3c/svg%3e")`,
            backgroundSize: '100% 100%',
            backgroundRepeat: 'no-repeat',
        };
    },
};
