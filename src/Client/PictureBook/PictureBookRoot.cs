namespace VEM.PictureBook;

public sealed class PictureBookLifetimeScope : ScreenScope<PictureBookRootModel, PictureBookRootView, PictureBookRootPresenter>;

/// <summary>The data that the sub-screens of the picture book share.</summary>
public sealed class PictureBookRootModel : ModelBase
{
    public ReactiveProperty<PictureBookRootSubPresenterType> Type { get; } = new();

    /// <summary>The collections of characters, equipment and stills. Empty until the server has answered.</summary>
    public PictureBookListModel PictureBookList { get; private set; } = new(new PictureBookListEntity());

    /// <summary>The id of the character whose profile is shown.</summary>
    public int SelectProfileUnitId { get; set; }

    /// <summary>The selected camp in the list of characters.</summary>
    public eTabType TabType { get; set; }

    public void InjectData(PictureBookListRepository answer) => PictureBookList = new PictureBookListModel(answer.result);

    public void OpenProfile(int unitId)
    {
        SelectProfileUnitId = unitId;
        Type.Value = PictureBookRootSubPresenterType.Profile;
    }
}

public sealed class PictureBookRootView : HostView;

/// <summary>The scene of the picture book, with the background and the music of the story library.</summary>
public sealed class PictureBookRootPresenter(PictureBookRootModel model, PictureBookRootView view)
    : RootPresenterBase<PictureBookRootModel, PictureBookRootView>(model, view)
{
    protected override async Task Setup()
    {
        SoundManager.Instance.StopAll();
        await Task.WhenAll(BackGroundController.UpdateBackGround(BackGroundType.Story), ScreenMusic.Play(StoryRootPresenter.Music));
        var way = SceneController.CurrentPresenter?.PresenterElementsModel as PictureBookPresenterElementsModel;
        if (way?.Type == PictureBookRootSubPresenterType.Profile)
        {
            // Fetch the data here: the main screen, which usually does so, is skipped.
            model.InjectData(await Fetch<PictureBookListRepository>(ApiName.PictureBookList));
            model.TabType = way.TabType;
            model.OpenProfile(way.CharaId);
        }
        await Host(model.Type, view.roots);
    }
}
