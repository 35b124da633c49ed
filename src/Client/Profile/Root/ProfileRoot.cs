namespace VEM.Profile;

public sealed class ProfileRootScope : ScreenScope<ProfileRootModel, RentalHostView, ProfileRootPresenter>;

public sealed class ProfileRootModel()
    : RentalHostModel<ProfileSubPresenterType>(ProfileSubPresenterType.Top, ProfileSubPresenterType.RentalDetail, PreviewSource.Profile);

[SubScreen<RewardCharaDetailPresenter>(ProfileSubPresenterType.RentalDetail, CharaDetailView.Template)]
public sealed class ProfileRootPresenter(ProfileRootModel model, RentalHostView view)
    : RentalHostPresenter<ProfileSubPresenterType>(model, view);
