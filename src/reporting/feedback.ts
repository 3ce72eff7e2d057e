import { T, t } from '@/i18n/t';
import { AppConfig } from '@/platform/config';
import { appVersion, Device } from '@/platform/device';
import { IDGenerator } from '@/util/misc/ids';
import { ErrorReportSeverity, reportError } from './reportError';

type OpenLink = (url: string, appName: string) => () => void;

/** Lets the user write to support; the mail names the report that leaves at the same moment. */
export const presentFeedbackUI = (email: string, openLink: OpenLink) => {
  const id = IDGenerator.generateBugReportId();
  reportError(new Error(`User report: ${id}`), undefined, ErrorReportSeverity.Info);
  const subject = `Feedback Trelvix ${appVersion} ${Device.isiOS ? 'iOS' : 'Android'} - ${id}`;
  const query = `subject=${encodeURIComponent(subject)}&body=${encodeURIComponent(`Account email: ${email}`)}`;
  openLink(`mailto:${AppConfig.SupportEmail}?${query}`, t(T.common.email))();
};
