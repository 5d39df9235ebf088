/*
 * Provides the Brazilian Portuguese terms and fee disclosures for the wallet, in a short form and
 * a more detailed long form. Fixed statements are plain strings. Sentences containing addresses,
 * phone numbers or issuer names are functions that read shared constants when called, and those
 * with fees or limits take the figures from the caller. Amounts are therefore never calculated or
 * formatted here.
 */
import CONST from '@src/constants/CONST';
import {PAYMENTS_PHONE_NUMBER} from '@src/languages/shared/contactDetails';
import type {TranslationTable} from '@src/languages/types';

/**
 * agreeToThe and haveReadAndAgree each have a Plain twin holding the same sentence without link
 * tags, so a wording change has to be made in both.
 */
export const termsStep = {
    agreeToTerms: 'Concorde com os termos e você estará pronto para começar!',
    // The privacy link is a fixed constant, but the wallet agreement address comes from the
    // caller, which lets it vary without touching the translation.
    agreeToThe: ({walletAgreementUrl}) =>
        `Concordo com o Acordo de <a href="${CONST.OLD_DECK_PUBLIC_URLS.PRIVACY_URL}">Privacidade</a> e <a href="${walletAgreementUrl}">Carteira</a>.`,
    agreeToThePlain: 'Concordo com o Acordo de Privacidade e Carteira.',
    checkTheBoxes: 'Por favor, marque as caixas abaixo.',
    electronicFundsWithdrawal: 'Retirada eletrônica de fundos',
    enablePayments: 'Habilitar pagamentos',
    haveReadAndAgree: () => `Eu li e concordo em receber <a href="${CONST.ELECTRONIC_DISCLOSURES_URL}">divulgações eletrônicas</a>.`,
    haveReadAndAgreePlain: 'Eu li e concordo em receber divulgações eletrônicas.',
    headerTitle: 'Termos e taxas',
    headerTitleRefactor: 'Taxas e termos',
    inactivity: 'Inatividade',
    longTermsForm: {
        automated: 'Automatizado',
        // Combines issuer name, phone, email and site from constants. The text has no anchor tags,
        // so the addresses appear as written.
        contactTallivoPayments: () =>
            `Entre em contato com a ${CONST.WALLET.PROGRAM_ISSUERS.TALLIVO_PAYMENTS} pelo telefone ${PAYMENTS_PHONE_NUMBER}, pelo e-mail ${CONST.EMAIL.VALETOR} ou fazendo login em ${CONST.NEW_TALLIVO_URL}.`,
        customerServiceDetails: 'Não há taxas de atendimento ao cliente.',
        customerServiceTitle: 'Atendimento ao cliente',
        // The template adds the percent sign itself but no currency symbol. Pass percentage as a
        // bare number and amount already formatted: 1.5 and "US$ 0,25" give "1.5% do valor
        // transferido (com taxa mínima de US$ 0,25)".
        electronicFundsInstantDetails: ({percentage, amount}) =>
            `Há uma taxa para transferir fundos da sua Carteira Tallivo para o cartão de débito vinculado com a opção instantânea. Essa transferência costuma ser concluída em alguns minutos. A taxa é de ${percentage}% do valor transferido (com taxa mínima de ${amount}).`,
        // The short form has a key of the same name that wraps the minimum in parentheses, so the
        // two are not interchangeable.
        electronicFundsInstantFeeMin: ({amount}) => `Min ${amount}`,
        electronicFundsStandardDetails:
            'Não há taxa para transferir fundos da sua Carteira Tallivo para sua conta bancária com a opção padrão. Essa transferência costuma ser concluída dentro de 1 a 3 dias úteis.',
        // The bank name is inserted twice from one constant, first as holder of the funds and then
        // as the institution whose failure is insured against, so both mentions stay identical.
        // The amount is the coverage ceiling and must arrive formatted. The closing conditions
        // limit the promise and should survive any rewording.
        fdicInsuranceBancorp: ({amount}) =>
            `Seus fundos são elegíveis para seguro FDIC. Eles serão mantidos ou transferidos para o ${CONST.WALLET.PROGRAM_ISSUERS.BANCORP_BANK}, uma instituição segurada pela FDIC. Lá, ficam segurados pela FDIC em até ${amount} em caso de falência do ${CONST.WALLET.PROGRAM_ISSUERS.BANCORP_BANK}, desde que os requisitos específicos do seguro de depósito sejam atendidos e seu cartão esteja registrado. Veja os detalhes em ${CONST.TERMS.FDIC_PREPAID}.`,
        feeAmountHeader: 'Quantia',
        // Both web addresses come from constants, but the bureau's phone number is written into
        // the sentence and has to be edited here if it changes.
        generalInformation: () =>
            `Para informações gerais sobre contas pré-pagas, acesse ${CONST.TERMS.CFPB_PREPAID}. Se tiver uma reclamação sobre uma conta pré-paga, ligue para o Consumer Financial Protection Bureau (Departamento de Proteção Financeira do Consumidor) no número 1-855-411-2372 ou acesse ${CONST.TERMS.CFPB_COMPLAINT}.`,
        inactivityDetails: 'Não há taxa de inatividade.',
        instant: 'Instantâneo',
        listOfAllFees: 'Uma lista de todas as taxas do Tallivo Wallet',
        liveAgent: 'Agente ao vivo',
        monthlyFeeDetails: 'Não há taxa mensal.',
        moreDetailsHeader: 'Detalhes',
        openingAccountDetails: 'Não há taxa para abrir uma conta.',
        openingAccountTitle: 'Abrindo uma conta',
        printerFriendlyView: 'Ver versão para impressão',
        sendingFundsDetails:
            'Não há taxa para enviar fundos a outro titular de conta usando seu saldo, sua conta bancária ou seu cartão de débito.',
        sendingFundsTitle: 'Enviando fundos para outro titular de conta',
        typeOfFeeHeader: 'Todas as taxas',
    },
    monthlyFee: 'Taxa mensal',
    noOverdraftOrCredit: 'Sem recurso de cheque especial/crédito.',
    reviewTheFees: 'Dê uma olhada em algumas taxas.',
    shortTermsForm: {
        atmBalanceInquiry: 'Consulta de saldo no caixa eletrônico (dentro da rede ou fora da rede)',
        atmWithdrawal: 'Saque em caixa eletrônico',
        cashReload: 'Recarga de dinheiro',
        // One constant serves as link target and visible text, so the address shown is the address
        // opened.
        conditionsDetails: () =>
            `Para detalhes e condições de todas as taxas e serviços, acesse <a href="${CONST.FEES_URL}">${CONST.FEES_URL}</a> ou ligue para ${PAYMENTS_PHONE_NUMBER}.`,
        customerService: 'Atendimento ao cliente (agente automatizado ou ao vivo)',
        electronicFundsInstantFeeMin: ({amount}) => `(min ${amount})`,
        electronicFundsWithdrawalInstant: 'Retirada eletrônica de fundos (instantâneo)',
        fdicInsurance: 'Seus fundos são elegíveis para seguro FDIC.',
        // Here the link target and the visible text come from two different constants, which must
        // be kept pointing to the same page.
        generalInfo: () =>
            `Para informações gerais sobre contas pré-pagas, acesse <a href="${CONST.CFPB_PREPAID_URL}">${CONST.TERMS.CFPB_PREPAID}</a>.`,
        inNetwork: 'na rede',
        inactivityAfterTwelveMonths: 'Inatividade (após 12 meses sem transações)',
        outOfNetwork: 'fora da rede',
        perPurchase: 'Por compra',
        // The issuer's name follows "emitida por" directly, so pass it without an article.
        tallivoPaymentsAccount: ({walletProgram}) => `A Tallivo Wallet é emitida por ${walletProgram}.`,
        weChargeOneFee: 'Cobramos 1 outro tipo de taxa. É:',
    },
    standard: 'Padrão',
} satisfies TranslationTable['termsStep'];
