namespace VEM.Quest;

public sealed class PopupFinisEnemyDetailModel(FinisQuestStageListEntity floor) : ReadingPopupModel
{
    public FinisQuestStageEnemyListEntity[] Enemies => floor.enemy_list;
    public PopupStageDetailListModel EnemyListModel { get; } = EnemyIcons.ListOf(floor.enemy_list);
}
