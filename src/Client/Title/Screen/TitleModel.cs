namespace VEM.Title;

/// <summary>What the title screen knows about the player, the server and the download.</summary>
public sealed class TitleModel : ModelBase
{
    const string PagePath = "Assets/AssetBundles/Sprites/SubTutorial/";
    static readonly string[] BYTE_ARRAY = ["B", "KB", "MB", "GB"];

    readonly List<string> subTutorialList = [];

    /// <summary>Whether the game runs with the adult rating.</summary>
    public bool IsR { get; private set; }

    /// <summary>Whether to skip the notices and logos before the title, because the player has returned from the game.</summary>
    public bool IsLogoSkip { get; private set; }
    public string RomVersion { get; private set; } = "";

    /// <summary>Whether the game starts immediately, without waiting for a tap.</summary>
    public bool IsDirectlyLoadPopup { get; private set; }

    /// <summary>Whether the player has accepted the terms of use.</summary>
    public bool IsAgree { get; private set; } = true;

    /// <summary>The versions of the application and of the assets that the server requires.</summary>
    public PlatformEntity? Platform { get; private set; }

    // The total size of the download and the downloaded size, for the text and for the gauge. All are in the unit that the player sees.
    public ReactiveProperty<float> AssetMaxValue { get; } = new(0);
    public ReactiveProperty<float> AssetCurrentValue { get; } = new(0);
    public ReactiveProperty<float> CurrentProgressValue { get; } = new(0);
    public ReactiveProperty<float> MaxProgressValue { get; } = new(0);
    public ByteType ByteType { get; private set; }

    /// <summary>The paths of the pages that the player can read during the download.</summary>
    public IReadOnlyList<string> SubTutorialList => subTutorialList;

    /// <summary>The index of the page that is shown.</summary>
    public int SelectIndex { get; private set; }

    /// <summary>The music during the download; empty if the title's music continues.</summary>
    public string DownloadBgmName { get; private set; } = "";

    public void SetIsR(bool value) => IsR = value;

    public void SetIsLogoSkip(bool value) => IsLogoSkip = value;

    public void SetPlatformData(PlatformEntity platform) => Platform = platform;

    public void SetRomVersion(string version) => RomVersion = version;

    public void SetIsAgree(bool value) => IsAgree = value;

    public void SetIsDirectlyPopup(bool value) => IsDirectlyLoadPopup = value;

    public void SetDownloadBgmName(string name) => DownloadBgmName = name;

    /// <summary>Returns whether the server requires a newer version of the application than this one.</summary>
    public bool IsNewestVersion() => HttpClient.IsVersionUp(Platform?.min_app_ver);

    // The pages to read during the download ------------------------------------------------------------------------

    public void SetSubtutorialPathList(IEnumerable<string> names)
    {
        subTutorialList.Clear();
        subTutorialList.AddRange(names.Select(name => $"{PagePath}{name}.png"));
    }

    /// <summary>Turns the pages. After the last one comes the first.</summary>
    public void UpdateIndex(int delta)
    {
        int index = SelectIndex + delta;
        SelectIndex =
            index < 0 ? Math.Max(0, subTutorialList.Count - 1)
            : index >= subTutorialList.Count ? 0
            : index;
    }

    // The download -------------------------------------------------------------------------------------------------

    public void SetByteType(ByteType type) => ByteType = type;

    public string GetByteType() => BYTE_ARRAY[(int)ByteType];

    public void SetMaxValue(float value) => AssetMaxValue.Value = value;

    public float GetMaxValue() => AssetMaxValue.Value;

    public void SetMaxProgress(float value) => MaxProgressValue.Value = value;

    /// <summary>Sets the downloaded size. It never decreases.</summary>
    public void SetValue(float value) => AssetCurrentValue.Value = Math.Max(value, AssetCurrentValue.Value);

    /// <inheritdoc cref="SetValue"/>
    public void SetProgress(float value) => CurrentProgressValue.Value = Math.Max(value, CurrentProgressValue.Value);

    public float GetProgress() => CurrentProgressValue.Value;
}
