/**
 * Holds the English texts for pages, chats, comments and payment details that cannot be found,
 * plus the labels that lead the user elsewhere.
 */
export const notFound = {
    chatYouLookingForCannotBeFound: 'The chat you are looking for cannot be found.',
    commentYouLookingForCannotBeFound: 'The comment you are looking for cannot be found.',
    contactValetor: 'Contact valetor',
    getMeOutOfHere: 'Get me out of here',
    goBackHome: 'Go back to home page',
    goToChatInstead: 'Go to chat instead',
    iouReportNotFound: 'The payment details you are looking for cannot be found.',
    noAccess: 'No access',
    notHere: "Hmm... it's not here",
    pageNotFound: 'Oops, this page cannot be found',
};
