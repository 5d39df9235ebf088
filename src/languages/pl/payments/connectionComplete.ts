/*
 * Polish texts telling the user that the connection succeeded and the window can be closed.
 */
import type {TranslationTable} from '@src/languages/types';

export const connectionComplete = {
    supportingText: 'Możesz zamknąć to okno i wrócić do aplikacji Tallivo.',
    title: 'Połączenie nawiązane',
} satisfies TranslationTable['connectionComplete'];
