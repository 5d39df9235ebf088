/*
 * Supplies Italian text for the chat list and its surroundings: search, settings, the floating
 * button and empty states.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The two empty states must not be swapped: emptyInbox says there are no chats yet, while
 * emptyInboxInFocus explains that the list is limited to unread and pinned ones. The labels ending
 * in Explained add "pulsante mobile", so the button makes sense when read without being seen.
 */
export const sidebarScreen = {
    buttonFind: 'Cerca qualcosa...',
    buttonMySettings: 'Le mie impostazioni',
    chatPinned: 'Chat fissata',
    draftedMessage: 'Bozza di messaggio',
    emptyInbox: {
        subtitle: 'Scrivi a un collega o a qualcuno che non è ancora qui.',
        title: 'Ancora nessuna chat',
    },
    emptyInboxInFocus: {
        subtitle: 'Sono elencate solo le chat non lette e fissate. Puoi tornare a vederle tutte dalle preferenze.',
        title: 'Sei in pari con tutto',
    },
    fabNewChat: 'Avvia chat',
    fabNewChatExplained: 'Avvia chat (pulsante mobile)',
    fabScanReceiptExplained: 'Scansiona ricevuta (pulsante mobile)',
    listOfChatMessages: 'Elenco dei messaggi della chat',
    listOfChats: 'Elenco delle chat',
    redirectToTallivoClassicModal: {
        description:
            'Stiamo ancora mettendo a punto alcuni aspetti di New Tallivo per la tua configurazione. Nel frattempo, usa Tallivo Classic.',
        title: 'Prossimamente',
    },
    tooltip: 'Inizia qui!',
    worldmend: 'Worldmend',
} satisfies TranslationTable['sidebarScreen'];
