namespace VEM.Story;

/// <summary>The stories of the player's characters. More of them are unlocked when a character's friendship level rises.</summary>
[SubScreen(StorySubPresenterType.Unit, "Assets/Prefabs/View/Story/Unit/UnitStoryListView.prefab")]
public sealed class UnitStoryListPresenter(UnitStoryListModel model, UnitStoryListView view, StoryRootModel root, StoryRootView rootView)
    : StoryListPresenterBase<UnitStoryListModel, UnitStoryListView>(model, view, root, rootView)
{
    protected override StoryModeType Mode => StoryModeType.Unit;
    protected override (TextType, TextType) Headings => (TextType.UNIT_STORY_LIST, TextType.UNIT_STORY_DETAIL);
    protected override string Caption => "Orvaneストーリー";

    protected override async Task<StoryModel[]> FetchStories() =>
        [.. (await FetchList<UnitStoryListRepository>(ApiName.StoryUnitList)).result.unit_list.Select(each => new UnitStoryModel(each))];

    protected override void SubscribeTriggers()
    {
        base.SubscribeTriggers();
        On(view.OnClickFilterBtn, ChooseSettings, Se.Select);
        On(view.OnClickOrderBtn, () => Apply(model.Settings.Reversed()), Se.Select);
    }

    protected override void DrawStories(bool fromTop)
    {
        UnitStoryModel[] rows = model.UpdateUnitList();
        view.UpdateStoryList(Caption, rows, fromTop);
        view.UpdateSettings(model.Settings, isEmpty: rows.Length == 0);
    }

    async Task ChooseSettings()
    {
        if (await AskListSettings(StoryListUtility.Choices, model.Settings) is { } chosen)
            Apply(chosen);
    }

    void Apply(ListSettings settings)
    {
        model.Settings = settings;
        StoryListUtility.Store.Save(settings);
        DrawStories(fromTop: true);
    }
}
