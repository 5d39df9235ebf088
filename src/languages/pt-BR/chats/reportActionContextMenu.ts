/*
 * Labels a message's menu in Portuguese, fitting the noun to the item. The edit and delete entries
 * pass their argument to nounOf, which looks up the action name in NOUNS.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

type About = {action?: {actionName?: string}};

const NOUNS: Record<string, string> = {[CONST.REPORT.ACTIONS.TYPE.IOU]: 'despesa', [CONST.REPORT.ACTIONS.TYPE.REPORT_PREVIEW]: 'relatório'};
/**
 * A missing action, or a name without an entry in NOUNS, gives "mensagem".
 */
const nounOf = ({action}: About) => NOUNS[action?.actionName ?? ''] ?? 'mensagem';

export const reportActionContextMenu = {
    copied: 'Copiado!',
    copyEmail: 'Copiar e-mail',
    copyLink: 'Copiar link',
    copyLodexData: 'Copiar dados do Lodex',
    copyMessage: 'Copiar mensagem',
    copyToClipboard: 'Copiar',
    // The empty default is needed because nounOf destructures its argument; a call without one
    // gives "Excluir mensagem".
    deleteAction: (about = {}) => `Excluir ${nounOf(about)}`,
    // "relatório" is masculine and takes "este"; "despesa" and "mensagem" are feminine and take
    // "esta". Another masculine noun in NOUNS would need this test widened.
    deleteConfirmation: (about = {}) =>
        `Tem certeza de que deseja excluir ${nounOf(about) === 'relatório' ? 'este' : 'esta'} ${nounOf(about)}?`,
    editAction: (about = {}) => `Editar ${nounOf(about)}`,
    flagAsOffensive: 'Sinalizar como ofensiva',
    joinThread: 'Entrar no tópico',
    leaveThread: 'Sair do tópico',
    markAsRead: 'Marcar como lida',
    markAsUnread: 'Marcar como não lida',
    menu: 'Menu',
    replyInThread: 'Responder no tópico',
} satisfies TranslationTable['reportActionContextMenu'];
