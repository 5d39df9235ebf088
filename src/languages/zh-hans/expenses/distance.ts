/*
 * Chinese texts for entering a distance by waypoints and showing its map. The `mapPending` group
 * covers three situations: still loading, waiting for a connection, and failed to load.
 */
import type {TranslationTable} from '@src/languages/types';

export const distance = {
    addStop: '添加途经点',
    address: '地址',
    centerMap: '地图居中',
    deleteWaypoint: '删除途经点',
    deleteWaypointConfirmation: '您确定要删除此途经点吗？',
    error: {
        selectSuggestedAddress: '请选择一个建议的地址或使用当前位置',
    },
    mapPending: {
        errorSubtitle: '加载地图时出错。请重试。',
        errorTitle: '地图错误',
        onlineSubtitle: '正在加载地图，请稍候',
        subtitle: '恢复联网后将生成地图',
        title: '地图待生成',
    },
    waypointDescription: {
        start: '起点',
        stop: '停靠点',
    },
} satisfies TranslationTable['distance'];
