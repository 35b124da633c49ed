namespace VEM.Battle;

/// <summary>
/// Auto battle and speed, which the player can change at any time. Both are saved for the next battle, even if the game is closed during
/// this one.
/// </summary>
public sealed class ZORBattleConfig : IDisposable
{
    /// <summary>The speed of a fight for each option. The settings popup has the same options, in <see cref="Setting.All"/>.</summary>
    static readonly float[] speeds = [1, 1.5f, 2];

    readonly List<ForcedScale> forced = [];
    bool disposed;

    /// <param name="allowsAuto">False for story battles, which don't have auto battle.</param>
    public ZORBattleConfig(bool allowsAuto)
    {
        AllowsAuto = allowsAuto;
        IsAuto = allowsAuto && Store.IsBattleAuto();
    }

    public bool AllowsAuto { get; }
    public bool IsAuto { get; private set; }

    /// <summary>The index of the chosen speed, from 0 to 2. The settings popup changes the same setting.</summary>
    public int GameSpeed => Math.Clamp(Store.GetBattleSpeed() - 1, 0, speeds.Length - 1);

    /// <summary>The chosen speed as a factor.</summary>
    public float Speed => speeds[GameSpeed];

    static SaveManager Store => GameManager.Instance.SaveManager;

    public void SwitchAuto()
    {
        IsAuto = AllowsAuto && !IsAuto;
        Store.SetBattleAuto(IsAuto);
        Store.Save();
    }

    public void NextSpeed()
    {
        Store.SetBattleSpeed((GameSpeed + 1) % speeds.Length + 1);
        Store.Save();
        SetGameSpeed();
    }

    /// <summary>Sets the speed of the game's clock. A paused game stays paused.</summary>
    public void SetGameSpeed()
    {
        if (!disposed && GameManager.Existing is { IsPauseGame: false })
            Clock.Scale = forced.Count > 0 ? forced[^1].Scale : Speed;
    }

    /// <summary>
    /// Replaces the chosen speed until the returned object is disposed of or <paramref name="owner"/> is cancelled. If there are several
    /// replacements, the latest counts.
    /// </summary>
    public IDisposable Force(float timeScale, CancellationToken owner)
    {
        var scale = new ForcedScale(timeScale);
        forced.Add(scale);
        SetGameSpeed();
        IDisposable hold = Disposable.Create(() =>
        {
            forced.Remove(scale);
            SetGameSpeed();
        });
        return Disposable.Combine(hold, owner.Register(hold.Dispose));
    }

    public void Dispose()
    {
        disposed = true;
        if (GameLoop.IsRunning)
            Clock.Scale = 1;
    }

    sealed class ForcedScale(float scale)
    {
        public float Scale => scale;
    }
}
