/*
 * Supplies the Polish text of the onboarding flow: questions, error messages, setup tasks, the
 * test drive and the workspace prompts. Fixed wording is held as plain strings, while entries that
 * need a name, an address, a link or a shared constant are functions that build their string when
 * called. Most task descriptions pass an intro, an array of steps and a closing line to the shared
 * guide helper, and a few append a video to the closing line. The functions keep no state and do
 * not call one another, so they can run in any order.
 */
import CONST from '@src/constants/CONST';
import {EXAMPLE_WORK_EMAIL} from '@src/languages/shared/contactDetails';
import {accountingVideoPath, guide, video} from '@src/languages/shared/taskGuides';
import type {TranslationTable} from '@src/languages/types';

/**
 * The satisfies check at the end compares keys and value shapes with TranslationTable without
 * widening the inferred type. It also gives the callbacks their parameter types, which is why no
 * parameter is annotated here. Keys, including quoted ones such as '1001+', must stay as the table
 * spells them; only the values are translated.
 */
export const onboarding = {
    accounting: {
        none: 'Żadne',
        other: 'Inne',
        title: 'Czy korzystasz z oprogramowania księgowego?',
    },
    confirmWorkspace: {
        subtitle:
            'Utwórz przestrzeń roboczą, aby śledzić paragony, zwracać koszty, zarządzać podróżami, tworzyć raporty i nie tylko — wszystko z prędkością czatu.',
        title: 'Potwierdź przestrzeń roboczą',
    },
    employees: {
        '1-10': '1-10 pracowników',
        '1001+': 'Ponad 1 000 pracowników',
        '101-1000': '101-1 000 pracowników',
        '11-50': '11-50 pracowników',
        '51-100': '51-100 pracowników',
        title: 'Ilu masz pracowników?',
    },
    error: {
        requiredFirstName: 'Wprowadź swoje imię, aby kontynuować',
    },
    errorSelection: 'Wybierz opcję, aby przejść dalej',
    explanationModal: {
        description:
            'Jedna aplikacja do wydatków firmowych i prywatnych, działająca z prędkością czatu. Wypróbuj ją i daj nam znać, co myślisz. Wkrótce jeszcze więcej!',
        secondaryDescription:
            'Aby przełączyć się z powrotem na Tallivo Classic, wystarczy stuknąć swoje zdjęcie profilowe > Przejdź do Tallivo Classic.',
        title: 'Witamy w Tallivo',
    },
    getStarted: 'Rozpocznij',
    interestedFeatures: {
        featureYouMayBeInterestedIn: 'Włącz dodatkowe funkcje:',
        featuresAlreadyEnabled: 'Oto nasze najpopularniejsze funkcje:',
        title: 'Jakie funkcje Cię interesują?',
    },
    inviteMembers: {
        subtitle: 'Zarządzaj i udostępniaj swoje wydatki księgowemu lub rozpocznij grupę podróżniczą z przyjaciółmi.',
        title: 'Zaproś członków',
    },
    // The noun "przestrzeni" already carries the grammatical case, so the workspace name can
    // follow it uninflected. A name of "Alfa" gives "Poprosiliśmy administratorów przestrzeni Alfa
    // o dodanie Cię."
    joinRequestSent: ({workspaceName}) => `Poprosiliśmy administratorów przestrzeni ${workspaceName} o dodanie Cię.`,
    joinAWorkspace: 'Dołącz do przestrzeni roboczej',
    listOfWorkspaces: 'Oto przestrzenie robocze, do których możesz dołączyć. Bez obaw, możesz to zrobić także później.',
    mergeBlockScreen: {
        // The address is inserted exactly as passed, so the user can see which one could not be
        // added.
        subtitle: ({workEmail}) =>
            `Nie mogliśmy dodać ${workEmail}. Spróbuj ponownie później w Ustawieniach lub skontaktuj się z Valetor, aby uzyskać pomoc.`,
        title: 'Nie udało się dodać służbowego e-maila',
    },
    messages: {
        onboardingAdminMessage: 'Dowiedz się, jak zarządzać przestrzenią roboczą zespołu jako administrator i przesyłać własne wydatki.',
        onboardingChatSplitMessage: 'Dzielenie rachunków ze znajomymi jest tak proste jak wysłanie wiadomości. Oto jak to zrobić.',
        onboardingEmployerOrSubmitMessage: 'Odzyskanie pieniędzy jest tak proste jak wysłanie wiadomości. Przejdźmy przez podstawy.',
        onboardingLookingAroundMessage:
            'Tallivo znane jest głównie z obsługi wydatków, podróży i kart służbowych, ale potrafimy znacznie więcej. Napisz, co Cię interesuje, a pomogę Ci zacząć.',
        onboardingPersonalSpendMessage: 'Oto jak śledzić wydatki kilkoma kliknięciami.',
        onboardingTrackWorkspaceMessage:
            '# Zacznijmy od konfiguracji\n👋 Chętnie pomogę! Na początek ustawienia Twojej przestrzeni roboczej zostały dopasowane do jednoosobowych działalności i podobnych firm. Możesz je zmienić, klikając poniższy link!\n\nOto jak śledzić wydatki kilkoma kliknięciami:',
        onboardingManageTeamMessage:
            '# Witamy! Skonfigurujmy Twoją przestrzeń roboczą\n👋 Cześć, jestem Twoim specjalistą ds. konfiguracji. Wykonaj poniższe kroki, aby Twój zespół mógł zacząć korzystać z Tallivo.\n',
        onboardingTestDriveReceiverMessage: '*Twoja jazda próbna z Tallivo jest gotowa! Zacznij poniżej.*',
    },
    progress: 'Postęp konfiguracji',
    skip: 'Pomiń',
    peopleYouMayKnow: 'Osoby, które możesz znać, już tu są! Zweryfikuj swój e-mail, aby do nich dołączyć.',
    purpose: {
        errorBackButton: 'Odpowiedz na pytania konfiguracyjne, aby zacząć korzystać z aplikacji',
        errorContinue: 'Proszę nacisnąć „kontynuuj”, aby rozpocząć konfigurację.',
        newDeckEmployer: 'Otrzymaj zwrot od mojego pracodawcy',
        newDeckLookingAround: 'Coś innego',
        newDeckManageTeam: 'Zarządzaj wydatkami mojego zespołu',
        newDeckPersonalSpend: 'Śledź i planuj wydatki',
        newDeckSplitChat: 'Czat i dzielenie wydatków z przyjaciółmi',
        title: 'Co chcesz dziś zrobić?',
    },
    tasks: {
        addAccountingIntegrationTask: {
            // The mapping's "other" value has no product name worth showing, so the intro and the
            // fourth step swap in the generic "swój program księgowy" for it. The title makes the
            // same comparison; change all of them together, or the task will name the software in
            // one place and not in another.
            description: ({integrationName, workspaceAccountingLink}) => {
                // Looked up once because the result is used twice below: as the test for whether a
                // video exists and as the last part of its URL.
                const videoPath = accountingVideoPath(integrationName);
                // The closing line grows only when videoPath is truthy. In that case a blank line
                // and an image-style link under CONST.CLOUDFRONT_URL follow the accounting link;
                // otherwise an empty string is added, so the message ends after the link's full
                // stop and no broken media link appears.
                return guide(
                    `${integrationName === CONST.ONBOARDING_ACCOUNTING_MAPPING.other ? 'Połącz swój program księgowy' : `Połącz się z ${integrationName}`}, aby umożliwić automatyczne kategoryzowanie wydatków i synchronizację, co ułatwia zamknięcie miesiąca.`,
                    [
                        'Kliknij *Przestrzenie robocze*.',
                        'Wybierz swoją przestrzeń roboczą.',
                        'Kliknij *Księgowość*.',
                        `Znajdź ${integrationName === CONST.ONBOARDING_ACCOUNTING_MAPPING.other ? 'swój program księgowy' : integrationName}.`,
                        'Kliknij *Połącz*.',
                    ],
                    `[Przejdź do księgowości](${workspaceAccountingLink}).${videoPath ? `\n\n![Połącz z ${integrationName}](${CONST.CLOUDFRONT_URL}/${videoPath})` : ''}`,
                );
            },
            // The two branches need different verbs: the generic phrase is the direct object of
            // "Połącz", while a product name follows "Połącz się z". In both, only the bracketed
            // part becomes the link text.
            title: ({integrationName, workspaceAccountingLink}) =>
                integrationName === CONST.ONBOARDING_ACCOUNTING_MAPPING.other
                    ? `Połącz [swój program księgowy](${workspaceAccountingLink})`
                    : `Połącz się z [${integrationName}](${workspaceAccountingLink})`,
        },
        addExpenseApprovalsTask: {
            // The link leads to the More features page because workflows are switched on there.
            // The step order matters: *Przepływy pracy* is enabled in step four before step five
            // opens it, and approvals are turned on inside it after that.
            description: ({workspaceMoreFeaturesLink}) =>
                guide(
                    '*Dodaj zatwierdzanie wydatków*, aby sprawdzać wydatki zespołu i mieć je pod kontrolą.\n\nOto jak:',
                    [
                        'Otwórz *Przestrzenie robocze*.',
                        'Wybierz swoją przestrzeń roboczą.',
                        'Kliknij *Więcej funkcji*.',
                        'Włącz *Przepływy pracy*.',
                        'Otwórz *Przepływy pracy* w edytorze przestrzeni roboczej.',
                        'Włącz *Dodaj zatwierdzenia*.',
                        'Domyślnie to Ty będziesz zatwierdzać wydatki. Po zaproszeniu zespołu możesz przekazać to dowolnemu administratorowi.',
                    ],
                    `[Przejdź do Więcej funkcji](${workspaceMoreFeaturesLink}).`,
                ),
            title: 'Dodaj zatwierdzanie wydatków',
        },
        adminSubmitExpenseTask: {
            // Takes no values, yet stays a function, so the create-button emoji is read from CONST
            // when the text is requested and not when the module loads. The fourth step only
            // confirms the details, unlike combinedTrackSubmitExpenseTask, which asks for a
            // recipient there.
            description: () =>
                guide(
                    '*Zgłoś wydatek*, wprowadzając kwotę lub skanując paragon.',
                    [
                        `Kliknij przycisk ${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE}.`,
                        'Wybierz *Utwórz wydatek*.',
                        'Wprowadź kwotę lub zeskanuj paragon.',
                        'Potwierdź szczegóły.',
                        'Kliknij *Utwórz*.',
                    ],
                    'I gotowe!',
                ),
            title: 'Prześlij wydatek',
        },
        combinedTrackSubmitExpenseTask: {
            // Shares its title and most steps with adminSubmitExpenseTask, but its fourth step
            // asks for the e-mail or phone number of the user's superior. Wording changes to the
            // common steps need making in both places.
            description: () =>
                guide(
                    '*Dodaj wydatek*, wprowadzając kwotę lub skanując paragon.',
                    [
                        `Kliknij przycisk ${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE}.`,
                        'Wybierz *Utwórz wydatek*.',
                        'Wprowadź kwotę lub zeskanuj paragon.',
                        'Dodaj adres e-mail lub numer telefonu przełożonego.',
                        'Kliknij *Utwórz*.',
                    ],
                    'I gotowe!',
                ),
            title: 'Prześlij wydatek',
        },
        connectCorporateCardTask: {
            // Steps go to guide as bare sentences without numbers. The closing line carries the
            // link, so the user can jump straight to the card setup and skip the navigation steps.
            description: ({corporateCardLink}) =>
                guide(
                    'Połącz kartę służbową, aby automatycznie importować i kategoryzować wydatki.',
                    [
                        'Kliknij *Przestrzenie robocze*.',
                        'Wybierz swoją przestrzeń roboczą.',
                        'Kliknij *Karty firmowe*.',
                        'Postępuj zgodnie z instrukcjami, aby połączyć kartę.',
                    ],
                    `[Przejdź do połączenia moich kart służbowych](${corporateCardLink}).`,
                ),
            // Square brackets hold the visible link text and parentheses hold the target, so a
            // translator may reword the former but must leave the placeholder in the latter.
            title: ({corporateCardLink}) => `Połącz [swoją kartę służbową](${corporateCardLink})`,
        },
        createReportTask: {
            // The report is created in step two before any expense exists; steps three and four
            // then add the first one to it.
            description: () =>
                guide(
                    'Oto jak utworzyć raport:',
                    [
                        `Kliknij przycisk ${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE}.`,
                        'Wybierz *Utwórz raport*.',
                        'Kliknij *Dodaj wydatek*.',
                        'Dodaj swój pierwszy wydatek.',
                    ],
                    'I gotowe!',
                ),
            title: 'Utwórz swój pierwszy raport',
        },
        createTestDriveAdminWorkspaceTask: {
            description: 'Utwórz przestrzeń roboczą i skonfiguruj ją z pomocą specjalisty ds. konfiguracji!',
            // Only the verb is linked, and the rest of the title stays plain text. The description
            // above needs no values, so it is a plain string and not a function.
            title: ({workspaceConfirmationLink}) => `[Utwórz](${workspaceConfirmationLink}) przestrzeń roboczą`,
        },
        createWorkspaceTask: {
            // The only step is still wrapped in an array, matching the other guide calls. The
            // closing line speaks of a workspace that is already there, so workspaceSettingsLink
            // has to point at an existing one.
            description: ({workspaceSettingsLink}) =>
                guide(
                    '*Utwórz przestrzeń roboczą*, aby śledzić wydatki, skanować paragony, rozmawiać i nie tylko.',
                    ['Kliknij *Przestrzenie robocze* > *Nowa przestrzeń robocza*.'],
                    `*Twoja nowa przestrzeń robocza jest gotowa!* [Zobacz](${workspaceSettingsLink}).`,
                ),
            // Uses the same settings link as the description, so title and closing line open the
            // same place.
            title: ({workspaceSettingsLink}) => `Utwórz [przestrzeń roboczą](${workspaceSettingsLink})`,
        },
        inviteAccountantTask: {
            // The last step asks for one e-mail address only, whereas inviteTeamTask accepts
            // several addresses or phone numbers. Both tasks link to the members page.
            description: ({workspaceMembersLink}) =>
                guide(
                    '*Zaproś swojego księgowego*, aby współpracować w przestrzeni roboczej i zarządzać wydatkami firmy.',
                    [
                        'Kliknij *Przestrzenie robocze*.',
                        'Wybierz swoją przestrzeń roboczą.',
                        'Kliknij *Członkowie*.',
                        'Kliknij *Zaproś członka*.',
                        'Wprowadź adres e-mail księgowego.',
                    ],
                    `[Zaproś swojego księgowego teraz](${workspaceMembersLink}).`,
                ),
            // The link covers just the word for the accountant, which is already in the case that
            // "Zaproś" requires; keep the inflected form inside the brackets.
            title: ({workspaceMembersLink}) => `Zaproś swojego [księgowego](${workspaceMembersLink})`,
        },
        inviteTeamTask: {
            // The closing argument joins two pieces: the members link, then a blank line and the
            // result of the video helper. That helper gets a translated caption and a file name;
            // the file name identifies the media and must not be translated.
            description: ({workspaceMembersLink}) =>
                guide(
                    '*Zaproś swój zespół* do Tallivo, aby już dziś mógł śledzić wydatki.',
                    [
                        'Kliknij *Przestrzenie robocze*.',
                        'Wybierz swoją przestrzeń roboczą.',
                        'Kliknij *Członkowie* > *Zaproś członka*.',
                        'Wprowadź adresy e-mail lub numery telefonów.',
                        'Jeśli chcesz, dodaj własną wiadomość do zaproszenia!',
                    ],
                    `[Przejdź do członków przestrzeni roboczej](${workspaceMembersLink}).\n\n${video('Zaproś swój zespół', 'walkthrough-invite_members-v2.mp4')}`,
                ),
            // Here the link text is the whole phrase "swój zespół", so the pronoun sits inside the
            // brackets, unlike in the accountant title.
            title: ({workspaceMembersLink}) => `Zaproś [swój zespół](${workspaceMembersLink})`,
        },
        reviewWorkspaceSettingsTask: {
            // Builds its list by hand instead of calling guide: the numbers are part of the
            // strings and join puts one newline between the lines. Adding or moving a step
            // therefore means renumbering the rest, and the intro and link must stay first and
            // last.
            description: ({workspaceSettingsLink}) =>
                [
                    'Oto jak przejrzeć i zaktualizować ustawienia przestrzeni roboczej:',
                    '1. Kliknij Przestrzenie robocze.',
                    '2. Wybierz swoją przestrzeń roboczą.',
                    '3. Przejrzyj i zaktualizuj ustawienia.',
                    `[Przejdź do swojej przestrzeni roboczej.](${workspaceSettingsLink})`,
                ].join('\n'),
            // The link text is the full name of the settings page, and the target is the same one
            // the description ends with.
            title: ({workspaceSettingsLink}) => `Przejrzyj [ustawienia przestrzeni roboczej](${workspaceSettingsLink})`,
        },
        setupCategoriesAndTags: {
            // Offers two routes in one paragraph, so there is no step list: importing through the
            // accounting link, or manual setup through the categories link. The tags link is used
            // only by the title.
            description: ({workspaceCategoriesLink, workspaceAccountingLink}) =>
                `*Skonfiguruj kategorie i tagi*, aby zespół mógł opisywać wydatki i ułatwić raportowanie.\n\nZaimportuj je automatycznie, [łącząc swoje oprogramowanie księgowe](${workspaceAccountingLink}), lub skonfiguruj ręcznie w [ustawieniach przestrzeni roboczej](${workspaceCategoriesLink}).`,
            // Carries two separate links, and each needs its own target: categories first, then
            // tags. Reordering the words means moving each bracketed text together with its
            // parentheses.
            title: ({workspaceCategoriesLink, workspaceTagsLink}) =>
                `Skonfiguruj [kategorie](${workspaceCategoriesLink}) i [tagi](${workspaceTagsLink})`,
        },
        setupCategoriesTask: {
            // Covers categories alone, unlike setupCategoriesAndTags, and goes through them step
            // by step. Unneeded categories are switched off before new ones are added. The closing
            // line pairs the settings link with a video, separated by a blank line.
            description: ({workspaceCategoriesLink}) =>
                guide(
                    '*Skonfiguruj kategorie*, aby zespół mógł opisywać wydatki i ułatwić raportowanie.',
                    [
                        'Kliknij *Przestrzenie robocze*.',
                        'Wybierz swoją przestrzeń roboczą.',
                        'Kliknij *Kategorie*.',
                        'Wyłącz kategorie, których nie potrzebujesz.',
                        'Dodaj własne kategorie w prawym górnym rogu.',
                    ],
                    `[Przejdź do ustawień kategorii przestrzeni roboczej](${workspaceCategoriesLink}).\n\n${video('Skonfiguruj kategorie', 'walkthrough-categories-v2.mp4')}`,
                ),
            // Title and description both use workspaceCategoriesLink, so either one leads to the
            // same page.
            title: ({workspaceCategoriesLink}) => `Skonfiguruj [kategorie](${workspaceCategoriesLink})`,
        },
        setupTagsTask: {
            // Tags are turned on under More features before they can be opened in the editor, so
            // the closing link uses workspaceMoreFeaturesLink. The title of the same task uses
            // workspaceTagsLink instead; a caller has to supply the right link to each.
            description: ({workspaceMoreFeaturesLink}) =>
                guide(
                    'Używaj tagów, aby dodawać do wydatków szczegóły, takie jak projekty, klienci, lokalizacje i działy.',
                    [
                        'Kliknij *Przestrzenie robocze*.',
                        'Wybierz swoją przestrzeń roboczą.',
                        'Kliknij *Więcej funkcji*.',
                        'Włącz *Tagi*.',
                        'Otwórz *Tagi* w edytorze przestrzeni roboczej.',
                        'Kliknij *Dodaj tag*, aby utworzyć własny tag.',
                    ],
                    `[Przejdź do Więcej funkcji](${workspaceMoreFeaturesLink}).\n\n${video('Skonfiguruj tagi', 'walkthrough-tags-v2.mp4')}`,
                ),
            // Points directly at the tags page, not at the page where the feature is enabled.
            title: ({workspaceTagsLink}) => `Skonfiguruj [tagi](${workspaceTagsLink})`,
        },
        splitExpenseTask: {
            // The expense is split from within a chat, so the steps first start one and add
            // people, and only then use the *+* button. The button names between asterisks refer
            // to labels in the app and should match their Polish wording.
            description: () =>
                guide(
                    '*Podziel wydatki* z jedną lub kilkoma osobami.',
                    [
                        `Kliknij przycisk ${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE}.`,
                        'Wybierz *Rozpocznij czat*.',
                        'Wprowadź adresy e-mail lub numery telefonów.',
                        'Kliknij szary przycisk *+* na czacie > *Podziel wydatek*.',
                        'Utwórz wydatek, wybierając *Ręcznie*, *Skan* lub *Dystans*.',
                    ],
                    'Możesz dodać więcej szczegółów albo od razu wysłać. Czas odzyskać pieniądze!',
                ),
            title: 'Podziel wydatek',
        },
        startChatTask: {
            // The first two steps match those of splitExpenseTask. The closing argument holds two
            // paragraphs parted by a blank line: the first covers people without an account, the
            // second how messages reach them.
            description: () =>
                guide(
                    '*Rozpocznij czat* z dowolną osobą, podając jej adres e-mail lub numer telefonu.',
                    [
                        `Kliknij przycisk ${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE}.`,
                        'Wybierz *Rozpocznij czat*.',
                        'Wprowadź adres e-mail lub numer telefonu.',
                    ],
                    'Jeśli ta osoba nie korzysta jeszcze z Tallivo, automatycznie otrzyma zaproszenie.\n\nKażda wiadomość trafi do niej także jako e-mail lub SMS, na który może bezpośrednio odpowiedzieć.',
                ),
            title: 'Rozpocznij czat',
        },
        testDriveAdminTask: {
            // A single sentence with an inline link, so guide is not needed. The link text is the
            // invitation to watch the product tour.
            description: ({testDriveURL}) =>
                `[Obejrzyj krótką prezentację produktu](${testDriveURL}) i zobacz, dlaczego Tallivo to najszybszy sposób na rozliczanie wydatków.`,
            // Identical to the employee title below; only the descriptions of the two tasks
            // differ.
            title: ({testDriveURL}) => `Wybierz się na [jazdę próbną](${testDriveURL})`,
        },
        testDriveEmployeeTask: {
            // Same wording as testDriveAdminTask's title, so edit both to keep the task's name
            // consistent.
            title: ({testDriveURL}) => `Wybierz się na [jazdę próbną](${testDriveURL})`,
            // Repeats the title's link inside a longer sentence, so the test drive can be opened
            // from either text.
            description: ({testDriveURL}) => `Wybierz się z nami na [jazdę próbną](${testDriveURL}) i zobacz, jak rozlicza się wydatki.`,
        },
        trackExpenseTask: {
            // Unlike the submit tasks, the fourth step picks the user's personal space, so no
            // recipient is asked for.
            description: () =>
                guide(
                    '*Śledź wydatek* w dowolnej walucie, z paragonem lub bez.',
                    [
                        `Kliknij przycisk ${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE}.`,
                        'Wybierz *Utwórz wydatek*.',
                        'Wprowadź kwotę lub zeskanuj paragon.',
                        'Wybierz swoją przestrzeń *osobistą*.',
                        'Kliknij *Utwórz*.',
                    ],
                    'I gotowe! Tak, to takie proste.',
                ),
            title: 'Śledź wydatek',
        },
    },
    testDrive: {
        embeddedDemoIframeTitle: 'Jazda próbna',
        employeeFakeReceipt: {
            description: 'Mój paragon z jazdy próbnej!',
        },
        // The empty-object default lets this be called with no argument; without it, destructuring
        // undefined would throw. A missing or empty testDriveURL then yields the plain label
        // "Wypróbuj", and a non-empty one yields the linked title.
        name: ({testDriveURL} = {}) => (testDriveURL ? `Wybierz się na [jazdę próbną](${testDriveURL})` : 'Wypróbuj'),
    },
    welcome: 'Witamy!',
    welcomeSignOffTitle: 'Miło Cię poznać!',
    welcomeSignOffTitleManageTeam:
        'Gdy wykonasz powyższe zadania, przyjrzymy się kolejnym funkcjom, takim jak przepływy zatwierdzania i zasady!',
    whatsYourName: 'Jak się nazywasz?',
    whereYouWork: 'Gdzie pracujesz?',
    workEmail: {
        addWorkEmail: 'Dodaj służbowy e-mail',
        explanationModal: {
            // Reads the receipts address from CONST on each call, so a change to the constant
            // needs no edit in this translation.
            descriptionOne: () => `Przekazuj paragony do zeskanowania na ${CONST.EMAIL.RECEIPTS}`,
            descriptionThree: 'Korzystaj z aplikacji lepiej dopasowanej do Ciebie',
            descriptionTwo: 'Dołącz do współpracowników, którzy już używają Tallivo',
        },
        subtitle: 'Tallivo działa najlepiej, gdy dodasz swój służbowy e-mail.',
        title: 'Jaki jest Twój służbowy e-mail?',
    },
    workEmailValidation: {
        // Naming the address tells the user which inbox to check for the code, and lets them spot
        // a typing mistake before waiting.
        magicCodeSent: ({workEmail}) =>
            `Proszę wprowadzić magiczny kod wysłany na ${workEmail}. Powinien dotrzeć w ciągu minuty lub dwóch.`,
        title: 'Zweryfikuj służbowy e-mail',
    },
    workEmailValidationError: {
        offline: 'Nie udało się dodać służbowego e-maila, bo najwyraźniej jesteś offline',
        // The sample address comes from the shared contact details, so it is not spelled out in
        // the translation.
        publicEmail: () => `Wprowadź prawidłowy służbowy adres e-mail z prywatnej domeny, np. ${EXAMPLE_WORK_EMAIL}`,
    },
    workspace: {
        createWorkspace: 'Utwórz przestrzeń roboczą',
        explanationModal: {
            descriptionOne: 'Śledzić i porządkować paragony',
            descriptionThree: 'Tworzyć i udostępniać raporty',
            descriptionTwo: 'Kategoryzować i tagować wydatki',
        },
        subtitle: 'Zyskaj narzędzia, które upraszczają zarządzanie wydatkami, wszystkie w jednym miejscu. W przestrzeni roboczej możesz:',
        title: 'Zachowaj porządek dzięki przestrzeni roboczej',
    },
    // Picks the noun form by count: 1 gives "1 członek" and 5 gives "5 członków", each followed by
    // a bullet and the policy owner. One plural form is enough here because "członków" is used for
    // every count above one.
    workspaceMemberList: ({employeeCount, policyOwner}) =>
        `${employeeCount} ${employeeCount > 1 ? 'członków' : 'członek'} • ${policyOwner}`,
    // Two values with different roles: domain says where the colleague comes from, and email says
    // where the code went. A domain of example.com starts the sentence "Ktoś z example.com już
    // utworzył przestrzeń roboczą."
    workspaceYouMayJoin: ({domain, email}) =>
        `Ktoś z ${domain} już utworzył przestrzeń roboczą. Proszę wprowadzić magiczny kod wysłany na ${email}.`,
} satisfies TranslationTable['onboarding'];
