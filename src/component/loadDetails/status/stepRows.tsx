import type { ComponentType } from 'react';
import { FuelAdvanceStepRow, GetPaidFasterStepRow } from '@/component/partners/FundingStepRow';
import { TextWithAction } from '@/component/ui/layout/stepContents';
import { T, t, type TextKey } from '@/i18n/t';
import { type Load, LoadProgress } from '@/util/domain/load';

export type StepRowProps = {
  load: Load;
  /** The user has not come to this step yet. */
  isDisabled: boolean;
  /** The types of the load's documents; absent while they are on their way. */
  documentTypes?: readonly string[];
  openDocuments: () => void;
};

const documentRow = (text: TextKey, types: readonly string[]) => {
  const DocumentRow = ({ isDisabled, documentTypes, openDocuments }: StepRowProps) => {
    const action = documentTypes?.some(type => types.includes(type)) ? T.common.manage : T.common.upload;
    return (
      <TextWithAction
        actionTitle={t(documentTypes ? action : T.common.myDocuments.updateFolder.updating)}
        isDisabled={isDisabled}
        onPress={openDocuments}
        testID={`documents_${types[0] ?? ''}`}
        text={t(text)}
      />
    );
  };
  return DocumentRow;
};

const texts = T.loadDetails.loadStatusScreen;

/** What belongs to each step besides its check box, one line each; every feature draws its own. */
export const stepRows: readonly { step: LoadProgress; Row: ComponentType<StepRowProps> }[] = [
  { step: LoadProgress.Booked, Row: documentRow(texts.uploadYourRateConfirmation, ['RateConfirmation']) },
  {
    step: LoadProgress.PickupComplete,
    Row: documentRow(texts.uploadYourBolLumpersEtc, ['BillOfLading', 'LumperReceipt']),
  },
  { step: LoadProgress.PickupComplete, Row: FuelAdvanceStepRow },
  {
    step: LoadProgress.Delivered,
    Row: documentRow(texts.uploadYourProofOfDeliveryPod, ['ProofOfDelivery']),
  },
  { step: LoadProgress.Delivered, Row: GetPaidFasterStepRow },
];
