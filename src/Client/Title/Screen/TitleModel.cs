namespace VEM.Title;

/// <summary>What the title knows of the player, the server and its download.</summary>
public sealed class TitleModel : ModelBase
{
    const string PagePath = "Assets/AssetBundles/Sprites/SubTutorial/";
    static readonly string[] BYTE_ARRAY = ["B", "KB", "MB", "GB"];

    readonly List<string> subTutorialList = [];

    /// <summary>Whether this run is for adults.</summary>
    public bool IsR { get; private set; }

    /// <summary>Whether the player comes from inside the game and has seen the notices before the title.</summary>
    public bool IsLogoSkip { get; private set; }
    public string RomVersion { get; private set; } = "";

    /// <summary>Whether the game begins at once, without waiting for a tap.</summary>
    public bool IsDirectlyLoadPopup { get; private set; }

    /// <summary>Whether the player has accepted the terms of use.</summary>
    public bool IsAgree { get; private set; } = true;

    /// <summary>What the server says about the application and its assets.</summary>
    public PlatformEntity? Platform { get; private set; }

    // The download, in the unit that the player reads.
    public ReactiveProperty<float> AssetMaxValue { get; } = new(0);
    public ReactiveProperty<float> AssetCurrentValue { get; } = new(0);
    public ReactiveProperty<float> CurrentProgressValue { get; } = new(0);
    public ReactiveProperty<float> MaxProgressValue { get; } = new(0);
    public ByteType ByteType { get; private set; }

    /// <summary>The pages to read while the game downloads.</summary>
    public IReadOnlyList<string> SubTutorialList => subTutorialList;

    /// <summary>The page that is open.</summary>
    public int SelectIndex { get; private set; }

    /// <summary>The music while the game downloads; empty to go on with the title's.</summary>
    public string DownloadBgmName { get; private set; } = "";

    public void SetIsR(bool value) => IsR = value;

    public void SetIsLogoSkip(bool value) => IsLogoSkip = value;

    public void SetPlatformData(PlatformEntity platform) => Platform = platform;

    public void SetRomVersion(string version) => RomVersion = version;

    public void SetIsAgree(bool value) => IsAgree = value;

    public void SetIsDirectlyPopup(bool value) => IsDirectlyLoadPopup = value;

    public void SetDownloadBgmName(string name) => DownloadBgmName = name;

    /// <summary>Whether the server asks for a newer application than this one.</summary>
    public bool IsNewestVersion() => HttpClient.IsVersionUp(Platform?.min_app_ver);

    // The pages ----------------------------------------------------------------------------------------------------

    public void SetSubtutorialPathList(IEnumerable<string> names)
    {
        subTutorialList.Clear();
        subTutorialList.AddRange(names.Select(name => $"{PagePath}{name}.png"));
    }

    /// <summary>Turns the pages; behind the last one comes the first.</summary>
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

    /// <summary>The amount that is there only rises.</summary>
    public void SetValue(float value) => AssetCurrentValue.Value = Math.Max(value, AssetCurrentValue.Value);

    /// <inheritdoc cref="SetValue"/>
    public void SetProgress(float value) => CurrentProgressValue.Value = Math.Max(value, CurrentProgressValue.Value);

    public float GetProgress() => CurrentProgressValue.Value;
}
