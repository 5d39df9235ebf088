import CONST from '@src/constants/CONST';

type PronounsKey = (typeof CONST.PRONOUNS_LIST)[number];

/** Which pronouns of the list a person's own are; nothing for those that are not in it. */
export function getPronounsKey(pronouns: string | undefined): PronounsKey | undefined {
    return CONST.PRONOUNS_LIST.find((key) => `${CONST.PRONOUNS.PREFIX}${key}` === pronouns);
}
