/*
 * Words the Dutch warning shown before reports are exported a second time.
 */
import {friendlyName} from '@src/languages/shared/friendlyName';
import type {TranslationTable} from '@src/languages/types';

export const exportAgainModal = {
    cancelText: 'Annuleren',
    confirmText: 'Ja, opnieuw exporteren',
    // The ?? fallback keeps the word "undefined" out of the sentence when friendlyName returns
    // nothing.
    description: ({reportName, connectionName}) =>
        `De volgende rapporten zijn al geëxporteerd naar ${friendlyName(connectionName) ?? ''}:\n\n${reportName}\n\nWeet u zeker dat u ze opnieuw wilt exporteren?`,
    title: 'Voorzichtig!',
} satisfies TranslationTable['workspace']['exportAgainModal'];
