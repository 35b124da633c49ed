namespace VEM.Equipment;

/// <summary>The numbers of slots before and after an expansion.</summary>
public sealed class PopupEquipExpansionCompletionModel(int formerFrame, int expansionFrame)
    : PopupModel(PopupLayer.First, [new(DialogButton.Close, Se.Cancel), new(DialogButton.Close, Se.Cancel)], autoHide: true)
{
    public int FormerFrameCount => formerFrame;
    public int ExpansionFrameCount => expansionFrame;
}

[FromTemplate]
public sealed class PopupEquipExpansionCompletionView : PopupViewBase
{
    RollingNumber ExpansionFrameText = null!;

    public void Show(PopupEquipExpansionCompletionModel slots)
    {
        ExpansionFrameText.Set(slots.FormerFrameCount);
        ExpansionFrameText.RollTo(slots.ExpansionFrameCount);
    }
}

/// <summary>Shows the new number of slots.</summary>
public sealed class PopupEquipExpansionCompletionPresenter()
    : PopupPresenterBase<PopupEquipExpansionCompletionModel, PopupEquipExpansionCompletionView>(
        "Assets/Prefabs/Popup/Equip/PopupEquipExpansionCompletion.prefab"
    )
{
    protected override Task Setup(PopupEquipExpansionCompletionModel model, PopupEquipExpansionCompletionView view)
    {
        view.Show(model);
        PlaySe(Se.Received);
        return Task.CompletedTask;
    }
}
