import FileText from 'lucide-react-native/icons/file-text';
import { View } from 'react-native';
import { appConfig } from '@/app/core/config';
import { useAppNavigation } from '@/app/core/navigation';
import { strings } from '@/app/texts';
import { TarvikButton, TarvikText } from '@/ui-kit';

export function DeveloperPrivileges() {
  const { navigate } = useAppNavigation();
  const title = strings('tarvik_marketing_service');
  return (
    <View style={{ gap: 12 }}>
      <TarvikText>{strings('developer_privileges_text1')}</TarvikText>
      <TarvikText>{strings('developer_privileges_text2')}</TarvikText>
      <TarvikButton
        type="outline"
        icon={FileText}
        title={title}
        onPress={() =>
          navigate('PdfViewerScreen', { title, uri: `${appConfig.s3Assets}/files/RD-Services.pdf` })
        }
      />
    </View>
  );
}
