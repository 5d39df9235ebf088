/*
 * Supplies the Polish errors for failing to add a room member or to leave the chat.
 */
import type {TranslationTable} from '@src/languages/types';

export const roomMembersPage = {
    error: {
        genericAdd: 'Wystąpił problem z dodaniem tego członka do pokoju',
        genericLeave: 'Wystąpił problem z opuszczeniem tego czatu',
    },
} satisfies TranslationTable['roomMembersPage'];
