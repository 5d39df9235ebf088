/**
 * Labels the English sidebar, its chat list, floating actions and empty states. The empty inbox
 * has two wordings: one for having no chats at all, and one for focus mode, where chats may exist
 * but aren't listed. Neither wording picks itself, so the caller has to know which case applies.
 * The labels marked as floating actions add that detail to tell them apart from ordinary buttons.
 */
export const sidebarScreen = {
    buttonFind: 'Find something...',
    buttonMySettings: 'My settings',
    chatPinned: 'Chat pinned',
    draftedMessage: 'Drafted message',
    emptyInbox: {
        subtitle: 'Write to a colleague, or to somebody who is not here yet.',
        title: 'No chats yet',
    },
    emptyInboxInFocus: {
        subtitle: 'Only unread and pinned chats are listed. You can see all of them again in your preferences.',
        title: "You're all caught up",
    },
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
