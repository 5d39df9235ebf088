/*
 * Builds the Polish labels of the message menu. The delete and edit texts hand their argument to
 * nounOf, which looks up the noun by action name, so one template serves expenses, reports and
 * messages.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

type About = {action?: {actionName?: string}};

/**
 * The demonstrative is stored with the noun because its form follows the gender: "ten wydatek",
 * but "tę wiadomość" in the fallback.
 */
const NOUNS: Record<string, {bare: string; pointed: string}> = {
    [CONST.REPORT.ACTIONS.TYPE.IOU]: {bare: 'wydatek', pointed: 'ten wydatek'},
    [CONST.REPORT.ACTIONS.TYPE.REPORT_PREVIEW]: {bare: 'raport', pointed: 'ten raport'},
};
/**
 * A missing action, a missing name or an unlisted one ends in the word for a message.
 */
const nounOf = ({action}: About) => NOUNS[action?.actionName ?? ''] ?? {bare: 'wiadomość', pointed: 'tę wiadomość'};

export const reportActionContextMenu = {
    copied: 'Skopiowano!',
    copyEmail: 'Kopiuj adres e-mail',
    copyLink: 'Kopiuj link',
    copyLodexData: 'Kopiuj dane Lodex',
    copyMessage: 'Kopiuj wiadomość',
    copyToClipboard: 'Kopiuj do schowka',
    // The default object is needed because nounOf destructures its parameter and would throw on
    // undefined.
    deleteAction: (about = {}) => `Usuń ${nounOf(about).bare}`,
    deleteConfirmation: (about = {}) => `Czy na pewno chcesz usunąć ${nounOf(about).pointed}?`,
    editAction: (about = {}) => `Edytuj ${nounOf(about).bare}`,
    flagAsOffensive: 'Zgłoś jako obraźliwe',
    joinThread: 'Dołącz do wątku',
    leaveThread: 'Opuść wątek',
    markAsRead: 'Oznacz jako przeczytane',
    markAsUnread: 'Oznacz jako nieprzeczytane',
    menu: 'Menu',
    replyInThread: 'Odpowiedz w wątku',
} satisfies TranslationTable['reportActionContextMenu'];
