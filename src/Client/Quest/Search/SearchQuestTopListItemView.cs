namespace VEM.Quest;

/// <summary>
/// The row of a kind with its daily count, of the daily skip with its status, or of a quest with the number of its cleared stages.
/// </summary>
[FromTemplate]
public sealed class SearchQuestTopListItemView : ListItemViewBase<SearchQuestTopListItemModel>
{
    const string Plenty = "#ffffff";
    const string UsedUp = "#ea6174";

    SpriteView backImage = null!;
    SceneObject count = null!;
    VEMTextLabel countTitle = null!;
    VEMTextLabel numText = null!;
    VEMTextLabel dailySkipText = null!;
    CaptionTicker campaigns = null!;
    SceneObject isLocked = null!;

    protected override void Draw(SearchQuestTopListItemModel row)
    {
        backImage.UpdateRender(SearchQuestPlates.PathOf(row.GetIdValue())).Forget();
        isLocked.SetActive(row.IsLocked);
        campaigns.Show([.. row.Campaigns.DistinctBy(each => each.detail).Select(each => each.name)]);
        dailySkipText.SetTextOrHide(row.IsDailyAllSkip ? row.DailyAllSkipText : "");
        count.SetActive(!row.IsDailyAllSkip);
        if (row.GetIdValue() == row.QuestType)
        {
            countTitle.SetText(row.CountType == SearchQuestCountType.Challenge ? TextType.CHALLENGE_NUM : TextType.REWARD_UP_NUM);
            numText.SetText($"<color={(row.EffectiveCount == 0 ? UsedUp : Plenty)}>{row.EffectiveCount}</color>/{row.LimitCount}");
        }
        else
        {
            countTitle.SetText("クリアステージ");
            numText.SetText($"{row.StageList!.Rows.Count(stage => stage.Condition > 0)}/{row.StageList.ListItems.Count}");
        }
    }
}
