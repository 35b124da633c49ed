namespace VEM.Battle;

/// <summary>The data of the battle's menu: the name of the stage, and its field effects or the rounds of a solo raid.</summary>
/// <param name="knowsEnemies">Whether there are descriptions of the enemies.</param>
public sealed class ZORBattleMenuPopupModel(string stageName, BattleStartResultEntity start, bool knowsEnemies = false)
    : PopupDialogModel(
        PopupLayer.First,
        ["設定", "リタイア", "リスタート", "たたかいかた", .. knowsEnemies ? ["敵の情報"] : Array.Empty<string>()],
        "メニュー",
        stageName,
        [new(0, MenuSe.Close), new(1, MenuSe.Next), new(2, MenuSe.Next), new(3, MenuSe.Next), new(4, MenuSe.Next), new(5, MenuSe.Next)],
        autoHide: false
    )
{
    public BattleStartResultEntity Start => start;
}

public sealed class ZORBattleMenuPopupPresenter() : PopupDialogPresenterBase("Assets/Prefabs/Popup/Battle/PopupBattleMenu.prefab");

public sealed class ZORBattleMenuSoloRaidPopupPresenter()
    : PopupDialogPresenterBase("Assets/Prefabs/Popup/Battle/PopupBattleMenuSoloRaid.prefab");

public sealed class ZORBattleRetirePopupPresenter() : PopupDialogPresenterBase("Assets/Prefabs/Popup/Battle/PopupBattleMenuRetire.prefab");

public sealed class ZORBattleMenuScenarioPopupPresenter()
    : PopupDialogPresenterBase("Assets/Prefabs/Popup/Battle/PopupBattleScenarioMenu.prefab");
