import { useState } from 'react';

import { HeaderBar } from '@/components/header/HeaderBar';
import { DoubleTapGuard } from '@/components/overlay/DoubleTapGuard';
import { useIsOpenDelAccount } from '@/data/account/useIsOpenDelAccount';
import { useGuest } from '@/hooks/useGuest';

import { ConfirmFour } from './ConfirmFour';
import { ConfirmContentFirst, ConfirmContentSecond } from './ConsentSteps';
import { InfoThree } from './InfoThree';
import { ResultFive } from './ResultFive';
import { useDeletion } from './useDeletion';

export function DeleteAccountScreen() {
  const isOpen = useIsOpenDelAccount();
  const { isGuest } = useGuest();
  const [step, setStep] = useState(1);
  const { result, requestDeletion, finish } = useDeletion();

  return (
    // The second tap on one step's button must not press the next step's, which deletes the account.
    <DoubleTapGuard frontKey={result ? 'result' : String(step)}>
      <HeaderBar title="账号注销" backHandler={result && finish} />
      {result && <ResultFive delRes={result} onConfirm={finish} />}
      {!result && isOpen && !isGuest && (
        <>
          {step === 1 && <ConfirmContentFirst onConfirm={() => setStep(2)} />}
          {step === 2 && <ConfirmContentSecond onConfirm={() => setStep(3)} />}
          {step === 3 && <InfoThree onConfirm={() => setStep(4)} />}
          {step === 4 && <ConfirmFour onConfirm={requestDeletion} />}
        </>
      )}
    </DoubleTapGuard>
  );
}
