namespace VEM.Quest;

/// <summary>A floor as a row. Its id is its number.</summary>
/// <param name="isVeiled">Whether this is an upper floor that the player hasn't yet seen being unlocked.</param>
public sealed class FinisQuestSubListItemModel(FinisQuestStageListEntity floor, TowerLook look, bool isVeiled)
    : PlainListItemModel(floor.stage_no)
{
    const int UpperClass = 2;
    const int Unranked = 100;
    const int ClearStamp = 4;

    public FinisQuestStageListEntity Floor => floor;
    public TowerLook Look => look;
    public bool IsOpen => floor.is_unlock.IsSet() && !isVeiled;
    public bool IsUpperFloor => IsUpper(floor);
    public FinisQuestStageEnemyListEntity? EnemyEntity => floor.enemy_list?.FirstOrDefault(enemy => enemy.is_first_view.IsSet());

    /// <summary>The index of the mark that shows the best result on this floor; 0 for none.</summary>
    public int Stamp =>
        look.Tower.HasRanks() ? Math.Max(0, floor.highest_rank - Unranked)
        : floor.is_clear.IsSet() ? ClearStamp
        : 0;

    public static bool IsUpper(FinisQuestStageListEntity floor) => floor.class_type == UpperClass;
}
