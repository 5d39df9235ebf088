import CONST from '@src/constants/CONST';
import {EXAMPLE_WORK_EMAIL} from '@src/languages/shared/contactDetails';
import {accountingVideoPath, guide, video} from '@src/languages/shared/taskGuides';
import type {TranslationTable} from '@src/languages/types';

export const onboarding = {
    accounting: {
        none: 'Keine',
        other: 'Andere',
        title: 'Verwenden Sie eine Buchhaltungssoftware?',
    },
    confirmWorkspace: {
        subtitle:
            'Erstellen Sie einen Arbeitsbereich, um Belege zu verfolgen, Ausgaben zu erstatten, Reisen zu verwalten, Berichte zu erstellen und mehr – alles so schnell wie ein Chat.',
        title: 'Arbeitsbereich bestätigen',
    },
    employees: {
        '1-10': '1-10 Mitarbeiter',
        '1001+': 'Mehr als 1.000 Mitarbeiter',
        '101-1000': '101-1.000 Mitarbeiter',
        '11-50': '11-50 Mitarbeiter',
        '51-100': '51-100 Mitarbeiter',
        title: 'Wie viele Mitarbeiter haben Sie?',
    },
    error: {
        requiredFirstName: 'Bitte geben Sie Ihren Vornamen ein, um fortzufahren.',
    },
    errorSelection: 'Wählen Sie eine Option, um fortzufahren',
    explanationModal: {
        description:
            'Eine App für Ihre geschäftlichen und privaten Ausgaben, so schnell wie ein Chat. Probieren Sie sie aus und sagen Sie uns Ihre Meinung. Es kommt noch viel mehr!',
        secondaryDescription: 'Um zu Tallivo Classic zurückzukehren, tippen Sie einfach auf Ihr Profilbild > Gehe zu Tallivo Classic.',
        title: 'Willkommen bei Tallivo',
    },
    getStarted: 'Loslegen',
    interestedFeatures: {
        featureYouMayBeInterestedIn: 'Aktivieren Sie zusätzliche Funktionen:',
        featuresAlreadyEnabled: 'Hier sind unsere beliebtesten Funktionen:',
        title: 'Für welche Funktionen interessieren Sie sich?',
    },
    inviteMembers: {
        subtitle: 'Verwalten und teilen Sie Ihre Ausgaben mit einem Buchhalter oder gründen Sie eine Reisegruppe mit Freunden.',
        title: 'Mitglieder einladen',
    },
    joinRequestSent: ({workspaceName}) => `Wir haben die Admins von ${workspaceName} gebeten, Sie aufzunehmen.`,
    joinAWorkspace: 'Einem Arbeitsbereich beitreten',
    listOfWorkspaces: 'Diesen Arbeitsbereichen können Sie beitreten. Keine Sorge, das geht auch später jederzeit.',
    mergeBlockScreen: {
        subtitle: ({workEmail}) =>
            `Wir konnten ${workEmail} nicht hinzufügen. Bitte versuchen Sie es später in den Einstellungen erneut oder chatten Sie mit Valetor für Unterstützung.`,
        title: 'Konnte die Arbeits-E-Mail nicht hinzufügen',
    },
    messages: {
        onboardingAdminMessage:
            'Erfahre, wie du als Admin den Arbeitsbereich deines Teams verwaltest und deine eigenen Ausgaben einreichst.',
        onboardingChatSplitMessage: 'Rechnungen mit Freunden zu teilen ist so einfach, wie eine Nachricht zu senden. So geht’s.',
        onboardingEmployerOrSubmitMessage:
            'Dein Geld zurückzubekommen ist so einfach, wie eine Nachricht zu senden. Gehen wir die Grundlagen durch.',
        onboardingLookingAroundMessage:
            'Tallivo ist vor allem für Ausgaben, Reisen und Firmenkarten bekannt, kann aber noch viel mehr. Sag mir, was dich interessiert, und ich helfe dir beim Einstieg.',
        onboardingPersonalSpendMessage: 'So verfolgst du deine Ausgaben mit wenigen Klicks.',
        onboardingTrackWorkspaceMessage:
            '# Lass uns loslegen\n👋 Ich helfe dir! Ich habe deine Arbeitsbereichseinstellungen für Einzelunternehmer und ähnliche Unternehmen angepasst. Du kannst sie über den folgenden Link anpassen!\n\nSo verfolgst du deine Ausgaben mit nur wenigen Klicks:',
        onboardingManageTeamMessage:
            '# Willkommen! Richten wir deinen Arbeitsbereich ein\n👋 Hallo, ich bin dein Einrichtungsspezialist. Folge den Schritten unten, damit dein Team mit Tallivo loslegen kann.',
        onboardingTestDriveReceiverMessage: '*Deine Probefahrt mit Tallivo ist bereit! Leg unten los.*',
    },
    progress: 'Fortschritt der Einrichtung',
    skip: 'Überspringen',
    peopleYouMayKnow:
        'Personen, die Sie vielleicht kennen, sind schon hier! Bestätigen Sie Ihre E-Mail-Adresse, um sich ihnen anzuschließen.',
    purpose: {
        errorBackButton: 'Bitte beenden Sie die Einrichtung, um die App zu verwenden.',
        errorContinue: 'Bitte drücken Sie auf Weiter, um die Einrichtung abzuschließen.',
        newDeckEmployer: 'Von meinem Arbeitgeber zurückbezahlt werden',
        newDeckLookingAround: 'Etwas anderes',
        newDeckManageTeam: 'Verwalte die Ausgaben meines Teams',
        newDeckPersonalSpend: 'Verfolgen und budgetieren Sie Ausgaben',
        newDeckSplitChat: 'Chatten und Ausgaben mit Freunden teilen',
        title: 'Was möchten Sie heute tun?',
    },
    tasks: {
        addAccountingIntegrationTask: {
            description: ({integrationName, workspaceAccountingLink}) => {
                const videoPath = accountingVideoPath(integrationName);
                return guide(
                    `${integrationName === CONST.ONBOARDING_ACCOUNTING_MAPPING.other ? 'Verbinde deine Buchhaltungssoftware' : `Verbinde dich mit ${integrationName}`} für die automatische Kategorisierung und Synchronisierung von Ausgaben, damit der Monatsabschluss zum Kinderspiel wird.`,
                    [
                        'Klicke auf *Arbeitsbereiche*.',
                        'Wähle deinen Arbeitsbereich aus.',
                        'Klicke auf *Buchhaltung*.',
                        `Suche nach ${integrationName === CONST.ONBOARDING_ACCOUNTING_MAPPING.other ? 'deiner Buchhaltungssoftware' : integrationName}.`,
                        'Klicke auf *Verbinden*.',
                    ],
                    `[Zur Buchhaltung](${workspaceAccountingLink}).${videoPath ? `\n\n![Mit ${integrationName} verbinden](${CONST.CLOUDFRONT_URL}/${videoPath})` : ''}`,
                );
            },
            title: ({integrationName, workspaceAccountingLink}) =>
                integrationName === CONST.ONBOARDING_ACCOUNTING_MAPPING.other
                    ? `Verbinde [deine Buchhaltungssoftware](${workspaceAccountingLink})`
                    : `Verbinde dich mit [${integrationName}](${workspaceAccountingLink})`,
        },
        addExpenseApprovalsTask: {
            description: ({workspaceMoreFeaturesLink}) =>
                guide(
                    '*Genehmigungen für Ausgaben hinzufügen*, um die Ausgaben deines Teams zu überprüfen und unter Kontrolle zu halten.\n\nSo geht’s:',
                    [
                        'Gehe zu *Arbeitsbereiche*.',
                        'Wähle deinen Arbeitsbereich aus.',
                        'Klicke auf *Mehr Funktionen*.',
                        'Aktiviere *Arbeitsabläufe*.',
                        'Wechsle im Arbeitsbereichs-Editor zu *Arbeitsabläufe*.',
                        'Aktiviere *Genehmigungen hinzufügen*.',
                        'Du wirst als Genehmigende/r für Ausgaben festgelegt. Du kannst dies auf einen beliebigen Admin ändern, sobald du dein Team einlädst.',
                    ],
                    `[Zu den weiteren Funktionen](${workspaceMoreFeaturesLink}).`,
                ),
            title: 'Ausgabengenehmigungen hinzufügen',
        },
        adminSubmitExpenseTask: {
            description: () =>
                guide(
                    '*Eine Ausgabe einreichen*, indem Sie einen Betrag eingeben oder einen Beleg scannen.',
                    [
                        'Klicken Sie auf die Schaltfläche +.',
                        'Wählen Sie *Ausgabe erstellen*.',
                        'Geben Sie einen Betrag ein oder scannen Sie einen Beleg.',
                        'Bestätigen Sie die Details.',
                        'Klicken Sie auf *Erstellen*.',
                    ],
                    "Und das war's!",
                ),
            title: 'Reiche eine Ausgabe ein',
        },
        combinedTrackSubmitExpenseTask: {
            description: () =>
                guide(
                    '*Eine Ausgabe einreichen*, indem du einen Betrag eingibst oder einen Beleg scannst.',
                    [
                        'Klicke auf den +-Button.',
                        'Wähle *Ausgabe erstellen*.',
                        'Gib einen Betrag ein oder scanne einen Beleg.',
                        'Füge die E-Mail-Adresse oder Telefonnummer deines Chefs hinzu.',
                        'Klicke auf *Erstellen*.',
                    ],
                    'Und schon bist du fertig!',
                ),
            title: 'Reiche eine Ausgabe ein',
        },
        connectCorporateCardTask: {
            description: ({corporateCardLink}) =>
                guide(
                    'Verbinden Sie Ihre Firmenkarte, um Ausgaben automatisch zu importieren und zu kontieren.',
                    [
                        'Klicken Sie auf *Arbeitsbereiche*.',
                        'Wählen Sie Ihren Arbeitsbereich aus.',
                        'Klicken Sie auf *Unternehmenskarten*.',
                        'Folgen Sie den Anweisungen, um Ihre Karte zu verknüpfen.',
                    ],
                    `[Zum Verbinden meiner Firmenkarten](${corporateCardLink}).`,
                ),
            title: ({corporateCardLink}) => `Verbinde [deine Firmenkarte](${corporateCardLink})`,
        },
        createReportTask: {
            description: () =>
                guide(
                    'So erstellen Sie einen Bericht:',
                    [
                        'Klicken Sie auf die Schaltfläche +.',
                        'Wählen Sie *Bericht erstellen*.',
                        'Klicken Sie auf *Ausgabe hinzufügen*.',
                        'Fügen Sie Ihre erste Ausgabe hinzu.',
                    ],
                    "Und das war's!",
                ),
            title: 'Erstelle deinen ersten Bericht',
        },
        createTestDriveAdminWorkspaceTask: {
            description: 'Erstelle einen Arbeitsbereich und konfiguriere die Einstellungen mit Hilfe deines Einrichtungsspezialisten!',
            title: ({workspaceConfirmationLink}) => `[Erstelle](${workspaceConfirmationLink}) einen Arbeitsbereich`,
        },
        createWorkspaceTask: {
            description: ({workspaceSettingsLink}) =>
                guide(
                    '*Erstellen Sie einen Arbeitsbereich*, um Ausgaben zu verfolgen, Belege zu scannen, zu chatten und mehr.',
                    ['Klicken Sie auf *Arbeitsbereiche* > *Neuer Arbeitsbereich*.'],
                    `*Ihr neuer Arbeitsbereich ist einsatzbereit!* [Schauen Sie ihn sich an](${workspaceSettingsLink}).`,
                ),
            title: ({workspaceSettingsLink}) => `Erstelle einen [Arbeitsbereich](${workspaceSettingsLink})`,
        },
        inviteAccountantTask: {
            description: ({workspaceMembersLink}) =>
                guide(
                    '*Laden Sie Ihre:n Buchhalter:in ein*, in Ihrem Arbeitsbereich zusammenzuarbeiten und Ihre Geschäftsausgaben zu verwalten.',
                    [
                        'Gehen Sie zu *Arbeitsbereiche*.',
                        'Wählen Sie Ihren Arbeitsbereich aus.',
                        'Klicken Sie auf *Mitglieder*.',
                        'Klicken Sie auf *Mitglied einladen*.',
                        'Geben Sie die E-Mail-Adresse Ihres Buchhalters/Ihrer Buchhalterin ein.',
                    ],
                    `[Laden Sie Ihre:n Buchhalter:in jetzt ein](${workspaceMembersLink}).`,
                ),
            title: ({workspaceMembersLink}) => `Lade deinen [Buchhalter](${workspaceMembersLink}) ein`,
        },
        inviteTeamTask: {
            description: ({workspaceMembersLink}) =>
                guide(
                    '*Lade dein Team ein* in Tallivo, damit es noch heute mit der Ausgabenerfassung beginnen kann.',
                    [
                        'Klicke auf *Arbeitsbereiche*.',
                        'Wähle deinen Arbeitsbereich aus.',
                        'Klicke auf *Mitglieder* > *Mitglied einladen*.',
                        'Gib E-Mail-Adressen oder Telefonnummern ein.',
                        'Füge bei Bedarf eine eigene Einladungsnachricht hinzu!',
                    ],
                    `[Zu den Mitgliedern des Arbeitsbereichs](${workspaceMembersLink}).\n\n${video('Lade dein Team ein', 'walkthrough-invite_members-v2.mp4')}`,
                ),
            title: ({workspaceMembersLink}) => `Lade [dein Team](${workspaceMembersLink}) ein`,
        },
        reviewWorkspaceSettingsTask: {
            description: ({workspaceSettingsLink}) =>
                [
                    'So überprüfen und aktualisieren Sie die Einstellungen Ihres Arbeitsbereichs:',
                    '1. Klicken Sie auf Arbeitsbereiche.',
                    '2. Wählen Sie Ihren Arbeitsbereich aus.',
                    '3. Überprüfen und aktualisieren Sie Ihre Einstellungen.',
                    `[Zu Ihrem Arbeitsbereich.](${workspaceSettingsLink})`,
                ].join('\n'),
            title: ({workspaceSettingsLink}) => `Überprüfe deine [Arbeitsbereichseinstellungen](${workspaceSettingsLink})`,
        },
        setupCategoriesAndTags: {
            description: ({workspaceCategoriesLink, workspaceAccountingLink}) =>
                `*Richten Sie Kategorien und Tags ein*, damit Ihr Team Ausgaben für eine einfache Berichterstattung kodieren kann.\n\nImportieren Sie sie automatisch, indem Sie [Ihre Buchhaltungssoftware verbinden](${workspaceAccountingLink}), oder richten Sie sie manuell in Ihren [Arbeitsbereichseinstellungen](${workspaceCategoriesLink}) ein.`,
            title: ({workspaceCategoriesLink, workspaceTagsLink}) =>
                `Richte [Kategorien](${workspaceCategoriesLink}) und [Tags](${workspaceTagsLink}) ein`,
        },
        setupCategoriesTask: {
            description: ({workspaceCategoriesLink}) =>
                guide(
                    '*Kategorien einrichten*, damit dein Team Ausgaben für eine einfache Berichterstattung kategorisieren kann.',
                    [
                        'Klicke auf *Arbeitsbereiche*.',
                        'Wähle deinen Arbeitsbereich aus.',
                        'Klicke auf *Kategorien*.',
                        'Deaktiviere alle Kategorien, die du nicht benötigst.',
                        'Füge oben rechts eigene Kategorien hinzu.',
                    ],
                    `[Zu den Kategorieeinstellungen des Arbeitsbereichs](${workspaceCategoriesLink}).\n\n${video('Kategorien einrichten', 'walkthrough-categories-v2.mp4')}`,
                ),
            title: ({workspaceCategoriesLink}) => `Richte [Kategorien](${workspaceCategoriesLink}) ein`,
        },
        setupTagsTask: {
            description: ({workspaceMoreFeaturesLink}) =>
                guide(
                    'Verwenden Sie Tags, um zusätzliche Ausgabendetails wie Projekte, Kunden, Standorte und Abteilungen hinzuzufügen.',
                    [
                        'Klicken Sie auf *Arbeitsbereiche*.',
                        'Wählen Sie Ihren Arbeitsbereich aus.',
                        'Klicken Sie auf *Mehr Funktionen*.',
                        'Aktivieren Sie *Tags*.',
                        'Wechseln Sie im Arbeitsbereichs-Editor zu *Tags*.',
                        'Klicken Sie auf *Tag hinzufügen*, um eigene zu erstellen.',
                    ],
                    `[Zu weiteren Funktionen](${workspaceMoreFeaturesLink}).\n\n${video('Tags einrichten', 'walkthrough-tags-v2.mp4')}`,
                ),
            title: ({workspaceTagsLink}) => `Richte [Tags](${workspaceTagsLink}) ein`,
        },
        splitExpenseTask: {
            description: () =>
                guide(
                    '*Ausgaben aufteilen* mit einer oder mehreren Personen.',
                    [
                        'Klicke auf die +-Schaltfläche.',
                        'Wähle *Chat starten*.',
                        'Gib E-Mails oder Telefonnummern ein.',
                        'Klicke im Chat auf den grauen *+*-Button > *Ausgabe aufteilen*.',
                        'Erstelle die Ausgabe, indem du *Manuell*, *Scannen* oder *Entfernung* auswählst.',
                    ],
                    'Füge bei Bedarf gern weitere Details hinzu oder sende sie einfach ab. Wir sorgen dafür, dass du dein Geld zurückbekommst!',
                ),
            title: 'Teile eine Ausgabe',
        },
        startChatTask: {
            description: () =>
                guide(
                    '*Chat starten* mit jedem per E‑Mail-Adresse oder Telefonnummer.',
                    ['Klicke auf die Schaltfläche +.', 'Wähle *Chat starten*.', 'Gib eine E‑Mail-Adresse oder Telefonnummer ein.'],
                    'Wer Tallivo noch nicht nutzt, wird automatisch eingeladen.\n\nJeder Chat wird außerdem zu einer E‑Mail oder SMS, auf die man direkt antworten kann.',
                ),
            title: 'Starte einen Chat',
        },
        testDriveAdminTask: {
            description: ({testDriveURL}) =>
                `[Mache eine kurze Produkttour](${testDriveURL}), um zu sehen, warum Tallivo der schnellste Weg ist, Ausgaben zu verwalten.`,
            title: ({testDriveURL}) => `Mache eine [Probefahrt](${testDriveURL})`,
        },
        testDriveEmployeeTask: {
            title: ({testDriveURL}) => `Mache eine [Probefahrt](${testDriveURL})`,
            description: ({testDriveURL}) =>
                `Mache eine [Probefahrt](${testDriveURL}) mit uns und sieh, wie deine Ausgaben erledigt werden.`,
        },
        trackExpenseTask: {
            description: () =>
                guide(
                    '*Erfasse eine Ausgabe* in beliebiger Währung, egal ob du einen Beleg hast oder nicht.',
                    [
                        'Klicke auf den +-Button.',
                        'Wähle *Ausgabe erstellen*.',
                        'Gib einen Betrag ein oder scanne einen Beleg.',
                        'Wähle deinen *persönlichen* Bereich.',
                        'Klicke auf *Erstellen*.',
                    ],
                    'Und schon bist du fertig! Ja, so einfach ist das.',
                ),
            title: 'Verfolge eine Ausgabe',
        },
    },
    testDrive: {
        embeddedDemoIframeTitle: 'Probefahrt',
        employeeFakeReceipt: {
            description: 'Mein Beleg für die Probefahrt!',
        },
        name: ({testDriveURL} = {}) => (testDriveURL ? `Mache eine [Probefahrt](${testDriveURL})` : 'Mache eine Probefahrt'),
    },
    welcome: 'Willkommen!',
    welcomeSignOffTitle: 'Es ist großartig, Sie kennenzulernen!',
    welcomeSignOffTitleManageTeam:
        'Sobald Sie die Aufgaben oben erledigt haben, können wir weitere Funktionen wie Genehmigungsworkflows und Regeln erkunden!',
    whatsYourName: 'Wie heißt du?',
    whereYouWork: 'Wo arbeitest du?',
    workEmail: {
        addWorkEmail: 'Arbeits-E-Mail hinzufügen',
        explanationModal: {
            descriptionOne: () => `Weiterleiten an ${CONST.EMAIL.RECEIPTS} zum Scannen`,
            descriptionThree: 'Nutzen Sie Tallivo ganz auf Sie zugeschnitten',
            descriptionTwo: 'Schließen Sie sich Ihren Kollegen an, die Tallivo bereits nutzen',
        },
        subtitle: 'Tallivo funktioniert am besten, wenn Sie Ihre Arbeits-E-Mail verbinden.',
        title: 'Wie lautet Ihre Arbeits-E-Mail?',
    },
    workEmailValidation: {
        magicCodeSent: ({workEmail}) =>
            `Bitte geben Sie den magischen Code ein, der an ${workEmail} gesendet wurde. Er sollte in ein bis zwei Minuten ankommen.`,
        title: 'Bestätigen Sie Ihre Arbeits-E-Mail-Adresse',
    },
    workEmailValidationError: {
        offline: 'Wir konnten Ihre Arbeits-E-Mail nicht hinzufügen, da Sie offline zu sein scheinen',
        publicEmail: () => `Bitte geben Sie eine gültige Arbeits-E-Mail von einer privaten Domain ein, z.B. ${EXAMPLE_WORK_EMAIL}`,
    },
    workspace: {
        createWorkspace: 'Arbeitsbereich erstellen',
        explanationModal: {
            descriptionOne: 'Belege verfolgen und ordnen',
            descriptionThree: 'Berichte erstellen und teilen',
            descriptionTwo: 'Ausgaben kategorisieren und mit Tags versehen',
        },
        subtitle:
            'Nutzen Sie leistungsstarke Werkzeuge, die Ihre Ausgabenverwaltung vereinfachen, alles an einem Ort. Mit einem Arbeitsbereich können Sie:',
        title: 'Bleiben Sie mit einem Arbeitsbereich organisiert.',
    },
    workspaceMemberList: ({employeeCount, policyOwner}) =>
        `${employeeCount} ${employeeCount > 1 ? 'Mitglieder' : 'Mitglied'} • ${policyOwner}`,
    workspaceYouMayJoin: ({domain, email}) =>
        `Jemand von ${domain} hat bereits einen Arbeitsbereich erstellt. Bitte geben Sie den magischen Code ein, der an ${email} gesendet wurde.`,
} satisfies TranslationTable['onboarding'];
