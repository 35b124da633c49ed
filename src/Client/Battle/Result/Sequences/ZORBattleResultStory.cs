namespace VEM.Battle;

/// <summary>The result of story and tutorial battles: the winners, and a tap to continue.</summary>
sealed class ZORBattleResultStory(BattleEnding ending, ResultView view) : ZORBattleResultBase(ending, view)
{
    const int GreatestMusic = 5;

    /// <summary>The fraction of the banner's timeline during which taps are ignored.</summary>
    const float IgnoredPart = 0.2f;

    protected override async Task<bool> Sequence()
    {
        await EnterWinners(GreatestMusic, showsGrowth: false);
        View.Winner.Timeline.Play();
        await Clock.Delay(TimeSpan.FromSeconds(IgnoredPart * View.Winner.Timeline.Duration), Gone);
        await Tap();
        return false;
    }
}
