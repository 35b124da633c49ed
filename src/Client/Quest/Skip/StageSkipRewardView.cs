namespace VEM.Quest;

/// <summary>What follows a skip, over the whole screen: a direction, the strip of rewards, and a new rank.</summary>
[FromTemplate]
public sealed class StageSkipRewardView : Component
{
    public const string TemplatePath = "Assets/Prefabs/Popup/Quest/StageSkipRoot.prefab";

    /// <summary>The first tap only shows the hint, so that a stray one cuts nothing short.</summary>
    const int TapsToSkip = 2;

    /// <summary>The names of their templates. With whole paths all of them would be loaded, not only the one that is played.</summary>
    [FromTemplate]
    string[] directions = [];

    SceneObject directRoot = null!;
    CustomEventView animSkipTouch = null!;
    SceneObject skipBtn = null!;
    SceneObject rewardGetRoot = null!;
    CustomEventView rewardGetBg = null!;
    BattleResultReward strip = null!;
    SceneObject expRoot = null!;
    VEMTextLabel expValueText = null!;
    SceneObject closeHint = null!;
    ResultRankUp rankUp = null!;

    public string ChooseDirection() => $"Assets/Prefabs/Popup/Quest/Skip/{directions[Random.Shared.Next(directions.Length)]}.prefab";

    /// <summary>Ends with the direction, or when the player has cut it short.</summary>
    public async Task PlayDirection(Template template, SkipCast cast)
    {
        var direction = template.Instantiate<SkipDirection>(directRoot);
        direction.Show(cast);
        int taps = 0;
        animSkipTouch.Initialize(CustomeEventType.Click);
        using (animSkipTouch.OnClick.Subscribe(_ => CountTap()))
            await direction.PlayToEnd();
        direction.Object.Destroy();
        animSkipTouch.Object.SetActive(false);

        void CountTap()
        {
            skipBtn.SetActive(++taps < TapsToSkip);
            if (taps >= TapsToSkip)
                direction.Stop();
        }
    }

    /// <summary>Ends when the last icon has come.</summary>
    /// <param name="exp">Null hides its plate.</param>
    public async Task ShowRewards(BattleEndDropEntity[] firstOnly, BattleEndDropEntity[] drops, int? exp)
    {
        rewardGetRoot.SetActive(true);
        expRoot.SetActive(exp is not null);
        expValueText.SetText($"{exp}");
        await strip.Show(firstOnly, drops);
        rewardGetBg.Initialize(CustomeEventType.Click);
        closeHint.SetActive(true);
    }

    /// <returns>The reward that the player touches next; null for a touch beside them.</returns>
    public Task<RewardDetail?> NextTouch(CancellationToken stop) =>
        Observable
            .Merge(strip.OnClick.Select(RewardDetail? (reward) => reward), rewardGetBg.OnClick.Select(RewardDetail? (_) => null))
            .FirstAsync(stop);

    public Task PlayRankUp(int before, int after)
    {
        rewardGetRoot.SetActive(false);
        return rankUp.Play(before, after);
    }
}
