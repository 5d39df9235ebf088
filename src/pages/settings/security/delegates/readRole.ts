import CONST from '@src/constants/CONST';
import type {DelegateRole} from '@src/types/lodex/people/Account';

/** A role that an address names; nothing for any other text. */
export const readRole = (text: string | undefined): DelegateRole | undefined =>
    Object.values(CONST.DELEGATE_ROLE).find((role) => role === text);
