/*
 * Supplies Italian help text for the main areas of the app: inbox, chats, reports, workspaces and
 * account. Every area has the same three parts, a title, a short summary and a further tip under
 * more, so one layout can show them all.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * showMore sits beside the areas because it is a shared label, not an area, and code that loops
 * over the keys has to skip it. The texts describe visible details such as the green and red dots
 * and the plus button, so they must change along with the interface.
 */
export const helpPanel = {
    showMore: 'Mostra altro',
    inbox: {
        title: 'Posta in arrivo',
        summary:
            'Tutto ciò che gli altri ti dicono o ti chiedono finisce nella Posta in arrivo. Un punto verde indica che qualcosa ti aspetta, uno rosso che qualcosa è andato storto.',
        more: 'Fissa una chat per tenerla in cima. In modalità focus vedi solo ciò che non hai letto o che richiede il tuo intervento.',
    },
    chats: {
        title: 'Chat',
        summary:
            'Qui scrivi agli altri e crei spese senza uscire dalla chat: il pulsante più accanto al campo propone le azioni adatte a questa chat.',
        more: 'Passa il puntatore su un messaggio per reagire, rispondere in un thread o modificare ciò che hai scritto.',
    },
    reports: {
        title: 'Report',
        summary: "Trova qualsiasi spesa, report o chat. I filtri restringono l'elenco e puoi salvare le ricerche che usi spesso.",
        more: 'Seleziona più righe per approvarle, pagarle, spostarle o esportarle insieme.',
    },
    workspaces: {
        title: 'Spazi di lavoro',
        summary: "Uno spazio di lavoro riunisce le persone, le categorie e le regole di un'azienda o di un team.",
        more: 'Aprine uno per invitare membri, collegare la contabilità o decidere chi approva cosa.',
    },
    account: {
        title: 'Account',
        summary: 'Qui trovi profilo, preferenze, sicurezza e portafoglio.',
        more: 'Aggiungi un secondo metodo di contatto per poter accedere anche se perdi il primo.',
    },
} satisfies TranslationTable['helpPanel'];
