namespace VEM.Battle;

/// <summary>The options for the score of a solo raid's challenge.</summary>
[FromTemplate]
public sealed class SoloRaidButtons : Component
{
    readonly EarlyTapGuard guard = new();

    ButtonWrapper retry = null!;
    ButtonWrapper confirm = null!;
    ButtonWrapper rankingRewards = null!;
    ButtonWrapper detail = null!;

    public Observable<Unit> OnClickRetry => retry.OnClick.Where(_ => guard.HasPaused);
    public Observable<Unit> OnClickConfirm => confirm.OnClick.Where(_ => guard.HasPaused);
    public Observable<Unit> OnClickRankingRewards => rankingRewards.OnClick;
    public Observable<Unit> OnClickDetail => detail.OnClick;

    public void Show()
    {
        Object.SetActive(true);
        guard.Begin();
        Array.ForEach([retry, confirm, rankingRewards, detail], button => button.Initialize());
    }
}
