/*
 * Tells the user in Dutch that the connection is made and the window can be closed.
 */
import type {TranslationTable} from '@src/languages/types';

export const connectionComplete = {
    supportingText: 'Je kunt dit venster sluiten en teruggaan naar de Tallivo-app.',
    title: 'Verbinding voltooid',
} satisfies TranslationTable['connectionComplete'];
