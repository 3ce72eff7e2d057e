/*
 * Builds a list's pull-to-refresh control; turning it off with `enabled` also marks it
 * transparent, so one flag governs both.
 */
import { Color } from '@/component/ui/theme/colors';
import { RefreshControl } from './RefreshControl';

export const renderRefreshControl = (refreshing: boolean, onRefresh: () => void, enabled = true) => (
  <RefreshControl
    enabled={enabled}
    isTransparent={!enabled}
    onRefresh={onRefresh}
    refreshing={refreshing}
    style={{ backgroundColor: Color.TRANSPARENT }}
  />
);
