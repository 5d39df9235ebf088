/*
 * German help texts for the main areas of the app: inbox, chats, reports, workspaces and account.
 * Each area has a title, a summary that explains what it is for, and a further tip held separately
 * in its "more" text. The showMore label sits outside the areas because it is shared by them.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The texts describe behaviour that lives elsewhere, such as the green and red dots, focus mode
 * and the plus button. When one of these changes, the wording here has to change with it, since
 * the type check covers only the shape of the table.
 */
export const helpPanel = {
    showMore: 'Mehr anzeigen',
    inbox: {
        title: 'Posteingang',
        summary:
            'Alles, was andere Ihnen schreiben oder von Ihnen möchten, landet im Posteingang. Ein grüner Punkt bedeutet, dass etwas auf Sie wartet, ein roter, dass etwas schiefgelaufen ist.',
        more: 'Heften Sie einen Chat an, damit er oben bleibt. Im Fokus-Modus zeigt der Posteingang nur, was ungelesen ist oder Sie braucht.',
    },
    chats: {
        title: 'Chats',
        summary:
            'Schreiben Sie hier mit anderen und erstellen Sie Ausgaben, ohne den Chat zu verlassen: Die Plus-Schaltfläche neben dem Eingabefeld bietet an, was zu diesem Chat passt.',
        more: 'Zeigen Sie auf eine Nachricht, um zu reagieren, im Thread zu antworten oder Ihren Text zu bearbeiten.',
    },
    reports: {
        title: 'Berichte',
        summary:
            'Finden Sie jede Ausgabe, jeden Bericht und jeden Chat. Filter grenzen die Liste ein, und häufige Suchen lassen sich speichern.',
        more: 'Wählen Sie mehrere Zeilen aus, um sie gemeinsam zu genehmigen, zu bezahlen, zu verschieben oder zu exportieren.',
    },
    workspaces: {
        title: 'Arbeitsbereiche',
        summary: 'Ein Arbeitsbereich enthält die Personen, Kategorien und Regeln eines Unternehmens oder Teams.',
        more: 'Öffnen Sie einen, um Mitglieder einzuladen, Ihre Buchhaltung zu verbinden oder festzulegen, wer was genehmigt.',
    },
    account: {
        title: 'Konto',
        summary: 'Hier finden Sie Profil, Einstellungen, Sicherheit und Wallet.',
        more: 'Fügen Sie eine zweite Kontaktmethode hinzu, damit Sie sich auch dann anmelden können, wenn Sie die erste verlieren.',
    },
} satisfies TranslationTable['helpPanel'];
