import { View } from 'react-native';
import { Avatar } from '@/ui/avatar/Avatar';
import { Sample } from '../Sample';

const PICTURE =
  'data:image/svg+xml;utf8,' +
  encodeURIComponent(
    '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100"><rect width="100" height="100" fill="#83A0FF"/><circle cx="50" cy="38" r="20" fill="#fff"/><ellipse cx="50" cy="95" rx="38" ry="32" fill="#fff"/></svg>',
  );

const row = { flexDirection: 'row', gap: 14, alignItems: 'center', flexWrap: 'wrap' } as const;

export function Avatars() {
  return (
    <>
      <Sample title="Initials">
        <View style={row}>
          <Avatar size={94} name="Ann Lee" online />
          <Avatar size={50} name="12345" online />
          <Avatar size={48} />
          <Avatar size={38} name="محمد علي" />
          <Avatar size={28} name="👩‍🎓 Maya" />
          <Avatar size={24} name="Bo" online />
          <Avatar size={24} name="+9" bidsAvatars />
          <Avatar size={28} name="+12" bidsAvatars />
        </View>
      </Sample>
      <Sample title="Picture">
        <View style={row}>
          <Avatar size={94} source={PICTURE} name="Ann Lee" online />
          <Avatar size={50} source={PICTURE} name="Ann Lee" online />
          <Avatar size={24} source={PICTURE} name="Ann Lee" online />
        </View>
      </Sample>
      <Sample title="Editable, with and without a picture">
        <View style={row}>
          <Avatar size={94} source={PICTURE} editable />
          <Avatar size={48} source={PICTURE} editable />
          <Avatar size={94} name="Ann Lee" editable />
        </View>
      </Sample>
      <Sample title="A picture that does not load">
        <Avatar size={50} source="data:image/png;base64,broken" name="Ann Lee" />
      </Sample>
    </>
  );
}
