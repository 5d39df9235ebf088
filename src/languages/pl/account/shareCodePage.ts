import type {TranslationTable} from '@src/languages/types';

export const shareCodePage = {
    subtitle: 'Zapraszaj do Tallivo, udostępniając swój kod QR lub link polecający.',
    title: 'Twój kod',
} satisfies TranslationTable['shareCodePage'];
