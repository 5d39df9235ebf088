/*
 * Provides the Portuguese texts for onboarding: the setup questions, the messages sent according
 * to the chosen purpose, and the guided tasks. Most tasks pair a title with a description, and
 * many of these are functions that receive links and place them in Markdown. Longer descriptions
 * are assembled by the shared `guide` helper from an intro, a list of steps and a closing text.
 * Addresses, emoji codes and media locations come from shared constants, so they are not repeated
 * in the wording.
 */
import CONST from '@src/constants/CONST';
import {EXAMPLE_WORK_EMAIL} from '@src/languages/shared/contactDetails';
import {accountingVideoPath, guide, video} from '@src/languages/shared/taskGuides';
import type {TranslationTable} from '@src/languages/types';

/**
 * Some keys are values rather than names: those under `employees` are size ranges, and '1001+'
 * reads "Mais de 1.000", the same range of whole numbers. Translate the text but leave such keys
 * alone. In the longer messages, `*`, `#` and `\n` are formatting, so keep them in place when
 * rewording.
 */
export const onboarding = {
    accounting: {
        none: 'Nenhum',
        other: 'Outro',
        title: 'Você usa algum software de contabilidade?',
    },
    confirmWorkspace: {
        subtitle:
            'Crie um espaço de trabalho para acompanhar recibos, reembolsar despesas, gerenciar viagens, criar relatórios e muito mais, tudo na velocidade do chat.',
        title: 'Confirmar espaço de trabalho',
    },
    employees: {
        '1-10': '1-10 funcionários',
        '1001+': 'Mais de 1.000 funcionários',
        '101-1000': '101-1.000 funcionários',
        '11-50': '11-50 funcionários',
        '51-100': '51-100 funcionários',
        title: 'Quantos funcionários você tem?',
    },
    error: {
        requiredFirstName: 'Por favor, insira seu nome para continuar',
    },
    errorSelection: 'Selecione uma opção para continuar',
    explanationModal: {
        description:
            'Um só aplicativo para cuidar dos gastos pessoais e da empresa na velocidade do chat. Experimente e conte o que achou. Vem muito mais por aí!',
        secondaryDescription: 'Para voltar ao Tallivo Classic, toque na sua foto de perfil > Ir para o Tallivo Classic.',
        title: 'Boas-vindas ao Tallivo',
    },
    getStarted: 'Começar',
    interestedFeatures: {
        featureYouMayBeInterestedIn: 'Ative recursos adicionais:',
        featuresAlreadyEnabled: 'Estes são nossos recursos mais populares:',
        title: 'Quais recursos interessam a você?',
    },
    inviteMembers: {
        subtitle: 'Gerencie e compartilhe suas despesas com um contador ou inicie um grupo de viagem com amigos.',
        title: 'Convidar membros',
    },
    // The workspace name lands mid-sentence, after "administradores de", so it needs no article or
    // punctuation of its own.
    joinRequestSent: ({workspaceName}) => `Pedimos aos administradores de ${workspaceName} que liberem sua entrada.`,
    joinAWorkspace: 'Entrar em um espaço de trabalho',
    listOfWorkspaces: 'Estes são os espaços de trabalho em que você pode entrar. Se preferir, dá para fazer isso depois.',
    mergeBlockScreen: {
        // Repeats the address that could not be added, so the user can spot a typing mistake
        // before trying again in the settings.
        subtitle: ({workEmail}) =>
            `Não conseguimos adicionar ${workEmail}. Tente novamente mais tarde em Configurações ou converse com o Valetor.`,
        title: 'Não foi possível adicionar o e-mail de trabalho',
    },
    messages: {
        onboardingAdminMessage:
            'Aprenda a gerenciar o espaço de trabalho da sua equipe como administrador e enviar suas próprias despesas.',
        onboardingChatSplitMessage: 'Dividir contas com amigos é tão fácil quanto enviar uma mensagem. Veja como.',
        onboardingEmployerOrSubmitMessage: 'Ser reembolsado é tão fácil quanto enviar uma mensagem. Vamos ver o básico.',
        onboardingLookingAroundMessage:
            'O Tallivo é mais conhecido pela gestão de despesas, viagens e cartões corporativos, mas faz muito mais. Conte o que interessa a você e eu ajudo a começar.',
        onboardingPersonalSpendMessage: 'Veja como rastrear seus gastos em poucos cliques.',
        onboardingTrackWorkspaceMessage:
            '# Vamos configurar você\n👋 Estou aqui para ajudar! Para começar, adaptei as configurações do seu espaço de trabalho para microempreendedores individuais e empresas semelhantes. Você pode ajustá-las clicando no link abaixo!\n\nVeja como rastrear seus gastos em poucos cliques:',
        onboardingManageTeamMessage:
            '# Vamos deixar tudo pronto.\n👋 Olá! Sou seu especialista de configuração da Tallivo. Agora que seu espaço de trabalho foi criado, siga as etapas abaixo para sua equipe começar.',
        onboardingTestDriveReceiverMessage: '*Seu test drive do Tallivo está pronto! Comece abaixo.*',
    },
    progress: 'Progresso da configuração',
    skip: 'Pular',
    peopleYouMayKnow: 'Pessoas que você talvez conheça já estão aqui! Verifique seu e-mail para se juntar a elas.',
    purpose: {
        errorBackButton: 'Por favor, finalize as perguntas de configuração para começar a usar o aplicativo',
        errorContinue: 'Por favor, pressione continuar para configurar',
        newDeckEmployer: 'Ser reembolsado pelo meu empregador',
        newDeckLookingAround: 'Algo mais',
        newDeckManageTeam: 'Gerenciar as despesas da minha equipe',
        newDeckPersonalSpend: 'Acompanhe e planeje despesas',
        newDeckSplitChat: 'Converse e divida despesas com amigos',
        title: 'O que você quer fazer hoje?',
    },
    tasks: {
        addAccountingIntegrationTask: {
            // `integrationName` is both compared and displayed. When it equals the mapping's
            // `other` value, the intro and the fourth step use a generic phrase for accounting
            // software; otherwise the name itself is printed. Both places need the same check, or
            // the text would mix the two wordings.
            description: ({integrationName, workspaceAccountingLink}) => {
                // Looked up once, because the result decides whether the closing text gets a video
                // and also forms its address.
                const videoPath = accountingVideoPath(integrationName);
                // The three arguments are the intro, the steps in the order the user clicks them,
                // and the closing text. With a video path the closing gains a blank line and an
                // embedded `![...]` item. The slash between the base address and the path is added
                // here, so the path should come without a leading one.
                return guide(
                    `${integrationName === CONST.ONBOARDING_ACCOUNTING_MAPPING.other ? 'Conecte seu software de contabilidade' : `Conecte o ${integrationName}`} para classificação e sincronização automáticas de despesas que tornam o fechamento de fim de mês muito mais simples.`,
                    [
                        'Clique em *Espaços de trabalho*.',
                        'Selecione seu espaço de trabalho.',
                        'Clique em *Contabilidade*.',
                        `Encontre ${integrationName === CONST.ONBOARDING_ACCOUNTING_MAPPING.other ? 'seu software de contabilidade' : integrationName}.`,
                        'Clique em *Conectar*.',
                    ],
                    `[Ir para a contabilidade](${workspaceAccountingLink}).${videoPath ? `\n\n![Conectar ao ${integrationName}](${CONST.CLOUDFRONT_URL}/${videoPath})` : ''}`,
                );
            },
            // Makes the same generic-or-named choice as the description. The sentences differ
            // beyond the name ("Conecte" against "Conecte-se ao"), which is why whole templates
            // are switched rather than one word.
            title: ({integrationName, workspaceAccountingLink}) =>
                integrationName === CONST.ONBOARDING_ACCOUNTING_MAPPING.other
                    ? `Conecte [seu software de contabilidade](${workspaceAccountingLink})`
                    : `Conecte-se ao [${integrationName}](${workspaceAccountingLink})`,
        },
        addExpenseApprovalsTask: {
            // The workflows feature has to be turned on under "Mais recursos" before its page can
            // be opened, so those steps cannot be swapped. The closing link leads to that same
            // starting page.
            description: ({workspaceMoreFeaturesLink}) =>
                guide(
                    '*Adicione aprovações de despesas* para revisar os gastos da sua equipe e mantê-los sob controle.\n\nVeja como:',
                    [
                        'Acesse *Espaços de trabalho*.',
                        'Selecione seu espaço de trabalho.',
                        'Clique em *Mais recursos*.',
                        'Ative *Fluxos de Trabalho*.',
                        'Abra *Fluxos de Trabalho* no editor do espaço de trabalho.',
                        'Ative *Adicionar aprovações*.',
                        'Você será o aprovador das despesas. Depois de convidar sua equipe, poderá passar essa função a qualquer administrador.',
                    ],
                    `[Leve-me para mais recursos](${workspaceMoreFeaturesLink}).`,
                ),
            title: 'Adicionar aprovações de despesas',
        },
        adminSubmitExpenseTask: {
            // A function although it takes no values, so callers invoke it like the descriptions
            // that need links. The create button is shown through a custom emoji constant, which
            // keeps the step in line with the other tasks that mention that button.
            description: () =>
                guide(
                    '*Enviar uma despesa* é só inserir um valor ou digitalizar um recibo.',
                    [
                        `Clique no botão ${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE}.`,
                        'Escolha *Criar despesa*.',
                        'Insira um valor ou digitalize um recibo.',
                        'Confirme os detalhes.',
                        'Clique em *Criar*.',
                    ],
                    'E pronto!',
                ),
            title: 'Envie uma despesa',
        },
        combinedTrackSubmitExpenseTask: {
            // Differs from the admin variant in the fourth step: here the user adds the boss's
            // e-mail or phone, while the admin only confirms the details. Keep the two apart when
            // editing either.
            description: () =>
                guide(
                    '*Envie uma despesa* inserindo um valor ou digitalizando um recibo.',
                    [
                        `Clique no botão ${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE}.`,
                        'Escolha *Criar despesa*.',
                        'Insira um valor ou digitalize um recibo.',
                        'Adicione o e-mail ou o telefone do seu chefe.',
                        'Clique em *Criar*.',
                    ],
                    'E pronto!',
                ),
            title: 'Envie uma despesa',
        },
        connectCorporateCardTask: {
            // The steps explain the manual route through the workspace, and the closing link
            // offers a shortcut to the same goal.
            description: ({corporateCardLink}) =>
                guide(
                    'Conecte seu cartão corporativo para importar e classificar despesas automaticamente.',
                    [
                        'Clique em *Espaços de trabalho*.',
                        'Selecione seu espaço de trabalho.',
                        'Clique em *Cartões corporativos*.',
                        'Siga as instruções para conectar seu cartão.',
                    ],
                    `[Leve-me para conectar meus cartões corporativos](${corporateCardLink}).`,
                ),
            // Takes the same link as the description, so the card page can be reached from the
            // title alone.
            title: ({corporateCardLink}) => `Conecte [seu cartão corporativo](${corporateCardLink})`,
        },
        createReportTask: {
            // Creates the report first and adds the expense from inside it, so the steps follow
            // that order.
            description: () =>
                guide(
                    'Veja como criar um relatório:',
                    [
                        `Clique no botão ${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE}.`,
                        'Escolha *Criar relatório*.',
                        'Clique em *Adicionar despesa*.',
                        'Adicione sua primeira despesa.',
                    ],
                    'E pronto!',
                ),
            title: 'Crie seu primeiro relatório',
        },
        createTestDriveAdminWorkspaceTask: {
            description: 'Crie um espaço de trabalho e configure as definições com a ajuda do seu especialista em configuração!',
            // Only the verb is linked. The description of this task is a plain string, so callers
            // handle a function for the title and a string for the description.
            title: ({workspaceConfirmationLink}) => `[Crie](${workspaceConfirmationLink}) um espaço de trabalho`,
        },
        createWorkspaceTask: {
            // A single step still goes in as an array, since the second argument is a list in the
            // other `guide` calls too. The `>` inside it marks a menu path, not a quotation.
            description: ({workspaceSettingsLink}) =>
                guide(
                    '*Crie um espaço de trabalho* para acompanhar despesas, digitalizar recibos, conversar e muito mais.',
                    ['Clique em *Espaços de trabalho* > *Novo espaço de trabalho*.'],
                    `*Seu novo espaço de trabalho está pronto!* [Confira](${workspaceSettingsLink}).`,
                ),
            // Uses the settings link, the same destination the description offers under "Confira".
            title: ({workspaceSettingsLink}) => `Crie um [espaço de trabalho](${workspaceSettingsLink})`,
        },
        inviteAccountantTask: {
            // Ends with a link to the members page, where the third and fourth steps also lead.
            description: ({workspaceMembersLink}) =>
                guide(
                    '*Convide seu contador* para trabalhar com você no espaço de trabalho e gerenciar as despesas da empresa.',
                    [
                        'Acesse *Espaços de trabalho*.',
                        'Selecione seu espaço de trabalho.',
                        'Clique em *Membros*.',
                        'Clique em *Convidar membro*.',
                        'Insira o e-mail do seu contador.',
                    ],
                    `[Convide seu contador agora](${workspaceMembersLink}).`,
                ),
            // The brackets enclose just the noun, so the linked part reads "contador" and the verb
            // stays plain text.
            title: ({workspaceMembersLink}) => `Convide seu [contador](${workspaceMembersLink})`,
        },
        inviteTeamTask: {
            // The closing text joins two parts with a blank line: the members link and a video.
            // `video` receives a Portuguese caption and a file name; translate the caption but
            // leave the file name as it is.
            description: ({workspaceMembersLink}) =>
                guide(
                    '*Convide sua equipe* para o Tallivo, para que todos comecem a registrar despesas hoje mesmo.',
                    [
                        'Acesse *Espaços de trabalho*.',
                        'Selecione seu espaço de trabalho.',
                        'Clique em *Membros* > *Convidar membro*.',
                        'Insira e-mails ou números de telefone.',
                        'Se quiser, adicione uma mensagem ao convite!',
                    ],
                    `[Ir para os membros do espaço de trabalho](${workspaceMembersLink}).\n\n${video('Convide sua equipe', 'walkthrough-invite_members-v2.mp4')}`,
                ),
            // Points to the same members page as the accountant task, with different link wording.
            title: ({workspaceMembersLink}) => `Convide [sua equipe](${workspaceMembersLink})`,
        },
        reviewWorkspaceSettingsTask: {
            // Built without `guide`: the numbers are typed into the strings and `join('\n')` puts
            // each entry on its own line. Adding or removing a step therefore means renumbering
            // the following ones by hand.
            description: ({workspaceSettingsLink}) =>
                [
                    'Veja como revisar e atualizar as configurações do seu espaço de trabalho:',
                    '1. Clique em *Espaços de trabalho*.',
                    '2. Selecione seu espaço de trabalho.',
                    '3. Revise e atualize suas configurações.',
                    `[Ir para o seu espaço de trabalho.](${workspaceSettingsLink})`,
                ].join('\n'),
            // Shares `workspaceSettingsLink` with the description, so both lead to the same page.
            title: ({workspaceSettingsLink}) => `Revise suas [configurações de espaço de trabalho](${workspaceSettingsLink})`,
        },
        setupCategoriesAndTags: {
            // Offers two routes in one paragraph: importing through accounting software or setting
            // up by hand. Each has its own link, so swapping the two parameters would send users
            // to the wrong page without any type error if both are strings.
            description: ({workspaceCategoriesLink, workspaceAccountingLink}) =>
                `*Configure categorias e tags* para sua equipe classificar as despesas e facilitar os relatórios.\n\nImporte-as automaticamente ao [conectar seu software de contabilidade](${workspaceAccountingLink}) ou configure-as manualmente nas [configurações do espaço de trabalho](${workspaceCategoriesLink}).`,
            // Needs the tags link, which the description does not use, while the description needs
            // the accounting link. Between them the two functions require three links, so
            // supplying only one function's set is not enough for the task.
            title: ({workspaceCategoriesLink, workspaceTagsLink}) =>
                `Configure [categorias](${workspaceCategoriesLink}) e [tags](${workspaceTagsLink})`,
        },
        setupCategoriesTask: {
            // Has no step for enabling the feature, unlike the tags task; it goes straight to the
            // categories page. The video follows the closing link after a blank line.
            description: ({workspaceCategoriesLink}) =>
                guide(
                    '*Configure categorias* para sua equipe classificar as despesas e facilitar os relatórios.',
                    [
                        'Acesse *Espaços de trabalho*.',
                        'Selecione seu espaço de trabalho.',
                        'Clique em *Categorias*.',
                        'Desative as categorias de que você não precisa.',
                        'Adicione suas próprias categorias no canto superior direito.',
                    ],
                    `[Ir para as configurações de categorias do espaço de trabalho](${workspaceCategoriesLink}).\n\n${video('Configurar categorias', 'walkthrough-categories-v2.mp4')}`,
                ),
            // Links directly to the categories page that the description walks through.
            title: ({workspaceCategoriesLink}) => `Configure [categorias](${workspaceCategoriesLink})`,
        },
        setupTagsTask: {
            // Links to "Mais recursos" rather than to the tags page, because the steps first
            // switch tags on there and then open them in the workspace editor.
            description: ({workspaceMoreFeaturesLink}) =>
                guide(
                    'Use tags para adicionar detalhes adicionais de despesas, como projetos, clientes, locais e departamentos.',
                    [
                        'Acesse *Espaços de trabalho*.',
                        'Selecione seu espaço de trabalho.',
                        'Clique em *Mais recursos*.',
                        'Ative *Tags*.',
                        'Abra *Tags* no editor do espaço de trabalho.',
                        'Clique em *Adicionar tag* para criar as suas.',
                    ],
                    `[Ir para Mais recursos](${workspaceMoreFeaturesLink}).\n\n${video('Configurar tags', 'walkthrough-tags-v2.mp4')}`,
                ),
            // Unlike the description, this goes to the tags page itself, so the task needs both
            // `workspaceTagsLink` and `workspaceMoreFeaturesLink`.
            title: ({workspaceTagsLink}) => `Configure [tags](${workspaceTagsLink})`,
        },
        splitExpenseTask: {
            // Starts from a chat, not from the create-expense option: the split action is reached
            // through the `+` button inside the conversation, so choosing the people has to come
            // first.
            description: () =>
                guide(
                    '*Divida despesas* com uma ou mais pessoas.',
                    [
                        `Clique no botão ${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE}.`,
                        'Escolha *Iniciar chat*.',
                        'Insira e-mails ou números de telefone.',
                        'Clique no botão cinza *+* no chat > *Dividir despesa*.',
                        'Crie a despesa escolhendo *Manual*, *Digitalizar* ou *Distância*.',
                    ],
                    'Adicione mais detalhes, se quiser, ou simplesmente envie. Vamos garantir seu reembolso!',
                ),
            title: 'Dividir uma despesa',
        },
        startChatTask: {
            // The closing text holds two paragraphs split by `\n\n`: one on inviting people who
            // are not members yet, the other on replies by e-mail or SMS.
            description: () =>
                guide(
                    '*Iniciar um chat* com qualquer pessoa é fácil: basta o e-mail ou o telefone dela.',
                    [
                        `Clique no botão ${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE}.`,
                        'Escolha *Iniciar chat*.',
                        'Insira um e-mail ou número de telefone.',
                    ],
                    'Quem ainda não usa o Tallivo é convidado automaticamente.\n\nTodo chat também vira um e-mail ou SMS que a pessoa pode responder diretamente.',
                ),
            title: 'Iniciar um bate-papo',
        },
        testDriveAdminTask: {
            // A one-sentence description with no steps, so it skips `guide` and returns the
            // Markdown link directly.
            description: ({testDriveURL}) =>
                `[Faça um tour rápido pelo produto](${testDriveURL}) para ver por que o Tallivo é a maneira mais rápida de fazer suas despesas.`,
            // Identical to the employee title, though kept separately so that either audience's
            // wording can change alone.
            title: ({testDriveURL}) => `Faça um [test drive](${testDriveURL})`,
        },
        testDriveEmployeeTask: {
            title: ({testDriveURL}) => `Faça um [test drive](${testDriveURL})`,
            // Places the link on the opening words, as the admin text does, but stresses ease of
            // use rather than speed.
            description: ({testDriveURL}) => `[Faça um test drive](${testDriveURL}) do Tallivo e veja como é fácil resolver suas despesas.`,
        },
        trackExpenseTask: {
            // The fourth step picks the personal space, which is what sets this apart from the
            // submit tasks, where the expense goes to someone else or is confirmed directly.
            description: () =>
                guide(
                    '*Registrar uma despesa* é possível em qualquer moeda, com ou sem recibo.',
                    [
                        `Clique no botão ${CONST.CUSTOM_EMOJIS.GLOBAL_CREATE}.`,
                        'Escolha *Criar despesa*.',
                        'Insira um valor ou digitalize um recibo.',
                        'Selecione seu espaço *pessoal*.',
                        'Clique em *Criar*.',
                    ],
                    'E pronto! Sim, é simples assim.',
                ),
            title: 'Rastreie uma despesa',
        },
    },
    testDrive: {
        embeddedDemoIframeTitle: 'Test Drive',
        employeeFakeReceipt: {
            description: 'Meu recibo de test drive!',
        },
        // Works with or without a link. No argument, or an undefined or empty URL, gives the plain
        // "Faça um test drive"; a URL turns the last two words into a Markdown link. The `= {}`
        // default is what allows the call without an argument.
        name: ({testDriveURL} = {}) => (testDriveURL ? `Faça um [test drive](${testDriveURL})` : 'Faça um test drive'),
    },
    welcome: 'Boas-vindas!',
    welcomeSignOffTitle: 'É um prazer conhecer você!',
    welcomeSignOffTitleManageTeam:
        'Quando você concluir as tarefas acima, podemos explorar outros recursos, como fluxos de aprovação e regras!',
    whatsYourName: 'Qual é o seu nome?',
    whereYouWork: 'Onde você trabalha?',
    workEmail: {
        addWorkEmail: 'Adicionar e-mail de trabalho',
        explanationModal: {
            // Reads the receipts address from the constants, so a change there reaches this text
            // without editing the translation. Unlike its two sibling descriptions, it must be
            // called.
            descriptionOne: () => `Encaminhe recibos para ${CONST.EMAIL.RECEIPTS} para digitalizá-los`,
            descriptionThree: 'Tenha uma experiência mais personalizada',
            descriptionTwo: 'Junte-se aos colegas que já usam o Tallivo',
        },
        subtitle: 'O Tallivo funciona melhor com seu e-mail de trabalho conectado.',
        title: 'Qual é o seu e-mail de trabalho?',
    },
    workEmailValidation: {
        // Shows the address the code was sent to, so pass the e-mail being verified and not
        // another one on the account.
        magicCodeSent: ({workEmail}) =>
            `Por favor, insira o código mágico enviado para ${workEmail}. Ele deve chegar em um ou dois minutos.`,
        title: 'Verifique seu e-mail de trabalho',
    },
    workEmailValidationError: {
        offline: 'Não conseguimos adicionar seu e-mail de trabalho porque você parece estar offline',
        // The sample address comes from a shared constant rather than being typed into the
        // sentence, which leaves only the wording to translate here.
        publicEmail: () => `Por favor, insira um e-mail de trabalho válido de um domínio privado, por exemplo, ${EXAMPLE_WORK_EMAIL}`,
    },
    workspace: {
        createWorkspace: 'Criar espaço de trabalho',
        explanationModal: {
            descriptionOne: 'Acompanhar e organizar recibos',
            descriptionThree: 'Criar e compartilhar relatórios',
            descriptionTwo: 'Categorizar e etiquetar despesas',
        },
        subtitle:
            'Tenha ferramentas poderosas para simplificar a gestão de despesas, tudo em um só lugar. Com um espaço de trabalho, você pode:',
        title: 'Organize-se com um espaço de trabalho',
    },
    // Picks the plural only above 1: 5 gives "5 membros" and 1 gives "1 membro", while 0 also
    // takes the singular. The owner follows after a bullet.
    workspaceMemberList: ({employeeCount, policyOwner}) => `${employeeCount} ${employeeCount > 1 ? 'membros' : 'membro'} • ${policyOwner}`,
    // Uses two separate values: `domain` names the organisation whose workspace exists, and
    // `email` is where the code was sent. The domain follows "do", so it should come bare, without
    // an article or an `@`.
    workspaceYouMayJoin: ({domain, email}) =>
        `Alguém do ${domain} já criou um espaço de trabalho. Por favor, insira o código mágico enviado para ${email}.`,
} satisfies TranslationTable['onboarding'];
