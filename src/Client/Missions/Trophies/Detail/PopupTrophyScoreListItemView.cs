namespace VEM.Missions;

public sealed class PopupTrophyScoreListItemModel(TrophyGetScoreDetailEntity line) : PlainListItemModel(0)
{
    public string ConditionText => line.condition_text;
    public string PointText => line.point;
}

/// <summary>One part of a score: what the points were given for, and how many.</summary>
[FromTemplate]
public sealed class PopupTrophyScoreListItemView : ListItemViewBase<PopupTrophyScoreListItemModel>
{
    VEMTextLabel conditionText = null!;
    VEMTextLabel pointText = null!;

    protected override void Draw(PopupTrophyScoreListItemModel model)
    {
        conditionText.SetText(model.ConditionText);
        pointText.SetText(model.PointText);
    }
}
