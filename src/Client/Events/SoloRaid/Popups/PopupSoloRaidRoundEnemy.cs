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

[FromTemplate]
public sealed class PopupSoloRaidRoundEnemyView : ScrollingPopupView
{
    PopupStageListView roundEnemyListView = null!;

    public override Task UpdateView(IModel model)
    {
        roundEnemyListView.UpdateList(((PopupSoloRaidRoundEnemyModel)model).WaveEnemyListModel);
        FitWindow(roundEnemyListView.List);
        return base.UpdateView(model);
    }
}

/// <summary>Lists the enemies in each round of a phase. Tapping one opens its details.</summary>
public sealed class PopupSoloRaidRoundEnemyPresenter()
    : PopupPresenterBase<PopupSoloRaidRoundEnemyModel, PopupSoloRaidRoundEnemyView>(
        "Assets/Prefabs/Popup/Quest/Event/SoloRaid/PopupSoloRaidRoundEnemyView.prefab"
    )
{
    protected override Task Setup(PopupSoloRaidRoundEnemyModel model, PopupSoloRaidRoundEnemyView view)
    {
        On(model.OnTapEnemy, OpenEnemyDetail, Se.Select);
        return view.UpdateView(model);
    }

    Task OpenEnemyDetail(QuestStageEnemyEntity enemy) => Ask<PopupEnemyDetailPresenter>(new PopupEnemyDetailModel(enemy));
}
