import Building2 from 'lucide-react-native/icons/building-2';
import Contact from 'lucide-react-native/icons/contact';
import Search from 'lucide-react-native/icons/search';
import { View } from 'react-native';
import { useAppNavigation } from '@/app/core/navigation';
import { useUser } from '@/app/state';
import { type Choice, ChoiceCard } from './ChoiceCard';

export function AddingModal() {
  const { navigate } = useAppNavigation();
  const { hasAds } = useUser();

  const choices: Choice[] = [
    {
      icon: Building2,
      title: 'adding_list_title',
      description: 'adding_list_description',
      onPress: () => navigate('AddRegaListingScreen'),
    },
    {
      icon: Search,
      title: 'adding_request_title',
      description: 'adding_request_description',
      onPress: () => navigate('MyOrdersScreen'),
    },
  ];
  if (hasAds) {
    choices.push({
      icon: Contact,
      title: 'my_clients',
      description: 'my_clients_description',
      onPress: () => navigate('CRMClientsScreen'),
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
