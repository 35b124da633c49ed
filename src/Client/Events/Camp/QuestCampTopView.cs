namespace VEM.Events;

[FromTemplate]
public sealed class QuestCampTopView : EventTopView
{
    ListView listView = null!;
    ButtonWrapper retireBtn = null!;
    EventItemIconAreaItemView costItem = null!;
    SceneObject insuranceRoot = null!;
    VEMTextLabel insuranceCount = null!;

    public Observable<int> OnClickList => listView.OnClick.Select(touch => touch.Id);
    public Observable<Unit> OnClickRetire => retireBtn.OnClick;

    /// <summary>Shows new data without scrolling the list.</summary>
    public void UpdateView(QuestCampTopModel model)
    {
        listView.Show(ListModel.OfClickable(model.SubList), fromTop: false);
        costItem.SetItem(model.CostItem);
        retireBtn.UpdateInteractable(model.Top.retire_flg.IsSet());
        insuranceRoot.SetActive(model.Top.max_insurance_count >= 0);
        insuranceCount.SetText($"{model.Top.insurance_count} / {model.Top.max_insurance_count}");
    }

    /// <param name="number">The number of the row to scroll to the middle, counted from the last row.</param>
    public void Center(int number, int rows) => listView.SetCenterItem(number, rows);
}
