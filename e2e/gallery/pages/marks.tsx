import { useState } from 'react';
import { Text, View } from 'react-native';
import { CardBrandLogo } from '@/ui/cards/CardBrandLogo';
import { Checkbox } from '@/ui/checkbox/Checkbox';
import { FooterLoader } from '@/ui/lists/FooterLoader';
import { BadgePulse } from '@/ui/motion/BadgePulse';
import { SwipeableRow } from '@/ui/motion/SwipeableRow';
import { PercentBar } from '@/ui/progress/PercentBar';
import { ProgressRing } from '@/ui/progress/ProgressRing';
import { CompactRating } from '@/ui/rating/CompactRating';
import { StarRating } from '@/ui/rating/StarRating';
import { SegmentedControl } from '@/ui/SegmentedControl';
import { StateBadge } from '@/ui/StateBadge';
import { useThemeStyles } from '@/ui/theme';
import { Sample } from '../Sample';

const brands = ['visa', 'mastercard', 'american-express', 'other'];

const states = ['incomplete', 'updated', 'interview', 'approved', 'declined', 'draft'];

const row = { flexDirection: 'row', gap: 16, alignItems: 'center' } as const;

export function Marks() {
  const { baseStyles, txtStyles, colors } = useThemeStyles();
  const [stars, setStars] = useState(3);
  const [agreed, setAgreed] = useState(false);
  const [tab, setTab] = useState(0);
  return (
    <>
      <Sample title="Checkboxes">
        <View style={row}>
          <Checkbox boxType="square" isSelected={agreed} onToggle={setAgreed} />
          <Checkbox boxType="square" isSelected />
          <Checkbox />
          <Checkbox isSelected />
          <Checkbox isSelected iconFillColorSame />
          <Checkbox radioBtn iconFillColorSame />
          <Checkbox radioBtn isSelected iconFillColorSame />
          <Checkbox radioBtn isSelected disabled />
        </View>
      </Sample>
      <Sample title="Ratings">
        <View style={row}>
          <CompactRating rate={4.7} singleStar alignItems="center" />
          <CompactRating rate={4.25} starSize={13} alignItems="center" />
          <CompactRating rate={3.5} starSize={13} showTxt={false} />
          <CompactRating rate={null} starSize={13} />
        </View>
        <StarRating disabled rating={2.5} starSize={36} />
        <StarRating rating={stars} starSize={36} selectedStar={setStars} />
      </Sample>
      <Sample title="States">
        <View style={[row, { gap: 8, flexWrap: 'wrap' }]}>
          {states.map((state) => (
            <StateBadge key={state} state={state} />
          ))}
        </View>
      </Sample>
      <Sample title="Pages side by side">
        <SegmentedControl values={['Profile', 'Reviews']} selected={tab} select={setTab} />
        <SegmentedControl
          values={['All bids', 'Shortlisted', 'Declined']}
          badges={[12, 3, 1]}
          selected={0}
          select={setTab}
        />
        <SegmentedControl disabled values={['Profile', 'Reviews']} selected={1} select={setTab} />
      </Sample>
      <Sample title="Card brands">
        <View style={row}>
          {brands.map((brand) => (
            <CardBrandLogo key={brand} width={24} height={15} cardType={brand} />
          ))}
          {brands.map((brand) => (
            <CardBrandLogo key={brand} width={32} height={24} cardType={brand} />
          ))}
        </View>
      </Sample>
      <Sample title="Progress">
        <PercentBar width={0} />
        <PercentBar width={45} height={4} />
        <PercentBar width={99.5} />
        <PercentBar width={100} />
        <View style={row}>
          {[0, 0.45, 1].map((value) => (
            <ProgressRing
              key={value}
              value={value}
              size={48}
              strokeWidth={6}
              color={colors.primary}
            >
              <Text allowFontScaling={false} style={[txtStyles.fs10Regular, txtStyles.txtUI1]}>
                {value * 100}
              </Text>
            </ProgressRing>
          ))}
        </View>
      </Sample>
      <Sample title="New item">
        <View style={row}>
          <BadgePulse />
          <Text allowFontScaling={false} style={[txtStyles.fs14Regular, txtStyles.txtUI1]}>
            essay_final.docx
          </Text>
        </View>
      </Sample>
      <Sample title="Swiped rows">
        <SwipeableRow isSwipeRight swipe={() => {}}>
          <View style={[baseStyles.bgUI7, baseStyles.p16]}>
            <Text allowFontScaling={false} style={[txtStyles.fs14Regular, txtStyles.txtUI1]}>
              Swipe left to delete
            </Text>
          </View>
        </SwipeableRow>
        <SwipeableRow type="notifications" isSwipeLeft swipe={() => {}}>
          <View style={[baseStyles.bgUI7, baseStyles.p16]}>
            <Text allowFontScaling={false} style={[txtStyles.fs14Regular, txtStyles.txtUI1]}>
              Swipe right to read
            </Text>
          </View>
        </SwipeableRow>
      </Sample>
      <Sample title="List footer">
        <FooterLoader />
      </Sample>
    </>
  );
}
