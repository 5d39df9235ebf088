/*
 * Provides the Spanish texts for locking an account after suspicious activity. The descriptions
 * spell out the consequences before the user confirms: new card transactions are declined, account
 * changes stop, and for domain admins the effect extends to their domains. Unlocking has to be
 * requested and follows a security check.
 */
import type {TranslationTable} from '@src/languages/types';

export const lockAccountPage = {
    areYouSure: '¿Estás seguro de que quieres bloquear tu cuenta de Tallivo?',
    compromisedDescription:
        '¿Notas algo raro en tu cuenta? Si nos avisas, tu cuenta se bloqueará de inmediato, se rechazarán las nuevas transacciones de la Tarjeta Tallivo y no se podrá hacer ningún cambio en la cuenta.',
    domainAdminsDescription:
        'Para administradores de dominio: esto también pausa toda la actividad de las Tarjetas Tallivo y las acciones de administración en tus dominios.',
    lockAccount: 'Bloquear cuenta',
    onceLocked: 'Una vez bloqueada, tu cuenta quedará restringida hasta que solicites el desbloqueo y se haga una revisión de seguridad',
    reportSuspiciousActivity: 'Informar de actividad sospechosa',
    unlockAccount: 'Desbloquear cuenta',
} satisfies TranslationTable['lockAccountPage'];
