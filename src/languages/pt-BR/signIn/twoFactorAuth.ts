/*
 * Carries the Portuguese wording for turning two-factor authentication on and off, saving the
 * recovery codes and meeting a requirement to use it. Each value is a plain string, so nothing
 * here depends on caller input. Separate keys exist for a requirement set by the company and for
 * one set by an accounting connection, and the caller chooses which applies.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Some entries are fragments. scanCode stops at 'com seu' and authenticatorApp is in lowercase
 * without an article, so they read as one sentence when joined in that order with a space between.
 * addKey ends with a colon because the key comes after it. The line breaks inside codesLoseAccess
 * are part of the text: the blank line sets the note about other sessions apart. enabled and
 * twoFactorAuthEnabled hold the same words under different keys, so a wording change has to be
 * made in both.
 */
export const twoFactorAuth = {
    addKey: 'Ou adicione esta chave secreta ao seu aplicativo autenticador:',
    authenticatorApp: 'aplicativo autenticador',
    codesLoseAccess:
        'Se você perder o acesso ao seu aplicativo autenticador e não tiver esses códigos, perderá o acesso à sua conta.\n\nObservação: configurar a autenticação em duas etapas desconectará você de todas as outras sessões ativas.\n',
    congrats: 'Parabéns! Agora você tem uma proteção extra.',
    copy: 'Copiar',
    disable: 'Desativar',
    disableTwoFactorAuth: 'Desativar autenticação de dois fatores',
    disabled: 'A autenticação de dois fatores foi desativada',
    enableTwoFactorAuth: 'Ativar autenticação de dois fatores',
    enabled: 'Autenticação de dois fatores ativada',
    enterCode: 'Em seguida, insira o código de seis dígitos gerado pelo seu aplicativo autenticador.',
    errorStepCodes: 'Por favor, copie ou baixe os códigos antes de continuar',
    explainProcessToRemove:
        'Para desativar a autenticação de dois fatores (2FA), insira um código válido do seu aplicativo de autenticação.',
    explainProcessToRemoveWithRecovery: 'Para desativar a autenticação de dois fatores (2FA), insira um código de recuperação válido.',
    headerTitle: 'Autenticação de dois fatores',
    keepCodesSafe: 'Guarde bem estes códigos de recuperação!',
    noAuthenticatorApp: 'Você não precisará mais de um aplicativo autenticador para entrar no Tallivo.',
    pleaseEnableTwoFactorAuth: 'Por favor, ative a autenticação de dois fatores.',
    scanCode: 'Escaneie o código QR com seu',
    stepCodes: 'Códigos de recuperação',
    stepSuccess: 'Concluído',
    stepVerify: 'Verificar',
    twoFactorAuthCannotDisable: 'Não é possível desativar a 2FA',
    twoFactorAuthEnabled: 'Autenticação de dois fatores ativada',
    twoFactorAuthIsRequiredCompany: 'Sua empresa exige a autenticação de dois fatores. Ative-a para continuar usando o Tallivo.',
    twoFactorAuthIsRequiredDescription: 'Por segurança, o Xero exige a autenticação de dois fatores para conectar a integração.',
    twoFactorAuthIsRequiredForAdminsHeader: 'Autenticação de dois fatores obrigatória',
    twoFactorAuthIsRequiredForAdminsTitle: 'Por favor, ative a autenticação de dois fatores',
    twoFactorAuthIsRequiredXero:
        'Sua conexão contábil com o Xero exige a autenticação de dois fatores. Ative-a para continuar usando o Tallivo.',
    twoFactorAuthRequired: 'A autenticação de dois fatores (2FA) é obrigatória para sua conexão com o Xero e não pode ser desativada.',
    whatIsTwoFactorAuth:
        'A autenticação de dois fatores (2FA) ajuda a manter sua conta segura. Ao entrar, você precisará inserir um código gerado pelo seu aplicativo autenticador.',
} satisfies TranslationTable['twoFactorAuth'];
