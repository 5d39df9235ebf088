/*
 * Supplies the Italian texts for onboarding: the setup questions, the welcome messages and the
 * starter tasks. Each task pairs a title with a description, and either may be a function that
 * receives links from the caller. Most descriptions hand an introduction, a list of steps and a
 * closing text to guide, so the step layout is shared and this code holds just the words. Some
 * closings add a walkthrough through video, and the accounting task looks up its own with
 * accountingVideoPath. Texts that need CONST values are functions, so those values are read when
 * the text is requested.
 */
import CONST from '@src/constants/CONST';
import {EXAMPLE_WORK_EMAIL} from '@src/languages/shared/contactDetails';
import {accountingVideoPath, guide, video} from '@src/languages/shared/taskGuides';
import type {TranslationTable} from '@src/languages/types';

/**
 * The employees keys are in text order, not size order: "1001+" comes second. A list built by
 * walking this object would therefore show the sizes out of sequence, so the order on screen has
 * to come from elsewhere. The visible labels use the Italian thousands separator, as in "1.000",
 * while the keys do not. The keys are identifiers and must stay as they are when the wording
 * changes.
 */
export const onboarding = {
    accounting: {
        none: 'Nessuno',
        other: 'Altro',
        title: 'Usi un software di contabilità?',
    },
    confirmWorkspace: {
        subtitle:
            'Crea uno spazio di lavoro per tenere traccia delle ricevute, rimborsare spese, gestire viaggi, creare report e altro ancora, tutto alla velocità della chat.',
        title: 'Conferma spazio di lavoro',
    },
    employees: {
        '1-10': '1-10 dipendenti',
        '1001+': 'Più di 1.000 dipendenti',
        '101-1000': '101-1.000 dipendenti',
        '11-50': '11-50 dipendenti',
        '51-100': '51-100 dipendenti',
        title: 'Quanti dipendenti hai?',
    },
    error: {
        requiredFirstName: 'Inserisci il tuo nome per continuare',
    },
    errorSelection: "Seleziona un'opzione per proseguire",
    explanationModal: {
        description:
            "Un'unica app per gestire le spese aziendali e personali alla velocità della chat. Provala e dicci cosa ne pensi. E questo è solo l'inizio!",
        secondaryDescription: 'Per tornare a Tallivo Classic, basta toccare la tua immagine del profilo > Vai a Tallivo Classic.',
        title: 'Benvenuto in Tallivo',
    },
    getStarted: 'Inizia',
    interestedFeatures: {
        featureYouMayBeInterestedIn: 'Abilita altre funzionalità:',
        featuresAlreadyEnabled: 'Ecco le nostre funzionalità più usate:',
        title: 'Quali funzionalità ti interessano?',
    },
    inviteMembers: {
        subtitle: 'Gestisci e condividi le tue spese con un commercialista o avvia un gruppo di viaggio con gli amici.',
        title: 'Invita membri',
    },
    // Says that the request was sent, not that it was accepted, so it suits the time before an
    // admin answers.
    joinRequestSent: ({workspaceName}) => `Abbiamo chiesto agli amministratori di ${workspaceName} di farti entrare.`,
    joinAWorkspace: 'Unisciti a uno spazio di lavoro',
    listOfWorkspaces: 'Ecco gli spazi di lavoro a cui puoi unirti. Se preferisci, puoi sempre farlo più tardi.',
    mergeBlockScreen: {
        // Repeats the address that could not be added, so the user can spot a typing mistake
        // before trying again in the settings.
        subtitle: ({workEmail}) =>
            `Non siamo riusciti ad aggiungere ${workEmail}. Riprova più tardi in Impostazioni o chatta con Valetor per assistenza.`,
        title: "Impossibile aggiungere l'email di lavoro",
    },
    messages: {
        onboardingAdminMessage: 'Scopri come gestire da amministratore lo spazio di lavoro del tuo team e inviare le tue spese.',
        onboardingChatSplitMessage: 'Dividere il conto con gli amici è facile come inviare un messaggio. Ecco come.',
        onboardingEmployerOrSubmitMessage: 'Farsi rimborsare è facile come inviare un messaggio. Vediamo le basi.',
        onboardingLookingAroundMessage:
            'Tallivo è noto soprattutto per la gestione di spese, viaggi e carte aziendali, ma facciamo molto di più. Dimmi cosa ti interessa e ti aiuterò a iniziare.',
        onboardingPersonalSpendMessage: 'Ecco come tenere traccia delle tue spese in pochi clic.',
        onboardingTrackWorkspaceMessage:
            '# Configuriamo tutto\n👋 Sono qui per aiutarti! Per cominciare, ho adattato le impostazioni del tuo spazio di lavoro alle ditte individuali e alle attività simili. Puoi modificarle facendo clic sul link qui sotto!\n\nEcco come tenere traccia delle tue spese in pochi clic:',
        onboardingManageTeamMessage:
            '# Benvenuto! Configuriamo il tuo spazio di lavoro\n👋 Ciao, sono il tuo specialista di configurazione. Segui i passaggi qui sotto per far partire il tuo team con Tallivo.',
        onboardingTestDriveReceiverMessage: '*Il tuo test drive di Tallivo è pronto! Inizia qui sotto.*',
    },
    progress: 'Avanzamento della configurazione',
    skip: 'Salta',
    peopleYouMayKnow: 'Ci sono già persone che potresti conoscere! Verifica la tua email per unirti a loro.',
    purpose: {
        errorBackButton: "Rispondi alle domande di configurazione per iniziare a usare l'app",
        errorContinue: 'Premi continua per configurare',
        newDeckEmployer: 'Essere rimborsato dal mio datore di lavoro',
        newDeckLookingAround: "Qualcos'altro",
        newDeckManageTeam: 'Gestisci le spese del mio team',
        newDeckPersonalSpend: 'Traccia e gestisci le spese',
        newDeckSplitChat: 'Chatta e dividi le spese con gli amici',
        title: 'Cosa vuoi fare oggi?',
    },
    tasks: {
        addAccountingIntegrationTask: {
            // Handles both a named integration and the generic "other" choice. The choice is
            // tested in the introduction, in the fourth step and again in the title, so a change
            // to one wording usually needs the same change in the rest.
            description: ({integrationName, workspaceAccountingLink}) => {
                // Looked up once and kept, because the closing text needs it twice: to decide
                // whether to show a video and to build its address.
                const videoPath = accountingVideoPath(integrationName);
                // For an integration called "Alfa" the introduction opens with "Collegati a Alfa"
                // and the fourth step reads "Trova Alfa."; for "other" both speak of "il tuo
                // software di contabilità". The image follows a blank line and is added only if a
                // path was found. The slash between host and path is written here, so the path is
                // expected without a leading one.
                return guide(
                    `${integrationName === CONST.ONBOARDING_ACCOUNTING_MAPPING.other ? 'Collega il tuo software di contabilità' : `Collegati a ${integrationName}`} per la codifica e la sincronizzazione automatiche delle spese che rendono la chiusura di fine mese un gioco da ragazzi.`,
                    [
                        'Fai clic su *Spazi di lavoro*.',
                        'Seleziona il tuo spazio di lavoro.',
                        'Fai clic su *Contabilità*.',
                        `Trova ${integrationName === CONST.ONBOARDING_ACCOUNTING_MAPPING.other ? 'il tuo software di contabilità' : integrationName}.`,
                        'Fai clic su *Connetti*.',
                    ],
                    `[Portami alla contabilità](${workspaceAccountingLink}).${videoPath ? `\n\n![Connetti a ${integrationName}](${CONST.CLOUDFRONT_URL}/${videoPath})` : ''}`,
                );
            },
            // The same test as in the description, but the name itself becomes the Markdown link
            // to the accounting page. Only the generic variant needs the article "il tuo" inside
            // the link.
            title: ({integrationName, workspaceAccountingLink}) =>
                integrationName === CONST.ONBOARDING_ACCOUNTING_MAPPING.other
                    ? `Collega [il tuo software di contabilità](${workspaceAccountingLink})`
                    : `Collegati a [${integrationName}](${workspaceAccountingLink})`,
        },
        addExpenseApprovalsTask: {
            // The order of the steps matters: workflows have to be enabled under "Più
            // funzionalità" before they can be opened, and approvals are switched on inside them.
            // The closing link therefore leads to the first of these pages.
            description: ({workspaceMoreFeaturesLink}) =>
                guide(
                    '*Aggiungi le approvazioni delle spese* per rivedere le spese del tuo team e tenerle sotto controllo.',
                    [
                        'Fai clic su *Spazi di lavoro*.',
                        'Seleziona il tuo spazio di lavoro.',
                        'Fai clic su *Più funzionalità*.',
                        'Abilita *Flussi di lavoro*.',
                        'Apri *Flussi di lavoro*.',
                        'Abilita *Aggiungi approvazioni*.',
                        'Sarai tu ad approvare le spese. Dopo aver invitato il team potrai scegliere un qualsiasi amministratore.',
                    ],
                    `[Vai a Più funzionalità](${workspaceMoreFeaturesLink}).`,
                ),
            title: 'Aggiungi approvazioni spese',
        },
        adminSubmitExpenseTask: {
            // Takes no arguments but is still a function, because the first step includes the
            // create button's symbol from CONST. The same symbol is used in the other tasks that
            // start from that button.
            description: () =>
                guide(
                    '*Invia una spesa* inserendo un importo o scansionando una ricevuta.',
                    [
                        `Fai clic sul pulsante ${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE}.`,
                        'Scegli *Crea spesa*.',
                        'Inserisci un importo o scansiona una ricevuta.',
                        'Conferma i dettagli.',
                        'Fai clic su *Crea*.',
                    ],
                    'E hai finito!',
                ),
            title: 'Invia una spesa',
        },
        combinedTrackSubmitExpenseTask: {
            // Shares its title and introduction with adminSubmitExpenseTask, but the fourth step
            // asks for the manager's email or phone number instead of a check of the details,
            // since this user has to say who receives the expense.
            description: () =>
                guide(
                    '*Invia una spesa* inserendo un importo o scansionando una ricevuta.',
                    [
                        `Fai clic sul pulsante ${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE}.`,
                        'Scegli *Crea spesa*.',
                        'Inserisci un importo o scansiona una ricevuta.',
                        "Aggiungi l'email o il numero di telefono del tuo responsabile.",
                        'Fai clic su *Crea*.',
                    ],
                    'E hai finito!',
                ),
            title: 'Invia una spesa',
        },
        connectCorporateCardTask: {
            // The steps describe the way by hand, and the closing link is a shortcut to the same
            // card page, so both should name the page alike.
            description: ({corporateCardLink}) =>
                guide(
                    '*Collega la tua carta aziendale* per importare e codificare le spese automaticamente.',
                    [
                        'Fai clic su *Spazi di lavoro*.',
                        'Seleziona il tuo spazio di lavoro.',
                        'Fai clic su *Carte aziendali*.',
                        'Segui le istruzioni per collegare la carta.',
                    ],
                    `[Portami a collegare le mie carte aziendali](${corporateCardLink}).`,
                ),
            // Uses the same link as the description, so the user can go there without opening the
            // task.
            title: ({corporateCardLink}) => `Collega [la tua carta aziendale](${corporateCardLink})`,
        },
        createReportTask: {
            // The report is created first and the expense is added from inside it, the reverse of
            // the submit tasks, which start from the expense.
            description: () =>
                guide(
                    '*Crea un report* per raggruppare le spese e inviarle insieme.',
                    [
                        `Fai clic sul pulsante ${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE}.`,
                        'Scegli *Crea report*.',
                        'Fai clic su *Aggiungi spesa*.',
                        'Aggiungi la tua prima spesa.',
                    ],
                    'E hai finito!',
                ),
            title: 'Crea il tuo primo report',
        },
        createTestDriveAdminWorkspaceTask: {
            description: "Crea uno spazio di lavoro e definisci le impostazioni con l'aiuto del tuo specialista di configurazione!",
            // Only the verb is linked, and it leads to the confirmation of a new workspace, not to
            // the settings of an existing one.
            title: ({workspaceConfirmationLink}) => `[Crea](${workspaceConfirmationLink}) uno spazio di lavoro`,
        },
        createWorkspaceTask: {
            // The single step is still wrapped in a list, because that is the form guide is given
            // its steps in. The closing text says the workspace is ready, so the link has to point
            // to one that already exists.
            description: ({workspaceSettingsLink}) =>
                guide(
                    '*Crea uno spazio di lavoro* per tracciare spese, scansionare ricevute, chattare e altro ancora.',
                    ['Fai clic su *Spazi di lavoro* > *Nuovo spazio di lavoro*.'],
                    `*Il tuo nuovo spazio di lavoro è pronto!* [Dai un'occhiata](${workspaceSettingsLink}).`,
                ),
            // Links to the settings of the workspace, the same target as in the description.
            title: ({workspaceSettingsLink}) => `Crea uno [spazio di lavoro](${workspaceSettingsLink})`,
        },
        inviteAccountantTask: {
            // Follows the same path as inviteTeamTask, through the members page, but asks for one
            // email address only.
            description: ({workspaceMembersLink}) =>
                guide(
                    '*Invita il tuo commercialista* a collaborare nel tuo spazio di lavoro e a gestire le spese aziendali.',
                    [
                        'Fai clic su *Spazi di lavoro*.',
                        'Seleziona il tuo spazio di lavoro.',
                        'Fai clic su *Membri*.',
                        'Fai clic su *Invita membro*.',
                        "Inserisci l'indirizzo email del tuo commercialista.",
                    ],
                    `[Invita il tuo commercialista ora](${workspaceMembersLink}).`,
                ),
            // The link covers the word for the accountant, yet it opens the members page where the
            // invitation is made.
            title: ({workspaceMembersLink}) => `Invita il tuo [commercialista](${workspaceMembersLink})`,
        },
        inviteTeamTask: {
            // The closing text joins a link and a walkthrough. The blank line between them starts
            // a new Markdown paragraph and keeps the video off the line of the link. The first
            // argument of video is translated; the second is a file name and must not be.
            description: ({workspaceMembersLink}) =>
                guide(
                    '*Invita il tuo team* su Tallivo, così potrà iniziare oggi stesso a tracciare le spese.',
                    [
                        'Fai clic su *Spazi di lavoro*.',
                        'Seleziona il tuo spazio di lavoro.',
                        'Fai clic su *Membri* > *Invita membro*.',
                        'Inserisci email o numeri di telefono.',
                        'Se vuoi, aggiungi un messaggio di invito personalizzato!',
                    ],
                    `[Portami ai membri dello spazio di lavoro](${workspaceMembersLink}).\n\n${video('Invita il tuo team', 'walkthrough-invite_members-v2.mp4')}`,
                ),
            // Leads to the members page, like the link that closes the description.
            title: ({workspaceMembersLink}) => `Invita [il tuo team](${workspaceMembersLink})`,
        },
        reviewWorkspaceSettingsTask: {
            // Built by hand instead of through guide, so the numbers are part of the strings.
            // Adding or moving a step means renumbering the others and correcting "tre passaggi"
            // in the first line. The join puts each entry on its own line.
            description: ({workspaceSettingsLink}) =>
                [
                    '*Rivedi e aggiorna le impostazioni dello spazio di lavoro* in tre passaggi:',
                    '1. Clicca su Spazi di lavoro.',
                    '2. Seleziona il tuo spazio di lavoro.',
                    '3. Rivedi e aggiorna le impostazioni.',
                    `[Vai al tuo spazio di lavoro.](${workspaceSettingsLink})`,
                ].join('\n'),
            // Uses the link that also closes the description, so both open the same settings.
            title: ({workspaceSettingsLink}) => `Rivedi le [impostazioni dello spazio di lavoro](${workspaceSettingsLink})`,
        },
        setupCategoriesAndTags: {
            // Offers two routes, automatic import through accounting software or setup by hand,
            // and so needs two links. It is plain text without steps; the single-purpose tasks
            // below give the detailed instructions.
            description: ({workspaceCategoriesLink, workspaceAccountingLink}) =>
                `*Configura categorie e tag*, così il tuo team potrà codificare le spese e rendicontarle facilmente.\n\nImportali automaticamente [collegando il tuo software di contabilità](${workspaceAccountingLink}) oppure configurali a mano nelle [impostazioni dello spazio di lavoro](${workspaceCategoriesLink}).`,
            // Takes the tags link, which the description does not use, while the description takes
            // the accounting link. The caller has to supply all three links for the task to be
            // complete.
            title: ({workspaceCategoriesLink, workspaceTagsLink}) =>
                `Configura [categorie](${workspaceCategoriesLink}) e [tag](${workspaceTagsLink})`,
        },
        setupCategoriesTask: {
            // Covers both sides of the setup, switching off categories that are not needed and
            // adding new ones, and closes with a link to that page followed by a walkthrough.
            description: ({workspaceCategoriesLink}) =>
                guide(
                    '*Configura le categorie*, così il tuo team potrà codificare le spese e rendicontarle facilmente.',
                    [
                        'Fai clic su *Spazi di lavoro*.',
                        'Seleziona il tuo spazio di lavoro.',
                        'Fai clic su *Categorie*.',
                        'Disabilita le categorie che non ti servono.',
                        'Aggiungi le tue categorie in alto a destra.',
                    ],
                    `[Vai alle impostazioni delle categorie dello spazio di lavoro](${workspaceCategoriesLink}).\n\n${video('Configura le categorie', 'walkthrough-categories-v2.mp4')}`,
                ),
            // Points straight to the categories, the page that the description's steps lead to.
            title: ({workspaceCategoriesLink}) => `Configura le [categorie](${workspaceCategoriesLink})`,
        },
        setupTagsTask: {
            // Tags have to be enabled under "Più funzionalità" before their page can be opened, so
            // the description links there and not to the tags themselves.
            description: ({workspaceMoreFeaturesLink}) =>
                guide(
                    '*Usa i tag* per aggiungere alle spese dettagli come progetti, clienti, località e dipartimenti.',
                    [
                        'Fai clic su *Spazi di lavoro*.',
                        'Seleziona il tuo spazio di lavoro.',
                        'Fai clic su *Più funzionalità*.',
                        'Abilita *Tag*.',
                        'Apri *Tag* nelle impostazioni dello spazio di lavoro.',
                        'Fai clic su *+ Aggiungi tag* per creare i tuoi.',
                    ],
                    `[Vai a Più funzionalità](${workspaceMoreFeaturesLink}).\n\n${video('Configura i tag', 'walkthrough-tags-v2.mp4')}`,
                ),
            // Links to the tags page, unlike the description, so this task needs two different
            // links from the caller.
            title: ({workspaceTagsLink}) => `Configura i [tag](${workspaceTagsLink})`,
        },
        splitExpenseTask: {
            // The split starts from a chat: the people are chosen first, and the expense is then
            // created inside the conversation through its own plus button, not the global one.
            description: () =>
                guide(
                    '*Dividi le spese* con una o più persone.',
                    [
                        `Fai clic sul pulsante ${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE}.`,
                        'Scegli *Avvia chat*.',
                        'Inserisci email o numeri di telefono.',
                        'Fai clic sul pulsante grigio *+* nella chat > *Dividi spesa*.',
                        'Crea la spesa scegliendo *Manuale*, *Scansiona* o *Distanza*.',
                    ],
                    'Aggiungi pure altri dettagli, oppure inviala subito. È ora di farti rimborsare!',
                ),
            title: 'Dividi una spesa',
        },
        startChatTask: {
            // The closing text has two paragraphs, one on the invitation for people who are new
            // and one on replying by email or SMS, separated by a blank line.
            description: () =>
                guide(
                    '*Avvia una chat* con chiunque, usando la sua email o il suo numero di telefono.',
                    [
                        `Fai clic sul pulsante ${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE}.`,
                        'Scegli *Avvia chat*.',
                        "Inserisci un'email o un numero di telefono.",
                    ],
                    "Se non usa ancora Tallivo, riceverà automaticamente un invito.\n\nOgni chat diventa anche un'email o un SMS a cui può rispondere direttamente.",
                ),
            title: 'Avvia una chat',
        },
        testDriveAdminTask: {
            // One linked sentence is enough here, because the tour itself does the explaining; no
            // steps are passed to guide.
            description: ({testDriveURL}) =>
                `[Fai un breve tour del prodotto](${testDriveURL}) per scoprire perché Tallivo è il modo più rapido di gestire le spese.`,
            title: ({testDriveURL}) => `Fai un [test drive](${testDriveURL})`,
        },
        testDriveEmployeeTask: {
            // Has the same wording as the admin title; the two tasks differ only in their
            // descriptions.
            title: ({testDriveURL}) => `Fai un [test drive](${testDriveURL})`,
            description: ({testDriveURL}) =>
                `Mettici alla prova con un [test drive](${testDriveURL}) e scopri come si gestiscono le spese.`,
        },
        trackExpenseTask: {
            // Uses the same button and menu entry as the submit tasks. What makes this tracking is
            // the fourth step, where the user picks the personal space instead of a recipient.
            description: () =>
                guide(
                    '*Monitora una spesa* in qualsiasi valuta, con o senza ricevuta.',
                    [
                        `Fai clic sul pulsante ${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE}.`,
                        'Scegli *Crea spesa*.',
                        'Inserisci un importo o scansiona una ricevuta.',
                        'Scegli il tuo spazio *personale*.',
                        'Fai clic su *Crea*.',
                    ],
                    'E hai finito! Sì, è così semplice.',
                ),
            title: 'Monitora una spesa',
        },
    },
    testDrive: {
        embeddedDemoIframeTitle: 'Test Drive',
        employeeFakeReceipt: {
            description: 'La mia ricevuta del test drive!',
        },
        // With a URL the text is a Markdown link; with none, or an empty one, it is the plain "Fai
        // un test drive", so no link with an empty target appears. The default object also allows
        // a call without arguments.
        name: ({testDriveURL} = {}) => (testDriveURL ? `Fai un [test drive](${testDriveURL})` : 'Fai un test drive'),
    },
    welcome: 'Benvenuto!',
    welcomeSignOffTitle: 'Piacere di conoscerti!',
    welcomeSignOffTitleManageTeam:
        'Quando avrai completato le attività qui sopra, potremo esplorare altre funzionalità, come i flussi di approvazione e le regole!',
    whatsYourName: 'Come ti chiami?',
    whereYouWork: 'Dove lavori?',
    workEmail: {
        addWorkEmail: 'Aggiungi email di lavoro',
        explanationModal: {
            // The three descriptions are numbered by name, but in the object Three comes before
            // Two. Display them by key and not by position. This one is a function because it
            // reads the receipts address from CONST.
            descriptionOne: () => `Inoltra a ${CONST.EMAIL.RECEIPTS} per la scansione`,
            descriptionThree: "Goditi un'esperienza più personalizzata",
            descriptionTwo: 'Unisciti ai colleghi che usano già Tallivo',
        },
        subtitle: 'Tallivo dà il meglio se colleghi la tua email di lavoro.',
        title: 'Qual è la tua email di lavoro?',
    },
    workEmailValidation: {
        // Repeats the address the code went to, so the user can notice a wrong one while waiting.
        magicCodeSent: ({workEmail}) => `Inserisci il codice magico inviato a ${workEmail}. Dovrebbe arrivare tra un minuto o due.`,
        title: 'Verifica la tua email di lavoro',
    },
    workEmailValidationError: {
        offline: 'Non siamo riusciti ad aggiungere la tua email di lavoro perché sembra che tu sia offline',
        // The sample address comes from a shared module and is not written into the sentence, so
        // it can be changed without touching the translation.
        publicEmail: () => `Inserisci un'email di lavoro valida di un dominio privato, ad esempio ${EXAMPLE_WORK_EMAIL}`,
    },
    workspace: {
        createWorkspace: 'Crea spazio di lavoro',
        explanationModal: {
            descriptionOne: 'Tracciare e organizzare le ricevute',
            descriptionThree: 'Creare e condividere report',
            descriptionTwo: 'Assegnare categorie e tag alle spese',
        },
        subtitle:
            'Sblocca strumenti potenti per semplificare la gestione delle spese, tutto in un unico posto. Con uno spazio di lavoro puoi:',
        title: 'Tieni tutto in ordine con uno spazio di lavoro',
    },
    // The noun follows the count: 5 gives "5 membri" and 1 gives "1 membro". The count is printed
    // as received, without thousands separators, and the owner follows after the dot.
    workspaceMemberList: ({employeeCount, policyOwner}) => `${employeeCount} ${employeeCount > 1 ? 'membri' : 'membro'} • ${policyOwner}`,
    // Needs two different values: the domain shows why the workspace is suggested, and the email
    // tells the user which inbox holds the code.
    workspaceYouMayJoin: ({domain, email}) =>
        `Qualcuno da ${domain} ha già creato uno spazio di lavoro. Inserisci il codice magico inviato a ${email}.`,
} satisfies TranslationTable['onboarding'];
