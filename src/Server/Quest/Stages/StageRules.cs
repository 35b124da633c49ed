using VEM.Network.Domain;

namespace VEM.Server;

/// <summary>How stages are ranked, and what they yield beside their own rewards: <c>content/World/Quest/Stages.json</c>.</summary>
/// <param name="Ranks">What a win must show for each rank; that of the lowest is nothing.</param>
/// <param name="MostSkips">At once.</param>
public sealed record StageRules(
    Dictionary<int, StageRules.Demand> Ranks,
    StageRules.Yield PlayerExp,
    StageRules.Yield CharacterExp,
    StageRules.Yield Love,
    StageRules.Yield Coins,
    int MostSkips
)
{
    /// <param name="Hp">What is left of the team's, in percent.</param>
    /// <param name="CountsAWave">The most CT that the waves take on average; 0 for any.</param>
    public sealed record Demand(int Hp = 0, int CountsAWave = 0);

    /// <summary>So much for each point of a stage's stamina.</summary>
    public sealed record Yield(int Base, double PerLevel = 0)
    {
        public int Of(Stage stage) => stage.Stamina * (Base + (int)(PerLevel * stage.Level));
    }

    public static StageRules Values { get; } = Tables.Read<StageRules>("World/Quest/Stages");

    public int TopRank => Ranks.Keys.Max();

    /// <summary>Those of the top rank first, then the lower ones without a gap.</summary>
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

/// <summary>What a rank is judged by.</summary>
/// <param name="HpLeft">In percent.</param>
/// <param name="Counts">The CT of all waves together.</param>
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
            Kinds.WithinCounts => $"合計 {Value}CT以内にクリア",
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
