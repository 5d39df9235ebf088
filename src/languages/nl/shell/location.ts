/*
 * Supplies the Dutch wording for using the current location and for its failures. The entries
 * please, allowPermission and tryAgain are pieces of one sentence: "Sta locatietoegang toe in de
 * instellingen en probeer het opnieuw."
 */
import type {TranslationTable} from '@src/languages/types';

export const location = {
    allowPermission: 'locatietoegang toe in de instellingen',
    notFound: 'We konden je locatie niet vinden. Probeer het opnieuw of voer handmatig een adres in.',
    permissionDenied: 'Het lijkt erop dat je de toegang tot je locatie hebt geweigerd.',
    please: 'Sta',
    tryAgain: 'en probeer het opnieuw.',
    useCurrent: 'Huidige locatie gebruiken',
} satisfies TranslationTable['location'];
