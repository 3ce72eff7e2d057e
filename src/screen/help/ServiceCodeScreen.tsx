/*
 * Shows the service code from the store and asks for one on a press. The press only sets a request
 * flag by `shouldRequestServiceCode(true)`; the code and its loading state are read back from the
 * `serviceCode` slice, and nothing is awaited here.
 */
import { ServiceCodeDisposer } from '@/component/signIn/serviceCode/ServiceCodeDisposer';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { T, t } from '@/i18n/t';
import { shouldRequestServiceCode } from '@/store/serviceCode/actions';
import { CodeScreen } from './CodeScreen';

const texts = T.common.help.serviceCode;

/** By this code the support finds the account of whoever calls. */
export const ServiceCodeScreen = () => {
  const dispatch = useDispatch();
  const { serviceCode, isLoadingServiceCode } = useSelector(state => state.serviceCode);
  return (
    <ServiceCodeDisposer>
      <CodeScreen
        code={serviceCode}
        description={t(texts.description)}
        isLoading={isLoadingServiceCode}
        onPress={() => dispatch(shouldRequestServiceCode(true))}
        title={t(texts.generateCode)}
      />
    </ServiceCodeDisposer>
  );
};
