/*
 * Supplies the Portuguese labels for who may post: administrators alone or every member.
 */
import type {TranslationTable} from '@src/languages/types';

export const writeCapabilityPage = {
    label: 'Quem pode postar',
    writeCapability: {
        admins: 'Apenas administradores',
        all: 'Todos os membros',
    },
} satisfies TranslationTable['writeCapabilityPage'];
