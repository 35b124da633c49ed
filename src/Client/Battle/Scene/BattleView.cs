using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>
/// A part of the <see cref="BattleStage"/>. It lives for one fight: a restart makes a new stage, so nothing is ever put back. A part
/// that also implements <see cref="IBattleListener"/> hears the fight, hidden or not.
/// </summary>
public abstract class BattleView : Component
{
    protected internal BattleStage Screen { get; internal set; } = null!;
    protected Fight Fight => Screen.Main.Fight;
    protected BattleStartResultEntity SetUp => Fight.SetUp;
    protected BattleLoadManager Assets => Screen.Assets;

    /// <summary>Whether it has a fight to show; a template that is only looked at has none.</summary>
    protected bool IsBound => Screen is not null;

    /// <summary>Loads all that it will need. The screen is covered, and the fight has not taken its first step.</summary>
    protected internal virtual Task Prepare() => Task.CompletedTask;

    /// <summary>Does something after some game time, unless the stage is gone by then.</summary>
    protected void After(float seconds, Action then)
    {
        Wait().Forget();

        async Task Wait()
        {
            await Clock.Delay(TimeSpan.FromSeconds(seconds), Gone);
            then();
        }
    }
}
