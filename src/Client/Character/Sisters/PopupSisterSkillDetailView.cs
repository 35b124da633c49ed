namespace VEM.Character;

public sealed class PopupSisterSkillDetailView : ScrollingPopupView
{
    [FromTemplate]
    List<PopupSisterSkillDetailViewItem> items = [];

    public override Task UpdateView(IModel model)
    {
        foreach (var (item, sister) in items.Zip(((PopupSisterSkillDetailModel)model).SisterList))
            item.Show(sister);
        return base.UpdateView(model);
    }
}
