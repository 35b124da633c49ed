namespace VEM.Story;

public sealed class PopupBattleStoryConfModel(StoryDetailModel episode) : StoryPopupModel(actions: 1)
{
    public StoryDetailModel Episode => episode;
}

[FromTemplate]
public sealed class PopupBattleStoryConfView : PopupViewBase
{
    StoryDetailSubListItem episode = null!;

    public override Task UpdateView(IModel model)
    {
        episode.UpdateView(((PopupBattleStoryConfModel)model).Episode);
        return base.UpdateView(model);
    }
}

/// <summary>Asks whether to fight an episode's battle.</summary>
public sealed class PopupBattleStoryConfPresenter()
    : PopupPresenterBase<PopupBattleStoryConfModel, PopupBattleStoryConfView>(
        "Assets/Prefabs/Popup/Story/PopupBattleStoryCheckView.prefab"
    );
