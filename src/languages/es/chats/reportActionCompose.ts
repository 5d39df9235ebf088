/*
 * Words the message box in Spanish and builds the line showing another user's local time.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportActionCompose = {
    addAction: 'Añadir a este chat',
    edited: 'editado',
    emoji: 'Emoji',
    localTime: ({time, user}) => `Hora local de ${user}: ${time}`,
    writeSomething: 'Escribe algo...',
} satisfies TranslationTable['reportActionCompose'];
