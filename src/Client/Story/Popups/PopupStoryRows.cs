namespace VEM.Story;

/// <summary>What has just been unlocked: chapters, an event's episodes, or the stories of events.</summary>
public sealed class PopupStoryRowsModel : StoryPopupModel
{
    public PopupStoryRowsModel(StoryUnlockScenarioEntity[] chapters, int[] sideStories)
    {
        Rows = new ListModel();
        Rows.SetListItems([.. chapters.Select(each => MainStoryModel.Unlocked(each, sideStories.Contains(each.chapter_no)))]);
    }

    public PopupStoryRowsModel(ScenarioDetailEntity[] episodes) => Rows = ListModel.OfClickable(StoryDetailModel.Rows(episodes));

    public PopupStoryRowsModel(UnlockEventBannerEntity[] banners) =>
        Rows = ListModel.OfClickable(
            banners.Select(each => new EventStoryModel(new() { quest_id = each.quest_id, banner_id = $"{each.banner_id}" }))
        );

    public ListModel Rows { get; }
    public override bool IsShownOnce => true;

    /// <summary>
    /// The index of the tapped episode, or the quest id of the tapped event. Null if the popup was closed in another way.
    /// </summary>
    public int? Chosen { get; set; }
}

[FromTemplate]
public sealed class PopupStoryRowsView : PopupViewBase
{
    ListView list = null!;

    public Observable<int> OnClickList => list.OnClick.Select(touch => touch.Id);

    public override Task UpdateView(IModel model)
    {
        list.Initialize(((PopupStoryRowsModel)model).Rows);
        FitWindow(list);
        return base.UpdateView(model);
    }
}

/// <summary>
/// The base of the popups that list what has just been unlocked. If a row reacts to taps, a tap closes the popup and sets
/// <see cref="PopupStoryRowsModel.Chosen"/>.
/// </summary>
public abstract class PopupStoryRowsPresenter(string layout) : PopupPresenterBase<PopupStoryRowsModel, PopupStoryRowsView>(layout)
{
    protected override Task Setup(PopupStoryRowsModel model, PopupStoryRowsView view)
    {
        On(view.OnClickList, id => Choose(model, id), Se.Select);
        return view.UpdateView(model);
    }

    void Choose(PopupStoryRowsModel rows, int id)
    {
        rows.Chosen = id;
        Answer(DialogButton.Close);
    }
}

public sealed class PopupReleaseStoryPresenter() : PopupStoryRowsPresenter("Assets/Prefabs/Popup/Story/PopupReleaseStoryView.prefab");

public sealed class PopupEventUnlockStoryListPresenter()
    : PopupStoryRowsPresenter("Assets/Prefabs/Popup/Quest/Event/PopupEventUnlockStoryListView.prefab");

public sealed class PopupEventUnlockStoryBannerListPresenter()
    : PopupStoryRowsPresenter("Assets/Prefabs/Popup/Quest/Event/PopupEventUnlockStoryBannerListView.prefab");
