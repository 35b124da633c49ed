namespace VEM.Title;

/// <summary>Shows the notices of the day, one on each page. The caller must store whether the player wants to see them again.</summary>
public sealed class PopupStartupNotificationPresenter : PopupPresenterBase
{
    /// <summary>
    /// The loading of the current page. The player can't turn to another one before it is shown, so that no page is missed.
    /// </summary>
    Task turning = Task.CompletedTask;

    new PopupStartupNotificationModel model => (PopupStartupNotificationModel)base.model;
    new PopupStartupNotificationView view => (PopupStartupNotificationView)base.view;

    protected override async Task<bool> Build(int idx, SceneObject parent)
    {
        const string path = "Assets/Prefabs/Popup/Common/SubTutorial/PopupStartupNotificationView.prefab";
        if (model.GetListCount() == 0 || await CreateView<PopupStartupNotificationView>(path, parent) is not { } notices)
            return false;
        notices.Initialize(new PopupData(idx, 0), model.ButtonIds, model.SeNames);
        notices.UpdateView(model).Forget();
        notices.UpdateToggleSelected(model.IsNotShow);
        await ShowPage(0);
        if (disposed)
            return false;
        notices.OnClickArrow.Subscribe(Turn);
        notices.OnClickCheck.Subscribe(_ => Check());
        return true;
    }

    void Turn(int way)
    {
        int next = model.SelectIndex + way;
        if (!turning.IsCompleted || next < 0 || next >= model.GetListCount())
            return;
        GameUtility.PlaySe("SE_2003");
        turning = ShowPage(next);
    }

    Task ShowPage(int index)
    {
        model.SetSelectIndex(index);
        return view.UpdatePage(model.GetImagePath(), model.GetSchedule(), index, model.GetListCount());
    }

    void Check()
    {
        GameUtility.PlaySe("SE_2003");
        model.SetIsNotShow(!model.IsNotShow);
        view.UpdateToggleSelected(model.IsNotShow);
    }
}
