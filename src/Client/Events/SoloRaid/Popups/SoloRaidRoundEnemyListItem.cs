namespace VEM.Events;

public sealed class SoloRaidRoundEnemyListItemModel(SoloRaidEventTotalEnemyEntity round, int position, Action<QuestStageEnemyEntity> onTap)
    : PlainListItemModel(position)
{
    public int Round => round.wave_count;
    public QuestStageEnemyEntity[] EnemyEntities => round.enemy_list;

    public void Tap(int place) => onTap(EnemyEntities[place]);
}

[FromTemplate]
public sealed class SoloRaidRoundEnemyListItemView : ListItemViewBase<SoloRaidRoundEnemyListItemModel>
{
    /// <summary>If there are more enemies than this, there is no room for their names.</summary>
    const int MostNames = 2;

    VEMTextLabel roundText = null!;
    IconSlots enemies = null!;
    VEMTextLabel nameText = null!;

    public override void Initialize(CustomeEventType[] events) => enemies.Initialize(place => Model?.Tap(place));

    protected override void Draw(SoloRaidRoundEnemyListItemModel row)
    {
        roundText.SetText($"ROUND{row.Round}");
        nameText.SetTextOrHide(
            row.EnemyEntities.Length > MostNames ? "" : string.Join('\n', row.EnemyEntities.Select(enemy => enemy.character_name))
        );
        enemies.Show(row.EnemyEntities, (icon, enemy, place) => icon.UpdateEnemy(enemy, place));
    }
}
