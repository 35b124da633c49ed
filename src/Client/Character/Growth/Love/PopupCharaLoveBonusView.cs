namespace VEM.Character;

public sealed class PopupCharaLoveBonusView : ScrollingPopupView
{
    [FromTemplate]
    Template rowTemplate = null!;

    [FromTemplate]
    SceneObject listContent = null!;

    public override Task UpdateView(IModel model)
    {
        foreach (LoveLvListEntity level in ((PopupCharaDetailLoveBonusModel)model).BonusList)
            rowTemplate.Instantiate<LoveBonusListItemView>(listContent).UpdateView(level);
        return base.UpdateView(model);
    }
}
