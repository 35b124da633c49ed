namespace VEM.Gacha;

[FromTemplate]
public sealed class PopupSelectPickUpView : ScrollingPopupView
{
    CommonIconView[] selectedUnits = [];
    ListView selectUnitList = null!;
    DisplaySettingButtonView fillterBtn = null!;
    OrderButtonView orderBtn = null!;
    VEMTextLabel attentionText = null!;
    SceneObject emptyText = null!;

    /// <summary>Raised when a slot is clicked. The event's id is the character's id; 0 for a blank slot.</summary>
    public Observable<CustomEventData> OnClickSelectedUnits => selectedUnits.Select(slot => slot.OnClick).Merge();
    public Observable<CustomEventData> OnClickList => selectUnitList.OnClick;
    public Observable<CustomEventData> OnHoldList => selectUnitList.OnHold_S;
    public Observable<Unit> OnClickFilter => fillterBtn.OnClick;
    public Observable<Unit> OnClickOrder => orderBtn.OnClick;

    public void InitializeList(PopupSelectPickUpModel choice)
    {
        foreach (CommonIconView slot in selectedUnits)
            slot.Initialize(CustomeEventType.Click);
        attentionText.SetText(
            $"ピックアップしたいOrvaneを選択してください\n{choice.SelectedCount}体全てのOrvaneを設定していない場合、\nセレクトガチャを引くことができません"
        );
        selectUnitList.Initialize(choice.SelectUnitList);
        Draw(choice);
    }

    public void Draw(PopupSelectPickUpModel choice)
    {
        selectedUnits.ShowChoice(choice.SelectedUnits, choice.SelectedCount);
        selectUnitList.UpdateView(choice.SelectUnitList);
        emptyText.SetActive(choice.SelectUnitList.ListItems.Count == 0);
        fillterBtn.SetText(ShopListUtitlity.GetShopSortTypeText(choice.Settings.SortType));
        fillterBtn.SetFilterIcon(choice.Settings.Filter.IsOn);
        orderBtn.SetText(choice.Settings.Order);
    }
}
