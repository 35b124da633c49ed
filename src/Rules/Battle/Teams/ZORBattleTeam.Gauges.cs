namespace VEM.Rules.Battle;

// The stun gauge and the EX gauge.
public sealed partial class ZORBattleTeam
{
    public const int MaxSkillGauge = 400;

    /// <summary>The points of the EX gauge that one sub gauge is worth.</summary>
    public const int SubGaugeWorth = 100;

    int skillSubGauges;
    int fieldSubGauges;

    public int StunGauge { get; private set; }
    public int MaxStunGauge { get; private set; }

    /// <summary>Whether the stun gauge is broken. It stays so until the attack is over.</summary>
    public bool IsStun { get; private set; }

    /// <summary>Whether the stun gauge was broken since the timeline last started.</summary>
    internal bool IsStunReStart { get; set; }
    internal int RumbleLoseStunCount { get; private set; }

    /// <summary>How much lower the gauge starts, because of a sister's support.</summary>
    internal int StunGaugeHandicap { get; set; }

    public int SkillGauge { get; private set; }
    public int SubSkillGauge => skillSubGauges + fieldSubGauges;

    /// <summary>The cost of the last EX skill.</summary>
    internal int UseSkillGauge { get; private set; }

    /// <summary>The gauge before the last EX skill was paid for.</summary>
    internal int BeforeSkillGage { get; private set; }

    public int GetNowSkillGauge() => SkillGauge + SubGaugeWorth * SubSkillGauge;

    /// <summary>Returns whether this has broken the gauge.</summary>
    internal bool SubStunGauge(int points, bool ignoreBarrier = false)
    {
        if (IsStun || (IsBarrierSkill && !ignoreBarrier))
            return false;
        var sharpened = EnemyTeam.Units.Select(note => note.Effects.First(SkillType.StunGaugeUp)).LastOrDefault(effect => effect != null);
        ForceSubStunGauge(points + (sharpened?.SkillEffectValue ?? 0));
        foreach (var note in Units)
            note.TriggerStunGaugeWatchers();
        return IsStun;
    }

    /// <summary>Returns whether the gauge is broken now. Barriers don't prevent it, but a sister can refill the gauge in time.</summary>
    internal bool ForceSubStunGauge(int points)
    {
        if (!IsStun)
            SetStunGauge(StunGauge - points);
        if (StunGauge < 1 && IsPlayer)
            fight.Sisters.Raise(SisterSkillTrigger.AllyImmediateAfterStun);
        if (StunGauge < 1)
            IsStun = IsStunReStart = true;
        if (IsStun)
            listener?.TeamDowned(this);
        return IsStun;
    }

    internal void AddStunGauge(int points) => SetStunGauge(Math.Min(StunGauge + points, MaxStunGauge));

    /// <summary>Refills a broken gauge.</summary>
    internal void InitStunGague()
    {
        if (!IsStun)
            return;
        IsStun = false;
        SetStunGauge(MaxStunGauge);
    }

    internal void LoseRumble()
    {
        RumbleLoseStunCount++;
        if (!IsBarrierSkill)
            listener?.TeamDowned(this);
    }

    /// <summary>Changes the main gauge. Sub gauges stay as they are.</summary>
    internal void AddExGague(int points)
    {
        SkillGauge = Math.Clamp(SkillGauge + points, 0, MaxSkillGauge);
        listener?.ExGaugeChanged(this);
    }

    /// <summary>
    /// Takes the cost from the main gauge. The rest uses up whole sub gauges, those of the field first, without giving change.
    /// </summary>
    internal void SpendSkillGauge(int cost)
    {
        (BeforeSkillGage, UseSkillGauge) = (GetNowSkillGauge(), cost);
        int due = (Math.Max(cost - SkillGauge, 0) + SubGaugeWorth - 1) / SubGaugeWorth;
        int fromField = Math.Min(due, fieldSubGauges);
        fieldSubGauges -= fromField;
        skillSubGauges = Math.Max(skillSubGauges - (due - fromField), 0);
        AddExGague(-cost);
    }

    internal void SetSubSkillGauge(int count)
    {
        skillSubGauges = count;
        listener?.ExGaugeChanged(this);
    }

    internal void AddFieldEffextSubSkillGauge(int most)
    {
        if (fieldSubGauges >= most)
            return;
        fieldSubGauges++;
        listener?.ExGaugeChanged(this);
    }

    void SetStunGauge(int points)
    {
        int from = StunGauge;
        StunGauge = points;
        listener?.StunGaugeChanged(this, from);
    }

    void ResetGauges(int stunGauge)
    {
        (MaxStunGauge, StunGauge) = (stunGauge, Math.Max(stunGauge - StunGaugeHandicap, 1));
        IsStun = IsStunReStart = false;
        skillSubGauges = fieldSubGauges = 0;
    }
}
