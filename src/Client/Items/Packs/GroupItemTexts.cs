namespace VEM.Items;

/// <summary>The texts of the popup that shows a pack's contents.</summary>
/// <param name="Heading">The heading above the first group of contents.</param>
public sealed record GroupItemTexts(string Title, string Body, string Heading, string Notes = GroupItemTexts.MayChange)
{
    const string MayChange = "※内容は予告なく変更する場合があります。";
    const string CutOff = "※提供割合は表示上小数第3位にて切り捨てしているため合算しても100%にならない場合があります。";

    public static GroupItemTexts Of(GroupItemType type) =>
        type switch
        {
            GroupItemType.AllDistribution => new("獲得詳細", "以下のアイテムを獲得できます", "獲得物"),
            GroupItemType.Random => new("抽選詳細", "以下から抽選で1つ獲得できます", "抽選物", $"{MayChange}\r\n{CutOff}"),
            GroupItemType.SelectUnit => new("選択Orvane", "以下から獲得するOrvaneを選択できます", "選択Orvane"),
            GroupItemType.SelectEquip => new("選択装備", "以下から獲得する装備を選択できます", "選択装備"),
            GroupItemType.SelectGroupItem => new("選択アイテム", "以下から獲得するアイテムを選択できます", "選択物"),
            _ => new("", "", "", ""),
        };
}
