namespace VEM.Popup;

/// <summary>Shows a guide page by page. Its close button works when every page has been seen, and in a help at any page.</summary>
public sealed class PopupSubTutorialPresenter : PopupPresenterBase
{
    const string PrefabPath = "Assets/Prefabs/Popup/Common/SubTutorial/PopupSubTutorialView.prefab";

    /// <summary>
    /// The loading of the current page. The player can't turn to another one before it is shown, so that no page is missed.
    /// </summary>
    Task turning = Task.CompletedTask;

    new PopupSubTutorialModel model => (PopupSubTutorialModel)base.model;
    new PopupSubTutorialView view => (PopupSubTutorialView)base.view;

    protected override async Task<bool> Build(int idx, SceneObject parent)
    {
        if (model.ImageNames.Count == 0 || await CreateView<PopupSubTutorialView>(PrefabPath, parent) is not { } guide)
            return false;
        guide.Initialize(new PopupData(idx, 0), model.ButtonIds, model.SeNames);
        guide.UpdateView(model).Forget();
        model.IsAllCheck.TakeUntil(guide.Gone).Subscribe(guide.UpdateCommonInteractable);
        await ShowPage(model.SelectIndex);
        if (disposed)
            return false;
        guide.OnClickArrow.Subscribe(Turn);
        return true;
    }

    void Turn(int way)
    {
        int next = model.SelectIndex + way;
        if (disposed || !turning.IsCompleted || !model.HasPage(next))
            return;
        GameUtility.PlaySe("SE_2003");
        turning = ShowPage(next);
    }

    Task ShowPage(int index)
    {
        model.SetIndex(index);
        return view.UpdatePage(model.GetImagePath(), index, model.ImageNames.Count);
    }
}
