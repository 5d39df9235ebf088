/*
 * Builds the French context menu for a chat item, with wording that names a message, an expense or
 * a report according to the action.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

type About = {action?: {actionName?: string}};

/**
 * Article and noun are stored together because French gender changes both forms: "le message" and
 * "ce message", but "la dépense" and "cette dépense".
 */
const MESSAGE = {definite: 'le message', demonstrative: 'ce message'};

const NOUNS: Record<string, typeof MESSAGE> = {
    [CONST.REPORT.ACTIONS.TYPE.IOU]: {definite: 'la dépense', demonstrative: 'cette dépense'},
    [CONST.REPORT.ACTIONS.TYPE.REPORT_PREVIEW]: {definite: 'le rapport', demonstrative: 'ce rapport'},
};
/**
 * A missing action or name, like a type not listed in NOUNS, ends in the MESSAGE wording.
 */
const nounOf = ({action}: About) => NOUNS[action?.actionName ?? ''] ?? MESSAGE;

export const reportActionContextMenu = {
    copied: 'Copié !',
    copyEmail: "Copier l'adresse e-mail",
    copyLink: 'Copier le lien',
    copyLodexData: 'Copier les données Lodex',
    copyMessage: 'Copier le message',
    copyToClipboard: 'Copier dans le presse-papiers',
    // The empty default lets this be called without arguments, giving "Supprimer le message".
    deleteAction: (about = {}) => `Supprimer ${nounOf(about).definite}`,
    // For an IOU action the question ends in "supprimer cette dépense ?".
    deleteConfirmation: (about = {}) => `Êtes-vous sûr de vouloir supprimer ${nounOf(about).demonstrative} ?`,
    editAction: (about = {}) => `Modifier ${nounOf(about).definite}`,
    flagAsOffensive: 'Signaler comme offensant',
    joinThread: 'Rejoindre le fil',
    leaveThread: 'Quitter le fil',
    markAsRead: 'Marquer comme lu',
    markAsUnread: 'Marquer comme non lu',
    menu: 'Menu',
    replyInThread: 'Répondre dans le fil',
} satisfies TranslationTable['reportActionContextMenu'];
