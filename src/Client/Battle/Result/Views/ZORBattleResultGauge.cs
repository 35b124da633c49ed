namespace VEM.Battle;

/// <summary>A level and its experience.</summary>
public readonly record struct ZORBattleResultUnitParamData(int Lv, int Exp, int ExpMax, bool IsMax)
{
    public static ZORBattleResultUnitParamData OfRank(BattleEndUserDataEntity player) =>
        new(player.rank, player.current_exp, player.max_exp, player.is_max_rank.IsSet());
}

/// <summary>
/// An experience gauge that fills up when it appears. If several levels were gained, it fills completely once, and then shows the last
/// level.
/// </summary>
[FromTemplate]
public sealed class ZORBattleResultGauge : Component
{
    const float FillSeconds = 1;
    const float RestSeconds = 0.3f;

    Slider slider = null!;
    VEMTextLabel lvValue = null!;

    [FromTemplate(Optional = true)]
    VEMTextLabel? expValue;

    SceneObject lvUp = null!;
    SceneObject lvMax = null!;

    ZORBattleResultUnitParamData before;
    ZORBattleResultUnitParamData after;

    public bool PlaysSe { get; set; }

    /// <summary>The seconds between the gauge's appearance and the start of its animation.</summary>
    public float Delay { get; set; }

    /// <summary>
    /// Sets the values before and after the battle. Call it while the gauge is hidden, because the animation starts when it appears.
    /// </summary>
    public void Initialize(ZORBattleResultUnitParamData from, ZORBattleResultUnitParamData to)
    {
        (before, after) = (from, to);
        lvUp.SetActive(false);
        Show(before, before.Exp);
    }

    /// <summary>Shows the last value immediately, without a sound.</summary>
    public void Finish()
    {
        StopRoutines();
        if (!before.IsMax && before.Lv != after.Lv)
            lvUp.SetActive(true);
        before = after;
        Show(after, after.Exp);
    }

    protected override void OnEnable()
    {
        if (!before.IsMax && before != after)
            StartRoutine(Play);
    }

    async Task Play(CancellationToken stop)
    {
        await Clock.Delay(TimeSpan.FromSeconds(Delay), stop);
        using IDisposable? sound = PlaysSe ? GameUtility.LoopSe(Se.Gauge) : null;
        if (before.Lv == after.Lv)
        {
            await Fill(before, before.Exp, after.Exp, FillSeconds, stop);
            return;
        }
        float missing = before.ExpMax - before.Exp;
        await Fill(before, before.Exp, before.ExpMax, FillSeconds * missing / Math.Max(1, missing + after.Exp), stop);
        if (PlaysSe)
            GameUtility.PlaySe(MenuSe.LevelUp);
        lvUp.SetActive(true);
        await Fill(after, 0, after.Exp, RestSeconds, stop);
    }

    Task Fill(ZORBattleResultUnitParamData level, int from, int to, float seconds, CancellationToken stop) =>
        ResultMotion.Run(seconds, part => Show(level, (int)float.Lerp(from, to, part)), stop);

    void Show(ZORBattleResultUnitParamData level, int exp)
    {
        slider.Value = level.IsMax ? 1 : (float)exp / Math.Max(1, level.ExpMax);
        lvValue.SetText($"{level.Lv}");
        lvMax.SetActive(level.IsMax);
        expValue?.SetText(level.IsMax ? "" : $"あと{Math.Max(0, level.ExpMax - exp)}");
    }
}
