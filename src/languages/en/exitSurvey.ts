/**
 * Supplies the survey shown to people who switch back to the classic product: the reasons, the
 * follow-up prompts, the offer of a call and the thanks. "prompts" and "reasons" use the same
 * three keys, so a reason added to one should be added to the other to keep them matched. The
 * offline texts explain that the classic product needs a connection while the new one doesn't.
 */
export const exitSurvey = {
    benefits: {
        chattingDirectly: 'Chatting directly on expenses and reports',
        everythingMobile: 'Ability to do everything on mobile',
        travelExpense: 'Travel and expense at the speed of chat',
    },
    bookACall: 'Book a call',
    bookACallTextBottom: 'Book acall text bottom',
    bookACallTextTop: 'Book acall text top',
    bookACallTitle: 'Would you like to speak to a product manager?',
    goToTallivoClassic: 'Switch to Tallivo Classic',
    header: 'Before you go',
    offline:
        "You appear to be offline. Unfortunately, Tallivo Classic doesn't work offline, but New Tallivo does. If you prefer to use Tallivo Classic, try again when you have an internet connection.",
    offlineTitle: "Looks like you're stuck here...",
    prompts: {
        dontUnderstand: 'Dont understand',
        featureNotAvailable: 'Feature not available',
        preferClassic: 'Prefer classic',
    },
    quickTip: 'Quick tip',
    quickTipSubTitle: 'Quick tip sub title',
    reasonPage: {
        subtitle: 'Subtitle',
        title: "Please tell us why you're leaving",
    },
    reasons: {
        dontUnderstand: 'Dont understand',
        featureNotAvailable: 'Feature not available',
        preferClassic: 'Prefer classic',
    },
    responsePlaceholder: 'Your response',
    takeMeToTallivoClassic: 'Take me to Tallivo Classic',
    thankYou: 'Thanks for the feedback!',
    thankYouSubtitle: 'Thank you subtitle',
};
