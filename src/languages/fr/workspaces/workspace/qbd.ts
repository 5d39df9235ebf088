/*
 * Supplies the French wording for the QuickBooks Desktop connection, from setting it up on a
 * computer through importing accounts and choosing export options to automatic syncing. Nearly
 * everything is a fixed string read by key, with nested groups for choices such as the accounting
 * method or the export date. setupErrorBody is the one entry that has to be called, because its
 * link is known only at run time. The table type at the end of the object ties the keys to the
 * shared translation structure.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Keys under accounts are built from an option name plus a suffix: CHECK is the label, and
 * CHECKAccountDescription, CHECKDescription and CHECKError are its further texts. Options do not
 * share one full set: CREDIT_CARD_CHARGE has no Error, and JOURNAL_ENTRY has no descriptions. Some
 * sentences are stored twice, for example CHECKDescription and exportCheckDescription, so a
 * wording change must be made in both. The vendor bill text describes a date fallback: if the last
 * expense is on 28 March, March is closed and April is open, the bill is posted on 1 April.
 */
export const qbd = {
    account: 'Compte',
    accountDescription: 'Choisissez où comptabiliser les écritures de journal.',
    accountingMethods: {
        alternateText: {
            ACCRUAL: 'Les dépenses personnelles seront exportées une fois approuvées définitivement.',
            CASH: "Les dépenses personnelles seront exportées lorsqu'elles seront payées.",
        },
        description: 'Choisissez quand exporter les dépenses :',
        label: 'Quand exporter',
        values: {
            ACCRUAL: 'Engagement',
            CASH: 'Trésorerie',
        },
    },
    accounts: {
        CHECK: 'Chèque',
        CHECKAccountDescription: "Choisissez le compte d'émission des chèques.",
        CHECKDescription:
            "Nous créerons un chèque détaillé pour chaque rapport Tallivo et l'émettrons depuis le compte bancaire ci-dessous.",
        CHECKError:
            "Les chèques sont indisponibles lorsque les emplacements sont activés. Veuillez choisir une autre option d'exportation.",
        CREDIT_CARD_CHARGE: 'Carte de crédit',
        CREDIT_CARD_CHARGEAccountDescription: 'Choisissez où exporter les transactions par carte de crédit.',
        CREDIT_CARD_CHARGEDescription:
            "Nous associerons automatiquement le nom du marchand de la transaction par carte de crédit au fournisseur correspondant dans QuickBooks. S'il n'en existe aucun, nous créerons un fournisseur « Credit Card Misc. » pour l'y associer.",
        JOURNAL_ENTRY: 'Écriture de journal',
        JOURNAL_ENTRYError:
            "Les écritures de journal ne sont pas disponibles lorsque les taxes sont activées. Veuillez choisir une autre option d'exportation.",
        VENDOR_BILL: 'Facture fournisseur',
        VENDOR_BILLAccountDescription: 'Choisissez le fournisseur à appliquer à toutes les transactions par carte de crédit.',
        VENDOR_BILLDescription:
            "Nous créerons une facture fournisseur détaillée pour chaque rapport Tallivo, à la date de la dernière dépense, et l'ajouterons au compte ci-dessous. Si cette période est clôturée, nous la comptabiliserons au 1er de la prochaine période ouverte.",
        VENDOR_BILLError:
            "Les factures des fournisseurs ne sont pas disponibles lorsque les emplacements sont activés. Veuillez choisir une autre option d'exportation.",
    },
    accountsDescription: 'Votre plan comptable QuickBooks Desktop sera importé dans Tallivo en tant que catégories.',
    accountsPayable: 'Comptes fournisseurs',
    accountsPayableDescription: 'Choisissez où créer les factures fournisseurs.',
    accountsSwitchDescription: 'Les membres pourront sélectionner les catégories activées lors de la création de leurs dépenses.',
    accountsSwitchTitle: "Choisissez d'importer les nouveaux comptes en tant que catégories activées ou désactivées.",
    advancedConfig: {
        autoSyncDescription: 'Tallivo se synchronisera automatiquement avec QuickBooks Desktop chaque jour.',
        createEntities: 'Créer automatiquement les entités',
        createEntitiesDescription: "Tallivo créera automatiquement les fournisseurs dans QuickBooks Desktop s'ils n'existent pas déjà.",
    },
    bankAccount: 'Compte bancaire',
    bankAccountDescription: "Choisissez le compte d'émission des chèques.",
    classes: 'Classes',
    classesDescription: 'Choisissez comment gérer les classes QuickBooks Desktop dans Tallivo.',
    creditCardAccount: 'Compte de carte de crédit',
    customers: 'Clients/projets',
    customersDescription: 'Choisissez comment gérer les clients/projets QuickBooks Desktop dans Tallivo.',
    date: "Date d'exportation",
    defaultVendorDescription:
        "Définissez un fournisseur par défaut qui s'appliquera à toutes les transactions par carte de crédit lors de l'exportation.",
    exportCheckDescription:
        "Nous créerons un chèque détaillé pour chaque rapport Tallivo et l'émettrons depuis le compte bancaire ci-dessous.",
    exportCompanyCardsDescription: "Définissez comment les achats par carte d'entreprise sont exportés vers QuickBooks Desktop.",
    exportDate: {
        description: "Utilisez cette date lors de l'exportation des rapports vers QuickBooks Desktop.",
        label: "Date d'exportation",
        values: {
            LAST_EXPENSE: {
                description: 'Date de la dépense la plus récente du rapport.',
                label: 'Date de la dernière dépense',
            },
            REPORT_EXPORTED: {
                description: 'Date à laquelle le rapport a été exporté vers QuickBooks Desktop.',
                label: "Date d'exportation",
            },
            REPORT_SUBMITTED: {
                description: 'Date à laquelle le rapport a été soumis pour approbation.',
                label: 'Date de soumission',
            },
        },
    },
    exportDescription: "Configurez l'exportation des données Tallivo vers QuickBooks Desktop.",
    exportInvoices: 'Exporter les factures vers',
    exportJournalEntryDescription:
        'Nous créerons une écriture de journal détaillée pour chaque rapport Tallivo et la comptabiliserons sur le compte ci-dessous.',
    exportOutOfPocketExpensesCheckToggle: 'Marquer les chèques comme « à imprimer plus tard »',
    exportOutOfPocketExpensesDescription: 'Définissez comment les dépenses personnelles sont exportées vers QuickBooks Desktop.',
    exportTallivoCard: 'Exporter les transactions de la carte Tallivo en tant que',
    exportVendorBillDescription:
        "Nous créerons une facture fournisseur détaillée pour chaque rapport Tallivo et l'ajouterons au compte ci-dessous. Si cette période est clôturée, nous la comptabiliserons au 1er de la prochaine période ouverte.",
    importDescription: 'Choisissez les configurations de codage à importer de QuickBooks Desktop vers Tallivo.',
    items: 'Articles',
    itemsDescription: 'Choisissez comment gérer les articles QuickBooks Desktop dans Tallivo.',
    noAccountsFound: 'Aucun compte trouvé',
    noAccountsFoundDescription: 'Ajoutez le compte dans QuickBooks Desktop et synchronisez à nouveau la connexion.',
    notConfigured: 'Non configuré',
    outOfPocketTaxEnabledDescription:
        "QuickBooks Desktop ne prend pas en charge les taxes sur les exportations d'écritures de journal. Les taxes étant activées dans votre espace de travail, cette option d'exportation n'est pas disponible.",
    outOfPocketTaxEnabledError:
        "Les écritures de journal ne sont pas disponibles lorsque les taxes sont activées. Veuillez choisir une autre option d'exportation.",
    qbdSetup: 'Configuration de QuickBooks Desktop',
    reportFieldsDisplayedAsDescription: 'Niveau de rapport',
    requiredSetupDevice: {
        body1: "Vous devrez configurer cette connexion à partir de l'ordinateur qui héberge votre fichier d'entreprise QuickBooks Desktop.",
        body2: 'Une fois la connexion établie, vous pourrez synchroniser et exporter où que vous soyez.',
        title: 'Impossible de se connecter depuis cet appareil',
    },
    setupPage: {
        body: "Pour terminer la configuration, ouvrez le lien suivant sur l'ordinateur où s'exécute QuickBooks Desktop.",
        // Builds the error body around the link passed by the caller, which lands inside a
        // double-quoted href. The centered-text element sits inside muted-text, so the closing
        // tags must stay in reverse order. No default is given for the argument, so calling this
        // without an object throws while destructuring. The matching heading is the separate
        // string setupErrorTitle.
        setupErrorBody: ({valetorLink}) =>
            `<muted-text><centered-text>La connexion à QuickBooks Desktop ne fonctionne pas pour le moment. Veuillez réessayer plus tard ou <a href="${valetorLink}">contacter Valetor</a> si le problème persiste.</centered-text></muted-text>`,
        setupErrorTitle: "Quelque chose s'est mal passé",
        title: 'Ouvrez ce lien pour vous connecter',
    },
    tagsDisplayedAsDescription: 'Niveau des postes de dépense',
} satisfies TranslationTable['workspace']['qbd'];
