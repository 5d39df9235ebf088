/*
 * Words the company card feature: choosing a provider, enabling its feed, entering feed details
 * and assigning cards to members. Setup instructions differ by provider, so enableFeed has one
 * entry per feed type, and feedDetails asks for the identifiers each commercial feed needs. The
 * direct feeds share an introduction through feedIntroduction. Two markup styles occur: enableFeed
 * uses Markdown links and numbering, and the other formatted entries use tags.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * Callers pass the issuer together with its Portuguese article, because the sentence continues
 * straight after 'com'. 'o emissor do seu cartão' gives 'com o emissor do seu cartão'; leaving out
 * the article would make the sentence ungrammatical.
 */
function feedIntroduction(issuer: string) {
    // The blank line and the closing colon lead into setup steps that are displayed after this
    // text.
    return `Temos integração direta com ${issuer} e podemos trazer suas transações para o Tallivo com rapidez e precisão.\n\nPara começar:`;
}

/**
 * Keys such as cdf, vcf and gl1025 recur in cardProviders, enableFeed and feedDetails. A new
 * commercial feed therefore needs an entry in each group, as well as in the table type that
 * satisfies checks.
 */
export const companyCards = {
    addCards: 'Adicionar cartões',
    addNewCard: {
        amexBusiness: 'Selecione se a frente dos seus cartões diz “Business”',
        amexCorporate: 'Selecione se a frente dos seus cartões diz “Corporate”',
        amexPersonal: 'Selecione se seus cartões são pessoais',
        cardProviders: {
            cdf: 'Mastercard Commercial Cards',
            gl1025: 'American Express Corporate Cards',
            stripe: 'Cartões Stripe',
            vcf: 'Visa Commercial Cards',
        },
        commercialFeedDetails:
            'Exige configuração com seu banco. É a escolha comum de empresas maiores e costuma ser a melhor opção para quem se qualifica.',
        commercialFeedPlaidDetails: 'Exige configuração com seu banco, e nós orientamos você. Costuma ser restrito a empresas maiores.',
        directFeedDetails: 'O jeito mais simples. Entre com as credenciais do seu cartão e conecte na hora.',
        enableFeed: {
            // One string holds all three steps, with blank lines keeping them apart in Markdown.
            // The help link appears twice, in steps 1 and 2, and both uses read the same constant.
            // The asterisks around step 3 emphasise it, as it tells the user when to move on.
            cdf: () =>
                `1. Visite [este artigo de ajuda](${CONST.COMPANY_CARDS_MASTERCARD_COMMERCIAL_CARDS}) para obter instruções detalhadas sobre como configurar seus cartões comerciais Mastercard.\n\n2. [Contate seu banco](${CONST.COMPANY_CARDS_MASTERCARD_COMMERCIAL_CARDS}) para verificar se eles oferecem suporte a um feed comercial para o seu programa e peça para ativá-lo.\n\n3. *Depois que o feed estiver ativado e você tiver seus detalhes, continue para a próxima tela.*`,
            // Here the issuer itself enables the feed and sends a letter, so there is no step for
            // contacting a bank.
            gl1025: () =>
                `1. Visite [este artigo de ajuda](${CONST.COMPANY_CARDS_AMEX_COMMERCIAL_CARD_HELP}) para saber se a American Express pode habilitar um feed comercial para o seu programa.\n\n2. Assim que o feed for habilitado, a Amex enviará uma carta de produção.\n\n3. *Quando tiver as informações do feed, continue para a próxima tela.*`,
            // Neutral version for a provider that isn't named, which is why it speaks of the card
            // issuer.
            heading: () => feedIntroduction('o emissor do seu cartão'),
            // The article is feminine here, in contrast to the masculine one in heading.
            mastercard: () => feedIntroduction('a Mastercard'),
            // Differs from the bank-based feeds: the user turns the feed on in the provider's own
            // dashboard, then submits here instead of moving on to enter feed details.
            stripe: () =>
                `1. Visite o Dashboard do Stripe e vá para [Configurações](${CONST.COMPANY_CARDS_STRIPE_HELP}).\n\n2. Em Integrações de Produto, clique em Ativar ao lado de Tallivo.\n\n3. Assim que o feed estiver ativado, clique em Enviar abaixo e nós trabalharemos para adicioná-lo.`,
            // provider comes after 'feed' without an article, so a bare name is enough, unlike the
            // argument of feedIntroduction.
            title: ({provider}) => `Ative seu feed ${provider}`,
            // Follows the same three steps as cdf but with its own help constant, so changes to
            // the shared wording have to be made in both.
            vcf: () =>
                `1. Visite [este artigo de ajuda](${CONST.COMPANY_CARDS_VISA_COMMERCIAL_CARD_HELP}) para obter instruções detalhadas sobre como configurar seus Cartões Comerciais Visa.\n\n2. [Entre em contato com seu banco](${CONST.COMPANY_CARDS_VISA_COMMERCIAL_CARD_HELP}) para verificar se eles oferecem suporte a um feed comercial para o seu programa e peça para ativá-lo.\n\n3. *Assim que o feed estiver ativado e você tiver seus detalhes, continue para a próxima tela.*`,
            // Uses the direct-feed introduction; the commercial feed of the same network is the
            // vcf entry above.
            visa: () => feedIntroduction('a Visa'),
        },
        enterNameOfBank: 'Insira o nome do banco',
        error: {
            pleaseSelectBank: 'Por favor, selecione um banco antes de continuar',
            pleaseSelectBankAccount: 'Por favor, selecione uma conta bancária antes de continuar',
            pleaseSelectCountry: 'Por favor, selecione um país antes de continuar',
            pleaseSelectFeedType: 'Por favor, selecione um tipo de feed antes de continuar',
            pleaseSelectProvider: 'Por favor, selecione um provedor de cartão antes de continuar',
        },
        exitModal: {
            cancelText: 'Pular',
            confirmText: 'Relatar problema',
            prompt: 'Notamos que você não terminou de adicionar seus cartões. Se encontrou um problema, conte para nós e ajudaremos a resolver.',
            title: 'Algo não está funcionando?',
        },
        feedDetails: {
            cdf: {
                distributionLabel: 'ID de distribuição',
                helpLabel: 'Onde encontro o ID de distribuição?',
                title: 'Qual é o ID de distribuição da Mastercard?',
            },
            gl1025: {
                fileNameLabel: 'Nome do arquivo de entrega',
                helpLabel: 'Onde encontro o nome do arquivo de entrega?',
                title: 'Qual é o nome do arquivo de entrega da Amex?',
            },
            vcf: {
                bankLabel: 'ID da instituição financeira (banco)',
                companyLabel: 'ID da empresa',
                helpLabel: 'Onde encontro esses IDs?',
                processorLabel: 'ID do processador',
                title: 'Quais são os dados do feed da Visa?',
            },
        },
        howDoYouWantToConnect: 'Como você quer se conectar ao seu banco?',
        // Only the word 'opções' is linked, and the surrounding tag keeps the sentence in muted
        // text.
        learnMoreAboutOptions: () =>
            `<muted-text>Saiba mais sobre essas <a href="${CONST.COMPANY_CARDS_CONNECT_CREDIT_CARDS_HELP_URL}">opções</a>.</muted-text>`,
        other: 'Outro',
        whatBankIssuesCard: 'Qual banco emite estes cartões?',
        whereIsYourBankLocated: 'Onde fica seu banco?',
        whoIsYourBankAccount: 'Qual é o seu banco?',
        yourCardProvider: 'Qual é o seu provedor de cartão?',
    },
    assignCard: 'Atribuir cartão',
    // Begins in lowercase with a verb because the name of the person who acted is shown before it.
    // link stands after 'um', so its visible text has to be a masculine noun, such as
    // companyCard's 'cartão corporativo'.
    assignedCard: ({assignee, link}) => `atribuiu um ${link} a ${assignee}! As transações importadas aparecerão neste chat.`,
    // Leaves out the sentence about imported transactions, which would be untrue where they appear
    // in a different chat.
    assignedCardElsewhere: ({assignee, link}) => `atribuiu um ${link} a ${assignee}.`,
    brokenConnectionError:
        '<rbr>A conexão do feed de cartão foi interrompida. Por favor, <a href="#">faça login no seu banco</a> para que possamos restabelecê-la.</rbr>',
    card: 'Cartão',
    cardName: 'Nome do cartão',
    cardNumber: 'Número do cartão',
    cardholder: 'Titular do cartão',
    chooseCard: 'Escolha um cartão',
    chooseCardFeed: 'Escolher feed de cartão',
    // Puts the member's name in bold and ends with a custom link tag for reporting a card that
    // isn't listed.
    chooseCardFor: ({assignee}) =>
        `Escolha um cartão para <strong>${assignee}</strong>. Não consegue encontrar o cartão que procura? <valetor-link>Avise-nos.</valetor-link>`,
    chooseTransactionStartDate: 'Escolha a data de início das transações',
    commercialFeed: 'Feed comercial',
    companyCard: 'cartão corporativo',
    confirmationDescription: 'Começaremos a importar as transações imediatamente.',
    customCloseDate: 'Data de fechamento personalizada',
    customStartDate: 'Data de início personalizada',
    directFeed: 'Feed direto',
    // Names a card after its holder: 'X' gives 'Cartão de X'.
    cardOfHolder: ({name}) => `Cartão de ${name}`,
    // The plural 'Cartões' names the whole feed, in contrast to the single card in cardOfHolder.
    feedName: ({feedName}) => `Cartões ${feedName}`,
    findCard: 'Buscar cartão',
    fromTheBeginning: 'Desde o início',
    letsDoubleCheck: 'Vamos conferir se está tudo certo.',
    noActiveCards: 'Nenhum cartão ativo neste feed',
    selectCards: 'Selecionar cartões',
    somethingMightBeBroken:
        '<muted-text><centered-text>Ou algo pode estar com problema. De qualquer forma, se tiver dúvidas, entre em <valetor-link>contato com a Valetor</valetor-link>.</centered-text></muted-text>',
    startDateDescription:
        'Importaremos todas as transações a partir desta data. Se nenhuma data for informada, voltaremos até onde seu banco permitir.',
    statementCloseDate: {
        CUSTOM_DAY_OF_MONTH: 'Dia personalizado do mês',
        LAST_BUSINESS_DAY_OF_MONTH: 'Último dia útil do mês',
        LAST_DAY_OF_MONTH: 'Último dia do mês',
    },
    ukRegulation:
        'A Tallivo, Inc. é agente da Plaid Financial Ltd., instituição de pagamento autorizada e regulada pela Financial Conduct Authority nos termos das Payment Services Regulations 2017 (número de referência da empresa: 804718). A Plaid presta a você serviços regulados de informações de conta por meio da Tallivo Limited, na qualidade de agente.',
    whoNeedsCardAssigned: 'A quem você quer atribuir um cartão?',
} satisfies TranslationTable['workspace']['companyCards'];
