/*
 * Holds the French text for the survey shown when a user moves from New Tallivo to Tallivo
 * Classic: what they would lose, an offer to book a call, the reason choices, follow-up questions
 * and thanks. The offline texts cover the case where the switch cannot go ahead without a
 * connection. Only the quick tip is a function, and it takes its address from CONST.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

/**
 * The reasons and prompts groups share the same three keys, so each reason has a matching
 * follow-up question: preferClassic pairs the stated preference with the question why. Adding a
 * reason means adding its prompt under the same key.
 */
export const exitSurvey = {
    benefits: {
        chattingDirectly: 'Les discussions directement sur les dépenses et les rapports',
        everythingMobile: 'La possibilité de tout faire sur mobile',
        travelExpense: 'Les voyages et les dépenses à la vitesse du chat',
    },
    bookACall: 'Réserver un appel',
    bookACallTextBottom:
        "Nous serions ravis d'échanger avec vous pour comprendre pourquoi. Vous pouvez réserver un appel avec l'un de nos chefs de produit expérimentés pour parler de vos besoins.",
    bookACallTextTop: 'En passant à Tallivo Classic, vous perdrez :',
    bookACallTitle: 'Souhaitez-vous parler à un chef de produit ?',
    goToTallivoClassic: 'Passer à Tallivo Classic',
    header: 'Avant de partir',
    offline:
        'Vous semblez être hors ligne. Malheureusement, Tallivo Classic ne fonctionne pas hors ligne, contrairement à New Tallivo. Si vous préférez Tallivo Classic, réessayez lorsque vous aurez une connexion Internet.',
    offlineTitle: 'On dirait que vous êtes bloqué ici...',
    prompts: {
        dontUnderstand: "Qu'essayez-vous de faire ?",
        featureNotAvailable: 'Quelle fonctionnalité vous manque dans New Tallivo ?',
        preferClassic: 'Pourquoi préférez-vous Tallivo Classic ?',
    },
    quickTip: 'Petite astuce...',
    // Takes no parameters, yet is a function, so CONST.TALLIVO_URL is read when the text is
    // requested and not while the module loads. Callers have to invoke it to get a string.
    quickTipSubTitle: () =>
        `Vous pouvez accéder directement à Tallivo Classic sur ${CONST.TALLIVO_URL}. Ajoutez cette adresse à vos favoris pour la retrouver facilement !`,
    reasonPage: {
        subtitle: 'Avant de partir, dites-nous pourquoi vous souhaitez passer à Tallivo Classic.',
        title: 'Dites-nous pourquoi vous partez',
    },
    reasons: {
        dontUnderstand: 'Je ne comprends pas comment utiliser New Tallivo.',
        featureNotAvailable: "J'ai besoin d'une fonctionnalité disponible uniquement dans Tallivo Classic.",
        preferClassic: 'Je sais utiliser New Tallivo, mais je préfère Tallivo Classic.',
    },
    responsePlaceholder: 'Votre réponse',
    takeMeToTallivoClassic: 'Aller à Tallivo Classic',
    thankYou: 'Merci pour le retour !',
    thankYouSubtitle: 'Vos réponses nous aideront à créer un produit plus efficace. Merci beaucoup !',
} satisfies TranslationTable['exitSurvey'];
