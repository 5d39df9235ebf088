import {FontUtils, variables} from '@src/styles';
import type {Style} from '@src/styles';

/** The one amount that a screen is about, while it is typed. */
export const amountTextStyle: Style = {
    ...FontUtils.fontFamily.platform.TLV_NEW_KANSAS_MEDIUM,
    fontSize: variables.fontSizeAmountEntry,
    lineHeight: variables.lineHeightAmountEntry,
};
