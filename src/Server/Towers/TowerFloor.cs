using VEM.Network.Domain;

namespace VEM.Server;

/// <param name="Number">From 1.</param>
public sealed record TowerFloor(Tower Tower, int Number, Stage Stage, bool IsUpper)
{
    /// <summary>The rank of a win below the lowest target, and of every win in a tower without ranks.</summary>
    public const int Unranked = 100;
    public const int FirstRank = 101;
    const int PointsALevel = 10;

    /// <summary>
    /// The scores for the ranks. Nearly every win reaches the first, and the recommended team usually the second. The third needs a
    /// stronger team or manual play.
    /// </summary>
    static readonly int[] targets = [5500, 6200, 7000];

    /// <summary>
    /// The list shows the first enemy as the floor's picture. Their JSON is cached, because a list can contain a hundred floors, and this
    /// is nearly all of it.
    /// </summary>
    public FinisQuestStageEnemyListEntity[] Enemies => field ??= [.. DescribeEnemies().Select(enemy => new WrittenEnemy(enemy))];

    /// <summary>Cached as well.</summary>
    public FieldEffectEntity[] FieldEffects => field ??= Stage.Opposition().FieldEffects();

    public int TargetOf(int rank) => Tower.HasRanks ? targets[rank - FirstRank] + PointsALevel * Stage.Level : 0;

    public int RankOf(int score) => Unranked + (Tower.HasRanks ? Stage.First.Keys.Count(rank => score >= TargetOf(rank)) : 0);

    FinisQuestStageEnemyListEntity[] DescribeEnemies()
    {
        FinisQuestStageEnemyListEntity[] enemies =
        [
            .. Stage.Opposition().Enemies().Select(WireRecords.Widen<FinisQuestStageEnemyListEntity>),
        ];
        enemies[0].is_first_view = 1;
        return enemies;
    }

    sealed class WrittenEnemy : FinisQuestStageEnemyListEntity, IWrittenRecord
    {
        public WrittenEnemy(FinisQuestStageEnemyListEntity enemy)
        {
            Json = WireJson.WriteBytes(enemy);
            // The client doesn't use these, and a tower has five hundred enemies.
            (status_data, resist_data) = (null!, null!);
        }

        public byte[] Json { get; }
    }
}
