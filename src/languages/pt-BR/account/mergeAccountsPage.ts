/*
 * Provides the wording for merging two accounts, from choosing the account and entering the magic
 * code through to success or a specific failure. Each failure reason has its own entry, so the
 * caller picks the key that matches the outcome and passes the account's email or login where the
 * entry is a function. Many entries return markup with tags such as muted-text and valetor-link,
 * so they need a renderer that understands those tags.
 */
import type {TranslationTable} from '@src/languages/types';

export const mergeAccountsPage = {
    accountDetails: {
        // The login named here is the one entered accounts are to be merged with, not the one
        // being typed in.
        accountToMergeInto: ({login}) => `Insira a conta que você quer mesclar com <strong>${login}</strong>.`,
        notReversibleConsent: 'Entendo que isso é irreversível',
    },
    accountValidate: {
        confirmMerge: 'Tem certeza de que deseja mesclar as contas?',
        // Names the login that received the code, so the user knows which inbox to check.
        enterMagicCode: ({login}) => `Para continuar, insira o código mágico enviado para <strong>${login}</strong>.`,
        errors: {
            fallback: 'Algo deu errado. Por favor, tente novamente mais tarde.',
            incorrectMagicCode: 'Código mágico incorreto ou inválido. Por favor, tente novamente ou solicite um novo código.',
        },
        // The login must be that of the account whose unsubmitted expenses will be lost, since the
        // text warns about that one alone.
        lossOfUnsubmittedData: ({login}) =>
            `A fusão das contas é irreversível, e todas as despesas não enviadas de <strong>${login}</strong> serão perdidas.`,
    },
    mergeAccount: 'Mesclar contas',
    mergeFailure2FA: {
        // The email appears twice, as the cause of the refusal and as the account on which 2FA
        // must be turned off.
        description: ({email}) =>
            `<muted-text><centered-text>Não é possível mesclar as contas porque <strong>${email}</strong> tem a autenticação de dois fatores (2FA) ativada. Desative a 2FA de <strong>${email}</strong> e tente novamente.</centered-text></muted-text>`,
        learnMore: 'Saiba mais sobre como mesclar contas.',
    },
    mergeFailureAccountLockedDescription: ({email}) =>
        `<muted-text><centered-text>Não é possível mesclar <strong>${email}</strong> porque a conta está bloqueada. Entre em <valetor-link>contato com o Valetor</valetor-link> para obter ajuda.</centered-text></muted-text>`,
    mergeFailureGenericHeading: 'Não é possível mesclar as contas',
    mergeFailureInvoicedAccountDescription: ({email}) =>
        `<muted-text><centered-text>Não é possível mesclar contas em <strong>${email}</strong> porque essa conta é titular de uma cobrança por fatura.</centered-text></muted-text>`,
    mergeFailureSAMLAccountDescription: ({email}) =>
        `<muted-text><centered-text>Não é possível mesclar <strong>${email}</strong> em outras contas porque o administrador do domínio a definiu como seu login principal. Em vez disso, mescle as outras contas nela.</centered-text></muted-text>`,
    // The controlling domain is derived from the email: splitting "x@y" gives "x" and "y", and
    // at(1) picks "y". Without an "@" at(1) is undefined, so the fallback prints an empty string
    // instead of the word "undefined".
    mergeFailureSAMLDomainControlDescription: ({email}) =>
        `<muted-text><centered-text>Não é possível mesclar o <strong>${email}</strong> porque ele é controlado pelo <strong>${email.split('@').at(1) ?? ''}</strong>. Entre em <valetor-link>contato com o Valetor</valetor-link> para obter ajuda.</centered-text></muted-text>`,
    mergeFailureScanwisenerAccountDescription: ({email}) =>
        `<muted-text><centered-text>Não é possível mesclar <strong>${email}</strong> em outras contas. Em vez disso, mescle as outras contas nela.</centered-text></muted-text>`,
    mergeFailureSelfMerge: {
        description: 'Não é possível mesclar uma conta com ela mesma.',
    },
    mergeFailureTooManyAttempts: {
        description: 'Houve tentativas demais de mesclar contas. Por favor, tente novamente mais tarde.',
        heading: 'Tente novamente mais tarde',
    },
    // Takes a link as well as the email, because the way out is to add that address as a contact
    // method rather than to merge.
    mergeFailureUncreatedAccountDescription: ({email, contactMethodLink}) =>
        `<muted-text><centered-text>Não é possível mesclar contas porque <strong>${email}</strong> não tem uma conta Tallivo. Em vez disso, <a href="${contactMethodLink}">adicione-o como um método de contato</a>.</centered-text></muted-text>`,
    mergeFailureUnvalidatedAccount: {
        description: 'Não é possível mesclar esta conta em outras porque ela não foi validada. Valide a conta e tente novamente.',
    },
    mergePendingSAML: {
        goToTallivoClassic: 'Ir para o Tallivo Classic',
        limitedSupport:
            'Ainda não oferecemos suporte para a fusão de contas no New Tallivo. Por favor, realize essa ação no Tallivo Classic.',
        reachOutForHelp:
            '<muted-text><centered-text>Se tiver dúvidas, <valetor-link>fale com o Valetor</valetor-link>!</centered-text></muted-text>',
        weAreWorkingOnIt: 'Estamos trabalhando nisso',
    },
    mergeSuccess: {
        accountsMerged: 'Contas mescladas!',
        // The order matters: from is the account that was absorbed and to is the one that now
        // holds the data.
        description: ({from, to}) =>
            `<muted-text><centered-text>Você mesclou com êxito todos os dados de <strong>${from}</strong> em <strong>${to}</strong>. A partir de agora, você pode usar qualquer login para essa conta.</centered-text></muted-text>`,
    },
} satisfies TranslationTable['mergeAccountsPage'];
