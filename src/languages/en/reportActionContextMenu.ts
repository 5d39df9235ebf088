export const reportActionContextMenu = {
    copied: 'Copied!',
    copyLodexData: 'Copy Lodex data',
    copyMessage: 'Copy message',
    deleteConfirmation: 'Are you sure you want to delete this message?',
    editAction: 'Edit message',
    menu: 'Menu',
};
