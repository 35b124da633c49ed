namespace VEM.Story;

public sealed class PopupBattleStoryConfModel(StoryDetailModel episode) : StoryPopupModel(actions: 1)
{
    public StoryDetailModel Episode => episode;
}
