/** What can be done with entries, links and chats. */
export {contextMenuRef} from './contextMenuRef';
export {MiniReportActionContextMenu} from './MiniReportActionContextMenu';
export {PopoverReportActionContextMenu} from './PopoverReportActionContextMenu';
