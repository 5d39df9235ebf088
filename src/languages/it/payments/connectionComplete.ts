/*
 * Italian texts telling the user the connection is complete and the window can be closed.
 */
import type {TranslationTable} from '@src/languages/types';

export const connectionComplete = {
    supportingText: "Puoi chiudere questa finestra e tornare all'app Tallivo.",
    title: 'Connessione completata',
} satisfies TranslationTable['connectionComplete'];
