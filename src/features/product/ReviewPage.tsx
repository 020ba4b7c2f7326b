import { StyleSheet, View } from 'react-native';
import { appConstants } from '../../core/appConstants';
import { imageConstants } from '../../core/imageConstants';
import { themed, usePalette } from '../../shell/colorThemes';
import { Header } from '../../shell/header/Header';
import type { PageProps } from '../../shell/routes';
import { heightPx, widthPx } from '../../shell/sizing';
import { typeScale } from '../../shell/typeScale';
import { useReading } from '../../shell/useReading';
import { AmountPills } from '../../shell/widgets/AmountPills';
import { CustomButton } from '../../shell/widgets/CustomButton';
import { Feedback } from '../../shell/widgets/Feedback';
import { FormPanel, LongFormPage } from '../../shell/widgets/FormPage';
import { HalwenImageUri } from '../../shell/widgets/HalwenImageUri';
import { InputFieldLabel } from '../../shell/widgets/InputFieldLabel';
import { Loader } from '../../shell/widgets/Loader';
import { PageFailure } from '../../shell/widgets/PageFailure';
import { FieldError } from '../../shell/widgets/LiveRegion';
import { Picture } from '../../shell/widgets/Picture';
import { pressedBySpace } from '../../shell/widgets/press';
import { Text } from '../../shell/widgets/Text';
import { Touchable } from '../../shell/widgets/Touchable';
import { pictureAddress } from '../content/contentLinks';
import { SectionHeading } from './Section';
import { productTexts } from './texts';
import { loadReviewer, type Reviewer, useReview } from './useReview';

const header = <Header close>{appConstants.WriteReview}</Header>;

/** Where a customer says what she thinks of a product. */
export function ReviewPage({ route }: PageProps<'ReviewPage'>) {
  const { value: reviewer, isReading, retry } = useReading('reviewer', loadReviewer);
  if (reviewer) return <ReviewForm sku={route.params.sku} reviewer={reviewer} />;
  return (
    <>
      <LongFormPage header={header}>{!isReading && <PageFailure onPress={retry} />}</LongFormPage>
      <Loader showLoader={isReading} />
    </>
  );
}

const grades = ['1', '2', '3', '4', '5'];

function ReviewForm({ sku, reviewer }: { sku: string; reviewer: Reviewer }) {
  const { form, avatar, setAvatar, isComplete, submit, feedback } = useReview(sku, reviewer);
  const palette = usePalette();
  const styles = formStyles(palette);
  const rating = form.mark('rating', appConstants.YourRating);

  return (
    <>
      <LongFormPage header={header}>
        <Text style={styles.note}>{appConstants.FieldMarked}</Text>
        <InputFieldLabel
          {...form.field('title', appConstants.ReviewTitle)}
          required
          maxLength={30}
          autoCapitalize="sentences"
        />
        <InputFieldLabel
          {...form.field('description', appConstants.ReviewDescription)}
          required
          multiline
          maxLength={128}
          autoCapitalize="sentences"
          submitBehavior="newline"
          textInputStyle={styles.description}
        />
        <FormPanel>
          <SectionHeading>{appConstants.YourRating}</SectionHeading>
          <View ref={rating.ref}>
            <AmountPills
              isRow
              aria-label={appConstants.YourRating}
              amounts={grades}
              chosen={form.values.rating}
              onChoose={(grade) => form.change({ rating: grade })}
            />
            <FieldError>{rating.hasError && rating.errorMessage}</FieldError>
          </View>
        </FormPanel>
        <FormPanel>
          <SectionHeading>{appConstants.YourInformation}</SectionHeading>
          <InputFieldLabel {...form.field('name', appConstants.YourName)} required editable={false} />
          <InputFieldLabel
            {...form.field('email', appConstants.YourEmailAddress)}
            required
            editable={false}
            extraData={appConstants.WillNotBeUpdated}
          />
        </FormPanel>
        <FormPanel>
          <SectionHeading>{appConstants.ChooseYourAvatar}</SectionHeading>
          <Avatars {...reviewer} chosen={avatar} onChoose={setAvatar} />
          <CustomButton isGrey={!isComplete} marginTop={heightPx(10)} onPress={submit}>
            {appConstants.SubmitReview}
          </CustomButton>
        </FormPanel>
      </LongFormPage>
      <Feedback {...feedback} bgColor={palette.Red900} />
    </>
  );
}

type AvatarsProps = Pick<Reviewer, 'avatars'> & { chosen: string; onChoose: (code: string) => void };

function Avatars({ avatars, chosen, onChoose }: AvatarsProps) {
  const styles = formStyles(usePalette());
  return (
    <View role="radiogroup" aria-label={appConstants.ChooseYourAvatar} style={styles.avatars}>
      {avatars.map(({ code = 'emoji-1.svg', downloadUrl }, place) => {
        const choose = () => onChoose(code);
        return (
          <Touchable
            // biome-ignore lint/suspicious/noArrayIndexKey: those without a picture share one name
            key={place}
            role="radio"
            aria-label={`${productTexts.Avatar} ${place + 1}`}
            aria-checked={code === chosen}
            onPress={choose}
            {...pressedBySpace(choose)}
          >
            <View style={[styles.face, !downloadUrl && styles.noFace]}>
              {!!downloadUrl && (
                <HalwenImageUri
                  source={pictureAddress({ url: downloadUrl })}
                  width={widthPx(44)}
                  height={widthPx(44)}
                />
              )}
            </View>
            {code === chosen && (
              <Picture
                source={imageConstants.CheckCircleGreen}
                width={widthPx(18)}
                height={widthPx(18)}
                style={styles.badge}
              />
            )}
          </Touchable>
        );
      })}
    </View>
  );
}

const formStyles = themed((palette) =>
  StyleSheet.create({
    note: { ...typeScale.body, color: palette.Gray700 },
    description: { width: widthPx(343), height: heightPx(128) },
    avatars: { flexDirection: 'row', flexWrap: 'wrap', gap: widthPx(12) },
    face: { width: widthPx(44), height: widthPx(44), borderRadius: 100, overflow: 'hidden' },
    noFace: { borderWidth: 1, borderColor: palette.PrimaryLighterColor },
    badge: { position: 'absolute', right: -4, bottom: -2, borderRadius: 100, backgroundColor: palette.GrayWhite },
  }),
);
