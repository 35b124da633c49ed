namespace VEM.Events;

/// <summary>
/// The main screen of a collection event. The event has no stages: players win its item in the main quest. The screen shows how many the
/// player has won, and how many all players have won together.
/// </summary>
[SubScreen(QuestSubPresenterType.MiniCollectionEventTop, "Assets/Prefabs/View/Quest/Event/QuestMiniCollectionEventView.prefab")]
public sealed class QuestMiniCollectionEventPresenter(
    QuestMiniCollectionEventModel model,
    QuestMiniCollectionEventView view,
    QuestRootModel root
) : EventTopPresenter<QuestMiniCollectionEventModel, QuestMiniCollectionEventView, MiniCollectionEventDataModel>(model, view, root)
{
    const string Need = "必要個数";

    static readonly RewardTrackWording own = new("個人報酬一覧", "個人獲得数", Need) { Stamp = "clear_stamp_04" };
    static readonly RewardTrackWording shared = new("全体報酬一覧", "総獲得数", Need) { Stamp = "clear_stamp_03", IsAllPerson = true };
    static readonly RewardTrackWording given = new("獲得報酬", "獲得数", Need) { Stamp = shared.Stamp };

    /// <summary>Uses the type of a story event, because the bonuses are explained with the same text.</summary>
    protected override EventTopKind Kind => new(QuestEventType.StoryEvent, QuestCategory.MiniCollectionEvent, TextType.EVENT_QUEST_ITEM);
    protected override SubTutorialSceneType Guide => SubTutorialSceneType.MiniCollectionEvent;

    protected override async Task Load()
    {
        var request = new MiniCollectionEventRequest { quest_id = Root.QuestId };
        Data.InjectData((await Fetch(ApiName.MiniCollectionEventTop, request)).result);
    }

    protected override Task Draw() => view.Draw(Data);

    protected override Task PlayMusic() => ScreenMusic.PlayFile(Data.BgmId);

    protected override void SubscribeTriggers()
    {
        base.SubscribeTriggers();
        On(view.OnClickQuest, () => FollowLink(MoveType.Quest), Se.Select);
        On(view.OnClickInfo, RewardListPopup, Se.Select);
    }

    protected override async Task Announce()
    {
        if (Data.ReceivedIds.Length == 0)
            return;
        long count = Data.CountOf(CollectionRewardsType.Person);
        await Ask<PopupRewardTrackPresenter>(
            PopupRewardTrackModel.Given(given, count, [Data.TrackOf(CollectionRewardsType.Person)], Data.ReceivedIds)
        );
    }

    Task RewardListPopup(CollectionRewardsType type) =>
        Ask<PopupRewardTrackPresenter>(PopupRewardTrackModel.List(type == CollectionRewardsType.Person ? own : shared, Data.TrackOf(type)));
}
