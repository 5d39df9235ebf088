/*
 * Provides the Spanish menu labels for acting on a chat message. Delete and edit labels pass the
 * action through nounOf, so they name an expense, a report or a plain message.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

type About = {action?: {actionName?: string}};

const NOUNS: Record<string, string> = {[CONST.REPORT.ACTIONS.TYPE.IOU]: 'gasto', [CONST.REPORT.ACTIONS.TYPE.REPORT_PREVIEW]: 'informe'};
/**
 * A missing action, a missing name or an action type without an entry falls back to "mensaje".
 */
const nounOf = ({action}: About) => NOUNS[action?.actionName ?? ''] ?? 'mensaje';

export const reportActionContextMenu = {
    copied: '¡Copiado!',
    copyEmail: 'Copiar correo electrónico',
    copyLink: 'Copiar enlace',
    copyLodexData: 'Copiar datos de Lodex',
    copyMessage: 'Copiar mensaje',
    copyToClipboard: 'Copiar al portapapeles',
    deleteAction: (about = {}) => `Eliminar ${nounOf(about)}`,
    // "este" agrees with the three masculine nouns in use, so adding a feminine noun would require
    // changing this sentence. The empty object default lets it be called with no argument, as
    // nounOf destructures its parameter and would throw on undefined.
    deleteConfirmation: (about = {}) => `¿Estás seguro de que quieres eliminar este ${nounOf(about)}?`,
    editAction: (about = {}) => `Editar ${nounOf(about)}`,
    flagAsOffensive: 'Marcar como ofensivo',
    joinThread: 'Unirse al hilo',
    leaveThread: 'Salir del hilo',
    markAsRead: 'Marcar como leído',
    markAsUnread: 'Marcar como no leído',
    menu: 'Menú',
    replyInThread: 'Responder en el hilo',
} satisfies TranslationTable['reportActionContextMenu'];
