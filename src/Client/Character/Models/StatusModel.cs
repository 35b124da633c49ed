using System.Globalization;

namespace VEM.Character;

/// <summary>The status values, in the order in which panels show them.</summary>
public enum TeamStatusType
{
    Hp = 0,
    Ex = 1,
    Wait = 2,
    Attack = 3,
    Critical = 4,
    RecoverEx = 5,
    Weight = 6,
}

/// <summary>The status values of a character or an enemy, or a bonus on them.</summary>
public sealed record StatusModel
{
    /// <summary>The level to which the values belong.</summary>
    public int Lv { get; init; }
    public long Hp { get; init; }
    public int InitExGauge { get; init; }
    public int MaxExGauge { get; init; }
    public int MinWait { get; init; }
    public int MaxWait { get; init; }
    public int Attack { get; init; }

    /// <summary>The critical rate, in hundredths of a percent.</summary>
    public int Critical { get; init; }
    public int ChargeRate { get; init; }
    public int RecoverEx { get; init; }
    public int Weight { get; init; }

    public static StatusModel Of(StatusEntity status, int level) =>
        new()
        {
            Lv = level,
            Hp = status.hp,
            InitExGauge = status.init_ex_gauge,
            MaxExGauge = status.max_ex_gauge,
            MinWait = status.min_wt,
            MaxWait = status.max_wt,
            Attack = status.attack,
            Critical = status.critical,
            RecoverEx = status.ex_gauge_rate,
            Weight = status.weight,
        };

    /// <summary>Returns the values that are needed to calculate the power.</summary>
    public StatusEntity AsEntity() =>
        new()
        {
            hp = Hp,
            attack = Attack,
            critical = Critical,
            init_ex_gauge = InitExGauge,
            ex_gauge_rate = RecoverEx,
            min_wt = MinWait,
            max_wt = MaxWait,
        };

    public StatusModel Add(StatusModel other) => Plus(other, times: 1);

    public StatusModel Diff(StatusModel other) => Plus(other, times: -1);

    StatusModel Plus(StatusModel other, int times) =>
        new()
        {
            Lv = Lv + times * other.Lv,
            Hp = Hp + times * other.Hp,
            InitExGauge = InitExGauge + times * other.InitExGauge,
            MaxExGauge = MaxExGauge + times * other.MaxExGauge,
            MinWait = MinWait + times * other.MinWait,
            MaxWait = MaxWait + times * other.MaxWait,
            Attack = Attack + times * other.Attack,
            Critical = Critical + times * other.Critical,
            ChargeRate = ChargeRate + times * other.ChargeRate,
            RecoverEx = RecoverEx + times * other.RecoverEx,
            Weight = Weight + times * other.Weight,
        };

    /// <summary>
    /// Returns a status value as text; "" for the weight. <see cref="UnitModel.GetTotalStatusTypeText"/> also returns the weight.
    /// </summary>
    public string GetStatusTypeText(TeamStatusType type) =>
        type switch
        {
            TeamStatusType.Hp => $"{Hp}",
            TeamStatusType.Ex => $"{InitExGauge}",
            TeamStatusType.Wait => $"{MinWait}～{MaxWait}",
            TeamStatusType.Attack => $"{Attack}",
            TeamStatusType.Critical => (Critical / 100m).ToString("F2", CultureInfo.InvariantCulture),
            TeamStatusType.RecoverEx => $"{RecoverEx}",
            _ => "",
        };
}
