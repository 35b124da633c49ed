namespace VEM.Story;

/// <summary>The button of a part of the main story, or of its side story.</summary>
public sealed class MainStoryPartButtonModel(MainStoryPartEntity part)
{
    /// <summary>As the server counts it.</summary>
    public int Number => part.part_number;
    public bool IsSide => Number > StoryRootModel.SideStoryId;

    /// <summary>A side story has that of its main part.</summary>
    public int PartNumber => IsSide ? Number - StoryRootModel.SideStoryId : Number;

    /// <summary>It is open, but looks locked until the player has seen the lock break.</summary>
    public bool IsFirstUnlock { get; set; } = part.is_first_unlock > 0;
    public bool IsUnlocked => part.is_unlock == 1 && !IsFirstUnlock;
    public bool IsBadged => part.notice_flg == 1;
    public string UnlockText => part.unlock_condition_text;
    public string Title => IsSide ? "サイドストーリー" : $"第{PartNumber}部";

    /// <summary>The assets are named so, "11st" and "21th" too.</summary>
    string PartName =>
        PartNumber switch
        {
            1 or 11 => $"{PartNumber}st",
            2 or 12 => $"{PartNumber}nd",
            3 or 13 => $"{PartNumber}rd",
            _ => $"{PartNumber}th",
        };

    public string SkeletonPath(string face) =>
        $"Assets/AssetBundles/Sprites/Story/MainParts/btn_{PartName}_{face}/btn_{PartName}_{face}_SkeletonData.asset";
}

/// <summary>A row of the part select: the part alone, or beside its side story.</summary>
[FromTemplate]
public sealed class MainStoryPartButtonView : ListItemViewBase<MainStoryPartListItemModel>
{
    MainStoryPartButtonContentView wideBtn = null!;
    MainStoryPartButtonContentView narrowBtn = null!;
    MainStoryPartButtonContentView sideBtn = null!;

    public MainStoryPartButtonContentView[] Faces => [wideBtn, narrowBtn, sideBtn];

    /// <summary>Its type is the number of the part, as the server counts it.</summary>
    public override Observable<CustomEventData> OnClick =>
        Faces
            .Select(face => face.OnClick)
            .Merge()
            .Select(part => new CustomEventData(Model!.GetIdValue(), part.Number, Vector2.Zero, null));

    public override void Initialize(CustomeEventType[] events) => Array.ForEach(Faces, face => face.Initialize());

    protected override void Draw(MainStoryPartListItemModel row)
    {
        wideBtn.UpdateView(row.SideBtn is null ? row.MainBtn : null);
        narrowBtn.UpdateView(row.SideBtn is null ? null : row.MainBtn);
        sideBtn.UpdateView(row.SideBtn);
    }
}
