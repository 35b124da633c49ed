namespace VEM.Character;

public sealed class PopupCharaLoveBonusView : ScrollingPopupView
{
    const float RowGap = 4;

    [FromTemplate]
    Template rowTemplate = null!;

    [FromTemplate]
    ScrollArea list = null!;

    public override Task UpdateView(IModel model)
    {
        var bonus = (PopupCharaDetailLoveBonusModel)model;
        float above = 0;
        foreach (LoveLvListEntity level in bonus.BonusList)
        {
            var row = rowTemplate.Instantiate<LoveBonusListItemView>(list.Content);
            row.UpdateView(level, isReached: level.love_lv <= bonus.Reached);
            if (level.love_lv < bonus.Reached)
                above += row.Place.Size.Y + RowGap;
        }
        // It opens at her present level.
        list.Content.Place.AnchoredPosition += new Vector2(0, above);
        return base.UpdateView(model);
    }
}
