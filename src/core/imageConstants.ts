import type { PictureSource } from '../platform/picturesAhead';

export type { PictureSource };

/** Fetches an animation's record. Each is big and a file of its own. */
export type AnimationSource = () => Promise<{ default: object }>;

/**
 * Every picture and animation that the app carries. An entry loads its file when it is first read, so that the table
 * costs nothing at the start. Pictures that the back end delivers are not here: they are loaded from `BASE_URL`.
 */
export const imageConstants = {
  // Account, action and add icons
  get AccountCircle(): PictureSource {
    return require('../assets/images/AccountCircle.svg');
  },
  get ActionCredit(): PictureSource {
    return require('../assets/images/ActionCredit.svg');
  },
  get ActionPharmacy(): PictureSource {
    return require('../assets/images/ActionPharmacy.svg');
  },
  get ActionPrescription(): PictureSource {
    return require('../assets/images/ActionPrescription.svg');
  },
  get ActionSyringe(): PictureSource {
    return require('../assets/images/ActionSyringe.svg');
  },
  get ActionTruck(): PictureSource {
    return require('../assets/images/ActionTruck.svg');
  },
  get AddAPhotoGreen(): PictureSource {
    return require('../assets/images/AddAPhotoGreen.svg');
  },
  get AddAPhoto(): PictureSource {
    return require('../assets/images/AddAPhoto.svg');
  },
  get AddUser(): PictureSource {
    return require('../assets/images/add-user-2.svg');
  },
  get AddedScript(): PictureSource {
    return require('../assets/images/AddedScript.png');
  },
  get Adduser(): PictureSource {
    return require('../assets/images/Adduser.svg');
  },

  // Pharmacy help icons and one payment mark
  get ChatToPharmacist(): PictureSource {
    return require('../assets/images/PharmacistChat.svg');
  },
  get PinGreen(): PictureSource {
    return require('../assets/images/PinGreen.svg');
  },
  get ClinicGreen(): PictureSource {
    return require('../assets/images/Clicnic.svg');
  },
  get HelpAndSupport(): PictureSource {
    return require('../assets/images/HelpGreen.svg');
  },
  get ContactUs(): PictureSource {
    return require('../assets/images/conversation-chat-text.svg');
  },
  get RPSGreen(): PictureSource {
    return require('../assets/images/Medicine-Repeat-Green.svg');
  },
  get AmericanExpress(): PictureSource {
    return require('../assets/images/AmericanExpress.svg');
  },
  get ClinicBooking(): PictureSource {
    return require('../assets/images/calendar-date.svg');
  },
  get VirtualDoctor(): PictureSource {
    return require('../assets/images/doctor-man.svg');
  },

  // Icons and illustrations, 1
  get AppWindowUser(): PictureSource {
    return require('../assets/images/app-window-user-1.svg');
  },
  get Babe(): PictureSource {
    return require('../assets/images/Babe.png');
  },
  get BabyBanner(): PictureSource {
    return require('../assets/images/BabyBanner.png');
  },
  get BabyClubsLogo(): PictureSource {
    return require('../assets/images/BabyClubsLogo.png');
  },
  get BabyContainer(): PictureSource {
    return require('../assets/images/BabyContainer.png');
  },
  get BackChevron(): PictureSource {
    return require('../assets/images/BackChevron.svg');
  },
  get Barcode(): PictureSource {
    return require('../assets/images/Barcode.svg');
  },
  get Benylin(): PictureSource {
    return require('../assets/images/Benylin.png');
  },
  get BillPaidicon(): PictureSource {
    return require('../assets/images/BillPaidicon.svg');
  },
  get BlackStar(): PictureSource {
    return require('../assets/images/BlackStar.svg');
  },
  get BookMarks(): PictureSource {
    return require('../assets/images/BookMarks.svg');
  },
  get Buscopan(): PictureSource {
    return require('../assets/images/Buscopan.png');
  },

  // Icons and illustrations, 2
  get Calendar(): PictureSource {
    return require('../assets/images/Calendar.svg');
  },
  get CalendarDateIcon(): PictureSource {
    return require('../assets/images/CalendarDateIcon.svg');
  },
  get CallOutline(): PictureSource {
    return require('../assets/images/CallOutline.svg');
  },
  get Calls(): PictureSource {
    return require('../assets/images/Calls.svg');
  },
  get Camera(): PictureSource {
    return require('../assets/images/Camera.svg');
  },
  get CartActive(): PictureSource {
    return require('../assets/images/CartActive.svg');
  },
  get CartImage(): PictureSource {
    return require('../assets/images/CartImage.png');
  },
  get Cart(): PictureSource {
    return require('../assets/images/Cart.svg');
  },
  get CartBasket(): PictureSource {
    return require('../assets/images/CartBasket.svg');
  },
  get CashPaymentBills(): PictureSource {
    return require('../assets/images/CashPaymentBills.svg');
  },
  get CashPaymentBillShortcut(): PictureSource {
    return require('../assets/images/CashPaymentBillShortcut.svg');
  },
  get CategoryWallpaper(): PictureSource {
    return require('../assets/images/CategoryWallpaper.png');
  },
  get ChatIcon(): PictureSource {
    return require('../assets/images/ChatIcon.svg');
  },
  get CheckCircle(): PictureSource {
    return require('../assets/images/CheckCircle.svg');
  },
  get Check(): PictureSource {
    return require('../assets/images/Check.svg');
  },
  get CheckCircleGreen(): PictureSource {
    return require('../assets/images/CheckCircleGreen.svg');
  },
  get CheckList(): PictureSource {
    return require('../assets/images/CheckList.svg');
  },
  get ChervonRight(): PictureSource {
    return require('../assets/images/ChervonRight.svg');
  },
  get ChevronDown(): PictureSource {
    return require('../assets/images/chevron_Down.svg');
  },
  get ChevronSmall(): PictureSource {
    return require('../assets/images/ChevronSmall.svg');
  },
  get Chevron(): PictureSource {
    return require('../assets/images/Chevron.svg');
  },
  get ChevronBlack(): PictureSource {
    return require('../assets/images/ChevronBlack.svg');
  },
  get ChevronDown2(): PictureSource {
    return require('../assets/images/chevronDown.svg');
  },
  get ChevronDownBlue(): PictureSource {
    return require('../assets/images/ChevronDownBlue.svg');
  },
  get ChevronRight(): PictureSource {
    return require('../assets/images/ChevronRight.svg');
  },
  get ChevronRightLarge(): PictureSource {
    return require('../assets/images/ChevronRightLarge.svg');
  },
  get ChevronsmallAccount(): PictureSource {
    return require('../assets/images/ChevronsmallAccount.svg');
  },
  get ChevronsmallDown(): PictureSource {
    return require('../assets/images/ChevronsmallDown.svg');
  },
  get ChevronsmallRight(): PictureSource {
    return require('../assets/images/ChevronsmallRight.svg');
  },
  get ChevronsmallUp(): PictureSource {
    return require('../assets/images/ChevronsmallUp.svg');
  },
  get ChevronUp(): PictureSource {
    return require('../assets/images/ChevronUp.svg');
  },
  get Chevronwhite(): PictureSource {
    return require('../assets/images/Chevronwhite.svg');
  },
  get ChevronWhiteRight(): PictureSource {
    return require('../assets/images/ChevronWhiteRight.svg');
  },
  get HalwenLogoSVG(): PictureSource {
    return require('../assets/images/Halwen-Logo-SVG.svg');
  },
  get HalwenLogo(): PictureSource {
    return require('../assets/images/halwenLogoPicture.png');
  },
  get HalwenLogoSVG2(): PictureSource {
    return require('../assets/images/halwenLogo.svg');
  },
  get HalwenWhite(): PictureSource {
    return require('../assets/images/HalwenWhite.svg');
  },
  get Clinic(): PictureSource {
    return require('../assets/images/Clinic.png');
  },
  get ClinicSvg(): PictureSource {
    return require('../assets/images/ClinicSvg.svg');
  },
  get Clock(): PictureSource {
    return require('../assets/images/Clock.svg');
  },
  get CloseBlack(): PictureSource {
    return require('../assets/images/CloseBlack.svg');
  },
  get CloseSmall(): PictureSource {
    return require('../assets/images/close-small.svg');
  },
  get Close(): PictureSource {
    return require('../assets/images/Close.svg');
  },
  get CloseSmall2(): PictureSource {
    return require('../assets/images/close-small-2.svg');
  },
  get CloseSmallCart(): PictureSource {
    return require('../assets/images/CloseSmallCart.svg');
  },
  get CloseWhite(): PictureSource {
    return require('../assets/images/CloseWhite.svg');
  },
  get CloseWhite24(): PictureSource {
    return require('../assets/images/CloseWhite24.svg');
  },
  get Flashlight(): PictureSource {
    return require('../assets/images/flashlight.svg');
  },
  get FlashlightOutline(): PictureSource {
    return require('../assets/images/flashlight-outline.svg');
  },
  get PerklineSVG(): PictureSource {
    return require('../assets/images/PerklineSVG.svg');
  },
  get PerklineLogo(): PictureSource {
    return require('../assets/images/PerklineLogo.png');
  },
  get PerklineRise(): PictureSource {
    return require('../assets/images/PerklineRise.svg');
  },
  get PerklineCycle(): PictureSource {
    return require('../assets/images/PerklineCycle.svg');
  },
  get PerklineGraphics(): PictureSource {
    return require('../assets/images/PerklineGraphics.svg');
  },
  get PerklineIcon(): PictureSource {
    return require('../assets/images/PerklineIcon.svg');
  },
  get Collection(): PictureSource {
    return require('../assets/images/Collection.svg');
  },
  get Container(): PictureSource {
    return require('../assets/images/Container.png');
  },
  get Counter(): PictureSource {
    return require('../assets/images/Counter.svg');
  },
  get CreditCard(): PictureSource {
    return require('../assets/images/CreditCard.svg');
  },
  get CurrentLocation(): PictureSource {
    return require('../assets/images/CurrentLocation.svg');
  },

  // Icons and illustrations, 3
  get DarkCheck(): PictureSource {
    return require('../assets/images/DarkCheck.svg');
  },
  get Deals(): PictureSource {
    return require('../assets/images/Deals.png');
  },
  get DeleteWhite(): PictureSource {
    return require('../assets/images/DeleteWhite.svg');
  },
  get Delete(): PictureSource {
    return require('../assets/images/Delete.svg');
  },
  get DeleteAction(): PictureSource {
    return require('../assets/images/DeleteAction.svg');
  },
  get Deletered(): PictureSource {
    return require('../assets/images/Deletered.svg');
  },
  get DeliveryPersonMotorcycle1(): PictureSource {
    return require('../assets/images/DeliveryPersonMotorcycle1.svg');
  },
  get DeliveryPerson(): PictureSource {
    return require('../assets/images/DeliveryPerson.svg');
  },
  get Digitaloh(): PictureSource {
    return require('../assets/images/Digitaloh.svg');
  },
  get DigitalVouchersIllustration(): PictureSource {
    return require('../assets/images/DigitalVouchersIllustration.svg');
  },
  get DiscountStarPremium(): PictureSource {
    return require('../assets/images/DiscountStarPremium.svg');
  },
  get Dispensed(): PictureSource {
    return require('../assets/images/Dispensed.svg');
  },
  get Dstv(): PictureSource {
    return require('../assets/images/Dstv.svg');
  },
  get DstvIcon(): PictureSource {
    return require('../assets/images/DstvIcon.svg');
  },
  get EarnStar(): PictureSource {
    return require('../assets/images/EarnStar.svg');
  },
  get EasypayLogo(): PictureSource {
    return require('../assets/images/EasypayLogo.svg');
  },
  get EBucksSVG(): PictureSource {
    return require('../assets/images/EBucksSVG.svg');
  },
  get EditLarge(): PictureSource {
    return require('../assets/images/EditLarge.svg');
  },
  get EditWhite(): PictureSource {
    return require('../assets/images/EditWhite.svg');
  },
  get Edit(): PictureSource {
    return require('../assets/images/Edit.svg');
  },
  get EditShop(): PictureSource {
    return require('../assets/images/EditShop.svg');
  },
  get Eft(): PictureSource {
    return require('../assets/images/Eft.svg');
  },
  get Electricity(): PictureSource {
    return require('../assets/images/Electricity.svg');
  },
  get ElectricityIcon(): PictureSource {
    return require('../assets/images/ElectricityIcon.svg');
  },
  get Ellipse(): PictureSource {
    return require('../assets/images/Ellipse.svg');
  },
  get EmptyCart(): PictureSource {
    return require('../assets/images/EmptyCartIllustration.svg');
  },
  get EmptyList(): PictureSource {
    return require('../assets/images/EmptyList.svg');
  },
  get Engen(): PictureSource {
    return require('../assets/images/Engen.png');
  },
  get EngenIcon(): PictureSource {
    return require('../assets/images/EngenIcon.png');
  },
  get Error(): PictureSource {
    return require('../assets/images/Error.svg');
  },
  get ErrorBlue(): PictureSource {
    return require('../assets/images/ErrorBlue.svg');
  },
  get ErrorDark(): PictureSource {
    return require('../assets/images/ErrorDark.svg');
  },
  get ErrorScenario(): PictureSource {
    return require('../assets/images/ErrorScenario.svg');
  },
  get Errorred(): PictureSource {
    return require('../assets/images/Errorred.svg');
  },

  // Icons and illustrations, 4
  get Facebook(): PictureSource {
    return require('../assets/images/Facebook.png');
  },
  get FaceId(): PictureSource {
    return require('../assets/images/FaceId.svg');
  },
  get FileUpload(): PictureSource {
    return require('../assets/images/FileUpload.svg');
  },
  get GasVoucherIcon(): PictureSource {
    return require('../assets/images/GasVoucherIcon.svg');
  },
  get GiftBox(): PictureSource {
    return require('../assets/images/GiftBox.svg');
  },
  get Google(): PictureSource {
    return require('../assets/images/Google.png');
  },
  get Group(): PictureSource {
    return require('../assets/images/Group.svg');
  },
  get HealthWallpaper(): PictureSource {
    return require('../assets/images/HealthWallpaper.png');
  },
  get Heart(): PictureSource {
    return require('../assets/images/Heart.svg');
  },
  get HeartFill(): PictureSource {
    return require('../assets/images/HeartFill.svg');
  },
  get HelpWhite(): PictureSource {
    return require('../assets/images/HelpWhite.svg');
  },
  get Help(): PictureSource {
    return require('../assets/images/Help.svg');
  },
  get HomeActive(): PictureSource {
    return require('../assets/images/HomeActive.svg');
  },
  get Home(): PictureSource {
    return require('../assets/images/Home.svg');
  },
  get Icon(): PictureSource {
    return require('../assets/images/Icon.svg');
  },
  get IdcardIcon(): PictureSource {
    return require('../assets/images/IdcardIcon.svg');
  },
  get LightBulb(): PictureSource {
    return require('../assets/images/LightBulb.svg');
  },
  get List(): PictureSource {
    return require('../assets/images/List.svg');
  },
  get ListBack(): PictureSource {
    return require('../assets/images/ListBack.svg');
  },
  get ListClose(): PictureSource {
    return require('../assets/images/ListClose.svg');
  },
  get LocationCurrent(): PictureSource {
    return require('../assets/images/LocationCurrent.svg');
  },
  get Location(): PictureSource {
    return require('../assets/images/Location.svg');
  },
  get LocationCurrentWhite(): PictureSource {
    return require('../assets/images/LocationCurrentWhite.svg');
  },
  get LoaderGif(): PictureSource {
    return require('../assets/images/loader_gif.gif');
  },
  get LockPNG(): PictureSource {
    return require('../assets/images/LockPNG.png');
  },
  get LockSVG(): PictureSource {
    return require('../assets/images/LockSVG.svg');
  },
  get LookUpOnline(): PictureSource {
    return require('../assets/images/LookUpOnline.svg');
  },

  // Icons and illustrations, 5
  get Mail(): PictureSource {
    return require('../assets/images/Mail.svg');
  },
  get MapPin(): PictureSource {
    return require('../assets/images/MapPin.png');
  },
  get MastercardPNG(): PictureSource {
    return require('../assets/images/MastercardPNG.png');
  },
  get MastercardSVG(): PictureSource {
    return require('../assets/images/MastercardSVG.svg');
  },
  get MasterCheckbox(): PictureSource {
    return require('../assets/images/MasterCheckbox.svg');
  },
  get MedicalFile_1SVG(): PictureSource {
    return require('../assets/images/MedicalFile_1SVG.svg');
  },
  get MedicalFileOh(): PictureSource {
    return require('../assets/images/MedicalFileOh.svg');
  },
  get MedicalCollection(): PictureSource {
    return require('../assets/images/MedicalCollection.svg');
  },
  get Medication(): PictureSource {
    return require('../assets/images/Medication.svg');
  },
  get MedicineRepeat(): PictureSource {
    return require('../assets/images/Medicine_Repeat.svg');
  },
  get MedicineBlue(): PictureSource {
    return require('../assets/images/MedicineBlue.svg');
  },
  get MedicineRepeat2(): PictureSource {
    return require('../assets/images/Medicine-Repeat.svg');
  },
  get Medicine(): PictureSource {
    return require('../assets/images/Medicine.svg');
  },
  get MedicineRepeatoh(): PictureSource {
    return require('../assets/images/MedicineRepeatoh.svg');
  },
  get Menu(): PictureSource {
    return require('../assets/images/Menu.svg');
  },
  get Minus(): PictureSource {
    return require('../assets/images/Minus.svg');
  },
  get MobicredSVG(): PictureSource {
    return require('../assets/images/MobicredSVG.svg');
  },
  get MoveList(): PictureSource {
    return require('../assets/images/MoveList.svg');
  },
  get MultipleProfileOutline(): PictureSource {
    return require('../assets/images/MultipleProfileOutline.svg');
  },
  get MyBookings(): PictureSource {
    return require('../assets/images/MyBookings.svg');
  },
  get MyFav(): PictureSource {
    return require('../assets/images/MyFav.png');
  },
  get MyListHeart(): PictureSource {
    return require('../assets/images/MyListHeart.svg');
  },
  get MyListIcon(): PictureSource {
    return require('../assets/images/MyListIcon.svg');
  },
  get MyOrders(): PictureSource {
    return require('../assets/images/MyOrders.svg');
  },
  get NewUserlanding(): PictureSource {
    return require('../assets/images/NewUserlanding.png');
  },
  get No_Image(): PictureSource {
    return require('../assets/images/no_image.png');
  },
  get Notification(): PictureSource {
    return require('../assets/images/Notification.svg');
  },
  get NotificationsSVG(): PictureSource {
    return require('../assets/images/NotificationsSVG.svg');
  },
  get Nurofen(): PictureSource {
    return require('../assets/images/Nurofen.png');
  },
  get NumbersIcon(): PictureSource {
    return require('../assets/images/numbers.svg');
  },
  get OHDelivered(): PictureSource {
    return require('../assets/images/OHDelivered.svg');
  },
  get OHOnWay(): PictureSource {
    return require('../assets/images/OHOnWay.svg');
  },
  get OHPacking(): PictureSource {
    return require('../assets/images/OHPacking.svg');
  },
  get OHProcessing(): PictureSource {
    return require('../assets/images/OHProcessing.svg');
  },
  get Orderprescription(): PictureSource {
    return require('../assets/images/Orderprescription.png');
  },
  get OtcIcon(): PictureSource {
    return require('../assets/images/OtcIcon.svg');
  },
  get OtcCartImage(): PictureSource {
    return require('../assets/images/OtcCartImage.svg');
  },

  // Icons and illustrations, 6
  get Panado(): PictureSource {
    return require('../assets/images/Panado.png');
  },
  get PasswordEyeOff(): PictureSource {
    return require('../assets/images/PasswordEyeOff.svg');
  },
  get PasswordEye(): PictureSource {
    return require('../assets/images/PasswordEye.svg');
  },
  get PasswordCheck(): PictureSource {
    return require('../assets/images/PasswordCheck.svg');
  },
  get PasswordUncheck(): PictureSource {
    return require('../assets/images/PasswordUncheck.svg');
  },
  get PayBill(): PictureSource {
    return require('../assets/images/PayBill.svg');
  },
  get PayDstv(): PictureSource {
    return require('../assets/images/PayDstv.svg');
  },
  get PayElectricity(): PictureSource {
    return require('../assets/images/PayElectricity.svg');
  },
  get PayGas(): PictureSource {
    return require('../assets/images/PayGas.svg');
  },
  get Payments(): PictureSource {
    return require('../assets/images/Payments.png');
  },
  get PayTraffic(): PictureSource {
    return require('../assets/images/PayTraffic.svg');
  },
  get PayWater(): PictureSource {
    return require('../assets/images/PayWater.svg');
  },
  get Pharmacy(): PictureSource {
    return require('../assets/images/Pharmacy.png');
  },
  get PharmacySvg(): PictureSource {
    return require('../assets/images/PharmacySvg.svg');
  },
  get PharmacyHome1(): PictureSource {
    return require('../assets/images/PharmacyHome1.png');
  },
  get PharmacyHome2(): PictureSource {
    return require('../assets/images/PharmacyHome2.png');
  },
  get PharmacyHome3(): PictureSource {
    return require('../assets/images/PharmacyHome3.png');
  },
  get PharmacyHome4(): PictureSource {
    return require('../assets/images/PharmacyHome4.png');
  },
  get PharmacyHome5(): PictureSource {
    return require('../assets/images/PharmacyHome5.png');
  },
  get PharmacyHome6(): PictureSource {
    return require('../assets/images/PharmacyHome6.png');
  },
  get Phone(): PictureSource {
    return require('../assets/images/Phone.svg');
  },
  get PhotoFramegallery(): PictureSource {
    return require('../assets/images/PhotoFramegallery.svg');
  },
  get PhotoGallery(): PictureSource {
    return require('../assets/images/PhotoGallery.svg');
  },
  get Pills(): PictureSource {
    return require('../assets/images/Pills.svg');
  },
  get PinDropBlueOutline(): PictureSource {
    return require('../assets/images/PinDropBlueOutline.svg');
  },
  get PinDropBlue(): PictureSource {
    return require('../assets/images/PinDropBlue.svg');
  },
  get PinDropDark(): PictureSource {
    return require('../assets/images/PinDropDark.svg');
  },
  get PinDropFill(): PictureSource {
    return require('../assets/images/PinDropFill.svg');
  },
  get PinDropoutLine(): PictureSource {
    return require('../assets/images/PinDropoutLine.svg');
  },
  get PinDropWhite(): PictureSource {
    return require('../assets/images/PinDropWhite.svg');
  },
  get Pingstore(): PictureSource {
    return require('../assets/images/Pingstore.svg');
  },
  get PinLocation(): PictureSource {
    return require('../assets/images/PinLocation.png');
  },
  get PlusAdd(): PictureSource {
    return require('../assets/images/PlusAdd.svg');
  },
  get PlusAddWhite(): PictureSource {
    return require('../assets/images/PlusAddWhite.svg');
  },
  get PlusCircleActive(): PictureSource {
    return require('../assets/images/PlusCircleActive.svg');
  },
  get PlusCircle(): PictureSource {
    return require('../assets/images/PlusCircle.svg');
  },
  get PlusSmall(): PictureSource {
    return require('../assets/images/PlusSmall.svg');
  },
  get Plus(): PictureSource {
    return require('../assets/images/Plus.svg');
  },
  get PlusButton(): PictureSource {
    return require('../assets/images/PlusButton.svg');
  },
  get Pointer(): PictureSource {
    return require('../assets/images/Pointer.svg');
  },
  get PointerUp(): PictureSource {
    return require('../assets/images/PointerUp.svg');
  },
  get PopupQuestion(): PictureSource {
    return require('../assets/images/PopupQuestion.svg');
  },
  /** The arc around the customer's picture. */
  get ProfileGauge(): PictureSource {
    return require('../assets/images/ProfileGauge.svg');
  },
  get PrescriptionPNG(): PictureSource {
    return require('../assets/images/PrescriptionPNG.png');
  },
  get PrescriptionsImage(): PictureSource {
    return require('../assets/images/PrescriptionsImage.svg');
  },
  get PromotionalNew(): PictureSource {
    return require('../assets/images/PromotionalNew.svg');
  },
  get PrepaidMeterIcon(): PictureSource {
    return require('../assets/images/prepaidmeter.svg');
  },

  // Icons and illustrations, 7
  get QuestionMarkCircleDark(): PictureSource {
    return require('../assets/images/QuestionMarkCircleDark.svg');
  },
  get QuestionMarkCircle(): PictureSource {
    return require('../assets/images/question-mark-circle-2.svg');
  },
  get Questionmarkcircle(): PictureSource {
    return require('../assets/images/questionmarkcircle.svg');
  },
  get QuestionOutline(): PictureSource {
    return require('../assets/images/QuestionOutline.svg');
  },
  get RCSlogo(): PictureSource {
    return require('../assets/images/RCSlogo.svg');
  },
  get RectangleFaceId(): PictureSource {
    return require('../assets/images/RectangleFaceId.png');
  },
  get Reorder(): PictureSource {
    return require('../assets/images/Reorder.svg');
  },
  get ReturnsLogo(): PictureSource {
    return require('../assets/images/ReturnsLogo.svg');
  },
  get Ricon(): PictureSource {
    return require('../assets/images/Ricon.svg');
  },
  get RightIconModal(): PictureSource {
    return require('../assets/images/RightIconModal.svg');
  },
  get RightArrow(): PictureSource {
    return require('../assets/images/RightArrow.svg');
  },
  get SaveCoupon(): PictureSource {
    return require('../assets/images/SaveCoupon.png');
  },
  get SavedAddress(): PictureSource {
    return require('../assets/images/SavedAddress.png');
  },
  get ScriptsIcon(): PictureSource {
    return require('../assets/images/ScriptsIcon.svg');
  },
  get ScriptsSVG(): PictureSource {
    return require('../assets/images/ScriptsSVG.svg');
  },
  get SearchActive(): PictureSource {
    return require('../assets/images/SearchActive.svg');
  },
  get SearchMagnifyingGlass(): PictureSource {
    return require('../assets/images/SearchMagnifyingGlass.svg');
  },
  get Search(): PictureSource {
    return require('../assets/images/Search.svg');
  },
  get SearchInput(): PictureSource {
    return require('../assets/images/SearchInput.svg');
  },
  get SellSVG(): PictureSource {
    return require('../assets/images/SellSVG.svg');
  },
  get Senior(): PictureSource {
    return require('../assets/images/Senior.png');
  },
  get Settings(): PictureSource {
    return require('../assets/images/Settings.svg');
  },
  get Share(): PictureSource {
    return require('../assets/images/Share.svg');
  },
  get Shareicon(): PictureSource {
    return require('../assets/images/Shareicon.svg');
  },
  get ShipmentDeliver(): PictureSource {
    return require('../assets/images/ShipmentDeliver.svg');
  },
  get Shop(): PictureSource {
    return require('../assets/images/Shop.svg');
  },
  get ShoppingCartRight(): PictureSource {
    return require('../assets/images/ShoppingCartRight.svg');
  },
  get ShoppingCart(): PictureSource {
    return require('../assets/images/ShoppingCart.svg');
  },
  get ShoppingList(): PictureSource {
    return require('../assets/images/ShoppingList.svg');
  },
  get Sinutab(): PictureSource {
    return require('../assets/images/Sinutab.png');
  },
  get Sms(): PictureSource {
    return require('../assets/images/Sms.svg');
  },
  get Star(): PictureSource {
    return require('../assets/images/Star.svg');
  },
  get StarBlank(): PictureSource {
    return require('../assets/images/StarBlank.svg');
  },
  get Store(): PictureSource {
    return require('../assets/images/Store.png');
  },
  get StoreSelected(): PictureSource {
    return require('../assets/images/StoreSelected.png');
  },
  get StoreFront(): PictureSource {
    return require('../assets/images/StoreFront.svg');
  },
  get StoreFrontoh(): PictureSource {
    return require('../assets/images/StoreFrontoh.svg');
  },
  get Subtract(): PictureSource {
    return require('../assets/images/Subtract.svg');
  },
  get SubtractCross(): PictureSource {
    return require('../assets/images/SubtractCross.svg');
  },
  get SuccessGreen(): PictureSource {
    return require('../assets/images/SuccessGreen.svg');
  },
  get Success(): PictureSource {
    return require('../assets/images/Success.png');
  },

  // Icons and illustrations, 8
  get TakePhoto(): PictureSource {
    return require('../assets/images/TakePhoto.svg');
  },
  get TickGreen(): PictureSource {
    return require('../assets/images/TickGreen.svg');
  },
  get TickWhite(): PictureSource {
    return require('../assets/images/TickWhite.svg');
  },
  get Tick(): PictureSource {
    return require('../assets/images/Tick.svg');
  },
  get Time(): PictureSource {
    return require('../assets/images/Time.png');
  },
  get TrackArrived(): PictureSource {
    return require('../assets/images/TrackArrived.svg');
  },
  get TrackCollectedDelivered(): PictureSource {
    return require('../assets/images/TrackCollectedDelivered.svg');
  },
  get TrackConfirmed(): PictureSource {
    return require('../assets/images/TrackConfirmed.svg');
  },
  get TrackReadyCollection(): PictureSource {
    return require('../assets/images/TrackReadyCollection.svg');
  },
  get TrackReadyDispatch(): PictureSource {
    return require('../assets/images/TrackReadyDispatch.svg');
  },
  get TrackReceivedOut(): PictureSource {
    return require('../assets/images/TrackReceivedOut.svg');
  },
  get TrafficFineicon(): PictureSource {
    return require('../assets/images/TrafficFineicon.svg');
  },
  get Unlock(): PictureSource {
    return require('../assets/images/Unlock.svg');
  },
  get VisacardSVG(): PictureSource {
    return require('../assets/images/VisacardSVG.svg');
  },
  get Voltaren(): PictureSource {
    return require('../assets/images/Voltaren.png');
  },
  get Voucher(): PictureSource {
    return require('../assets/images/Voucher.svg');
  },
  get VoucherImage(): PictureSource {
    return require('../assets/images/VoucherImage.png');
  },
  get Wallet(): PictureSource {
    return require('../assets/images/Wallet.png');
  },
  get Water(): PictureSource {
    return require('../assets/images/Water.svg');
  },
  get Watervouchericon(): PictureSource {
    return require('../assets/images/Watervouchericon.svg');
  },

  // Menu icons, the retailer's icons and the loyalty card faces
  get Tag(): PictureSource {
    return require('../assets/images/Tag.svg');
  },
  get EnergyWaterPower(): PictureSource {
    return require('../assets/images/EnergyWaterPower.svg');
  },
  get NotificationSettings(): PictureSource {
    return require('../assets/images/NotificationSettings.svg');
  },
  get PrescriptionNew(): PictureSource {
    return require('../assets/images/new-prescription.svg');
  },
  get HalwenIcon(): PictureSource {
    return require('../assets/images/iconhalwen.png');
  },
  get HalwenPharmacy(): PictureSource {
    return require('../assets/images/HalwenPharmacy.png');
  },
  get Map(): PictureSource {
    return require('../assets/images/Map.svg');
  },
  get TickSmall(): PictureSource {
    return require('../assets/images/TickSmall.svg');
  },
  get ErrorRedShop(): PictureSource {
    return require('../assets/images/ErrorRedShop.svg');
  },
  get Cycle(): PictureSource {
    return require('../assets/images/Cycle.svg');
  },
  get PerklineStaff(): PictureSource {
    return require('../assets/images/perkline_staff.png');
  },
  get PerklineGold(): PictureSource {
    return require('../assets/images/perkline_gold.png');
  },
  get PerklineBlue(): PictureSource {
    return require('../assets/images/perkline_blue.png');
  },

  // The halves of the search's switch, chosen and not: tiles on the left, a list on the right
  get RightTab(): PictureSource {
    return require('../assets/images/RightTab.svg');
  },
  get RightTabInactive(): PictureSource {
    return require('../assets/images/RightTabInactive.svg');
  },
  get TabLeft(): PictureSource {
    return require('../assets/images/TabLeft.svg');
  },
  get LeftTabInactive(): PictureSource {
    return require('../assets/images/LeftTabInactive.svg');
  },

  // Order-state animations
  JSONProcessingOrder: () => import('../assets/images/JSONProcessingOrder.json'),
  JSONOrderDelivered: () => import('../assets/images/JSONOrderDelivered.json'),
  JSONOrderCollected: () => import('../assets/images/JSONOrderCollected.json'),
  JSONOrderReadyCollection: () => import('../assets/images/JSONOrderReadyCollection.json'),
  JSONOrderOnWay: () => import('../assets/images/JSONOrderOnWay.json'),
  JSONOrderPackingShop: () => import('../assets/images/JSONOrderPackingShop.json'),
  JSONOrderPackingCollect: () => import('../assets/images/JSONOrderPackingCollect.json'),

  // Update, maintenance and loyalty-card art
  get ForceUpdate(): PictureSource {
    return require('../assets/images/force_update.png');
  },
  get SoftUpdate(): PictureSource {
    return require('../assets/images/soft_update.png');
  },
  get Maintenance(): PictureSource {
    return require('../assets/images/maintenance.png');
  },
  get AccessPerkline(): PictureSource {
    return require('../assets/images/access_perkline.png');
  },
};
