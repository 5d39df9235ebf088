/*
 * German texts for flagging a message. Each reason pairs a short label with a Description key that
 * explains it, so a new reason needs both. The three level results rise in severity and have to
 * stay distinct: all of them send an anonymous warning and report the message, but level two also
 * hides it in the channel and level three removes it. Further texts cover the hidden notice and
 * showing or hiding the message.
 */
import type {TranslationTable} from '@src/languages/types';

export const moderation = {
    assault: 'Angriff',
    assaultDescription: 'Gezielter emotionaler Angriff in der Absicht, zu schaden',
    bullying: 'Mobbing',
    bullyingDescription: 'Gezieltes Vorgehen gegen eine Person, um sie gefügig zu machen',
    chooseAReason: 'Wählen Sie einen Grund für die Markierung unten aus:',
    flagDescription: 'Alle markierten Nachrichten werden zur Prüfung an einen Moderator gesendet.',
    flaggedContent: 'Diese Nachricht wurde als Verstoß gegen unsere Gemeinschaftsregeln markiert und der Inhalt wurde verborgen.',
    harassment: 'Belästigung',
    harassmentDescription: 'Rassistisches, frauenfeindliches oder anderweitig diskriminierendes Verhalten',
    hideMessage: 'Nachricht ausblenden',
    inconsiderate: 'Rücksichtslos',
    inconsiderateDescription: 'Beleidigende oder respektlose Wortwahl mit fragwürdiger Absicht',
    intimidation: 'Einschüchterung',
    intimidationDescription: 'Aggressives Durchsetzen eigener Ziele trotz berechtigter Einwände',
    levelOneResult: 'Es wird eine anonyme Verwarnung gesendet und die Nachricht zur Prüfung gemeldet.',
    levelThreeResult: 'Die Nachricht wird aus dem Kanal entfernt und zur Prüfung gemeldet, dazu gibt es eine anonyme Verwarnung.',
    levelTwoResult: 'Die Nachricht wird im Kanal ausgeblendet und zur Prüfung gemeldet, dazu gibt es eine anonyme Verwarnung.',
    revealMessage: 'Nachricht anzeigen',
    spam: 'Spam',
    spamDescription: 'Unerwünschte, themenfremde Werbung',
} satisfies TranslationTable['moderation'];
