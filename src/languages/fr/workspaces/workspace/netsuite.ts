import CONST from '@src/constants/CONST';
import {toStartCase} from '@src/languages/shared/toStartCase';
import type {TranslationTable} from '@src/languages/types';

const VENDOR_PER_CARD =
    '\n\nSi vous souhaitez définir un fournisseur spécifique pour chaque carte, accédez à *Paramètres > Domaines > Cartes d’entreprise*.\n';

function withInstructions(lead: string, steps: string[], helpLink: string) {
    const list = steps.map((step, index) => `${index + 1}. ${step}`).join('\n');
    return [lead, list, `_Pour des instructions plus détaillées, [visitez notre site d'aide](${helpLink})_.`].filter(Boolean).join('\n\n');
}

export const netsuite = {
    advancedConfig: {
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
        approvalAccount: "Compte d'approbation A/P",
        approvalAccountDescription:
            "Choisissez le compte sur lequel les transactions seront approuvées dans NetSuite. Si vous synchronisez les rapports remboursés, c'est aussi sur ce compte que les paiements de factures seront créés.",
        autoCreateEntities: 'Créer automatiquement les employés/fournisseurs',
        autoSyncDescription: 'Tallivo se synchronisera automatiquement avec NetSuite chaque jour.',
        customFormID: 'ID de formulaire personnalisé',
        customFormIDDescription:
            'Par défaut, Tallivo crée les écritures avec le formulaire de transaction préféré défini dans NetSuite. Vous pouvez aussi désigner un autre formulaire de transaction.',
        customFormIDNonReimbursable: "Dépense de carte d'entreprise",
        customFormIDReimbursable: 'Dépense personnelle',
        daruzuzionsAccount: "Compte d'encaissement",
        daruzuzionsAccountDescription:
            'Une fois marquées comme payées dans Tallivo et exportées vers NetSuite, les factures apparaîtront sur le compte ci-dessous.',
        defaultApprovalAccount: 'NetSuite par défaut',
        enableCategories: 'Activer les catégories nouvellement importées',
        error: {
            customFormID: 'Veuillez entrer un ID de formulaire personnalisé numérique valide',
        },
        exportJournalsTo: {
            description:
                "Une fois une écriture de journal créée dans Tallivo et transmise à NetSuite, NetSuite peut la soumettre à un niveau d'approbation supplémentaire.",
            label: "Niveau d'approbation des écritures de journal",
            values: {
                JOURNALS_APPROVAL_PENDING: "En attente d'approbation",
                JOURNALS_APPROVED: 'Approuvé pour comptabilisation',
                JOURNALS_APPROVED_NONE: 'Préférence par défaut de NetSuite',
            },
        },
        exportReportsTo: {
            description:
                "Une fois un rapport de dépenses approuvé dans Tallivo et exporté vers NetSuite, vous pouvez définir un niveau d'approbation supplémentaire dans NetSuite avant sa comptabilisation.",
            label: "Niveau d'approbation des rapports de dépenses",
            values: {
                REPORTS_ACCOUNTING_APPROVED: 'Approuvé uniquement par la comptabilité',
                REPORTS_APPROVED_BOTH: 'Approuvé par le superviseur et la comptabilité',
                REPORTS_APPROVED_NONE: 'Préférence par défaut de NetSuite',
                REPORTS_SUPERVISOR_APPROVED: 'Approuvé uniquement par le superviseur',
            },
        },
        exportVendorBillsTo: {
            description:
                "Une fois une facture fournisseur approuvée dans Tallivo et exportée vers NetSuite, vous pouvez définir un niveau d'approbation supplémentaire dans NetSuite avant sa comptabilisation.",
            label: "Niveau d'approbation des factures fournisseurs",
            values: {
                VENDOR_BILLS_APPROVAL_PENDING: "En attente d'approbation",
                VENDOR_BILLS_APPROVED: 'Approuvé pour comptabilisation',
                VENDOR_BILLS_APPROVED_NONE: 'Préférence par défaut de NetSuite',
            },
        },
        inviteEmployees: 'Inviter les employés et définir les approbations',
        inviteEmployeesDescription:
            "Importez les dossiers des employés NetSuite et invitez les employés dans cet espace de travail. Votre flux de travail d'approbation sera par défaut une approbation par le responsable, et pourra être affiné sur la page Membres.",
        reimbursedReportsDescription:
            "Chaque fois qu'un rapport est payé en utilisant Tallivo ACH, le paiement de facture correspondant sera créé dans le compte NetSuite ci-dessous.",
        reimbursementsAccount: 'Compte de remboursement',
        reimbursementsAccountDescription:
            'Choisissez le compte bancaire à utiliser pour les remboursements, et nous créerons le paiement associé dans NetSuite.',
    },
    exportDate: {
        description: "Utilisez cette date lors de l'exportation des rapports vers NetSuite.",
        label: "Date d'exportation",
        values: {
            EXPORTED: {
                description: 'Date à laquelle le rapport a été exporté vers NetSuite.',
                label: "Date d'exportation",
            },
            LAST_EXPENSE: {
                description: 'Date de la dépense la plus récente du rapport.',
                label: 'Date de la dernière dépense',
            },
            SUBMITTED: {
                description: 'Date à laquelle le rapport a été soumis pour approbation.',
                label: 'Date de soumission',
            },
        },
    },
    exportDescription: "Configurez l'exportation des données Tallivo vers NetSuite.",
    exportDestination: {
        expenseReportDestinationConfirmDescription:
            'Si vous changez le paramètre d’exportation des cartes d’entreprise vers les rapports de frais, les fournisseurs NetSuite et les comptes d’imputation des cartes individuelles seront désactivés.\n\nNe vous inquiétez pas, nous sauvegarderons toujours vos sélections précédentes au cas où vous voudriez revenir en arrière plus tard.',
        values: {
            EXPENSE_REPORT: {
                label: 'Rapports de dépenses',
                nonReimbursableDescription:
                    "Les dépenses des cartes d'entreprise seront exportées vers NetSuite sous forme de rapports de dépenses.",
                reimbursableDescription: 'Les dépenses personnelles seront exportées vers NetSuite sous forme de rapports de dépenses.',
            },
            JOURNAL_ENTRY: {
                label: 'Écritures de journal',
                nonReimbursableDescription: `Les dépenses des cartes d’entreprise seront exportées sous forme d’écritures comptables vers le compte NetSuite spécifié ci-dessous.${VENDOR_PER_CARD}`,
                reimbursableDescription: `Les dépenses payées de votre poche seront exportées sous forme d’écritures comptables vers le compte NetSuite indiqué ci-dessous.${VENDOR_PER_CARD}`,
            },
            VENDOR_BILL: {
                label: 'Factures fournisseurs',
                nonReimbursableDescription: `Les dépenses des cartes d’entreprise seront exportées sous forme de factures à payer au fournisseur NetSuite indiqué ci-dessous.${VENDOR_PER_CARD}`,
                reimbursableDescription: `Les dépenses personnelles seront exportées sous forme de factures à payer au fournisseur NetSuite indiqué ci-dessous.${VENDOR_PER_CARD}`,
            },
        },
    },
    exportInvoices: 'Exporter les factures vers',
    exportToNextOpenPeriod: 'Exporter vers la prochaine période ouverte',
    foreignCurrencyAmount: 'Exporter le montant en devise étrangère',
    import: {
        crossSubsidiaryCustomers: 'Clients/projets inter-filiales',
        customersOrJobs: {
            customers: 'clients',
            importCustomers: 'Importer les clients',
            importJobs: 'Importer les projets',
            jobs: 'projets',
            label: ({importFields, importType}) => `${importFields.join(' et ')}, ${importType}`,
            subtitle: 'Choisissez comment gérer les *clients* et les *projets* NetSuite dans Tallivo.',
            title: 'Clients/projets',
        },
        expenseCategories: 'Catégories de dépenses',
        expenseCategoriesDescription: 'Vos catégories de dépenses NetSuite seront importées dans Tallivo en tant que catégories.',
        importCustomFields: {
            chooseOptionBelow: 'Choisissez une option ci-dessous :',
            customLists: {
                addForm: {
                    listNameTitle: 'Choisissez une liste personnalisée',
                    mappingTitle: "Comment cette liste personnalisée doit-elle s'afficher dans Tallivo ?",
                    transactionFieldIDFooter: () =>
                        withInstructions(
                            'Vous pouvez trouver les identifiants des champs de transaction dans NetSuite en suivant ces étapes :',
                            [
                                'Entrez "Champs de ligne de transaction" dans la recherche globale.',
                                'Cliquez sur une liste personnalisée.',
                                "Trouvez l'identifiant du champ de transaction sur le côté gauche.",
                            ],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_LISTS,
                        ),
                    transactionFieldIDTitle: "Quel est l'ID du champ de transaction ?",
                },
                addText: 'Ajouter une liste personnalisée',
                emptyTitle: 'Ajoutez une liste personnalisée',
                errors: {
                    uniqueTransactionFieldIDError: 'Une liste personnalisée avec cet ID de champ de transaction existe déjà.',
                },
                fields: {
                    internalID: 'ID interne',
                    listName: 'Nom',
                    mapping: 'Affiché en tant que',
                    transactionFieldID: 'ID du champ de transaction',
                },
                helpLink: () => CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_LISTS,
                helpLinkText: 'Voir les instructions détaillées',
                helpText: 'sur la configuration des listes personnalisées.',
                recordTitle: 'Liste personnalisée',
                removePrompt: 'Êtes-vous sûr de vouloir supprimer cette liste personnalisée ?',
                removeTitle: 'Supprimer la liste personnalisée',
                title: 'Listes personnalisées',
            },
            customSegments: {
                addForm: {
                    customRecordAddTitle: "Quel est le nom de l'enregistrement personnalisé ?",
                    customRecordInternalIDFooter: () =>
                        withInstructions(
                            'Vous pouvez trouver les ID internes des enregistrements personnalisés dans NetSuite en suivant ces étapes :',
                            [
                                'Entrez "Transaction Line Fields" dans la recherche globale.',
                                'Cliquez sur un enregistrement personnalisé.',
                                "Trouvez l'ID interne sur le côté gauche.",
                            ],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                        ),
                    customRecordMappingTitle: "Comment cet enregistrement personnalisé doit-il s'afficher dans Tallivo ?",
                    customRecordName: "Nom de l'enregistrement personnalisé",
                    customRecordNameFooter: () =>
                        withInstructions(
                            `Vous pouvez trouver des noms d'enregistrements personnalisés dans NetSuite en entrant "Transaction Column Field" dans la recherche globale.`,
                            [],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                        ),
                    customRecordNameTitle: "Quel est le nom de l'enregistrement personnalisé ?",
                    customRecordScriptIDFooter: () =>
                        withInstructions(
                            "Vous pouvez trouver les ID de script d'enregistrement personnalisé dans NetSuite sous :",
                            [
                                'Entrez "Transaction Line Fields" dans la recherche globale.',
                                'Cliquez sur un enregistrement personnalisé.',
                                "Trouvez l'ID de script sur le côté gauche.",
                            ],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                        ),
                    customRecordScriptIDTitle: "Quel est l'ID de la colonne de transaction ?",
                    customSegmentAddTitle: 'Quel est le nom du segment personnalisé ?',
                    customSegmentInternalIDFooter: () =>
                        withInstructions(
                            "Tout d'abord, assurez-vous d'avoir activé les ID internes dans NetSuite sous *Accueil > Définir les préférences > Afficher l'ID interne.*\n\nVous pouvez trouver les ID internes des segments personnalisés dans NetSuite sous :",
                            [
                                '*Personnalisation > Listes, enregistrements et champs > Segments personnalisés*.',
                                'Cliquez sur un segment personnalisé.',
                                "Cliquez sur le lien hypertexte à côté de *Type d'enregistrement personnalisé*.",
                                "Trouvez l'ID interne dans le tableau en bas.",
                            ],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_LISTS,
                        ),
                    customSegmentInternalIDTitle: "Quel est l'ID interne ?",
                    customSegmentMappingTitle: "Comment ce segment personnalisé doit-il s'afficher dans Tallivo ?",
                    customSegmentName: 'Nom du segment personnalisé',
                    customSegmentNameFooter: () =>
                        withInstructions(
                            'Vous pouvez trouver les noms de segments personnalisés dans NetSuite sous *Customizations > Links, Records & Fields > Custom Segments*.',
                            [],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                        ),
                    customSegmentNameTitle: 'Quel est le nom du segment personnalisé ?',
                    customSegmentScriptIDFooter: () =>
                        withInstructions(
                            'Vous pouvez trouver les IDs de script de segment personnalisé dans NetSuite sous :',
                            [
                                '*Personnalisation > Listes, Enregistrements et Champs > Segments Personnalisés*.',
                                'Cliquez sur un segment personnalisé.',
                                [
                                    "Cliquez sur l'onglet *Application et Sourcing* en bas, puis :",
                                    "a. Si vous souhaitez afficher le segment personnalisé comme une *étiquette* (au niveau de l'article) dans Tallivo, cliquez sur le sous-onglet *Colonnes de Transaction* et utilisez l'*ID de Champ*.",
                                    "b. Si vous souhaitez afficher le segment personnalisé comme un *champ de rapport* (au niveau du rapport) dans Tallivo, cliquez sur le sous-onglet *Transactions* et utilisez l'*ID de Champ*.",
                                ].join('\n    '),
                            ],
                            CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_LISTS,
                        ),
                    customSegmentScriptIDTitle: "Quel est l'ID de script ?",
                    recordTitle: 'Enregistrement personnalisé',
                    segmentRecordType: 'Voulez-vous ajouter un segment personnalisé ou un enregistrement personnalisé ?',
                    segmentTitle: 'Segment personnalisé',
                },
                addText: 'Ajouter un segment/enregistrement personnalisé',
                emptyTitle: 'Ajoutez un segment ou un enregistrement personnalisé',
                errors: {
                    uniqueFieldError: ({fieldName}) =>
                        `Un segment/enregistrement personnalisé avec ce ${fieldName.toLowerCase()} existe déjà.`,
                },
                fields: {
                    customRecordScriptID: 'ID de la colonne de transaction',
                    internalID: 'ID interne',
                    mapping: 'Affiché en tant que',
                    scriptID: 'ID de script',
                    segmentName: 'Nom',
                },
                helpLink: () => CONST.NETSUITE_IMPORT.HELP_LINKS.CUSTOM_SEGMENTS,
                helpLinkText: 'Voir les instructions détaillées',
                helpText: 'sur la configuration des segments/enregistrements personnalisés.',
                recordTitle: 'Segment/enregistrement personnalisé',
                removePrompt: 'Êtes-vous sûr de vouloir supprimer ce segment/enregistrement personnalisé ?',
                removeTitle: 'Supprimer le segment/enregistrement personnalisé',
                title: 'Segments/enregistrements personnalisés',
            },
            label: ({importedTypes}) => `Importé comme ${importedTypes.join(' et ')}`,
            requiredFieldError: ({fieldName}) => `Veuillez entrer le ${fieldName}`,
        },
        importFields: {
            classes: {
                subtitle: 'Choisissez comment gérer les *classes* dans Tallivo.',
                title: 'Classes',
            },
            departments: {
                subtitle: 'Choisissez comment gérer les *départements* NetSuite dans Tallivo.',
                title: 'Départements',
            },
            locations: {
                subtitle: 'Choisissez comment gérer les *emplacements* dans Tallivo.',
                title: 'Emplacements',
            },
        },
        importTaxDescription: 'Importez les groupes de taxes depuis NetSuite.',
        importTypes: {
            NETSUITE_DEFAULT: {
                description: "Non importé dans Tallivo, appliqué à l'exportation",
                footerContent: ({importField}) =>
                    `Si vous utilisez ${importField} dans NetSuite, nous appliquerons la valeur par défaut définie sur le dossier de l'employé lors de l'exportation vers le rapport de dépenses ou l'écriture de journal.`,
                label: 'Employé par défaut de NetSuite',
            },
            REPORT_FIELD: {
                description: 'Niveau de rapport',
                footerContent: ({importField}) =>
                    `La sélection ${toStartCase(importField)} s'appliquera à toutes les dépenses sur le rapport d'un employé.`,
                label: 'Champs de rapport',
            },
            TAG: {
                description: 'Niveau des postes de dépense',
                footerContent: ({importField}) =>
                    `« ${toStartCase(importField)} » pourra être sélectionné pour chaque dépense du rapport d'un employé.`,
                label: 'Étiquettes',
            },
        },
    },
    invoiceItem: {
        label: 'Élément de facture',
        values: {
            create: {
                description:
                    "Nous créerons pour vous une \"ligne de facture Tallivo\" lors de l'exportation (s'il n'en existe pas déjà une).",
                label: 'Créez-en un pour moi',
            },
            select: {
                description: "Nous associerons les factures de Tallivo à l'élément sélectionné ci-dessous.",
                label: 'Sélectionner existant',
            },
        },
    },
    journalEntriesProvTaxPostingAccount: "Compte d'imputation de la taxe provinciale des écritures de journal",
    journalEntriesTaxPostingAccount: "Compte d'imputation de la taxe des écritures de journal",
    journalPostingPreference: {
        label: 'Préférence de comptabilisation des écritures de journal',
        values: {
            JOURNALS_POSTING_INDIVIDUAL_LINE: 'Entrée unique et détaillée pour chaque rapport',
            JOURNALS_POSTING_TOTAL_LINE: 'Une seule entrée pour chaque dépense',
        },
    },
    noAccountsFound: 'Aucun compte trouvé',
    noAccountsFoundDescription: 'Veuillez ajouter le compte dans NetSuite et synchroniser à nouveau la connexion.',
    noItemsFound: 'Aucun élément de facture trouvé',
    noItemsFoundDescription: 'Veuillez ajouter des éléments de facture dans NetSuite et synchroniser à nouveau la connexion.',
    noSubsidiariesFound: 'Aucune filiale trouvée',
    noSubsidiariesFoundDescription: 'Veuillez ajouter une filiale dans NetSuite et synchroniser à nouveau la connexion.',
    noVendorsFound: 'Aucun fournisseur trouvé',
    noVendorsFoundDescription: 'Veuillez ajouter des fournisseurs dans NetSuite et synchroniser à nouveau la connexion.',
    nonReimbursableJournalPostingAccount: "Compte d'imputation des écritures non remboursables",
    reimbursableJournalPostingAccount: "Compte d'imputation des écritures remboursables",
    subsidiary: 'Filiale',
    subsidiarySelectDescription: 'Choisissez la filiale NetSuite dont vous souhaitez importer les données.',
    tokenInput: {
        formSteps: {
            createAccessToken: {
                description:
                    'Dans NetSuite, allez à *Setup > Users/Roles > Access Tokens* > créez un jeton d\'accès pour l\'application "Tallivo" et le rôle "Tallivo Integration" ou "Administrator".\n\n*Important :* Assurez-vous de sauvegarder le *Token ID* et le *Token Secret* de cette étape. Vous en aurez besoin pour l\'étape suivante.',
                title: "Créer un jeton d'accès",
            },
            enableSoapServices: {
                description: 'Dans NetSuite, allez dans *Setup > Company > Enable Features > SuiteCloud* > activez *SOAP Web Services*.',
                title: 'Activer les services web SOAP',
            },
            enableTokenAuthentication: {
                description:
                    "Dans NetSuite, allez à *Setup > Company > Enable Features > SuiteCloud* > activez *l'authentification basée sur les jetons*.",
                title: "Activer l'authentification par jeton",
            },
            enterCredentials: {
                formInputs: {
                    netSuiteAccountID: 'NetSuite Account ID',
                    netSuiteTokenID: 'Token ID',
                    netSuiteTokenSecret: 'Token Secret',
                },
                netSuiteAccountIDDescription: 'Dans NetSuite, allez à *Setup > Integration > SOAP Web Services Preferences*.',
                title: 'Entrez vos identifiants NetSuite',
            },
            installBundle: {
                description:
                    'Dans NetSuite, allez à *Customization > SuiteBundler > Search & Install Bundles* > recherchez "Tallivo" > installez le bundle.',
                title: 'Installer le bundle Tallivo',
            },
        },
        title: 'Configuration de NetSuite',
    },
} satisfies TranslationTable['workspace']['netsuite'];
