using System.Globalization;

namespace VEM.SeasonPass;

public sealed class SeasonPassTopModel : ModelBase
{
    const string Pictures = "Assets/AssetBundles/Sprites/EventQuest/";

    /// <summary>When the list opens, this number of rows is visible before the last row that was received.</summary>
    const int RowsBehind = 2;

    readonly ReactiveProperty<SeasonPassListItemModel?> currentMainItem = new();
    SeasonPassTopEntity pass = new();
    SeasonPassListItemModel[] milestones = [];

    public SeasonPassListItemModel[] Rows { get; private set; } = [];

    /// <summary>The next milestone after the visible part of the list; null if the season pass has none.</summary>
    public ReadOnlyReactiveProperty<SeasonPassListItemModel?> CurrentMainItem => currentMainItem;

    public SeasonPassPointDataEntity PointData => pass.season_point_data;
    public int CurrentPoint => PointData.product_detail_data.have_count;

    /// <summary>The points for the next reward; below 0 if there is none.</summary>
    public int MaxPoint => PointData.next_achieved_value;
    public bool IsAllReceiveEnable => pass.is_receivable_reward.IsSet();

    /// <summary>Whether the player can buy points. They are sold only up to the last row that doesn't repeat.</summary>
    public bool CanUsePoints => Array.Exists(Rows, row => row is { IsClear: false, IsLoop: false });
    public string Note => pass.note;
    public string SisterName => pass.premium_reward_data.reward_name;
    public string SisterPath => LoadSisterSkeleton.GetSisterSkeletonPath(pass.premium_reward_data.reward_id);
    public string LogoPath => $"{Pictures}LOGO/{pass.banner_id}.png";
    public string BackgroundPath => $"{Pictures}BG/HighQuality/{pass.bg_id}.png";
    public string PointItemPath => RewardDetail.Of(PointData.product_detail_data).GetPath();
    public string Schedule =>
        $"{Date(pass.period_data.start_date, "yyyy/MM/dd")}～{Date(pass.period_data.end_date, "yyyy/MM/dd HH:mm:ss")}まで";

    /// <summary>The index of the row at which the list opens.</summary>
    public int ReachIndex => Math.Max(0, Array.FindLastIndex(Rows, row => row.NomalItem?.IsReceived == true) - RowsBehind);

    public void InjectTopData(SeasonPassTopEntity entity)
    {
        pass = entity;
        Rows = [.. entity.reward_data_list.Select((_, index) => new SeasonPassListItemModel(entity, index))];
        // The milestone beside the list is only a preview, so it never counts as reached. Its reward is received in the list.
        milestones =
        [
            .. Rows.Where(row => row.IsMain).Select(row => new SeasonPassListItemModel(entity, row.GetIdValue()) { IsClear = false }),
        ];
    }

    /// <param name="scroll">The scroll position, from 0 at the left end to 1 at the right end.</param>
    public void UpdateThreshold(float scroll) =>
        currentMainItem.Value = Array.Find(milestones, row => (float)row.GetIdValue() / Rows.Length > scroll) ?? milestones.LastOrDefault();

    static string Date(string text, string format) =>
        (DateTime.TryParse(text, CultureInfo.InvariantCulture, out DateTime date) ? date : DateTime.MinValue).ToString(
            format,
            CultureInfo.InvariantCulture
        );
}
