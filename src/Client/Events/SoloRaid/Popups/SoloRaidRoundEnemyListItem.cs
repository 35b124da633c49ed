namespace VEM.Events;

public sealed class SoloRaidRoundEnemyListItemModel(SoloRaidEventTotalEnemyEntity round, int position, Action<QuestStageEnemyEntity> onTap)
    : PlainListItemModel(position)
{
    public int Round => round.wave_count;
    public QuestStageEnemyEntity[] EnemyEntities => round.enemy_list;

    public void Tap(int place) => onTap(EnemyEntities[place]);
}

public sealed class SoloRaidRoundEnemyListItemView : ListItemViewBase<SoloRaidRoundEnemyListItemModel>
{
    [FromTemplate]
    VEMTextLabel roundText = null!;

    [FromTemplate]
    IconSlots enemies = null!;

    public override void Initialize(CustomeEventType[] events) => enemies.Initialize(place => Model?.Tap(place));

    protected override void Draw(SoloRaidRoundEnemyListItemModel row)
    {
        roundText.SetText($"ROUND{row.Round}");
        enemies.Show(row.EnemyEntities, (icon, enemy, place) => icon.UpdateEnemy(enemy, place));
    }
}
