/*
 * Supplies the Brazilian Portuguese texts for the Tallivo Card, from choosing and verifying a bank
 * account through issuing cards to changing limits and settling the balance. Functions fill in
 * names, dates, amounts and links, and they insert these exactly as received, so currency and date
 * formatting has to be done beforehand. The limit warnings fall into two groups, one for changing
 * a card's limit type and one for changing the amount. Each describes a different way for declined
 * transactions to resume, or names the limit already reached.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The disclaimers name the card issuers and their regulators, so treat them as legal wording and
 * not as ordinary interface text when editing.
 */
export const tallivoCard = {
    accountEndingIn: 'Conta terminando em',
    // Expects only the final digits of the account, not the full number: lastFour '1234' gives
    // 'com final 1234'. The payer's name becomes the subject of 'paga'.
    accountOfAnotherAdmin: ({lastFour, payer}) =>
        `Este espaço de trabalho já tem uma conta bancária com final ${lastFour}, da qual ${payer} paga. Somente o administrador que a adicionou pode escolhê-la aqui.`,
    addNewBankAccount: 'Adicionar nova conta bancária',
    addShippingDetails: 'Adicionar detalhes de envio',
    // A complete sentence with the assignee as its subject, unlike the issuedCard messages below,
    // where the assignee is the recipient. The delivery estimate is also written in issuedCard, so
    // keep the two in step.
    addedShippingDetails: ({assignee}) => `${assignee} adicionou os detalhes de envio. O Cartão Tallivo chegará em 2-3 dias úteis.`,
    // The date closes the sentence after 'em', so pass it already formatted for Brazilian readers,
    // as in '15/03/2030'.
    balanceWillBeSettledOn: ({settlementDate}) => `O saldo será liquidado em ${settlementDate}`,
    bankAccountVerified: 'Conta bancária verificada!',
    bankAccountVerifiedDescription: 'Você já pode emitir Cartões Tallivo para os membros do seu espaço de trabalho.',
    bankAccountVerifiedHeader: 'Conta bancária verificada',
    cardDetails: 'Detalhes do cartão',
    cardLimit: 'Limite do cartão',
    // The name is that of the person whose account awaits validation, on which issuing the card
    // depends.
    cardPending: ({name}) => `O cartão está pendente e será emitido assim que a conta de ${name} for validada.`,
    changeCardLimit: 'Alterar limite do cartão',
    changeCardLimitType: 'Alterar tipo de limite do cartão',
    // Concerns a switch of limit type, not of amount: the limit quoted is the monthly one, already
    // used up, so the card would start declining at once.
    changeCardMonthlyLimitTypeWarning: ({limit}) =>
        `Se você mudar o tipo de limite deste cartão para Mensal, novas transações serão recusadas, pois o limite mensal de ${limit} já foi atingido.`,
    // Same situation for the smart limit, where the figure quoted is measured against spending not
    // yet approved instead of spending in the month.
    changeCardPacewiseLimitTypeWarning: ({limit}) =>
        `Se você mudar o tipo de limite deste cartão para Limite inteligente, novas transações serão recusadas, pois o limite de ${limit} sem aprovação já foi atingido.`,
    changeLimit: 'Alterar limite',
    changeLimitType: 'Alterar tipo de limite',
    chooseBankAccount: 'Escolher conta bancária',
    chooseExistingBank: 'Escolha uma conta bancária empresarial existente para pagar o saldo do seu Cartão Tallivo ou adicione uma nova',
    currentBalance: 'Saldo atual',
    currentBalanceDescription: 'O saldo atual é a soma de todas as transações do Cartão Tallivo lançadas desde a última liquidação.',
    deactivate: 'Desativar cartão',
    disclaimer:
        'O Tallivo Visa® Commercial Card é emitido por The Bancorp Bank, N.A., membro da FDIC, sob licença da Visa U.S.A. Inc., e pode não ser aceito em todos os comerciantes que aceitam cartões Visa. Apple® e o logotipo da Apple® são marcas comerciais da Apple Inc., registradas nos EUA e em outros países. App Store é uma marca de serviço da Apple Inc. Google Play e o logotipo do Google Play são marcas comerciais da Google LLC.',
    earnedCashback: 'Cashback',
    earnedCashbackDescription: 'O saldo de cashback se baseia nos gastos mensais liquidados do Cartão Tallivo no seu espaço de trabalho.',
    euUkDisclaimer:
        'Os cartões de residentes no EEE são emitidos pela Transact Payments Malta Limited, e os de residentes no Reino Unido, pela Transact Payments Limited, sob licença da Visa Europe Limited. A Transact Payments Malta Limited é devidamente autorizada e regulada pela Malta Financial Services Authority como instituição financeira, nos termos do Financial Institution Act 1994. Número de registro C 91879. A Transact Payments Limited é autorizada e regulada pela Gibraltar Financial Service Commission.',
    findCard: 'Buscar cartão',
    finishSetup: 'Concluir configuração',
    // Unlike the monthly and smart variants, this warning gives no moment when transactions
    // resume, because a fixed limit has no renewal mentioned here.
    fixedLimitWarning: ({limit}) => `Se você alterar o limite deste cartão para ${limit}, novas transações serão recusadas.`,
    frequency: {
        daily: 'Diário',
        monthly: 'Mensalmente',
    },
    getStartedIssuing: 'Comece emitindo seu primeiro cartão virtual ou físico.',
    goToValetor: 'Ir para o Valetor',
    gotIt: 'Entendi',
    issueAndManageCards: 'Emita e gerencie seus Cartões Tallivo',
    issueCard: 'Emitir cartão',
    issueNewCard: 'Emitir novo cartão',
    // Starts with a lowercase verb and has no subject, so it reads correctly only after the name
    // of whoever issued the card: 'Ana' followed by 'emitiu um Cartão Tallivo para Rui!'.
    issuedCard: ({assignee}) => `emitiu um Cartão Tallivo para ${assignee}! O cartão chegará em 2-3 dias úteis.`,
    // Takes the place of issuedCard while shipping details are missing, and so promises dispatch
    // after confirmation instead of a number of days.
    issuedCardNoShippingDetails: ({assignee}) =>
        `emitiu um Cartão Tallivo para ${assignee}! O cartão será enviado assim que os detalhes de envio forem confirmados.`,
    // The link argument fills the place of the noun between 'um' and 'virtual', so its visible
    // text must name the card. With 'Cartão Tallivo' and 'Rui' it reads 'emitiu um Cartão Tallivo
    // virtual para Rui!'.
    issuedCardVirtual: ({assignee, link}) => `emitiu um ${link} virtual para ${assignee}! O cartão pode ser usado imediatamente.`,
    lastFour: 'Últimos 4',
    limit: 'Limite',
    // Here the block is temporary, since a monthly limit starts over with the next month.
    monthlyLimitWarning: ({limit}) =>
        `Se você alterar o limite deste cartão para ${limit}, novas transações serão recusadas até o próximo mês.`,
    name: 'Nome',
    newCard: 'Novo cartão',
    oneMoreStep: 'Só mais uma etapa...',
    oneMoreStepDescription:
        'Parece que precisamos verificar sua conta bancária manualmente. Abra o chat com o Valetor, onde as instruções esperam por você.',
    // Here approval, not the calendar, frees up spending, so the sentence tells the reader to
    // approve more expenses.
    pacewiseLimitWarning: ({limit}) =>
        `Se você alterar o limite deste cartão para ${limit}, novas transações serão recusadas até você aprovar mais despesas do cartão.`,
    physical: 'Físico',
    remainingLimit: 'Limite restante',
    remainingLimitDescription:
        'Seu limite restante depende do seu tempo como cliente, dos dados da empresa informados no cadastro e do saldo disponível na sua conta bancária empresarial. Ele pode mudar de um dia para o outro.',
    requestLimitIncrease: 'Pedir aumento de limite',
    settleBalance: 'Liquidar saldo',
    settlementAccount: 'Conta de liquidação',
    settlementAccountDescription: 'Escolha uma conta para pagar o saldo do seu Cartão Tallivo.',
    // Needs the settings address for the anchor and the account number for the parentheses that
    // follow it. The number is placed outside the link, so it stays plain text.
    settlementAccountInfo: ({reconciliationAccountSettingsLink, accountNumber}) =>
        `Certifique-se de que essa conta corresponda à sua <a href="${reconciliationAccountSettingsLink}">conta de Reconciliação</a> (${accountNumber}) para que a Reconciliação Contínua funcione corretamente.`,
    settlementFrequency: 'Frequência de liquidação',
    settlementFrequencyDescription: 'Escolha com que frequência você pagará o saldo do seu Cartão Tallivo.',
    settlementFrequencyInfo:
        'Para mudar para a liquidação mensal, você precisa conectar sua conta bancária via Plaid e ter um histórico de saldo positivo de 90 dias.',
    verificationInProgress: 'Verificação em andamento...',
    verifyingBankAccount: 'Verificando a conta bancária...',
    verifyingBankAccountDescription: 'Por favor, aguarde enquanto confirmamos que esta conta pode ser usada para emitir Cartões Tallivo.',
    verifyingHeader: 'Verificando',
    verifyingTheDetails: 'Estamos verificando alguns dados. O Valetor avisará quando os Cartões Tallivo puderem ser emitidos.',
    virtual: 'Virtual',
} satisfies TranslationTable['workspace']['tallivoCard'];
