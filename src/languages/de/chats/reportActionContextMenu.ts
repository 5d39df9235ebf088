/*
 * German texts for the menu on a chat message. The edit and delete entries adapt to what is
 * selected: the action's name is looked up in a noun table, and the noun found is built into the
 * sentence.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * Every level is optional, so the texts can be requested without an action.
 */
type About = {action?: {actionName?: string}};

/**
 * Keeps the demonstrative with its noun because German inflects it by gender.
 */
type Noun = {name: string; demonstrative: string};

const MESSAGE: Noun = {name: 'Nachricht', demonstrative: 'diese'};

/**
 * The demonstratives are in the accusative, as the delete question needs: "diesen Bericht" but
 * "diese Ausgabe". A neuter noun would need "dieses".
 */
const NOUNS: Record<string, Noun> = {
    [CONST.REPORT.ACTIONS.TYPE.IOU]: {name: 'Ausgabe', demonstrative: 'diese'},
    [CONST.REPORT.ACTIONS.TYPE.REPORT_PREVIEW]: {name: 'Bericht', demonstrative: 'diesen'},
};
/**
 * An absent action, an absent name and a name without an entry all fall back to Nachricht, so a
 * sentence always has a noun.
 */
const nounOf = ({action}: About) => NOUNS[action?.actionName ?? ''] ?? MESSAGE;

export const reportActionContextMenu = {
    copied: 'Kopiert!',
    copyEmail: 'E-Mail-Adresse kopieren',
    copyLink: 'Link kopieren',
    copyLodexData: 'Lodex-Daten kopieren',
    copyMessage: 'Nachricht kopieren',
    copyToClipboard: 'In die Zwischenablage kopieren',
    // The empty default lets this be called without arguments, which gives "Nachricht löschen".
    deleteAction: (about = {}) => `${nounOf(about).name} löschen`,
    // Uses both parts of the noun: a report preview gives "Möchten Sie diesen Bericht wirklich
    // löschen?"
    deleteConfirmation: (about = {}) => `Möchten Sie ${nounOf(about).demonstrative} ${nounOf(about).name} wirklich löschen?`,
    editAction: (about = {}) => `${nounOf(about).name} bearbeiten`,
    flagAsOffensive: 'Als anstößig markieren',
    joinThread: 'Thread beitreten',
    leaveThread: 'Thread verlassen',
    markAsRead: 'Als gelesen markieren',
    markAsUnread: 'Als ungelesen markieren',
    menu: 'Menü',
    replyInThread: 'Im Thread antworten',
} satisfies TranslationTable['reportActionContextMenu'];
