namespace VEM.Events;

/// <summary>An event on the sortie screen: its background, its music, its bonuses, and the return to the event's main screen.</summary>
public abstract partial class EventFamily<TData>(ActionPresenter owner, QuestRootModel root) : QuestFamily(owner, root)
    where TData : EventDataModel
{
    /// <summary>The event's data, which its main screen has fetched.</summary>
    protected TData Data => (TData)Root.EventDataModel!;

    protected override QuestSubPresenterType BackTarget => Data.EventType.Screen()?.Top ?? QuestSubPresenterType.EventList;

    protected override Teams CreateTeams() => new EventTeams(this, Root.QuestId);

    public override Task Enter() => Task.WhenAll(ScreenMusic.Play(Data.BgmId), QuestScenery.Of(Data).Show());

    public override HistoryModel History() => new(Presenter.Quest, Root.WayBackToEvent() with { SelectTeamId = Root.TeamId.Value });

    public override Task<bool> HasArrows() => Task.FromResult(Data.OpenStageIds.Count > 1);

    /// <summary>
    /// Returns the unlocked stage after (1) or before (-1) the shown one. After the last stage comes the first, and before the first the
    /// last.
    /// </summary>
    public override StageChoice? Neighbour(int step)
    {
        int[] open = [.. Data.OpenStageIds];
        int shown = Array.IndexOf(open, Root.StageId);
        return shown < 0 ? null : new(Root.QuestId, open[(shown + step + open.Length) % open.Length]);
    }
}
