import type {ThemeColors} from '../themes';
import {variables} from '../variables';

type RGB = [red: number, green: number, blue: number];

const RGB_TEXT = /^rgba?\(\s*([\d.]+)[\s,]+([\d.]+)[\s,]+([\d.]+)(?:\s*[,/]\s*[\d.]+%?)?\s*\)$/i;

/** Reads #rgb, #rrggbb and their forms with an alpha, which is left out. */
function hexadecimalToRGBArray(color: string): RGB | undefined {
    const digits = /^#?([\da-f]{3,4}|[\da-f]{6}|[\da-f]{8})$/i.exec(color.trim())?.[1];
    if (!digits) {
        return undefined;
    }
    const wide = digits.length < 6 ? digits.replace(/./g, '$&$&') : digits;
    const channel = (index: number) => Number.parseInt(wide.slice(index, index + 2), 16);
    return [channel(0), channel(2), channel(4)];
}

function readColor(color: string): RGB | undefined {
    const [, red, green, blue] = RGB_TEXT.exec(color.trim()) ?? [];
    return red && green && blue
        ? [Math.trunc(Number(red)), Math.trunc(Number(green)), Math.trunc(Number(blue))]
        : hexadecimalToRGBArray(color);
}

export const createColorUtils = (theme: ThemeColors) => ({
    /** The colour that a ground takes under the veil of a dialog. A colour that can't be read stays as it is. */
    getThemeBackgroundColor: (backgroundColor: string): string => {
        const ground = readColor(backgroundColor);
        const overlay = hexadecimalToRGBArray(theme.overlay);
        if (!ground || !overlay) {
            return backgroundColor;
        }
        const blended = ground.map((channel, index) => {
            const mixed = (1 - variables.overlayOpacity) * (channel / 255) + variables.overlayOpacity * ((overlay[index] ?? 0) / 255);
            return Math.floor(255 * mixed);
        });
        return `rgb(${blended.join(', ')})`;
    },
});
