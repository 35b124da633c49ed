namespace VEM.Events;

/// <summary>Who is met in each round of a phase; a touch of an enemy opens its detail.</summary>
public sealed class PopupSoloRaidRoundEnemyPresenter()
    : PopupPresenterBase<PopupSoloRaidRoundEnemyModel, PopupSoloRaidRoundEnemyView>(
        "Assets/Prefabs/Popup/Quest/Event/SoloRaid/PopupSoloRaidRoundEnemyView.prefab"
    )
{
    protected override Task Setup(PopupSoloRaidRoundEnemyModel model, PopupSoloRaidRoundEnemyView view)
    {
        On(model.OnTapEnemy, enemy => OpenEnemyDetail(enemy), Se.Select);
        return view.UpdateView(model);
    }
}
