namespace VEM.Rules.Battle;

/// <summary>One team in a battle: five lanes that share their HP, their stun gauge, their EX gauge and a barrier.</summary>
public sealed partial class ZORBattleTeam
{
    public const int LaneCount = 5;

    /// <summary>The highest number of different attributes that counts.</summary>
    internal const int MostAttributes = 6;

    readonly Fight fight;
    readonly IBattleListener? listener;

    internal ZORBattleTeam(Fight fight, TeamType type, BattleMode mode, IBattleListener? listener)
    {
        this.fight = fight;
        this.listener = listener;
        Type = type;
        Mode = mode;
        NoteList = [.. Enumerable.Range(0, LaneCount).Select(lane => new ZORBattleNote(fight, this, lane))];
        WeakGauge = new ZORBattleTeamWeakGauge(fight, this);
    }

    public TeamType Type { get; }
    public bool IsPlayer => Type == TeamType.Player;
    public ZORBattleTeam EnemyTeam => IsPlayer ? fight.Enemy : fight.Player;

    /// <summary>For the player's team this is always <see cref="BattleMode.Normal"/>.</summary>
    public BattleMode Mode { get; }

    /// <summary>Whether its notes don't move.</summary>
    public bool IsFrozen => Mode is BattleMode.DamageAttack or BattleMode.DamageChallengeAtMode;

    /// <summary>Whether each unit has its own HP. The team is then beaten with its last unit.</summary>
    public bool HasOwnHp => Mode == BattleMode.DefeatAttack;

    /// <summary>Whether the team can't lose HP, and the damage is counted instead.</summary>
    public bool IsDamageChallenge => Mode is BattleMode.DamageChallengeAtMode or BattleMode.DamageChallenge;

    /// <summary>By lane, including empty ones.</summary>
    public IReadOnlyList<ZORBattleNote> NoteList { get; }

    /// <summary>The notes with a unit.</summary>
    public List<ZORBattleNote> Units { get; private set; } = [];
    public ZORBattleTeamWeakGauge WeakGauge { get; }

    /// <summary>The number of blows that it has landed in a row.</summary>
    public int RushCount { get; internal set; }
    public int ActionCount { get; internal set; }

    /// <summary>Used if a rule needs a note of the team and there is no specific one.</summary>
    internal ZORBattleNote FirstUnit => Units.Count > 0 ? Units[0] : NoteList[0];

    /// <summary>The note that redirects all blows to itself. If there are several, the latest one counts.</summary>
    public ZORBattleNote? GetSupprProvocationNote() =>
        Units.Where(note => note.IsSupprProvocation).MinBy(note => note.Effects.First(SkillType.SupprProvocation)!.Duration);

    /// <summary>Called once per battle for the player's team, and once per wave for the enemies. The EX gauge is not reset.</summary>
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

    /// <summary>Creates a new list, so that loops over the old one can continue.</summary>
    internal void CountUnits() => Units = [.. NoteList.Where(note => note.HasUnit)];

    /// <summary>The unit on a lane; the first one if the lane is empty.</summary>
    internal ZORBattleNote UnitOn(int lane) => NoteList.ElementAtOrDefault(lane) is { HasUnit: true } note ? note : FirstUnit;

    /// <summary>The units that can be targets. Those in stealth count only if there are no others.</summary>
    internal List<ZORBattleNote> VisibleUnits() => Units.FindAll(note => !note.IsStealth) is { Count: > 0 } visible ? visible : [.. Units];

    internal int Count(Func<ZORBattleNote, bool> test) => Units.Count(test);

    internal int Count(Trait trait, int value) => Count(note => note.Is(trait, value));

    internal int MainAttributeCount() => Units.DistinctBy(note => note.UnitData.AttrType).Count();

    /// <summary>The number of different attributes, including those that effects have added.</summary>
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

    internal void TriggerAbilities(ReadOnlySpan<TriggerType> triggers, int rush = -1)
    {
        foreach (var note in Units)
            note.TriggerAbilities(triggers, rush);
    }

    /// <summary>Called when a unit of the team has been stunned.</summary>
    internal void CheckEnemyStunMemberAbility()
    {
        foreach (var note in Units)
            note.TriggerAbilities(note.IsStun ? [TriggerType.AllyStunLane] : [TriggerType.AllyStunMember, TriggerType.AllyStunLane]);
    }

    /// <summary>A charm also affects neighbours, in both directions, that are on the same cell.</summary>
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
