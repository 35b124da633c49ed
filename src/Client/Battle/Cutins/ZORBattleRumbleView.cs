using VEM.Rules.Battle;

namespace VEM.Battle;

/// <summary>Shows the rumble of two groups that have arrived together.</summary>
public sealed class ZORBattleRumbleView : BattleView
{
    const string Key = "Assets/AssetBundles/Skeletons/RumbleClash.prefab";

    RumbleClash? clash;
    Action? onHeld;

    protected internal override Task Prepare() => Assets.Load<Template>(Key);

    public void RumbleClash(Rumble rumble, Action onEnd) => StartRumble(rumble, onEnd).Forget();

    /// <summary>
    /// Pauses the next rumble as soon as the word "RUMBLE" is visible, until <see cref="SetRumbleResume"/> is called. Used by lessons.
    /// </summary>
    public void HoldNextRumble(Action onHeld) => this.onHeld = onHeld;

    public void SetRumbleResume() => clash?.Object.ResumeAll();

    async Task StartRumble(Rumble rumble, Action onEnd)
    {
        clash = Assets.Get<Template>(Key)!.Instantiate<RumbleClash>(Object, active: false);
        await clash.Show(rumble, Screen.cutInManager, Hold);
        clash.Object.Destroy();
        clash = null;
        onEnd();
    }

    void Hold()
    {
        if (onHeld is not { } tell)
            return;
        onHeld = null;
        clash!.Object.PauseAll();
        tell();
    }
}
