namespace VEM.Rules.Battle;

/// <summary>A battle played by the rules alone: for tests, for tuning the world, and to hold the screen against.</summary>
public sealed class InstantBattle
{
    /// <summary>Ten hours. Every wave has a time limit, so only a command that never comes gets here.</summary>
    const int MostSteps = 10 * 60 * 60 * ZORBattleMain.StepsPerSecond;

    readonly InstantStage stage;
    int steps;

    /// <param name="input">Without it the battle is played on auto, after a tap that was merely OK.</param>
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

    /// <summary>One fixed step, with everything that the stage was asked for in it. False once the battle is over.</summary>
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
