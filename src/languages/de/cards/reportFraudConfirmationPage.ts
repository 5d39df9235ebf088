/*
 * German confirmation that the old card is permanently deactivated and a new virtual one is
 * waiting in the card details.
 */
import type {TranslationTable} from '@src/languages/types';

export const reportFraudConfirmationPage = {
    buttonText: 'Verstanden, danke!',
    description:
        'Wir haben Ihre bisherige Karte dauerhaft deaktiviert. Wenn Sie zu Ihren Kartendetails zurückkehren, steht eine neue virtuelle Karte für Sie bereit.',
    title: 'Kartenbetrug gemeldet',
} satisfies TranslationTable['reportFraudConfirmationPage'];
