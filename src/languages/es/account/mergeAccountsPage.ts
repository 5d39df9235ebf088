/*
 * Provides the Spanish texts for merging one account into another, from entering the details and
 * validating with a code to the success message or a specific failure. Direction matters
 * throughout: some messages name the account being merged away and others the one receiving the
 * data, so callers must check which one a function expects. Many results carry layout and link
 * tags inside the string, and these must stay balanced when the wording changes.
 */
import type {TranslationTable} from '@src/languages/types';

export const mergeAccountsPage = {
    accountDetails: {
        // The login is the account to be merged away; the sentence asks the user for the one that
        // will receive it.
        accountToMergeInto: ({login}) => `Introduce la cuenta en la que deseas fusionar <strong>${login}</strong>.`,
        notReversibleConsent: 'Entiendo que esto no se puede deshacer',
    },
    accountValidate: {
        confirmMerge: '¿Estás seguro de que quieres fusionar las cuentas?',
        // Names the login that received the code, so it must match the account being validated.
        enterMagicCode: ({login}) => `Para continuar, introduce el código mágico enviado a <strong>${login}</strong>.`,
        errors: {
            fallback: 'Algo salió mal. Por favor, inténtalo más tarde.',
            incorrectMagicCode: 'Código mágico incorrecto o no válido. Inténtalo de nuevo o solicita otro código.',
        },
        // Pass the account whose unsubmitted expenses will be lost, because the warning covers
        // that account's data alone.
        lossOfUnsubmittedData: ({login}) =>
            `Fusionar tus cuentas es irreversible y supondrá la pérdida de todos los gastos sin enviar de <strong>${login}</strong>.`,
    },
    mergeAccount: 'Fusionar cuentas',
    mergeFailure2FA: {
        // The address appears twice, as the cause and as the account where 2FA has to be turned
        // off, so both come from the same argument.
        description: ({email}) =>
            `<muted-text><centered-text>No puedes fusionar cuentas porque <strong>${email}</strong> tiene activada la autenticación de dos factores (2FA). Desactiva la 2FA de <strong>${email}</strong> e inténtalo de nuevo.</centered-text></muted-text>`,
        learnMore: 'Más información sobre cómo fusionar cuentas.',
    },
    // Names the locked account; the valetor-link tag wraps the words that lead to support.
    mergeFailureAccountLockedDescription: ({email}) =>
        `<muted-text><centered-text>No puedes fusionar <strong>${email}</strong> porque está bloqueado. Ponte <valetor-link>en contacto con Valetor</valetor-link> si necesitas ayuda.</centered-text></muted-text>`,
    mergeFailureGenericHeading: 'No se pueden fusionar cuentas',
    // Here the email is the receiving account: the text says nothing can be merged into it.
    mergeFailureInvoicedAccountDescription: ({email}) =>
        `<muted-text><centered-text>No puedes fusionar cuentas en <strong>${email}</strong> porque esta cuenta es titular de un acuerdo de pago por factura.</centered-text></muted-text>`,
    // The reverse case of the invoiced message: this account cannot be merged away, but the text
    // invites merging others into it.
    mergeFailureSAMLAccountDescription: ({email}) =>
        `<muted-text><centered-text>No puedes fusionar <strong>${email}</strong> en otras cuentas porque el administrador de tu dominio la ha establecido como tu inicio de sesión principal. En su lugar, fusiona las otras cuentas en ella.</centered-text></muted-text>`,
    // The domain is taken from the email itself: splitting at "@" gives the name at index 0 and
    // the domain at index 1. Without an "@" there is no index 1, and the ?? fallback keeps
    // "undefined" out of the message.
    mergeFailureSAMLDomainControlDescription: ({email}) =>
        `<muted-text><centered-text>No puedes fusionar <strong>${email}</strong> porque está controlado por <strong>${email.split('@').at(1) ?? ''}</strong>. Ponte <valetor-link>en contacto con Valetor</valetor-link> si necesitas ayuda.</centered-text></muted-text>`,
    // Gives the same advice as the SAML account message, to merge in the other direction, but
    // states no cause.
    mergeFailureScanwisenerAccountDescription: ({email}) =>
        `<muted-text><centered-text>No puedes fusionar <strong>${email}</strong> en otras cuentas. En su lugar, fusiona las otras cuentas en ella.</centered-text></muted-text>`,
    mergeFailureSelfMerge: {
        description: 'No puedes fusionar una cuenta consigo misma.',
    },
    mergeFailureTooManyAttempts: {
        description: 'Ha habido demasiados intentos de fusionar cuentas. Por favor, inténtalo más tarde.',
        heading: 'Inténtalo más tarde',
    },
    // Besides the email, it needs a link to the place where the address can be added as a contact
    // method, the alternative the text proposes.
    mergeFailureUncreatedAccountDescription: ({email, contactMethodLink}) =>
        `<muted-text><centered-text>No puedes fusionar cuentas porque <strong>${email}</strong> no tiene una cuenta de Tallivo. Por favor, <a href="${contactMethodLink}">añádela como método de contacto</a> en su lugar.</centered-text></muted-text>`,
    mergeFailureUnvalidatedAccount: {
        description: 'No puedes fusionar esta cuenta en otras porque no está validada. Valídala e inténtalo de nuevo.',
    },
    mergePendingSAML: {
        goToTallivoClassic: 'Dirígete a Tallivo Classic',
        limitedSupport:
            'Todavía no es posible fusionar cuentas en New Tallivo. Por favor, realiza esta acción en Tallivo Classic en su lugar',
        reachOutForHelp:
            '<muted-text><centered-text>¡No dudes en <valetor-link>comunicarte con Valetor</valetor-link> si tienes alguna pregunta!</centered-text></muted-text>',
        weAreWorkingOnIt: 'Estamos trabajando en ello',
    },
    mergeSuccess: {
        accountsMerged: '¡Cuentas fusionadas!',
        // from is the account that was merged away and to is the one that now holds the data;
        // swapping them would report the merge backwards.
        description: ({from, to}) =>
            `<muted-text><centered-text>Has fusionado exitosamente todos los datos de <strong>${from}</strong> en <strong>${to}</strong>. De ahora en adelante, puedes usar cualquiera de los inicios de sesión para esta cuenta.</centered-text></muted-text>`,
    },
} satisfies TranslationTable['mergeAccountsPage'];
