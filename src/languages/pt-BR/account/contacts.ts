/*
 * Brazilian Portuguese text for adding, verifying, removing and choosing the default among a
 * user's contact methods. Failures are grouped under genericFailureMessages by the operation or
 * check that failed. Two entries are functions, one naming the address a code was sent to and the
 * other explaining how receipts can be sent in.
 */
import {RECEIPT_SHORT_CODE} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

export const contacts = {
    contactMethods: 'Métodos de contato',
    // The text speaks of a code already sent, so it belongs after the sending step. contactMethod
    // is shown as received.
    enterMagicCode: ({contactMethod}) =>
        `Por favor, insira o código mágico enviado para ${contactMethod}. Ele deve chegar em um ou dois minutos.`,
    failedNewContact: 'Falha ao adicionar este método de contato.',
    featureRequiresValidate: 'Para usar este recurso, você precisa validar sua conta.',
    genericFailureMessages: {
        addContactMethod: 'Falha ao adicionar este método de contato. Por favor, peça ajuda ao Valetor.',
        contactMethodRequired: 'O método de contato é obrigatório',
        deleteContactMethod: 'Falha ao excluir o método de contato. Por favor, peça ajuda ao Valetor.',
        enteredMethodIsAlreadySubmitted: 'Este método de contato já existe',
        invalidContactMethod: 'Método de contato inválido',
        passwordRequired: 'senha obrigatória.',
        requestContactMethodValidateCode: 'Falha ao enviar um novo código mágico. Aguarde um pouco e tente novamente.',
        setDefaultContactMethod: 'Falha ao definir um novo método de contato padrão. Por favor, peça ajuda ao Valetor.',
        validateSecondaryLogin: 'Código mágico incorreto ou inválido. Por favor, tente novamente ou solicite um novo código.',
    },
    getInTouch: 'Sempre que precisarmos falar com você, usaremos este método de contato.',
    goBackContactMethods: 'Voltar para os métodos de contato',
    // Contains a copy-text tag, so it needs a renderer that knows that element. email sits inside
    // a double-quoted attribute and must not contain a double quote. The SMS number comes from the
    // shared constant, so it cannot drift from other text that uses it.
    helpText: ({email}) =>
        `Adicione mais formas de enviar recibos. Encaminhe-os para <copy-text text="${email}"/> ou envie por SMS para ${RECEIPT_SHORT_CODE} (apenas números dos EUA).`,
    newContactMethod: 'Novo método de contato',
    pleaseVerify: 'Por favor, verifique este método de contato',
    removeAreYouSure: 'Tem certeza de que deseja remover este método de contato? Esta ação não pode ser desfeita.',
    removeContactMethod: 'Remover método de contato',
    setAsDefault: 'Definir como padrão',
    validateAccount: 'Valide sua conta',
    yourDefaultContactMethod:
        'Este é seu método de contato padrão. Para excluí-lo, escolha antes outro método de contato e clique em “Definir como padrão”.',
} satisfies TranslationTable['contacts'];
