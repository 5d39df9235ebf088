/*
 * Provides the French texts for connecting a company card feed, assigning its cards to members and
 * choosing the date from which transactions are imported. The keys cdf, gl1025 and vcf recur in
 * cardProviders, enableFeed and feedDetails, giving a feed its name, its activation steps and the
 * labels for the details requested. The stripe key has a name and steps but no feedDetails entry.
 * Introductions that differ only in the issuer share one helper. Activation steps use
 * Markdown-style marks while several other texts use HTML-like tags, so the two kinds need
 * different rendering.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * Builds the opening shared by the heading, mastercard and visa entries, so a rewording here
 * changes all three. The issuer follows "avec" directly and must bring its own article if it needs
 * one: "Visa" gives "intégration directe avec Visa", and a common noun has to arrive as
 * "l'émetteur de votre carte".
 */
function feedIntroduction(issuer: string) {
    // The text ends with a colon after a blank line because instructions are expected to follow
    // it; shown alone it would break off.
    return `Grâce à notre intégration directe avec ${issuer}, nous pouvons importer vos transactions dans Tallivo rapidement et avec précision.\n\nPour commencer, procédez comme suit :`;
}

/**
 * Most texts address the reader as "vous", but assignedCard and assignedCardElsewhere report what
 * somebody did and start with a verb, so they need the name of the person acting in front of them.
 */
export const companyCards = {
    addCards: 'Ajouter des cartes',
    addNewCard: {
        amexBusiness: 'Sélectionnez ceci si le devant de vos cartes indique « Business »',
        amexCorporate: 'Sélectionnez ceci si le devant de vos cartes indique « Corporate »',
        amexPersonal: 'Sélectionnez ceci si vos cartes sont personnelles',
        cardProviders: {
            cdf: 'Cartes commerciales Mastercard',
            gl1025: 'Cartes American Express Corporate',
            stripe: 'Cartes Stripe',
            vcf: 'Cartes commerciales Visa',
        },
        commercialFeedDetails:
            "Nécessite une configuration avec votre banque. C'est le choix habituel des grandes entreprises, et souvent le meilleur si vous y êtes éligible.",
        commercialFeedPlaidDetails:
            'Nécessite une configuration avec votre banque, pour laquelle nous vous guiderons. Généralement réservé aux grandes entreprises.',
        directFeedDetails: 'Le plus simple. Connectez-vous immédiatement avec les identifiants de votre carte.',
        enableFeed: {
            // Steps are separated by blank lines, links use square brackets and the last step is
            // wrapped in asterisks. These marks must survive a rewording, or the steps run
            // together and the links stop working.
            cdf: () =>
                `1. Consultez [cet article d'aide](${CONST.COMPANY_CARDS_MASTERCARD_COMMERCIAL_CARDS}) pour savoir en détail comment configurer vos cartes commerciales Mastercard.\n\n2. [Contactez votre banque](${CONST.COMPANY_CARDS_MASTERCARD_COMMERCIAL_CARDS}) pour vérifier qu'elle propose un flux commercial pour votre programme, et demandez-lui de l'activer.\n\n3. *Une fois le flux activé et ses informations obtenues, passez à l'écran suivant.*`,
            // The second step differs from cdf and vcf: the reader waits for a letter from the
            // issuer instead of asking a bank to switch the feed on.
            gl1025: () =>
                `1. Consultez [cet article d'aide](${CONST.COMPANY_CARDS_AMEX_COMMERCIAL_CARD_HELP}) pour savoir si American Express peut activer un flux commercial pour votre programme.\n\n2. Une fois le flux activé, Amex vous enverra une lettre de mise en production.\n\n3. *Une fois les informations du flux obtenues, passez à l'écran suivant.*`,
            // Used where no particular issuer is named; the double quotes around the argument
            // allow the apostrophe in "l'émetteur" without escaping.
            heading: () => feedIntroduction("l'émetteur de votre carte"),
            // Gives only the introduction. The numbered steps for commercial Mastercard cards are
            // in cdf.
            mastercard: () => feedIntroduction('Mastercard'),
            // Ends by telling the reader to submit, not to go on to a next screen as the cdf,
            // gl1025 and vcf steps do, which fits the absence of a stripe entry in feedDetails.
            stripe: () =>
                `1. Visitez le tableau de bord de Stripe, et allez dans [Paramètres](${CONST.COMPANY_CARDS_STRIPE_HELP}).\n\n2. Sous Intégrations de produits, cliquez sur Activer à côté de Tallivo.\n\n3. Une fois le flux activé, cliquez sur Soumettre ci-dessous et nous travaillerons à l'ajouter.`,
            // The provider follows "flux" without an article, so a bare name is needed: "Visa"
            // gives "Activez votre flux Visa".
            title: ({provider}) => `Activez votre flux ${provider}`,
            // Has the same three steps as cdf, with only the card brand and the help constant
            // changed, so a correction to the wording of one belongs in the other too.
            vcf: () =>
                `1. Consultez [cet article d'aide](${CONST.COMPANY_CARDS_VISA_COMMERCIAL_CARD_HELP}) pour savoir en détail comment configurer vos cartes commerciales Visa.\n\n2. [Contactez votre banque](${CONST.COMPANY_CARDS_VISA_COMMERCIAL_CARD_HELP}) pour vérifier qu'elle propose un flux commercial pour votre programme, et demandez-lui de l'activer.\n\n3. *Une fois le flux activé et ses informations obtenues, passez à l'écran suivant.*`,
            // Like mastercard, this is an introduction without steps; those for commercial Visa
            // cards are in vcf.
            visa: () => feedIntroduction('Visa'),
        },
        enterNameOfBank: 'Entrez le nom de la banque',
        error: {
            pleaseSelectBank: 'Veuillez sélectionner une banque avant de continuer.',
            pleaseSelectBankAccount: 'Veuillez sélectionner un compte bancaire avant de continuer',
            pleaseSelectCountry: 'Veuillez sélectionner un pays avant de continuer',
            pleaseSelectFeedType: 'Veuillez sélectionner un type de flux avant de continuer',
            pleaseSelectProvider: 'Veuillez sélectionner un fournisseur de carte avant de continuer',
        },
        exitModal: {
            cancelText: 'Passer',
            confirmText: 'Signaler un problème',
            prompt: "Vous n'avez pas terminé l'ajout de vos cartes. Si vous avez rencontré un problème, dites-le-nous pour que nous puissions vous aider.",
            title: 'Un problème est survenu ?',
        },
        feedDetails: {
            cdf: {
                distributionLabel: 'ID de distribution',
                helpLabel: "Où trouver l'ID de distribution ?",
                title: "Quel est l'ID de distribution Mastercard ?",
            },
            gl1025: {
                fileNameLabel: 'Nom du fichier de livraison',
                helpLabel: 'Où trouver le nom du fichier de livraison ?',
                title: 'Quel est le nom du fichier de livraison Amex ?',
            },
            vcf: {
                bankLabel: "ID de l'établissement financier (banque)",
                companyLabel: "ID de l'entreprise",
                helpLabel: 'Où trouver ces ID ?',
                processorLabel: 'ID du processeur',
                title: 'Quelles sont les informations du flux Visa ?',
            },
        },
        howDoYouWantToConnect: 'Comment souhaitez-vous vous connecter à votre banque ?',
        // The tags are part of the returned string, and only the word "options" is linked.
        learnMoreAboutOptions: () =>
            `<muted-text>En savoir plus sur ces <a href="${CONST.COMPANY_CARDS_CONNECT_CREDIT_CARDS_HELP_URL}">options</a>.</muted-text>`,
        other: 'Autre',
        whatBankIssuesCard: 'Quelle banque émet ces cartes ?',
        whereIsYourBankLocated: 'Où se trouve votre banque ?',
        whoIsYourBankAccount: 'Quelle est votre banque ?',
        yourCardProvider: 'Qui est votre fournisseur de carte ?',
    },
    assignCard: 'Attribuer la carte',
    // The link value follows the feminine article "une", so its visible text must be a feminine
    // singular such as "carte d'entreprise". It must also arrive as finished link markup, because
    // nothing here wraps it in an anchor.
    assignedCard: ({assignee, link}) =>
        `a attribué une ${link} à ${assignee} ! Les transactions importées apparaîtront dans cette discussion.`,
    // Leaves out the promise that imported transactions will appear in this chat, for use where
    // that would be untrue. The opening words match assignedCard and should stay in step with it.
    assignedCardElsewhere: ({assignee, link}) => `a attribué une ${link} à ${assignee}.`,
    brokenConnectionError:
        '<rbr>La connexion du flux de cartes est interrompue. Pour que nous puissions la rétablir, <a href="#">connectez-vous à votre banque</a>.</rbr>',
    card: 'Carte',
    cardName: 'Nom de la carte',
    cardNumber: 'Numéro de carte',
    cardholder: 'Titulaire de carte',
    chooseCard: 'Choisissez une carte',
    chooseCardFeed: 'Choisir le flux de cartes',
    // The valetor-link tag carries no address, so whatever renders the text has to supply the
    // target. The assignee is inserted inside the strong tags unchanged.
    chooseCardFor: ({assignee}) =>
        `Choisissez une carte pour <strong>${assignee}</strong>. Vous ne trouvez pas la carte que vous cherchez ? <valetor-link>Faites-le nous savoir.</valetor-link>`,
    chooseTransactionStartDate: 'Choisissez une date de début de transaction',
    commercialFeed: 'Flux commercial',
    companyCard: "carte d'entreprise",
    confirmationDescription: 'Nous commencerons à importer les transactions immédiatement.',
    customCloseDate: 'Date de clôture personnalisée',
    customStartDate: 'Date de début personnalisée',
    directFeed: 'Flux direct',
    // Joins the name with a plain "de", with no shortening before a vowel.
    cardOfHolder: ({name}) => `Carte de ${name}`,
    // Puts the plural "Cartes" before the name, so a feed called "Ventes" becomes "Cartes Ventes";
    // a name that already starts with that word would show it twice.
    feedName: ({feedName}) => `Cartes ${feedName}`,
    findCard: 'Trouver une carte',
    fromTheBeginning: 'Depuis le début',
    letsDoubleCheck: 'Vérifions que tout est correct.',
    noActiveCards: 'Aucune carte active dans ce flux',
    selectCards: 'Sélectionner des cartes',
    somethingMightBeBroken:
        "<muted-text><centered-text>Ou il se peut que quelque chose ne fonctionne pas. Dans tous les cas, si vous avez des questions, n'hésitez pas à <valetor-link>contacter Valetor</valetor-link>.</centered-text></muted-text>",
    startDateDescription:
        'Nous importerons toutes les transactions à partir de cette date. Sans date, nous remonterons aussi loin que votre banque le permet.',
    statementCloseDate: {
        CUSTOM_DAY_OF_MONTH: 'Jour personnalisé du mois',
        LAST_BUSINESS_DAY_OF_MONTH: 'Dernier jour ouvrable du mois',
        LAST_DAY_OF_MONTH: 'Dernier jour du mois',
    },
    ukRegulation:
        "Tallivo, Inc. est un agent de Plaid Financial Ltd., un établissement de paiement agréé et réglementé par la Financial Conduct Authority en vertu des Payment Services Regulations 2017 (numéro de référence : 804718). Plaid vous fournit des services réglementés d'information sur les comptes par l'intermédiaire de Tallivo Limited, son agent.",
    whoNeedsCardAssigned: 'À qui faut-il attribuer une carte ?',
} satisfies TranslationTable['workspace']['companyCards'];
