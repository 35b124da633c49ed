namespace VEM.Title;

public sealed class PopupDataLinkAttentionModel : PopupDialogModel
{
    /// <param name="isAboutPresent">Whether the present account is to get its password. Otherwise another one is to be opened.</param>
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

/// <summary>Says what the data link does, before the player takes an account over or lets another device do so.</summary>
public sealed class PopupDataLinkAttentionPresenter() : PopupDialogPresenterBase("Prefab/Popup/DataLink/PopupDataLinkAttentionView")
{
    protected override void Prepare(PopupDialogView dialog)
    {
        dialog.EnableHelpButton(((PopupDialogModel)model).IsHelpButton);
        SetHelp(SubTutorialSceneType.DataLink);
    }
}
