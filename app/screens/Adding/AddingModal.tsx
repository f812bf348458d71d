import Building2 from 'lucide-react-native/icons/building-2';
import Contact from 'lucide-react-native/icons/contact';
import Search from 'lucide-react-native/icons/search';
import { View } from 'react-native';
import { type RouteName, useAppNavigation } from '@/app/core/navigation';
import { useUser } from '@/app/state';
import { type Choice, ChoiceCard } from './ChoiceCard';

type PlainRoute = Extract<RouteName, 'AddRegaListingScreen' | 'MyOrdersScreen' | 'CRMClientsScreen'>;

export function AddingModal() {
  const { navigate } = useAppNavigation();
  const { hasAds } = useUser();
  const open = (route: PlainRoute) => () => navigate(route);

  const choices: Choice[] = [
    {
      icon: Building2,
      title: 'adding_list_title',
      description: 'adding_list_description',
      onPress: open('AddRegaListingScreen'),
    },
    {
      icon: Search,
      title: 'adding_request_title',
      description: 'adding_request_description',
      onPress: open('MyOrdersScreen'),
    },
  ];
  if (hasAds) {
    choices.push({
      icon: Contact,
      title: 'my_clients',
      description: 'my_clients_description',
      onPress: open('CRMClientsScreen'),
    });
  }
  return (
    <View style={{ gap: 12, padding: 16 }}>
      {choices.map((choice) => (
        <ChoiceCard key={choice.title} {...choice} />
      ))}
    </View>
  );
}
