/*
 * Names group chats in Spanish and warns the last member that leaving makes the chat unreachable
 * for everyone.
 */
import type {TranslationTable} from '@src/languages/types';

export const groupChat = {
    defaultReportName: ({displayName}) => `Chat de grupo de ${displayName}`,
    lastMemberTitle: '¡Atención!',
    lastMemberWarning:
        'Eres la última persona aquí: si sales, ningún miembro podrá acceder a este chat. ¿Estás seguro de que quieres salir?',
} satisfies TranslationTable['groupChat'];
