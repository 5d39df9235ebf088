/*
 * Labels the message menu in Italian. The edit and delete entries name their target by looking up
 * the action type, while the rest are fixed strings.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

type About = {action?: {actionName?: string}};

const NOUNS: Record<string, string> = {[CONST.REPORT.ACTIONS.TYPE.IOU]: 'spesa', [CONST.REPORT.ACTIONS.TYPE.REPORT_PREVIEW]: 'report'};

/**
 * Returns "spesa" or "report" for the two listed action types and "messaggio" for other names. The
 * optional chaining lets an absent action through.
 */
function nounOf({action}: About) {
    return NOUNS[action?.actionName ?? ''] ?? 'messaggio';
}

export const reportActionContextMenu = {
    copied: 'Copiato!',
    copyEmail: 'Copia indirizzo email',
    copyLink: 'Copia link',
    copyLodexData: 'Copia dati Lodex',
    copyMessage: 'Copia messaggio',
    copyToClipboard: 'Copia negli appunti',
    deleteAction: (about = {}) => `Elimina ${nounOf(about)}`,
    // The demonstrative must agree in gender: "questa spesa", but "questo report" and "questo
    // messaggio". The empty default matters because nounOf destructures its argument, which would
    // throw on undefined.
    deleteConfirmation: (about = {}) =>
        `Sei sicuro di voler eliminare ${nounOf(about) === 'spesa' ? 'questa' : 'questo'} ${nounOf(about)}?`,
    editAction: (about = {}) => `Modifica ${nounOf(about)}`,
    flagAsOffensive: 'Segnala come offensivo',
    joinThread: 'Unisciti al thread',
    leaveThread: 'Esci dal thread',
    markAsRead: 'Segna come letto',
    markAsUnread: 'Segna come non letto',
    menu: 'Menu',
    replyInThread: 'Rispondi nel thread',
} satisfies TranslationTable['reportActionContextMenu'];
