using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>
/// A part of the <see cref="BattleStage"/>. It exists for only one fight. A restart creates a new stage, so views never have to reset
/// themselves. Views that implement <see cref="IBattleListener"/> get the events of the fight, even while they are hidden.
/// </summary>
public abstract class BattleView : Component
{
    protected internal BattleStage Screen { get; internal set; } = null!;
    protected Fight Fight => Screen.Main.Fight;
    protected BattleStartResultEntity SetUp => Fight.SetUp;
    protected BattleLoadManager Assets => Screen.Assets;

    /// <summary>Whether there is a fight. A template that is only previewed has none.</summary>
    protected bool IsBound => Screen is not null;

    /// <summary>Loads all assets that the view will need. At this time the screen is covered, and the fight has not started.</summary>
    protected internal virtual Task Prepare() => Task.CompletedTask;

    /// <summary>Calls <paramref name="then"/> after some game time, unless the stage has been destroyed.</summary>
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
