/*
 * Supplies the French wording telling the user that the connection succeeded and the window can be
 * closed.
 */
import type {TranslationTable} from '@src/languages/types';

export const connectionComplete = {
    supportingText: "Vous pouvez fermer cette fenêtre et revenir à l'application Tallivo.",
    title: 'Connexion établie',
} satisfies TranslationTable['connectionComplete'];
