namespace VEM.Battle;

/// <summary>The buttons at the end of a result, with the price of another battle.</summary>
[FromTemplate]
public sealed class ResultEnd : Component
{
    static readonly SKColor enough = new(255, 243, 227);
    static readonly SKColor tooLittle = new(255, 96, 104);

    readonly EarlyTapGuard guard = new();

    ButtonWrapper goToHomeNext = null!;
    ButtonWrapper rematcBtn = null!;
    SceneObject costRoot = null!;
    VEMTextLabel costName = null!;
    SpriteView costItemIcon = null!;
    VEMTextLabel currentStamina = null!;
    VEMTextLabel nextStamina = null!;
    VEMTextLabel retryLimit = null!;

    public Observable<Unit> OnClickNext => goToHomeNext.OnClick.Where(_ => guard.CanHaveRead);
    public Observable<Unit> OnClickRematch => rematcBtn.OnClick.Where(_ => guard.HasPaused);

    /// <param name="retry">The price of another battle; null if a rematch isn't possible.</param>
    public void Show(RetryCost? retry)
    {
        Object.SetActive(true);
        guard.Begin();
        rematcBtn.Object.SetActive(retry is not null);
        costRoot.SetActive(retry?.Price > 0);
        retryLimit.SetText(retry?.TriesLeft is { } tries ? $"あと{tries}回まで" : "");
        if (retry is null)
            return;
        rematcBtn.UpdateInteractable(retry.IsPossible);
        currentStamina.SetText($"{retry.Held}");
        nextStamina.SetText($"{retry.After}");
        nextStamina.Color = retry.After < 0 ? tooLittle : enough;
        costName.SetText(retry.IllustId.Length > 0 ? "" : retry.Name);
        if (retry.IllustId.Length > 0)
            costItemIcon.UpdateRender(new RewardDetail(RewardType.Item, 0) { IllustId = retry.IllustId }.GetPath()).Forget();
    }
}
