namespace VEM.Character;

public sealed class PopupSisterSkillDetailView : ScrollingPopupView
{
    [FromTemplate]
    List<PopupSisterSkillDetailViewItem> items = [];

    /// <summary>The empty place that is to be filled.</summary>
    public Observable<int> OnChoose => items.Select((item, place) => item.OnChoose.Select(_ => place)).Merge();

    public override Task UpdateView(IModel model)
    {
        foreach (var (item, sister) in items.Zip(((PopupSisterSkillDetailModel)model).SisterList))
            item.Show(sister);
        return base.UpdateView(model);
    }
}
