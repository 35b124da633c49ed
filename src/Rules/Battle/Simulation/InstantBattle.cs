namespace VEM.Rules.Battle;

/// <summary>Runs a battle without a screen: for tests, for balancing, and to check the screen against.</summary>
public sealed class InstantBattle
{
    /// <summary>Ten hours. Every wave has a time limit, so only a missing command can make a battle that long.</summary>
    const int MostSteps = 10 * 60 * 60 * ZORBattleMain.StepsPerSecond;

    readonly InstantStage stage;
    int steps;

    /// <param name="input">If it is null, the battle runs in auto mode, and the start tap is rated OK.</param>
    public InstantBattle(
        BattleStartResultEntity setUp,
        IBattleListener? listener = null,
        PlayerInput? input = null,
        IBattleTutorial? tutorial = null
    )
    {
        stage = new InstantStage(input ?? new());
        Main = new ZORBattleMain(setUp, stage, listener, tutorial);
        Main.Fight.IsAuto = input?.Command == null;
    }

    public ZORBattleMain Main { get; }

    public static BattleOutcome Play(BattleStartResultEntity setUp, IBattleListener? listener = null, PlayerInput? input = null) =>
        new InstantBattle(setUp, listener, input).PlayToEnd();

    /// <summary>Runs one fixed step with everything that it requests from the stage. Returns false when the battle is over.</summary>
    /// <exception cref="InvalidOperationException">The battle does not end.</exception>
    public bool Step()
    {
        if (++steps > MostSteps)
            throw new InvalidOperationException($"The battle stalls in {Main.Scene}.");
        Main.BattleUpdate();
        stage.Flush();
        return Main.EndStatus == BattleEndStatus.None;
    }

    public BattleOutcome PlayToEnd()
    {
        while (Step()) { }
        return new BattleOutcome(Main.EndStatus, Main.Statistics, stage.ShownSeconds + (double)steps / ZORBattleMain.StepsPerSecond);
    }
}
