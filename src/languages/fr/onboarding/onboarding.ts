/*
 * Supplies the French wording of the onboarding flow: its questions, errors, chat messages and the
 * setup tasks proposed to a new user. Fixed sentences are plain strings, while text that depends
 * on a workspace, link or integration is an arrow function that takes one object and returns the
 * finished string. Most task descriptions hand an intro, an array of steps and a closing line to
 * `guide`, and a few append the output of `video` to that closing line. Nothing is cached here: a
 * function builds its string again on each call.
 */
import CONST from '@src/constants/CONST';
import {EXAMPLE_WORK_EMAIL} from '@src/languages/shared/contactDetails';
import {accountingVideoPath, guide, video} from '@src/languages/shared/taskGuides';
import type {TranslationTable} from '@src/languages/types';

/**
 * `satisfies` makes a missing or mistyped key a compile error and also gives the arrow functions
 * their parameter types, which is why none are annotated. Keys are lookup identifiers and must not
 * be translated, including the employee ranges: '1001+' stays as it is although its label reads
 * "Plus de 1 000", the same range for whole numbers. Sentences holding a straight apostrophe use
 * double quotes, since that character would end a single-quoted string; the curly ’ has no such
 * effect.
 */
export const onboarding = {
    accounting: {
        none: 'Aucun',
        other: 'Autre',
        title: 'Utilisez-vous un logiciel de comptabilité ?',
    },
    confirmWorkspace: {
        subtitle:
            'Créez un espace de travail pour suivre les reçus, rembourser les dépenses, gérer les voyages, créer des rapports et plus encore, à la vitesse du chat.',
        title: "Confirmer l'espace de travail",
    },
    employees: {
        '1-10': '1-10 employés',
        '1001+': 'Plus de 1 000 employés',
        '101-1000': '101-1 000 employés',
        '11-50': '11-50 employés',
        '51-100': '51-100 employés',
        title: "Combien d'employés avez-vous ?",
    },
    error: {
        requiredFirstName: 'Veuillez entrer votre prénom pour continuer',
    },
    errorSelection: 'Sélectionnez une option pour continuer',
    explanationModal: {
        description:
            "Une seule application pour gérer vos dépenses professionnelles et personnelles à la vitesse du chat. Essayez-la et dites-nous ce que vous en pensez. Ce n'est qu'un début !",
        secondaryDescription: "Pour revenir à Tallivo Classic, il suffit d'appuyer sur votre photo de profil > Aller à Tallivo Classic.",
        title: 'Bienvenue sur Tallivo',
    },
    getStarted: 'Commencer',
    interestedFeatures: {
        featureYouMayBeInterestedIn: 'Activez des fonctionnalités supplémentaires :',
        featuresAlreadyEnabled: 'Voici nos fonctionnalités les plus populaires :',
        title: 'Quelles fonctionnalités vous intéressent ?',
    },
    inviteMembers: {
        subtitle: 'Ajoutez votre équipe ou invitez votre comptable. Plus on est de fous, plus on rit !',
        title: 'Inviter des membres',
    },
    // The name is inserted as given, just before the full stop. An empty name would still yield a
    // sentence, ending in "administrateurs de .", so the caller has to pass a displayable one.
    joinRequestSent: ({workspaceName}) => `Nous avons transmis votre demande d'accès aux administrateurs de ${workspaceName}.`,
    joinAWorkspace: 'Rejoindre un espace de travail',
    listOfWorkspaces: "Voici les espaces de travail que vous pouvez rejoindre. Pas d'inquiétude, vous pourrez toujours le faire plus tard.",
    mergeBlockScreen: {
        // Repeats the address that could not be added, so the user can spot a typing mistake
        // before trying again. The title beside it takes no argument and must be read as a plain
        // string, not called.
        subtitle: ({workEmail}) =>
            `Nous n'avons pas pu ajouter ${workEmail}. Veuillez réessayer plus tard dans les Paramètres ou discuter avec Valetor pour obtenir de l'aide.`,
        title: "Impossible d'ajouter l'email professionnel",
    },
    messages: {
        onboardingAdminMessage: 'Apprenez à gérer l’espace de votre équipe en tant qu’admin et soumettez vos propres dépenses.',
        onboardingChatSplitMessage: 'Partager des dépenses entre amis est aussi simple qu’un message. Voici comment faire.',
        onboardingEmployerOrSubmitMessage: 'Se faire rembourser est aussi simple que d’envoyer un message. Voici les bases.',
        onboardingLookingAroundMessage:
            'Tallivo est surtout connu pour les dépenses, les voyages et les cartes pro, mais ce n’est pas tout. Dites-moi ce qui vous intéresse et je vous guiderai.',
        onboardingPersonalSpendMessage: 'Voici comment suivre vos dépenses en quelques clics.',
        onboardingTrackWorkspaceMessage:
            '# Configurons votre espace\n👋 Je suis là pour vous aider ! J’ai personnalisé votre espace pour les entrepreneurs individuels et entreprises similaires. Vous pouvez le modifier via le lien ci-dessous.\n\nVoici comment suivre vos dépenses rapidement :',
        onboardingManageTeamMessage:
            '# Bienvenue ! Configurons votre espace de travail\n👋 Bonjour, je suis votre spécialiste de configuration. Suivez les étapes ci-dessous pour lancer votre équipe sur Tallivo.',
        onboardingTestDriveReceiverMessage: '*Votre essai gratuit de Tallivo est prêt ! Commencez ci-dessous.*',
    },
    progress: 'Progression de la configuration',
    skip: 'Passer',
    peopleYouMayKnow: 'Des personnes que vous connaissez peut-être sont déjà là ! Vérifiez votre e-mail pour les rejoindre.',
    purpose: {
        errorBackButton: "Veuillez terminer les questions de configuration pour commencer à utiliser l'application.",
        errorContinue: 'Veuillez appuyer sur continuer pour commencer la configuration.',
        newDeckEmployer: 'Être remboursé par mon employeur',
        newDeckLookingAround: "Quelque chose d'autre",
        newDeckManageTeam: 'Gérer les dépenses de mon équipe',
        newDeckPersonalSpend: 'Suivre et budgétiser les dépenses',
        newDeckSplitChat: 'Discutez et partagez les dépenses avec des amis',
        title: "Que voulez-vous faire aujourd'hui ?",
    },
    tasks: {
        addAccountingIntegrationTask: {
            // The integration name plays two roles: it is compared with the `other` constant to
            // choose the wording, and otherwise it is printed as the product's name. Both the
            // intro and the search step need that test, because the `other` value is a category
            // and would read as if it were a product.
            description: ({integrationName, workspaceAccountingLink}) => {
                // Looked up once, before the text is built, because the closing line needs it
                // twice: to decide whether a video is shown and to form its address.
                const videoPath = accountingVideoPath(integrationName);
                // The closing line always holds the accounting link, and the video is added only
                // when a path was found. With a path "a.mp4", the link is followed by a blank line
                // and an image-style embed whose address is the CLOUDFRONT_URL constant, a slash
                // and "a.mp4". With an empty or undefined path the ternary gives '', so no broken
                // embed or trailing blank line is left behind.
                return guide(
                    `${integrationName === CONST.ONBOARDING_ACCOUNTING_MAPPING.other ? 'Connectez votre logiciel de comptabilité' : `Connectez-vous à ${integrationName}`} pour un codage et une synchronisation automatiques des dépenses qui font de la clôture de fin de mois un jeu d'enfant.`,
                    [
                        'Cliquez sur *Espaces de travail*.',
                        'Sélectionnez votre espace de travail.',
                        'Cliquez sur *Comptabilité*.',
                        `Recherchez ${integrationName === CONST.ONBOARDING_ACCOUNTING_MAPPING.other ? 'votre logiciel de comptabilité' : integrationName}.`,
                        'Cliquez sur *Connecter*.',
                    ],
                    `[Accéder à la comptabilité](${workspaceAccountingLink}).${videoPath ? `\n\n![Se connecter à ${integrationName}](${CONST.CLOUDFRONT_URL}/${videoPath})` : ''}`,
                );
            },
            // Uses the same `other` test as the description, so title and body agree on whether a
            // product is named. Only the bracketed words become the link; the verb stays outside,
            // and its form changes too: "Connecter votre logiciel" against "Se connecter à" plus
            // the name.
            title: ({integrationName, workspaceAccountingLink}) =>
                integrationName === CONST.ONBOARDING_ACCOUNTING_MAPPING.other
                    ? `Connecter [votre logiciel de comptabilité](${workspaceAccountingLink})`
                    : `Se connecter à [${integrationName}](${workspaceAccountingLink})`,
        },
        addExpenseApprovalsTask: {
            // The order of the steps matters: workflows are switched on under the additional
            // features first, and only then does the text send the user to the workflows page to
            // turn on approvals. The closing link therefore targets the features page, where the
            // procedure really starts, and not the workflows page.
            description: ({workspaceMoreFeaturesLink}) =>
                guide(
                    '*Ajoutez des approbations de dépenses* pour examiner les dépenses de votre équipe et les garder sous contrôle.\n\nVoici comment faire :',
                    [
                        'Accédez à *Espaces de travail*.',
                        'Sélectionnez votre espace de travail.',
                        'Cliquez sur *Plus de fonctionnalités*.',
                        'Activez *Flux de travail*.',
                        'Accédez à *Flux de travail* dans l’éditeur de l’espace de travail.',
                        'Activez *Ajouter des approbations*.',
                        'Vous serez défini comme approbateur des dépenses. Vous pourrez le remplacer par n’importe quel administrateur après avoir invité votre équipe.',
                    ],
                    `[Aller à Plus de fonctionnalités](${workspaceMoreFeaturesLink}).`,
                ),
            title: 'Ajouter des validations de dépenses',
        },
        adminSubmitExpenseTask: {
            // A function even though it takes no argument, so the emoji constant is read and
            // `guide` is run when the text is requested, not when the module loads. Consumers must
            // call it; reading the property gives the function itself.
            description: () =>
                guide(
                    '*Soumettez une dépense* en saisissant un montant ou en scannant un reçu.',
                    [
                        `Cliquez sur le bouton ${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE}.`,
                        'Choisissez *Créer une dépense*.',
                        'Saisissez un montant ou scannez un reçu.',
                        'Confirmez les détails.',
                        'Cliquez sur *Créer*.',
                    ],
                    'Et c’est terminé !',
                ),
            title: 'Soumettre une dépense',
        },
        combinedTrackSubmitExpenseTask: {
            // Shares its intro and first three steps with the admin variant, but the fourth asks
            // for the manager's e-mail or phone number where the admin text asks to confirm the
            // details. The wording is duplicated, so a change to a shared step has to be made in
            // both places.
            description: () =>
                guide(
                    '*Soumettez une dépense* en saisissant un montant ou en scannant un reçu.',
                    [
                        `Cliquez sur le bouton ${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE}.`,
                        'Choisissez *Créer une dépense*.',
                        'Saisissez un montant ou scannez un reçu.',
                        'Ajoutez l’adresse e-mail ou le numéro de téléphone de votre responsable.',
                        'Cliquez sur *Créer*.',
                    ],
                    'Et voilà !',
                ),
            title: 'Soumettre une dépense',
        },
        connectCorporateCardTask: {
            // The same link serves the closing line here and the title, so both lead to one
            // destination. The asterisks around menu names are markup for emphasis and have to
            // stay paired when the wording changes.
            description: ({corporateCardLink}) =>
                guide(
                    'Connectez votre carte d’entreprise pour importer et coder automatiquement les dépenses.',
                    [
                        'Cliquez sur *Espaces de travail*.',
                        'Sélectionnez votre espace de travail.',
                        'Cliquez sur *Cartes d’entreprise*.',
                        'Suivez les instructions pour connecter votre carte.',
                    ],
                    `[Aller connecter mes cartes d’entreprise](${corporateCardLink}).`,
                ),
            // The closing bracket and the opening parenthesis must touch, with no space between
            // them, or the text would no longer be read as a link.
            title: ({corporateCardLink}) => `Connecter [votre carte pro](${corporateCardLink})`,
        },
        createReportTask: {
            // The step strings carry no numbers of their own; they are passed as an array whose
            // order is the order of the procedure. Here the report is created first and the
            // expense is added inside it.
            description: () =>
                guide(
                    'Voici comment créer un rapport :',
                    [
                        `Cliquez sur le bouton ${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE}.`,
                        'Choisissez *Créer un rapport*.',
                        'Cliquez sur *Ajouter une dépense*.',
                        'Ajoutez votre première dépense.',
                    ],
                    'Et voilà !',
                ),
            title: 'Créer votre premier rapport',
        },
        createTestDriveAdminWorkspaceTask: {
            description: 'Créez un espace de travail et configurez les paramètres avec l’aide de votre spécialiste de configuration !',
            // Only the verb is linked, so the rest of the title stays ordinary text. The
            // description of this task is a plain string, unlike most of its neighbours, and has
            // no link of its own.
            title: ({workspaceConfirmationLink}) => `[Créez](${workspaceConfirmationLink}) un espace de travail`,
        },
        createWorkspaceTask: {
            // The single step still goes in an array, because `guide` takes its steps as a list in
            // every call here. The menu path is written with ">" inside that one step, so it
            // counts as one action and not two.
            description: ({workspaceSettingsLink}) =>
                guide(
                    '*Créez un espace de travail* pour suivre les dépenses, scanner des reçus, discuter, et plus encore.',
                    ['Cliquez sur *Espaces de travail* > *Nouvel espace de travail*.'],
                    `*Votre nouvel espace de travail est prêt !* [Découvrez-le](${workspaceSettingsLink}).`,
                ),
            // Receives the same settings link as the description, so the title and the closing
            // line open the same page.
            title: ({workspaceSettingsLink}) => `Créez un [espace de travail](${workspaceSettingsLink})`,
        },
        inviteAccountantTask: {
            // Leads through the members page, since the accountant is invited like any other
            // member. The closing link goes to that page directly and spares the user the first
            // three steps.
            description: ({workspaceMembersLink}) =>
                guide(
                    '*Invitez votre comptable* à collaborer dans votre espace de travail et à gérer les dépenses de votre entreprise.',
                    [
                        'Cliquez sur *Espaces de travail*.',
                        'Sélectionnez votre espace de travail.',
                        'Cliquez sur *Membres*.',
                        'Cliquez sur *Inviter un membre*.',
                        'Saisissez l’adresse e-mail de votre comptable.',
                    ],
                    `[Invitez votre comptable maintenant](${workspaceMembersLink}).`,
                ),
            // The possessive stays outside the brackets, leaving the noun alone as the link label.
            title: ({workspaceMembersLink}) => `Invitez votre [comptable](${workspaceMembersLink})`,
        },
        inviteTeamTask: {
            // The closing argument joins two parts, the members link and the video, separated by a
            // blank line so that the video starts its own paragraph. `video` gets a French caption
            // and a file name; the caption can be translated, but the file name is an identifier
            // and must stay unchanged.
            description: ({workspaceMembersLink}) =>
                guide(
                    '*Invitez votre équipe* sur Tallivo afin qu’elle puisse commencer à suivre les dépenses dès aujourd’hui.',
                    [
                        'Cliquez sur *Espaces de travail*.',
                        'Sélectionnez votre espace de travail.',
                        'Cliquez sur *Membres* > *Inviter un membre*.',
                        'Saisissez des e-mails ou des numéros de téléphone.',
                        'Ajoutez un message d’invitation personnalisé si vous le souhaitez !',
                    ],
                    `[Accéder aux membres de l’espace de travail](${workspaceMembersLink}).\n\n${video('Invitez votre équipe', 'walkthrough-invite_members-v2.mp4')}`,
                ),
            // Here the possessive is part of the link label, unlike in the accountant title; both
            // forms work as long as the brackets enclose whole words.
            title: ({workspaceMembersLink}) => `Invitez [votre équipe](${workspaceMembersLink})`,
        },
        reviewWorkspaceSettingsTask: {
            // Built by hand without `guide`: five strings joined by single line breaks, giving the
            // intro, three steps and a link on consecutive lines with no blank line between them.
            // The numbers are typed into the strings, so adding or moving a step means renumbering
            // the following ones.
            description: ({workspaceSettingsLink}) =>
                [
                    'Voici comment consulter et mettre à jour les paramètres de votre espace de travail :',
                    '1. Cliquez sur Espaces de travail.',
                    '2. Sélectionnez votre espace de travail.',
                    '3. Consultez et mettez à jour vos paramètres.',
                    `[Accéder à votre espace de travail.](${workspaceSettingsLink})`,
                ].join('\n'),
            // Same settings link as in the description's last line, so either place leads to the
            // page the steps describe.
            title: ({workspaceSettingsLink}) => `Vérifiez les [paramètres de l’espace](${workspaceSettingsLink})`,
        },
        setupCategoriesAndTags: {
            // Offers two routes in one paragraph, importing through the accounting page or manual
            // setup through the categories page, so there is no step list and no call to `guide`.
            // The blank line is written as \n\n within the string.
            description: ({workspaceCategoriesLink, workspaceAccountingLink}) =>
                `*Configurez des catégories et des étiquettes* afin que votre équipe puisse coder les dépenses pour un reporting simplifié.\n\nImportez-les automatiquement en [connectant votre logiciel de comptabilité](${workspaceAccountingLink}), ou configurez-les manuellement dans les [paramètres de votre espace de travail](${workspaceCategoriesLink}).`,
            // Needs the tags link, which the description does not use, while the description needs
            // the accounting link. A caller that renders both must therefore supply three links in
            // total: categories, tags and accounting.
            title: ({workspaceCategoriesLink, workspaceTagsLink}) =>
                `Configurer les [catégories](${workspaceCategoriesLink}) et les [étiquettes](${workspaceTagsLink})`,
        },
        setupCategoriesTask: {
            // Categories are reached straight from the workspace, with no step to switch the
            // feature on, which is the difference from the tags task. The steps first disable
            // unneeded entries and then add custom ones.
            description: ({workspaceCategoriesLink}) =>
                guide(
                    '*Configurez les catégories* afin que votre équipe puisse coder les dépenses et faciliter la création de rapports.',
                    [
                        'Cliquez sur *Espaces de travail*.',
                        'Sélectionnez votre espace de travail.',
                        'Cliquez sur *Catégories*.',
                        'Désactivez les catégories dont vous n’avez pas besoin.',
                        'Ajoutez vos propres catégories en haut à droite.',
                    ],
                    `[Accéder aux paramètres des catégories de l’espace de travail](${workspaceCategoriesLink}).\n\n${video('Configurer les catégories', 'walkthrough-categories-v2.mp4')}`,
                ),
            // Takes the same link as the description, so one argument object serves both
            // functions.
            title: ({workspaceCategoriesLink}) => `Configurez les [catégories](${workspaceCategoriesLink})`,
        },
        setupTagsTask: {
            // Tags have to be enabled under the additional features before their own page is
            // opened, so the fourth step precedes the fifth and the closing link goes to the
            // features page.
            description: ({workspaceMoreFeaturesLink}) =>
                guide(
                    'Utilisez des étiquettes pour ajouter des détails supplémentaires aux dépenses, comme des projets, des clients, des lieux et des services.',
                    [
                        'Cliquez sur *Espaces de travail*.',
                        'Sélectionnez votre espace de travail.',
                        'Cliquez sur *Plus de fonctionnalités*.',
                        'Activez *Étiquettes*.',
                        'Accédez à *Étiquettes* dans l’éditeur de l’espace de travail.',
                        'Cliquez sur *+ Ajouter une étiquette* pour créer la vôtre.',
                    ],
                    `[Accéder à plus de fonctionnalités](${workspaceMoreFeaturesLink}).\n\n${video('Configurer les étiquettes', 'walkthrough-tags-v2.mp4')}`,
                ),
            // Links to the tags page, whereas the description links to the features page. Both
            // links have to be passed when title and description are rendered together; with just
            // one of them, the other text would contain "undefined" as its address.
            title: ({workspaceTagsLink}) => `Configurer les [étiquettes](${workspaceTagsLink})`,
        },
        splitExpenseTask: {
            // Splitting starts from a chat and not from the expense form: the people are chosen
            // first, then the split action is opened inside the conversation. The button and menu
            // names quoted in the steps must match the labels shown in the French interface, or
            // the user will not find them.
            description: () =>
                guide(
                    '*Divisez des dépenses* avec une ou plusieurs personnes.',
                    [
                        `Cliquez sur le bouton ${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE}.`,
                        'Choisissez *Démarrer le chat*.',
                        'Saisissez des adresses e-mail ou des numéros de téléphone.',
                        'Cliquez sur le bouton *+* gris dans la discussion > *Fractionner la dépense*.',
                        'Créez la dépense en sélectionnant *Manuel*, *Scanner* ou *Distance*.',
                    ],
                    'N’hésitez pas à ajouter plus de détails si vous le souhaitez, ou envoyez-la simplement. On s’occupe de vous faire rembourser !',
                ),
            title: 'Partager une dépense',
        },
        startChatTask: {
            // The closing text holds two paragraphs in one string, separated by \n\n, since
            // `guide` receives the closing as a single argument.
            description: () =>
                guide(
                    "*Démarrez une discussion* avec n'importe qui en utilisant son adresse e-mail ou son numéro de téléphone.",
                    [
                        `Cliquez sur le bouton ${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE}.`,
                        'Choisissez *Démarrer le chat*.',
                        'Saisissez une adresse e-mail ou un numéro de téléphone.',
                    ],
                    "S'ils n'utilisent pas encore Tallivo, ils seront invités automatiquement.\n\nChaque discussion sera également envoyée sous forme d'e-mail ou de SMS, auxquels ils pourront répondre directement.",
                ),
            title: 'Démarrer un chat',
        },
        testDriveAdminTask: {
            // A single sentence with the link at its start, so neither a step list nor `guide` is
            // needed.
            description: ({testDriveURL}) =>
                `[Faites une visite rapide du produit](${testDriveURL}) pour découvrir pourquoi Tallivo est le moyen le plus rapide de gérer vos notes de frais.`,
            // Uses the same address as the description under a different label, so the user can
            // start from the title alone.
            title: ({testDriveURL}) => `Faites un [essai gratuit](${testDriveURL})`,
        },
        testDriveEmployeeTask: {
            // Worded exactly like the admin title but kept as a separate entry, so either
            // audience's text can change without affecting the other.
            title: ({testDriveURL}) => `Faites un [essai gratuit](${testDriveURL})`,
            // Repeats the link so the sentence can be used without the title being displayed. What
            // differs from the admin description is the benefit it mentions: how the user's own
            // expenses are processed.
            description: ({testDriveURL}) => `Faites un [essai gratuit](${testDriveURL}) et voyez comment vos dépenses sont traitées.`,
        },
        trackExpenseTask: {
            // Follows the same path as submitting an expense until the fourth step, where choosing
            // the personal space is what makes this tracking and not a submission to someone else.
            description: () =>
                guide(
                    "*Suivez une dépense* dans n'importe quelle devise, que vous ayez un reçu ou non.",
                    [
                        `Cliquez sur le bouton ${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE}.`,
                        'Choisissez *Créer une dépense*.',
                        'Saisissez un montant ou scannez un reçu.',
                        'Choisissez votre espace *personnel*.',
                        'Cliquez sur *Créer*.',
                    ],
                    "Et voilà ! Oui, c'est aussi simple que ça.",
                ),
            title: 'Suivre une dépense',
        },
    },
    testDrive: {
        embeddedDemoIframeTitle: 'Essai Gratuit',
        employeeFakeReceipt: {
            description: 'Mon reçu de test !',
        },
        // The `= {}` default lets callers omit the argument altogether; without it, destructuring
        // undefined would throw. The default does not cover null. A missing or empty URL gives the
        // unlinked sentence, so `name()` returns "Faites un essai gratuit", while passing an
        // address wraps the last two words in a link.
        name: ({testDriveURL} = {}) => (testDriveURL ? `Faites un [essai gratuit](${testDriveURL})` : 'Faites un essai gratuit'),
    },
    welcome: 'Bienvenue !',
    welcomeSignOffTitle: 'Ravi de faire votre connaissance !',
    welcomeSignOffTitleManageTeam:
        "Une fois les tâches ci-dessus terminées, nous pourrons explorer d'autres fonctionnalités, comme les flux de travail d'approbation et les règles !",
    whatsYourName: 'Quel est votre nom ?',
    whereYouWork: 'Où travaillez-vous ?',
    workEmail: {
        addWorkEmail: 'Ajouter un e-mail professionnel',
        explanationModal: {
            // Reads the receipts address from the constants, so this sentence follows any change
            // made there. It is the only one of the three descriptions that is a function, so a
            // loop over them has to treat it differently from the two plain strings.
            descriptionOne: () => `Transférez vos reçus à ${CONST.EMAIL.RECEIPTS} pour les faire scanner`,
            descriptionThree: "Profitez d'une expérience plus personnalisée",
            descriptionTwo: 'Rejoignez vos collègues qui utilisent déjà Tallivo',
        },
        subtitle: 'Tallivo fonctionne mieux lorsque vous connectez votre e-mail professionnel.',
        title: 'Quelle est votre adresse e-mail professionnelle ?',
    },
    workEmailValidation: {
        // Shows the address the code was sent to, so the user knows which mailbox to open. It
        // should be the address actually submitted, since the text does no check of its own.
        magicCodeSent: ({workEmail}) =>
            `Veuillez entrer le code magique envoyé à ${workEmail}. Il devrait arriver dans une minute ou deux.`,
        title: 'Vérifiez votre adresse e-mail professionnelle',
    },
    workEmailValidationError: {
        offline: "Nous n'avons pas pu ajouter votre e-mail professionnel car vous semblez être hors ligne.",
        // The sample address comes from a shared constant and not from the French text, so it is
        // maintained in one place. The offline message next to it needs no value and stays a plain
        // string.
        publicEmail: () => `Veuillez entrer un e-mail professionnel valide d'un domaine privé, par exemple ${EXAMPLE_WORK_EMAIL}`,
    },
    workspace: {
        createWorkspace: 'Créer un espace de travail',
        explanationModal: {
            descriptionOne: 'Suivre et organiser les reçus',
            descriptionThree: 'Créer et partager des rapports',
            descriptionTwo: 'Catégoriser et étiqueter les dépenses',
        },
        subtitle:
            'Accédez à des outils puissants pour simplifier la gestion de vos dépenses, au même endroit. Avec un espace de travail, vous pouvez :',
        title: 'Restez organisé avec un espace de travail',
    },
    // French uses the singular for zero as well as one, hence the test `> 1` and not `!== 1`: 0
    // gives "0 membre", 1 gives "1 membre" and 2 gives "2 membres". The count must be a number,
    // and the owner follows the bullet unchanged.
    workspaceMemberList: ({employeeCount, policyOwner}) => `${employeeCount} membre${employeeCount > 1 ? 's' : ''} • ${policyOwner}`,
    // The two values are not interchangeable: `domain` identifies the organisation where a
    // workspace already exists, while `email` is the user's own address that received the code.
    // Swapping them would still compile if both are strings, but would give a misleading
    // instruction.
    workspaceYouMayJoin: ({domain, email}) =>
        `Quelqu'un de ${domain} a déjà créé un espace de travail. Veuillez entrer le code magique envoyé à ${email}.`,
} satisfies TranslationTable['onboarding'];
