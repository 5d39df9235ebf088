/*
 * Labels in Spanish who may post in a room, with one text per option.
 */
import type {TranslationTable} from '@src/languages/types';

export const writeCapabilityPage = {
    label: 'Quién puede publicar',
    writeCapability: {
        admins: 'Solo administradores',
        all: 'Todos los miembros',
    },
} satisfies TranslationTable['writeCapabilityPage'];
