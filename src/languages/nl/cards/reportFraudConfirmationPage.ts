/*
 * Dutch confirmation after reporting card fraud: the old card is permanently deactivated and a new
 * virtual one is ready.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportFraudConfirmationPage = {
    buttonText: 'Begrepen, bedankt!',
    description:
        'We hebben uw bestaande kaart definitief gedeactiveerd. Bij uw kaartgegevens staat een nieuwe virtuele kaart voor u klaar.',
    title: 'Kaartfraude gemeld',
} satisfies TranslationTable['reportFraudConfirmationPage'];
