using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>How stages are ranked, and what they give in addition to their own rewards: <c>content/World/Quest/Stages.json</c>.</summary>
/// <param name="Ranks">The conditions for each rank; the lowest has none.</param>
/// <param name="MostSkips">How many runs can be skipped at once.</param>
public sealed record StageRules(
    Dictionary<int, StageRules.Demand> Ranks,
    StageRules.AmountPerStamina PlayerExp,
    StageRules.AmountPerStamina CharacterExp,
    StageRules.AmountPerStamina Love,
    StageRules.AmountPerStamina Coins,
    int MostSkips
)
{
    /// <param name="Hp">The team's remaining HP, in percent.</param>
    /// <param name="CountsAWave">The highest average CT per wave; 0 for no limit.</param>
    public sealed record Demand(int Hp = 0, int CountsAWave = 0);

    /// <summary>An amount per point of the stage's stamina cost.</summary>
    public sealed record AmountPerStamina(int Base, double PerLevel = 0)
    {
        public int Of(Stage stage) => stage.Stamina * (Base + (int)(PerLevel * stage.Level));
    }

    public static StageRules Values { get; } = Tables.Read<StageRules>("World/Quest/Stages");

    public int TopRank => Ranks.Keys.Max();

    /// <summary>The conditions of the top rank first, then those of the lower ranks.</summary>
    public IEnumerable<RankCondition> ConditionsOf(Stage stage)
    {
        int waves = EncounterTable.Get(stage.Encounter).Waves.Length;
        foreach (var (rank, demand) in Ranks.OrderByDescending(each => each.Key))
        {
            if (rank == TopRank || demand == new Demand())
                yield return new RankCondition(rank, RankCondition.Kinds.Win, 0);
            if (demand.Hp > 0)
                yield return new RankCondition(rank, RankCondition.Kinds.HpLeft, demand.Hp);
            if (demand.CountsAWave > 0)
                yield return new RankCondition(rank, RankCondition.Kinds.WithinCounts, demand.CountsAWave * waves);
        }
    }

    /// <summary>The highest rank whose conditions a win meets.</summary>
    public int RankOf(Stage stage, Victory victory) =>
        ConditionsOf(stage).GroupBy(condition => condition.Rank).First(rank => rank.All(condition => condition.IsMetBy(victory))).Key;
}

/// <summary>The data that determines the rank of a win.</summary>
/// <param name="HpLeft">The team's remaining HP, in percent.</param>
/// <param name="Counts">The total CT of all waves.</param>
public sealed record Victory(int HpLeft, long Counts);

public sealed record RankCondition(int Rank, RankCondition.Kinds Kind, int Value)
{
    public enum Kinds
    {
        Win = 1,
        HpLeft = 2,
        WithinCounts = 3,
    }

    public string Text =>
        Kind switch
        {
            Kinds.HpLeft => $"残りHP {Value}%以上でクリア",
            Kinds.WithinCounts => $"合計タイム {Value / 60}:{Value % 60:D2}以内にクリア",
            _ => "バトルに勝利する",
        };

    public bool IsMetBy(Victory victory) =>
        Kind switch
        {
            Kinds.HpLeft => victory.HpLeft >= Value,
            Kinds.WithinCounts => victory.Counts <= Value,
            _ => true,
        };

    public QusetStageDetailRankConditionEntity AsEntity() =>
        new()
        {
            rank = Rank,
            condition_type = (int)Kind,
            condition_value_1 = Value,
            detail = Text,
        };
}
