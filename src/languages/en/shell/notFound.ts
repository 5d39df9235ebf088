/*
 * Words the English pages for chats, comments, payment details and other pages that can't be found
 * or opened. The support contact is taken from CONST, so that the address is kept in one place.
 */
import CONST from '@src/constants/CONST';

export const notFound = {
    chatYouLookingForCannotBeFound: 'The chat you are looking for cannot be found.',
    commentYouLookingForCannotBeFound: 'The comment you are looking for cannot be found.',
    // Takes no values but is still a function, so the contact is read from CONST on each call and
    // callers must invoke it.
    contactValetor: () => `For any questions please contact ${CONST.EMAIL.VALETOR}`,
    getMeOutOfHere: 'Get me out of here',
    goBackHome: 'Go back to home page',
    goToChatInstead: 'Go to the chat instead.',
    iouReportNotFound: 'The payment details you are looking for cannot be found.',
    // The two line breaks put the contact sentence in its own paragraph, provided the view that
    // shows it preserves line breaks.
    noAccess: () =>
        `This chat or expense may have been deleted or you do not have access to it.\n\nFor any questions please contact ${CONST.EMAIL.VALETOR}`,
    notHere: "Hmm... it's not here",
    pageNotFound: 'Oops, this page cannot be found',
};
