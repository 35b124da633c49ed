namespace VEM.Battle;

/// <summary>The result of story battles and of the tutorial's: the winners, and one tap to go on.</summary>
sealed class ZORBattleResultStory(BattleEnding ending, ResultView view) : ZORBattleResultBase(ending, view)
{
    const int GreatestMusic = 5;

    /// <summary>Of the banner's timeline, before which a tap does not count.</summary>
    const float DeafPart = 0.2f;

    protected override async Task<bool> Sequence()
    {
        await EnterWinners(GreatestMusic, showsGrowth: false);
        View.Winner.Timeline.Play();
        await Clock.Delay(TimeSpan.FromSeconds(DeafPart * View.Winner.Timeline.Duration), Alive);
        await Tap();
        return false;
    }
}
