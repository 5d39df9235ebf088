import type {TranslationTable} from '@src/languages/types';

export const countryStep = {
    confirmBusinessBank: 'Währung und Land des Geschäftskontos bestätigen',
    confirmCurrency: 'Währung und Land bestätigen',
    findCountry: 'Land finden',
    selectCountry: 'Land auswählen',
    youCanChange: 'Die Währung Ihres Arbeitsbereichs ändern Sie in den',
    yourBusiness: 'Die Währung Ihres Geschäftskontos muss mit der Währung Ihres Arbeitsbereichs übereinstimmen.',
} satisfies TranslationTable['countryStep'];
