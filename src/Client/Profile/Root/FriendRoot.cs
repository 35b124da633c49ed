namespace VEM.Profile;

public sealed class FriendRootScope : ScreenScope<FriendRootModel, RentalHostView, FriendRootPresenter>;

public sealed class FriendRootModel()
    : RentalHostModel<FriendSubPresenterType>(FriendSubPresenterType.Top, FriendSubPresenterType.UnitDetail, PreviewSource.Friend);

[SubScreen<RewardCharaDetailPresenter>(FriendSubPresenterType.UnitDetail, CharaDetailView.Template)]
public sealed class FriendRootPresenter(FriendRootModel model, RentalHostView view)
    : RentalHostPresenter<FriendSubPresenterType>(model, view);
