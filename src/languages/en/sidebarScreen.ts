export const sidebarScreen = {
    buttonFind: 'Button find',
    buttonMySettings: 'Button my settings',
    chatPinned: 'Chat pinned',
    draftedMessage: 'Drafted message',
    fabNewChat: 'Fab new chat',
    fabNewChatExplained: 'Fab new chat explained',
    fabScanReceiptExplained: 'Fab scan receipt explained',
    listOfChatMessages: 'List of chat messages',
    listOfChats: 'List of chats',
    redirectToTallivoClassicModal: {
        description: 'Description',
        title: 'Title',
    },
    tooltip: 'Tooltip',
    worldmend: 'Worldmend',
};
