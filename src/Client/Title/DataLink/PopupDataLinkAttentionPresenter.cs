namespace VEM.Title;

/// <summary>
/// Says what the data link does, before the player takes an account over or lets another device do so. Its template brings
/// the words.
/// </summary>
public sealed class PopupDataLinkAttentionPresenter() : PopupDialogPresenterBase("Prefab/Popup/DataLink/PopupDataLinkAttentionView")
{
    /// <summary>Going on answers 2.</summary>
    public static PopupDialogModel CreateModel()
    {
        var notice = new PopupDialogModel(PopupLayer.First, [TextType.NO, TextType.YES], "", "", PopupButtons.CrossNoYes, autoHide: true);
        notice.SetIsHelp(true);
        return notice;
    }

    protected override void Prepare(PopupDialogView dialog)
    {
        dialog.EnableHelpButton(((PopupDialogModel)model).IsHelpButton);
        SetHelp(SubTutorialSceneType.DataLink);
    }
}
