/*
 * Builds the Portuguese sentences that say who must act next on a report and when. Most messages
 * pass an actor and a task phrase to waitingFor, which picks the sentence by actorType; the
 * automatic submission and payment messages add a time through whenText. An unrecognised actorType
 * gives an empty string, so callers have to allow for no text.
 */
import type {TranslationTable} from '@src/languages/types';

type Actor = {actor?: string; actorType: string};

/**
 * Replacements for tasks whose default phrasing does not suit an actor. you replaces everything
 * after "Aguardando", including the bold "você", while otherTask and adminTask replace just the
 * task.
 */
type Wordings = {you?: string; otherTask?: string; adminTask?: string};

/**
 * An omitted wording falls back to task, which the defaults can use because parameters are
 * evaluated from left to right. With actor "Ana" and task "aprovar as despesas", otherUser gives
 * "Aguardando Ana aprovar as despesas." with the name in bold.
 */
function waitingFor(
    {actor = '', actorType}: Actor,
    task: string,
    {you = `<strong>você</strong> ${task}`, otherTask = task, adminTask = task}: Wordings = {},
) {
    switch (actorType) {
        case 'currentUser':
            return `Aguardando ${you}.`;
        case 'otherUser':
            return `Aguardando <strong>${actor}</strong> ${otherTask}.`;
        case 'unspecifiedAdmin':
            return `Aguardando um administrador ${adminTask}.`;
        default:
            return '';
    }
}

/**
 * Starts with a space so that it attaches straight to a sentence, and is empty without an eta. A
 * dateTime value gets the preposition, as in "até 5 de maio"; phrases such as "no domingo" carry
 * their own, and adding one would give "em no domingo".
 */
function whenText(preposition: string, eta?: string, etaType?: string) {
    if (!eta) {
        return '';
    }
    return etaType === 'dateTime' ? ` ${preposition} ${eta}` : ` ${eta}`;
}

export const nextStep = {
    eta: {
        endOfTrip: 'no final da sua viagem',
        endOfWeek: 'no domingo',
        lastBusinessDayOfMonth: 'no último dia útil do mês',
        lastDayOfMonth: 'no último dia do mês',
        semiMonthly: 'nos dias 1º e 16 de cada mês',
        shortly: 'em breve',
        today: 'mais tarde hoje',
    },
    message: {
        noFurtherAction: 'Nenhuma ação adicional necessária!',
        // Uses its own switch because the actor here owns the expenses and does not perform the
        // task, which waitingFor cannot express.
        waitingForAutomaticSubmit: ({actor = '', actorType, eta, etaType}) => {
            const suffix = whenText('em', eta, etaType);
            switch (actorType) {
                case 'currentUser':
                    return `Aguardando o envio automático das <strong>suas</strong> despesas${suffix}.`;
                case 'otherUser':
                    return `Aguardando o envio automático das despesas de <strong>${actor}</strong>${suffix}.`;
                case 'unspecifiedAdmin':
                    return `Aguardando as despesas de um administrador serem enviadas automaticamente${suffix}.`;
                default:
                    return '';
            }
        },
        // The default object permits a call without an argument, which gives "Aguardando a
        // conclusão do pagamento."
        waitingForPayment: ({eta, etaType} = {}) => `Aguardando a conclusão do pagamento${whenText('até', eta, etaType)}.`,
        waitingForPolicyBankAccount: (actor) =>
            waitingFor(actor, 'concluir a configuração de uma conta bancária empresarial', {
                adminTask: 'terminar de configurar uma conta bancária empresarial',
            }),
        waitingForSubmitterAccount: (actor) => waitingFor(actor, 'adicionar uma conta bancária'),
        waitingToAddTransactions: (actor) => waitingFor(actor, 'adicionar despesas'),
        waitingToApprove: (actor) => waitingFor(actor, 'aprovar as despesas'),
        waitingToFixIssues: (actor) => waitingFor(actor, 'corrigir o(s) problema(s)'),
        // Two actors get special wording: the current user reads "Aguardando que você pague as
        // despesas." and a named user gets "efetuar o pagamento das despesas". An administrator
        // keeps the plain task.
        waitingToPay: (actor) =>
            waitingFor(actor, 'pagar as despesas', {
                you: 'que <strong>você</strong> pague as despesas',
                otherTask: 'efetuar o pagamento das despesas',
            }),
        waitingToSubmit: (actor) => waitingFor(actor, 'enviar as despesas'),
    },
    selfApproval:
        'Ops! Parece que você está enviando para <next-step-email>você</next-step-email>. Aprovar os próprios relatórios é <next-step-email>proibido</next-step-email> no seu espaço de trabalho. Envie este relatório para outra pessoa ou peça ao administrador para alterar para quem você envia.',
    strictRules: 'Aguardando você corrigir os problemas. Seus administradores não permitem o envio de despesas com violações.',
} satisfies TranslationTable['nextStep'];
