using System.Globalization;

namespace VEM.Home;

/// <summary>A banner of the home screen's carousel.</summary>
public sealed class HomeBannerModel : ModelBase, IListItemModel
{
    const string Folder = "Assets/AssetBundles/Sprites/Banner/L/";

    readonly ReactiveProperty<int> id = new();

    public int OrderNo { get; private set; }
    public string FileName { get; private set; } = "";

    /// <summary>The web page that the banner opens; "" if it opens a screen of the game.</summary>
    public string URL { get; private set; } = "";
    public int MoveType { get; private set; }
    public int MoveValue { get; private set; }
    public int MoveValue2 { get; private set; }

    /// <summary>Whether the banner's target is unlocked. If not, <see cref="UnlockText"/> contains the condition.</summary>
    public bool IsRelease { get; private set; }
    public string UnlockText { get; private set; } = "";

    /// <summary>The end date that the banner shows; "" for none.</summary>
    public string ScheduleEnd { get; private set; } = "";

    /// <summary>The banner's index in the carousel.</summary>
    public ReadOnlyReactiveProperty<int> Id => id;
    public int Type => 0;

    public void InjectData(BannerEntity entity)
    {
        OrderNo = entity.order_no;
        FileName = entity.file_name;
        URL = entity.url;
        MoveType = entity.move_type;
        MoveValue = entity.move_value;
        MoveValue2 = entity.move_value_2;
        IsRelease = entity.is_release_contents.IsSet();
        UnlockText = entity.contents_unlock_condition_text;
        SetScheduleEnd(entity.period_data.end_date);
    }

    public void SetScheduleEnd(string? time)
    {
        DateTime.TryParse(time, CultureInfo.InvariantCulture, out DateTime end);
        ScheduleEnd = string.IsNullOrEmpty(time) ? "" : end.ToString("yyyy/MM/dd", CultureInfo.InvariantCulture);
    }

    public string GetPath() => $"{Folder}{FileName}.png";

    public int GetIdValue() => id.Value;

    public void SetIdValue(int value) => id.Value = value;
}
