export const reportActionContextMenu = {
    copied: 'Copied',
    copyLodexData: 'Copy lodex data',
    copyMessage: 'Copy message',
    deleteConfirmation: 'Delete confirmation',
    editAction: 'Edit action',
    menu: 'Menu',
};
