namespace VEM.Profile;

/// <summary>
/// Lets the player choose a character, her clothing and an icon frame. A tap on a frame that the player doesn't have shows how to get it.
/// </summary>
public sealed class PopupProfileFavoriteListPresenter()
    : PopupPresenterBase<PopupProfileFavoriteListModel, PopupProfileFavoriteListView>(
        "Assets/Prefabs/Popup/Profile/PopupProfileFavoriteList.prefab"
    )
{
    protected override Task Setup(PopupProfileFavoriteListModel model, PopupProfileFavoriteListView view)
    {
        view.InitializeList();
        On(
            view.OnClickFavoriteTab,
            tab =>
            {
                model.FavoriteTabs.SetSelectedTabValue(tab);
                return view.Show(model, fromTop: true);
            },
            Se.Select
        );
        On(
            view.OnClickListTab,
            tab =>
            {
                model.SelectListTab(tab);
                return view.Show(model, fromTop: model.IsFramePage);
            },
            Se.Select
        );
        On(view.OnClickList, id => model.Choose(id) ? view.Show(model, fromTop: false) : OpenIconFrameDetail(id), Se.Select);
        On(view.OnHoldList.Where(id => model.IsFramePage && id > 0), OpenIconFrameDetail, Se.Select);
        return view.Show(model, fromTop: true);
    }

    Task OpenIconFrameDetail(int id) => OpenRewardDetail(new RewardDetail(RewardType.IconFrame, id));
}
