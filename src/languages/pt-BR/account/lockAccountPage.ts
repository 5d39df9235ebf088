/*
 * Holds the wording for locking an account: the confirmation question, what the lock stops, and
 * how it is lifted. The texts promise concrete effects, such as declined card transactions and
 * paused domain admin actions, so they have to change together with that behaviour.
 */
import type {TranslationTable} from '@src/languages/types';

export const lockAccountPage = {
    areYouSure: 'Tem certeza de que deseja bloquear sua conta Tallivo?',
    compromisedDescription:
        'Notou algo estranho na sua conta? Ao reportar, sua conta é bloqueada na hora, novas transações do Cartão Tallivo são recusadas e nada mais pode ser alterado.',
    domainAdminsDescription:
        'Para administradores do domínio: isso também pausa toda a atividade do Cartão Tallivo e as ações de administrador nos seus domínios.',
    lockAccount: 'Bloquear conta',
    onceLocked: 'Depois de bloqueada, sua conta ficará restrita até um pedido de desbloqueio e uma análise de segurança',
    reportSuspiciousActivity: 'Reportar atividade suspeita',
    unlockAccount: 'Desbloquear conta',
} satisfies TranslationTable['lockAccountPage'];
