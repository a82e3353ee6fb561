import { lazy, Suspense } from 'react';
import { useAppSelector } from '@/state/hooks';
import { info } from '@/state/overlays';

const Dialogs = lazy(async () => {
  const [{ ModalInfo }, { ModalUserSatisfaction }, { ModalUserExperience }] = await Promise.all([
    import('./ModalInfo'),
    import('../surveys/ModalUserSatisfaction'),
    import('../surveys/ModalUserExperience'),
  ]);
  return {
    default: () => (
      <>
        <ModalInfo />
        <ModalUserSatisfaction />
        <ModalUserExperience />
      </>
    ),
  };
});

/** The dialogs that open by themselves. Loaded lazily, after sign-in or when an announcement is due. */
export function AutoOpenDialogs() {
  const isSignedIn = useAppSelector((state) => state.auth.isAuthenticated);
  const hasInfo = info.useContent() !== null;
  return isSignedIn || hasInfo ? (
    <Suspense>
      <Dialogs />
    </Suspense>
  ) : null;
}
