/*
 * Tells the user in French that some data did not load; the subtitle ends at "contacter" and needs
 * a contact after it.
 */
import type {TranslationTable} from '@src/languages/types';

export const openAppFailureModal = {
    refreshAndTryAgain: 'Actualisez puis réessayez',
    subtitle:
        "Nous n'avons pas pu charger toutes vos données. Nous avons été informés et examinons le problème. Si cela persiste, veuillez contacter",
    title: "Quelque chose s'est mal passé...",
} satisfies TranslationTable['openAppFailureModal'];
