namespace VEM.Home;

/// <summary>The data of the home screen: its characters, background, music, buttons, banners and campaigns.</summary>
public sealed partial class HomeModel : ModelBase
{
    const string JukeboxFolder = "Assets/AssetBundles/Sprites/Bg/Home/Jukebox/";

    readonly ReactiveProperty<HomeScreenPosition> screenPosition = new(HomeScreenPosition.Center);
    readonly ReactiveProperty<string?> campaignInfo = new(null);
    readonly ReactiveProperty<string> bgId = new("");

    /// <summary>The position that was shown before the last change.</summary>
    public HomeScreenPosition BeforeScreenPosition { get; private set; }

    /// <summary>The text of the first campaign; "" if there is none, null before the server has answered.</summary>
    public ReadOnlyReactiveProperty<string?> CampaignInfo => campaignInfo;

    /// <summary>The background's name, such as home_bg_harbor_2: the last digit is the time of day, counted from 1.</summary>
    public ReadOnlyReactiveProperty<string> BgId => bgId;
    public string GetBgId => bgId.Value;

    /// <summary>The time of day that the background shows, counted from 1.</summary>
    public int TimeOfDay => bgId.Value.Length > 0 && char.IsAsciiDigit(bgId.Value[^1]) ? bgId.Value[^1] - '0' : 1;
    public string? BgmId { get; set; }

    /// <summary>The character slots, by <see cref="HomePictureTypes"/>.</summary>
    public IReadOnlyList<HomeCharaPictureModel> CharaPictures { get; } =
    [
        new HomeCharaPictureModel(HomePictureTypes.First, HomeScreenPosition.Center),
        new HomeCharaPictureModel(HomePictureTypes.Second, HomeScreenPosition.Right),
        new HomeCharaPictureModel(HomePictureTypes.Third, HomeScreenPosition.Left),
        new HomeUniquePictureModel(HomePictureTypes.Unique, HomeScreenPosition.Center),
        new HomeCharaPictureModel(HomePictureTypes.Guest, HomeScreenPosition.Center),
    ];

    public HomeUniquePictureModel UniquePicture => (HomeUniquePictureModel)CharaPictures[(int)HomePictureTypes.Unique];

    /// <summary>The buttons, by <see cref="HomeBtnType"/>.</summary>
    public IReadOnlyList<ButtonModel> Buttons { get; } = [.. Enumerable.Range(0, (int)HomeBtnType.Max).Select(_ => new ButtonModel())];

    /// <summary>The running campaigns. Of several with the same text only one is listed.</summary>
    public List<IListItemModel> CampaignModels { get; } = [];
    public ListModel SubBannerList { get; } = new(CustomeEventType.Click);
    public HomePopularityModel PopuplarityModel { get; } = new();
    public HomeBeginnerMissionModel BeginnerMissionModel { get; private set; } = new();
    public HomeSeasonPassModel SeasonPassModel { get; private set; } = new();

    /// <summary>The id of the group of special missions; 0 for none.</summary>
    public int SpecialMissionGroupId { get; private set; }
    public int ComeBackMissionId { get; private set; }
    public int ReportIconId { get; private set; }

    public IReactionModel? GetCharaReaction(int index) => CharaPictures[index].GetReaction();

    public IReactionModel? GetCharaGreeting(int index) => CharaPictures[index].GetGreeting();

    /// <summary>Sets whether another report is waiting.</summary>
    public void SetReportStack(bool value) => UniquePicture.SetHasReport(value);

    public void SetReportId(int id) => ReportIconId = id;

    public string GetReportIconPath() => $"Assets/AssetBundles/Sprites/Home/btn_report_{ReportIconId}.png";

    public string GetBackgroundCenter(bool isFront) => GetBackgroundPath(isFront, HomeScreenPosition.Center);

    public string GetBackgroundLeft(bool isFront) => GetBackgroundPath(isFront, HomeScreenPosition.Left);

    public string GetBackgroundRight(bool isFront) => GetBackgroundPath(isFront, HomeScreenPosition.Right);

    public string GetBackgroundPath(bool isFront, HomeScreenPosition position)
    {
        char side = position switch
        {
            HomeScreenPosition.Left => 'l',
            HomeScreenPosition.Right => 'r',
            _ => 'c',
        };
        string folder = $"Assets/AssetBundles/Sprites/Bg/Home{GameManager.Instance.QualityFolderName}";
        return $"{folder}/{bgId.Value}_{side}_{(isFront ? "front" : "back")}.png";
    }

    /// <summary>Returns the path of the jukebox's picture, which matches the location in the background.</summary>
    public string GetJukeBoxPath() => $"{JukeboxFolder}jukebox_{bgId.Value.Split('_').ElementAtOrDefault(2)}.png";

    public string GetJukeBoxEffectPath() => $"{JukeboxFolder}jukebox_effect.png";
}
