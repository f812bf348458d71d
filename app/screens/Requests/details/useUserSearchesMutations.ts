import { approveAgreement, getAgreement, ignoreSearch, type UserSearch } from '@/app/api/requests';
import { useSubmit } from '@/app/components';
import { useAppNavigation, useIsCurrentScreen } from '@/app/core/navigation';
import { queryClient } from '@/app/core/queryClient';
import { RefusedError } from '@/app/core/request';
import { appStore, useAppDispatch } from '@/app/core/store';
import { openChat, readUserAnew, useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { showDialog, toast } from '@/ui-kit';

type Wanted = Pick<UserSearch, 'user_search_id'>;

/** Who seems to have no package may have bought it on another device, or in another tab. */
const isSubscriber = async () => Boolean(appStore.getState().auth.user?.paid || (await readUserAnew())?.paid);

/** An offer for a request, and the wish to see no more of it. */
export function useUserSearchesMutations({ request }: { request: Wanted }) {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const isCurrentScreen = useIsCurrentScreen();
  const { isIamVerified } = useUser();
  const { user_search_id } = request;

  function offerSubscription() {
    if (!isCurrentScreen()) return;
    showDialog({
      title: strings('only_for_subscriber'),
      cancelable: true,
      buttons: {
        positive: { text: strings('subscribe'), onPress: () => navigate('MarketerPackagesScreen') },
      },
    });
  }

  const approval = useSubmit('approveAgreement', async (agreed: Wanted) => {
    const requester = await approveAgreement(agreed);
    // The list below tells how many offers are left.
    queryClient.invalidateQueries({ queryKey: ['getDailyQuota'] });
    if (!requester.user_id) return;
    const openConversation = () => dispatch(openChat({ user: requester }));
    if (isCurrentScreen()) return openConversation();
    // Nobody is called away from another page: what is written to somebody there would go to the requester.
    const message = `${strings('conversation')} - ${requester.name ?? requester.user_id}`;
    toast({ type: 'info', body: strings('about_earlier_order', { message }), onPress: openConversation });
  });

  const agreement = useSubmit('getAgreement', async (wanted: Wanted) => {
    if (!(await isSubscriber())) return offerSubscription();
    const message = await getAgreement(wanted);
    if (!isCurrentScreen()) return;
    if (!message) throw new RefusedError(strings('error_something_wrong'));
    showDialog({
      title: strings('tarvik'),
      message,
      buttons: {
        neutral: { text: strings('cancel') },
        // The user may have gone on to another request since.
        positive: { text: strings('agree'), onPress: () => approval.submit(wanted) },
      },
    });
  });

  const ignoring = useSubmit(['ignoreSearch', user_search_id], async (unwanted: Wanted) => {
    if (!(await isSubscriber())) return offerSubscription();
    await ignoreSearch(unwanted);
  });

  function onApplyOffer() {
    if (!isIamVerified) {
      toast({ type: 'info', body: strings('iam_verified_error') });
      navigate('IAMLoginScreen', { desiredService: 'user_request_offer', returnTo: 'UserSearchesScreen' });
    } else agreement.submit({ user_search_id });
  }

  return {
    onApplyOffer,
    isApproveLoading: agreement.isPending || approval.isPending,
    onIgnoreOffer: () => ignoring.submit({ user_search_id }),
    isIgnoreLoading: ignoring.isPending,
  };
}
