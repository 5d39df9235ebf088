/**
 * Supplies English descriptions of chat elements and navigation for assistive technology. They
 * describe a purpose or a result, such as "Opens a chat", and take no values, so names and counts
 * have to come from elsewhere.
 */
export const accessibilityHints = {
    chatMessage: 'Chat message',
    chatUserDisplayNames: 'Chat member display names',
    chatWelcomeMessage: 'Chat welcome message',
    lastChatMessagePreview: 'Last chat message preview',
    navigateToChatsList: 'Go back to the list of chats',
    navigatesToChat: 'Opens a chat',
    newMessageLineIndicator: 'New message line indicator',
    preStyledText: 'Pre-styled text',
    scrollToNewestMessages: 'Scroll to newest messages',
    viewAttachment: 'View attachment',
    workspaceName: 'Workspace name',
};
