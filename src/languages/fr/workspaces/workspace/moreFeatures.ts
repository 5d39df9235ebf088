/*
 * Provides the French texts for switching optional workspace features on and off, and for managing
 * company card feeds. A group holding just a title and a subtitle presents one feature or one
 * section of the page. The warning groups explain what must be done before a feature can be turned
 * off, such as disconnecting an integration or changing a card's limit type. The companyCards
 * group is the largest and the only one with functions; they insert bank, feed and integration
 * names into its sentences. Several strings are fragments that make sense only when joined to a
 * neighbour.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Some companyCards entries depend on each other. The text of bankConnectionDescription stops at
 * "vous pouvez" and is completed by connectWithPlaid or connectWithTallivoCard, so all three must
 * agree grammatically. Likewise pendingFeedDescription ends with "via" and needs a channel name
 * after it. The corporate and personal entries are worded as deletion rules, not card types:
 * corporate restricts deleting transactions and personal allows it, matching
 * cardFeedRestrictDeletingTransaction and cardFeedAllowDeletingTransaction. Swapping them would
 * tell cardholders the opposite of the rule in force.
 */
export const moreFeatures = {
    categories: {
        subtitle: 'Suivez et organisez les dépenses.',
        title: 'Catégories',
    },
    companyCards: {
        assignCard: 'Attribuer la carte',
        bankConnectionDescription: "Veuillez réessayer d'ajouter vos cartes. Sinon, vous pouvez",
        bankConnectionError: 'Problème de connexion bancaire',
        cardDetails: "Détails de la carte d'entreprise",
        cardFeedAllowDeletingTransaction: 'Autoriser la suppression des transactions',
        cardFeedName: 'Nom du flux de cartes',
        cardFeedNameDescription: 'Donnez au flux de cartes un nom unique pour le distinguer des autres.',
        cardFeedRestrictDeletingTransaction: 'Restreindre la suppression des transactions',
        cardFeedTransaction: 'Supprimer des transactions',
        cardFeedTransactionDescription:
            'Choisissez si les titulaires de carte peuvent supprimer des transactions. Les nouvelles transactions suivront ces règles.',
        cardName: 'Nom de la carte',
        cardNumber: 'Numéro de carte',
        cardholder: 'Titulaire de carte',
        connectWithPlaid: 'vous connecter via Plaid',
        connectWithTallivoCard: 'essayer la carte Tallivo.',
        corporate: 'Restreindre la suppression des transactions',
        defaultCard: 'Carte par défaut',
        disableCardButton: 'Discuter avec Valetor',
        disableCardPrompt:
            "Vous ne pouvez pas désactiver les cartes d'entreprise, car cette fonctionnalité est utilisée. Contactez Valetor pour connaître les prochaines étapes.",
        disableCardTitle: "Désactiver les cartes d'entreprise",
        emptyAddedFeedDescription: 'Commencez par attribuer votre première carte à un membre.',
        emptyAddedFeedTitle: "Attribuer des cartes d'entreprise",
        error: {
            feedNameRequired: 'Le nom du flux de carte est requis',
            statementCloseDateRequired: 'Veuillez sélectionner une date de clôture du relevé.',
        },
        feed: {
            features: {
                assignCards: "Attribution de cartes à toute l'équipe",
                automaticImport: 'Importation automatique des transactions',
                support: 'Prise en charge des principaux fournisseurs de cartes',
            },
            title: "Importer des cartes d'entreprise",
        },
        giveItNameInstruction: 'Donnez à la carte un nom qui la distingue des autres.',
        // The type is optional. With type "Factures" and integration "Compta" the result is
        // "Exportation de factures vers Compta"; without a type, or with an empty one, the clause
        // and its leading space vanish and it reads "Exportation vers Compta". Lower-casing suits
        // a label that was written to start a line, but it affects every letter, so an
        // abbreviation such as "PDF" would come out as "pdf". The integration name keeps its
        // capitals.
        integrationExport: ({integration, type}) => `Exportation${type ? ` de ${type.toLowerCase()}` : ''} vers ${integration}`,
        // Contains an anchor, so it must be rendered as HTML, and exportPageLink has to be a
        // complete target because it goes straight into the href. The second sentence sends the
        // reader to another export option when the account they want is not among those offered.
        // The integration is printed as received, so a display name is expected.
        integrationExportTitle: ({integration, exportPageLink}) =>
            `Choisissez le compte ${integration} vers lequel les transactions doivent être exportées. Sélectionnez une autre <a href="${exportPageLink}">option d'exportation</a> pour modifier les comptes disponibles.`,
        // Keeps only the first sentence of integrationExportTitle, with no link and therefore no
        // exportPageLink parameter. As that sentence is the same in both, a rewording should be
        // made in both places. The name is still a parameter here, not fixed text, so the caller
        // has to pass it.
        integrationExportTitleXero: ({integration}) =>
            `Choisissez le compte ${integration} vers lequel les transactions doivent être exportées.`,
        lastUpdated: 'Dernière mise à jour',
        noAccountsFound: 'Aucun compte trouvé',
        // Gives the two steps in the order they must be done: the account is added in the
        // connected system first, and the synchronisation then brings it in. Synchronising first
        // would still find no account.
        noAccountsFoundDescription: ({connection}) =>
            `Veuillez ajouter le compte dans ${connection} et synchroniser à nouveau la connexion.`,
        // The trailing comma and space are deliberate: pendingBankLink, "veuillez cliquer ici",
        // completes the sentence as a separate clickable piece. Trimming the end would glue the
        // two together, and adding a full stop would cut the sentence in half. The first part
        // assumes that a browser window has just been opened for the bank's login.
        pendingBankDescription: ({bankName}) =>
            `Veuillez vous connecter à ${bankName} dans la fenêtre de navigateur qui vient de s'ouvrir. Si aucune ne s'est ouverte, `,
        pendingBankLink: 'veuillez cliquer ici',
        pendingBankTitle: 'Consultez la fenêtre de votre navigateur',
        pendingFeedDescription: 'Nous examinons actuellement les détails de votre flux. Une fois cela terminé, nous vous contacterons via',
        pendingFeedTitle: 'Nous examinons votre demande...',
        personal: 'Autoriser la suppression des transactions',
        removeCardFeed: 'Supprimer le flux de cartes',
        removeCardFeedDescription: 'Êtes-vous sûr de vouloir supprimer ce flux de cartes ? Cela désassignera toutes les cartes.',
        // Names the feed so that the reader can see which one is about to go: "Ventes" gives
        // "Supprimer le flux Ventes". The consequence, that all its cards are unassigned, is
        // stated only in removeCardFeedDescription, so the two belong together in a confirmation.
        removeCardFeedTitle: ({feedName}) => `Supprimer le flux ${feedName}`,
        setFeedNameDescription: 'Donnez au flux de cartes un nom unique pour le distinguer des autres',
        setTransactionLiabilityDescription:
            'Lorsque cette option est activée, les titulaires de carte peuvent supprimer des transactions. Les nouvelles transactions suivront cette règle.',
        statementCloseDateDescription:
            'Indiquez-nous la date de clôture de votre relevé de carte, et nous créerons un relevé correspondant dans Tallivo.',
        statementCloseDateTitle: 'Date de clôture du relevé',
        subtitle: "Importez les dépenses de vos cartes d'entreprise existantes.",
        tallivoCardBannerLearnMoreButton: 'En savoir plus',
        tallivoCardBannerSubtitle:
            'Profitez de cashback sur chaque achat aux États-Unis, de cartes virtuelles illimitées et de limites de dépenses personnalisées.',
        tallivoCardBannerTitle: 'Obtenez la carte Tallivo',
        title: "Cartes d'entreprise",
        transactionStartDate: 'Date de début des transactions',
        unassign: 'Désassigner',
        unassignCard: 'Désassigner la carte',
        unassignCardDescription:
            'Désassigner cette carte supprimera toutes les transactions sur les rapports en brouillon du compte du titulaire de la carte.',
        updateCard: 'Mettre à jour la carte',
        updating: 'Mise à jour...',
    },
    connections: {
        subtitle: 'Synchronisez votre plan comptable, et plus encore.',
        title: 'Comptabilité',
    },
    connectionsWarningModal: {
        disconnectText: 'Pour désactiver la comptabilité, vous devrez déconnecter votre connexion comptable de votre espace de travail.',
        featureEnabledText: "Pour activer ou désactiver cette fonctionnalité, vous devrez modifier vos paramètres d'importation comptable.",
        featureEnabledTitle: 'Pas si vite...',
        manageSettings: 'Gérer les paramètres',
    },
    distanceRates: {
        subtitle: 'Ajoutez, mettez à jour et faites appliquer des tarifs.',
        title: 'Tarifs de distance',
    },
    earnSection: {
        subtitle: 'Simplifiez vos encaissements et faites-vous payer plus vite.',
        title: 'Gagner',
    },
    integrateSection: {
        subtitle: 'Connectez Tallivo aux principaux outils financiers.',
        title: 'Intégrer',
    },
    invoices: {
        subtitle: 'Envoyez et recevez des factures.',
        title: 'Factures',
    },
    manageSection: {
        subtitle: 'Ajoutez des contrôles pour tenir le budget.',
        title: 'Gérer',
    },
    organizeSection: {
        subtitle: 'Regroupez et analysez les dépenses, et enregistrez chaque taxe payée.',
        title: 'Organiser',
    },
    perDiem: {
        subtitle: 'Définissez des taux de per diem pour contrôler les dépenses quotidiennes des employés.',
        title: 'Per diem',
    },
    receiptPartners: {
        subtitle: 'Importez les reçus automatiquement.',
        title: 'Partenaires de reçus',
    },
    receiptPartnersWarningModal: {
        confirmText: 'Compris',
        description: 'Êtes-vous sûr de vouloir déconnecter cette intégration ?',
        disconnectText: "Pour désactiver cette fonctionnalité, veuillez d'abord déconnecter l'intégration Uber for Business.",
        featureEnabledTitle: 'Déconnecter Uber',
    },
    reportFields: {
        subtitle: 'Configurez des champs personnalisés pour les dépenses.',
        title: 'Champs de rapport',
    },
    rules: {
        subtitle: 'Exigez des reçus, signalez les dépenses élevées, et plus encore.',
        title: 'Règles',
    },
    spendSection: {
        subtitle: 'Activez les fonctionnalités qui accompagnent la croissance de votre équipe.',
        title: 'Dépenses',
    },
    subtitle:
        'Utilisez les commutateurs ci-dessous pour activer plus de fonctionnalités à mesure que vous vous développez. Chaque fonctionnalité apparaîtra dans le menu de navigation pour une personnalisation supplémentaire.',
    tags: {
        subtitle: 'Classez les coûts et suivez les dépenses facturables.',
        title: 'Étiquettes',
    },
    tallivoCard: {
        disableCardButton: 'Discuter avec Valetor',
        disableCardPrompt:
            'Vous ne pouvez pas désactiver la carte Tallivo car elle est déjà utilisée. Contactez Valetor pour connaître les prochaines étapes.',
        disableCardTitle: 'Désactiver la carte Tallivo',
        feed: {
            ctaTitle: 'Émettre une nouvelle carte',
            features: {
                cashBack: 'Cashback sur chaque achat aux États-Unis',
                spend: 'Contrôle des dépenses et limites personnalisées',
                unlimited: 'Cartes virtuelles illimitées',
            },
            subTitle: 'Donnez à votre équipe des cartes dont vous fixez les limites, et voyez chaque achat en temps réel.',
            title: 'Obtenez la carte Tallivo',
        },
        subtitle: 'Gagnez en visibilité et en contrôle sur les dépenses.',
        title: 'Tallivo Card',
    },
    taxes: {
        subtitle: 'Justifiez et récupérez les taxes éligibles.',
        title: 'Taxes',
    },
    workflowWarningModal: {
        confirmText: 'Aller aux cartes Tallivo',
        featureEnabledText:
            "Les cartes Tallivo de cet espace de travail s'appuient sur les flux de travail d'approbation pour définir leurs limites intelligentes.\n\nVeuillez changer le type de limite des cartes à limite intelligente avant de désactiver les flux de travail.",
        featureEnabledTitle: 'Pas si vite...',
    },
    workflows: {
        disableApprovalPrompt:
            "Les cartes Tallivo de cet espace de travail s'appuient actuellement sur les approbations pour définir leurs limites intelligentes. Veuillez changer le type de limite des cartes Tallivo à limite intelligente avant de désactiver les approbations.",
        subtitle: "Configurez l'approbation et le paiement des dépenses.",
        title: 'Flux de travail',
    },
} satisfies TranslationTable['workspace']['moreFeatures'];
