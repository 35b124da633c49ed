/*
 * Carries the beginner mission and season pass state of the home screen into the header. The
 * static overloads forward to the presenter, which writes mission values to its model and hands
 * season pass values to its update methods.
 */
namespace VEM.Header;

// The data that the home screen passes to the header.
public static partial class HeaderController
{
    public static void InjectData(HomeBeginnerMissionModel beginnerMissionModel) => Presenter.InjectData(beginnerMissionModel);

    public static void InjectData(HomeSeasonPassModel _entity) => Presenter.InjectData(_entity);
}

public partial class HeaderPresenter
{
    public void InjectData(HomeBeginnerMissionModel beginnerMissionModel)
    {
        // These values are copied, so later changes need another call.
        model.SetBeginnerMissionBtnActive(beginnerMissionModel.IsActive);
        model.SetBeginnerMissionBtnBadged(beginnerMissionModel.IsBatch);
        model.SetBeginnerMissionBtnBadgedCount(beginnerMissionModel.BatchCount);
    }

    public void InjectData(HomeSeasonPassModel seasonPassData)
    {
        UpdateSeasonPassIcon(seasonPassData.IsEnable);
        UpdateSeasonPassBadge(seasonPassData.IsBadge);
    }
}
