/*
 * Spanish title and body for an action that is unavailable while the user is logged in as support.
 */
import type {TranslationTable} from '@src/languages/types';

export const helmgateNoAccess = {
    // The empty-object default lets this be called with no argument; a missing or empty command
    // then drops the parenthesis along with the space before it.
    descriptionWithCommand: ({command} = {}) =>
        `Esta acción${command ? ` (${command})` : ''} no está disponible mientras tengas la sesión iniciada como soporte. Si crees que debería estarlo, contacta con tu equipo.`,
    title: 'No tan rápido...',
} satisfies TranslationTable['helmgateNoAccess'];
