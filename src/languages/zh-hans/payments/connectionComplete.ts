/*
 * Tells the user in Simplified Chinese that the connection window can be closed.
 */
import type {TranslationTable} from '@src/languages/types';

export const connectionComplete = {
    supportingText: '您可以关闭此窗口并返回Tallivo应用。',
    title: '连接完成',
} satisfies TranslationTable['connectionComplete'];
