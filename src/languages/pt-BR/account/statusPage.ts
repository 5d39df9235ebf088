/*
 * Provides the text for setting a status, choosing when it clears, and naming a vacation delegate.
 * Fixed periods have ready labels, while a custom time is passed to untilTime.
 */
import type {TranslationTable} from '@src/languages/types';

export const statusPage = {
    // Starts in lower case because it is a fragment to be placed within a longer sentence.
    asVacationDelegate: ({nameOrEmail}) => `como delegado de férias de ${nameOrEmail}`,
    clearAfter: 'Limpar após',
    clearStatus: 'Limpar status',
    date: 'Data',
    message: 'Mensagem',
    save: 'Salvar',
    setVacationDelegate: 'Defina um delegado de férias para aprovar relatórios em seu nome enquanto você estiver ausente.',
    status: 'Status',
    statusExplanation: 'Adicione um emoji para que colegas e amigos saibam o que está acontecendo. Se quiser, inclua também uma mensagem!',
    time: 'Hora',
    timePeriods: {
        afterToday: 'Hoje',
        afterWeek: 'Uma semana',
        custom: 'Personalizado',
        never: 'Nunca',
        oneHour: '1 hora',
        thirtyMinutes: '30 minutos',
    },
    // Adds the recipient to the delegate wording: submittedToName received the report, and
    // vacationDelegateName is the person being covered for.
    toAsVacationDelegate: ({submittedToName, vacationDelegateName}) =>
        `para ${submittedToName} como delegado de férias de ${vacationDelegateName}`,
    timeShouldBeAhead: 'Por favor, escolha um horário pelo menos um minuto à frente',
    today: 'Hoje',
    // Expects a time already formatted for display: "18:00" gives "Até 18:00".
    untilTime: ({time}) => `Até ${time}`,
    untilTomorrow: 'Até amanhã',
    vacationDelegate: 'Delegado de férias',
    vacationDelegateError: 'Ocorreu um erro ao atualizar seu delegado de férias.',
    // Meant for a delegate missing from some of the user's workspaces; it warns that continuing
    // will email the admins.
    vacationDelegateWarning: ({nameOrEmail}) =>
        `Você está definindo ${nameOrEmail} como seu delegado de férias. Essa pessoa ainda não está em todos os seus espaços de trabalho. Se continuar, os administradores de todos eles receberão um e-mail para adicioná-la.`,
    whenClearStatus: 'Quando devemos limpar seu status?',
} satisfies TranslationTable['statusPage'];
