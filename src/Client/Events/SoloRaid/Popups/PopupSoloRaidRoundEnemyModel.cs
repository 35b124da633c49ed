namespace VEM.Events;

public sealed class PopupSoloRaidRoundEnemyModel : ReadingPopupModel
{
    readonly Subject<QuestStageEnemyEntity> onTapEnemy = new();

    public PopupSoloRaidRoundEnemyModel(SoloRaidEventTotalEnemyEntity[] rounds) =>
        WaveEnemyListModel = ListModel.OfClickable(
            rounds.Select((round, position) => new SoloRaidRoundEnemyListItemModel(round, position, onTapEnemy.OnNext))
        );

    public ListModel WaveEnemyListModel { get; }
    public Observable<QuestStageEnemyEntity> OnTapEnemy => onTapEnemy;
}
