/*
 * Dutch texts for merging two accounts, in the order a member meets them: naming the other
 * account, confirming with a magic code, then success or one of the failure messages. Most
 * failures have their own text because the way out differs: turn off 2FA, merge in the other
 * direction, validate the account or contact support. Many of these texts hold tags for centring,
 * bold type and links, so they must be rendered as HTML.
 */
import type {TranslationTable} from '@src/languages/types';

export const mergeAccountsPage = {
    accountDetails: {
        // login is the account that the typed one is to be merged with, not the one being typed.
        accountToMergeInto: ({login}) => `Voer het account in dat je wilt samenvoegen met <strong>${login}</strong>.`,
        notReversibleConsent: 'Ik begrijp dat dit niet ongedaan kan worden gemaakt',
    },
    accountValidate: {
        confirmMerge: 'Weet je zeker dat je de accounts wilt samenvoegen?',
        enterMagicCode: ({login}) => `Voer om door te gaan de magische code in die naar <strong>${login}</strong> is gestuurd.`,
        errors: {
            fallback: 'Er is iets misgegaan. Probeer het later opnieuw.',
            incorrectMagicCode: 'Onjuiste of ongeldige magische code. Probeer het opnieuw of vraag een nieuwe code aan.',
        },
        // login must be the account whose unsubmitted expenses are lost; passing the other one
        // would warn about the wrong data.
        lossOfUnsubmittedData: ({login}) =>
            `Het samenvoegen van je accounts is onomkeerbaar. Alle niet-ingediende uitgaven van <strong>${login}</strong> gaan verloren.`,
    },
    mergeAccount: 'Accounts samenvoegen',
    mergeFailure2FA: {
        // The address appears twice: as the account that blocks the merge and as the one where 2FA
        // has to be turned off.
        description: ({email}) =>
            `<muted-text><centered-text>Je kunt accounts niet samenvoegen omdat <strong>${email}</strong> twee-factor authenticatie (2FA) heeft ingeschakeld. Schakel 2FA uit voor <strong>${email}</strong> en probeer het opnieuw.</centered-text></muted-text>`,
        learnMore: 'Meer informatie over het samenvoegen van accounts.',
    },
    // valetor-link is a tag of the app's own, without an address here, so the renderer has to
    // supply where it leads.
    mergeFailureAccountLockedDescription: ({email}) =>
        `<muted-text><centered-text>Je kunt <strong>${email}</strong> niet samenvoegen omdat het is vergrendeld. Neem <valetor-link>contact op met Valetor</valetor-link> voor hulp.</centered-text></muted-text>`,
    mergeFailureGenericHeading: 'Accounts kunnen niet worden samengevoegd',
    mergeFailureInvoicedAccountDescription: ({email}) =>
        `<muted-text><centered-text>Je kunt geen accounts samenvoegen met <strong>${email}</strong> omdat dit account op factuur wordt afgerekend.</centered-text></muted-text>`,
    // Just one direction is refused: this account can't go into others, but the text advises
    // merging the others into it.
    mergeFailureSAMLAccountDescription: ({email}) =>
        `<muted-text><centered-text>Je kunt <strong>${email}</strong> niet in andere accounts laten opgaan omdat je domeinbeheerder het als je primaire login heeft ingesteld. Voeg in plaats daarvan de andere accounts hieraan toe.</centered-text></muted-text>`,
    // Shows the domain by splitting the address at the @ and taking the second part: “a@b” gives
    // “b”. Without an @ there is no second part, and the empty string keeps “undefined” out of the
    // sentence.
    mergeFailureSAMLDomainControlDescription: ({email}) =>
        `<muted-text><centered-text>Je kunt <strong>${email}</strong> niet samenvoegen omdat het wordt beheerd door <strong>${email.split('@').at(1) ?? ''}</strong>. Neem <valetor-link>contact op met Valetor</valetor-link> voor hulp.</centered-text></muted-text>`,
    // Gives the same advice as the SAML text, to merge the other way round, but names no reason.
    mergeFailureScanwisenerAccountDescription: ({email}) =>
        `<muted-text><centered-text>Je kunt <strong>${email}</strong> niet in andere accounts laten opgaan. Voeg in plaats daarvan de andere accounts hieraan toe.</centered-text></muted-text>`,
    mergeFailureSelfMerge: {
        description: 'Je kunt een account niet met zichzelf samenvoegen.',
    },
    mergeFailureTooManyAttempts: {
        description: 'Er zijn te veel pogingen gedaan om accounts samen te voegen. Probeer het later opnieuw.',
        heading: 'Probeer het later opnieuw',
    },
    // Needs a second value, contactMethodLink, for the link that offers adding the address as a
    // contact method instead.
    mergeFailureUncreatedAccountDescription: ({email, contactMethodLink}) =>
        `<muted-text><centered-text>Je kunt geen accounts samenvoegen omdat <strong>${email}</strong> geen Tallivo account heeft. <a href="${contactMethodLink}">Voeg het toe als een contactmethode</a> in plaats daarvan.</centered-text></muted-text>`,
    mergeFailureUnvalidatedAccount: {
        description: 'Je kunt dit account niet samenvoegen omdat het niet is gevalideerd. Valideer het account en probeer het opnieuw.',
    },
    mergePendingSAML: {
        goToTallivoClassic: 'Ga naar Tallivo Classic',
        limitedSupport:
            'We ondersteunen het samenvoegen van accounts nog niet op New Tallivo. Voer deze actie in plaats daarvan uit op Tallivo Classic.',
        reachOutForHelp:
            '<muted-text><centered-text>Heb je vragen? <valetor-link>Neem gerust contact op met Valetor</valetor-link>!</centered-text></muted-text>',
        weAreWorkingOnIt: 'We werken eraan',
    },
    mergeSuccess: {
        accountsMerged: 'Accounts samengevoegd!',
        // The order matters: the data of from has moved into to, so swapping them would name the
        // wrong surviving account.
        description: ({from, to}) =>
            `<muted-text><centered-text>Je hebt met succes alle gegevens van <strong>${from}</strong> samengevoegd in <strong>${to}</strong>. Je kunt nu elke login gebruiken voor deze account.</centered-text></muted-text>`,
    },
} satisfies TranslationTable['mergeAccountsPage'];
