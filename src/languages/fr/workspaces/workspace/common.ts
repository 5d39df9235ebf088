/*
 * Holds the general French wording of a workspace: section names, statuses, roles, deletion
 * warnings, connection labels and sharing texts. Fixed texts are plain strings, and texts that
 * depend on a value or on CONST are functions that build the string when called. Connection names
 * take two routes: some entries pass them through friendlyName, others print them exactly as
 * received, so a caller has to check which kind of name an entry expects.
 */
import CONST from '@src/constants/CONST';
import {friendlyName} from '@src/languages/shared/friendlyName';
import type {TranslationTable} from '@src/languages/types';

/**
 * The satisfies clause compares this object with the table type at compile time. A missing
 * required key or an unknown key is a type error, so keys change together with that type, while
 * the French wording can change alone.
 */
export const common = {
    accounting: 'Comptabilité',
    adminAlternateText: "Les administrateurs peuvent modifier tous les rapports et tous les paramètres de l'espace de travail.",
    appliedOnExport: "Non importé dans Tallivo, appliqué à l'exportation",
    auditorAlternateText: 'Les auditeurs peuvent consulter et commenter les rapports.',
    // Prints connectionName as received, without friendlyName, so the caller must pass a name fit
    // for display.
    authenticationError: ({connectionName}) => `Impossible de se connecter à ${connectionName} en raison d'une erreur d'authentification.`,
    bankAccount: 'Compte bancaire',
    bills: 'Factures fournisseurs',
    card: 'Cartes',
    categories: 'Catégories',
    clearFilter: 'Effacer le filtre',
    companyCards: "Cartes d'entreprise",
    // The name goes through friendlyName first. If that gives null or undefined, the fallback
    // keeps the word "undefined" or "null" out of the label, which then simply stops after "à".
    connectTo: ({connectionName}) => `Se connecter à ${friendlyName(connectionName) ?? ''}`,
    createNewConnection: 'Créer une connexion',
    customField1: 'Champ personnalisé 1',
    customField2: 'Champ personnalisé 2',
    customFieldHint: "Ajoutez un codage personnalisé qui s'applique à toutes les dépenses de ce membre.",
    // The result contains HTML, so it needs a renderer that understands tags; shown as plain text,
    // the anchor would be visible. The link target is read from CONST when the function is called.
    deepDiveTallivoCard: () =>
        `<muted-text-label>Les transactions Tallivo Card seront automatiquement exportées vers un « Tallivo Card Liability Account » créé avec <a href="${CONST.DEEP_DIVE_TALLIVO_CARD}">notre intégration</a>.</muted-text-label>`,
    defaultCategory: 'Catégorie par défaut',
    defaultDescription: 'Tous vos reçus et toutes vos dépenses au même endroit.',
    // Members send receipts to this address, so it is taken from CONST rather than typed into the
    // translation, where a copy could fall out of step.
    defaultNote: () => `Les reçus envoyés à ${CONST.EMAIL.RECEIPTS} apparaîtront dans cet espace de travail.`,
    delete: "Supprimer l'espace de travail",
    deleteWithBalance:
        "Cet espace de travail a encore un solde de factures. Choisissez d'abord un compte bancaire par défaut sous Factures pour le recevoir.",
    deleteWithCardBalance:
        'Cet espace de travail doit encore le solde de ses cartes Tallivo. Vous pourrez le supprimer une fois ce solde payé depuis le compte de règlement.',
    deleteConfirmation: 'Êtes-vous sûr de vouloir supprimer cet espace de travail ?',
    deleteWithCardsConfirmation:
        'Êtes-vous sûr de vouloir supprimer cet espace de travail ? Cela supprimera tous les flux de cartes et les cartes attribuées.',
    descriptionHint: 'Partagez des informations sur cet espace de travail avec tous les membres.',
    disabled: 'Désactivé',
    displayedAs: 'Affiché en tant que',
    distanceRates: 'Tarifs de distance',
    duplicateWorkspace: "Dupliquer l'espace de travail",
    duplicateWorkspacePrefix: 'Copie de',
    edit: "Modifier l'espace de travail",
    enabled: 'Activé',
    everyone: 'Tout le monde',
    existingConnections: 'Connexions existantes',
    // Resolves the name in the same way as connectTo. Here it sits in mid-sentence, so a missing
    // name leaves a gap before the comma but the choice offered after it still reads.
    existingConnectionsDescription: ({connectionName}) =>
        `Puisque vous vous êtes déjà connecté à ${friendlyName(connectionName) ?? ''}, vous pouvez choisir de réutiliser une connexion existante ou d'en créer une nouvelle.`,
    // The lookup through friendlyName happens here, so the caller has no need to run it first.
    exportIntegrationSelected: ({connectionName}) => `Exporter vers ${friendlyName(connectionName) ?? ''}`,
    findWorkspace: 'Trouver un espace de travail',
    frequency: {
        immediate: 'Quotidiennement',
        instant: 'Instantané',
        manual: 'Manuellement',
        monthly: 'Mensuel',
        semimonthly: 'Deux fois par mois',
        trip: 'Par voyage',
        weekly: 'Hebdomadaire',
    },
    goToWorkspace: "Aller à l'espace de travail",
    goToWorkspaces: 'Aller aux espaces de travail',
    invoices: 'Factures',
    issueAndManageCards: 'Émettre et gérer des cartes',
    // Neither value is converted here. The date must arrive already formatted for French readers:
    // "3 mars" gives "Dernière synchronisation le 3 mars" after the connection name and a dash.
    lastSyncDate: ({connectionName, formattedDate}) => `${connectionName} - Dernière synchronisation le ${formattedDate}`,
    learnMore: 'En savoir plus',
    letsDoubleCheck: 'Vérifions que tout est correct.',
    lineItemLevel: 'Niveau des postes de dépense',
    markAsEntered: 'Marquer comme saisi manuellement',
    markAsExported: 'Marquer comme exporté',
    memberAlternateText: 'Les membres peuvent soumettre et approuver des rapports.',
    memberNotFound:
        "Membre introuvable. Pour inviter un nouveau membre à l'espace de travail, veuillez utiliser le bouton d'invitation ci-dessus.",
    members: 'Membres',
    moreFeatures: 'Plus de fonctionnalités',
    mustBeOnlineToViewMembers: 'Vous devez être en ligne pour voir les membres de cet espace de travail.',
    // Sends the reader to the workspace owner for access and keeps the CONST address for other
    // questions, so both routes have to survive a rewording.
    notAuthorized: () =>
        `Vous n'avez pas accès à cette page. Si vous essayez de rejoindre cet espace de travail, demandez simplement au propriétaire de l'espace de travail de vous ajouter en tant que membre. Autre chose ? Contactez ${CONST.EMAIL.VALETOR}.`,
    perDiem: 'Per diem',
    plan: 'Forfait',
    // The display name is appended unchanged: "Équipe Nord" gives "Les dépenses de Équipe Nord".
    policyExpenseChatName: ({displayName}) => `Les dépenses de ${displayName}`,
    profile: 'Aperçu',
    receiptPartners: 'Partenaires de reçus',
    reconcileCards: 'Rapprocher les cartes',
    reimburse: 'Remboursements',
    reportField: 'Champ de rapport',
    reportFields: 'Champs de rapport',
    reportLevel: 'Niveau de rapport',
    reportTitle: 'Titre du rapport',
    reports: 'Rapports',
    requested: 'Demandé',
    reuseExistingConnection: 'Réutiliser une connexion existante',
    // The empty-object default lets this be called with no argument at all; role is then undefined
    // and the result is "Membre". Passing null would still throw, because a default replaces only
    // undefined.
    roleName: ({role} = {}) => {
        switch (role) {
            case 'admin':
                return 'Admin';
            case 'auditor':
                return 'Auditeur';
            // Ordinary members, a missing role and unknown roles all end here. A new role would
            // therefore be labelled "Membre" until it gets its own case.
            default:
                return 'Membre';
        }
    },
    rules: 'Règles',
    selectAll: 'Tout sélectionner',
    // Returns both plural forms as functions of the count and leaves the choice between them to
    // the caller. A count of 1 passed to one gives "1 sélectionné"; 3 passed to other gives "3
    // sélectionné(s)".
    selected: () => ({one: (count) => `${count} sélectionné`, other: (count) => `${count} sélectionné(s)`}),
    setAsDefault: 'Définir comme espace de travail par défaut',
    settings: 'Paramètres',
    settlementFrequency: 'Fréquence de règlement',
    shareNote: {
        // The link is placed as is inside a double-quoted href, so it must be a complete target.
        // Only the words "#admins" are clickable.
        content: ({adminsRoomLink}) =>
            `Partagez ce code QR ou copiez le lien ci-dessous pour permettre aux membres de demander facilement l'accès à votre espace de travail. Toutes les demandes d'adhésion à l'espace de travail s'afficheront dans la salle <a href="${adminsRoomLink}">#admins</a> pour que vous puissiez les examiner.`,
        header: "Partagez votre espace de travail avec d'autres membres",
    },
    submitExpense: 'Soumettez vos dépenses ci-dessous :',
    tags: 'Étiquettes',
    tallivoCard: 'Tallivo Card',
    taxes: 'Taxes',
    testTransactions: 'Transactions de test',
    topLevel: 'Niveau supérieur',
    travel: 'Voyages',
    unavailable: 'Espace de travail indisponible',
    viewTransactions: 'Voir les transactions',
    welcomeNote: 'Veuillez utiliser Tallivo pour soumettre vos reçus pour remboursement, merci !',
    workflows: 'Flux de travail',
    workspace: 'Espace de travail',
    workspaceAvatar: "Avatar de l'espace de travail",
    workspaceName: "Nom de l'espace de travail",
    workspaceOwner: 'Propriétaire',
    workspaceType: "Type d'espace de travail",
} satisfies TranslationTable['workspace']['common'];
