/*
 * Italian text for a general failure page; helpTextValetor ends at "contatta", so a contact must
 * follow it.
 */
import type {TranslationTable} from '@src/languages/types';

export const genericErrorPage = {
    body: {
        helpTextValetor: "Chiudi e riapri l'app, oppure contatta",
    },
    cannotBeShown: 'Impossibile mostrare questo contenuto.',
    refresh: 'Ricarica',
    title: 'Oh no, qualcosa è andato storto!',
} satisfies TranslationTable['genericErrorPage'];
