import { approveAgreement, getAgreement, ignoreSearch, type UserSearch } from '@/app/api/requests';
import { useSubmit } from '@/app/components';
import { useAppNavigation, useGetIsCurrentScreen } from '@/app/core/navigation';
import { queryClient } from '@/app/core/queryClient';
import { MutationFailedError } from '@/app/core/request';
import { appStore, useAppDispatch } from '@/app/core/store';
import { openChat, refetchAndStoreUser, useUser } from '@/app/state';
import { strings } from '@/app/texts';
import { showDialog, toast } from '@/ui-kit';

type UserSearchId = Pick<UserSearch, 'user_search_id'>;

/**
 * Returns whether the user has a subscription. If the app knows of none, loads the user again, because the
 * user may have subscribed on another device.
 */
const checkSubscription = async () =>
  Boolean(appStore.getState().auth.user?.paid || (await refetchAndStoreUser())?.paid);

/**
 * Returns functions to make an offer for a property request and to ignore the request. In a property request,
 * another user describes the property they are looking for.
 */
export function useUserSearchesMutations({ request }: { request: UserSearchId }) {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const isCurrentScreen = useGetIsCurrentScreen();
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

  const approval = useSubmit('approveAgreement', async (approvedRequest: UserSearchId) => {
    const requester = await approveAgreement(approvedRequest);
    // Update the number of remaining offers, which the list of requests shows.
    queryClient.invalidateQueries({ queryKey: ['getDailyQuota'] });
    if (!requester.user_id) return;
    const openConversation = () => dispatch(openChat({ user: requester }));
    if (isCurrentScreen()) return openConversation();
    // The user has left this screen, and may be writing to somebody else. If the chat opened by itself, the
    // text could go to the wrong person. So show a toast that opens the chat when pressed.
    const message = `${strings('conversation')} - ${requester.name ?? requester.user_id}`;
    toast({ type: 'info', body: strings('about_earlier_order', { message }), onPress: openConversation });
  });

  const agreement = useSubmit('getAgreement', async (offeredRequest: UserSearchId) => {
    if (!(await checkSubscription())) return offerSubscription();
    const message = await getAgreement(offeredRequest);
    if (!isCurrentScreen()) return;
    if (!message) throw new MutationFailedError(strings('error_something_wrong'));
    showDialog({
      title: strings('tarvik'),
      message,
      buttons: {
        neutral: { text: strings('cancel') },
        // Approve the request that the dialog is about. The screen may show another request by now.
        positive: { text: strings('agree'), onPress: () => approval.submit(offeredRequest) },
      },
    });
  });

  const ignoring = useSubmit(['ignoreSearch', user_search_id], async (ignoredRequest: UserSearchId) => {
    if (!(await checkSubscription())) return offerSubscription();
    await ignoreSearch(ignoredRequest);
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
