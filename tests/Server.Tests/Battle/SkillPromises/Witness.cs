using VEM.Network.Domain;
using VEM.Rules.Battle;

namespace VEM.Server.Tests;

/// <summary>Plays one battle, and records what a player would see.</summary>
sealed class Witness : IBattleListener
{
    const int MostSeeds = 150;
    const int Level = 40;

    readonly InstantBattle battle;

    public Witness(BattleStartResultEntity setup, PlayerInput? hand = null) => battle = new InstantBattle(setup, this, hand);

    public ZORBattleMain Main => battle.Main;
    public Fight Fight => Main.Fight;
    public ZORBattleTeam Player => Fight.Player;
    public ZORBattleTeam Enemy => Fight.Enemy;

    public List<(ZORBattleNote Note, NoteMotion Motion, int Cells)> Moves { get; } = [];
    public List<(bool OnPlayer, ZORBattleSkillData Effect)> Placed { get; } = [];
    public List<(bool OnPlayer, SkillType Type)> Released { get; } = [];
    public List<(bool OnPlayer, string Name)> Flashes { get; } = [];
    public List<(bool OnPlayer, Hit Hit)> Hits { get; } = [];
    public List<WeakGaugeChange> WeakGauge { get; } = [];
    public List<bool> Looks { get; } = [];
    public int Heals { get; private set; }
    public int Explosions { get; private set; }

    /// <summary>Returns enemies of the game, changed so that neither side falls soon.</summary>
    public static EncounterAtLevel Sparring(params string[] enemies) =>
        new Encounter("sparring", "手合わせ", "battle_bg_01", [new Wave(enemies)], Toughness: 40, Might: 0.15).At(Level);

    public static BattleTeam Young(params int[] characters) => Teams.Usual(Level, characters);

    public static BattleTeam Grown(params int[] characters) => Teams.Starred(Level, characters);

    /// <summary>Returns the same battle again and again with different random numbers, for effects that don't show every time.</summary>
    public static IEnumerable<Witness> Of(BattleTeam team, EncounterAtLevel opposition, PlayerInput? hand = null) =>
        Enumerable.Range(1, MostSeeds).Select(seed => new Witness(BattleSetup.Of(team, opposition, seed), hand));

    /// <summary>Continues the battle until a condition holds after a step. Returns false if the battle ends first.</summary>
    public bool Until(Func<Witness, bool> holds)
    {
        while (Main.EndStatus == BattleEndStatus.None)
        {
            battle.Step();
            if (holds(this))
                return true;
        }
        return false;
    }

    public Witness ToTheEnd()
    {
        battle.PlayToEnd();
        return this;
    }

    public override string ToString() => $"seed {Fight.SetUp.battle_seed}";

    public ZORBattleTeam Side(bool isPlayer) => isPlayer ? Player : Enemy;

    public bool Got(bool onPlayer, SkillType type) => Placed.Exists(each => each.OnPlayer == onPlayer && each.Effect.Type == type);

    void IBattleListener.NoteMoved(ZORBattleNote note, NoteMotion motion, int from) => Moves.Add((note, motion, note.NoteCount - from));

    void IBattleListener.EffectPlaced(ZORBattleNote note, ZORBattleSkillData effect) => Placed.Add((note.IsPlayer, effect));

    void IBattleListener.EffectRemoved(ZORBattleNote note, ZORBattleSkillData effect, bool isReleased)
    {
        if (isReleased)
            Released.Add((note.IsPlayer, effect.Type));
    }

    void IBattleListener.DefenceShown(ZORBattleTeam team, string effectName) => Flashes.Add((team.IsPlayer, effectName));

    void IBattleListener.DamageShown(ZORBattleTeam team, Hit hit, bool isInvalid) => Hits.Add((team.IsPlayer, hit));

    void IBattleListener.HpChanged(ZORBattleTeam team, HpChange change) => Heals += (team.IsPlayer && change == HpChange.Heal).AsFlag();

    void IBattleListener.WeakGaugeChanged(ZORBattleTeamWeakGauge gauge, WeakGaugeChange change) => WeakGauge.Add(change);

    void IBattleListener.LookChanged(ZORBattleNote note, bool isTransformed) => Looks.Add(isTransformed);

    void IBattleListener.BombExploded(ZORBattleNote note) => Explosions++;
}
