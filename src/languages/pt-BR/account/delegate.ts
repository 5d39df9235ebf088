/*
 * Brazilian Portuguese text for letting another member act on one's account: adding and removing
 * such members, setting their access level and switching accounts. Role names and descriptions
 * live in two lookup tables with matching keys, read by the role and roleDescription entries. The
 * other entries are fixed strings or sentences built round an email or contact method.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * accessLevelDescription spells out "Completo" and "Limitado" too, so renaming a level here means
 * editing that sentence as well.
 */
const ROLE_NAMES: Partial<Record<string, string>> = {all: 'Completo', submitter: 'Limitado'};

/**
 * Uses the same keys as ROLE_NAMES; a role added to only one table would show a name without a
 * description, or the reverse.
 */
const ROLE_DESCRIPTIONS: Partial<Record<string, string>> = {
    all: 'Permitir que outro membro realize todas as ações em sua conta, em seu nome. Inclui bate-papo, envios, aprovações, pagamentos, atualizações de configurações e mais.',
    submitter:
        'Permita que outro membro execute a maioria das ações em sua conta, em seu nome. Exclui aprovações, pagamentos, rejeições e bloqueios.',
};

export const delegate = {
    accessLevel: 'Nível de acesso',
    accessLevelDescription:
        'Escolha um nível de acesso abaixo. Tanto o acesso Completo quanto o Limitado permitem que sidekars vejam todas as conversas e despesas.',
    addSidekar: 'Adicionar sidekar',
    changeAccessLevel: 'Alterar nível de acesso',
    changesSetAside: ({email}) =>
        `Algumas alterações na conta de ${email} ainda não foram enviadas. Elas serão enviadas quando você voltar para essa conta.`,
    confirmSidekar: 'Confirme seu sidekar abaixo.',
    enterMagicCode: ({contactMethod}) =>
        `Por favor, insira o código mágico enviado para ${contactMethod} para adicionar um sidekar. Ele deve chegar em um ou dois minutos.`,
    enterMagicCodeUpdate: ({contactMethod}) =>
        `Por favor, insira o código mágico enviado para ${contactMethod} para atualizar seu sidekar.`,
    genericError: 'Ops, algo deu errado. Por favor, tente novamente.',
    makeSureItIsYou: 'Vamos confirmar que é você',
    membersCanAccessYourAccount: 'Estes membros podem acessar sua conta:',
    noAccessMessage: 'Como sidekar, você não tem acesso a esta página. Desculpe!\n',
    notAllowed: 'Não tão rápido...',
    // Returns HTML with a help link taken from CONST, so it must be rendered as markup.
    notAllowedMessage: ({accountOwnerEmail}) =>
        `Como <a href="${CONST.DELEGATE_ROLE_HELP_DECK_ARTICLE_LINK}">sidekar</a> do ${accountOwnerEmail}, você não tem permissão para realizar essa ação. Desculpe-me!`,
    // Starts in lower case, as a fragment to be placed within a longer line.
    onBehalfOfMessage: ({delegator}) => `em nome de ${delegator}`,
    removeSidekar: 'Remover sidekar',
    removeSidekarConfirmation: 'Tem certeza de que deseja remover este sidekar?',
    // The = {} default allows a call with no argument at all. "submitter" gives "Limitado"; a
    // missing or unlisted role ends in the last literal, so the result is a string and not
    // undefined.
    role: ({role} = {}) => (role && ROLE_NAMES[role]) ?? '',
    roleDescription: ({role} = {}) => (role && ROLE_DESCRIPTIONS[role]) ?? '',
    sidekarAccess: 'Acesso ao Sidekar',
    sidekarDelegatedAccess: 'Sidekar: Acesso delegado',
    sidekarDelegatedAccessDescription: 'Permita que outros membros acessem sua conta.',
    switchAccount: 'Alternar contas:',
    youCanAccessTheseAccounts: 'Você pode acessar estas contas pelo alternador de contas:',
} satisfies TranslationTable['delegate'];
