namespace VEM.Story;

/// <summary>One face of a row of parts: a moving picture, and the lock over it.</summary>
[FromTemplate]
public sealed class MainStoryPartButtonContentView : Component
{
    ButtonWrapper_Skeleton btn = null!;
    VEMTextLabel title = null!;
    TimelinePlayer locked = null!;
    VEMTextLabel unlockConditionText = null!;

    /// <summary>Which of a part's skeletons it shows.</summary>
    public string Face { get; set; } = "story";

    /// <summary>Null while it is hidden.</summary>
    public MainStoryPartButtonModel? Part { get; private set; }
    public Observable<MainStoryPartButtonModel> OnClick => btn.OnClick.Select(_ => Part!);

    public void Initialize() => btn.Initialize();

    public void UpdateView(MainStoryPartButtonModel? part)
    {
        Part = part;
        Object.SetActive(part is not null);
        if (part is null)
            return;
        title.SetText(part.Title);
        btn.UpdateBadge(part.IsBadged && part.IsUnlocked);
        btn.SetInteractable(part.IsUnlocked);
        btn.SetSkeletonData(part.SkeletonPath(Face), loadedActiveChange: false).Forget();
        locked.Stop();
        locked.Object.SetActive(!part.IsUnlocked);
        // An episode's name takes a line of its own, or the whole would shrink to fit beside the lock.
        unlockConditionText.SetText(part.UnlockText.Replace("「", "\n「"));
    }

    public async Task UnlockAnim()
    {
        unlockConditionText.SetText("");
        await locked.PlayToEnd();
        UpdateView(Part);
    }
}
