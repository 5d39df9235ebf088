/*
 * Looks up the icon for an expense type in a fixed table.
 */
import {icons} from '@src/assets/icons';
import CONST from '@src/constants/CONST';

const {CREATE, REQUEST, SEND, SPLIT, TRACK} = CONST.IOU.TYPE;
const ICONS: Partial<Record<string, (typeof icons)[keyof typeof icons]>> = {
    [TRACK]: icons.meter,
    [REQUEST]: icons.receipt,
    [CREATE]: icons.receipt,
    [SEND]: icons.cash,
    [SPLIT]: icons.transfer,
};

/** The picture of a way to make an expense. */
export function getIconForIOUType(type: string) {
    // Types without an entry, unknown strings included, get this general icon.
    return ICONS[type] ?? icons['money-circle'];
}
