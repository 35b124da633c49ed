namespace VEM.Rules.Battle;

/// <summary>One side of a battle: five lanes that share their HP, their stun gauge, their EX gauge and a barrier.</summary>
public sealed partial class ZORBattleTeam
{
    public const int LaneCount = 5;

    /// <summary>The counts of different attributes stop here.</summary>
    internal const int MostAttributes = 6;

    readonly Fight fight;
    readonly IBattleListener? listener;

    internal ZORBattleTeam(Fight fight, TeamType type, BattleMode mode, IBattleListener? listener)
    {
        (this.fight, this.listener, Type, Mode) = (fight, listener, type, mode);
        NoteList = [.. Enumerable.Range(0, LaneCount).Select(lane => new ZORBattleNote(fight, this, lane))];
        WeakGauge = new ZORBattleTeamWeakGauge(fight, this);
    }

    public TeamType Type { get; }
    public bool IsPlayer => Type == TeamType.Player;
    public ZORBattleTeam EnemyTeam => IsPlayer ? fight.Enemy : fight.Player;

    /// <summary>The player's side is always <see cref="BattleMode.Normal"/>.</summary>
    public BattleMode Mode { get; }

    /// <summary>Its notes stand still.</summary>
    public bool IsFrozen => Mode is BattleMode.DamageAttack or BattleMode.DamageChallengeAtMode;

    /// <summary>Every unit has HP of its own, and the side is beaten with the last of them.</summary>
    public bool HasOwnHp => Mode == BattleMode.DefeatAttack;

    /// <summary>It cannot lose HP, and counts the damage instead.</summary>
    public bool IsDamageChallenge => Mode is BattleMode.DamageChallengeAtMode or BattleMode.DamageChallenge;

    /// <summary>By lane, the empty ones too.</summary>
    public IReadOnlyList<ZORBattleNote> NoteList { get; }

    /// <summary>The notes that hold a unit.</summary>
    public List<ZORBattleNote> Units { get; private set; } = [];
    public ZORBattleTeamWeakGauge WeakGauge { get; }

    /// <summary>Its blows in a row.</summary>
    public int RushCount { get; internal set; }
    public int ActionCount { get; internal set; }

    /// <summary>Stands for the side where a rule needs a note and has none.</summary>
    internal ZORBattleNote FirstUnit => Units.Count > 0 ? Units[0] : NoteList[0];

    /// <summary>The note that draws every blow to itself; of several, the one that began last.</summary>
    public ZORBattleNote? GetSupprProvocationNote() =>
        Units.Where(note => note.IsSupprProvocation).MinBy(note => note.Effects.First(SkillType.SupprProvocation)!.Duration);

    /// <summary>The player's side once a battle, the enemies once a wave. The EX gauge carries over.</summary>
    internal void Initialize(long hp, long maxHp, int stunGauge, int overHealRate = 0)
    {
        ActionCount = 0;
        ResetHp(hp, maxHp, overHealRate);
        ResetGauges(stunGauge);
        WeakGauge.Initialize(boss: null);
        foreach (var note in Units)
        {
            SkillGauge += note.UnitData.InitExGauge;
            note.CheckStartAbility();
        }
        SkillGauge = Math.Min(SkillGauge, MaxSkillGauge);
        if (!IsPlayer)
        {
            var boss = Units.FindLast(note => note.UnitData.WeakGaugeDataList.Count > 0);
            WeakGauge.Initialize(boss);
            fight.Statistics.break_count = boss == null ? ZORBattleResultManager.NoWeakGauge : 0;
        }
        listener?.TeamInitialized(this);
    }

    /// <summary>A new list, so that whoever is walking the old one is not disturbed.</summary>
    internal void CountUnits() => Units = [.. NoteList.Where(note => note.HasUnit)];

    /// <summary>The unit on a lane or, should there be none, the first one.</summary>
    internal ZORBattleNote UnitOn(int lane) => NoteList.ElementAtOrDefault(lane) is { HasUnit: true } note ? note : FirstUnit;

    /// <summary>Those that can be aimed at: the ones in stealth only when there is nobody else.</summary>
    internal List<ZORBattleNote> VisibleUnits() => Units.FindAll(note => !note.IsStealth) is { Count: > 0 } visible ? visible : [.. Units];

    internal int Count(Func<ZORBattleNote, bool> test) => Units.Count(test);

    internal int Count(Trait trait, int value) => Count(note => note.Is(trait, value));

    internal int MainAttributeCount() => Units.DistinctBy(note => note.UnitData.AttrType).Count();

    /// <summary>The different attributes, lent ones included, and those that effects let a unit count for besides.</summary>
    internal int GetTeamTypeCount()
    {
        var attributes = Units
            .Select(note => note.UnitData.AttrType)
            .Union(Units.Select(note => note.SubAttrbute?.SkillValue1).OfType<int>());
        int extra = Units.Sum(note =>
            note.Effects.First(SkillType.AddType)?.SkillValue1 ?? (note.Effects.Has(SkillType.PassiveAddType) ? 1 : 0)
        );
        return Math.Min(attributes.Count() + extra, MostAttributes);
    }

    internal void RaiseAbilities(ReadOnlySpan<TriggerType> triggers, int rush = -1)
    {
        foreach (var note in Units)
            note.RaiseAbilities(triggers, rush);
    }

    /// <summary>Somebody of the side has gone down.</summary>
    internal void CheckEnemyStunMemberAbility()
    {
        foreach (var note in Units)
            note.RaiseAbilities(note.IsStun ? [TriggerType.AllyStunLane] : [TriggerType.AllyStunMember, TriggerType.AllyStunLane]);
    }

    /// <summary>A charm spreads to both sides over the neighbours that stand level with its bearer.</summary>
    internal void CheckCharm()
    {
        foreach (var note in Units)
            note.Effects.ReleaseCharmCopies();
        if (!Units.Exists(static note => note.IsCharm))
            return;
        foreach (var charmed in Units.FindAll(note => note.IsCharm))
        {
            Spread(charmed, step: -1);
            Spread(charmed, step: 1);
        }
    }

    void Spread(ZORBattleNote charmed, int step)
    {
        var charm = charmed.Effects.First(SkillType.Charm)!;
        for (int lane = charmed.LaneId + step; lane is >= 0 and < LaneCount; lane += step)
        {
            if (!NoteList[lane].HasUnit || NoteList[lane].NoteCount != charmed.NoteCount)
                return;
            NoteList[lane].Effects.SetSkillEffect(charm.Copy(isCopy: true));
        }
    }
}
