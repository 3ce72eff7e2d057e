import { Component, type ReactNode } from 'react';
import { FullScreenMaintenanceMessage } from '@/component/ui/message/FullScreenMessage';
import { reloadApp } from '@/platform/reload';
import { ErrorReportSeverity, reportError } from '@/reporting/reportError';

const restart = () => {
  reloadApp().catch(reportError);
};

/** A screen that cannot be drawn would leave an empty window; this one lets the user start again. */
export class CrashBoundary extends Component<{ children: ReactNode }, { hasCrashed: boolean }> {
  override state = { hasCrashed: false };

  static getDerivedStateFromError = () => ({ hasCrashed: true });

  override componentDidCatch(error: Error) {
    reportError(error, {}, ErrorReportSeverity.Error);
  }

  override render() {
    return this.state.hasCrashed ? (
      <FullScreenMaintenanceMessage onButtonPress={restart} />
    ) : (
      this.props.children
    );
  }
}
