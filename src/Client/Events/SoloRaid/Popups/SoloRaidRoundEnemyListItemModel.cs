namespace VEM.Events;

public sealed class SoloRaidRoundEnemyListItemModel(SoloRaidEventTotalEnemyEntity round, int position, Action<QuestStageEnemyEntity> onTap)
    : PlainListItemModel(position)
{
    public int Round => round.wave_count;
    public QuestStageEnemyEntity[] EnemyEntities => round.enemy_list;

    public void Tap(int place) => onTap(EnemyEntities[place]);
}
