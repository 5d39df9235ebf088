/*
 * Supplies the Portuguese errors for failing to add a room member or to leave a chat.
 */
import type {TranslationTable} from '@src/languages/types';

export const roomMembersPage = {
    error: {
        genericAdd: 'Houve um problema ao adicionar este membro à sala',
        genericLeave: 'Houve um problema ao sair deste chat',
    },
} satisfies TranslationTable['roomMembersPage'];
