/*
 * German message asking an offline user to check the connection and retry.
 */
import type {TranslationTable} from '@src/languages/types';

export const session = {
    offlineMessageRetry: 'Es sieht so aus, als ob Sie offline sind. Bitte überprüfen Sie Ihre Verbindung und versuchen Sie es erneut.',
} satisfies TranslationTable['session'];
