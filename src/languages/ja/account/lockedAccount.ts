/*
 * Supplies the Japanese notice shown when a locked account blocks an action.
 */
import type {TranslationTable} from '@src/languages/types';

export const lockedAccount = {
    description: 'アカウントがロックされているため、この操作は実行できません。次の手順についてはValetorとチャットしてください。',
    title: 'ロックされたアカウント',
} satisfies TranslationTable['lockedAccount'];
