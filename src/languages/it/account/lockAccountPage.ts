/*
 * Gives the Italian texts for reporting suspicious activity and locking an account. They spell out
 * the consequences before the user confirms: new card transactions stop, changes are blocked, and
 * for domain admins the cards and admin actions of their domains are suspended too.
 */
import type {TranslationTable} from '@src/languages/types';

export const lockAccountPage = {
    areYouSure: 'Sei sicuro di voler bloccare il tuo account Tallivo?',
    compromisedDescription:
        'Hai notato qualcosa di strano nel tuo account? La segnalazione lo bloccherà subito, fermerà le nuove transazioni della Tallivo Card e impedirà qualsiasi modifica.',
    domainAdminsDescription:
        'Per gli amministratori di dominio: vengono sospese anche tutte le attività delle Tallivo Card e le azioni di amministrazione nei tuoi domini.',
    lockAccount: 'Blocca account',
    onceLocked: 'Una volta bloccato, il tuo account resterà limitato fino a una richiesta di sblocco e a un controllo di sicurezza',
    reportSuspiciousActivity: 'Segnala attività sospetta',
    unlockAccount: 'Sblocca account',
} satisfies TranslationTable['lockAccountPage'];
