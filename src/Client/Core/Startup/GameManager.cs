namespace VEM.Core;

/// <summary>The root of everything that lives as long as the program: the managers and what the whole run shares.</summary>
public sealed partial class GameManager : SingletonComponent<GameManager>
{
    readonly bool[] subTutorialFlgs = new bool[(int)SubTutorialSceneType.Max];
    float currentTimeScale;

    [FromTemplate]
    public GameConfig gameConfig = null!;

    [FromTemplate]
    public CanvasController RootCanvasController { get; private set; } = null!;

    public ResourceManager ResourceManager { get; private set; } = null!;
    public SaveManager SaveManager { get; private set; } = null!;
    public SoundManager SoundManager { get; private set; } = null!;
    public MasterDataManager MasterDataManager { get; private set; } = null!;
    public AnimationSyncController AnimationSyncController { get; private set; } = null!;
    public AndroidController AndroidController { get; private set; } = null!;

    public string? GameToken { get; private set; }
    public GameRatingType GameRating { get; private set; } = GameRatingType.adult;

    /// <summary>The word for the rating in the paths of character assets.</summary>
    public string RatingAssetPath { get; private set; } = nameof(GameRatingType.general);
    public PlatformType PlayformType { get; private set; }
    public TextureQualityType TextureQualityType { get; private set; } = TextureQualityType.HighQuality;
    public string QualityFolderName { get; private set; } = "/HighQuality";
    public int AssetVersion { get; private set; }
    public string? MovieUrl { get; private set; }
    public string? Tutorial_MovieUrl { get; private set; }
    public bool IsWide { get; private set; }
    public bool IsLoaded { get; private set; }
    public bool IsPauseGame { get; set; }

    // The screen that makes the manager has made sure that it is the only one.
    protected override void Awake()
    {
        CheckInstance();
        GameLoop.Current.TargetFrameRate = gameConfig.fixedFrameRate;
    }

    public void SetRating(GameRatingType rating)
    {
        GameRating = rating;
        RatingAssetPath = rating.ToString();
    }

    public void SetRatingPath(string path) => RatingAssetPath = path;

    public void SetPlayformType(PlatformType type) => PlayformType = type;

    public void SetGameToken(string token) => GameToken = token;

    public void SetAssetVersion(int version) => AssetVersion = version;

    public void SetMovieURL(string url) => MovieUrl = url;

    public void SetTutorialMovieURL(string url) => Tutorial_MovieUrl = url;

    /// <summary>Takes over the texture quality from the settings.</summary>
    public void SetTextureQualityType()
    {
        int quality = PopupConfigUtility.GetConfigValue(SaveManager.Key.Config_Quality);
        TextureQualityType = (TextureQualityType)quality;
        QualityFolderName = quality switch
        {
            0 => "/LowQuality",
            1 => "/HighQuality",
            _ => "",
        };
    }

    public void SetSubTutorialFlgs(SubTutorialSceneType type, bool flag)
    {
        if (Knows(type))
            subTutorialFlgs[(int)type] = flag;
    }

    /// <summary>For another player, who has seen none.</summary>
    public void ClearSubTutorialFlgs() => Array.Clear(subTutorialFlgs);

    /// <summary>Whether the player has seen a screen's pictures; an unknown screen has none to show.</summary>
    public bool GetSubTutorialFlgs(SubTutorialSceneType type) => !Knows(type) || subTutorialFlgs[(int)type];

    bool Knows(SubTutorialSceneType type)
    {
        if ((uint)type < (uint)subTutorialFlgs.Length)
            return true;
        VEMDebug.LogError($"{type} is overflow");
        return false;
    }

    /// <summary>Stops the game's time and lets it go on as fast as before.</summary>
    public void Pause(bool pause)
    {
        // A second pause must not take the standstill for the speed to go back to.
        if (pause && Clock.Scale == 0)
            return;
        if (pause)
            currentTimeScale = Clock.Scale;
        Clock.Scale = pause ? 0 : currentTimeScale;
    }
}
