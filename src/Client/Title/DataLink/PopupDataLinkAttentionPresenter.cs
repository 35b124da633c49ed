namespace VEM.Title;

public sealed class PopupDataLinkAttentionModel : PopupDialogModel
{
    /// <param name="isAboutPresent">
    /// Whether the player wants to set the link password of the current account. If not, the player wants to move another account to this
    /// device.
    /// </param>
    public PopupDataLinkAttentionModel(bool isAboutPresent)
        : base(PopupLayer.First, [TextType.NO, TextType.YES], "", "", PopupButtons.CrossNoYes, autoHide: true)
    {
        IsAboutPresent = isAboutPresent;
        SetIsHelp(true);
    }

    public bool IsAboutPresent { get; }
}

[FromTemplate]
public sealed class PopupDataLinkAttentionView : PopupDialogView
{
    SceneObject another = null!;
    SceneObject present = null!;

    public override Task UpdateView(IModel model)
    {
        bool isAboutPresent = ((PopupDataLinkAttentionModel)model).IsAboutPresent;
        another.SetActive(!isAboutPresent);
        present.SetActive(isAboutPresent);
        return base.UpdateView(model);
    }
}

/// <summary>Explains the data link, before the player moves an account to this device or sets a link password.</summary>
public sealed class PopupDataLinkAttentionPresenter() : PopupDialogPresenterBase("Prefab/Popup/DataLink/PopupDataLinkAttentionView")
{
    protected override void Prepare(PopupDialogView dialog)
    {
        dialog.EnableHelpButton(((PopupDialogModel)model).IsHelpButton);
        SetHelp(SubTutorialSceneType.DataLink);
    }
}
