/*
 * Supplies Brazilian Portuguese text for simulated bank login and identity checks. Each notice
 * says plainly that it is a test with no real bank or document involved, and the identity texts
 * let the user pick the outcome.
 */
import type {TranslationTable} from '@src/languages/types';

export const trialProviders = {
    bankLogin: {
        title: 'Login bancário de teste',
        notice: 'Isto é um teste. Nenhum banco real é acessado, e as contas são fictícias.',
        chooseBank: 'Escolha um banco',
        logIn: 'Entrar',
    },
    identityCheck: {
        title: 'Verificação de identidade de teste',
        notice: 'Isto é um teste. Nenhum documento ou rosto é capturado ou verificado: você escolhe o resultado.',
        chooseOutcome: 'Qual deve ser o resultado da verificação?',
        passed: 'Minha identidade é confirmada',
        unreadable: 'Meu documento está ilegível',
        pending: 'Alguém precisa analisar',
        failed: 'Minha identidade não pode ser confirmada',
        finish: 'Concluir verificação',
    },
    // Both values are number endings that steer the simulation, and the sentence must quote the
    // ones it reacts to. With "11" and "22", a number ending in 11 leads to a request for the full
    // number, and one ending in 22 to more questions.
    ssnNotice: ({fullSSN, questions}) =>
        `Isto é um teste, e ninguém é consultado. Invente um número: se terminar em ${fullSSN}, ele será pedido por completo; se terminar em ${questions}, haverá mais perguntas.`,
    fail: 'Simular um erro',
    leave: 'Sair',
} satisfies TranslationTable['trialProviders'];
