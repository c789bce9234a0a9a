import Settings from 'lucide-react-native/icons/settings-2';
import { View } from 'react-native';
import { Button } from '@/ui/button/Button';
import { PressableScale } from '@/ui/button/PressableScale';
import { SearchIcon } from '@/ui/navigation/SearchIcon';
import { Sample } from '../Sample';

const colors = ['primary', 'green', 'gray', 'neutral7', 'neutral6', 'neutral9'] as const;
const sizes = [48, 40, 32, 24] as const;
const icons = [
  'refresh',
  'review',
  'page',
  'chat',
  'userAdd',
  'cancel',
  'plusCircle',
  'upload',
  'card',
  'calendar',
  'doubleCheck',
  'next',
  'deleteIcon',
] as const;

const bids = ['Ann Lee', 'Bo', 'Cy', 'Di'].map((nickname, id) => ({ id, executor: { nickname } }));

const work = () => new Promise((done) => setTimeout(done, 1000));

export function Buttons() {
  return (
    <>
      <Sample title="Colours">
        {colors.map((color) => (
          <Button key={color} size={48} color={color} txt={color} icon="next" />
        ))}
      </Sample>
      <Sample title="Sizes, with a badge">
        {sizes.map((size) => (
          <Button
            key={size}
            size={size}
            color="primary"
            txt={`Height ${size}`}
            icon="upload"
            badge={3}
          />
        ))}
      </Sample>
      <Sample title="Disabled, working">
        <Button size={48} color="primary" txt="Place order" disabled />
        <Button size={48} color="neutral7" txt="Place order" disabled />
        <Button size={48} color="primary" txt="Place order" loading />
        <Button size={40} color="neutral7" txt="Place order" loading />
        <Button size={40} color="gray" txt="Place order" loading />
        <Button size={40} color="green" txt="Work for a second" pressed={work} />
      </Sample>
      <Sample title="Long texts">
        <Button
          size={48}
          color="green"
          txt="Donaudampfschifffahrtsgesellschaftskapitän hires"
          icon="userAdd"
        />
        <Button size={40} color="primary" txt="تأكيد الطلب 🎓" badge={12} />
      </Sample>
      <Sample title="New bids">
        <Button size={40} color="primary" newBidsFlow chatBidsAvatars={bids.slice(0, 2)} />
        <Button size={40} color="primary" newBidsFlow chatBidsAvatars={bids} />
      </Sample>
      <Sample title="Icons">
        <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
          {icons.map((icon) => (
            <View key={icon} style={{ width: 48 }}>
              <Button size={48} color="primary" onlyIcon icon={icon} txt={icon} />
            </View>
          ))}
        </View>
      </Sample>
      <Sample title="Header controls">
        <View style={{ flexDirection: 'row' }}>
          <SearchIcon goTo={() => undefined} />
          <PressableScale accessibilityLabel="Settings">
            <Settings size={24} color="#747477" />
          </PressableScale>
        </View>
      </Sample>
    </>
  );
}
