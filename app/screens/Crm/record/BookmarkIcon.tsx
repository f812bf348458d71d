import Bookmark from 'lucide-react-native/icons/bookmark';
import { colors } from '@/ui-kit';

export const BookmarkIcon = () => <Bookmark size={18} color={colors.PRIMARY} fill={colors.PRIMARY} />;
