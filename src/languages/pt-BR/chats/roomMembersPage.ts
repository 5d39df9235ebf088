import type {TranslationTable} from '@src/languages/types';

export const roomMembersPage = {
    error: {
        genericAdd: 'Houve um problema ao adicionar este membro à sala',
    },
} satisfies TranslationTable['roomMembersPage'];
