namespace VEM.Battle;

/// <summary>The options for the score of a solo raid's challenge.</summary>
[FromTemplate]
public sealed class SoloRaidButtons : Component
{
    readonly ReadingPause reading = new();

    ButtonWrapper retry = null!;
    ButtonWrapper confirm = null!;
    ButtonWrapper rankingRewards = null!;
    ButtonWrapper detail = null!;

    public Observable<Unit> OnClickRetry => retry.OnClick.Where(_ => reading.IsOver());
    public Observable<Unit> OnClickConfirm => confirm.OnClick.Where(_ => reading.IsOver());
    public Observable<Unit> OnClickRankingRewards => rankingRewards.OnClick;
    public Observable<Unit> OnClickDetail => detail.OnClick;

    public void Show()
    {
        Object.SetActive(true);
        reading.Begin();
        Array.ForEach([retry, confirm, rankingRewards, detail], button => button.Initialize());
    }
}
