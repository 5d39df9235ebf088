/*
 * Provides the German texts shared across the workspace screens: navigation labels, roles,
 * submission frequencies, deletion warnings and accounting connection messages. Fixed labels are
 * strings, and functions fill in names, dates, links or addresses. Three of the connection texts
 * pass the connection name through `friendlyName` to get a display name, while the others insert
 * what they receive. Contact addresses, a help link and the admin room name come from `CONST`.
 */
import CONST from '@src/constants/CONST';
import {friendlyName} from '@src/languages/shared/friendlyName';
import type {TranslationTable} from '@src/languages/types';

/**
 * `duplicateWorkspacePrefix` has no trailing space, so whoever joins it to a workspace name adds
 * one. `bills` and `invoices` both read „Rechnungen“ in German, so the two cannot be told apart by
 * their displayed text, only by their keys. The three deletion warnings that mention balances or
 * cards differ in effect: the two balance texts ask for something to be settled first, while the
 * cards text asks for confirmation.
 */
export const common = {
    accounting: 'Buchhaltung',
    adminAlternateText: 'Administratoren haben vollen Bearbeitungszugriff auf alle Berichte und Arbeitsbereichseinstellungen.',
    appliedOnExport: 'Nicht in Tallivo importiert, bei Export angewendet',
    auditorAlternateText: 'Prüfer können Berichte einsehen und kommentieren.',
    // Inserts `connectionName` directly, without `friendlyName`, so the caller decides how the
    // name appears.
    authenticationError: ({connectionName}) =>
        `Kann nicht mit ${connectionName} verbunden werden aufgrund eines Authentifizierungsfehlers.`,
    bankAccount: 'Bankkonto',
    bills: 'Rechnungen',
    card: 'Karten',
    categories: 'Kategorien',
    clearFilter: 'Filter löschen',
    companyCards: 'Unternehmenskarten',
    // `friendlyName` turns the connection key into a display name. The `?? ''` covers a null or
    // undefined result, which would otherwise appear in the label as the word „undefined“ or
    // „null“.
    connectTo: ({connectionName}) => `Mit ${friendlyName(connectionName) ?? ''} verbinden`,
    createNewConnection: 'Neue Verbindung erstellen',
    customField1: 'Benutzerdefiniertes Feld 1',
    customField2: 'Benutzerdefiniertes Feld 2',
    customFieldHint: 'Fügen Sie eine eigene Kontierung hinzu, die für alle Ausgaben dieses Mitglieds gilt.',
    // The account name inside the quotation marks stays in English because it names an account
    // created by the integration; translating it would leave users searching for a name that does
    // not exist.
    deepDiveTallivoCard: () =>
        `<muted-text-label>Tallivo Card-Transaktionen werden automatisch in ein mit <a href="${CONST.DEEP_DIVE_TALLIVO_CARD}">unserer Integration</a> erstelltes „Tallivo Card Liability Account“ exportiert.</muted-text-label>`,
    defaultCategory: 'Standardkategorie',
    defaultDescription: 'Ein Ort für all Ihre Belege und Ausgaben.',
    // Being a function delays reading the receipts address until the text is requested, and
    // callers must invoke it even though it takes no argument.
    defaultNote: () => `Belege, die an ${CONST.EMAIL.RECEIPTS} gesendet werden, erscheinen in diesem Arbeitsbereich.`,
    delete: 'Arbeitsbereich löschen',
    deleteWithBalance:
        'Dieser Arbeitsbereich hat noch ein Guthaben aus Rechnungen. Wählen Sie zuerst unter Rechnungen ein Standardbankkonto, auf das es überwiesen wird.',
    deleteWithCardBalance:
        'Dieser Arbeitsbereich schuldet noch den Saldo seiner Tallivo Cards. Sie können ihn löschen, sobald dieser vom Abrechnungskonto beglichen ist.',
    deleteConfirmation: 'Möchten Sie diesen Arbeitsbereich wirklich löschen?',
    deleteWithCardsConfirmation:
        'Möchten Sie diesen Arbeitsbereich wirklich löschen? Dadurch werden alle Karten-Feeds und zugewiesenen Karten entfernt.',
    descriptionHint: 'Teilen Sie Informationen über diesen Arbeitsbereich mit allen Mitgliedern.',
    disabled: 'Deaktiviert',
    displayedAs: 'Angezeigt als',
    distanceRates: 'Distanzsätze',
    duplicateWorkspace: 'Arbeitsbereich duplizieren',
    duplicateWorkspacePrefix: 'Kopie von',
    edit: 'Arbeitsbereich bearbeiten',
    enabled: 'Aktiviert',
    everyone: 'Alle',
    existingConnections: 'Bestehende Verbindungen',
    // Applies the same fallback as `connectTo`. The sentence offers two ways on, which match the
    // labels `reuseExistingConnection` and `createNewConnection`.
    existingConnectionsDescription: ({connectionName}) =>
        `Da Sie zuvor eine Verbindung zu ${friendlyName(connectionName) ?? ''} hergestellt haben, können Sie eine bestehende Verbindung wiederverwenden oder eine neue erstellen.`,
    // Uses the display name after „nach“, with an empty string standing in when `friendlyName`
    // yields none.
    exportIntegrationSelected: ({connectionName}) => `Exportieren nach ${friendlyName(connectionName) ?? ''}`,
    findWorkspace: 'Arbeitsbereich finden',
    frequency: {
        immediate: 'Täglich',
        instant: 'Sofort',
        manual: 'Manuell',
        monthly: 'Monatlich',
        semimonthly: 'Zweimal im Monat',
        trip: 'Nach Reise',
        weekly: 'Wöchentlich',
    },
    goToWorkspace: 'Zum Arbeitsbereich gehen',
    goToWorkspaces: 'Zu Arbeitsbereichen gehen',
    invoices: 'Rechnungen',
    issueAndManageCards: 'Karten ausstellen und verwalten',
    // `formattedDate` must arrive already formatted for German readers, since it is inserted as
    // text: 'Xero' and '3. Mai' give „Xero - Zuletzt synchronisiert am 3. Mai“.
    lastSyncDate: ({connectionName, formattedDate}) => `${connectionName} - Zuletzt synchronisiert am ${formattedDate}`,
    learnMore: 'Mehr erfahren',
    letsDoubleCheck: 'Prüfen wir noch einmal, ob alles stimmt.',
    lineItemLevel: 'Positionsebene',
    markAsEntered: 'Als manuell eingegeben markieren',
    markAsExported: 'Als exportiert markieren',
    memberAlternateText: 'Mitglieder können Berichte einreichen und genehmigen.',
    memberNotFound:
        'Mitglied nicht gefunden. Um ein neues Mitglied in den Arbeitsbereich einzuladen, verwenden Sie bitte oben die Schaltfläche zum Einladen.',
    members: 'Mitglieder',
    moreFeatures: 'Mehr Funktionen',
    mustBeOnlineToViewMembers: 'Sie müssen online sein, um die Mitglieder dieses Arbeitsbereichs zu sehen.',
    // Returns plain text with the contact address written out, not a link.
    notAuthorized: () =>
        `Sie haben keinen Zugriff auf diese Seite. Wenn Sie versuchen, diesem Arbeitsbereich beizutreten, bitten Sie einfach den Besitzer des Arbeitsbereichs, Sie als Mitglied hinzuzufügen. Etwas anderes? Kontaktieren Sie ${CONST.EMAIL.VALETOR}.`,
    perDiem: 'Tagegeld',
    plan: 'Plan',
    // „von“ keeps the display name unchanged, so no genitive ending has to be added to it.
    policyExpenseChatName: ({displayName}) => `Ausgaben von ${displayName}`,
    profile: 'Übersicht',
    receiptPartners: 'Beleg-Partner',
    reconcileCards: 'Karten abstimmen',
    reimburse: 'Erstattungen',
    reportField: 'Berichtsfeld',
    reportFields: 'Berichtsfelder',
    reportLevel: 'Berichtsebene',
    reportTitle: 'Berichtstitel',
    reports: 'Berichte',
    requested: 'Angefragt',
    reuseExistingConnection: 'Bestehende Verbindung wiederverwenden',
    // The `= {}` default allows a call with no argument at all; destructuring `undefined` would
    // throw otherwise. `role` is then undefined and the result is „Mitglied“.
    roleName: ({role} = {}) => {
        // Matching is strict and case-sensitive, so 'admin' gives „Admin“ but 'Admin' falls
        // through to the default.
        switch (role) {
            case 'admin':
                return 'Admin';
            case 'auditor':
                return 'Prüfer';
            // Catches an ordinary member as well as a missing or unknown role, so a newly added
            // role shows as „Mitglied“ until it gets its own case.
            default:
                return 'Mitglied';
        }
    },
    rules: 'Regeln',
    selectAll: 'Alle auswählen',
    // Returns a set of plural forms, not a finished string. `one` is fixed text for a count of 1,
    // while `other` is a function that needs the count: 3 gives „3 ausgewählt“. German plural
    // rules put 0 under `other` too, giving „0 ausgewählt“.
    selected: () => ({one: '1 ausgewählt', other: (count) => `${count} ausgewählt`}),
    setAsDefault: 'Als Standard-Arbeitsbereich festlegen',
    settings: 'Einstellungen',
    settlementFrequency: 'Abrechnungshäufigkeit',
    shareNote: {
        // The link text is the admin room's name from `CONST`, so it follows that constant, while
        // the caller supplies the address of this workspace's room. Both must refer to the same
        // room for the sentence to be true.
        content: ({adminsRoomLink}) =>
            `Teilen Sie diesen QR-Code oder kopieren Sie den unten stehenden Link, um es Mitgliedern leicht zu machen, Zugang zu Ihrem Arbeitsbereich zu beantragen. Alle Anträge auf Zugang zum Arbeitsbereich werden im Raum <a href="${adminsRoomLink}">${CONST.REPORT.WORKSPACE_CHAT_ROOMS.ADMINS}</a> zu Ihrer Überprüfung angezeigt.`,
        header: 'Teilen Sie Ihren Arbeitsbereich mit anderen Mitgliedern',
    },
    submitExpense: 'Reichen Sie unten Ihre Ausgaben ein:',
    tags: 'Tags',
    tallivoCard: 'Tallivo Card',
    taxes: 'Steuern',
    testTransactions: 'Transaktionen testen',
    topLevel: 'Oberste Ebene',
    travel: 'Reisen',
    unavailable: 'Nicht verfügbarer Arbeitsbereich',
    viewTransactions: 'Transaktionen anzeigen',
    welcomeNote: 'Bitte reichen Sie Ihre Belege zur Erstattung über Tallivo ein, danke!',
    workflows: 'Arbeitsabläufe',
    workspace: 'Arbeitsbereich',
    workspaceAvatar: 'Avatar des Arbeitsbereichs',
    workspaceName: 'Name des Arbeitsbereichs',
    workspaceOwner: 'Eigentümer',
    workspaceType: 'Art des Arbeitsbereichs',
} satisfies TranslationTable['workspace']['common'];
