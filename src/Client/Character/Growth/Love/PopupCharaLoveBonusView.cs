namespace VEM.Character;

public sealed class PopupCharaLoveBonusView : ScrollingPopupView
{
    [FromTemplate]
    Template rowTemplate = null!;

    [FromTemplate]
    ScrollArea list = null!;

    public override Task UpdateView(IModel model)
    {
        foreach (LoveLvListEntity level in ((PopupCharaDetailLoveBonusModel)model).BonusList)
            rowTemplate.Instantiate<LoveBonusListItemView>(list.Content).UpdateView(level);
        return base.UpdateView(model);
    }
}
