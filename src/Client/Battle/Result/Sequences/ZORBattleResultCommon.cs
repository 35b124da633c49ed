namespace VEM.Battle;

/// <summary>The result of ordinary quests, and of every damage challenge.</summary>
sealed class ZORBattleResultCommon(BattleEnding ending, ResultView view) : ZORBattleResultBase(ending, view)
{
    const string MainStroyText = "メインストーリーが解放されました";
    const string NgithStroyText = "Orvaneストーリーが解放されました";

    protected override async Task<bool> Sequence()
    {
        NoticeView().Forget();
        await Winner();
        await Score();
        if (Ending.HasRewards)
            await RewardGet();
        await RankUp();
        return await ResultEndView(RematchCost);
    }

    /// <summary>
    /// Announces the stories that the win has unlocked. The notice appears together with the rewards, or at the end if there are none.
    /// </summary>
    async Task NoticeView()
    {
        string[] lines =
        [
            .. new[]
            {
                Result.is_unlock_main_adv == 1 ? MainStroyText : null,
                Result.is_unlock_adv == 1 ? NgithStroyText : null,
            }.OfType<string>(),
        ];
        if (lines.Length == 0)
            return;
        await Clock.Until(() => View.IsComplete || View.Rewards.Object.IsActive, Gone);
        View.ShowNotice(string.Join('\n', lines));
    }
}
