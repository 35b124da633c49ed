namespace VEM.Events;

/// <summary>
/// The two counters of a small subdue event: the player's victories, and those of all players. Each counter is a button that opens its
/// rewards.
/// </summary>
[FromTemplate]
public sealed class QuestMiniSubdueEventView : Component
{
    static readonly string[] titles = ["personal", "all_person"];

    SpriteView[] countTitleList = [];
    SpriteCounterView[] spriteCounterViewList = [];
    ButtonWrapper[] countBtns = [];

    public Observable<MiniSubdueEventCount> OnClick =>
        countBtns.Select((button, count) => button.OnClick.Select(_ => (MiniSubdueEventCount)count)).Merge();

    public Task Show(SubdueEventDataModel data)
    {
        foreach (var (counter, count) in spriteCounterViewList.Zip([data.SubjugationCount, data.AllSubjugationCount]))
        {
            counter.SetCount(count, isComma: true);
            counter.UpdateItemUnitType(EventItemUnitType.Times);
        }
        return Task.WhenAll(
            countTitleList.Zip(titles, (title, name) =>
                title.UpdateRender($"{EventDataModel.AssetPath}MiniSubdue/title_{name}_{data.EventId}.png")
            )
        );
    }
}
