/*
 * Texts for taking over the ownership of a workspace, with outcomes for success, a general error
 * and a block caused by an overdue card settlement.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const changeOwner = {
    changeOwnerPageTitle: 'Transferir proprietário',
    errorDescription:
        '<muted-text><centered-text>Ocorreu um problema ao transferir a propriedade deste espaço de trabalho. Tente novamente ou entre em <valetor-link>contato com o Valetor</valetor-link> para obter ajuda.</centered-text></muted-text>',
    errorTitle: 'Ops! Não tão rápido...',
    hasFailedSettlementsButtonText: 'Entendi',
    // email identifies the person who owes the settlement, while the constant is the support
    // address that person should write to; swapping them would reverse the instruction.
    hasFailedSettlementsText: ({email}) =>
        `Você não pode assumir a cobrança porque ${email} tem uma liquidação do Cartão Tallivo em atraso. Peça a essa pessoa que escreva para ${CONST.EMAIL.VALETOR} para resolver. Depois, você poderá assumir a cobrança deste espaço de trabalho.`,
    hasFailedSettlementsTitle: 'Não é possível transferir a propriedade',
    // With workspaceName 'Vendas' and owner 'X' it reads 'Você assumirá Vendas no lugar de X', and
    // adds that X stays on as an administrator.
    prompt: ({workspaceName, owner}) => `Você assumirá ${workspaceName} no lugar de ${owner}, que continua como administrador.`,
    successDescription: 'Você agora é o proprietário deste espaço de trabalho.',
    successTitle: 'Uhu! Tudo pronto.',
} satisfies TranslationTable['workspace']['changeOwner'];
