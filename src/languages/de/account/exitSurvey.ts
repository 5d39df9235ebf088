/*
 * German texts for the survey shown before a user moves to the Classic app: the reasons to choose
 * from, a follow-up question, the offer of a call and the thanks at the end. The groups reasons
 * and prompts use the same three keys, so the key of a chosen reason can also find its question. A
 * reason added to one group needs its counterpart in the other.
 */
import CONST from '@src/constants/CONST';
import type {TranslationTable} from '@src/languages/types';

export const exitSurvey = {
    benefits: {
        chattingDirectly: 'Direkt in Ausgaben und Berichten chatten',
        everythingMobile: 'Alles auch mobil erledigen',
        travelExpense: 'Reisen und Ausgaben so schnell wie ein Chat',
    },
    bookACall: 'Einen Anruf buchen',
    bookACallTextBottom:
        'Wir würden gern im Gespräch mehr über Ihre Gründe erfahren. Buchen Sie einen Anruf mit einem unserer erfahrenen Produktmanager, um Ihre Anforderungen zu besprechen.',
    bookACallTextTop: 'Mit dem Wechsel zu Tallivo Classic entgeht Ihnen:',
    bookACallTitle: 'Möchten Sie mit einem Produktmanager sprechen?',
    goToTallivoClassic: 'Zu Tallivo Classic wechseln',
    header: 'Bevor Sie gehen',
    offline:
        'Sie scheinen offline zu sein. Tallivo Classic funktioniert leider nicht offline, New Tallivo dagegen schon. Wenn Sie lieber Tallivo Classic verwenden, versuchen Sie es erneut, sobald Sie eine Internetverbindung haben.',
    offlineTitle: 'Hier geht es wohl gerade nicht weiter...',
    prompts: {
        dontUnderstand: 'Was versuchst du zu tun?',
        featureNotAvailable: 'Welche Funktion benötigen Sie, die es in New Tallivo nicht gibt?',
        preferClassic: 'Warum bevorzugen Sie Tallivo Classic?',
    },
    quickTip: 'Kleiner Tipp...',
    // A function although it takes no values, so it has to be called like the entries with
    // parameters. The address is read from CONST at the time of the call and is not part of the
    // translated wording, so a change there reaches this sentence without an edit here.
    quickTipSubTitle: () => `Unter ${CONST.TALLIVO_URL} gelangen Sie direkt zu Tallivo Classic. Setzen Sie sich am besten ein Lesezeichen!`,
    reasonPage: {
        subtitle: 'Bevor Sie gehen, sagen Sie uns bitte, warum Sie zu Tallivo Classic wechseln möchten.',
        title: 'Bitte sagen Sie uns, warum Sie gehen',
    },
    reasons: {
        dontUnderstand: 'Ich verstehe nicht, wie man New Tallivo verwendet.',
        featureNotAvailable: 'Ich brauche eine Funktion, die es nur in Tallivo Classic gibt.',
        preferClassic: 'Ich komme mit New Tallivo zurecht, bevorzuge aber Tallivo Classic.',
    },
    responsePlaceholder: 'Ihre Antwort',
    takeMeToTallivoClassic: 'Bring mich zu Tallivo Classic',
    thankYou: 'Danke für das Feedback!',
    thankYouSubtitle: 'Ihre Antworten helfen uns, ein besseres Produkt zu entwickeln. Vielen Dank!',
} satisfies TranslationTable['exitSurvey'];
