/*
 * Gives the Italian texts for closing an account: the warnings, the request to confirm with the
 * default contact method and the question about the reason for leaving. One entry is a function;
 * the rest are plain strings.
 */
import type {TranslationTable} from '@src/languages/types';

export const closeAccountPage = {
    closeAccount: 'Chiudi account',
    closeAccountPermanentlyDeleteData:
        'Sei sicuro di voler eliminare il tuo account? Tutte le spese ancora aperte verranno eliminate definitivamente.',
    closeAccountWarning: "La chiusura dell'account non può essere annullata.",
    defaultContact: 'Metodo di contatto predefinito:',
    enterDefaultContact: 'Inserisci il metodo di contatto predefinito',
    enterDefaultContactToConfirm:
        "Inserisci il tuo metodo di contatto predefinito per confermare la chiusura dell'account. Il tuo metodo di contatto predefinito è:",
    enterMessageHere: 'Scrivi qui il messaggio',
    enterYourDefaultContactMethod: "Inserisci il tuo metodo di contatto predefinito per chiudere l'account.",
    // Meant for a sole admin, who is told to promote another member or delete the workspace before
    // closing.
    onlyAdmin: ({workspaceName}) =>
        `Sei l'unico amministratore di ${workspaceName}. Prima di chiudere l'account, rendi amministratore un altro membro oppure elimina lo spazio di lavoro.`,
    reasonForLeavingPrompt: 'Ci dispiace che tu vada via! Ci dici il motivo, così possiamo migliorare?',
} satisfies TranslationTable['closeAccountPage'];
