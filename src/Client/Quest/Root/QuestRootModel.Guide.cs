namespace VEM.Quest;

// What is shown above the sub-screens: the guide, and the button for the campaigns.
public sealed partial class QuestRootModel
{
    public static Guide Chara { get; } = new(1024001, "ナギサ", "クエストには様々な種類がありますよ！");

    /// <summary>Whether the guide and her balloon are shown.</summary>
    public ReactiveProperty<bool> UseChara { get; } = new(true);
    public ReactiveProperty<bool> UseCampaignBtn { get; } = new(false);
    public List<IListItemModel> CampaignModels { get; private set; } = [];

    /// <summary>Returns what the guide says about a kind of quest.</summary>
    public static string BalloonText(QuestType family) =>
        family switch
        {
            QuestType.Main => "Orvaneの任務に出発できます",
            QuestType.Patrol => "強化アイテムやルクスを獲得できるパトロールに出発できます",
            QuestType.Camp => "特定の種族が強くなる種族交流会に挑戦できます",
            QuestType.Finis => "強敵が待ち受ける星の塔を踏破しましょう",
            QuestType.Event => "期間限定のイベントを攻略できます",
            QuestType.Practice => "上限解放やスキル強化アイテムを獲得できる合同演習を行うことができます",
            _ => Chara.Greeting,
        };

    /// <summary>
    /// Fills the list that the campaign button opens with the campaigns of these kinds of quests, sorted by id. Without campaigns the
    /// button is hidden.
    /// </summary>
    public void CreateCampaingList(params IEnumerable<QuestContentEntity> families)
    {
        CampaignModels =
        [
            .. families
                .SelectMany(family => family.campaign_list, (family, campaign) => (family, campaign))
                .OrderBy(each => each.campaign.campaign_id)
                .Select((each, index) => Row(index, each.campaign, each.family)),
        ];
        UseCampaignBtn.Value = CampaignModels.Count > 0;

        static CampaignModel Row(int index, QuestCampaignEntity campaign, QuestContentEntity family)
        {
            var row = new CampaignModel();
            row.InjectData(index, campaign, isRelease: family.is_unlock.IsSet(), family.unlock_condition);
            return row;
        }
    }
}
