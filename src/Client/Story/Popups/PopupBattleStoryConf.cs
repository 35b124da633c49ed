namespace VEM.Story;

public sealed class PopupBattleStoryConfView : PopupViewBase
{
    [FromTemplate]
    StoryDetailSubListItem episode = null!;

    public override Task UpdateView(IModel model)
    {
        episode.UpdateView(((PopupBattleStoryConfModel)model).Episode);
        return base.UpdateView(model);
    }
}
