/**
 * Labels the English sidebar with fixed strings. Its keys and wording also appear in
 * shell/sidebarScreen.ts, which adds the empty inbox texts. The two objects are independent, so an
 * edit to one doesn't reach the other, and the import path decides which is used.
 */
export const sidebarScreen = {
    buttonFind: 'Find something...',
    buttonMySettings: 'My settings',
    chatPinned: 'Chat pinned',
    draftedMessage: 'Drafted message',
    fabNewChat: 'Start chat',
    fabNewChatExplained: 'Start chat (floating action)',
    fabScanReceiptExplained: 'Scan receipt (floating action)',
    listOfChatMessages: 'List of chat messages',
    listOfChats: 'List of chats',
    redirectToTallivoClassicModal: {
        description: "We're still fine-tuning a few bits of New Tallivo to suit your setup. In the meantime, head over to Tallivo Classic.",
        title: 'Coming soon',
    },
    tooltip: 'Get started here!',
    worldmend: 'Worldmend',
};
