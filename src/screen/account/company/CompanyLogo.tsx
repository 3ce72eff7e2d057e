/*
 * Shows the company logo and lets an administrator replace or delete it. Picture and progress
 * flags come from the companyAvatar slice, and changes are dispatched from here directly, apart
 * from the save button of the surrounding form.
 */
import { CompanyProfileAvatarContainer } from '@/component/account/PictureBand';
import { useChosenPhoto } from '@/component/account/useChosenPhoto';
import { useDispatch, useSelector } from '@/component/ui/hooks/store';
import { useNeeds } from '@/component/ui/hooks/useNeeds';
import { T, t } from '@/i18n/t';
import { deleteCompanyAvatar, fetchCompanyAvatar, uploadCompanyAvatar } from '@/store/companyAvatar/actions';
import { dismissDialog, showDialog } from '@/store/dialog/actions';
import { createOkButton } from '@/store/dialog/buttons';
import { Roles } from '@/util/domain/application';

const { Title, Content } = T.moreScreen.editCompany.companyLogo.Popup;

/** All of a company share its logo, so its administrator alone may change it. */
export const CompanyLogo = () => {
  const dispatch = useDispatch();
  // Roles that are not there yet count as not being an administrator.
  const isAdministrator = useSelector(({ user }) => user.roles?.has(Roles.Company_admin) === true);
  const logo = useSelector(({ companyAvatar }) => companyAvatar);
  const photo = useChosenPhoto(false, picture => dispatch(uploadCompanyAvatar(picture)));

  // Fetches when the slice has no picture and no fetch is running; otherwise the list holds false
  // in place of an action.
  useNeeds(
    () => [logo.currentAvatarFull === undefined && !logo.isFetchingForFull && fetchCompanyAvatar()],
    [],
  );

  // Stands in for both edit and delete when the user is no administrator, so the controls stay
  // usable but explain instead of changing anything.
  const sendToAdministrator = () =>
    dispatch(
      showDialog({
        title: t(Title),
        content: t(Content),
        buttons: [createOkButton(() => dispatch(dismissDialog()))],
        dismissable: true,
        hasCloseButton: true,
      }),
    );
  return (
    <CompanyProfileAvatarContainer
      hasFailed={photo.hasFailed}
      isChanging={logo.isUploadingAvatar || logo.isDeleteCompanyAvatarLoading}
      onDelete={isAdministrator ? () => dispatch(deleteCompanyAvatar()) : sendToAdministrator}
      onEdit={isAdministrator ? photo.choose : sendToAdministrator}
      picture={logo.currentAvatarFull}
    />
  );
};
