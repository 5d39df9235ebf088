import type {TranslationTable} from '@src/languages/types';

export const roomMembersPage = {
    error: {
        genericAdd: 'Dit lid kon niet aan de kamer worden toegevoegd',
    },
} satisfies TranslationTable['roomMembersPage'];
