namespace VEM.Story;

/// <summary>One button in a row of parts: an animated picture, with a lock over it if the part is locked.</summary>
[FromTemplate]
public sealed class MainStoryPartButtonContentView : Component
{
    ButtonWrapper_Skeleton btn = null!;
    VEMTextLabel title = null!;
    TimelinePlayer locked = null!;
    VEMTextLabel unlockConditionText = null!;

    /// <summary>The variant of the part's picture that this button shows, as in the picture's file name.</summary>
    public string Face { get; set; } = "story";

    /// <summary>The part that the button shows; null while it is hidden.</summary>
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
        // Put the name of an episode on a line of its own. Otherwise the whole text would shrink to fit beside the lock.
        unlockConditionText.SetText(part.UnlockText.Replace("「", "\n「"));
    }

    public async Task UnlockAnim()
    {
        unlockConditionText.SetText("");
        await locked.PlayToEnd();
        UpdateView(Part);
    }
}
