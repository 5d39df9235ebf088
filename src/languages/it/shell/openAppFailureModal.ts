/*
 * Italian text for a failure to load the user's data; subtitle breaks off at "contatta" and needs
 * a contact after it.
 */
import type {TranslationTable} from '@src/languages/types';

export const openAppFailureModal = {
    refreshAndTryAgain: 'Ricarica e riprova',
    subtitle:
        'Non siamo riusciti a caricare tutti i tuoi dati. Ne siamo stati avvisati e stiamo esaminando il problema. Se persiste, contatta',
    title: 'Qualcosa è andato storto...',
} satisfies TranslationTable['openAppFailureModal'];
