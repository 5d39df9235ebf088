import CONST from '@src/constants/CONST';

/** A pressable inside another one is not announced as a second control. */
export function getButtonRole(isNested: boolean) {
    return isNested ? CONST.ROLE.PRESENTATION : CONST.ROLE.BUTTON;
}
