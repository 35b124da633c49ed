namespace VEM.Battle;

/// <summary>A question about the score of a solo raid, which is shown beside the best one so far.</summary>
public sealed class SoloRaidScorePopupModel(string body, int nowScore, int highScore)
    : PopupDialogModel(
        PopupLayer.First,
        [TextType.NO, TextType.YES],
        "確認",
        body,
        [new(DialogButton.Close, MenuSe.Next), new(DialogButton.No, MenuSe.Next), new(DialogButton.Yes, MenuSe.Next)],
        autoHide: false
    )
{
    public int NowScore => nowScore;
    public int HighScore => highScore;

    /// <summary>Whether the player has ticked that the question should not be asked again.</summary>
    public bool IsMuted { get; set; }
}

public sealed class ZORBattleMenuSoloRaidConfirmPopupPresenter()
    : PopupDialogPresenterBase("Assets/Prefabs/Popup/Battle/PopupBattleResultSoloRaidConfirm.prefab");

public sealed class ZORBattleMenuSoloRaidRetryPopupPresenter()
    : PopupDialogPresenterBase("Assets/Prefabs/Popup/Battle/PopupBattleResultSoloRaidRetry.prefab");

/// <summary>
/// The view of the questions whether to confirm the score and whether to try again. The first has a check box, the second a warning.
/// </summary>
[FromTemplate]
public sealed class SoloRaidScorePopup : PopupDialogView
{
    VEMTextLabel nowScoreText = null!;
    VEMTextLabel highScoreText = null!;

    [FromTemplate(Optional = true)]
    VEMToggleSwitchButton? toggleButton;

    [FromTemplate(Optional = true)]
    SceneObject? cautionObject;

    public override Task UpdateView(IModel model)
    {
        var question = (SoloRaidScorePopupModel)model;
        nowScoreText.SetText($"{question.NowScore}PT");
        highScoreText.SetText($"{question.HighScore}PT");
        cautionObject?.SetActive(question.HighScore < question.NowScore);
        toggleButton?.OnClick.Subscribe(_ => toggleButton.SetSelected(question.IsMuted = !question.IsMuted));
        return base.UpdateView(model);
    }
}
