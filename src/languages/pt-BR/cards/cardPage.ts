/*
 * Provides the wording for a card's detail page: its limit, card data, fraud alerts and lock
 * state. Three limit types each pair a short name with a title function that explains when the
 * limit runs out or renews. Amounts, dates and links arrive ready for display, since the functions
 * only insert them into sentences.
 */
import type {TranslationTable} from '@src/languages/types';

export const cardPage = {
    availableSpend: 'Limite restante',
    // The platform name completes the wallet's name, so "X" gives "Adicionado à Carteira X".
    cardAddedToWallet: ({platform}) => `Adicionado à Carteira ${platform}`,
    cardDetails: {
        address: 'Endereço',
        cardNumber: 'Número do cartão virtual',
        copyCardNumber: 'Copiar número do cartão',
        cvv: 'CVV',
        expiration: 'Validade',
        revealCvv: 'Mostrar CVV',
        revealDetails: 'Mostrar dados',
        updateAddress: 'Atualizar endereço',
    },
    cardDetailsLoadingFailure: 'Ocorreu um erro ao carregar os dados do cartão. Verifique sua conexão com a internet e tente novamente.',
    cardFraudAlert: {
        // Begins with a lower-case verb, so the sentence needs its subject placed before it. The
        // two line breaks set the charge apart from the question, and the final line reads as
        // amount, merchant, then date.
        alertMessage: ({cardLastFour, amount, merchant, date}) =>
            `identificou atividade suspeita no cartão com final ${cardLastFour}. Você reconhece esta cobrança?\n\n${amount} para ${merchant} - ${date}`,
        // Follows the alert once the charge is recognised, and states that the card is active
        // again.
        clearedMessage: ({cardLastFour}) =>
            `esclareceu a atividade suspeita e reativou o cartão x${cardLastFour}. Tudo pronto para continuar gastando!`,
        confirmButtonText: 'Sim, reconheço',
        // The counterpart to clearedMessage, for a card that was switched off instead.
        deactivatedMessage: ({cardLastFour}) => `desativou o cartão com final ${cardLastFour}`,
        reportFraudButtonText: 'Não, não fui eu',
    },
    cardLocked: 'Seu cartão está temporariamente bloqueado enquanto nossa equipe analisa a conta da sua empresa.',
    // contactMethod is the email or phone that received the code, shown so the user knows where to
    // look.
    enterMagicCode: ({contactMethod}) =>
        `Por favor, insira o código mágico enviado para ${contactMethod} para ver os dados do seu cartão. Ele deve chegar em um ou dois minutos.`,
    fixedLimit: {
        name: 'Limite fixo',
        // A fixed limit does not renew: once the amount is spent, the card is deactivated.
        title: ({formattedLimit}) => `Você pode gastar até ${formattedLimit} neste cartão; depois disso, ele será desativado.`,
    },
    getPhysicalCard: 'Pedir cartão físico',
    // The link leads to the missing personal details, which have to be filled in before trying
    // again.
    missingPrivateDetails: ({missingDetailsLink}) =>
        `Por favor, <a href="${missingDetailsLink}">adicione seus dados pessoais</a> e tente novamente.`,
    monthlyLimit: {
        name: 'Limite mensal',
        // Resets on the first day of the calendar month, not a month after the card was issued.
        title: ({formattedLimit}) =>
            `Você pode gastar até ${formattedLimit} neste cartão por mês. O limite será redefinido no primeiro dia de cada mês do calendário.`,
    },
    pacewiseLimit: {
        name: 'Limite inteligente',
        // Unlike the monthly limit, this one is restored by approval of submitted expenses, not by
        // a date.
        title: ({formattedLimit}) =>
            `Você pode gastar até ${formattedLimit} neste cartão, e o limite é recomposto à medida que suas despesas enviadas são aprovadas.`,
    },
    physicalCardNumber: 'Número do cartão físico',
    physicalCardPin: 'PIN',
    reportFraud: 'Reportar fraude no cartão virtual',
    reportTravelFraud: 'Reportar fraude no cartão de viagem',
    reviewTransaction: 'Revisar transação',
    suspiciousBannerDescription: 'Notamos transações suspeitas no seu cartão. Toque abaixo para revisar.',
    suspiciousBannerTitle: 'Transação suspeita',
    tallivoCard: 'Tallivo Card',
    tallivoTravelCard: 'Tallivo Travel Card',
    travelCardCvv: 'CVV do cartão de viagem',
    unexpectedError: 'Ocorreu um erro ao obter os dados do seu Cartão Tallivo. Por favor, tente novamente.',
    validateCardTitle: 'Vamos confirmar que é você',
    virtualCardNumber: 'Número do cartão virtual',
} satisfies TranslationTable['cardPage'];
