namespace VEM.Events;

[FromTemplate]
public sealed class QuestMiniCollectionEventView : EventTopView
{
    SpriteView catchSprite = null!;
    MiniCollectionEventCountWindowView[] collectionWindows = [];
    ButtonWrapper questBtn = null!;

    public Observable<Unit> OnClickQuest => questBtn.OnClick;
    public Observable<CollectionRewardsType> OnClickInfo => collectionWindows.Select(window => window.OnClickInfo).Merge();

    public Task Draw(MiniCollectionEventDataModel data)
    {
        common!.EffectCharaBtn!.Object.SetActive(data.EffectUnitListData.Count + data.EffectSisterListData.Count > 0);
        common.StoryBtn!.Object.SetActive(data.IsEventStoryBtn);
        questBtn.UpdateInteractable(data.EventStatus == EventQuestStateType.Progress);
        return Task.WhenAll([catchSprite.UpdateRender(data.GetCatchImagePath()), .. collectionWindows.Select(window => window.Draw(data))]);
    }
}
