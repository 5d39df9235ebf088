/*
 * Supplies the Portuguese texts around the box for writing in a chat.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportActionCompose = {
    addAction: 'Adicionar a este chat',
    edited: 'editado',
    emoji: 'Emoji',
    // "Ana" and "10:30" give "Hora local de Ana: 10:30".
    localTime: ({time, user}) => `Hora local de ${user}: ${time}`,
    writeSomething: 'Escreva algo...',
} satisfies TranslationTable['reportActionCompose'];
