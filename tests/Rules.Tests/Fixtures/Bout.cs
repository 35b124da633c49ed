using System.Runtime.CompilerServices;

namespace VEM.Rules.Tests;

/// <summary>A battle that has just begun. Tests can move its units, give them effects, and let them attack.</summary>
sealed class Bout : IBattleListener
{
    readonly InstantBattle battle;

    public Bout(BattleStartResultEntity setUp, Timing tap = Timing.NG)
    {
        var input = new PlayerInput
        {
            Tap = tap,
            Command = request => Request = request,
            PickSkill = offer => Pick?.Invoke(offer),
        };
        battle = new InstantBattle(setUp, this, input);
        Until(MainScene.Move);
    }

    public Bout(int players = 1, int enemies = 1)
        : this(SetUp(Fighters(players), Fighters(enemies))) { }

    public Bout(Unit player, Unit? enemy = null)
        : this(SetUp([player], [enemy ?? Fighter()])) { }

    public ZORBattleMain Main => battle.Main;
    public Fight Fight => Main.Fight;
    public ZORBattleTeam Player => Fight.Player;
    public ZORBattleTeam Enemy => Fight.Enemy;
    public IReadOnlyList<ZORBattleNote> PlayerNotes => Player.NoteList;
    public IReadOnlyList<ZORBattleNote> EnemyNotes => Enemy.NoteList;
    public ZORBattleNote Hero => Player.FirstUnit;
    public ZORBattleNote Foe => Enemy.FirstUnit;

    /// <summary>The damage that the enemies have suffered.</summary>
    public long Dealt => Enemy.TotalRecivedDamage;
    public long Taken => Player.TotalRecivedDamage;

    public CommandRequest? Request { get; private set; }
    public Action<SkillOffer>? Pick { get; set; }
    public List<string> Flashes { get; } = [];
    public List<Hit> Series { get; } = [];

    /// <summary>The damage numbers that were shown above the enemies.</summary>
    public List<(long Damage, bool IsInvalid)> Numbers { get; } = [];

    public void DamageShown(ZORBattleTeam team, Hit hit, bool isInvalid)
    {
        if (!team.IsPlayer)
            Numbers.Add((hit.Damage, isInvalid));
    }

    public void DefenceShown(ZORBattleTeam team, string effectName) => Flashes.Add(effectName);

    public void SeriesShown(ZORBattleNote target, IReadOnlyList<Hit> hits) => Series.AddRange(hits);

    /// <summary>Lets the hero use an EX skill with these effects on the first enemy.</summary>
    public void Use(params Effect[] effects) => Use(Hero, Foe, effects);

    public void Use(ZORBattleNote user, ZORBattleNote target, params Effect[] effects) =>
        new ExSkillRun(Fight, new ExSkillUse(user, target, 0, Ex(0, effects), [])) { RushCount = user.Team.RushCount }.SetSkillEffect();

    /// <summary>Lets a unit give itself these effects.</summary>
    public void Give(ZORBattleNote note, params Effect[] effects)
    {
        foreach (var effect in effects)
            Fight.Skills.Execute(new ZORBattleSkillData(effect), note, new SkillCast(note, note.LaneId));
    }

    public static void Place(IReadOnlyList<ZORBattleNote> notes, params int[] cells)
    {
        foreach (var (note, cell) in notes.Zip(cells))
            note.ForceDeployNote(cell);
    }

    public void Tick(int ticks = 1)
    {
        int end = Fight.TurnCount + ticks;
        Until(() => Fight.TurnCount >= end);
    }

    /// <summary>Brings units to the action line at the same time, and plays until the player must choose or the turn is over.</summary>
    public CommandRequest Arrive(params ZORBattleNote[] notes)
    {
        foreach (var note in notes)
            note.ForceDeployNote(0);
        Until(() => Main.Scene != MainScene.Move);
        Until(() => Main.Scene is MainScene.ActionCommandWait or MainScene.Move or MainScene.End);
        return Request!;
    }

    /// <summary>Plays a whole turn in which these units attack, or meet in a rumble.</summary>
    public void Turn(params ZORBattleNote[] notes)
    {
        if (Arrive(notes) is { IsOpen: true } request)
            request.Attack(request.Targets[0]);
        Settle();
    }

    public void Settle() => Until(() => Main.Scene is MainScene.Move or MainScene.End);

    public void Until(MainScene scene) => Until(() => Main.Scene == scene, $"{scene}");

    /// <param name="goal">What a failure calls the awaited moment.</param>
    public void Until(Func<bool> isReached, [CallerArgumentExpression(nameof(isReached))] string goal = "")
    {
        try
        {
            while (!isReached() && battle.Step()) { }
        }
        catch (Exception fault)
        {
            throw new InvalidOperationException($"The battle doesn't reach {goal}.", fault);
        }
        Assert.True(isReached(), $"The battle has ended in {Main.EndStatus} before {goal}.");
    }

    public int DrawsOf(Action deed)
    {
        int before = Fight.Random.Draws;
        deed();
        return Fight.Random.Draws - before;
    }

    /// <summary>Checks an amount of damage. Chance can raise it by at most one percent, and each hit is rounded up.</summary>
    public static void AssertAbout(long plain, long damage) => Assert.InRange(damage, plain, plain + plain / 100 + 5);
}
