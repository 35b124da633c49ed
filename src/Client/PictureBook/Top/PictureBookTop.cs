namespace VEM.PictureBook;

/// <summary>
/// The model of the picture book's main screen. It has no data of its own: the screen uses <see cref="PictureBookRootModel"/>.
/// </summary>
public sealed class PictureBookTopModel : IModel;

[FromTemplate]
public sealed class PictureBookTopView : SubViewBase
{
    /// <summary>The buttons for the characters, the equipment and the album.</summary>
    ButtonWrapper[] buttons = [];

    public Observable<PictureBookRootSubPresenterType> OnClick =>
        buttons.Select((button, index) => button.OnClick.Select(_ => PictureBookRootSubPresenterType.Unit + index)).Merge();

    public override void Initialize() => Array.ForEach(buttons, button => button.Initialize());

    public void UpdateNotices(PictureBookListModel book)
    {
        foreach (var (button, isNew) in buttons.Zip([book.UnitNoticeFlg, book.EquipNoticeFlg, book.HistoryNoticeFlg]))
            button.UpdateBadge(isNew);
    }
}

/// <summary>
/// The main screen of the picture book, with a button for each collection. The collections are fetched each time the screen opens.
/// </summary>
[SubScreen(PictureBookRootSubPresenterType.Top, "Assets/Prefabs/View/PictureBook/PictureBookTopView.prefab")]
public sealed class PictureBookTopPresenter(PictureBookTopModel model, PictureBookTopView view, PictureBookRootModel root)
    : PresenterBase<PictureBookTopModel, PictureBookTopView>(model, view)
{
    protected override async Task Setup()
    {
        subTutorialType = SubTutorialSceneType.PictureBook;
        root.InjectData(await Fetch<PictureBookListRepository>(ApiName.PictureBookList));
        ShowBars(TextType.PICTUREBOOK, FooterBtnType.Home);
        view.UpdateNotices(root.PictureBookList);
    }

    protected override void SubscribeTriggers() => On(view.OnClick, ChangePresenter, Se.Go);

    protected override Task AfterOpen() => ShowSubTutorial();

    void ChangePresenter(PictureBookRootSubPresenterType type) => root.Type.Value = type;
}
