/*
 * Provides the Dutch texts for getting a new user started: the setup questions, welcome messages,
 * work email checks and a set of guided tasks. Fixed texts are plain strings, while those that
 * need a name, link, address or count are functions that take one object and return the finished
 * string. Task descriptions mostly pass an introduction, a list of steps and a closing line to the
 * shared `guide` helper, and some add a clip through `video`. Links arrive from the caller and are
 * placed in Markdown link syntax, so the functions keep no state and can be called in any order.
 */
import CONST from '@src/constants/CONST';
import {EXAMPLE_WORK_EMAIL} from '@src/languages/shared/contactDetails';
import {accountingVideoPath, guide, video} from '@src/languages/shared/taskGuides';
import type {TranslationTable} from '@src/languages/types';

/**
 * Whether an entry is a string or a function is part of its contract: callers must call the
 * functions, so turning one form into the other has to agree with TranslationTable['onboarding'],
 * which `satisfies` checks. The keys under `employees` are quoted because they contain hyphens or
 * a plus sign. They identify the size ranges and stay as they are, while the labels follow Dutch
 * number style: '101-1000' is shown as '101-1.000 medewerkers'. In the longer messages, '# ' and
 * '\n' are markup within the string, so a heading must remain at the start of its line.
 */
export const onboarding = {
    accounting: {
        none: 'Geen',
        other: 'Andere',
        title: 'Gebruikt u boekhoudsoftware?',
    },
    confirmWorkspace: {
        subtitle:
            'Maak een werkruimte om bonnen bij te houden, uitgaven te vergoeden, reizen te beheren, rapporten te maken en meer, allemaal zo snel als chatten.',
        title: 'Werkruimte bevestigen',
    },
    employees: {
        '1-10': '1-10 werknemers',
        '1001+': 'Meer dan 1.000 werknemers',
        '101-1000': '101-1.000 medewerkers',
        '11-50': '11-50 medewerkers',
        '51-100': '51-100 werknemers',
        title: 'Hoeveel werknemers heeft u?',
    },
    error: {
        requiredFirstName: 'Voer uw voornaam in om door te gaan',
    },
    errorSelection: 'Selecteer een optie om door te gaan',
    explanationModal: {
        description:
            'Eén app voor uw zakelijke en persoonlijke uitgaven, zo snel als chatten. Probeer het uit en laat ons weten wat u ervan vindt. Er komt nog veel meer!',
        secondaryDescription: 'Terug naar Tallivo Classic? Tik op je profielfoto > Ga naar Tallivo Classic.',
        title: 'Welkom bij Tallivo',
    },
    getStarted: 'Aan de slag',
    interestedFeatures: {
        featureYouMayBeInterestedIn: 'Extra functies inschakelen:',
        featuresAlreadyEnabled: 'Dit zijn onze populairste functies:',
        title: 'In welke functies bent u geïnteresseerd?',
    },
    inviteMembers: {
        subtitle: 'Beheer en deel je uitgaven met een accountant of start een reisgroep met vrienden.',
        title: 'Leden uitnodigen',
    },
    // The workspace name is inserted as given, so 'Demo' yields 'We hebben de beheerders van Demo
    // gevraagd je toe te laten.'
    joinRequestSent: ({workspaceName}) => `We hebben de beheerders van ${workspaceName} gevraagd je toe te laten.`,
    joinAWorkspace: 'Lid worden van een werkruimte',
    listOfWorkspaces: 'Van deze werkruimtes kun je lid worden. Geen zorgen, dat kan later ook nog.',
    mergeBlockScreen: {
        // Repeats the address that was refused, which lets the user spot a typing mistake before
        // trying again in the settings.
        subtitle: ({workEmail}) =>
            `We konden ${workEmail} niet toevoegen. Probeer het later opnieuw in Instellingen of chat met Valetor voor hulp.`,
        title: 'Werk-e-mail kon niet worden toegevoegd',
    },
    messages: {
        onboardingAdminMessage: 'Leer hoe u de werkruimte van uw team als beheerder beheert en uw eigen uitgaven indient.',
        onboardingChatSplitMessage: 'Rekeningen splitsen met vrienden is net zo eenvoudig als een bericht sturen. Zo doet u dat.',
        onboardingEmployerOrSubmitMessage: 'Terugbetaald krijgen is net zo eenvoudig als een bericht sturen. Laten we de basis doornemen.',
        onboardingLookingAroundMessage:
            'Tallivo staat vooral bekend om het beheer van uitgaven, reizen en bedrijfskaarten, maar we doen veel meer. Laat me weten wat u interesseert, dan help ik u op weg.',
        onboardingPersonalSpendMessage: 'Zo volgt u uw uitgaven in een paar klikken.',
        onboardingTrackWorkspaceMessage:
            '# Laten we u instellen\n👋 Ik ben hier om te helpen! Om u op weg te helpen, heb ik uw werkruimte-instellingen afgestemd op eenmanszaken en vergelijkbare bedrijven. Via de onderstaande link kunt u uw werkruimte aanpassen!\n\nZo volgt u uw uitgaven in een paar klikken:',
        onboardingManageTeamMessage:
            '# Laten we je op weg helpen.\n👋 Hoi, ik ben je Tallivo-instelspecialist. Nu je een werkruimte hebt, kun je de onderstaande stappen volgen om met je team aan de slag te gaan.',
        onboardingTestDriveReceiverMessage: '*Je proefrit met Tallivo staat klaar! Ga hieronder aan de slag.*',
    },
    progress: 'Voortgang van het instellen',
    skip: 'Overslaan',
    peopleYouMayKnow: 'Mensen die je misschien kent, zijn er al! Verifieer je e-mailadres om je bij hen aan te sluiten.',
    purpose: {
        errorBackButton: 'Beantwoord alstublieft de instellingsvragen om de app te gaan gebruiken.',
        errorContinue: 'Druk op doorgaan om de installatie te voltooien.',
        newDeckEmployer: 'Word terugbetaald door mijn werkgever',
        newDeckLookingAround: 'Iets anders',
        newDeckManageTeam: 'Beheer de uitgaven van mijn team',
        newDeckPersonalSpend: 'Volg en budgetteer uitgaven',
        newDeckSplitChat: 'Chat en deel uitgaven met vrienden',
        title: 'Wat wil je vandaag doen?',
    },
    tasks: {
        addAccountingIntegrationTask: {
            // Adapts the text to the chosen accounting package. When integrationName equals the
            // mapping's `other` value there is no product name to show, so both the introduction
            // and the search step switch to 'je boekhoudsoftware'. For a package called 'ABC' they
            // read 'Maak verbinding met ABC' and 'Zoek ABC.' The two checks must stay the same, or
            // a single task would mix the generic and the named wording.
            description: ({integrationName, workspaceAccountingLink}) => {
                // Looked up once, before the text is built, because the result is used twice: to
                // decide whether a clip is added and to form its address.
                const videoPath = accountingVideoPath(integrationName);
                // The three arguments are the introduction, the steps in order and the closing
                // text. The closing text always contains the accounting link; the image part
                // follows only if videoPath is truthy. For 'ABC' with path 'a.mp4' it adds a blank
                // line and '![Verbinding maken met ABC](…/a.mp4)', where … is CLOUDFRONT_URL. The
                // slash between the two is written here, so the path should come without a leading
                // one. The blank line sits inside the conditional, so a package without a clip
                // gets no trailing space.
                return guide(
                    `${integrationName === CONST.ONBOARDING_ACCOUNTING_MAPPING.other ? 'Verbind je boekhoudsoftware' : `Maak verbinding met ${integrationName}`} voor automatische onkostencodering en synchronisatie, waardoor de maandafsluiting een fluitje van een cent wordt.`,
                    [
                        'Klik op *Werkruimtes*.',
                        'Selecteer je werkruimte.',
                        'Klik op *Boekhouding*.',
                        `Zoek ${integrationName === CONST.ONBOARDING_ACCOUNTING_MAPPING.other ? 'je boekhoudsoftware' : integrationName}.`,
                        'Klik op *Verbinden*.',
                    ],
                    `[Breng me naar de boekhouding](${workspaceAccountingLink}).${videoPath ? `\n\n![Verbinding maken met ${integrationName}](${CONST.CLOUDFRONT_URL}/${videoPath})` : ''}`,
                );
            },
            // Makes the same `other` check as the description, so heading and body agree on the
            // generic or the named form. Only the software's name becomes the link text: 'ABC'
            // gives 'Maak verbinding met [ABC](link)'.
            title: ({integrationName, workspaceAccountingLink}) =>
                integrationName === CONST.ONBOARDING_ACCOUNTING_MAPPING.other
                    ? `Verbind [je boekhoudsoftware](${workspaceAccountingLink})`
                    : `Maak verbinding met [${integrationName}](${workspaceAccountingLink})`,
        },
        addExpenseApprovalsTask: {
            // The link opens the extra features page because *Werkstromen* has to be switched on
            // there before it can be opened in the editor. Keep those two steps in this order,
            // with the approvals switch after them.
            description: ({workspaceMoreFeaturesLink}) =>
                guide(
                    '*Goedkeuringen voor uitgaven toevoegen* helpt je de uitgaven van je team te controleren en in de hand te houden.\n\nZo doe je dat:',
                    [
                        'Ga naar *Werkruimtes*.',
                        'Selecteer je werkruimte.',
                        'Klik op *Meer functies*.',
                        'Schakel *Werkstromen* in.',
                        'Open *Werkstromen* in de werkruimte-editor.',
                        'Schakel *Goedkeuringen toevoegen* in.',
                        'Jij wordt de goedkeurder van uitgaven. Zodra je je team hebt uitgenodigd, kun je dit aan elke beheerder overdragen.',
                    ],
                    `[Ga naar Meer functies](${workspaceMoreFeaturesLink}).`,
                ),
            title: 'Goedkeuringen voor uitgaven toevoegen',
        },
        adminSubmitExpenseTask: {
            // Takes no values, yet it is a function, so the emoji constant is read when the text
            // is requested and callers must still call it. The admin variant ends with checking
            // the details before creation and has no step for a recipient.
            description: () =>
                guide(
                    '*Dien een uitgave in* door een bedrag in te voeren of een bon te scannen.',
                    [
                        `Klik op de knop ${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE}.`,
                        'Kies *Uitgave aanmaken*.',
                        'Voer een bedrag in of scan een bon.',
                        'Bevestig de gegevens.',
                        'Klik op *Aanmaken*.',
                    ],
                    'En je bent klaar!',
                ),
            title: 'Dien een uitgave in',
        },
        combinedTrackSubmitExpenseTask: {
            // Same introduction, closing line and title as the admin variant, but the fourth step
            // asks for the boss's email address or phone number instead of a check of the details.
            // A change to the shared wording has to be made in both places.
            description: () =>
                guide(
                    '*Dien een uitgave in* door een bedrag in te voeren of een bon te scannen.',
                    [
                        `Klik op de knop ${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE}.`,
                        'Kies *Uitgave aanmaken*.',
                        'Voer een bedrag in of scan een bon.',
                        'Voeg het e-mailadres of telefoonnummer van je baas toe.',
                        'Klik op *Aanmaken*.',
                    ],
                    'En je bent klaar!',
                ),
            title: 'Dien een uitgave in',
        },
        connectCorporateCardTask: {
            // The steps lead through the menus by hand, while the closing link goes straight to
            // the card page, so the reader can use either route. The title expects the same
            // corporateCardLink.
            description: ({corporateCardLink}) =>
                guide(
                    'Verbind je bedrijfskaart om uitgaven automatisch te importeren en te coderen.',
                    [
                        'Klik op *Werkruimtes*.',
                        'Selecteer je werkruimte.',
                        'Klik op *Bedrijfskaarten*.',
                        'Volg de aanwijzingen om je kaart te koppelen.',
                    ],
                    `[Ga naar het koppelen van mijn zakelijke kaarten](${corporateCardLink}).`,
                ),
            // Only the words for the card form the link text; the verb stays outside the brackets.
            // The link is inserted unchanged, so the caller must pass a complete target.
            title: ({corporateCardLink}) => `Verbind [uw bedrijfskaart](${corporateCardLink})`,
        },
        createReportTask: {
            // Adding the expense comes after creating the report, because the *Uitgave toevoegen*
            // button is reached from the report. Only the emoji constant is inserted; the title is
            // a plain string.
            description: () =>
                guide(
                    'Zo maak je een rapport:',
                    [
                        `Klik op de knop ${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE}.`,
                        'Kies *Rapport maken*.',
                        'Klik op *Uitgave toevoegen*.',
                        'Voeg je eerste uitgave toe.',
                    ],
                    'En je bent klaar!',
                ),
            title: 'Maak uw eerste rapport',
        },
        createTestDriveAdminWorkspaceTask: {
            description: 'Maak een werkruimte en configureer de instellingen met de hulp van uw instelspecialist!',
            // Here the verb itself is the link: the result is '[Maak](link) een werkruimte'. The
            // description beside it is a plain string, so of this pair only the title is called.
            title: ({workspaceConfirmationLink}) => `[Maak](${workspaceConfirmationLink}) een werkruimte`,
        },
        createWorkspaceTask: {
            // The steps argument remains an array even with a single entry, as in the other calls
            // to `guide`. The closing line speaks of a workspace that is already there, so the
            // link must point to the settings of that workspace and not to a page for creating
            // one.
            description: ({workspaceSettingsLink}) =>
                guide(
                    '*Maak een werkruimte* om uitgaven bij te houden, bonnen te scannen, te chatten en meer.',
                    ['Klik op *Werkruimtes* > *Nieuwe werkruimte*.'],
                    `*Je nieuwe werkruimte is klaar!* [Bekijk het](${workspaceSettingsLink}).`,
                ),
            // Uses the same workspaceSettingsLink as the description, so heading and closing line
            // lead to one place.
            title: ({workspaceSettingsLink}) => `Maak een [werkruimte](${workspaceSettingsLink})`,
        },
        inviteAccountantTask: {
            // Ends with a direct link to the members page, the same page the steps reach by way of
            // *Werkruimtes* and *Leden*. The steps are ordered as the reader clicks, so a new one
            // belongs at its place in that path.
            description: ({workspaceMembersLink}) =>
                guide(
                    '*Nodig uw accountant uit* om samen in uw werkruimte te werken en uw zakelijke uitgaven te beheren.',
                    [
                        'Ga naar *Werkruimtes*.',
                        'Selecteer uw werkruimte.',
                        'Klik op *Leden*.',
                        'Klik op *Lid uitnodigen*.',
                        'Voer het e-mailadres van uw accountant in.',
                    ],
                    `[Nodig nu uw accountant uit](${workspaceMembersLink}).`,
                ),
            // The verb 'uitnodigen' splits in Dutch, which is why 'uit' stands after the link.
            // Dropping it as a leftover would break the sentence.
            title: ({workspaceMembersLink}) => `Nodig uw [boekhouder](${workspaceMembersLink}) uit`,
        },
        inviteTeamTask: {
            // The closing text joins two parts with a blank line: the link to the members page,
            // then the clip returned by `video` from a caption and a file name. The blank line
            // keeps the clip in a paragraph of its own. The caption is Dutch text to translate,
            // while the file name must be left unchanged.
            description: ({workspaceMembersLink}) =>
                guide(
                    '*Nodig je team uit* voor Tallivo, zodat iedereen vandaag nog uitgaven kan bijhouden.',
                    [
                        'Ga naar *Werkruimtes*.',
                        'Selecteer je werkruimte.',
                        'Klik op *Leden* > *Lid uitnodigen*.',
                        'Voer e-mailadressen of telefoonnummers in.',
                        'Voeg als je wilt een eigen uitnodigingsbericht toe!',
                    ],
                    `[Ga naar leden van de werkruimte](${workspaceMembersLink}).\n\n${video('Nodig je team uit', 'walkthrough-invite_members-v2.mp4')}`,
                ),
            // As in the accountant title, 'uit' belongs to the split verb and must stay behind the
            // link: 'Nodig [uw team](link) uit'.
            title: ({workspaceMembersLink}) => `Nodig [uw team](${workspaceMembersLink}) uit`,
        },
        reviewWorkspaceSettingsTask: {
            // Builds its list without `guide`: the numbers are typed into the strings and the five
            // pieces are joined with single line breaks. Inserting or removing a step therefore
            // means renumbering the rest by hand, and the closing link follows step 3 without a
            // blank line.
            description: ({workspaceSettingsLink}) =>
                [
                    'Zo kun je je werkruimte-instellingen bekijken en bijwerken:',
                    '1. Klik op *Werkruimtes*.',
                    '2. Selecteer je werkruimte.',
                    '3. Bekijk je instellingen en werk ze bij.',
                    `[Ga naar je werkruimte.](${workspaceSettingsLink})`,
                ].join('\n'),
            // Links just the words for the settings, and takes the same workspaceSettingsLink that
            // closes the description.
            title: ({workspaceSettingsLink}) => `Bekijk uw [werkruimte-instellingen](${workspaceSettingsLink})`,
        },
        setupCategoriesAndTags: {
            // Offers two routes in one running text: automatic import through the accounting link,
            // or manual setup through the categories link. Values are picked from the argument by
            // name, so their order in the braces doesn't matter, but swapping them in the text
            // would send readers to the wrong page.
            description: ({workspaceCategoriesLink, workspaceAccountingLink}) =>
                `*Stel categorieën en tags in*, zodat je team uitgaven kan coderen en rapporteren makkelijk wordt.\n\nImporteer ze automatisch door [je boekhoudsoftware te koppelen](${workspaceAccountingLink}), of stel ze handmatig in via je [werkruimte-instellingen](${workspaceCategoriesLink}).`,
            // Needs the tags link, which the description doesn't use, while the description needs
            // the accounting link. Whoever renders the whole task must therefore have three links
            // at hand: categories, tags and accounting.
            title: ({workspaceCategoriesLink, workspaceTagsLink}) =>
                `Stel [categorieën](${workspaceCategoriesLink}) en [tags](${workspaceTagsLink}) in`,
        },
        setupCategoriesTask: {
            // Switching off unneeded categories comes before adding new ones, so the reader first
            // trims the list that is there. The closing text puts the settings link first and the
            // clip below it after a blank line.
            description: ({workspaceCategoriesLink}) =>
                guide(
                    '*Stel categorieën in*, zodat je team uitgaven kan coderen en rapporteren makkelijk wordt.',
                    [
                        'Ga naar *Werkruimtes*.',
                        'Selecteer je werkruimte.',
                        'Klik op *Categorieën*.',
                        'Schakel de categorieën uit die je niet nodig hebt.',
                        'Voeg rechtsboven je eigen categorieën toe.',
                    ],
                    `[Ga naar de instellingen voor werkruimtecategorieën](${workspaceCategoriesLink}).\n\n${video('Categorieën instellen', 'walkthrough-categories-v2.mp4')}`,
                ),
            // Here 'in' is the split-off part of 'instellen', so it follows the link: 'Stel
            // [categorieën](link) in'.
            title: ({workspaceCategoriesLink}) => `Stel [categorieën](${workspaceCategoriesLink}) in`,
        },
        setupTagsTask: {
            // Tags have to be switched on under *Meer functies* before *Tags* can be opened in the
            // editor, so those steps can't trade places. For the same reason the closing link goes
            // to the extra features page and not to the tags page.
            description: ({workspaceMoreFeaturesLink}) =>
                guide(
                    'Gebruik tags om extra onkostendetails toe te voegen, zoals projecten, klanten, locaties en afdelingen.',
                    [
                        'Ga naar *Werkruimtes*.',
                        'Selecteer je werkruimte.',
                        'Klik op *Meer functies*.',
                        'Schakel *Tags* in.',
                        'Open *Tags* in de werkruimte-editor.',
                        'Klik op *Tag toevoegen* om je eigen tags te maken.',
                    ],
                    `[Ga naar Meer functies](${workspaceMoreFeaturesLink}).\n\n${video('Tags instellen', 'walkthrough-tags-v2.mp4')}`,
                ),
            // Takes workspaceTagsLink, unlike the description, which takes
            // workspaceMoreFeaturesLink. Both values are needed to show the full task.
            title: ({workspaceTagsLink}) => `Stel [tags](${workspaceTagsLink}) in`,
        },
        splitExpenseTask: {
            // The split starts from a chat, so the steps create the chat and name the people in it
            // first, and only then use the *+* button. The words between asterisks are the names
            // the reader looks for on screen, so they should match the labels used in the app.
            description: () =>
                guide(
                    '*Uitgaven splitsen* kan met één of meer personen.',
                    [
                        `Klik op de knop ${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE}.`,
                        'Kies *Chat starten*.',
                        'Voer e-mailadressen of telefoonnummers in.',
                        'Klik op de grijze knop *+* in de chat > *Uitgave splitsen*.',
                        'Maak de uitgave aan met *Handmatig*, *Scannen* of *Afstand*.',
                    ],
                    'Voeg gerust meer details toe, of verstuur haar meteen. Zo krijg je je geld snel terug!',
                ),
            title: 'Splits een uitgave',
        },
        startChatTask: {
            // The closing argument holds two paragraphs, separated by the '\n\n' inside one
            // string: what happens to people who are new to the app, and how they can answer. Keep
            // it as one string, since it fills a single argument of `guide`.
            description: () =>
                guide(
                    '*Start een chat* met wie je maar wilt, via e-mailadres of telefoonnummer.',
                    [
                        `Klik op de knop ${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE}.`,
                        'Kies *Chat starten*.',
                        'Voer een e-mailadres of telefoonnummer in.',
                    ],
                    'Wie Tallivo nog niet gebruikt, wordt automatisch uitgenodigd.\n\nElke chat wordt ook een e-mail of sms waarop ze direct kunnen antwoorden.',
                ),
            title: 'Start een chat',
        },
        testDriveAdminTask: {
            // A single sentence without steps, so `guide` isn't used. The link opens the sentence
            // and covers the whole call to action.
            description: ({testDriveURL}) =>
                `[Doe een snelle producttour](${testDriveURL}) om te zien waarom Tallivo de snelste manier is om uw uitgaven te doen.`,
            // Gives the same text as the employee task's title, so a change in wording applies to
            // both.
            title: ({testDriveURL}) => `Neem een [proefrit](${testDriveURL})`,
        },
        testDriveEmployeeTask: {
            // Kept as a separate entry although it matches the admin title, because the two tasks
            // are looked up under their own keys.
            title: ({testDriveURL}) => `Neem een [proefrit](${testDriveURL})`,
            // Requires testDriveURL; there is no form without a link here, unlike the `name`
            // function further down.
            description: ({testDriveURL}) => `Maak een [proefrit](${testDriveURL}) met Tallivo en zie hoe uw uitgaven worden afgehandeld.`,
        },
        trackExpenseTask: {
            // The step that picks the *persoonlijke* space is what sets this apart from the tasks
            // for submitting an expense: no recipient is entered. It has to come before
            // *Aanmaken*, which is the final step.
            description: () =>
                guide(
                    '*Een uitgave bijhouden* kan in elke valuta, met of zonder bon.',
                    [
                        `Klik op de knop ${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE}.`,
                        'Kies *Uitgave aanmaken*.',
                        'Voer een bedrag in of scan een bon.',
                        'Kies je *persoonlijke* ruimte.',
                        'Klik op *Aanmaken*.',
                    ],
                    'En je bent klaar! Jep, zo makkelijk is het.',
                ),
            title: 'Volg een uitgave',
        },
    },
    testDrive: {
        embeddedDemoIframeTitle: 'Proefrit',
        employeeFakeReceipt: {
            description: 'Mijn proefritbon!',
        },
        // The `= {}` default allows a call without any argument; destructuring undefined would
        // otherwise throw. It covers undefined only, so passing null still fails. With a URL the
        // result is 'Neem een [proefrit](url)'; with no URL, or an empty one, it is the plain
        // 'Neem een proefrit', which avoids a link that has no target.
        name: ({testDriveURL} = {}) => (testDriveURL ? `Neem een [proefrit](${testDriveURL})` : 'Neem een proefrit'),
    },
    welcome: 'Welkom!',
    welcomeSignOffTitle: 'Leuk je te ontmoeten!',
    welcomeSignOffTitleManageTeam:
        'Zodra je de bovenstaande taken hebt afgerond, kunnen we meer functies verkennen, zoals goedkeuringsworkflows en regels!',
    whatsYourName: 'Hoe heet je?',
    whereYouWork: 'Waar werk je?',
    workEmail: {
        addWorkEmail: 'Werk-e-mail toevoegen',
        explanationModal: {
            // Must be called, although its two neighbours are plain strings, because it inserts
            // the address for receipts from CONST. The address is kept there, so this text follows
            // when it changes.
            descriptionOne: () => `Stuur bonnen door naar ${CONST.EMAIL.RECEIPTS} om ze te scannen`,
            descriptionThree: 'Krijg een app die beter bij je past',
            descriptionTwo: "Sluit je aan bij collega's die Tallivo al gebruiken",
        },
        subtitle: 'Tallivo werkt het best als je je werk-e-mail koppelt.',
        title: 'Wat is je werk-e-mail?',
    },
    workEmailValidation: {
        // Shows the address the code was sent to, so the user knows which mailbox to open. It has
        // to be the same address the code was requested for.
        magicCodeSent: ({workEmail}) =>
            `Voer de magische code in die naar ${workEmail} is gestuurd. Het zou binnen een minuut of twee moeten aankomen.`,
        title: 'Verifieer uw werk-e-mail',
    },
    workEmailValidationError: {
        offline: 'We konden je werk-e-mail niet toevoegen omdat je offline lijkt te zijn',
        // The example address comes from a shared constant and is read when the function is
        // called, so the caller passes nothing but must still call it.
        publicEmail: () => `Voer een geldige werk-e-mail van een eigen domein in, bijv. ${EXAMPLE_WORK_EMAIL}`,
    },
    workspace: {
        createWorkspace: 'Werkruimte aanmaken',
        explanationModal: {
            descriptionOne: 'Bonnen bijhouden en ordenen',
            descriptionThree: 'Rapporten maken en delen',
            descriptionTwo: 'Uitgaven categoriseren en taggen',
        },
        subtitle: 'Krachtige hulpmiddelen die uw uitgavenbeheer vereenvoudigen, allemaal op één plek. Met een werkruimte kunt u:',
        title: 'Houd overzicht met een werkruimte',
    },
    // Chooses the noun by count and then adds the owner after a bullet: 3 gives '3 leden • ' plus
    // policyOwner, and 1 gives '1 lid • ' plus policyOwner.
    workspaceMemberList: ({employeeCount, policyOwner}) => `${employeeCount} ${employeeCount > 1 ? 'leden' : 'lid'} • ${policyOwner}`,
    // The two values play different roles: `domain` names the organisation whose workspace was
    // found, and `email` is the address that received the code. Mixing them up would still compile
    // if both are strings, but would point the user to the wrong place.
    workspaceYouMayJoin: ({domain, email}) =>
        `Iemand van ${domain} heeft al een werkruimte aangemaakt. Voer de magische code in die naar ${email} is gestuurd.`,
} satisfies TranslationTable['onboarding'];
