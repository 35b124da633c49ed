namespace VEM.Events;

public sealed class QuestCampTopView : EventTopView
{
    [FromTemplate]
    ListView listView = null!;

    [FromTemplate]
    ButtonWrapper retireBtn = null!;

    [FromTemplate]
    EventItemIconAreaItemView costItem = null!;

    [FromTemplate]
    SceneObject insuranceRoot = null!;

    [FromTemplate]
    VEMTextLabel insuranceCount = null!;

    public Observable<int> OnClickList => listView.OnClick.Select(touch => touch.Id);
    public Observable<Unit> OnClickRetire => retireBtn.OnClick;

    /// <summary>The list stays where it is.</summary>
    public void UpdateView(QuestCampTopModel model)
    {
        listView.Show(ListModel.OfClickable(model.SubList), fromTop: false);
        costItem.SetItem(model.CostItem);
        retireBtn.UpdateInteractable(model.Top.retire_flg > 0);
        insuranceRoot.SetActive(model.Top.max_insurance_count >= 0);
        insuranceCount.SetText($"{model.Top.insurance_count} / {model.Top.max_insurance_count}");
    }

    /// <param name="number">Counted from the last row.</param>
    public void Center(int number, int rows) => listView.SetCenterItem(number, rows);
}
