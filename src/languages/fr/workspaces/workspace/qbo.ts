/*
 * Supplies the French wording for the QuickBooks Online connection: importing accounts, classes,
 * customers, locations and taxes, choosing how expenses are exported, and syncing or paying
 * automatically. Every entry is a fixed string, directly or inside a nested group, so nothing here
 * is called or takes a value. Several texts explain which export options stop being available once
 * taxes or locations are enabled, and they have to agree with one another. The final type check
 * holds the structure to the qbo section of the shared table.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Option keys here are lower case (bill, check, journal_entry) and are reused in accounts and in
 * the two exportDestination groups, so a renamed option must change in all three. Suffixes such as
 * AccountDescription, Description and Error attach directly to the option name. The messages state
 * two rules: locations rule out bills and checks, and taxes rule out journal entries. With taxes
 * alone, bill and check remain, as taxesJournalEntrySwitchNote suggests; with locations alone,
 * journal_entry remains; with both, the texts exclude all three. The tax message appears in both
 * journal_entryError and outOfPocketTaxEnabledError, so edit them together.
 */
export const qbo = {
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
        bill: 'Facture fournisseur',
        billAccountDescription: 'Choisissez le fournisseur à appliquer à toutes les transactions par carte de crédit.',
        billDescription:
            "Nous créerons une facture fournisseur détaillée pour chaque rapport Tallivo, à la date de la dernière dépense, et l'ajouterons au compte ci-dessous. Si cette période est clôturée, nous la comptabiliserons au 1er de la prochaine période ouverte.",
        billError:
            "Les factures des fournisseurs ne sont pas disponibles lorsque les emplacements sont activés. Veuillez choisir une autre option d'exportation.",
        check: 'Chèque',
        checkError:
            "Les chèques sont indisponibles lorsque les emplacements sont activés. Veuillez choisir une autre option d'exportation.",
        credit_card: 'Carte de crédit',
        credit_cardAccountDescription: 'Choisissez où exporter les transactions par carte de crédit.',
        credit_cardDescription:
            "Nous associerons automatiquement le nom du marchand de la transaction par carte de crédit au fournisseur correspondant dans QuickBooks. S'il n'en existe aucun, nous créerons un fournisseur « Credit Card Misc. » pour l'y associer.",
        debit_card: 'Carte de débit',
        debit_cardAccountDescription: 'Choisissez où exporter les transactions par carte de débit.',
        debit_cardDescription:
            "Nous associerons automatiquement le nom du marchand de la transaction par carte de débit au fournisseur correspondant dans QuickBooks. S'il n'en existe aucun, nous créerons un fournisseur « Debit Card Misc. » pour l'y associer.",
        journal_entry: 'Écriture de journal',
        journal_entryError:
            "Les écritures de journal ne sont pas disponibles lorsque les taxes sont activées. Veuillez choisir une autre option d'exportation.",
    },
    accountsDescription: 'Votre plan comptable QuickBooks Online sera importé dans Tallivo en tant que catégories.',
    accountsPayable: 'Comptes fournisseurs',
    accountsPayableDescription: 'Choisissez où créer les factures fournisseurs.',
    accountsSwitchDescription: 'Les membres pourront sélectionner les catégories activées lors de la création de leurs dépenses.',
    accountsSwitchTitle: "Choisissez d'importer les nouveaux comptes en tant que catégories activées ou désactivées.",
    advancedConfig: {
        accountSelectDescription:
            'Choisissez le compte depuis lequel payer les factures, et nous créerons le paiement dans QuickBooks Online.',
        autoSyncDescription: 'Tallivo se synchronisera automatiquement avec QuickBooks Online chaque jour.',
        createEntities: 'Créer automatiquement les entités',
        createEntitiesDescription:
            "Tallivo créera automatiquement les fournisseurs dans QuickBooks Online s'ils n'existent pas déjà, ainsi que les clients lors de l'exportation des factures.",
        inviteEmployees: 'Inviter les employés',
        inviteEmployeesDescription:
            'Importez les dossiers des employés QuickBooks Online et invitez les employés dans cet espace de travail.',
        invoiceAccountSelectorDescription:
            'Choisissez le compte sur lequel encaisser les factures, et nous créerons le paiement dans QuickBooks Online.',
        qboBillPaymentAccount: 'Compte de paiement des factures QuickBooks',
        qboInvoiceDaruzuzionAccount: "Compte d'encaissement des factures QuickBooks",
        reimbursedReportsDescription:
            "Chaque fois qu'un rapport est payé en utilisant Tallivo ACH, le paiement de facture correspondant sera créé dans le compte QuickBooks Online ci-dessous.",
    },
    archive: 'Archives des comptes clients',
    bankAccount: 'Compte bancaire',
    bankAccountDescription: "Choisissez le compte d'émission des chèques.",
    classes: 'Classes',
    classesDescription: 'Choisissez comment gérer les classes QuickBooks Online dans Tallivo.',
    companyCardsLocationEnabledDescription:
        "QuickBooks Online ne prend pas en charge les emplacements sur les exportations de factures fournisseurs. Les emplacements étant activés dans votre espace de travail, cette option d'exportation n'est pas disponible.",
    connectedTo: 'Connecté à',
    creditCardAccount: 'Compte de carte de crédit',
    customers: 'Clients/projets',
    customersDescription: 'Choisissez comment gérer les clients/projets QuickBooks Online dans Tallivo.',
    date: "Date d'exportation",
    defaultVendorDescription:
        "Définissez un fournisseur par défaut qui s'appliquera à toutes les transactions par carte de crédit lors de l'exportation.",
    exportCheckDescription:
        "Nous créerons un chèque détaillé pour chaque rapport Tallivo et l'émettrons depuis le compte bancaire ci-dessous.",
    exportCompanyCardsDescription: "Définissez comment les achats par carte d'entreprise sont exportés vers QuickBooks Online.",
    exportDate: {
        description: "Utilisez cette date lors de l'exportation des rapports vers QuickBooks Online.",
        label: "Date d'exportation",
        values: {
            LAST_EXPENSE: {
                description: 'Date de la dépense la plus récente du rapport.',
                label: 'Date de la dernière dépense',
            },
            REPORT_EXPORTED: {
                description: 'Date à laquelle le rapport a été exporté vers QuickBooks Online.',
                label: "Date d'exportation",
            },
            REPORT_SUBMITTED: {
                description: 'Date à laquelle le rapport a été soumis pour approbation.',
                label: 'Date de soumission',
            },
        },
    },
    exportDescription: "Configurez l'exportation des données Tallivo vers QuickBooks Online.",
    exportDestinationAccountsMisconfigurationError: {
        bill: "Choisissez un compte valide pour l'exportation de la facture fournisseur",
        check: "Choisissez un compte valide pour l'exportation de chèques",
        journal_entry: "Choisissez un compte valide pour l'exportation de l'écriture de journal",
    },
    exportDestinationSetupAccountsInfo: {
        bill: 'Pour exporter des factures fournisseurs, configurez un compte fournisseurs dans QuickBooks Online',
        check: 'Pour exporter des chèques, configurez un compte bancaire dans QuickBooks Online',
        journal_entry: 'Pour exporter des écritures de journal, configurez un compte de journal dans QuickBooks Online',
    },
    exportInvoices: 'Exporter les factures vers',
    exportInvoicesDescription: "Utilisez ce compte lors de l'exportation des factures vers QuickBooks Online.",
    exportJournalEntryDescription:
        'Nous créerons une écriture de journal détaillée pour chaque rapport Tallivo et la comptabiliserons sur le compte ci-dessous.',
    exportOutOfPocketExpensesDescription: 'Définissez comment les dépenses personnelles sont exportées vers QuickBooks Online.',
    exportTallivoCard: 'Exporter les transactions de la carte Tallivo en tant que',
    exportVendorBillDescription:
        "Nous créerons une facture fournisseur détaillée pour chaque rapport Tallivo et l'ajouterons au compte ci-dessous. Si cette période est clôturée, nous la comptabiliserons au 1er de la prochaine période ouverte.",
    importDescription: 'Choisissez les configurations de codage à importer de QuickBooks Online vers Tallivo.',
    locations: 'Emplacements',
    locationsDescription: 'Choisissez comment gérer les emplacements QuickBooks Online dans Tallivo.',
    locationsLineItemsRestrictionDescription:
        'QuickBooks Online ne prend pas en charge les emplacements au niveau des lignes pour les chèques et les factures fournisseurs. Pour en disposer à ce niveau, utilisez des écritures de journal et des dépenses par carte de crédit ou de débit.',
    noAccountsFound: 'Aucun compte trouvé',
    noAccountsFoundDescription: 'Ajoutez le compte dans QuickBooks Online et synchronisez à nouveau la connexion.',
    notConfigured: 'Non configuré',
    outOfPocketTaxEnabledDescription:
        "QuickBooks Online ne prend pas en charge les taxes sur les exportations d'écritures de journal. Les taxes étant activées dans votre espace de travail, cette option d'exportation n'est pas disponible.",
    outOfPocketTaxEnabledError:
        "Les écritures de journal ne sont pas disponibles lorsque les taxes sont activées. Veuillez choisir une autre option d'exportation.",
    receivable: 'Comptes clients',
    taxesDescription: 'Choisissez comment gérer les taxes QuickBooks Online dans Tallivo.',
    taxesJournalEntrySwitchNote:
        "QuickBooks Online ne prend pas en charge les taxes sur les écritures de journal. Veuillez changer votre option d'exportation en facture fournisseur ou chèque.",
    vendor: 'Fournisseur',
} satisfies TranslationTable['workspace']['qbo'];
