/*
 * Names the emoji picker's category headers in Chinese and labels its skin tone control. The
 * header keys must match the table type, or `satisfies` rejects the object.
 */
import type {TranslationTable} from '@src/languages/types';

export const emojiPicker = {
    skinTonePickerLabel: '更改默认肤色',
    headers: {
        activities: '活动',
        animalsAndNature: '动物与自然',
        flags: '旗帜',
        foodAndDrink: '食物与饮料',
        frequentlyUsed: '常用',
        objects: '物品',
        peopleAndBody: '人物与身体',
        smileysAndEmotion: '笑脸与情感',
        symbols: '符号',
        travelAndPlaces: '旅行与地点',
    },
} satisfies TranslationTable['emojiPicker'];
