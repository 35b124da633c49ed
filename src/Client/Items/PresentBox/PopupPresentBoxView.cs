namespace VEM.Items;

[FromTemplate]
public sealed class PopupPresentBoxView : PopupViewBase
{
    /// <summary>One note for each tab.</summary>
    static readonly string[] warnings =
    [
        "※期限が切れたプレゼントは自動的に削除されます。一度に受け取れるプレゼントは100件までです。",
        "※一度に受け取れるプレゼントは100件までです。",
        "※最近受け取った100件を表示します。",
    ];

    TabView tabView = null!;
    ListView list = null!;

    /// <summary>The texts for an empty list: one for each tab. The last one is for a filter that hides all presents.</summary>
    SceneObject[] attentionText = [];

    SceneObject countRoot = null!;
    VEMTextLabel CountText = null!;
    VEMTextLabel warningText = null!;
    DisplaySettingButtonView displaySettingBtn = null!;
    OrderButtonView orderBtn = null!;
    ButtonWrapper receiveAllBtn = null!;

    public Observable<int> OnClickTab => tabView.OnClick;
    public Observable<Unit> OnClickDisplaySetting => displaySettingBtn.OnClick;
    public Observable<Unit> OnClickOrder => orderBtn.OnClick;
    public Observable<Unit> OnClickReceiveAll => receiveAllBtn.OnClick;

    public Observable<PopupPresentBoxSubListItemModel> OnClickRow(RowPart part) => list.OnClickRow<PopupPresentBoxSubListItemModel>(part);

    public override Task UpdateView(IModel model)
    {
        list.Initialize(((PopupPresentBoxModel)model).SubListModel);
        return base.UpdateView(model);
    }

    /// <summary>Draws the current tab, and everything that depends on it.</summary>
    public void UpdateList(PopupPresentBoxModel box, bool toTop)
    {
        int tab = (int)box.ListType;
        bool isEmpty = box.SubListModel.ListItems.Count == 0;
        bool isHistory = box.ListType == PresentBoxListType.History;
        tabView.Show(box.TabModel);
        list.GetScrollRect().StopMovement();
        list.UpdateView(box.SubListModel, isReset: toTop);
        int reason = box.Settings.Filter.IsOn ? attentionText.Length - 1 : tab;
        for (int i = 0; i < attentionText.Length; i++)
            attentionText[i].SetActive(isEmpty && i == reason);
        warningText.SetText(warnings[tab]);
        countRoot.SetActive(!isHistory);
        CountText.SetText($"{box.HaveCount}/{box.MaxCount}");
        displaySettingBtn.SetFilterIcon(box.Settings.Filter.IsOn);
        orderBtn.SetText(box.Settings.Order);
        receiveAllBtn.UpdateInteractable(!isEmpty && !isHistory);
    }
}
