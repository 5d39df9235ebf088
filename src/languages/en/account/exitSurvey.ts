/*
 * Provides the English texts for the survey shown when a user switches to Tallivo Classic: the
 * reasons, a follow-up question, an offer of a call, a tip and the thanks. The objects reasons and
 * prompts use the same three keys, so the chosen reason can also select its follow-up question. A
 * new reason therefore needs an entry in both. Apart from the tip, which inserts an address from
 * CONST, the texts are constants.
 */
import CONST from '@src/constants/CONST';

export const exitSurvey = {
    benefits: {
        chattingDirectly: 'Chatting directly on expenses and reports',
        everythingMobile: 'Ability to do everything on mobile',
        travelExpense: 'Travel and expense at the speed of chat',
    },
    bookACall: 'Book a call',
    bookACallTextBottom:
        'We’d be excited to get on a call with you to understand why. You can book a call with one of our senior product managers to discuss your needs.',
    bookACallTextTop: 'By switching to Tallivo Classic, you will miss out on:',
    bookACallTitle: 'Would you like to speak to a product manager?',
    goToTallivoClassic: 'Switch to Tallivo Classic',
    header: 'Before you go',
    offline:
        "You appear to be offline. Unfortunately, Tallivo Classic doesn't work offline, but New Tallivo does. If you prefer to use Tallivo Classic, try again when you have an internet connection.",
    offlineTitle: "Looks like you're stuck here...",
    prompts: {
        dontUnderstand: 'What are you trying to do?',
        featureNotAvailable: "What feature do you need that isn't available in New Tallivo?",
        preferClassic: 'Why do you prefer Tallivo Classic?',
    },
    quickTip: 'Quick tip...',
    // This is a function although it takes no arguments, so it must be called to get the text. The
    // address is read from CONST at that moment, which keeps it in step with the rest of the app.
    quickTipSubTitle: () => `You can go straight to Tallivo Classic at ${CONST.TALLIVO_URL}. Bookmark it for an easy shortcut!`,
    reasonPage: {
        subtitle: 'Before you go, please tell us why you’d like to switch to Tallivo Classic.',
        title: "Please tell us why you're leaving",
    },
    reasons: {
        dontUnderstand: "I don't understand how to use New Tallivo.",
        featureNotAvailable: "I need a feature that's only available in Tallivo Classic.",
        preferClassic: 'I understand how to use New Tallivo, but I prefer Tallivo Classic.',
    },
    responsePlaceholder: 'Your response',
    takeMeToTallivoClassic: 'Take me to Tallivo Classic',
    thankYou: 'Thanks for the feedback!',
    thankYouSubtitle: 'Your responses will help us build a better product to get stuff done. Thank you so much!',
};
