/**
 * Collects short English descriptions of chat elements and navigation, worded to be read out by
 * assistive technology. They are constants without placeholders, so none can name a particular
 * chat or workspace.
 */
export const accessibilityHints = {
    chatMessage: 'Chat message',
    chatUserDisplayNames: 'Chat user display names',
    chatWelcomeMessage: 'Chat welcome message',
    lastChatMessagePreview: 'Last chat message preview',
    navigateToChatsList: 'Navigate to chats list',
    navigatesToChat: 'Navigates to chat',
    newMessageLineIndicator: 'New message line indicator',
    preStyledText: 'Pre styled text',
    scrollToNewestMessages: 'Scroll to newest messages',
    viewAttachment: 'View attachment',
    workspaceName: 'Workspace name',
};
