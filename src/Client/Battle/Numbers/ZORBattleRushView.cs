using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>The number of successive blows. It is shown from the second one on, until the action is over.</summary>
[FromTemplate]
public sealed class ZORBattleRushView : BattleView, IBattleListener
{
    const int FirstMilliseconds = 200;
    const int StageMilliseconds = 100;
    const int Cap = 99_999;

    static readonly SKColor playerColor = new(255, 216, 0);
    static readonly SKColor enemyColor = new(255, 110, 140);

    TimelinePlayer rushRoot = null!;
    CustomNubers compRushNumbers = null!;
    Label caption = null!;

    public void RushCounted(ZORBattleTeam team, IReadOnlyList<int> counts)
    {
        StopRoutines();
        // The first blow alone isn't a rush.
        if (counts is [<= 1])
            return;
        int[] shown = [.. counts];
        StartRoutine(async stop =>
        {
            if (shown.Length > 1)
                await Clock.Delay(FirstMilliseconds, stop);
            foreach (int count in shown)
            {
                Show(count, team.IsPlayer);
                await Clock.Delay(StageMilliseconds, stop);
            }
        });
    }

    public void SceneChanged(MainScene scene)
    {
        if (!BattleBanners.ClearsDisplay(scene))
            return;
        StopRoutines();
        rushRoot.Object.SetActive(false);
    }

    void Show(int count, bool isPlayer)
    {
        caption.Text = isPlayer ? "RUSH" : "ENEMY RUSH";
        rushRoot.Object.SetActive(true);
        rushRoot.Play();
        compRushNumbers.Play(Math.Min(count, Cap), isPlayer ? playerColor : enemyColor);
    }
}
