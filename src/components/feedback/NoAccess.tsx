import { loadRights } from '@/actions/roles';
import { language } from '@/languages';
import { useAppSelector } from '@/state/hooks';
import { useSingleFlight } from '../hooks/useSingleFlight';
import { EmptyOrError } from './EmptyOrError';
import { Loading } from './Loading';

/** Takes the place of what the user's rights hide. Until they have loaded, it waits or offers a retry. */
export function NoAccess({ text = language.noRights }: { text?: string }) {
  const rights = useAppSelector((state) => state.auth.user.permissions);
  const [retry, isTrying] = useSingleFlight(() => loadRights());
  if (rights) return <EmptyOrError text={text} />;
  if (rights === undefined || isTrying) return <Loading />;
  return <EmptyOrError text={language.loadFailed} onRetry={() => void retry()} />;
}
