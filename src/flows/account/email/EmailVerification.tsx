import { AppTexts } from '../../../base/AppTexts';
import { useAppNavigation } from '../../../base/routeParams';
import { inDoubt } from '../../../stores/inDoubt';
import { ProcessingPage } from '../../../ui/modal/ProcessingPage';

type Failure = { iconRef?: string; title?: string; subtitle: string };

/** The outcome is unknown. Opened again, the link shows it: the account has the address, or not. */
export const linkInDoubt: Failure = {
  ...inDoubt,
  subtitle: 'Please open the link again.',
};

type Props = {
  /** When the link was opened: each opening is verified anew. */
  timestamp?: number;
  /** Resolves why the address was not verified, or null. */
  verify: () => Promise<Failure | null>;
};

const verified = {
  iconRef: 'envelope',
  title: AppTexts.AEVP_Title,
  subtitle: AppTexts.AEVP_Subtitle,
  primaryButton: AppTexts.AEVP_PrimaryButton,
};

/** Where the link of a verification e-mail lands. */
export function EmailVerification({ timestamp, verify }: Props) {
  const navigation = useAppNavigation();
  const goHome = { back: 'primary' as const, onPrimaryAction: () => navigation.navigate('TabHome') };
  return (
    <ProcessingPage
      key={timestamp}
      title={AppTexts.AEVP_Verifying}
      work={async () => {
        const failure = await verify();
        return failure ? { iconRef: 'error', primaryButton: 'Ok', ...failure, ...goHome } : { ...verified, ...goHome };
      }}
    />
  );
}
