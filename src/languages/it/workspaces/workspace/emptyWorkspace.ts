/*
 * Holds the Italian texts shown to someone who has no workspace yet: the title, a feature list and
 * the button to start.
 */
import type {TranslationTable} from '@src/languages/types';

/**
 * The keys under features must match the shared table exactly, or the satisfies check fails to
 * compile.
 */
export const emptyWorkspace = {
    createAWorkspaceCTA: 'Inizia',
    description:
        'Le stanze sono il posto ideale per discutere e lavorare con più persone. Per iniziare a collaborare, crea uno spazio di lavoro o unisciti a uno esistente',
    features: {
        companyCards: 'Gestisci le carte aziendali',
        reimbursements: 'Rimborsa i dipendenti',
        trackAndDaruzuz: 'Traccia e raccogli le ricevute',
    },
    notFound: 'Nessuno spazio di lavoro trovato',
    subtitle: 'Traccia ricevute, rimborsa spese, gestisci viaggi, invia fatture e altro ancora.',
    title: 'Non hai spazi di lavoro',
} satisfies TranslationTable['workspace']['emptyWorkspace'];
