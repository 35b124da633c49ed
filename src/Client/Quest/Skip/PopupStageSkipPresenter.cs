namespace VEM.Quest;

/// <summary>Asks how many runs to skip, for every family of quests.</summary>
public sealed class PopupStageSkipPresenter()
    : PopupPresenterBase<PopupStageSkipModel, PopupStageSkipView>("Assets/Prefabs/Popup/Quest/PopupStageSkip.prefab")
{
    protected override async Task Setup(PopupStageSkipModel model, PopupStageSkipView view)
    {
        await view.UpdateView(model);
        Bind(model.UseNum, _ => view.UpdateCount(model));
        // A held button goes on repeating at the end of the range.
        On(view.OnStep.Where(model.CanStep), model.Step, Se.Select);
    }
}
