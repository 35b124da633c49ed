namespace VEM.SceneManagement;

// Opens the details of characters and sisters whom the player may not own.
public abstract partial class PresenterBase
{
    /// <summary>
    /// Shows a character that the player may not own. The root presenter of a scene overrides this if the scene has her detail as a
    /// sub-screen.
    /// </summary>
    protected internal virtual Task GotoCharaDetail(int unitId, HistoryModel back) =>
        ChangeScene(new PresenterModel(Presenter.CharaDetail, new CharaDetailRootElementsModel(unitId)), back, isSimple: false);

    /// <summary>
    /// Shows a sister that the player may not own. The root presenter of a scene overrides this if the scene has her detail as a
    /// sub-screen.
    /// </summary>
    protected internal virtual Task GotoSisterDetailPage(int sisterUnitId, HistoryModel back) =>
        ChangeScene(new PresenterModel(Presenter.SisterDetail, new SisterDetailRootElementsModel(sisterUnitId)), back, isSimple: false);
}
