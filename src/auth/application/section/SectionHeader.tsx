import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DocumentSection } from '@/core/records/application';
import { translate } from '@/core/texts';
import { useThemeStyles } from '@/ui/theme';
import { BackToApplication } from '../BackToApplication';
import { RequirementsHeading } from '../RequirementsHeading';
import { EducationRequirement } from './requirements/EducationRequirement';
import { ExperienceRequirement } from './requirements/ExperienceRequirement';
import { IdVerificationRequirement } from './requirements/IdVerificationRequirement';
import { SamplesRequirement } from './requirements/SamplesRequirement';
import { UploadButton } from './UploadButton';

const REQUIREMENTS: Record<DocumentSection, ComponentType> = {
  id_verification: IdVerificationRequirement,
  education: EducationRequirement,
  experience: ExperienceRequirement,
  samples: SamplesRequirement,
};

interface SectionHeaderProps {
  sectionKey: DocumentSection;
  title: string;
  /** Nothing until the section is known; only then can it take files. */
  state?: string;
  upload: () => void;
}

/** What a section asks for, and the button that uploads files for it. */
export function SectionHeader({ sectionKey, title, state, upload }: SectionHeaderProps) {
  const { baseStyles } = useThemeStyles();
  if (!Object.hasOwn(REQUIREMENTS, sectionKey)) return null;
  const Requirement = REQUIREMENTS[sectionKey];
  return (
    <View style={styles.header}>
      <BackToApplication title={title} />
      <RequirementsHeading text={translate('APPLICATION.UPLOAD_FILES')} status={state} />
      <View style={[styles.requirement, baseStyles.bgUI7, baseStyles.borderBottomUI6]}>
        <Requirement />
      </View>
      {state && state !== 'approved' && <UploadButton upload={upload} />}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { marginBottom: 8 },
  requirement: { padding: 16 },
});
