namespace VEM.PictureBook;

/// <summary>A volume for each collection. Every visit asks anew what is in them.</summary>
[SubScreen(PictureBookRootSubPresenterType.Top, "Assets/Prefabs/View/PictureBook/PictureBookTopView.prefab")]
public sealed class PictureBookTopPresenter(PictureBookTopModel model, PictureBookTopView view, PictureBookRootModel root)
    : PresenterBase<PictureBookTopModel, PictureBookTopView>(model, view)
{
    protected override async Task Setup()
    {
        subTutorialType = SubTutorialSceneType.PictureBook;
        root.InjectData(await Fetch<PictureBookListRepository>(ApiName.PictureBookList));
        PictureBookRootPresenter.ShowShell(TextType.PICTUREBOOK, useHeaderElements: true);
        view.UpdateNotices(root.PictureBookList);
    }

    protected override void SubscribeTriggers() => On(view.OnClick, ChangePresenter, Se.Go);

    protected override Task AfterOpen() => ShowSubTutorial();

    void ChangePresenter(PictureBookRootSubPresenterType type) => root.Type.Value = type;
}
