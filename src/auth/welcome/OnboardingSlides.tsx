import { useState } from 'react';
import { Pager } from '@/ui/pager/Pager';
import { AnimationCard, type Slide } from './AnimationCard';
import { PageDots } from './PageDots';

const slides: Slide[] = [
  { scene: 'requirements', text1: 'ONBOARDING.SLIDE1P1', text2: 'ONBOARDING.SLIDE1P2' },
  { scene: 'writers', text1: 'ONBOARDING.SLIDE2P1', text2: 'ONBOARDING.SLIDE2P2' },
  { scene: 'download', text1: 'ONBOARDING.SLIDE3P1', text2: 'ONBOARDING.SLIDE3P2' },
];

/** What the service does, in three pictures. */
export function OnboardingSlides({ pictureSize }: { pictureSize: number }) {
  const [page, setPage] = useState(0);
  // The first and the last slide in sight, which differ only during a swipe.
  const [first, setFirst] = useState(0);
  const [last, setLast] = useState(0);

  const move = (position: number) => {
    setFirst(Math.floor(position));
    setLast(Math.ceil(position));
  };

  return (
    <>
      <Pager page={page} onPageChange={setPage} onMove={move}>
        {slides.map((slide, index) => (
          <AnimationCard
            key={slide.scene}
            item={slide}
            size={pictureSize}
            isInSight={index >= first && index <= last}
          />
        ))}
      </Pager>
      <PageDots count={slides.length} page={page} choose={setPage} />
    </>
  );
}
