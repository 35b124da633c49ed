namespace VEM.Battle;

/// <summary>
/// Auto battle and the speed, which the player may switch at any moment. Both are remembered for the next battle, also when the game
/// ends in the middle of this one.
/// </summary>
public sealed class ZORBattleConfig : IDisposable
{
    /// <summary>How fast a fight runs at each choice. The settings popup offers the same ones, in <c>ConfigBattle.xml</c>.</summary>
    static readonly float[] speeds = [1, 1.5f, 2];

    readonly List<ForcedScale> forced = [];
    bool disposed;

    /// <param name="allowsAuto">A battle of the story is fought by hand.</param>
    public ZORBattleConfig(bool allowsAuto)
    {
        AllowsAuto = allowsAuto;
        IsAuto = allowsAuto && Store.IsBattleAuto();
    }

    public bool AllowsAuto { get; }
    public bool IsAuto { get; private set; }

    /// <summary>0, 1 or 2. The settings popup writes to the same place.</summary>
    public int GameSpeed => Math.Clamp(Store.GetBattleSpeed() - 1, 0, speeds.Length - 1);

    /// <summary>The chosen speed, 1 for the normal one.</summary>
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

    /// <summary>Lets the game's time run as it should now. A paused game stays paused.</summary>
    public void SetGameSpeed()
    {
        if (!disposed && GameManager.Existing is { IsPauseGame: false })
            Clock.Scale = forced.Count > 0 ? forced[^1].Scale : Speed;
    }

    /// <summary>Sets the chosen speed aside until the result is disposed or its owner ends. Of several, the latest counts.</summary>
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
