namespace VEM.SceneManagement;

// Opens the details of any character or sister, whether the player owns her or not.
public abstract partial class PresenterBase
{
    /// <summary>
    /// Shows the details of any character, owned or not. The root presenter of a scene overrides this if the scene has a sub-screen for
    /// such details.
    /// </summary>
    protected internal virtual Task GotoCharaDetail(int unitId, HistoryModel back) =>
        ChangeScene(new PresenterModel(Presenter.CharaDetail, new CharaDetailRootElementsModel(unitId)), back, isSimple: false);

    /// <summary>
    /// Shows the details of any sister, owned or not. The root presenter of a scene overrides this if the scene has a sub-screen for such
    /// details.
    /// </summary>
    protected internal virtual Task GotoSisterDetailPage(int sisterUnitId, HistoryModel back) =>
        ChangeScene(new PresenterModel(Presenter.SisterDetail, new SisterDetailRootElementsModel(sisterUnitId)), back, isSimple: false);
}
