namespace VEM.Character;

[FromTemplate]
public sealed class PopupCharaLoveBonusView : ScrollingPopupView
{
    const float RowGap = 4;

    [FromTemplate]
    Template rowTemplate = null!;

    ScrollArea list = null!;

    public override Task UpdateView(IModel model)
    {
        var bonus = (PopupCharaDetailLoveBonusModel)model;
        (float above, float all) = (0, 0);
        foreach (LoveLvListEntity level in bonus.BonusList)
        {
            var row = rowTemplate.Instantiate<LoveBonusListItemView>(list.Content);
            row.UpdateView(level, isReached: level.love_lv <= bonus.Reached);
            float height = row.Place.Size.Y + RowGap;
            all += height;
            if (level.love_lv < bonus.Reached)
                above += height;
        }
        // Scroll the list to the character's present level. Set the height of the content first: the layout would do so only later, and the
        // list would scroll back.
        list.Content.Place.Size = list.Content.Place.Size with { Y = all - RowGap };
        float furthest = Math.Max(0, all - RowGap - list.Place.Size.Y);
        list.Content.Place.AnchoredPosition += new Vector2(0, Math.Min(above, furthest));
        return base.UpdateView(model);
    }
}
