namespace VEM.Quest;

public sealed class PopupLockReleaseView : PopupViewBase
{
    readonly Subject<int> onClickListBtn = new();

    [FromTemplate]
    ListView listView = null!;

    /// <summary>The entry whose go button was pressed.</summary>
    public Observable<int> OnClickListBtn => onClickListBtn.TakeUntil(Gone);
    public Observable<CustomEventData> OnUnitClick => listView.OnClick;

    public override Task UpdateView(IModel model)
    {
        listView.Initialize(((IPopupLockReleaseModel)model).LockReleaseModels);
        foreach (LockReleaseListItemView row in listView.GetItemViews().OfType<LockReleaseListItemView>())
            row.OnClickBtn.Subscribe(onClickListBtn.OnNext);
        FitWindow(listView);
        return base.UpdateView(model);
    }

    public void BtnInteraptable(bool interactable)
    {
        foreach (ButtonWrapper button in btns)
            button.UpdateEnable(interactable);
        block?.UpdateInteractable(interactable);
    }
}
