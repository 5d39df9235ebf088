import CONST from '@src/constants/CONST';
import {getOperatingSystem} from '@src/libs/platform/getOperatingSystem';

/** The characters that an amount field takes for the decimal point. Keyboards of iOS show one or the other, whatever the language. */
export function getPermittedDecimalSeparator(localeSeparator: string): string {
    return getOperatingSystem() === CONST.OS.IOS ? '.,' : localeSeparator;
}
