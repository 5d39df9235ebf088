/*
 * French labels for the message composer.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportActionCompose = {
    addAction: 'Ajouter à cette discussion',
    edited: 'modifié',
    emoji: 'Emoji',
    // The time must come in already formatted, as it is inserted unchanged.
    localTime: ({time, user}) => `Il est ${time} pour ${user}`,
    writeSomething: 'Écrivez quelque chose...',
} satisfies TranslationTable['reportActionCompose'];
