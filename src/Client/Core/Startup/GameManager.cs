namespace VEM.Core;

/// <summary>Holds the managers and the state that exist as long as the program runs.</summary>
[FromTemplate]
public sealed partial class GameManager : SingletonComponent<GameManager>
{
    readonly bool[] subTutorialFlgs = new bool[(int)SubTutorialSceneType.Max];
    float currentTimeScale;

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

    /// <summary>The name of the rating in the paths of character assets.</summary>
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

    // Unlike the base, don't destroy a second instance: the screen that creates the manager makes sure that there is only one.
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

    /// <summary>Applies the texture quality setting.</summary>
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

    /// <summary>Forgets which help pages were seen, because another player signs in.</summary>
    public void ClearSubTutorialFlgs() => Array.Clear(subTutorialFlgs);

    /// <summary>Returns whether the player has seen a screen's help pages. True for an unknown screen.</summary>
    public bool GetSubTutorialFlgs(SubTutorialSceneType type) => !Knows(type) || subTutorialFlgs[(int)type];

    bool Knows(SubTutorialSceneType type)
    {
        if ((uint)type < (uint)subTutorialFlgs.Length)
            return true;
        VEMDebug.LogError($"{type} is overflow");
        return false;
    }

    /// <summary>Pauses the game's time, or resumes it at the speed that it had.</summary>
    public void Pause(bool pause)
    {
        // Ignore a second pause: it would remember 0 as the speed to return to.
        if (pause && Clock.Scale == 0)
            return;
        if (pause)
            currentTimeScale = Clock.Scale;
        Clock.Scale = pause ? 0 : currentTimeScale;
    }
}
