/*
 * Provides the German texts for the page where a workspace's optional features are switched on and
 * off. Most blocks pair a title with a subtitle for one feature or section, and some add a warning
 * for a feature that can't be switched off yet. The company card block is by far the largest, as
 * it also covers feed setup, card assignment and export accounts. It holds the only entries that
 * take arguments; everything else is a fixed string created when the module loads.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * Some strings are fragments that the caller has to complete: `bankConnectionDescription` stops
 * after 'Andernfalls können Sie' and `pendingFeedDescription` after 'per', neither with a trailing
 * space, so the caller must supply the space as well as the rest. Several texts occur twice and
 * should be changed together. In `companyCards`, `corporate` repeats
 * `cardFeedRestrictDeletingTransaction` and `personal` repeats `cardFeedAllowDeletingTransaction`,
 * while `setFeedNameDescription` equals `cardFeedNameDescription` except for the final full stop.
 */
export const moreFeatures = {
    categories: {
        subtitle: 'Verfolgen und ordnen Sie Ausgaben.',
        title: 'Kategorien',
    },
    companyCards: {
        assignCard: 'Karte zuweisen',
        bankConnectionDescription: 'Bitte versuchen Sie, Ihre Karten erneut hinzuzufügen. Andernfalls können Sie',
        bankConnectionError: 'Problem mit der Bankverbindung',
        cardDetails: 'Details der Firmenkarte',
        cardFeedAllowDeletingTransaction: 'Löschen von Transaktionen erlauben',
        cardFeedName: 'Name des Karten-Feeds',
        cardFeedNameDescription: 'Geben Sie dem Karten-Feed einen eindeutigen Namen, um ihn von den anderen zu unterscheiden.',
        cardFeedRestrictDeletingTransaction: 'Löschen von Transaktionen einschränken',
        cardFeedTransaction: 'Transaktionen löschen',
        cardFeedTransactionDescription:
            'Wählen Sie, ob Karteninhaber Kartentransaktionen löschen dürfen. Dies gilt für neue Transaktionen.',
        cardName: 'Kartenname',
        cardNumber: 'Kartennummer',
        cardholder: 'Karteninhaber',
        connectWithPlaid: 'Verbindung über Plaid herstellen',
        connectWithTallivoCard: 'Tallivo-Karte testen',
        corporate: 'Löschen von Transaktionen einschränken',
        defaultCard: 'Standardkarte',
        disableCardButton: 'Mit Valetor chatten',
        disableCardPrompt:
            'Sie können Firmenkarten nicht deaktivieren, weil diese Funktion verwendet wird. Wenden Sie sich an Valetor für die nächsten Schritte.',
        disableCardTitle: 'Unternehmens-Karten deaktivieren',
        emptyAddedFeedDescription: 'Weisen Sie zum Start einem Mitglied Ihre erste Karte zu.',
        emptyAddedFeedTitle: 'Firmenkarten zuweisen',
        error: {
            feedNameRequired: 'Der Name des Karten-Feeds ist erforderlich',
            statementCloseDateRequired: 'Bitte wählen Sie ein Abschlussdatum für den Kontoauszug aus.',
        },
        feed: {
            features: {
                assignCards: 'Karten dem ganzen Team zuweisen',
                automaticImport: 'Automatischer Import von Transaktionen',
                support: 'Unterstützung aller großen Kartenanbieter',
            },
            title: 'Unternehmens-Karten importieren',
        },
        giveItNameInstruction: 'Geben Sie der Karte einen Namen, der sie von anderen unterscheidet.',
        // The type decides how the parts are joined. With integration 'NetSuite' and no type, the
        // hyphen makes one compound, 'NetSuite-Export'. With type 'Vendor', the type is lowercased
        // and set between spaces, giving 'NetSuite vendor Export'. The spaces belong to the inner
        // template, so removing them would run the words together.
        integrationExport: ({integration, type}) => `${integration}${type ? ` ${type.toLowerCase()} ` : '-'}Export`,
        // Returns HTML: `exportPageLink` goes unchanged into the href of the anchor around
        // 'Exportoption', so the text has to be rendered as markup and the caller has to pass a
        // complete link target. The integration name forms a compound with 'Konto', as in
        // 'NetSuite-Konto'. Neither value has a fallback; an undefined link would end up in the
        // href as the word 'undefined'.
        integrationExportTitle: ({integration, exportPageLink}) =>
            `Wählen Sie das ${integration}-Konto aus, in das die Transaktionen exportiert werden sollen. Wählen Sie eine andere <a href="${exportPageLink}">Exportoption</a>, um die verfügbaren Konten zu ändern.`,
        // Has the same first sentence as `integrationExportTitle` but leaves out the one with the
        // link, so it needs no `exportPageLink` and contains no markup. A change to the shared
        // sentence has to be made in both entries.
        integrationExportTitleXero: ({integration}) =>
            `Wählen Sie das ${integration}-Konto aus, in das die Transaktionen exportiert werden sollen.`,
        lastUpdated: 'Zuletzt aktualisiert',
        noAccountsFound: 'Keine Konten gefunden',
        // Used with `noAccountsFound` as its heading, this names the system in which the account
        // must be created. The account has to exist there before the next sync, which is why the
        // sentence gives the two actions in that order.
        noAccountsFoundDescription: ({connection}) =>
            `Bitte fügen Sie das Konto in ${connection} hinzu und synchronisieren Sie die Verbindung erneut.`,
        // Ends in the middle of a sentence, with a comma and a space, because `pendingBankLink`
        // ('Bitte hier klicken') is meant to follow directly as the clickable part. If the
        // trailing space were trimmed, the comma and the link text would touch. Only the bank name
        // varies; the instructions about the browser window are fixed.
        pendingBankDescription: ({bankName}) =>
            `Bitte verbinden Sie sich mit ${bankName} über das Browserfenster, das sich gerade geöffnet hat. Falls sich keines geöffnet hat, `,
        pendingBankLink: 'Bitte hier klicken',
        pendingBankTitle: 'Sehen Sie in Ihr Browserfenster',
        pendingFeedDescription: 'Wir überprüfen derzeit Ihre Feed-Details. Sobald das abgeschlossen ist, werden wir uns per',
        pendingFeedTitle: 'Wir prüfen Ihre Anfrage...',
        personal: 'Löschen von Transaktionen erlauben',
        removeCardFeed: 'Karten-Feed entfernen',
        removeCardFeedDescription: 'Möchten Sie diesen Karten-Feed wirklich entfernen? Dies wird für alle Karten die Zuweisung aufheben.',
        // The feed name becomes the first part of a compound: 'Reise' gives 'Reise-Feed
        // entfernen'. Because of the hyphen, the name should not already end in 'Feed'.
        removeCardFeedTitle: ({feedName}) => `${feedName}-Feed entfernen`,
        setFeedNameDescription: 'Geben Sie dem Karten-Feed einen eindeutigen Namen, um ihn von den anderen zu unterscheiden',
        setTransactionLiabilityDescription:
            'Wenn aktiviert, können Karteninhaber Kartentransaktionen löschen. Dies gilt für neue Transaktionen.',
        statementCloseDateDescription:
            'Teilen Sie uns mit, wann Ihre Kartenabrechnung abgeschlossen wird, und wir erstellen eine passende Abrechnung in Tallivo.',
        statementCloseDateTitle: 'Datum des Rechnungsabschlusses',
        subtitle: 'Importieren Sie Ausgaben von bestehenden Firmenkarten.',
        tallivoCardBannerLearnMoreButton: 'Erfahren Sie mehr',
        tallivoCardBannerSubtitle:
            'Profitieren Sie von Cashback auf jeden Einkauf in den USA, unbegrenzten virtuellen Karten und individuellen Ausgabenlimits.',
        tallivoCardBannerTitle: 'Erhalte die Tallivo-Karte',
        title: 'Unternehmenskarten',
        transactionStartDate: 'Transaktionsstartdatum',
        unassign: 'Zuweisung aufheben',
        unassignCard: 'Kartenzuweisung aufheben',
        unassignCardDescription:
            'Das Entfernen dieser Karte löscht alle Transaktionen in Berichtsentwürfen aus dem Konto des Karteninhabers.',
        updateCard: 'Karte aktualisieren',
        updating: 'Wird aktualisiert...',
    },
    connections: {
        subtitle: 'Synchronisieren Sie Ihren Kontenplan und mehr.',
        title: 'Buchhaltung',
    },
    connectionsWarningModal: {
        disconnectText: 'Um die Buchhaltung zu deaktivieren, müssen Sie die Buchhaltungsverbindung Ihres Arbeitsbereichs trennen.',
        featureEnabledText:
            'Um diese Funktion zu aktivieren oder zu deaktivieren, müssen Sie die Importeinstellungen Ihrer Buchhaltung ändern.',
        featureEnabledTitle: 'Nicht so schnell...',
        manageSettings: 'Einstellungen verwalten',
    },
    distanceRates: {
        subtitle: 'Sätze hinzufügen, aktualisieren und verbindlich machen.',
        title: 'Distanzsätze',
    },
    earnSection: {
        subtitle: 'Vereinfachen Sie Ihre Einnahmen und werden Sie schneller bezahlt.',
        title: 'Verdienen',
    },
    integrateSection: {
        subtitle: 'Verbinden Sie Tallivo mit gängigen Finanzprodukten.',
        title: 'Integrieren',
    },
    invoices: {
        subtitle: 'Senden und empfangen Sie Rechnungen.',
        title: 'Rechnungen',
    },
    manageSection: {
        subtitle: 'Fügen Sie Kontrollen hinzu, die Ausgaben im Budget halten.',
        title: 'Verwalten',
    },
    organizeSection: {
        subtitle: 'Gruppieren und analysieren Sie Ausgaben und erfassen Sie jede gezahlte Steuer.',
        title: 'Organisieren',
    },
    perDiem: {
        subtitle: 'Legen Sie Tagespauschalen fest, um die täglichen Ausgaben der Mitarbeiter zu kontrollieren.',
        title: 'Tagegeld',
    },
    receiptPartners: {
        subtitle: 'Importieren Sie Belege automatisch.',
        title: 'Beleg-Partner',
    },
    receiptPartnersWarningModal: {
        confirmText: 'Verstanden',
        description: 'Möchten Sie diese Integration wirklich trennen?',
        disconnectText: 'Um diese Funktion zu deaktivieren, trennen Sie bitte zuerst die Uber for Business Integration.',
        featureEnabledTitle: 'Uber trennen',
    },
    reportFields: {
        subtitle: 'Richten Sie benutzerdefinierte Felder für Ausgaben ein.',
        title: 'Berichtsfelder',
    },
    rules: {
        subtitle: 'Belege verlangen, hohe Ausgaben kennzeichnen und mehr.',
        title: 'Regeln',
    },
    spendSection: {
        subtitle: 'Aktivieren Sie Funktionen, mit denen Ihr Team wachsen kann.',
        title: 'Ausgaben',
    },
    subtitle:
        'Mit den Schaltern unten aktivieren Sie weitere Funktionen, wenn Sie wachsen. Jede Funktion erscheint im Navigationsmenü und lässt sich dort anpassen.',
    tags: {
        subtitle: 'Klassifizieren Sie Kosten und verfolgen Sie abrechenbare Ausgaben.',
        title: 'Tags',
    },
    tallivoCard: {
        disableCardButton: 'Mit Valetor chatten',
        disableCardPrompt:
            'Sie können die Tallivo Card nicht deaktivieren, weil sie bereits verwendet wird. Wenden Sie sich für die nächsten Schritte an Valetor.',
        disableCardTitle: 'Tallivo Card deaktivieren',
        feed: {
            ctaTitle: 'Neue Karte ausstellen',
            features: {
                cashBack: 'Cashback auf jeden Einkauf in den USA',
                spend: 'Ausgabenkontrollen und benutzerdefinierte Limits',
                unlimited: 'Unbegrenzte virtuelle Karten',
            },
            subTitle: 'Geben Sie Ihrem Team Karten mit Limits, die Sie festlegen, und sehen Sie jeden Kauf sofort.',
            title: 'Erhalte die Tallivo-Karte',
        },
        subtitle: 'Gewinnen Sie Einblick in Ausgaben und behalten Sie die Kontrolle.',
        title: 'Tallivo Card',
    },
    taxes: {
        subtitle: 'Dokumentieren Sie Steuern und holen Sie sich erstattungsfähige zurück.',
        title: 'Steuern',
    },
    workflowWarningModal: {
        confirmText: 'Gehe zu Tallivo-Karten',
        featureEnabledText:
            'Die Tallivo-Karten in diesem Arbeitsbereich benötigen Genehmigungsworkflows für ihre intelligenten Limits.\n\nBitte ändern Sie die Limitarten aller Karten mit intelligenten Limits, bevor Sie die Arbeitsabläufe deaktivieren.',
        featureEnabledTitle: 'Nicht so schnell...',
    },
    workflows: {
        disableApprovalPrompt:
            'Die Tallivo-Karten dieses Arbeitsbereichs benötigen derzeit Genehmigungen für ihre intelligenten Limits. Bitte ändern Sie die Limitarten aller Tallivo-Karten mit intelligenten Limits, bevor Sie Genehmigungen deaktivieren.',
        subtitle: 'Legen Sie fest, wie Ausgaben genehmigt und bezahlt werden.',
        title: 'Arbeitsabläufe',
    },
} satisfies TranslationTable['workspace']['moreFeatures'];
