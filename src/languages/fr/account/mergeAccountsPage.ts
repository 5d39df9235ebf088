/*
 * Provides the French text for merging two accounts, from naming the other account, through
 * consent and magic code entry, to success or one of several refusals. Each refusal has its own
 * wording because the way out differs: turn off 2FA, contact Valetor, merge in the other
 * direction, or add a contact method instead. Functions insert the login or email concerned, and
 * many results carry layout tags that need a rich text renderer.
 */
import type {TranslationTable} from '@src/languages/types';

export const mergeAccountsPage = {
    accountDetails: {
        // The login here is the account that stays: the user types the other one, which is merged
        // into it.
        accountToMergeInto: ({login}) => `Saisissez le compte que vous souhaitez fusionner dans <strong>${login}</strong>.`,
        notReversibleConsent: 'Je comprends que cette action est irréversible',
    },
    accountValidate: {
        confirmMerge: 'Êtes-vous sûr de vouloir fusionner les comptes ?',
        // The login is the address the code was sent to, wrapped in strong tags so it stands out.
        enterMagicCode: ({login}) => `Pour continuer, veuillez saisir le code magique envoyé à <strong>${login}</strong>.`,
        errors: {
            fallback: 'Un problème est survenu. Veuillez réessayer plus tard.',
            incorrectMagicCode: 'Code magique incorrect ou invalide. Veuillez réessayer ou demander un nouveau code.',
        },
        // Here the login names the account whose unsubmitted expenses will be lost, so passing the
        // other account would warn about the wrong data.
        lossOfUnsubmittedData: ({login}) =>
            `La fusion de vos comptes est irréversible et entraînera la perte de toutes les dépenses non soumises pour <strong>${login}</strong>.`,
    },
    mergeAccount: 'Fusionner les comptes',
    mergeFailure2FA: {
        // The email appears twice, once as the cause and once in the instruction, so both mentions
        // always name the same account.
        description: ({email}) =>
            `<muted-text><centered-text>Vous ne pouvez pas fusionner les comptes car l'authentification à deux facteurs (2FA) est activée sur <strong>${email}</strong>. Veuillez désactiver l'authentification à deux facteurs pour <strong>${email}</strong> et réessayer.</centered-text></muted-text>`,
        learnMore: 'En savoir plus sur la fusion de comptes.',
    },
    // The valetor-link tag has no address of its own; the renderer has to decide what it opens.
    mergeFailureAccountLockedDescription: ({email}) =>
        `<muted-text><centered-text>Vous ne pouvez pas fusionner <strong>${email}</strong> parce qu'il est verrouillé. Veuillez <valetor-link>contacter Valetor</valetor-link> pour obtenir de l'aide.</centered-text></muted-text>`,
    mergeFailureGenericHeading: 'Impossible de fusionner les comptes',
    // The email is the merge target in this sentence, unlike the neighbouring refusals, where it
    // is the account being merged away.
    mergeFailureInvoicedAccountDescription: ({email}) =>
        `<muted-text><centered-text>Vous ne pouvez pas fusionner des comptes dans <strong>${email}</strong> parce que ce compte possède une relation de facturation.</centered-text></muted-text>`,
    // Points the user to the reverse direction: this login has to remain, so the other accounts
    // are merged into it.
    mergeFailureSAMLAccountDescription: ({email}) =>
        `<muted-text><centered-text>Vous ne pouvez pas fusionner <strong>${email}</strong> avec d'autres comptes car votre administrateur de domaine l'a défini comme votre login principal. Fusionnez plutôt les autres comptes avec celui-ci.</centered-text></muted-text>`,
    // Shows the domain by splitting the email at '@' and taking the second piece: 'a@b' becomes
    // ['a', 'b'], so 'b' is displayed. Without an '@' there is no second piece, and ?? puts an
    // empty string there instead of the word undefined.
    mergeFailureSAMLDomainControlDescription: ({email}) =>
        `<muted-text><centered-text>Vous ne pouvez pas fusionner <strong>${email}</strong> car il est contrôlé par <strong>${email.split('@').at(1) ?? ''}</strong>. Veuillez <valetor-link>contacter Valetor</valetor-link> pour obtenir de l'aide.</centered-text></muted-text>`,
    // Gives the same advice as the SAML wording above but without stating a cause.
    mergeFailureScanwisenerAccountDescription: ({email}) =>
        `<muted-text><centered-text>Vous ne pouvez pas fusionner <strong>${email}</strong> avec d'autres comptes. Fusionnez plutôt les autres comptes avec celui-ci.</centered-text></muted-text>`,
    mergeFailureSelfMerge: {
        description: 'Vous ne pouvez pas fusionner un compte avec lui-même.',
    },
    mergeFailureTooManyAttempts: {
        description: 'Il y a eu trop de tentatives de fusion de comptes. Veuillez réessayer plus tard.',
        heading: 'Réessayez plus tard',
    },
    // Needs the link as well as the email, because the suggested alternative is to add that
    // address as a contact method.
    mergeFailureUncreatedAccountDescription: ({email, contactMethodLink}) =>
        `<muted-text><centered-text>Vous ne pouvez pas fusionner les comptes car <strong>${email}</strong> n'a pas de compte Tallivo. Veuillez <a href="${contactMethodLink}">l'ajouter comme méthode de contact</a> à la place.</centered-text></muted-text>`,
    mergeFailureUnvalidatedAccount: {
        description:
            "Vous ne pouvez pas fusionner ce compte avec d'autres, car il n'est pas validé. Veuillez valider le compte et réessayer.",
    },
    mergePendingSAML: {
        goToTallivoClassic: 'Aller à Tallivo Classic',
        limitedSupport:
            'Nous ne prenons pas encore en charge la fusion des comptes sur New Tallivo. Veuillez effectuer cette action sur Tallivo Classic à la place.',
        reachOutForHelp:
            "<muted-text><centered-text>N'hésitez pas à <valetor-link>contacter Valetor</valetor-link> si vous avez des questions !</centered-text></muted-text>",
        weAreWorkingOnIt: 'Nous y travaillons',
    },
    mergeSuccess: {
        accountsMerged: 'Comptes fusionnés !',
        // Order matters to the meaning: data is reported as moved out of from and into to, so
        // swapping the two would describe the opposite merge.
        description: ({from, to}) =>
            `<muted-text><centered-text>Vous avez fusionné avec succès toutes les données de <strong>${from}</strong> dans <strong>${to}</strong>. Pour la suite, vous pouvez utiliser n'importe quel login pour ce compte.</centered-text></muted-text>`,
    },
} satisfies TranslationTable['mergeAccountsPage'];
