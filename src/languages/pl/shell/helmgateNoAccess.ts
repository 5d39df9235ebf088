/*
 * Polish texts for an action blocked during a support login.
 */
import type {TranslationTable} from '@src/languages/types';

export const helmgateNoAccess = {
    // Works without arguments; a given command, such as 'X', appears as "Ta czynność (X)", and
    // otherwise the brackets vanish too.
    descriptionWithCommand: ({command} = {}) =>
        `Ta czynność${command ? ` (${command})` : ''} jest niedostępna po zalogowaniu jako pomoc techniczna. Jeśli uważasz, że powinna być dostępna, skontaktuj się ze swoim zespołem.`,
    title: 'Nie tak szybko...',
} satisfies TranslationTable['helmgateNoAccess'];
