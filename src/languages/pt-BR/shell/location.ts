/*
 * Brazilian Portuguese text for using the current location. After the denial message, three
 * fragments join into "Por favor, permita o acesso à localização nas configurações e tente
 * novamente."
 */
import type {TranslationTable} from '@src/languages/types';

export const location = {
    allowPermission: 'permita o acesso à localização nas configurações',
    notFound: 'Não conseguimos encontrar sua localização. Tente novamente ou insira um endereço manualmente.',
    permissionDenied: 'Parece que você negou o acesso à sua localização.',
    please: 'Por favor,',
    tryAgain: 'e tente novamente.',
    useCurrent: 'Usar localização atual',
} satisfies TranslationTable['location'];
