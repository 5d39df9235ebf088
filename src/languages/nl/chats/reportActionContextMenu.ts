/*
 * Dutch labels for a message's context menu. Delete and edit texts name the item concerned: nounOf
 * looks up its action type in NOUNS and falls back to MESSAGE.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

type About = {action?: {actionName?: string}};

/**
 * pointedAt includes the demonstrative because Dutch varies it by noun: "dit bericht" but "deze
 * uitgave".
 */
const MESSAGE = {title: 'Bericht', pointedAt: 'dit bericht'};

/**
 * Partial makes a lookup possibly undefined, so the compiler demands a fallback.
 */
const NOUNS: Partial<Record<string, typeof MESSAGE>> = {
    [CONST.REPORT.ACTIONS.TYPE.IOU]: {title: 'Uitgave', pointedAt: 'deze uitgave'},
    [CONST.REPORT.ACTIONS.TYPE.REPORT_PREVIEW]: {title: 'Rapport', pointedAt: 'dit rapport'},
};
/**
 * An absent action and an unlisted type both end at MESSAGE.
 */
const nounOf = ({action}: About) => NOUNS[action?.actionName ?? ''] ?? MESSAGE;

export const reportActionContextMenu = {
    copied: 'Gekopieerd!',
    copyEmail: 'E-mailadres kopiëren',
    copyLink: 'Link kopiëren',
    copyLodexData: 'Lodex-gegevens kopiëren',
    copyMessage: 'Bericht kopiëren',
    copyToClipboard: 'Kopiëren naar klembord',
    // The default allows a call without arguments, giving "Bericht verwijderen"; an IOU action
    // gives "Uitgave verwijderen".
    deleteAction: (about = {}) => `${nounOf(about).title} verwijderen`,
    deleteConfirmation: (about = {}) => `Weet je zeker dat je ${nounOf(about).pointedAt} wilt verwijderen?`,
    editAction: (about = {}) => `${nounOf(about).title} bewerken`,
    flagAsOffensive: 'Markeren als aanstootgevend',
    joinThread: 'Deelnemen aan discussie',
    leaveThread: 'Discussie verlaten',
    markAsRead: 'Markeren als gelezen',
    markAsUnread: 'Markeren als ongelezen',
    menu: 'Menu',
    replyInThread: 'Antwoorden in discussie',
} satisfies TranslationTable['reportActionContextMenu'];
