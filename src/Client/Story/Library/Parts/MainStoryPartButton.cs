namespace VEM.Story;

/// <summary>The button of a part of the main story, or of its side story.</summary>
public sealed class MainStoryPartButtonModel(MainStoryPartEntity part)
{
    /// <summary>The number of the part in the server's data.</summary>
    public int Number => part.part_number;
    public bool IsSide => Number > StoryRootModel.SideStoryId;

    /// <summary>The number that the player sees. A side story has the same as its part.</summary>
    public int PartNumber => IsSide ? Number - StoryRootModel.SideStoryId : Number;

    /// <summary>
    /// Whether the part is unlocked but still looks locked, because the player hasn't seen the animation that unlocks it.
    /// </summary>
    public bool IsFirstUnlock { get; set; } = part.is_first_unlock.IsSet();
    public bool IsUnlocked => part.is_unlock == 1 && !IsFirstUnlock;
    public bool IsBadged => part.notice_flg == 1;
    public string UnlockText => part.unlock_condition_text;
    public string Title => IsSide ? "サイドストーリー" : $"第{PartNumber}部";

    /// <summary>
    /// The part's number as it is written in the names of the pictures. These also contain wrong forms, such as "11st" and "21th".
    /// </summary>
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

/// <summary>A row in the selection of parts: a part alone, or a part and its side story.</summary>
[FromTemplate]
public sealed class MainStoryPartButtonView : ListItemViewBase<MainStoryPartListItemModel>
{
    MainStoryPartButtonContentView wideBtn = null!;
    MainStoryPartButtonContentView narrowBtn = null!;
    MainStoryPartButtonContentView sideBtn = null!;

    public MainStoryPartButtonContentView[] Faces => [wideBtn, narrowBtn, sideBtn];

    /// <summary>Raised when a part is tapped. The event's type is the number of the part in the server's data.</summary>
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
