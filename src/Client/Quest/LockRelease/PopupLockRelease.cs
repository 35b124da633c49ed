namespace VEM.Quest;

public interface IPopupLockReleaseModel : IPopupModel
{
    IListModel LockReleaseModels { get; }
    string[] ButtonSeNames { get; }
    void InjectData(IEnumerable<ILockReleaseModel> models);
    ILockReleaseModel? GetSelectedLockReleaseModel();
    void SetSelectedLockReleaseIndex(int index);

    /// <summary>Returns the index of the row that the player wants to open; -1 if the popup was only closed.</summary>
    int GetSelectedLockReleaseIndex();
}

/// <summary>The popup's own buttons. The popup also closes with <see cref="Close"/> when the player chooses a row.</summary>
public enum PopupLockReleaseButtons
{
    Close = 0,
    CloseBtn = 1,
}

public sealed class PopupLockReleaseModel(PopupLayer layer, PopupButton[] buttons, bool autoHide)
    : PopupModel(layer, buttons, autoHide),
        IPopupLockReleaseModel
{
    int selectedIndex = -1;

    public IListModel LockReleaseModels { get; private set; } = new ListModel(CustomeEventType.Click);
    public string[] ButtonSeNames => SeNames;
    public override bool IsShownOnce => true;

    /// <summary>Sets the rows. They belong to the caller, who can still read the chosen one after the popup has closed.</summary>
    public void InjectData(IEnumerable<ILockReleaseModel> models)
    {
        var list = new ListModel(CustomeEventType.Click);
        list.SetListItems([.. models]);
        LockReleaseModels = list;
    }

    public ILockReleaseModel? GetSelectedLockReleaseModel() =>
        LockReleaseModels.ListItems.ElementAtOrDefault(selectedIndex) as ILockReleaseModel;

    public void SetSelectedLockReleaseIndex(int index) => selectedIndex = index;

    public int GetSelectedLockReleaseIndex() => selectedIndex;
}

[FromTemplate]
public sealed class PopupLockReleaseView : PopupViewBase
{
    readonly Subject<int> onClickListBtn = new();

    ListView listView = null!;

    /// <summary>Raised when a row's go button is pressed, with the row's id.</summary>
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

/// <summary>Shows what has been unlocked. The player can open one of the entries, or close the popup.</summary>
public sealed class PopupLockReleasePresenter()
    : PopupPresenterBase<PopupLockReleaseModel, PopupLockReleaseView>("Assets/Prefabs/Popup/Common/PopupLockReleaseView.prefab")
{
    protected override async Task Setup(PopupLockReleaseModel entries, PopupLockReleaseView list)
    {
        await list.UpdateView(entries);
        On(list.OnClickListBtn, row => Choose(entries, row), Se.Select);
    }

    void Choose(IPopupLockReleaseModel entries, int row)
    {
        entries.SetSelectedLockReleaseIndex(row);
        Answer(DialogButton.Close);
    }
}
