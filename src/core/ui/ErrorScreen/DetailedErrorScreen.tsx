import { useAppSelector } from '@/core/store/hooks';
import { selectCrashlyticsId } from '@/core/store/selectors/privacyManagement';
import { Translator } from '@/packages/foundation/services/translator';
import { ErrorScreen, type ErrorScreenProps } from './ErrorScreen';

/** An error screen with what support needs to find the failure in the crash reports. */
export function DetailedErrorScreen(props: ErrorScreenProps) {
  const id = useAppSelector(selectCrashlyticsId);
  const instance = Translator.translate('error_id', [], { id });
  return (
    <ErrorScreen
      {...props}
      title="error_general_title"
      description={` ${instance}\n\n ${new Date().toLocaleString()}`}
    />
  );
}
