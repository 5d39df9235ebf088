/*
 * Holds the Italian texts for writing an invitation message and for announcing a request to join.
 */
import type {TranslationTable} from '@src/languages/types';

export const inviteMessage = {
    confirmDetails: 'Conferma i dettagli',
    genericFailureMessage: "Si è verificato un errore durante l'invito del membro nello spazio di lavoro. Riprova.",
    inviteMessagePrompt: 'Rendi speciale il tuo invito aggiungendo un messaggio qui sotto!',
    inviteNoMembersError: 'Seleziona almeno un membro da invitare',
    // The requesting user comes first, then the workspace they want to join.
    joinRequest: ({user, workspaceName}) => `${user} ha richiesto di unirsi a ${workspaceName}`,
    personalMessagePrompt: 'Messaggio',
} satisfies TranslationTable['workspace']['inviteMessage'];
