namespace VEM.Rules.Battle;

/// <summary>
/// One lane of a team and its unit. It counts down to the action line, acts there, and is placed again. When the unit is beaten, another
/// can take the lane. An empty lane doesn't take part in anything.
/// </summary>
public sealed partial class ZORBattleNote
{
    /// <summary>The number of cells of a lane.</summary>
    public const int GridMax = 30;

    readonly Fight fight;

    internal ZORBattleNote(Fight fight, ZORBattleTeam team, int lane)
    {
        this.fight = fight;
        Team = team;
        LaneId = lane;
        Effects = new SkillEffectList(fight, this);
        SpecificSkillData = new ZORBattleSpecificSkillData(fight, this);
    }

    public ZORBattleTeam Team { get; }
    public ZORBattleTeam EnemyTeam => Team.EnemyTeam;
    public int LaneId { get; }
    public bool IsPlayer => Team.IsPlayer;
    public int VoiceChannel => IsPlayer ? LaneId : LaneId + ZORBattleTeam.LaneCount;

    public ZORBattleUnit UnitData { get; private set; } = ZORBattleUnit.None;
    public bool HasUnit => UnitData != ZORBattleUnit.None;
    public bool IsBoss => UnitData.UnitType is NoteUnitType.Boss or NoteUnitType.BossSp;
    public bool IsSpecialBoss => UnitData.UnitType == NoteUnitType.BossSp;

    /// <summary>The position of the unit on the screen. A boss without other enemies stands in the middle, whatever its lane.</summary>
    public int StageSlot => IsBoss && (Team.Mode == BattleMode.OnlyBoss || Team.IsDamageChallenge) ? ZORBattleTeam.LaneCount / 2 : LaneId;

    public SkillEffectList Effects { get; }
    public ZORBattleSpecificSkillData SpecificSkillData { get; private set; }
    public bool IsPanic => Effects.Has(SkillType.Panic);
    public bool IsParalysis => Effects.Has(SkillType.Paralysis) || Effects.Has(SkillType.Frostbite);
    public bool IsStealth => Effects.Has(SkillType.Stealth);
    public bool IsCharm => Effects.Has(SkillType.Charm);
    public bool IsSealed => Effects.Has(SkillType.Sealed);
    public bool IsAura => Effects.Has(SkillType.Aura) || Effects.Has(SkillType.AuraDamageOver) || Effects.Has(SkillType.AuraNoteUnder);
    public bool IsProvocation => Effects.Has(SkillType.Provocation) || IsSupprProvocation;
    public bool IsSupprProvocation => Effects.Has(SkillType.SupprProvocation);

    /// <summary>The number of lanes to the next partner in a coming unison; 0 for the last one, null for a note without a unison.</summary>
    public int? UnisonLink { get; internal set; }
    public bool IsUnison => UnisonLink != null;

    /// <summary>Whether its team is going to win the coming rumble; null for a note that doesn't take part in one.</summary>
    public bool? WinsRumble { get; internal set; }
    public bool IsRumble => WinsRumble != null;

    /// <summary>Whether it can take part in a unison or a rumble.</summary>
    public bool CanJoin => HasUnit && !IsStun && !IsParalysis;

    /// <summary>The bonuses of defenders. Only the player's units have them.</summary>
    internal BattleStartDeffenceCorrection? DefenderBonuses =>
        IsPlayer && UnitData.IsDefender ? fight.SetUp.def_type_correction_list : null;

    /// <summary>
    /// Puts a unit on the lane and draws its first cell, or empties the lane. Only a bomb stays; those that the last unit has laid are gone
    /// with it.
    /// </summary>
    internal void Initialize(ZORBattleUnit unit)
    {
        foreach (var laid in EnemyTeam.NoteList.Where(other => other.Bomb?.Note == this))
            laid.Bomb = null;
        UnitData = unit;
        Team.CountUnits();
        Effects.Clear();
        ResetMarks();
        ResetTimeline();
        ResetStun();
        ResetHp();
        ResetExSkills();
        ResetAbilities();
        SpecificSkillData = new ZORBattleSpecificSkillData(fight, this);
        fight.Listener?.UnitChanged(this);
        if (!HasUnit)
            return;
        if (!IsPlayer)
            fight.Sisters.ExecuteSupportSkillTargetEnemy(this);
        InitializeNotePosition();
    }

    internal void ResetMarks() => (UnisonLink, WinsRumble) = (null, null);

    internal void Say(BattleVoice voice) => fight.Listener?.Spoke(this, voice);
}
